export const profiles = `
all class=vd5088-yc3121
SlimX_01 keys=69 id=5053
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA IntlBackslash -
 @12 - Digit2 KeyW KeyS KeyZ MetaLeft
 @18 - Digit3 KeyE KeyD KeyX AltLeft
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV -
 @36 - Digit6 KeyY KeyH KeyB Space
 @42 - Digit7 KeyU KeyJ KeyN -
 @48 - Digit8 KeyI KeyK KeyM -
 @54 - Digit9 KeyO KeyL Comma AltRight
 @60 - Digit0 KeyP Semicolon Period Fn
 @66 - Minus BracketLeft Quote Slash ControlRight
 @72 - Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 - Backspace - Enter ArrowUp ArrowDown
 @84 - Insert Delete PageUp PageDown ArrowRight
fn 36: Escape 10.2.0.0; Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert 10.25.0.0; Tab 10.5.3.0; KeyI..KeyP PrintScreen ScrollLock Pause; Delete 13.1.3.1; IntlRo Powersave; PageUp Home; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltRight ContextMenu; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 35=fn: Digit3..Digit6 3.0.160.2 3.0.159.2 F5 F6; MetaLeft -
SlimX_02 keys=68 id=5054
base=SlimX_01 @10 -; @75 -; @80 Backslash
fn 38: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 13.5.1.0; Tab 10.10.0.0; KeyU PrintScreen; KeyI ScrollLock; Backslash LED_Mode; KeyA..KeyJ MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Home; KeyL Pause; Enter Powersave; KeyZ..KeyV profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; ArrowUp LEDBIRINC; ControlLeft 10.2.0.0; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
SlimX_03 keys=68 id=5055
base=SlimX_02
fn 27: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Insert Home; BracketRight 13.5.1.0; Backslash LED_Mode; Delete End; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp PrintScreen; ArrowUp LEDBIRINC; PageDown Pause; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.2.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.1.0
SlimX_04 keys=83 id=5056
base=SlimX_02 @0 Escape Backquote; @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @72 F12; @78 PrintScreen; @84 ScrollLock
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen Powersave; ScrollLock 13.8.0.0; Backquote 10.5.3.0; Backspace 13.1.3.1; Insert LED_Mode; KeyI..KeyP Home End Pause; Delete 13.5.1.0; PageUp 13.8.1.1; KeyM ContextMenu; ArrowUp LEDBIRINC; PageDown 13.8.1.2; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
SlimX_05 keys=68 id=5057
base=SlimX_02 @85 Home End
fn 38=SlimX_02: KeyO Delete; KeyJ Insert; Space -
mac 37=fn: MetaLeft -
SlimX_06 keys=89 id=5058
base=SlimX_04 @10 IntlBackslash; @59 -; @65 AltRight; @71 Fn; @75 IntlRo; @77 ContextMenu -; @82 - ControlRight PrintScreen; @87 - - ArrowLeft ScrollLock Home End; @94 ArrowUp ArrowDown Pause PageUp PageDown; @101 ArrowRight
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Delete 13.1.4.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 3.0.160.2 3.0.159.2 F5 F6; MetaLeft -
SlimX_07 keys=69 id=5059 same=SlimX_01
SlimX_08 keys=83 id=5060 same=SlimX_04
SlimX_09 keys=89 id=5061 same=SlimX_06
`;
