/**
 * Holds eight keyboard profiles as one plain-text table in an exported template literal, so the
 * module evaluates nothing but the string. Each record opens with a name, a key count and an id,
 * then gives the key positions, the fn layer assignments and a mac counterpart, with a lighting or
 * side line after them in two cases. S104_A and S104_G spell out their whole position grid, while
 * the other six take S104_A's and patch it by position. Moving a key in S104_A therefore moves it
 * in those six too, except where a patch covers that position.
 */
export const profiles = `
S104_A keys=101 id=4105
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
 @84 PrintScreen NumLock Numpad7 Numpad4 Numpad1 ArrowRight
 @90 ScrollLock NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0
 @96 Pause NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @102 - NumpadSubtract - NumpadAdd NumpadEnter -
 @108 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
fn 23: KeyW 10.10.0.0; Backslash LED_Mode; F1..F12 主页 Search LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp fn锁屏; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight 0.227.225.114; ArrowLeft 13.3.1.0; Delete 13.5.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PrintScreen Powersave; ArrowRight 13.3.2.0
mac 22=fn: F3 DS2; MetaLeft -; ControlRight 呼出siri
S104_B keys=101 id=4106
base=S104_A @84 Insert; @90 PageUp; @96 PageDown
fn 24: Minus 13.3.1.0; Equal 13.3.2.0; KeyO ScrollLock; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 23=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.159.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S104_C keys=101 id=4107
base=S104_A @59 -; @65 AltRight; @71 Fn; @78 PrintScreen; @84 Delete; @90 Home; @96 PageUp PageDown NumpadMultiply NumpadSubtract Numpad9 Numpad6 NumpadAdd Numpad3 NumpadDecimal NumpadEnter -; @108 AudioVolumeUp AudioVolumeDown
fn 24: Minus 13.5.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; PrintScreen LED_Mode; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; PageUp Powersave; PageDown 13.5.1.0
mac 24=fn: Digit5 F5; F3..F6 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
S104_D keys=101 id=4108
base=S104_A @59 -; @84 Insert Home PageUp PageDown; @90 NumLock; @92 Numpad7 Numpad4; @96 - - Numpad8 Numpad5; @103 NumpadMultiply Numpad9 Numpad6 - NumpadEnter - NumpadSubtract - NumpadAdd; @120 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 27: BracketRight Powersave; Backslash LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 0.0.224.82 10.25.227.43 0.224.227.44 0.231.225.32; MetaLeft -
S104_E keys=102 id=4109
base=S104_A @78 -; @84 Delete Home PageUp PageDown -; @90 Insert NumLock Numpad7 Numpad4 Numpad1; @96 - PrintScreen ScrollLock Pause NumpadDivide NumpadMultiply NumpadSubtract Numpad8 Numpad9; @106 Numpad5 Numpad6 Numpad2 Numpad3 NumpadEnter NumpadDecimal
fn 25: Backquote 13.6.128.0; Digit1 ledMode1; Backslash LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; KeyX Powersave; F1..F12 亮度减 亮度加 0.0.227.43 18.4.226.43 Search PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 24=fn: F3..F6 0.224.82.0 18.5.227.43 0.0.227.44 0.231.225.32; MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,7700FF,00FFEE,FFFFFF
S104_F keys=104 id=4110
base=S104_A @71 ContextMenu; @76 - ControlRight -; @82 ShiftRight ArrowLeft; @85 Insert Delete - ArrowUp ArrowDown; @91 Home End - - ArrowRight; @97 PageUp PageDown - - -; @103 NumLock Numpad7 Numpad4 Numpad1 Numpad0 - NumpadDivide Numpad8 Numpad5 Numpad2; @115 NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal; @121 NumpadSubtract NumpadAdd; @124 NumpadEnter
fn 25: KeyA 10.5.0.0; KeyS 10.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; @78 13.5.1.0; ArrowLeft 13.3.1.0; Delete Powersave; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; PageUp LED_Mode; PageDown 13.5.1.0; @102 Pause
mac 24=fn: F3..F7 0.0.224.82 呼出siri 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
S104_G keys=107 id=4111
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - MetaLeft
 @12 F2 Digit2 KeyW KeyS KeyZ AltLeft
 @18 F3 Digit3 KeyE KeyD KeyX -
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN AltRight
 @48 F8 Digit8 KeyI KeyK KeyM Fn
 @54 F9 Digit9 KeyO KeyL Comma ContextMenu
 @60 F10 Digit0 KeyP Semicolon Period ControlRight
 @66 F11 Minus BracketLeft Quote Slash ArrowLeft
 @72 F12 Equal BracketRight - - ArrowDown
 @78 PrintScreen Backspace Backslash Enter ShiftRight ArrowRight
 @84 ScrollLock Insert Delete - ArrowUp -
 @90 Pause Home End - - -
 @96 - PageUp PageDown AudioVolumeDown AudioVolumeUp AudioVolumeMute
 @102 - NumLock Numpad7 Numpad4 Numpad1 Numpad0
 @108 - NumpadDivide Numpad8 Numpad5 Numpad2 -
 @114 - NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @120 - NumpadSubtract NumpadAdd - - NumpadEnter
fn 21: F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; Delete Powersave; ArrowUp LEDBIRINC; PageUp LED_Mode; PageDown 13.5.1.0
mac 20=fn: F3..F7 0.0.224.82 呼出siri 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
S104_H keys=108 id=4112
base=S104_A @71 ContextMenu; @77 ControlRight -; @82 - ArrowLeft; @85 Insert Delete Pause ArrowUp ArrowDown; @91 Home End PageUp PageDown ArrowRight LaunchCalculator AudioVolumeDown AudioVolumeUp AudioVolumeMute NumpadSubtract NumpadMultiply NumpadDivide NumLock Numpad7 Numpad8 Numpad9 NumpadAdd Numpad6 Numpad5 Numpad4 NumpadEnter NumpadDecimal Numpad0 Numpad1 Numpad2 Numpad3
fn 30: Backquote 10.5.3.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Insert LED_Mode; Delete 13.5.1.0; Pause 13.8.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Powersave; End 13.1.3.1; PageUp 13.8.1.1; PageDown 13.8.1.2; ArrowRight 13.3.2.0
mac 43: Backquote..Digit0 10.5.3.0 10.24.0.1 10.24.0.2 10.24.0.3 10.24.0.4 10.24.0.5 10.24.0.6 10.24.0.7 10.24.0.8 10.24.0.9 10.24.0.10; KeyI..KeyP PrintScreen ScrollLock Pause; KeyJ Insert; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; AltRight DS2; ContextMenu LED_Mode; ControlRight 13.3.1.0; @78 Powersave; @82 LEDBIRINC; ArrowLeft LEDBIRDEC; Delete 13.1.4.0; ArrowDown 13.3.2.0
side effects=6 readsOnly
`;
