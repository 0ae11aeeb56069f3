export const profiles = `
all class=yc3123
YcFull_01 keys=99 id=4406 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - MetaLeft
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
 @72 F12 Equal BracketRight - ShiftRight ArrowLeft
 @78 Delete Backspace Backslash Enter ArrowUp ArrowDown
 @84 Home NumLock Numpad7 Numpad4 Numpad1 ArrowRight
 @90 End NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0
 @96 PageUp NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @102 PageDown NumpadSubtract NumpadAdd - - NumpadEnter
fn 119=DS2: F9..F12 MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; Delete 10.2.0.0; Home LED_Mode; End 13.5.1.0; PageUp LEDONOFF; @126 -; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 14.0.5.0; Digit9..Equal 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace 10.8.0.0; @127 -; KeyO..BracketRight Insert PrintScreen ScrollLock Pause; Enter -; ShiftLeft -; ShiftRight -; ArrowUp LEDBIRINC; ControlLeft -; MetaLeft 10.3.0.0; AltLeft -; AltRight -; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; NumpadEnter -
mac 118=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
YcFull_02 keys=100 id=4407 wireless
base=YcFull_01 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @59 - F9; @66 F10; @72 F11; @78 F12; @85 PageUp PageDown End -; @90 - NumLock Numpad7 Numpad4 Numpad1; @96 - NumpadDivide Numpad8 Numpad5 Numpad2 - - NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal 10.25.0.0 NumpadSubtract NumpadAdd; @113 NumpadEnter AudioVolumeUp AudioVolumeDown
fn 37: F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.5.1.0; 10.25.0.0 19.3.0.0; Digit5 14.0.6.0; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI ScrollLock; KeyO Pause; Backslash LED_Mode; PageDown 13.5.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ..KeyL PrintScreen Delete Insert; Enter LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltLeft 10.3.0.0; Space Powersave; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn: F1..F3 亮度减 亮度加 3.0.159.2; F5 AI; F6 0.227.225.33; AltLeft -
YcFull_03 keys=101 id=4408 wireless
base=YcFull_01 @71 -; @75 IntlRo; @90 PageUp; @96 PageDown; @102 Pause; @108 AudioVolumeUp AudioVolumeDown
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.5.1.0; PageUp 13.5.0.0; Pause LED_Mode; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace LEDONOFF; KeyQ 10.11.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyZ..KeyC profile_exchange2 profile_exchange3 profile_exchange4; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F3..F12 0.231.225.33 3.0.159.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; MetaLeft -
YcFull_04 keys=102 id=4409 wireless
base=YcFull_02 @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @65 AltRight F11; @71 Fn F12; @75 IntlRo; @77 ControlRight Delete; @83 ArrowLeft - Insert PageUp PageDown; @89 ArrowDown; @95 ArrowRight; @101 Numpad0; @108 -; @111 AudioVolumeMute; @114 AudioVolumeDown AudioVolumeUp
fn 37: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 19.2.0.0; Digit0..Equal PrintScreen ScrollLock Pause; Backspace 10.8.0.0; Insert LED_Mode; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; BracketLeft Home; BracketRight End; PageUp 13.5.1.0; PageDown LEDONOFF; AudioVolumeMute 19.3.0.0; KeyZ..KeyV 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn: F3..F6 0.224.82.0 3.0.159.2 LEDBIRDEC LEDBIRINC; Delete AudioVolumeUp; MetaLeft -
YcFull_05 keys=102 id=4410 wireless
base=YcFull_04 @59 AltRight; @65 Fn; @71 -; @75 -; @77 ArrowLeft -; @83 ArrowDown PrintScreen Delete; @89 ArrowRight Home; @95 - End; @111 - NumpadEnter -; @116 AudioVolumeMute
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 主页 邮件 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen Pause; Home Insert; End ScrollLock; AudioVolumeDown AudioVolumeDown; Digit1 LED_Mode; Digit2 13.5.1.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace 10.8.0.0; Delete LEDONOFF; AudioVolumeUp AudioVolumeUp; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; AudioVolumeMute 19.3.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; ControlLeft ControlRight; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 34=fn: F3..F6 3.0.159.2 3.0.160.2 0.0.227.23 0.225.227.34; Home -; End -; Delete -; MetaLeft -
YcFull_06 keys=103 id=4411 wireless
base=YcFull_05 @10 IntlRo; @71 ControlRight; @75 IntlRo; @78 Delete; @84 NumpadSubtract Home; @90 NumpadAdd; @95 Numpad0 -; @101 NumpadDecimal AudioVolumeMute; @107 NumpadEnter AudioVolumeDown AudioVolumeUp -; @112 -; @114 - - -
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight LEDONOFF; Backslash LED_Mode; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 3.0.159.2 10.24.227.43 0.224.44.227 0.231.225.32; MetaLeft -
YcFull_07 keys=106 id=4412 wireless
base=YcFull_04 @84 PrintScreen; @90 Pause; @96 Home; @102 End; @108 AudioVolumeMute; @111 -
fn 35=YcFull_04: Delete -; @111 -
mac 35=fn: F3..F6 0.224.82.0 3.0.159.2 LEDBIRDEC LEDBIRINC; Delete AudioVolumeUp; MetaLeft -
YcFull_08 keys=108 id=4413 wireless
base=YcFull_02 @65 AltRight; @71 Fn; @77 ContextMenu; @82 PageDown ControlRight PrintScreen Insert Delete Pause ArrowUp ArrowLeft ScrollLock Home End PageUp; @95 ArrowDown LaunchCalculator NumLock Numpad7 Numpad4; @101 ArrowRight AudioVolumeDown NumpadDivide Numpad8 Numpad5; @107 Numpad0 AudioVolumeUp NumpadMultiply Numpad9 Numpad6 NumpadEnter NumpadDecimal AudioVolumeMute NumpadSubtract NumpadAdd
fn 37: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen 13.8.0.0; ScrollLock 13.8.3.0; Backquote 10.5.3.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Minus 13.8.6.0; Equal 13.8.5.0; Backspace 10.8.0.0; Insert LED_Mode; Home LEDONOFF; Delete 13.5.1.0; End 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F6 3.0.159.2 3.0.160.2 - -; MetaLeft -
YcFull_09 keys=108 id=4414 wireless
base=YcFull_06 @10 -; @53 AltRight; @59 Fn; @65 r_Fn; @78 PrintScreen; @84 ScrollLock Insert Delete Home End; @90 Pause PageUp PageDown; @97 NumLock Numpad7; @102 - NumpadDivide Numpad8; @108 - NumpadMultiply Numpad9 NumpadSubtract NumpadAdd; @120 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 36: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; @114 13.6.128.0; Backquote 10.35.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Insert Powersave; Tab 10.5.1.0; Delete 13.1.3.1; AudioVolumeMute 19.3.0.0; KeyK..Semicolon ledMode1 ledMode2 13.6.2.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 35=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
YcFull_10 keys=108 id=4415 wireless
base=YcFull_08 @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @72 F12; @76 -; @78 PrintScreen; @82 ShiftRight; @84 ScrollLock; @87 - -; @90 Pause; @93 - ArrowUp; @96 AudioVolumeMute PageUp PageDown; @100 Numpad1; @103 NumLock Numpad7; @106 Numpad2; @109 NumpadDivide Numpad8; @112 Numpad3; @114 LaunchCalculator NumpadMultiply Numpad9 NumpadSubtract NumpadAdd NumpadEnter
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Pause LED_Mode; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert 10.27.0.0; Home AI; PageUp 13.5.0.2; KeyI..KeyP 13.8.0.0 13.8.3.0 10.25.0.0; Delete 10.7.0.0; End 10.28.0.0; PageDown 13.5.0.1; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ 13.5.1.0; KeyL 10.26.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: F3..F6 3.0.159.2 0.0.227.44 3.0.207.0 2.155.0.0; MetaLeft AltLeft
YcFull_11 keys=111 id=4416
base=YcFull_09 @96 ledMode1; @102 ledMode2; @114 13.6.128.0
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; ledMode1 13.6.2.0; ledMode2 13.6.3.0; Backquote 10.35.0.0; Insert Powersave; Tab 10.5.1.0; Delete 13.1.3.1; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
`;
