/**
 * Describes keyboards with a number pad as text: a head line, the key grid, the Fn layer and the
 * Mac layer for each. Only PanFull_01 and PanFull_16 write out a whole grid; the other keyboards
 * change an earlier one or, with "same=", repeat it under another ID. These references form long
 * chains: PanFull_17 leads through PanFull_08, PanFull_07 and PanFull_06 to PanFull_01. A change
 * to an early keyboard therefore has to be followed through all that build on it.
 */
export const profiles = `
all class=pan1086
PanFull_01 keys=99 id=4369 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - MetaLeft
 @12 F2 Digit2 KeyW KeyS KeyZ AltLeft
 @18 F3 Digit3 KeyE KeyD KeyX -
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV AudioVolumeUp
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN AudioVolumeDown
 @48 F8 Digit8 KeyI KeyK KeyM -
 @54 F9 Digit9 KeyO KeyL Comma AltRight
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight - ShiftRight ArrowLeft
 @78 Delete Backspace Backslash Enter ArrowUp ArrowDown
 @84 PageDown NumLock Numpad7 Numpad4 Numpad1 ArrowRight
 @90 - NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0
 @96 - NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @102 19.3.0.0 NumpadSubtract NumpadAdd - NumpadEnter -
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; 19.3.0.0 19.3.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyJ..KeyL Insert Home End; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F3 亮度减 亮度加 3.0.160.2; F5 0.0.227.44; F6 0.231.225.33; MetaLeft -
PanFull_02 keys=100 id=4370
base=PanFull_01 @84 PageUp; @90 PageDown; @102 LEDONOFF
fn 26=PanFull_01: LEDONOFF -; KeyQ..KeyR - - - -
PanFull_03 keys=100 id=4371 wireless
base=PanFull_02
fn 30=PanFull_01: LEDONOFF -
PanFull_04 keys=100 id=4372 wireless
base=PanFull_01 @35 -; @47 -; @78 -; @84 Insert; @90 Delete; @96 PageUp; @102 PageDown; @110 19.1.0.0 19.1.1.0
fn 32: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Insert LED_Mode; Delete 13.5.1.0; PageUp LEDONOFF; PageDown 19.1.1.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Tab 19.1.0.0; BracketLeft..Backslash Home End Pause; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 0:
PanFull_05 keys=100 id=4373 wireless
base=PanFull_01 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @35 - F5; @42 F6; @47 19.1.0.0 F7; @53 19.1.1.0 F8; @60 F9; @66 F10; @72 F11; @78 F12; @84 Delete; @90 AudioVolumeUp; @96 AudioVolumeDown; @102 LED_Mode
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LEDONOFF; LED_Mode 19.3.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; BracketLeft PageUp; BracketRight PageDown; Enter LED_Mode; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F2..F11 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
PanFull_06 keys=100 id=4374 wireless
base=PanFull_01 @35 -; @47 -; @59 -; @65 AltRight; @71 Fn; @84 - - PageUp PageDown -; @90 Insert NumLock Numpad7 Numpad4 Numpad1 - PrintScreen NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0 Home NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal End NumpadSubtract; @111 NumpadAdd; @113 NumpadEnter
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyP LEDONOFF; PageUp LED_Mode; Enter 10.4.0.0; PageDown 13.5.1.0; KeyB 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
PanFull_07 keys=102 id=4375 wireless
base=PanFull_06 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @65 Fn F10; @71 ControlRight F11; @75 IntlRo; @78 F12; @84 Home PageUp PageDown End; @90 Pause; @95 Numpad0 ScrollLock; @101 - PrintScreen; @108 Delete; @110 NumpadAdd -
fn 32: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.5.1.0; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL Insert; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space LEDONOFF; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F1..F3 亮度减 亮度加 3.0.160.2; F5 呼出siri; F6 0.231.225.33
PanFull_08 keys=102 id=4376 wireless
base=PanFull_07
fn 32=PanFull_07:
mac 32=fn: F1..F3 亮度减 亮度加 3.0.160.2; F5 呼出siri; F6 0.231.225.33
PanFull_09 keys=102 id=4377 wireless
base=PanFull_07
fn 32: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 13.5.1.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL Insert; Enter LEDONOFF; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
PanFull_10 keys=102 id=4378 wireless
base=PanFull_07 @65 AltRight; @71 Fn
fn 29=PanFull_07: KeyZ..KeyC - - -
mac 29=fn: F1..F3 亮度减 亮度加 3.0.160.2; F5 呼出siri; F6 0.231.225.33
PanFull_11 keys=102 id=4379 wireless
base=PanFull_06 @59 AltRight; @65 Fn; @71 -; @78 -; @84 Delete Home; @90 -; @95 Numpad0 -; @101 NumpadDecimal -; @107 - AudioVolumeMute; @110 NumpadAdd - NumpadEnter -; @115 AudioVolumeUp AudioVolumeDown 19.1.0.0 19.1.1.0
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; AudioVolumeMute 19.3.0.0; Backspace 10.8.0.0; Home 13.5.1.0; KeyQ 14.0.5.0; KeyE..KeyY 14.0.0.0 14.0.1.0 14.0.2.0 14.0.6.0; PageUp LEDONOFF; KeyZ 13.8.1.0; KeyX 13.8.2.0; ArrowUp LEDBIRINC; ControlLeft 13.8.0.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3..F6 0.224.82.0 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
PanFull_12 keys=108 id=4380 wireless
base=PanFull_10 @75 - - ContextMenu; @82 ShiftRight ControlRight PrintScreen Insert Delete Numpad4; @89 ArrowLeft ScrollLock Home End Numpad5 ArrowUp ArrowDown Pause PageUp PageDown Numpad6 - ArrowRight AudioVolumeDown NumLock NumpadMultiply Numpad7 Numpad1 Numpad0 AudioVolumeUp NumpadDivide NumpadSubtract Numpad8 Numpad2 NumpadDecimal AudioVolumeMute LaunchCalculator NumpadAdd Numpad9 Numpad3 NumpadEnter
fn 34: F1..F12 我的电脑 主页 邮件 Search Music MediaPlayPause MediaTrackPrevious MediaTrackNext F9 F10 F11 F12; PrintScreen LEDONOFF; Digit1..Digit5 ledMode1 ledMode2 13.6.2.0 13.6.3.0 13.6.4.0; Backspace 10.8.0.0; Insert LED_Mode; Home 13.6.128.0; Tab 14.0.6.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Delete 13.5.1.0; ShiftRight 10.2.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight AltRight; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F1..F6 亮度减 亮度加 0.224.82.0 3.0.160.2 F5 F6; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
PanFull_13 keys=108 id=4381 wireless
base=PanFull_12 @102 AudioVolumeMute; @108 AudioVolumeDown; @114 AudioVolumeUp
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Pause LED_Mode; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert 10.27.0.0; Home AI; PageUp 13.5.0.2; KeyI..KeyP 13.8.0.0 13.8.3.0 10.25.0.0; Delete 10.7.0.0; End 18.255.0.0; PageDown 13.5.0.1; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ 13.5.1.0; KeyL 10.26.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn: F3..F6 3.0.159.2 0.0.227.44 3.0.207.0 2.155.0.0; KeyF fn锁屏; MetaLeft AltLeft
PanFull_14 keys=108 id=4382 wireless
base=PanFull_12 @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @72 F12; @78 PrintScreen; @84 ScrollLock; @87 -; @90 Pause; @93 -; @96 -; @99 -; @102 -; @104 Numpad7 Numpad4; @108 NumpadSubtract; @110 Numpad8 Numpad5; @114 NumpadAdd NumpadMultiply Numpad9 Numpad6; @120 AudioVolumeDown AudioVolumeUp 19.1.0.0 19.1.1.0
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Pause LED_Mode; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert 10.27.0.0; Home AI; PageUp 13.5.0.2; KeyI..KeyP 13.8.0.0 13.8.3.0 10.25.0.0; Delete 10.7.0.0; End 18.255.0.0; PageDown 13.5.0.1; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ 13.5.1.0; KeyL 10.26.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: F3..F6 3.0.159.2 0.0.227.44 3.0.207.0 2.155.0.0; MetaLeft AltLeft
PanFull_15 keys=111 id=4383 wireless
base=PanFull_14 @10 IntlBackslash; @75 IntlRo; @96 AudioVolumeMute
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 主页 我的电脑 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute Volume_Brightness; Minus 13.5.1.2; Equal 13.5.1.0; Tab LED_Mode; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backslash LEDONOFF; Delete 19.2.0.0; IntlRo LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F3..F6 0.224.82.0 F11 0.227.225.6 2.155.0.0; MetaLeft AltLeft
PanFull_16 keys=98 id=4384 knobs=none wireless
base
 @0 19.1.0.0 19.1.1.0 AI 10.25.0.0 10.26.0.0 10.27.0.0
 @6 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @12 F1 Digit1 KeyQ KeyA - MetaLeft
 @18 F2 Digit2 KeyW KeyS KeyZ AltLeft
 @24 F3 Digit3 KeyE KeyD KeyX AudioVolumeDown
 @30 F4 Digit4 KeyR KeyF KeyC MediaPlayPause
 @36 F5 Digit5 KeyT KeyG KeyV AudioVolumeUp
 @42 F6 Digit6 KeyY KeyH KeyB Space
 @48 F7 Digit7 KeyU KeyJ KeyN 19.1.0.0
 @54 F8 Digit8 KeyI KeyK KeyM 19.1.1.0
 @60 F9 Digit9 KeyO KeyL Comma AltRight
 @66 F10 Digit0 KeyP Semicolon Period Fn
 @72 F11 Minus BracketLeft Quote Slash ControlRight
 @78 F12 Equal BracketRight - ShiftRight ArrowLeft
 @84 Delete Backspace Backslash Enter ArrowUp ArrowDown
 @90 Home End PageUp PageDown - ArrowRight
 @96 WIN_D Win_l MediaTrackPrevious MediaPlayPause MediaTrackNext -
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; Home 13.5.1.0; Backspace 10.8.0.0; End LEDONOFF; Tab 14.0.5.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; PageUp 13.8.1.0; PageDown 13.8.2.0; ArrowUp LEDBIRINC; ControlLeft 13.8.0.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; MediaPlayPause 10.4.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3 3.0.159.2; F4 3.0.160.2; MetaLeft -
PanFull_17 keys=102 id=4385 same=PanFull_08
PanFull_18 keys=108 id=4386 same=PanFull_12
`;
