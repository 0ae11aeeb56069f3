/**
 * Supplies nine profiles with a numpad as one text constant, in which layouts build on one another
 * by slot while the fn and mac layers are listed by key name. KbFull_01 and KbFull_03 carry
 * complete grids, six slots to a row. Five profiles patch the first and KbFull_06 patches the
 * second, each with an fn line of its own; KbFull_09 repeats KbFull_01 under a new id. A patch
 * relies on what its parent holds, so moving a key in a full grid can leave a child with that key
 * twice or not at all.
 */
export const profiles = `
KbFull_01 keys=104 id=4232 wireless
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
 @84 Delete Insert PageUp PageDown - ArrowRight
 @90 AudioVolumeDown NumLock Numpad7 Numpad4 Numpad1 Numpad0
 @96 AudioVolumeUp NumpadDivide Numpad8 Numpad5 Numpad2 NumpadDecimal
 @102 AudioVolumeMute NumpadMultiply Numpad9 Numpad6 Numpad3 -
 @108 19.3.3.0 NumpadSubtract NumpadAdd NumpadEnter 19.3.2.0 19.3.1.0
fn 36: Digit0..Equal PrintScreen ScrollLock Pause; Backspace 10.8.0.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; BracketLeft Home; BracketRight End; KeyZ..KeyV 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 19.2.0.0; Insert LED_Mode; PageUp 13.5.1.0; PageDown LEDONOFF; ArrowRight 13.3.2.0
mac 35=fn: F3..F6 0.224.82.0 3.0.159.2 LEDBIRDEC LEDBIRINC; MetaLeft -
KbFull_02 keys=101 id=4233 wireless
base=KbFull_01 @6 -; @11 - F1; @17 MetaLeft F2; @23 AltLeft F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @59 - F9; @65 AltRight F10; @72 F11; @78 F12; @90 Fn; @95 - AudioVolumeMute; @101 Numpad0 AudioVolumeDown; @107 NumpadDecimal AudioVolumeUp; @111 - NumpadEnter -
fn 39: Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Minus 13.8.1.2; Equal 13.8.1.1; Backspace Powersave; KeyW 10.5.0.0; BracketLeft 13.8.2.2; BracketRight 13.8.2.1; KeyK..Quote AI LED_Mode 13.9.3.0 13.9.0.0; KeyC 13.5.1.0; KeyB 10.8.0.0; KeyM..Period 10.5.1.0 13.8.3.0 13.8.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert PrintScreen; ArrowRight 13.3.2.0
mac 38=fn: F3..F6 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
KbFull_03 keys=108 id=4234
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
 @66 F11 Minus BracketLeft Quote Slash MetaRight
 @72 F12 Equal BracketRight - - ControlRight
 @78 PrintScreen Backspace Backslash Enter ShiftRight ArrowLeft
 @84 ScrollLock Insert PageUp End ArrowUp ArrowDown
 @90 Pause Home Delete PageDown - ArrowRight
 @96 Numpad9 Numpad8 Numpad7 NumpadSubtract NumpadMultiply NumpadDivide
 @102 NumLock AudioVolumeMute AudioVolumeUp AudioVolumeDown LaunchCalculator -
 @108 - - - - NumpadDecimal Numpad0
 @114 NumpadEnter Numpad3 Numpad2 Numpad1 Numpad6 Numpad5
 @120 Numpad4 NumpadAdd - - - -
fn 30: Backquote 10.5.3.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape fn锁屏; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Insert LED_Mode; PageUp 13.8.5.0; End 13.1.3.1; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Pause 13.8.0.0; Home LEDONOFF; Delete 13.5.1.0; PageDown 13.8.6.0; ArrowRight 13.3.2.0
KbFull_04 keys=103 id=4235 wireless
base=KbFull_01 @78 Delete; @84 Insert PageDown NumpadSubtract Numpad4 Numpad1; @90 PrintScreen; @93 Numpad5 Numpad2; @96 Home; @99 Numpad6 Numpad3; @102 PageUp; @105 NumpadAdd NumpadEnter; @108 - - - - - -; @120 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 28: KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; Enter 10.8.0.0; ShiftLeft 13.9.0.0; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 Search 0.22.227.225 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Delete 13.5.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert LED_Mode; ArrowRight 13.3.2.0; PrintScreen ScrollLock; Home 13.8.0.0
mac 27=fn: F3..F6 0.224.82.0 3.0.160.2 0.0.227.44 0.231.225.33; MetaLeft -
KbFull_05 keys=99 id=4236 wireless
base=KbFull_01 @10 IntlBackslash; @47 Fn; @53 ControlRight; @59 ArrowLeft; @65 ArrowDown; @71 ArrowRight; @75 IntlRo; @77 Numpad0 Delete; @83 NumpadDecimal Insert NumLock Numpad7 Numpad4 Numpad1 NumpadEnter PageUp NumpadDivide Numpad8 Numpad5 Numpad2 NumpadAdd PageDown NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadSubtract - - - - -; @108 - - - - - -
fn 29: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace 10.8.0.0; KeyO ScrollLock; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyB 10.8.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0; ArrowUp LEDBIRINC
mac 29=fn: F1..F12 亮度减 亮度加 0.224.82.0 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
KbFull_06 keys=108 id=4237 wireless
base=KbFull_03 @71 ContextMenu; @96 LaunchCalculator AudioVolumeMute AudioVolumeDown AudioVolumeUp NumLock; @102 NumpadMultiply NumpadSubtract Numpad7 Numpad8 Numpad9 NumpadAdd Numpad4 Numpad5 Numpad6 Numpad1 Numpad2 Numpad3; @115 Numpad0 NumpadDecimal - - - - -
fn 27: KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Enter 10.8.0.0; ShiftLeft 13.8.3.0; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 Search 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Insert LED_Mode; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home 13.8.0.0; Delete 13.5.1.0; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 0.0.224.82 3.0.160.2 0.0.227.44 0.227.225.32; MetaLeft -
KbFull_07 keys=104 id=4238 wireless
base=KbFull_01 @6 -; @11 - F1; @17 MetaLeft F2; @23 AltLeft F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @85 PageUp PageDown Numpad4 Numpad1; @90 LaunchCalculator; @93 Numpad5 Numpad2; @96 MediaPlayPause; @99 Numpad6 Numpad3; @105 NumpadSubtract NumpadAdd NumpadEnter - MediaTrackNext MediaTrackPrevious - - - AudioVolumeUp AudioVolumeDown
fn 47: Backquote..Digit5 13.1.3.13 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Digit0 profile_loop; Backspace LEDONOFF; Tab 10.16.1.0; KeyI Insert; KeyP PrintScreen; Backslash LED_Mode; CapsLock 10.17.0.0; KeyF fn锁屏; KeyL 主页; Enter 13.5.1.0; ShiftLeft 14.3.0.0; KeyM 10.5.3.0; Slash LaunchCalculator; ShiftRight 我的电脑; F1..F12 F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Escape 13.1.3.1; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete OpenWebsiteDriver; PageUp Home; PageDown End; ArrowRight 13.3.2.0; LaunchCalculator 19.2.0.0; NumLock 10.17.1.0; NumpadSubtract 19.4.0.0; NumpadAdd 19.4.1.0; NumpadEnter 0.0.1.0
mac 46=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
KbFull_08 keys=104 id=4239 wireless
base=KbFull_01 @10 IntlBackslash; @71 -; @75 IntlRo; @78 Delete; @84 PrintScreen; @90 ScrollLock; @95 - Pause; @101 Numpad0 Home; @107 NumpadDecimal End; @111 - - NumpadEnter
fn 27: Backquote 10.5.3.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyP Powersave; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0; Numpad2 10.8.0.0
KbFull_09 keys=104 id=4271 same=KbFull_01
`;
