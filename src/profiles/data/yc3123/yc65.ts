export const profiles = `
all class=yc3123
Yc65_01 keys=62 id=4387 wireless
base
 @0 Escape Tab CapsLock ShiftLeft ControlLeft -
 @6 Digit1 KeyQ KeyA IntlBackslash MetaLeft -
 @12 Digit2 KeyW KeyS KeyZ AltLeft -
 @18 Digit3 KeyE KeyD KeyX - -
 @24 Digit4 KeyR KeyF KeyC - -
 @30 Digit5 KeyT KeyG KeyV - -
 @36 Digit6 KeyY KeyH KeyB Space -
 @42 Digit7 KeyU KeyJ KeyN - -
 @48 Digit8 KeyI KeyK KeyM - -
 @54 Digit9 KeyO KeyL Comma - -
 @60 Digit0 KeyP Semicolon Period AltRight -
 @66 Minus BracketLeft Quote Slash ContextMenu -
 @72 Equal BracketRight IntlRo - ControlRight -
 @78 Backspace - Enter ShiftRight Fn -
fn 43: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; Tab 13.5.1.0; KeyW..KeyR 14.0.5.0 14.0.0.0 14.0.1.0; KeyY..BracketRight PrintScreen ScrollLock Pause 13.3.1.0 13.3.2.0 LEDBIRDEC LEDBIRINC; KeyA..KeyK MediaTrackPrevious MediaTrackNext MediaPlayPause AudioVolumeDown AudioVolumeUp Insert Home PageUp; Enter LED_Mode; KeyV AudioVolumeMute; KeyM End; Comma PageDown; Slash ArrowUp; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 42=fn: MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,7700FF,FFFF00,00FFEE,FFFFFF
Yc65_02 keys=66 id=4388 wireless
base
 @0 - Escape Fn - - -
 @6 - Backquote Tab CapsLock ShiftLeft ControlLeft
 @12 - Digit1 KeyQ KeyA KeyZ MetaLeft
 @18 - Digit2 KeyW KeyS KeyX AltLeft
 @24 - Digit3 KeyE KeyD KeyC -
 @30 - Digit4 KeyR KeyF KeyV -
 @36 - Digit5 KeyT KeyG KeyB Space
 @42 - Digit6 KeyY KeyH KeyB Space
 @48 - Digit7 KeyU KeyJ KeyN -
 @54 - Digit8 KeyI KeyK KeyM -
 @60 - Digit9 KeyO KeyL Comma AltRight
 @66 - Digit0 KeyP Semicolon Period -
 @72 - Minus BracketLeft Quote Slash ArrowLeft
 @78 - Equal BracketRight - ArrowUp ArrowDown
 @84 - Backspace Backslash Enter ShiftRight ArrowRight
fn 32: Escape 10.2.0.0; Backquote 19.1.0.0; Digit1..Equal 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LED_Mode; Tab 10.5.3.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; BracketLeft..Backslash 13.8.0.0 13.8.3.0 13.5.1.0; @81 LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space AI; Space#1 AI; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: Digit1..Digit6 亮度减 亮度加 0.0.224.82 3.0.160.2 DS2 DS2; MetaLeft -
Yc65_03 keys=68 id=4389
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
 @60 - Digit0 KeyP Semicolon Period Fn
 @66 - Minus BracketLeft Quote Slash ControlRight
 @72 - Equal BracketRight - ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - Insert Delete PageUp PageDown ArrowRight
fn 36: Escape 10.2.0.0; Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert 10.25.0.0; Tab 10.5.3.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash Powersave; Delete 13.1.3.1; PageUp Home; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltRight ContextMenu; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 35=fn: Digit3..Digit6 3.0.160.2 3.0.159.2 F5 F6; MetaLeft -
Yc65_04 keys=69 id=4390 wireless
base=Yc65_03 @11 MetaLeft; @17 AltLeft; @23 -; @85 - -; @102 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 45: Escape 10.2.0.0; Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Backquote; Tab 10.5.3.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..BracketLeft PrintScreen ScrollLock Pause Delete; Backslash AI; AudioVolumeMute 19.3.0.0; KeyJ..Quote Insert ledMode1 ledMode2 13.6.2.0 13.6.128.0; PageUp 10.26.0.0; KeyB..KeyM Home End ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown 13.1.3.1; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; AltRight Powersave; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 44=fn: Digit3..Digit6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Yc65_05 keys=71 id=4391 wireless
base=Yc65_01 @9 IntlRo; @70 Fn; @74 IntlBackslash ShiftRight ArrowLeft; @79 Backslash; @81 ArrowUp ArrowDown; @84 AudioVolumeMute Delete PageUp PageDown ArrowRight; @90 AudioVolumeUp AudioVolumeDown
fn 31: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; AudioVolumeMute AudioVolumeMute; Tab 10.19.0.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 10.2.0.0; Delete LED_Mode; KeyA 10.5.3.0; PageUp 13.5.0.0; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; Space LEDONOFF; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: KeyC fn锁屏; MetaLeft -
`;
