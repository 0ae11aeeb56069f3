/**
 * Describes compact keyboards with a function row as text, in the order head line, key grid, Fn
 * layer, Mac layer. Pan87_01 spells out the whole grid, and the others derive theirs from it
 * directly or through further keyboards, so a change to one can move keys in many. References
 * point to entries further up in the text. The class in the first line holds unless a head line
 * gives its own, as that of Pan87_10 does.
 */
export const profiles = `
all class=pan1086
Pan87_01 keys=82 id=4356 wireless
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
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 Delete Home PageUp PageDown End ArrowRight
fn 36: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 我的电脑 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Insert; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace LEDONOFF; Home 13.5.1.0; KeyP..BracketRight 10.7.0.0 13.8.5.0 13.8.6.0; PageUp 13.5.0.0; Semicolon 13.8.8.0; Quote 13.8.7.0; ArrowUp LEDBIRINC; End LED_Mode; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 13.8.3.0; ControlRight 13.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn: Escape fn锁屏; F3..F12 0.231.225.33 3.0.159.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; KeyF fn锁屏
Pan87_02 keys=83 id=4357 wireless
base=Pan87_01 @10 IntlBackslash; @75 IntlRo; @78 Delete; @84 - Insert; @88 -
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp 0.0.227.44; Delete LEDONOFF; Equal 10.8.0.0; Backspace 13.5.1.0; Insert LED_Mode; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; PageUp Home; PageDown End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3 0.224.82.0; F4 18.0.227.16; F12 切换输入法; MetaLeft -
Pan87_03 keys=83 id=4358 knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp wireless
base=Pan87_01 @59 -; @78 Delete; @84 LEDONOFF; @88 -; @90 AudioVolumeDown AudioVolumeUp
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 3.0.160.2 Search 呼出siri 0.231.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ Insert; KeyL End; ArrowUp LEDBIRINC; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Pan87_04 keys=83 id=4359 knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp wireless
base=Pan87_03 @65 AltRight; @71 Fn
fn 31=Pan87_03: F1..F3 我的电脑 邮件 主页; F5 刷新; F6 Music; MetaLeft 10.3.0.0
mac 30=fn: F1..F3 亮度减 亮度加 3.0.160.2; F5 呼出siri; F6 0.231.225.33; MetaLeft -
Pan87_05 keys=84 id=4360 knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp wireless
base=Pan87_03 @86 End PageUp PageDown
fn 31=Pan87_03: Backspace 10.8.0.0; KeyL -; Space LEDONOFF
mac 31=fn:
Pan87_06 keys=84 id=4361 knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp wireless
base=Pan87_05 @78 Insert; @86 Delete
fn 33=Pan87_04: Backspace 10.8.0.0; Space LEDONOFF
mac 32=fn: F1..F3 亮度减 亮度加 3.0.160.2; F5 AI; F6 0.231.225.33; MetaLeft -
Pan87_07 keys=84 id=4362 knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp wireless
base=Pan87_06
fn 33=Pan87_06:
mac 32=fn: F1..F3 亮度减 亮度加 3.0.160.2; F5 呼出siri; F6 0.231.225.33; MetaLeft -
Pan87_08 keys=84 id=4363 knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp wireless
base=Pan87_05 @59 AltRight; @78 -; @85 Delete Home; @90 AudioVolumeUp AudioVolumeDown
fn 33=Pan87_04: Backspace 10.8.0.0; Delete -; Home 13.5.1.0; Enter LEDONOFF
mac 33=fn:
Pan87_09 keys=84 id=4364 knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp wireless
base=Pan87_08
fn 33=Pan87_08:
mac 34=fn: F1..F3 亮度减 亮度加 3.0.159.2; F5 呼出siri; F6 0.231.225.33; KeyF fn锁屏
Pan87_10 keys=85 id=3912 class=pan1086-shared shown=Juniper84
base=Pan87_04 @10 IntlBackslash; @75 IntlRo - ControlRight PrintScreen; @80 -; @82 ShiftRight ArrowLeft Pause - - - ArrowUp ArrowDown Delete Home End PageUp PageDown ArrowRight
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen Insert; Pause ScrollLock; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; Home 13.6.128.0; Tab LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; IntlRo LEDONOFF; ArrowUp 13.3.2.0; MetaLeft 10.3.0.0; @59 13.6.128.0; ArrowLeft 13.5.0.0; ArrowDown 13.3.1.0; ArrowRight 13.5.1.0
mac 30=fn: F3 0.0.224.82; F4 3.0.160.2; KeyF fn锁屏
Pan87_11 keys=85 id=4365 wireless
base=Pan87_05 @59 AltRight; @84 - Insert; @92 AudioVolumeMute
fn 25: Escape 10.2.0.0; F1..F9 亮度减 亮度加 我的电脑 主页 LaunchCalculator Search MediaTrackPrevious MediaPlayPause MediaTrackNext; Delete LEDONOFF; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyA 10.5.1.0; KeyS 10.5.0.0; PageUp LED_Mode; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Pan87_12 keys=87 id=4366 wireless
base=Pan87_04 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @76 - ContextMenu F12; @82 ShiftRight ControlRight PrintScreen Insert Delete -; @89 ArrowLeft ScrollLock Home End; @94 ArrowUp ArrowDown Pause PageUp PageDown; @101 ArrowRight
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Pause LED_Mode; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert 10.27.0.0; Home AI; PageUp 13.5.0.2; KeyI..KeyP 13.8.0.0 13.8.3.0 10.25.0.0; Delete 10.7.0.0; End 18.255.0.0; PageDown 13.5.0.1; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ 13.5.1.0; KeyL 10.26.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn: F3..F6 3.0.159.2 0.0.227.44 3.0.207.0 2.155.0.0; KeyF fn锁屏; MetaLeft AltLeft
Pan87_13 keys=88 id=4367 wireless
base=Pan87_12 @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @72 F12; @76 ShiftRight; @78 F13; @82 -
fn 30: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; F13 0.0.226.70; Backspace 10.8.0.0; Home 13.5.1.0; PageUp 13.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; PageDown 13.8.3.0; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F1..F3 亮度减 亮度加 3.0.159.2; F5 呼出siri; F6 0.231.225.33; F13 -; MetaLeft -
Pan87_14 keys=89 id=4368 wireless
base=Pan87_13 @78 -; @84 -; @90 -; @96 AudioVolumeMute; @108 AudioVolumeDown AudioVolumeUp 19.1.0.0 19.1.1.0
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Backspace 10.8.0.0; Insert LED_Mode; Home 13.5.1.0; PageUp LEDONOFF; KeyQ 14.0.5.0; KeyE..KeyY 14.0.0.0 14.0.1.0 14.0.2.0 14.0.6.0; PageDown 19.2.0.0; CapsLock 10.5.3.0; KeyZ 13.8.1.0; KeyX 13.8.2.0; ArrowUp LEDBIRINC; ControlLeft 13.8.0.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 0:
`;
