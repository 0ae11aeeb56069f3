/**
 * Describes 16 keyboard layouts of class vd6609 as one string, from full-size boards with a number
 * pad to pads of 23 or 24 keys. AirFull_01, AirFull_02 and AirFull_12 give complete grids, and the
 * remaining entries derive from one of these directly or through others. Each reference points
 * upward, so an entry belongs below the one it builds on. Base slots decide which key a layer
 * assignment lands on, fn adds the assignments, and mac adjusts the fn result of the same entry.
 */
export const profiles = `
all class=vd6609
AirFull_01 keys=105 id=5062 mt knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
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
 @84 Insert NumLock Numpad7 Numpad4 Numpad1 ArrowRight
 @90 Home NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0
 @96 End NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @102 PrintScreen NumpadSubtract NumpadAdd - NumpadEnter -
 @108 AudioVolumeMute AudioVolumeUp AudioVolumeDown LED_Mode LEDBIRINC LEDBIRDEC
fn 36: F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; Insert AI; Home 13.8.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.8.6.0; Equal 13.8.5.0; NumLock 13.8.0.0; BracketLeft..Backslash 13.8.8.0 13.8.7.0 LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; NumpadDecimal 13.3.2.0
mac 35=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
AirFull_02 keys=108 id=5063 composed mt knobs=none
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
 @66 F10 Minus BracketLeft Quote Slash Fn
 @72 F11 Equal BracketRight - - ContextMenu
 @78 F12 Backspace Backslash Enter ShiftRight ControlRight
 @84 PrintScreen Insert Delete Numpad4 - ArrowLeft
 @90 ScrollLock Home End Numpad5 ArrowUp ArrowDown
 @96 Pause PageUp PageDown Numpad6 - ArrowRight
 @102 LaunchCalculator NumLock NumpadMultiply Numpad7 Numpad1 Numpad0
 @108 AudioVolumeMute NumpadDivide NumpadSubtract Numpad8 Numpad2 NumpadDecimal
 @114 AudioVolumeDown AudioVolumeUp NumpadAdd Numpad9 Numpad3 NumpadEnter
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Insert Powersave; Enter 13.8.0.0; KeyZ..Slash ledMode1 ledMode2 13.6.2.0 13.6.128.0 13.8.3.0 13.8.1.0 13.8.2.0 13.8.6.0 13.8.1.2 13.8.2.1; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn: Escape fn锁屏; F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
AirFull_03 keys=101 id=5064 composed knobs=none
base=AirFull_01 @59 -; @65 -; @71 Fn; @77 ControlRight End; @82 AudioVolumeMute ArrowLeft LaunchCalculator Delete PageUp PageDown ArrowUp ArrowDown NumpadSubtract NumLock Numpad7 Numpad4 Numpad1 ArrowRight NumpadAdd NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0 NumpadEnter NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal AudioVolumeUp AudioVolumeDown - - - -
fn 26: NumpadEnter 0.0.1.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace Powersave; Delete Insert; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash LED_Mode; PageUp Home; KeyL 19.2.0.0; Enter 13.5.1.0; KeyZ..KeyB 13.8.0.0 13.8.3.0 13.8.2.0 13.5.0.0 LEDONOFF; ArrowUp LEDBIRINC; ControlLeft OpenWebsiteDriver; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
AirFull_04 keys=103 id=5065 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=AirFull_01 @90 End; @96 -; @102 -; @108 AudioVolumeUp AudioVolumeDown AudioVolumeMute - - - 19.1.1.0 19.1.0.0 19.1.3.0
fn 35: Escape 10.2.0.0; F1..F12 亮度减 亮度加 18.0.226.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LED_Mode; Tab 10.8.0.0; KeyU..KeyP Home PrintScreen ScrollLock Pause; Backslash 13.5.1.0; AudioVolumeMute 19.3.0.0; Semicolon 13.8.1.1; Quote 13.8.1.2; Enter 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight AI; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F5 3.0.159.2 3.0.160.2 0.0.224.81; MetaLeft -
AirFull_05 keys=107 id=5066 composed knobs=none
base=AirFull_03 @59 Fn; @65 ControlRight; @71 ArrowLeft; @77 ArrowDown PrintScreen; @82 ArrowUp ArrowRight Delete ScrollLock Home End Numpad1 Numpad0 Insert; @94 Numpad2 NumpadDecimal PageUp; @100 Numpad3 NumpadEnter PageDown; @106 NumpadSubtract NumpadAdd; @110 AudioVolumeMute; @114 19.1.1.0 19.1.0.0 19.1.3.0
fn 46: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert Powersave; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyP Pause; BracketLeft 13.8.1.2; Backslash 19.2.0.0; Home 13.9.0.0; AudioVolumeMute 19.3.0.0; Semicolon 13.8.8.0; Quote 13.8.1.1; Enter 13.8.0.0; End 13.9.3.0; KeyZ..Slash ledMode1 ledMode2 13.6.2.0 13.6.128.0 13.8.3.0 13.8.1.0 13.8.2.0 13.8.5.0 13.8.6.0 13.8.7.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 45=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
AirFull_06 keys=101 id=5067 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=AirFull_01 @84 NumpadSubtract; @90 NumpadAdd; @96 NumpadEnter; @102 - - -; @106 -; @108 AudioVolumeDown; @110 AudioVolumeMute 25.2.0.0 25.2.1.0 25.2.2.0
fn 40: Escape 25.2.1.0; F1..F12 亮度减 亮度加 0.0.227.43 LaunchCalculator 主页 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LEDONOFF; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyP Home End PageUp PageDown; Backslash LED_Mode; CapsLock 10.2.0.0; KeyH..Quote Insert PrintScreen ScrollLock Pause 25.1.1.0 25.1.2.0; Enter 13.5.1.0; ShiftLeft Powersave; KeyZ 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn: F3..F6 0.0.224.82 0.0.226.44 0.224.81.0 0.0.227.44; MetaLeft -
AirFull_07 keys=104 id=5068 composed knobs=none
base=AirFull_04 @59 -; @65 -; @71 Fn; @77 ControlRight; @83 ArrowLeft; @85 Home PageUp PageDown; @89 ArrowDown NumLock Numpad7 Numpad9; @95 ArrowRight NumpadDivide Numpad8 Numpad4; @101 Numpad0 NumpadMultiply; @107 NumpadDecimal 19.1.1.0 19.1.0.0 19.1.3.0; @114 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyU..KeyO ScrollLock Pause End; BracketRight Powersave; Backslash LED_Mode; 19.1.3.0 19.3.0.0; AudioVolumeMute 19.3.0.0; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; KeyZ 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F6 0.0.224.82 10.26.227.43 0.224.227.44 0.231.225.32
AirFull_08 keys=99 id=5069 composed knobs=none
base=AirFull_04 @84 Home; @96 PageUp; @102 PageDown; @108 - - -; @114 - - -
fn 35: F1..F12 亮度减 亮度加 0.0.227.43 LaunchCalculator 主页 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyP PrintScreen ScrollLock Pause Insert; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; KeyZ..KeyB 13.8.0.0 13.8.3.0 13.8.2.0 13.5.0.0 LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F6 0.0.224.82 0.0.226.44 0.0.224.81 0.0.227.44; MetaLeft -
AirFull_09 keys=114 id=5070 composed knobs=ArrowLeft_index1,MediaPlayPause,ArrowRight_index1,BracketLeft_index1,KeyI_index1,BracketRight_index1,AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=AirFull_02 @29 AudioVolumeDown; @35 AudioVolumeUp; @102 MediaPlayPause; @108 KeyI; @114 AudioVolumeMute -; @120 0.224.227.20 BracketLeft BracketRight ArrowLeft ArrowRight
fn 38: Escape 10.2.0.0; F1..F12 0.0.1.0 0.0.1.0 0.0.1.0 0.0.1.0 0.0.1.0 0.0.1.0 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen MIC; Digit1..Digit3 14.0.0.0 14.0.1.0 14.0.2.0; Minus 13.3.1.0; Equal 13.3.2.0; KeyQ 10.5.1.0; KeyW 10.5.0.0; Backslash LaunchCalculator; Delete LED_Mode; KeyF 14.0.5.0; KeyH AI; KeyL LEDONOFF; KeyZ..KeyN 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0 13.8.2.1 13.8.2.2; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 37=fn: F1..F6 亮度减 亮度加 0.0.224.82 3.0.160.2 Search r_Fn; Backslash 0.0.1.0; MetaLeft -
AirFull_10 keys=108 id=5071 composed knobs=none
base=AirFull_03 @59 AltRight; @65 Fn; @71 ContextMenu; @78 PrintScreen; @82 -; @84 ScrollLock Insert Delete PageUp; @90 Pause Home End PageDown -; @96 AudioVolumeUp NumLock Numpad7 Numpad4 Numpad1 - AudioVolumeDown NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0 AudioVolumeMute NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal Music NumpadSubtract NumpadAdd; @118 NumpadEnter
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace Powersave; Insert LED_Mode; Home 13.5.1.0; PageUp Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
AirFull_11 keys=101 id=5072 composed knobs=none
base=AirFull_08 @59 -; @65 AltRight; @71 Fn; @77 ControlRight -; @83 ArrowLeft Delete; @89 ArrowDown Insert; @95 ArrowRight; @101 Numpad0; @107 NumpadDecimal AudioVolumeMute AudioVolumeUp AudioVolumeDown
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D Music MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp 0.0.227.44; Delete Powersave; Insert LED_Mode; PageUp 19.4.0.0; PageDown 19.2.0.0; Equal 10.8.0.0; Backspace 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyO 10.5.1.0; KeyP 10.5.0.0; ArrowUp LEDBIRINC; ControlLeft 19.4.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F3 0.0.224.82; F4 0.0.227.16; F12 切换输入法; MetaLeft -
AirFull_12 keys=23 id=5073 knobs=AudioVolumeDown,Fn,AudioVolumeUp
base
 @0 Escape NumLock Numpad7 Numpad4 Numpad1 Numpad0
 @6 Backspace NumpadDivide Numpad8 Numpad5 Numpad2 -
 @12 Delete NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @18 Fn NumpadSubtract - NumpadAdd NumpadEnter -
 @24 AudioVolumeDown AudioVolumeUp - - - -
fn 16: NumLock 10.2.0.0; NumpadDivide 13.3.1.0; NumpadMultiply 13.3.2.0; NumpadSubtract LEDBIRDEC; Numpad7 13.5.1.0; Numpad8 LaunchCalculator; Numpad9 19.1.1.0; Numpad4 14.0.5.0; Numpad5 14.0.6.0; Numpad6 LED_Mode; NumpadAdd LEDBIRINC; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; NumpadEnter Powersave; Numpad0 profile_loop
mac 16=fn: Numpad8 Numpad8
AirFull_13 keys=101 id=5074 composed knobs=none
base=AirFull_07 @108 AudioVolumeUp AudioVolumeDown AudioVolumeMute; @114 - - -
fn 34=AirFull_07: PageUp 25.2.1.0; AudioVolumeMute -; @116 -; PageDown 25.2.2.0; KeyZ 13.5.0.0
mac 33=fn: F3..F6 0.0.224.82 10.26.227.43 0.224.227.44 0.231.225.32; MetaLeft -
AirFull_14 keys=24 id=5075 knobs=AudioVolumeDown,Escape,AudioVolumeUp
base=AirFull_12 @0 Backspace; @6 Fn; @12 -; @18 Escape; @30 LEDBIRDEC LEDBIRINC
fn 9: Backspace 10.2.0.0; Numpad8 LaunchCalculator; Numpad4 14.0.5.0; Numpad5 14.0.6.0; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; Numpad0 profile_loop; NumpadDecimal 10.8.0.0
mac 8=fn: Numpad8 -
AirFull_15 keys=105 id=5076 same=AirFull_01
AirFull_16 keys=23 id=5077 same=AirFull_12
`;
