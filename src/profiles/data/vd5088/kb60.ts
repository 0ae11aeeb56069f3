/**
 * Lists ten compact keyboard profiles, nine with 61 keys and one with 38, as exported text giving
 * key slots and fn and mac bindings. Unlike a set grown from one grid, it has three separate full
 * grids, in Kb60_01, Kb60_02 and Kb60_09, and the records in between derive from Kb60_02. A slot
 * number therefore has meaning only within its own grid. Kb60_10 has just a header, with its own
 * id, and points to Kb60_02 through same=, so changes there concern both.
 */
export const profiles = `
Kb60_01 keys=61 id=4118
base
 @0 Escape Tab CapsLock ShiftLeft ControlLeft Digit1
 @6 KeyQ KeyA - Digit2 KeyW KeyS
 @12 KeyZ MetaLeft Digit3 KeyE KeyD KeyX
 @18 AltLeft Digit4 KeyR KeyF KeyC Digit5
 @24 KeyT KeyG KeyV Digit6 KeyY KeyH
 @30 KeyB Space Digit7 KeyU KeyJ KeyN
 @36 Digit8 KeyI KeyK KeyM Digit9 KeyO
 @42 KeyL Comma AltRight Digit0 KeyP Semicolon
 @48 Period ContextMenu Minus BracketLeft Quote Slash
 @54 ControlRight Equal BracketRight - ShiftRight Fn
 @60 Backspace Backslash Enter - - -
fn 28: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab profile_loop; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; Semicolon LEDBIRDEC; Quote LEDBIRINC; Enter 13.5.1.0; Slash ArrowUp; Escape Backquote; ControlLeft 10.5.0.0; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
editions 曜石黑 云朵白 樱花粉 晴空蓝 薄荷绿 柠檬黄 珊瑚橙 鸢尾紫
Kb60_02 keys=61 id=4119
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
 @72 - Equal BracketRight - ShiftRight ContextMenu
 @78 - Backspace Backslash Enter - ControlRight
fn 36: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyT..KeyI PrintScreen ScrollLock Pause AI; BracketLeft..Backslash LEDBIRDEC LEDBIRINC LED_Mode; KeyF..KeyH Insert Home PageUp; Semicolon 13.3.1.0; Quote 13.3.2.0; Enter Powersave; KeyZ 10.5.0.0; KeyX 10.5.1.0; KeyN..Period End PageDown 13.5.1.0 13.5.0.0; Escape Backquote; ControlLeft 10.25.0.0; MetaLeft 10.3.0.0; Space 10.2.0.0
mac 27=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyT..KeyU - - -; KeyF..KeyH - - -; KeyN -; KeyM -; MetaLeft -
Kb60_03 keys=61 id=4120
base=Kb60_02 @11 -; @17 MetaLeft; @23 AltLeft
fn 41: Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Tab AI; KeyW ArrowUp; KeyU..KeyP PrintScreen Insert Home PageUp; Backslash Powersave; KeyA..KeyD ArrowLeft ArrowDown ArrowRight; KeyJ..Semicolon ScrollLock Delete End PageDown; ShiftLeft 10.10.0.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyN..Slash 10.5.0.0 10.5.1.0 13.3.0.0 13.2.0.0 13.5.0.0; ShiftRight 13.5.1.0; Escape Backquote; MetaLeft 10.3.0.0; ContextMenu 13.1.3.1; ControlRight LED_Mode
Kb60_04 keys=61 id=4121 wireless
base=Kb60_03
fn 28: Digit1..Equal 亮度减 亮度加 0.0.227.43 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash LEDBIRDEC LEDBIRINC LED_Mode; Semicolon 13.3.1.0; Quote 13.3.2.0; Enter 13.5.1.0; KeyM 10.5.3.0; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ControlRight 10.8.0.0
Kb60_05 keys=61 id=4122
base=Kb60_02 @11 -; @17 MetaLeft; @23 AltLeft; @71 ContextMenu; @77 ControlRight; @83 Fn
fn 30: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Semicolon LEDBIRDEC; Quote LEDBIRINC; KeyX Powersave; Comma..Slash 13.5.0.0 13.5.1.0 ArrowUp; Escape Backquote; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 21=fn: BracketLeft..Backslash - - -; Semicolon -; Quote -; KeyX -; Comma -; Period -; MetaLeft -
Kb60_06 keys=61 id=4123
base=Kb60_05
fn 30: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Semicolon LEDBIRDEC; Quote LEDBIRINC; KeyX Powersave; Comma..Slash 13.5.0.0 13.5.1.0 ArrowUp; Escape Backquote; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 29=fn: MetaLeft -
Kb60_07 keys=61 id=4124 wireless
base=Kb60_02 @59 AltRight; @65 Fn; @71 ContextMenu; @77 ControlRight; @83 -
fn 28: Digit1..Digit9 亮度减 亮度加 0.0.227.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext; Minus AudioVolumeDown; Equal AudioVolumeUp; Backspace..KeyR AI LEDONOFF 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash 13.8.0.0; KeyD..KeyG 13.3.1.0 13.3.2.0 13.5.1.0; KeyX 10.5.0.0; KeyC 10.5.1.0; KeyB 10.8.0.0; Comma LEDBIRDEC; Period LEDBIRINC; Escape 13.1.3.0; MetaLeft 10.3.0.0
Kb60_08 keys=38 id=4125
base=Kb60_02 @11 Fn; @38 - -; @42 PageUp PageDown Powersave - -; @48 MediaTrackPrevious MediaTrackNext MediaPlayPause - -; @54 AudioVolumeDown AudioVolumeUp AudioVolumeMute - -; @61 - - - - -; @67 - - - - -; @73 - -; @76 - -; @79 - - -; @83 -
fn 27: Digit1..Digit6 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页; Tab..KeyT 13.3.2.0 13.3.1.0 LEDBIRDEC LEDBIRINC 13.5.1.0 LED_Mode; KeyA..KeyG Powersave 13.8.2.0 13.8.1.0 13.8.3.0 13.8.0.0; ShiftLeft 13.9.1.2; KeyZ..KeyB 13.9.1.1 13.9.2.2 13.9.2.1 13.9.3.0 13.9.0.0; Escape Backquote; ControlLeft AI; AltLeft 13.5.0.0; Space 10.5.3.0
mac 26=fn: Digit3 0.224.82.0; Digit4 3.0.159.2; AltLeft -
Kb60_09 keys=61 id=4126
base
 @0 Escape Tab CapsLock ShiftLeft ControlLeft -
 @6 Digit1 KeyQ KeyA - MetaLeft -
 @12 Digit2 KeyW KeyS KeyZ AltLeft -
 @18 Digit3 KeyE KeyD KeyX - -
 @24 Digit4 KeyR KeyF KeyC - -
 @30 Digit5 KeyT KeyG KeyV - -
 @36 Digit6 KeyY KeyH KeyB Space -
 @42 Digit7 KeyU KeyJ KeyN - -
 @48 Digit8 KeyI KeyK KeyM - -
 @54 Digit9 KeyO KeyL Comma AltRight -
 @60 Digit0 KeyP Semicolon Period ContextMenu -
 @66 Minus BracketLeft Quote Slash ControlRight -
 @72 Equal BracketRight - ShiftRight Fn -
 @78 Backspace Backslash Enter - - -
fn 30: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyW 10.5.0.0; KeyE 10.5.1.0; KeyP..Backslash Powersave 13.1.4.0 13.1.5.0 13.5.1.0; Semicolon 13.3.1.0; Quote 13.3.2.0; KeyM..Slash AudioVolumeMute LEDBIRDEC LEDBIRINC ArrowUp; Escape Backquote; MetaLeft 10.3.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 30=fn: Digit1..Equal 0.0.105.0 0.0.106.0 0.224.82.0 WIN_D 0.0.227.44 0.224.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp
Kb60_10 keys=61 id=4260 same=Kb60_02
`;
