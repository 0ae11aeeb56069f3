/**
 * Lists larger yc500 layouts plus a 24-key pad as text, with full grids for FlexFull_01,
 * FlexFull_02 and FlexFull_08 and slot patches for the other layouts that differ. The number after
 * "fn" counts bindings, so FlexFull_04 has 31: the 30 of FlexFull_03 plus KeyL. FlexFull_10 holds
 * LED_Mode in slots 85 and 102, so its fn layer binds LED_Mode and LED_Mode#1 separately, and both
 * count towards 37. FlexFull_09 and FlexFull_10 replace the class set by the "all" line. Keep
 * backticks and ${ out of the text, because either would break the template literal.
 */
export const profiles = `
all class=yc500
FlexFull_01 keys=109 id=5036 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA IntlBackslash MetaLeft
 @12 F2 Digit2 KeyW KeyS KeyZ AltLeft
 @18 F3 Digit3 KeyE KeyD KeyX -
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN -
 @48 F8 Digit8 KeyI KeyK KeyM -
 @54 F9 Digit9 KeyO KeyL Comma AltRight
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ContextMenu
 @72 F12 Equal BracketRight Enter ShiftRight ControlRight
 @78 PrintScreen Backspace Backslash Numpad4 ArrowUp ArrowLeft
 @84 ScrollLock Insert Delete Numpad5 Numpad1 ArrowDown
 @90 Pause Home End Numpad6 Numpad2 ArrowRight
 @96 AudioVolumeDown PageUp PageDown Numpad9 Numpad3 Numpad0
 @102 AudioVolumeUp NumLock Numpad7 NumpadMultiply NumpadAdd NumpadDecimal
 @108 AudioVolumeMute NumpadDivide Numpad8 LaunchCalculator NumpadSubtract NumpadEnter
fn 29: F1..F8 我的电脑 主页 邮件 Search Music MediaPlayPause MediaTrackPrevious MediaTrackNext; PrintScreen Powersave; Digit1..Digit5 ledMode1 ledMode2 13.6.2.0 13.6.3.0 13.6.4.0; Backspace 10.8.0.0; Insert LED_Mode; Home 13.6.128.0; Tab 14.0.6.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Delete 13.5.1.0; ShiftRight 10.2.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn:
FlexFull_02 keys=108 id=5037 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - -
 @12 F1 Digit2 KeyW KeyS KeyZ MetaLeft
 @18 F2 Digit3 KeyE KeyD KeyX AltLeft
 @24 F3 Digit4 KeyR KeyF KeyC -
 @30 F4 Digit5 KeyT KeyG KeyV -
 @36 F5 Digit6 KeyY KeyH KeyB Space
 @42 F6 Digit7 KeyU KeyJ KeyN -
 @48 F7 Digit8 KeyI KeyK KeyM -
 @54 F8 Digit9 KeyO KeyL Comma -
 @60 F9 Digit0 KeyP Semicolon Period AltRight
 @66 F10 Minus BracketLeft Quote Slash MetaRight
 @72 F11 Equal BracketRight - ShiftRight Fn
 @78 F12 Backspace Backslash Enter - ControlRight
 @84 PrintScreen Insert Delete - - ArrowLeft
 @90 ScrollLock Home End - ArrowUp ArrowDown
 @96 Pause PageUp PageDown - - ArrowRight
 @102 AudioVolumeMute NumLock Numpad7 Numpad4 Numpad1 -
 @108 AudioVolumeDown NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0
 @114 AudioVolumeUp NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @120 LaunchCalculator NumpadSubtract NumpadAdd - NumpadEnter -
fn 38: F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; PrintScreen LED_Mode; ScrollLock 13.5.1.0; Pause Powersave; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 14.0.5.0; Digit7..Equal 13.9.0.0 13.9.1.0 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace 10.8.0.0; Delete 10.2.0.0; Enter Enter; ShiftLeft ShiftLeft; ShiftRight ShiftRight; ArrowUp LEDBIRINC; NumpadEnter NumpadEnter; ControlLeft ControlLeft; MetaLeft 10.3.0.0; AltLeft AltLeft; AltRight AltRight; MetaRight AI; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn:
FlexFull_03 keys=98 id=5038 wireless
base=FlexFull_01 @10 - -; @17 MetaLeft; @23 AltLeft; @71 ControlRight; @75 -; @77 ArrowLeft Delete; @81 Enter; @83 ArrowDown - NumLock Numpad7 Numpad4; @89 ArrowRight - NumpadDivide Numpad8 Numpad5; @95 Numpad0 - NumpadMultiply Numpad9 Numpad6; @101 NumpadDecimal LED_Mode NumpadSubtract - NumpadAdd - NumpadEnter - AudioVolumeDown AudioVolumeUp - - -
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; LED_Mode 19.3.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; BracketLeft PageUp; BracketRight PageDown; Enter LED_Mode; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn:
FlexFull_04 keys=98 id=5039 wireless
base=FlexFull_03
fn 31=FlexFull_03: KeyL 19.2.0.0
mac 31=fn:
FlexFull_05 keys=100 id=5040 wireless
base=FlexFull_03 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @84 Delete; @90 PageUp; @96 PageDown; @102 MediaPlayPause; @104 AudioVolumeUp; @106 AudioVolumeDown; @109 - -
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext profile_exchange profile_exchange2 profile_exchange3; Delete LED_Mode; PageUp 13.5.1.0; PageDown Powersave; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Numpad7 Home; Numpad9 PrintScreen; ArrowUp LEDBIRINC; Numpad1 End; Numpad3 ScrollLock; ControlLeft OpenWebsiteDriver; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; Numpad0 Insert; NumpadDecimal Pause
mac 33=fn:
FlexFull_06 keys=100 id=5041 wireless
base=FlexFull_03 @84 PageUp; @90 PageDown; @96 MediaPlayPause; @102 AudioVolumeDown; @104 NumpadAdd NumpadEnter AudioVolumeUp -; @109 - -
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.5.0.0; PageUp Powersave; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyP 13.8.0.0; BracketRight 13.5.1.0; Backslash LED_Mode; KeyZ..KeyB 13.8.6.0 13.8.5.0 13.8.8.0 13.8.7.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn:
FlexFull_07 keys=100 id=5042 wireless
base=FlexFull_03 @10 IntlBackslash; @59 -; @65 AltRight; @71 Fn; @75 IntlRo; @78 Home; @84 Delete; @102 AudioVolumeMute; @108 AudioVolumeDown AudioVolumeUp -
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; BracketLeft..Backslash PageUp PageDown Powersave; KeyA 10.5.0.0; KeyS 10.5.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown 13.5.1.0; ArrowRight 13.3.2.0
mac 29=fn:
FlexFull_08 keys=24 id=5043 wireless
base
 @0 Escape - Fn Backspace - -
 @6 NumpadSubtract NumpadMultiply NumpadDivide NumLock - -
 @12 NumpadAdd Numpad9 Numpad8 Numpad7 - -
 @18 - Numpad6 Numpad5 Numpad4 LEDBIRDEC LEDBIRINC
 @24 NumpadEnter Numpad3 Numpad2 Numpad1 AudioVolumeDown AudioVolumeUp
 @30 - NumpadDecimal - Numpad0 - -
fn 16: NumpadSubtract 13.8.0.0; NumpadAdd 13.8.3.0; NumpadEnter Powersave; NumpadMultiply 13.3.2.0; Numpad6 LED_Mode; Numpad3 14.0.2.0; NumpadDecimal 10.8.0.0; NumpadDivide 13.3.1.0; Numpad8 LaunchCalculator; Numpad5 14.0.6.0; Numpad2 14.0.1.0; Backspace 10.2.0.0; Numpad7 13.5.1.0; Numpad4 14.0.5.0; Numpad1 14.0.0.0; Numpad0 10.11.0.0
mac 16=fn:
FlexFull_09 keys=88 id=5044 class=yc500-shared wireless
base=FlexFull_05 @10 IntlBackslash; @65 MetaRight; @71 Fn; @75 Backslash; @77 ControlRight; @80 -; @82 - ArrowLeft PrintScreen Insert Delete PageUp PageDown ArrowDown MIC Home End LED_Mode ArrowUp ArrowRight - - - - - - - - - - - -
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 Search 我的电脑 2.2.0.0 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit5 ledMode1 ledMode2 13.6.2.0 13.6.3.0 13.6.4.0; Home ScrollLock; KeyW 10.10.0.0; KeyI..KeyP 14.0.0.0 14.0.1.0 14.0.2.0; Delete 13.5.1.0; Enter 10.8.0.0; LED_Mode Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn:
FlexFull_10 keys=98 id=5045 class=yc500-shared wireless
base=FlexFull_05 @0 - Escape; @10 IntlBackslash; @75 Backslash; @80 -; @84 Open_website LED_Mode Insert PageUp PageDown; @90 PrintScreen; @96 0.227.226.16; @102 LED_Mode; @104 NumpadAdd - NumpadEnter -
fn 37: 0.227.226.16 0.0.227.11; LED_Mode#1 Powersave; Escape Backquote; Digit1..Equal 亮度减 亮度加 0.0.227.43 Search 我的电脑 2.2.0.0 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Delete; LED_Mode Powersave; Tab 10.2.0.0; KeyW 10.10.0.0; KeyI..BracketLeft 14.0.0.0 14.0.1.0 14.0.2.0 13.5.1.0; Insert ScrollLock; Enter 10.8.0.0; PageUp Home; KeyZ..KeyB ledMode1 ledMode2 13.6.2.0 13.6.3.0 13.6.4.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn:
FlexFull_11 keys=109 id=5046 same=FlexFull_01
FlexFull_12 keys=108 id=5047 same=FlexFull_02
FlexFull_13 keys=98 id=5048 same=FlexFull_03
FlexFull_14 keys=100 id=5049 same=FlexFull_05
FlexFull_15 keys=100 id=5050 same=FlexFull_07
FlexFull_16 keys=24 id=5051 same=FlexFull_08
FlexFull_17 keys=88 id=5052 same=FlexFull_09
`;
