export const profiles = `
all class=yc3123
Yc60_01 keys=36 id=4700
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - -
 @12 F2 Digit2 KeyW KeyS KeyZ Fn
 @18 F3 Digit3 KeyE KeyD KeyX AltLeft
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 - - KeyB Space
fn 33: @42 MediaTrackPrevious; @48 MediaPlayPause; @54 MediaTrackNext; @60 AudioVolumeMute; @66 AudioVolumeDown; @72 AudioVolumeUp; @78 Powersave; @84 13.8.0.0; @85 LED_Mode; Tab LED_Mode; KeyR 13.3.1.0; KeyT 13.3.2.0; @44 Pause; @50 Home; @56 End; @86 13.5.1.0; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyF LEDBIRDEC; KeyG LEDBIRINC; @87 13.8.1.1; KeyX..KeyB LEDONOFF 13.8.0.0 13.5.0.0 13.5.1.0; @52 ContextMenu; @82 LEDBIRINC; @88 13.8.1.2; Fn 10.3.0.0; Space 10.2.0.0; @77 13.3.1.0; @83 LEDBIRDEC; @89 13.3.2.0
mac 39=fn: F1..F6 F1 F2 F3 F4 F5 F6
side effects=6 readsOnly
Yc60_02 keys=61 id=4701 wireless
base
 @0 Escape Tab CapsLock ShiftLeft ControlLeft -
 @6 Digit1 KeyQ KeyA - MetaLeft -
 @12 Digit2 KeyW KeyS KeyZ AltLeft -
 @18 Digit3 KeyE KeyD KeyX - -
 @24 Digit4 KeyR KeyF KeyC - -
 @30 Digit5 KeyT KeyG KeyV - -
 @36 Digit6 KeyY KeyH KeyB Space -
 @42 Digit7 KeyU KeyJ KeyN - -
 @48 Digit8 KeyI KeyK KeyM - -
 @54 Digit9 KeyO KeyL Comma - -
 @60 Digit0 KeyP Semicolon Period AltRight -
 @66 Minus BracketLeft Quote Slash ContextMenu -
 @72 Equal BracketRight - - ControlRight -
 @78 Backspace Backslash Enter ShiftRight Fn -
fn 43: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; Tab 13.5.1.0; KeyW..KeyR 14.0.5.0 14.0.0.0 14.0.1.0; KeyY..Backslash PrintScreen ScrollLock Pause 13.3.1.0 13.3.2.0 LEDBIRDEC LEDBIRINC LED_Mode; KeyA..KeyK MediaTrackPrevious MediaTrackNext MediaPlayPause AudioVolumeDown AudioVolumeUp Insert Home PageUp; KeyV AudioVolumeMute; KeyM End; Comma PageDown; Slash ArrowUp; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 42=fn: MetaLeft -
light DAZZLE=7 NORMAL=8
Yc60_03 keys=61 id=4702 wireless
base=Yc60_02
fn 39=Yc60_02: Escape -; Period 10.10.0.0; Slash -; AltRight -; ContextMenu -; ControlRight -
mac 38=fn: MetaLeft -
light DAZZLE=7 NORMAL=8
Yc60_04 keys=62 id=4703 wireless
base=Yc60_02 @9 IntlBackslash; @74 IntlRo; @79 -
fn 44=Yc60_02: @79 -; Enter LED_Mode; AltLeft DS2
mac 43=fn: MetaLeft -
light DAZZLE=7 NORMAL=8
Yc60_05 keys=64 id=4704 wireless
base=Yc60_02 @52 ControlRight; @58 Fn; @64 ArrowLeft; @70 ArrowDown; @75 ShiftRight ArrowRight; @81 ArrowUp Delete
fn 42: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyY 14.0.6.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA..KeyL MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert Home PageUp; KeyV LEDONOFF; KeyM End; Comma PageDown; Slash 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space AI; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn: Digit1..Equal 亮度减 亮度加 0.0.224.82 3.0.159.2 - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc60_06 keys=61 id=4705 wireless
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - -
 @12 - Digit2 KeyW KeyS KeyZ MetaLeft
 @18 - Digit3 KeyE KeyD KeyX AltLeft
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV -
 @36 - Digit6 KeyY KeyH KeyB Space
 @42 - Digit7 KeyU KeyJ KeyN -
 @48 - Digit8 KeyI KeyK KeyM -
 @54 - Digit9 KeyO KeyL Comma AltRight
 @60 - Digit0 KeyP Semicolon Period ContextMenu
 @66 - Minus BracketLeft Quote Slash ControlRight
 @72 - Equal BracketRight - ShiftRight Fn
 @78 - Backspace Backslash Enter - -
fn 33: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash LEDBIRINC LEDBIRDEC LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Semicolon 13.3.1.0; Quote 13.3.2.0; Enter 13.5.1.0; Slash ArrowUp; ShiftRight LEDONOFF; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 32=fn: Digit1..Equal 亮度减 亮度加 0.224.82.0 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc60_07 keys=68 id=4706 wireless
base=Yc60_06 @11 MetaLeft; @17 AltLeft; @23 -; @53 AltRight; @59 Fn; @65 ControlRight; @71 ArrowLeft; @77 ArrowDown; @82 ArrowUp ArrowRight; @85 Delete End PageUp PageDown
fn 28: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace LEDONOFF; Tab AI; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.25.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: MetaLeft -
Yc60_08 keys=68 id=4707 wireless
base=Yc60_07 @53 -; @59 AltRight; @65 Fn; @71 ControlRight; @77 ArrowLeft; @83 ArrowDown; @85 Home; @89 ArrowRight
fn 33: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; Home 13.5.1.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ Insert; KeyL Delete; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: MetaLeft -
Yc60_09 keys=70 id=4708 wireless
base=Yc60_08 @85 - Delete; @102 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 43: Escape 10.2.0.0; Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Backquote; Tab 10.5.3.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash AI; KeyJ..Quote Insert ledMode1 ledMode2 13.6.2.0 13.6.128.0; PageUp 10.26.0.0; KeyB..KeyM Home End ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown 13.1.3.1; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; AltRight Powersave; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 42=fn: Digit3..Digit6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Yc60_10 keys=70 id=4709
base=Yc60_09
fn 38=Yc60_09: KeyQ..KeyR - - - -; AltLeft -
mac 37=fn: Digit3..Digit6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Yc60_11 keys=70 id=4710 wireless
base=Yc60_09 @10 IntlBackslash; @75 IntlRo; @80 -; @86 -
fn 45=Yc60_09: BracketLeft Delete; AudioVolumeMute 19.3.0.0
mac 44=fn: Digit3..Digit6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Yc60_12 keys=70 id=4711
base=Yc60_09
fn 39: Escape 10.2.0.0; Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Backquote; Tab 10.5.3.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash AI; KeyJ Insert; KeyK Home; PageUp 10.26.0.0; ShiftLeft 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyN End; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; ControlLeft LEDONOFF; MetaLeft 10.3.0.0; AltRight Powersave; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: Digit3..Digit6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Yc60_13 keys=70 id=4712
base=Yc60_08 @85 - Delete; @108 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 42=Yc60_12: Enter 13.8.0.0; Comma 13.8.6.0; Period 13.8.5.0
mac 41=fn: Digit3..Digit6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Yc60_14 keys=61 id=4713 same=Yc60_02
Yc60_15 keys=70 id=4714 same=Yc60_09
`;
