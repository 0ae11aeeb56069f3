/**
 * Holds eighteen profiles as one string, headed by an "all" line that states a class once for the
 * whole set. Precision_01 is the only complete grid; the rest descend from it, some through
 * several parents, and each adds slot changes. The fn layer is either written in full or derived
 * from a named profile, and mac starts from the fn layer of its own profile. Some entries add
 * light, side, knobs or shown settings. To know what a key does, resolve the chain of layouts
 * first, then fn, then mac.
 */
export const profiles = `
all class=vd5088-precision
Precision_01 keys=67 id=4318 wireless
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
 @54 - Digit9 KeyO KeyL Comma -
 @60 - Digit0 KeyP Semicolon Period AltRight
 @66 - Minus BracketLeft Quote Slash Fn
 @72 - Equal BracketRight - ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - Insert Delete PageUp PageDown ArrowRight
fn 31: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Insert 13.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyP 13.8.3.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: MetaLeft -
Precision_02 keys=70 id=4319 wireless
base=Precision_01 @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 34: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Insert 10.8.0.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; Delete 13.5.1.0; KeyA 10.5.1.0; KeyS 10.5.0.0; Semicolon Home; Quote End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: MetaLeft -
Precision_03 keys=70 id=4320 wireless
base=Precision_01 @90 AudioVolumeUp AudioVolumeDown MediaPlayPause
fn 29: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; Delete 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp LED_Mode; KeyZ..KeyV 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Slash 10.24.1.0; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,FFFF00,00FF00,0000FF,7700FF,00FFEE,FFFFFF
side effects=6
Precision_04 keys=70 id=4321 wireless
base=Precision_03 @92 AudioVolumeMute
fn 29=Precision_03: Slash -; ShiftRight 10.24.1.0
mac 28=fn: MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,FFFF00,00FF00,0000FF,00FFEE,7700FF,FFFFFF
side effects=6 readsOnly
Precision_05 keys=70 id=4322
base=Precision_04
fn 24=Precision_04: Backspace -; KeyZ..KeyV - - - -
mac 23=fn: MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,FFFF00,00FF00,0000FF,7700FF,00FFEE,FFFFFF
side effects=6
Precision_06 keys=71 id=4323 wireless
base=Precision_02 @59 AltRight; @65 Fn; @71 ControlRight; @85 Delete Home
fn 37: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; Delete 10.8.0.0; Tab LED_Mode; KeyQ..BracketLeft 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 ScrollLock Pause Insert Home PrintScreen End; Backslash Powersave; Home 13.6.4.0; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp 13.3.2.0; ControlLeft 10.25.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowDown 13.3.1.0; ArrowRight 13.5.1.0
mac 31=fn: Digit1..Equal 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyY..BracketLeft - - - - - -; MetaLeft AltLeft
Precision_07 keys=71 id=4324
base=Precision_06 @85 Backquote Delete
fn 31=Precision_06: Backquote -; KeyQ..KeyT - - - - -
mac 26=fn: Digit1..Equal 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyY..BracketLeft - - - - 0.231.225.32 -; MetaLeft AltLeft
Precision_08 keys=71 id=4325 wireless
base=Precision_03 @59 AltRight; @65 Fn; @71 AI; @85 Delete Insert
fn 29: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyE 14.0.0.0 14.0.1.0 14.0.2.0; KeyY 14.0.5.0; Insert 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp LED_Mode; KeyX Powersave; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: MetaLeft -
Precision_09 keys=71 id=4326 wireless
base=Precision_08
fn 31: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Delete MIC; KeyQ..KeyE 14.0.0.0 14.0.1.0 14.0.2.0; KeyY 14.0.5.0; Backslash 13.5.1.0; Insert 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp 10.33.0.0; KeyX 10.34.0.0; ArrowUp LEDBIRINC; PageDown LED_Mode; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: MetaLeft -
Precision_10 keys=71 id=4327 wireless
base=Precision_07 @85 Insert
fn 29: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyQ..KeyE 14.0.0.0 14.0.1.0 14.0.2.0; KeyY 14.0.5.0; BracketLeft LED_Mode; BracketRight 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight DS2; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: MetaLeft -
Precision_11 keys=80 id=4328 wireless
base=Precision_01 @0 Escape Backquote; @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @65 Fn F11; @71 ControlRight F12; @84 Delete Home PageUp PageDown -
fn 34: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Delete AI; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.5.0.0; Equal 13.5.1.0; Home 13.8.0.0; Tab 13.8.3.0; BracketLeft..Backslash 13.8.2.2 13.8.2.1 LED_Mode; PageUp 13.8.1.1; PageDown 13.8.1.2; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Precision_12 keys=80 id=4329 wireless
base=Precision_11 @84 - Delete; @88 End
fn 41: Escape 13.1.3.1; F1..F12 F1 F2 F3 F4 F5 F6 F7 F8 F9 AudioVolumeMute F11 F12; Backquote ledMode1; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Digit0..Equal profile_loop AudioVolumeDown AudioVolumeUp; Backspace LEDONOFF; Delete 19.2.0.0; KeyI Insert; KeyP PrintScreen; Backslash LED_Mode; PageUp OpenWebsiteDriver; CapsLock 10.17.0.0; KeyL 主页; Enter 13.5.1.0; PageDown 19.6.0.0; KeyM 10.5.3.0; Slash LaunchCalculator; ShiftRight 我的电脑; ArrowUp LEDBIRINC; End Home; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 41=fn: F1..F9 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext; F11 AudioVolumeDown; F12 AudioVolumeUp; KeyF fn锁屏; MetaLeft -
Precision_13 keys=81 id=3901 shown=Cedar80 wireless
base=Precision_11 @65 AltRight; @71 Fn; @78 PrintScreen; @85 Insert
fn 28: F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus LED_Mode; Equal 13.5.1.0; BracketRight 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F1..F6 亮度减 亮度加 0.224.82.0 3.0.160.2 DS2 DS2
side effects=6
Precision_14 keys=81 id=4330 wireless
base=Precision_13
fn 27=Precision_13: BracketRight -
mac 27=fn: F1..F6 亮度减 亮度加 0.224.82.0 3.0.160.2 DS2 DS2
Precision_15 keys=82 id=4331 wireless
base=Precision_11 @10 KeyZ; @16 KeyX; @22 KeyC; @28 KeyV; @34 KeyB; @40 KeyN; @46 KeyM; @52 Comma; @58 Period; @64 Slash; @70 R_IntlBackslash; @78 IntlYen
fn 34=Precision_11: Minus 13.5.1.0; Equal 13.5.0.0
mac 33=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Precision_16 keys=83 id=4332 wireless
base=Precision_12 @59 AltRight; @88 -; @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 38: Escape 13.1.3.1; F1..F12 F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backquote ledMode1; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Digit0 profile_loop; Backspace LEDONOFF; KeyI Insert; KeyP PrintScreen; Backslash LED_Mode; PageUp Home; CapsLock 10.17.0.0; KeyL 主页; Enter 13.5.1.0; PageDown End; KeyM 10.5.3.0; Slash LaunchCalculator; ShiftRight 我的电脑; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyF fn锁屏; MetaLeft -
Precision_17 keys=85 id=4333 wireless
base=Precision_16 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 Fn; @65 ControlRight; @71 -; @75 IntlRo; @78 Delete; @84 Home End; @92 -
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; Home LED_Mode; Backspace 10.8.0.0; End 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; PageUp 13.3.2.0; PageDown 13.3.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 27=fn: F3 0.0.224.82; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Precision_18 keys=103 id=4334 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp wireless
base=Precision_16 @78 Home; @84 LaunchCalculator PageUp Delete Numpad4 Numpad1; @90 NumLock NumpadDivide NumpadMultiply NumpadSubtract Numpad7 Numpad8 Numpad9 NumpadAdd Numpad5 Numpad6 Numpad2 Numpad3 NumpadEnter Numpad0 NumpadDecimal; @109 MediaTrackNext MediaTrackPrevious; @114 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 43: Escape 13.1.3.1; F1..F12 F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Home End; LaunchCalculator OpenWebsiteDriver; NumLock 10.17.1.0; NumpadEnter 0.0.1.0; Backquote 13.1.3.13; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Digit0 profile_loop; Backspace LEDONOFF; PageUp PageDown; NumpadAdd 19.4.0.0; KeyI Insert; KeyP PrintScreen; Backslash LED_Mode; Delete 19.2.0.0; CapsLock 10.17.0.0; KeyL 主页; Enter 13.5.1.0; NumpadSubtract 19.4.1.0; KeyM 10.5.3.0; Slash LaunchCalculator; ShiftRight 我的电脑; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 43=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyF fn锁屏; MetaLeft -
`;
