/**
 * Defines fourteen layouts for keyboards with a number pad, as one exported text constant without
 * any logic. Most descend from the first full slot grid through successive base= edits, while one
 * small pad has a grid of its own. Each descendant depends on the result of the record before it
 * in its chain, not on the first grid directly, so slots must be worked out link by link. The fn
 * lists, and the mac lists edited from them, are then laid over the finished slots, and the stated
 * totals confirm the outcome.
 */
export const profiles = `
all class=vd5088
TriFull_01 keys=111 id=4500 knobs=none wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - -
 @12 F2 Digit2 KeyW KeyS KeyZ MetaLeft
 @18 F3 Digit3 KeyE KeyD KeyX AltLeft
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN 19.3.1.0
 @48 F8 Digit8 KeyI KeyK KeyM 19.3.2.0
 @54 F9 Digit9 KeyO KeyL Comma 19.3.3.0
 @60 F10 Digit0 KeyP Semicolon Period AltRight
 @66 F11 Minus BracketLeft Quote Slash Fn
 @72 F12 Equal BracketRight - ShiftRight ContextMenu
 @78 - Backspace Backslash Enter - ControlRight
 @84 PrintScreen Insert Delete - - ArrowLeft
 @90 ScrollLock Home End - ArrowUp ArrowDown
 @96 Pause PageUp PageDown - - ArrowRight
 @102 LaunchCalculator NumLock Numpad7 Numpad4 Numpad1 -
 @108 AudioVolumeMute NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0
 @114 AudioVolumeDown NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @120 AudioVolumeUp NumpadSubtract NumpadAdd - NumpadEnter -
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert LED_Mode; Home 13.5.1.0; PageUp Powersave; KeyW 10.5.0.0; KeyM 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F3..F6 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
TriFull_02 keys=115 id=4501 composed wireless
base=TriFull_01 @29 AudioVolumeDown; @35 AudioVolumeUp; @47 -; @53 -; @59 -; @78 BracketLeft; @82 BracketRight; @102 0.224.227.20; @107 Win_l MediaPlayPause; @114 KeyI; @120 AudioVolumeMute; @123 ArrowLeft; @125 ArrowRight
fn 31: Escape 10.2.0.0; F6..F12 r_Fn MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen MIC; Digit1..Digit3 14.0.0.0 14.0.1.0 14.0.2.0; Minus 13.3.1.0; Equal 13.3.2.0; Home ScrollLock; PageUp Pause; KeyQ 10.5.1.0; KeyW 10.5.0.0; Backslash LaunchCalculator; KeyS Powersave; KeyF 14.0.5.0; KeyH AI; KeyL 10.25.0.0; KeyN 10.34.0.0; KeyM 10.35.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 34=fn: F1..F5 亮度减 亮度加 0.0.224.82 3.0.160.2 Search; Backslash -; MetaLeft -
TriFull_03 keys=108 id=4502 composed knobs=none wireless
base=TriFull_01 @11 MetaLeft; @17 AltLeft; @23 -; @47 -; @53 -; @59 AltRight; @65 Fn; @71 ContextMenu; @77 ControlRight; @83 ArrowLeft; @87 Pause ArrowUp ArrowDown; @93 PageUp PageDown ArrowRight LaunchCalculator AudioVolumeDown AudioVolumeUp AudioVolumeMute NumpadSubtract NumpadMultiply NumpadDivide; @105 Numpad8 Numpad9 NumpadAdd Numpad6 Numpad5 Numpad4 NumpadEnter NumpadDecimal; @114 Numpad1 Numpad2 Numpad3 - - - - - -; @124 -
fn 36: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert LED_Mode; Home Powersave; Delete 13.5.1.0; End 13.1.3.1; Pause 13.8.0.0; PageUp 13.8.1.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; ArrowUp LEDBIRINC; PageDown 13.8.1.2; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 35=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
TriFull_04 keys=111 id=4503 composed wireless
base=TriFull_03 @78 PrintScreen; @84 ScrollLock; @87 PageUp; @90 Pause; @93 PageDown NumLock; @96 NumpadDivide NumpadMultiply NumpadSubtract Numpad7 Numpad8 Numpad9 NumpadAdd Numpad4 Numpad5 Numpad6 Numpad1 Numpad2 Numpad3 Numpad0 NumpadDecimal; @112 LED_Mode 13.8.0.0 AudioVolumeDown AudioVolumeUp AudioVolumeMute Volume_Brightness 10.25.0.0
fn 32: Escape 10.2.0.0; F1..F12 WIN_D 10.24.226.43 Search LaunchCalculator 我的电脑 邮件 主页 Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext; ScrollLock Powersave; Pause 13.5.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Insert LED_Mode; Tab 10.8.0.0; KeyQ..KeyE 14.0.0.0 14.0.1.0 14.0.2.0; KeyP 14.0.5.0; KeyZ 0.0.1.0; KeyX 0.0.1.0; ArrowUp LEDBIRINC; ControlLeft 0.0.1.0; MetaLeft 10.3.0.0; ControlRight 0.0.1.0; ArrowLeft 13.5.1.1; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 32=fn: F1..F12 亮度加 亮度减 0.224.82.0 呼出siri 0.226.227.44 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp
TriFull_05 keys=102 id=4504 composed wireless
base=TriFull_03 @71 ControlRight; @77 ArrowLeft; @82 ArrowUp ArrowDown Delete Home PageUp PageDown - ArrowRight Insert NumLock Numpad7 Numpad4 Numpad1 Numpad0 - PrintScreen ScrollLock Pause NumpadDivide; @102 NumpadSubtract Numpad8 Numpad9 NumpadAdd Numpad5 Numpad6 Numpad2 Numpad3 NumpadEnter NumpadDecimal - - - - -
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 18.4.226.43 Search PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 13.6.128.0; Digit1 ledMode1; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Enter 13.5.1.0; KeyX Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 0.224.82.0 18.5.227.43 0.0.227.44 0.231.225.32; MetaLeft -
TriFull_06 keys=104 id=4505 composed wireless
base=TriFull_05 @11 -; @17 MetaLeft; @23 AltLeft; @85 Insert; @90 AudioVolumeUp; @96 AudioVolumeDown NumpadDivide Numpad8 Numpad5 Numpad2 NumpadDecimal AudioVolumeMute NumpadMultiply; @105 Numpad6 Numpad3 - 19.3.3.0 NumpadSubtract NumpadAdd NumpadEnter 19.3.1.0 19.3.2.0
fn 35: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; Digit0..Equal PrintScreen ScrollLock Pause; Backspace 10.8.0.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; BracketLeft Home; BracketRight End; PageUp 13.5.1.0; PageDown LEDONOFF; KeyZ..KeyV 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
TriFull_07 keys=101 id=4506 composed wireless
base=TriFull_05 @59 -; @78 Delete; @84 Insert; @88 Numpad1; @90 NumLock NumpadDivide; @94 Numpad2; @96 NumpadMultiply Numpad8 Numpad5 Numpad3 NumpadDecimal NumpadEnter; @103 Numpad9 Numpad6; @106 - - AudioVolumeUp AudioVolumeDown AudioVolumeMute -
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 10.24.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight Powersave; Backslash LED_Mode; PageUp 25.2.1.0; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; PageDown 25.2.2.0; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F3 0.0.224.82; F5 0.227.224.44; F6 0.227.225.32; MetaLeft -
TriFull_08 keys=104 id=4507 composed wireless
base=TriFull_07 @96 - - Numpad8 Numpad5 Numpad3 NumpadDecimal - NumpadMultiply Numpad9 Numpad6; @107 NumpadEnter - NumpadSubtract - NumpadAdd; @114 19.1.0.0 19.1.1.0 AudioVolumeMute; @120 AudioVolumeDown AudioVolumeUp 19.1.3.0
fn 34=TriFull_07: F4 0.0.227.43; PageUp -; AudioVolumeMute 19.3.0.0; 19.1.3.0 19.3.0.0; PageDown -
mac 33=fn: F3..F6 0.0.224.82 10.25.227.43 0.224.227.44 0.231.225.32; MetaLeft -
TriFull_09 keys=99 id=4508 composed wireless
base=TriFull_07 @59 AltRight; @84 Home NumLock Numpad7 Numpad4; @90 End; @92 Numpad8 Numpad5; @96 PageUp NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal PageDown NumpadSubtract NumpadAdd -; @107 NumpadEnter - - -
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.5.1.0; Home ScrollLock; End Insert; PageUp PrintScreen; PageDown Pause; Backspace Powersave; Tab 10.4.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F3..F7 0.0.224.82 呼出siri 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
TriFull_10 keys=104 id=4509 composed wireless
base=TriFull_09 @84 LaunchCalculator PageUp PageDown; @90 NumpadDivide NumLock Numpad7; @96 NumpadMultiply NumpadSubtract Numpad8 Numpad9 Numpad6 NumpadAdd Numpad3 NumpadDecimal NumpadEnter; @107 -; @114 AudioVolumeDown AudioVolumeUp AudioVolumeMute; @120 19.1.0.0 19.1.1.0 19.1.3.0
fn 44: Escape 10.2.0.0; F1..F12 F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Delete OpenWebsiteDriver; LaunchCalculator 19.2.0.0; Backquote 13.1.3.13; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Digit0 profile_loop; Backspace Powersave; PageUp Home; NumLock 10.17.1.0; NumpadSubtract 19.4.0.0; KeyI Insert; KeyP PrintScreen; Backslash LED_Mode; PageDown End; NumpadEnter 0.0.1.0; CapsLock 10.17.0.0; KeyF fn锁屏; KeyL 主页; Enter 13.5.1.0; KeyM 10.5.3.0; Slash LaunchCalculator; ShiftRight 我的电脑; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; NumpadAdd 19.4.1.0
mac 44=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 0.0.224.81 0.0.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
TriFull_11 keys=101 id=4510 composed wireless
base=TriFull_09 @84 -; @90 -; @96 -; @102 -; @106 NumpadEnter -; @114 AudioVolumeDown AudioVolumeUp AudioVolumeMute; @120 19.1.0.0 19.1.1.0 19.1.3.0
fn 37: Escape 13.1.3.1; F1..F12 亮度减 亮度加 18.0.226.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LED_Mode; NumpadDivide PrintScreen; NumpadMultiply ScrollLock; NumpadSubtract Pause; KeyW 10.10.0.0; KeyP 19.2.0.0; Backslash 13.5.1.0; AudioVolumeMute 19.3.0.0; 19.1.3.0 19.3.0.0; Semicolon 13.8.1.1; Quote 13.8.1.2; Enter 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ControlRight 10.26.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn: F3..F6 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
TriFull_12 keys=25 id=4511 wireless
base
 @0 - Escape Fn NumpadMultiply - -
 @6 - NumLock NumpadDivide Numpad9 - -
 @12 - Numpad7 Numpad8 Numpad6 - -
 @18 - Numpad4 Numpad5 Numpad3 - -
 @24 - Numpad1 Numpad2 NumpadSubtract - -
 @30 - Numpad0 NumpadDecimal NumpadAdd - -
 @36 - - - NumpadEnter - -
 @90 AudioVolumeUp AudioVolumeDown MediaPlayPause - - Powersave
 @96 LED_Mode 13.5.1.0 - - - -
fn 39: AudioVolumeUp 13.5.1.0; Escape LaunchCalculator; NumLock Equal; Numpad4 14.0.5.0; Numpad1 14.0.0.0; Numpad0 10.2.0.0; @43 F7; @49 F8; @55 F9; @61 F10; @67 F11; @73 F12; @79 Delete; AudioVolumeDown LED_Mode; NumpadDivide 0.0.225.33; Numpad2 14.0.1.0; @44 14.0.6.0; @50 Insert; @62 PrintScreen; @68 LEDBIRDEC; @74 LEDBIRINC; @80 13.5.1.0; MediaPlayPause Powersave; NumpadMultiply Open_website; Numpad3 14.0.2.0; NumpadSubtract 18.1.0.0; NumpadAdd LEDBIRINC; NumpadEnter LEDBIRDEC; @57 Powersave; @63 13.3.1.0; @69 13.3.2.0; @81 LED_Mode; @28 LaunchCalculator; @52 AudioVolumeMute; @58 AudioVolumeDown; @64 AudioVolumeUp; @70 13.5.0.0; @17 10.3.0.0; @65 10.11.0.0
mac 40=fn: NumLock 亮度减; Numpad7 亮度加; Numpad4 0.0.224.82; Numpad1 呼出siri; Numpad0 F5; @37 F6; @43 MediaTrackPrevious; @49 MediaPlayPause; @55 MediaTrackNext; @61 AudioVolumeMute; @67 AudioVolumeDown; @73 AudioVolumeUp; @17 -
TriFull_13 keys=111 id=4512 same=TriFull_01
TriFull_14 keys=99 id=4513 same=TriFull_09
`;
