export const profiles = `
all class=vd6602
LinkFull_01 keys=101 id=5099 deep24 knobs=none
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
 @66 F11 Minus BracketLeft Quote Slash ArrowLeft
 @72 F12 Equal BracketRight - ShiftRight ArrowDown
 @78 Delete Backspace Backslash Enter ArrowUp ArrowRight
 @84 PrintScreen Home PageUp PageDown Numpad1 Numpad0
 @90 ScrollLock NumLock Numpad7 Numpad4 Numpad2 NumpadDecimal
 @96 Pause NumpadDivide Numpad8 Numpad5 Numpad3 NumpadEnter
 @102 LaunchCalculator NumpadMultiply Numpad9 Numpad6 NumpadSubtract NumpadAdd
fn 32: F1..F12 亮度减 亮度加 0.0.227.43 LaunchCalculator 主页 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 13.5.1.2; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; PageUp Insert; CapsLock 10.2.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; PageDown End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; NumpadEnter 13.3.2.0
mac 31=fn: F3..F5 0.224.82.0 0.0.227.44 0.224.81.0; MetaLeft -
LinkFull_02 keys=108 id=5100 deep24 knobs=none
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - MetaLeft
 @12 F1 Digit2 KeyW KeyS KeyZ AltLeft
 @18 F2 Digit3 KeyE KeyD KeyX -
 @24 F3 Digit4 KeyR KeyF KeyC -
 @30 F4 Digit5 KeyT KeyG KeyV -
 @36 F5 Digit6 KeyY KeyH KeyB Space
 @42 F6 Digit7 KeyU KeyJ KeyN -
 @48 F7 Digit8 KeyI KeyK KeyM -
 @54 F8 Digit9 KeyO KeyL Comma -
 @60 F9 Digit0 KeyP Semicolon Period AltRight
 @66 F10 Minus BracketLeft Quote Slash MetaRight
 @72 F11 Equal BracketRight - - Fn
 @78 F12 Backspace Backslash Enter ShiftRight ControlRight
 @84 PrintScreen Insert Delete Numpad4 - ArrowLeft
 @90 ScrollLock Home End Numpad5 ArrowUp ArrowDown
 @96 Pause PageUp PageDown Numpad6 - ArrowRight
 @102 LaunchCalculator NumLock NumpadMultiply Numpad7 Numpad1 Numpad0
 @108 AudioVolumeMute NumpadDivide NumpadSubtract Numpad8 Numpad2 NumpadDecimal
 @114 AudioVolumeDown AudioVolumeUp NumpadAdd Numpad9 Numpad3 NumpadEnter
fn 39: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Minus 13.3.1.0; Equal 13.3.2.0; Insert 13.1.4.0; Home 13.1.5.0; PageUp 13.1.6.0; KeyW..KeyU 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backslash 13.5.1.0; Delete 13.1.7.0; End 13.1.8.0; PageDown 13.1.9.0; KeyL Powersave; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ControlRight 10.23.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: F1..F6 亮度减 亮度加 0.0.224.82 0.0.226.44 0.224.81.0 0.0.227.44; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FF5500,7700FF,FFFF00,FFFFFF
LinkFull_03 keys=107 id=5101 deep24 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=LinkFull_01 @65 ContextMenu; @71 Fn; @77 ControlRight PrintScreen; @83 ArrowLeft ScrollLock Insert Delete Numpad4; @89 ArrowDown Pause Home End Numpad5; @95 ArrowRight - PageUp PageDown Numpad6; @101 Numpad0 - NumLock NumpadMultiply Numpad7 Numpad9 NumpadDecimal; @109 NumpadDivide NumpadSubtract Numpad8 NumpadAdd NumpadEnter AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Insert LED_Mode; Home 13.5.1.0; PageUp 13.5.0.0; KeyU 14.0.6.0; Delete Powersave; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F12 亮度减 亮度加 0.0.224.82 0.0.227.43 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
LinkFull_04 keys=24 id=5102 deep24 knobs=AudioVolumeDown,Escape,AudioVolumeUp
base
 @0 Backspace NumLock NumpadAdd - - -
 @6 Fn NumpadDivide Numpad1 - - -
 @12 NumpadMultiply NumpadSubtract Numpad2 - - -
 @18 Numpad7 Numpad4 Numpad3 - - -
 @24 Numpad8 Numpad5 NumpadEnter - - -
 @30 Numpad9 Numpad6 Numpad0 - - -
 @36 Escape - NumpadDecimal - - -
 @42 AudioVolumeDown AudioVolumeUp - - - -
 @48 LEDBIRDEC LEDBIRINC - - - -
fn 15: Backspace 10.2.0.0; NumpadMultiply 13.3.2.0; Numpad7 13.5.1.0; Numpad8 LaunchCalculator; Escape Volume_Brightness; NumpadDivide 13.3.1.0; Numpad4 14.0.5.0; Numpad5 14.0.6.0; Numpad6 LED_Mode; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; NumpadEnter Powersave; Numpad0 profile_loop; NumpadDecimal 10.8.0.0
mac 14=fn: Numpad8 -
LinkFull_05 keys=24 id=5103 deep24 knobs=AudioVolumeDown,Backspace_index1,AudioVolumeUp
base
 @0 Escape NumLock NumpadAdd - - -
 @6 Tab NumpadDivide Numpad1 - - -
 @12 Fn NumpadMultiply Numpad2 - - -
 @18 Backspace NumpadSubtract Numpad3 - - -
 @24 Numpad7 Numpad4 NumpadEnter - - -
 @30 Numpad8 Numpad5 Numpad0 - - -
 @36 Numpad9 Numpad6 NumpadDecimal - - -
 @90 AudioVolumeDown AudioVolumeUp Backspace - - -
fn 16: Escape 10.2.0.0; Backspace Powersave; Numpad7 13.5.1.0; Numpad8 LaunchCalculator; NumpadDivide 13.3.1.0; NumpadMultiply 13.3.2.0; NumpadSubtract LEDBIRDEC; Numpad4 14.0.5.0; Numpad5 14.0.6.0; Numpad6 LED_Mode; NumpadAdd LEDBIRINC; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; Numpad0 profile_loop; NumpadDecimal 10.8.0.0
mac 17=fn: Tab 14.0.0.0
LinkFull_06 keys=21 id=5104 knobs=none
base
 @0 Escape NumLock Numpad7 Numpad4 Numpad1 Numpad0
 @6 Fn NumpadDivide Numpad8 Numpad5 Numpad2 NumpadDecimal
 @12 LaunchCalculator NumpadMultiply Numpad9 Numpad6 Numpad3 -
 @18 End NumpadSubtract - NumpadAdd NumpadEnter -
fn 11: NumLock 10.2.0.0; NumpadDivide LED_Mode; NumpadMultiply 13.5.1.0; NumpadSubtract LEDBIRDEC; Numpad8 13.3.2.0; Numpad9 13.3.1.0; NumpadAdd LEDBIRINC; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; NumpadEnter Powersave
light DAZZLE=8 NORMAL=7 COMMONCOLOR=FF0000,00FF00,0000FF,FF5500,7700FF,FFFF00,FFFFFF
LinkFull_07 keys=97 id=5105 deep24 knobs=none
base=LinkFull_03 @59 -; @65 AltRight; @78 Delete; @84 Home NumLock Numpad7; @90 End NumpadDivide Numpad8; @97 NumpadMultiply Numpad9; @103 NumpadSubtract - NumpadAdd NumpadEnter; @109 - - - - - - - -
fn 34: Escape 10.2.0.0; F1..F12 Music 亮度减 亮度加 AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 我的电脑 LaunchCalculator; Backquote LEDONOFF; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketLeft LED_Mode; BracketRight 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Semicolon 13.8.0.0; Quote 13.8.3.0; KeyZ..KeyC 19.1.1.0 19.1.0.0 19.1.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
LinkFull_08 keys=110 id=5106 deep24 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=LinkFull_03 @120 19.1.0.0 19.1.1.0 19.1.3.0
fn 32=LinkFull_03: KeyU -; Delete LEDONOFF; End 19.2.0.0; AudioVolumeMute 19.3.0.0
mac 31=fn: F1..F12 亮度减 亮度加 0.0.224.82 0.0.227.43 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
LinkFull_09 keys=21 id=5107 deep24 knobs=none
base=LinkFull_05 @12 Backspace; @18 Fn; @90 - - -
fn 17: Escape 10.2.0.0; Tab LaunchCalculator; Backspace Delete; Numpad7 10.5.0.0; Numpad8 LEDBIRINC; Numpad9 10.5.1.0; NumpadSubtract 13.5.1.0; Numpad4 13.3.1.0; Numpad5 LEDBIRDEC; Numpad6 13.3.2.0; NumpadAdd LED_Mode; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; NumpadEnter Powersave; Numpad0 14.0.5.0; NumpadDecimal 14.0.6.0
mac 17=fn: Tab 14.0.0.0
LinkFull_10 keys=106 id=5108 deep24 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=LinkFull_01 @59 -; @65 -; @71 Fn; @77 ControlRight; @83 ArrowLeft Home Insert; @89 ArrowDown PrintScreen; @95 ArrowRight NumpadSubtract; @101 Numpad0 NumpadAdd; @106 NumpadEnter NumpadDecimal AudioVolumeUp AudioVolumeDown AudioVolumeMute; @114 19.1.1.0 19.1.0.0 19.1.3.0; @120 Volume_Brightness
fn 33: Escape 10.2.0.0; F1..F12 我的电脑 主页 我的电脑 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home End; PrintScreen ScrollLock; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketRight 13.5.1.0; Backslash LED_Mode; 19.1.3.0 19.3.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX 10.8.0.0; Slash 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space Powersave; ControlRight 13.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F1..F6 亮度减 亮度加 DS2 DS2 DS2 DS2; MetaLeft -
LinkFull_11 keys=107 id=5109 same=LinkFull_03
LinkFull_12 keys=24 id=5110 same=LinkFull_04
`;
