/**
 * Layouts with and without a number pad are described as text, using two complete slot grids:
 * Yc96_01, from which most profiles descend, and Yc96_16, which stands alone. Yc96_04 and Yc96_07
 * are the main branching points, so a slot changed there spreads into both compact and number pad
 * layouts. Actions are resolved after the layout, first fn and then mac, because mac patches the
 * finished fn table. A few entries address a key by slot number or by dotted code, so those tables
 * depend on the exact layout and not only on key names.
 */
export const profiles = `
all class=yc3123
Yc96_01 keys=89 id=4746 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA IntlBackslash MetaLeft
 @12 F2 Digit2 KeyW KeyS KeyZ AltLeft
 @18 F3 Digit3 KeyE KeyD KeyX -
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN -
 @48 F8 Digit8 KeyI KeyK KeyM -
 @54 F9 Digit9 KeyO KeyL Comma AltRight
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 19.1.4.0 Delete PageUp PageDown End ArrowRight
 @90 AudioVolumeUp AudioVolumeDown 19.3.0.0 19.1.1.0 19.1.0.0 -
fn 36: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 我的电脑 LaunchCalculator; Digit1 10.10.0.0; Digit5 14.0.6.0; Backspace 10.8.0.0; Delete Home; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; PageUp PrintScreen; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL Insert; Enter 13.5.1.0; PageDown Pause; ShiftLeft LEDONOFF; ShiftRight LEDONOFF; ArrowUp LEDBIRINC; End Insert; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Yc96_02 keys=89 id=4747 wireless
base=Yc96_01
fn 35=Yc96_01: Digit5 -
Yc96_03 keys=89 id=4748 wireless
base=Yc96_01
fn 35=Yc96_02:
mac 35=fn: F1..F12 亮度减 亮度加 3.0.160.2 0.0.227.44 AI 0.231.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyF fn锁屏; MetaLeft -
Yc96_04 keys=89 id=4749 wireless
base=Yc96_01 @78 Delete; @84 AudioVolumeMute Insert; @88 -
fn 38: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 13.6.128.0; Insert ledMode1; Tab 13.5.1.0; KeyW 10.10.0.0; KeyI..KeyP ScrollLock Pause Home; Backslash LED_Mode; PageUp ledMode2; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL PrintScreen; Enter 13.6.3.0; PageDown 13.6.2.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn: F1..F6 亮度减 亮度加 10.25.2.0 F11 F5 F6; KeyF fn锁屏
light DAZZLE=8 NORMAL=0 COMMONCOLOR=FFFFFF,FF0000,00FF00,0000FF,FFFF00,00FFEE,FF8000,7700FF
Yc96_05 keys=89 id=4750 wireless
base=Yc96_04 @85 Home; @90 AudioVolumeDown AudioVolumeUp
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight LEDONOFF; Backslash LED_Mode; PageUp PrintScreen; Enter 13.5.1.0; PageDown End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F3..F6 0.224.82.0 10.25.2.0 0.224.227.44 23.0.0.0; MetaLeft AltLeft
Yc96_06 keys=90 id=4751 wireless
base=Yc96_04 @86 End PageUp PageDown; @92 LED_Mode LEDBIRINC LEDBIRDEC
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LEDONOFF; Insert LED_Mode; KeyI ScrollLock; End 10.4.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp 13.5.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc96_07 keys=92 id=4752 wireless
base=Yc96_04 @6 -; @10 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @59 - F9; @65 AltRight F10; @71 Fn F11; @75 - - ContextMenu F12; @82 ShiftRight ControlRight - PrintScreen Insert Delete; @89 ArrowLeft - ScrollLock Home End ArrowUp ArrowDown AudioVolumeMute Pause PageUp PageDown; @101 ArrowRight AudioVolumeDown AudioVolumeUp 19.1.0.0 19.1.1.0
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight LEDONOFF; Backslash LED_Mode; Enter 13.5.1.0; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3..F6 0.0.224.82 3.0.160.2 0.224.227.44 0.231.229.32; MetaLeft -; AltLeft 10.3.0.0
Yc96_08 keys=89 id=4753 wireless
base=Yc96_07 @10 IntlBackslash; @75 IntlRo; @84 PrintScreen Insert Delete -; @90 ScrollLock Home End -; @96 Pause PageUp PageDown -; @102 - - - -
fn 41: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace 10.8.0.0; Insert LED_Mode; Home 13.8.0.0; PageUp 13.8.2.1; BracketLeft 13.8.1.2; BracketRight 13.8.1.1; Delete Powersave; End 13.8.3.0; PageDown 13.8.2.2; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyC 13.6.2.0; ShiftRight LEDBIRINC; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; @59 13.6.128.0; ControlRight LEDBIRDEC; ArrowLeft 13.5.1.1; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.2
mac 41=fn: F1..F12 亮度减 亮度加 0.224.82.0 我的电脑 AI 0.227.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp
Yc96_09 keys=91 id=4754 wireless
base=Yc96_06 @10 -; @53 MediaPlayPause; @71 ArrowLeft; @77 ArrowDown PrintScreen; @83 ArrowRight End Home Delete; @89 Insert - - - - -; @102 Backspace Enter; @108 AudioVolumeUp AudioVolumeDown; @114 19.1.0.0 19.1.1.0
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Home LED_Mode; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Delete 13.5.1.0; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; MediaPlayPause 19.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; Insert LEDONOFF
mac 31=fn: F3..F6 3.0.159.2 AI F5 F6; MetaLeft -
Yc96_10 keys=100 id=4755 wireless
base=Yc96_07 @65 Fn; @71 ControlRight; @76 ShiftRight ArrowLeft; @82 ArrowUp ArrowDown Home PageUp PageDown; @89 ArrowRight; @91 NumLock Numpad7 Numpad4 Numpad1 Numpad0 - NumpadDivide Numpad8 Numpad5 Numpad2 - - NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal 10.25.0.0 NumpadSubtract NumpadAdd; @113 NumpadEnter AudioVolumeUp AudioVolumeDown
fn 35: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.5.1.0; 10.25.0.0 19.3.0.0; Backspace 10.8.0.0; Tab 10.10.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock End; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ Insert; KeyL Pause; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space Powersave; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 35=fn: F1..F3 亮度减 亮度加 3.0.159.2; F5 AI; F6 0.227.225.33
Yc96_11 keys=100 id=4756 wireless
base=Yc96_10 @87 End
fn 35=Yc96_10: KeyO Delete
mac 35=fn: F1..F3 亮度减 亮度加 3.0.159.2; F5 AI; F6 0.227.225.33
Yc96_12 keys=99 id=4757 wireless
base=Yc96_04 @10 -; @59 -; @75 -; @84 PageUp NumLock Numpad7 Numpad4 Numpad1; @90 PageDown NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0; @97 NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal AudioVolumeMute NumpadSubtract NumpadAdd; @107 NumpadEnter AudioVolumeUp AudioVolumeDown
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace Powersave; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 29=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6
Yc96_13 keys=100 id=4758 wireless
base=Yc96_12 @59 AltRight; @75 Enter; @80 - Backslash; @102 MediaPlayPause; @108 AudioVolumeDown AudioVolumeUp
fn 26: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LEDONOFF; PageUp 13.5.1.0; PageDown LED_Mode; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 25=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc96_14 keys=98 id=4759
base=Yc96_12 @11 -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @84 Insert; @90 PageUp; @96 PageDown; @102 -; @106 NumpadEnter - - -
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert Powersave; Backquote 10.5.3.0; KeyI..KeyP PrintScreen ScrollLock Pause; KeyK Home; KeyL End; KeyM ContextMenu; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 13.1.3.1; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F3..F6 3.0.159.2 3.0.160.2 DS2 DS2; MetaLeft -
Yc96_15 keys=98 id=4760 wireless
base=Yc96_07 @76 ShiftRight -; @82 -; @85 - - - ArrowUp; @91 - - - Numpad1; @96 Delete NumLock Numpad7 Numpad4 Numpad2; @102 Insert NumpadDivide Numpad8 Numpad5 Numpad3 Numpad0 PageUp NumpadMultiply Numpad9 Numpad6 NumpadEnter NumpadDecimal PageDown NumpadSubtract NumpadAdd
fn 40: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.1.3.1; Insert Powersave; PageUp Home; PageDown End; Backquote 10.5.3.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; KeyI..KeyP PrintScreen ScrollLock Pause; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 13.5.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Yc96_16 keys=98 id=4761 wireless fnKeys=2
base
 @0 Escape NumLock Numpad7 Numpad4 Numpad1 Numpad0
 @6 Fn NumpadDivide Numpad8 Numpad5 Numpad2 -
 @12 - NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @18 - NumpadSubtract NumpadAdd - NumpadEnter -
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV -
 @36 F5 Digit6 KeyY KeyH KeyB Space
 @42 F6 Digit7 KeyU KeyJ KeyN -
 @48 F7 Digit8 KeyI KeyK KeyM -
 @54 F8 Digit9 KeyO KeyL Comma AltRight
 @60 F9 Digit0 KeyP Semicolon Period Fn
 @66 F10 Minus BracketLeft Quote Slash ControlRight
 @72 F11 Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 F12 Backspace Backslash Enter ArrowUp ArrowDown
 @84 Delete PageUp PageDown Numpad4 Numpad1 ArrowRight
 @90 LaunchCalculator NumLock Numpad7 Numpad5 Numpad2 Numpad0
 @96 AudioVolumeMute NumpadDivide Numpad8 Numpad6 Numpad3 NumpadDecimal
 @102 - NumpadMultiply Numpad9 NumpadSubtract NumpadAdd NumpadEnter
 @108 AudioVolumeUp AudioVolumeDown - - - -
fn 31: Escape 10.2.0.0; F5..F12 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; AudioVolumeMute 19.3.0.0; NumpadDivide LED_Mode; NumpadMultiply 13.5.1.0; NumpadSubtract LEDBIRDEC; Backspace 10.8.0.0; PageUp 13.5.1.0; NumpadAdd LEDBIRINC; PageDown 13.5.0.0; Numpad4 14.0.5.0; Numpad5 14.0.6.0; Enter LEDONOFF; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; NumpadEnter 19.1.1.0; ArrowUp LEDBIRINC; Numpad0 AI; AltRight 13.6.128.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: @30 3.0.160.2; F5 F5; F6 F6
Yc96_17 keys=99 id=4762 same=Yc96_12
`;
