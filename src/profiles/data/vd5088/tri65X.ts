/**
 * Describes a family of keyboard layouts as text held in one string. A block opens with a name, a
 * key total and an id, then a base line puts keys in numbered slots, an fn line reassigns keys,
 * and a mac line, where present, is written as edits to that fn line. Most blocks store
 * differences only: they name an earlier block and list the slots that change. An edit to
 * Tri65X_01 therefore flows through Tri65X_02 to Tri65X_04 and through Tri65X_05 to Tri65X_09,
 * while Tri65X_10 has a full base of its own and stays unaffected.
 */
export const profiles = `
all class=vd5088
Tri65X_01 keys=72 id=4603 wireless
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - MetaLeft
 @12 - Digit2 KeyW KeyS KeyZ AltLeft
 @18 - Digit3 KeyE KeyD KeyX -
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV -
 @36 - Digit6 KeyY KeyH KeyB Space
 @42 - Digit7 KeyU KeyJ KeyN -
 @48 - Digit8 KeyI KeyK KeyM -
 @54 - Digit9 KeyO KeyL Comma AltRight
 @60 - Digit0 KeyP Semicolon Period Fn
 @66 - Minus BracketLeft Quote Slash ControlRight
 @72 - Equal BracketRight - ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - - - PageUp PageDown ArrowRight
 @96 AudioVolumeUp AudioVolumeDown AudioVolumeMute - - -
 @102 19.3.1.0 19.3.2.0 19.3.3.0 - - -
fn 44: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; Tab 10.5.3.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..KeyP PrintScreen ScrollLock Pause; BracketRight 13.1.3.1; Backslash Powersave; CapsLock MIC; KeyJ Insert; PageUp Home; ShiftLeft 10.33.0.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; Space 10.25.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 43=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri65X_02 keys=73 id=4604 wireless
base=Tri65X_01 @10 IntlBackslash; @75 IntlRo; @80 -
fn 44=Tri65X_01: @80 -; IntlRo Powersave
mac 43=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri65X_03 keys=73 id=4605 wireless
base=Tri65X_02 @59 -; @65 AltRight; @71 Fn; @77 ControlRight; @82 - ArrowLeft; @87 - ArrowUp ArrowDown; @93 PageUp PageDown ArrowRight
fn 45: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; Tab 10.5.3.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..KeyP PrintScreen ScrollLock Pause; BracketRight 13.1.3.1; @80 Powersave; CapsLock MIC; KeyJ Insert; @87 End; PageUp Home; ShiftLeft 10.33.0.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; Space 10.25.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 44=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri65X_04 keys=72 id=4606 wireless
base=Tri65X_03 @10 -; @75 -; @80 Backslash
fn 45: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; Tab 10.5.3.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..KeyP PrintScreen ScrollLock Pause; BracketRight 13.1.3.1; Backslash Powersave; CapsLock MIC; KeyJ..Quote Insert ledMode1 ledMode2 13.6.2.0 13.6.128.0; Enter 10.25.0.0; @87 End; PageUp Home; ShiftLeft 10.33.0.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 44=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri65X_05 keys=70 id=4607 composed wireless
base=Tri65X_01 @10 IntlBackslash; @71 -; @86 Delete; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute; @96 - - -; @102 - - -
fn 42: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft 13.3.1.0; BracketRight 13.3.2.0; Delete Insert; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyH..KeyL 亮度减 亮度加 0.0.227.43 我的电脑; PageUp End; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; PageDown LED_Mode; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 41=fn: KeyK 0.0.224.82; KeyL 3.0.160.2; MetaLeft -
Tri65X_06 keys=70 id=4608 composed wireless
base=Tri65X_05 @10 -; @59 -; @65 AltRight; @71 Fn; @85 Insert
fn 32: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Insert 10.8.0.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; Delete 13.5.1.0; Semicolon Home; Quote End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: MetaLeft -
Tri65X_07 keys=71 id=4609 composed wireless
base=Tri65X_05 @1 Backquote; @10 -; @71 ControlRight; @85 Insert
fn 28: Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Insert LED_Mode; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Delete 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: Digit3..Digit6 0.0.224.82 3.0.160.2 F5 F6; MetaLeft -
Tri65X_08 keys=74 id=4610 composed wireless
base=Tri65X_07 @1 Escape; @93 Powersave LEDBIRDEC LEDBIRINC
fn 34: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyW 10.5.0.0; KeyE 10.5.1.0; KeyP..Backslash Powersave 13.1.4.0 13.1.5.0 13.5.1.0; Delete Insert; PageUp Home; KeyZ..KeyV 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: Digit1..Equal 0.0.105.0 0.0.106.0 0.224.82.0 WIN_D 0.0.227.44 0.227.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AltLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,7700FF,00FFEE,FFFFFF
Tri65X_09 keys=75 id=4611 composed wireless
base=Tri65X_05 @11 -; @17 MetaLeft; @23 AltLeft; @75 IntlRo; @90 - AudioVolumeMute AudioVolumeDown AudioVolumeUp LEDBIRDEC LEDBIRINC 13.3.1.0 13.3.2.0
fn 43: 13.3.1.0 13.3.1.0; Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; AudioVolumeMute AudioVolumeMute; 13.3.2.0 13.3.2.0; Tab 10.4.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; Delete Home; AudioVolumeDown AudioVolumeDown; CapsLock 10.2.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; PageUp Insert; AudioVolumeUp AudioVolumeUp; ShiftRight fn锁屏; ArrowUp LEDBIRINC; PageDown End; LEDBIRDEC LEDBIRDEC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; LEDBIRINC LEDBIRINC
Tri65X_10 keys=79 id=4612 composed wireless
base
 @0 - Copy Paste SelectAll Cut Undo
 @6 - Escape Tab CapsLock ShiftLeft ControlLeft
 @12 - Digit1 KeyQ KeyA - MetaLeft
 @18 - Digit2 KeyW KeyS KeyZ AltLeft
 @24 - Digit3 KeyE KeyD KeyX -
 @30 - Digit4 KeyR KeyF KeyC -
 @36 - Digit5 KeyT KeyG KeyV Space
 @42 - Digit6 KeyY KeyH KeyB Space
 @48 - Digit7 KeyU KeyJ KeyN -
 @54 - Digit8 KeyI KeyK KeyM AltRight
 @60 - Digit9 KeyO KeyL Comma Fn
 @66 - Digit0 KeyP Semicolon Period -
 @72 - Minus BracketLeft Quote Slash -
 @78 - Equal BracketRight - ShiftRight ArrowLeft
 @84 - Backspace Backslash Enter ArrowUp ArrowDown
 @90 - Delete PageUp PageDown - ArrowRight
 @96 AudioVolumeDown AudioVolumeUp AudioVolumeMute AI 10.26.0.0 10.25.0.0
 @102 OpenWebsiteDriver - - - - -
fn 35: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Delete ScrollLock; KeyQ..KeyE 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..Backslash 14.0.5.0 PrintScreen Insert LED_Mode; PageUp Pause; Quote Home; Enter 10.8.0.0; PageDown End; Comma 13.5.1.0; Period 13.8.0.0; ArrowUp LEDBIRINC; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; Space#1 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: MetaLeft -
Tri65X_11 keys=72 id=4613 same=Tri65X_01
`;
