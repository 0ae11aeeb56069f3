export const profiles = `
S73_A keys=73 id=4113
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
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
 @66 F11 Minus BracketLeft Quote Slash ContextMenu
 @72 F12 Equal BracketRight - ShiftRight ControlRight
 @78 - Backspace Backslash Enter - -
fn 27: Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Tab 10.5.3.0; KeyW ArrowUp; BracketLeft..Backslash LED_Mode 13.5.1.0 Powersave; KeyA..KeyD ArrowLeft ArrowDown ArrowRight; KeyN..Period profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight fn锁屏
S73_B keys=73 id=4114
base=S73_A
fn 28: Digit1..Equal 我的电脑 邮件 Search 主页 LaunchCalculator Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace OpenWebsiteDriver; Tab 10.5.3.0; KeyW ArrowUp; BracketLeft..Backslash LED_Mode 13.5.1.0 Powersave; KeyA..KeyD ArrowLeft ArrowDown ArrowRight; KeyN..Period profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight fn锁屏
S73_C keys=73 id=4115
base=S73_A
fn 30: Digit1..Equal 我的电脑 邮件 Search 主页 LaunchCalculator Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Tab 10.5.3.0; KeyW ArrowUp; BracketLeft..Backslash LED_Mode 13.5.1.0 Powersave; KeyA..KeyD ArrowLeft ArrowDown ArrowRight; Semicolon 13.8.0.0; Quote 13.8.3.0; Enter 13.8.2.0; KeyN..Period profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight fn锁屏
mac 30=fn: Digit3 0.0.224.82; Digit4 3.0.160.2
`;
