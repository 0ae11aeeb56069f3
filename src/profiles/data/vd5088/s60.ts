/**
 * Holds eighteen profiles of 61 or 62 keys as one text table, in which most records are expressed
 * as differences from S60_A. S60_A and S60_J carry full position grids, the others with a layout
 * of their own patch S60_A directly or through S60_H, and the last four point at an earlier record
 * with same=. Layouts are inherited through base=, but each record that uses it lists its fn layer
 * in full, and its mac layer is then written as changes to that fn layer. A change to S60_A's grid
 * thus spreads widely, while a change to its fn line reaches only its own mac layer and S60_O.
 */
export const profiles = `
S60_A keys=61 id=4001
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
 @66 - Minus BracketLeft Quote Slash ContextMenu
 @72 - Equal BracketRight - ShiftRight ControlRight
 @78 - Backspace Backslash Enter - Fn
fn 44: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyY..Backslash PrintScreen ScrollLock Pause 10.5.0.0 10.5.1.0 LEDBIRDEC LEDBIRINC LED_Mode; KeyH..KeyK Insert Home PageUp; Semicolon 13.3.1.0; Quote 13.3.2.0; Enter Powersave; KeyZ..Slash MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeUp AudioVolumeDown AudioVolumeMute End PageDown 13.5.1.0 ArrowUp; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 44=fn:
S60_B keys=61 id=4002
base=S60_A
fn 48: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; Tab 13.8.0.0; KeyY..KeyA PrintScreen ScrollLock Pause 10.5.0.0 10.5.1.0 LEDBIRDEC LEDBIRINC LED_Mode 13.8.1.0 13.8.2.0; KeyH..KeyK Insert Home PageUp; Semicolon 13.3.1.0; Quote 13.3.2.0; Enter Powersave; KeyZ..Slash MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeUp AudioVolumeDown AudioVolumeMute End PageDown 13.5.1.0 ArrowUp; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 48=fn:
S60_C keys=61 id=4003
base=S60_A
fn 44: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyY..KeyS LEDONOFF PrintScreen ScrollLock Pause LEDBIRDEC LEDBIRINC 13.5.1.0 LED_Mode dpi_loop 10.5.0.0 10.5.1.0; KeyJ..Quote Insert Home PageUp 13.3.1.0 13.3.2.0; KeyZ 音量<->键盘亮度; KeyC 13.8.0.0; KeyV 13.8.3.0; KeyN..Slash OpenWebsiteDriver Delete End PageDown ArrowUp; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 43=fn: MetaLeft -
S60_D keys=61 id=4004
base=S60_A
fn 25: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace LEDONOFF; Tab 10.19.0.0; BracketLeft..Backslash LEDBIRDEC LEDBIRINC LED_Mode; KeyA AudioVolumeMute; Semicolon 13.3.1.0; Quote 13.3.2.0; Enter 13.5.1.0; KeyM 10.5.1.0; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0
mac 24=fn: MetaLeft -
S60_E keys=61 id=4005
base=S60_A
fn 24: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft..Backslash LEDBIRINC LEDBIRDEC LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Semicolon 13.3.1.0; Quote 13.3.2.0; Enter 13.5.1.0; ShiftRight Powersave; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0
mac 23=fn: Digit1..Equal 亮度减 亮度加 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S60_F keys=61 id=4006
base=S60_A @11 -; @17 MetaLeft; @23 AltLeft
fn 30: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Semicolon LEDBIRDEC; Quote LEDBIRINC; KeyX Powersave; Comma..Slash 13.5.0.0 13.5.1.0 ArrowUp; Escape Backquote; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 29=fn: MetaLeft -
S60_G keys=61 id=4007
base=S60_A @71 Fn; @77 ContextMenu; @83 ControlRight
fn 29: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyI ArrowUp; KeyO Powersave; BracketLeft..Backslash LEDBIRDEC LEDBIRINC LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ..Quote ArrowLeft ArrowDown ArrowRight 13.3.1.0 13.3.2.0; Comma 13.5.1.0; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0
mac 29=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
S60_H keys=61 id=4008
base=S60_A @59 AltRight; @65 ContextMenu; @71 ControlRight; @77 Fn; @83 -
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyI Insert; KeyP..Backslash PrintScreen LEDBIRDEC LEDBIRINC 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL..Quote Powersave 13.3.1.0 13.3.2.0; Enter LED_Mode; KeyZ..KeyC 13.8.0.0 13.8.3.0 LaunchCalculator; KeyM..Slash AudioVolumeMute AudioVolumeDown AudioVolumeUp 13.5.0.0; Escape Backquote; MetaLeft 10.3.0.0; ContextMenu 10.11.0.0
mac 34=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp
S60_I keys=61 id=4009
base=S60_H
fn 30: Digit1..Equal 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; KeyP..Backslash PrintScreen ScrollLock Pause 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL..Quote Insert Home PageUp; Enter LED_Mode; Comma..Slash Delete End PageDown; ShiftRight 10.25.0.0; Escape Backquote; ControlLeft AI; MetaLeft 10.3.0.0
mac 30=fn: Digit1..Digit6 亮度减 亮度加 3.0.160.2 3.0.159.2 0.0.227.44 0.231.225.33; MetaLeft AltLeft
S60_J keys=61 id=4010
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
mac 27=fn: MetaLeft -
S60_K keys=62 id=4011
base=S60_A @10 IntlBackslash; @71 Fn; @75 IntlRo; @77 ContextMenu; @80 -; @83 ControlRight
fn 36: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyT..KeyI PrintScreen ScrollLock Pause AI; BracketLeft LEDBIRDEC; BracketRight LEDBIRINC; KeyF..KeyH Insert Home PageUp; Semicolon..Enter 13.3.1.0 13.3.2.0 LED_Mode Powersave; KeyZ 10.5.0.0; KeyX 10.5.1.0; KeyN..Period End PageDown 13.5.1.0 13.5.0.0; Escape Backquote; ControlLeft 10.25.0.0; MetaLeft 10.3.0.0; Space 10.2.0.0
mac 27=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyT..KeyU - - -; KeyF..KeyH - - -; KeyN -; KeyM -; MetaLeft -
S60_L keys=62 id=4012
base=S60_A @10 IntlBackslash; @75 IntlRo; @77 Fn; @80 -; @83 ControlRight
fn 21: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft LED_Mode; BracketRight 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; Escape Backquote; MetaLeft 10.3.0.0; AltRight 13.3.1.0; Fn 13.3.2.0
mac 20=fn: MetaLeft -
S60_M keys=62 id=4013
base=S60_A @10 IntlBackslash; @71 MetaRight; @75 IntlRo - Fn; @80 -; @82 ShiftRight ControlRight
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace LED_Mode; Tab 10.2.0.0; BracketLeft ArrowUp; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyK..Enter LEDBIRINC LEDBIRDEC ArrowLeft ArrowDown 13.5.1.0 ArrowRight; KeyC..Slash LaunchCalculator AudioVolumeMute AudioVolumeDown AudioVolumeUp 13.3.1.0 13.5.0.2 13.5.0.1 13.3.2.0; Escape Backquote; MetaLeft 10.3.0.0; Space Powersave
mac 33=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S60_N keys=62 id=4014
base=S60_A @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @53 AltRight; @59 Fn; @65 ContextMenu; @71 -; @75 IntlRo; @80 -; @83 -
fn 33: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; Tab LED_Mode; KeyY..BracketRight ScrollLock Pause Insert Home PrintScreen 13.3.1.0 13.3.2.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyK..IntlRo End Delete PageUp PageDown LEDONOFF; Slash 10.26.0.0; Escape Backquote; ControlLeft 10.19.0.0; MetaLeft 10.3.0.0; ControlRight 13.5.1.0
mac 32=fn: Digit1..Equal 亮度减 亮度加 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S60_O keys=61 id=4240 same=S60_A
S60_P keys=61 id=4241 same=S60_C
S60_Q keys=61 id=4242 same=S60_F
S60_R keys=62 id=4243 same=S60_K
`;
