export const profiles = `
all class=vd5088-yc3121
Slim_01 keys=61 id=4824
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - -
 @12 - Digit2 KeyW KeyS KeyZ MetaLeft
 @18 - Digit3 KeyE KeyD KeyX AltLeft
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV -
 @36 - Digit6 KeyY KeyH KeyB Space
 @42 - Digit7 KeyU KeyJ KeyN -
 @48 - Digit8 KeyI KeyK KeyM -
 @54 - Digit9 KeyO KeyL Comma AltRight
 @60 - Digit0 KeyP Semicolon Period ContextMenu
 @66 - Minus BracketLeft Quote Slash ControlRight
 @72 - Equal BracketRight - ShiftRight Fn
 @78 - Backspace Backslash Enter - -
fn 28: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft..Backslash LEDBIRINC LEDBIRDEC LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Semicolon 13.3.1.0; Quote 13.3.2.0; Enter 13.5.1.0; Slash ArrowUp; ShiftRight LEDONOFF; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 27=fn: Digit1..Equal 亮度减 亮度加 0.224.82.0 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Slim_02 keys=62 id=4825
base=Slim_01 @10 IntlBackslash; @65 Fn; @71 ContextMenu; @75 IntlRo; @77 ControlRight; @80 -
fn 27: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; @85 Home; BracketLeft LEDBIRDEC; BracketRight LEDBIRINC; @86 End; KeyA 10.5.0.0; KeyS 10.5.1.0; Semicolon 13.3.1.0; Quote 13.3.2.0; IntlRo LED_Mode; @87 PrintScreen; @88 Pause; MetaLeft 10.3.0.0; Space 13.5.1.0
mac 26=fn: MetaLeft -
Slim_03 keys=67 id=4826
base=Slim_01 @65 Fn; @71 -; @77 ArrowLeft; @82 ArrowUp ArrowDown; @85 Home Delete PageUp PageDown ArrowRight
fn 31: @6 亮度减; @12 亮度加; @18 LaunchCalculator; @24 主页; @30 Music; @36 MediaTrackPrevious; @42 MediaTrackNext; @48 MediaPlayPause; @54 Stop; @60 AudioVolumeMute; @66 AudioVolumeDown; @72 AudioVolumeUp; Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Tab profile_loop; Delete Insert; CapsLock 10.2.0.0; PageUp End; ShiftRight fn锁屏; MetaLeft 10.3.0.0
mac 30=fn: @18 0.0.224.82; @24 呼出siri; @30 0.0.224.81; @36 0.0.227.44; @42 MediaTrackPrevious; @54 MediaTrackNext; MetaLeft -
Slim_04 keys=83 id=4827
base=Slim_03 @0 Escape Backquote; @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @71 ControlRight F12; @78 PrintScreen; @84 ScrollLock Insert
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen Powersave; ScrollLock 13.8.0.0; Backquote 10.5.3.0; Insert LED_Mode; KeyU..KeyO Pause Home End; Delete 13.5.1.0; PageUp 13.8.1.1; KeyM ContextMenu; ArrowUp LEDBIRINC; PageDown 13.8.1.2; MetaLeft 10.3.0.0; Space 13.1.3.1; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Slim_05 keys=84 id=3903 shown=Gorse80 wireless
base=Slim_04 @10 IntlBackslash; @59 -; @65 AltRight; @71 Fn; @75 IntlRo; @78 -; @80 -; @84 -; @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyI..KeyP PrintScreen ScrollLock Pause; @80 13.5.0.0; Delete 13.1.3.1; PageUp Home; KeyZ..KeyV ledMode1 ledMode2 13.6.3.0 13.6.128.0; KeyM ContextMenu; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn:
Slim_06 keys=83 id=4828 same=Slim_04
`;
