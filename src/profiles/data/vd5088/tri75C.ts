/**
 * Describes layouts with volume entries after the main keys, as text in one string. Tri75C_01
 * gives the full grid and the others build on it, either directly or by way of Tri75C_02 or
 * Tri75C_05. Slot grids and fn tables are inherited separately: Tri75C_04 patches the grid of
 * Tri75C_01 but takes its fn table, with no edits, from Tri75C_03. Before changing a block, look
 * for its name after base=, fn and same=, as each pulls in different data.
 */
export const profiles = `
all class=vd5088
Tri75C_01 keys=82 id=4595 wireless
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
 @66 F11 Minus BracketLeft Quote Slash -
 @72 F12 Equal BracketRight - ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - Delete PageUp PageDown - ArrowRight
 @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
fn 29: F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace Powersave; KeyO ScrollLock; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
Tri75C_02 keys=83 id=4596 wireless
base=Tri75C_01 @10 IntlBackslash; @75 IntlRo; @80 -
fn 30=Tri75C_01: Escape 10.2.0.0; @80 -; IntlRo LED_Mode; ControlLeft 10.8.0.0; AltRight -
mac 29=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75C_03 keys=83 id=4597 wireless
base=Tri75C_02 @10 -; @16 IntlBackslash; @22 KeyZ; @28 KeyX; @34 KeyC; @40 KeyV -; @46 KeyB Space; @52 KeyN; @58 KeyM -; @64 Comma AltRight; @70 Period Fn; @76 Slash; @82 ShiftRight; @88 ArrowUp
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Delete Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; PageUp LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; PageDown 13.5.1.0; IntlBackslash 13.5.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Tri75C_04 keys=86 id=4598 wireless
base=Tri75C_01 @23 NonConvert; @41 -; @47 Space; @59 Convert; @65 KanaMode; @71 Fn; @75 IntlRo R_IntlBackslash; @80 IntlYen; @82 ShiftRight; @88 ArrowUp
fn 29=Tri75C_03:
mac 28=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Tri75C_05 keys=82 id=4599 wireless
base=Tri75C_01 @0 - Escape; @59 -; @65 AltRight; @71 Fn; @88 End; @90 AudioVolumeUp AudioVolumeDown
fn 41: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyP 13.5.1.0; Backslash LED_Mode; KeyA..KeyK MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert Home; Quote End; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyM 10.5.3.0; Comma End; ShiftRight 10.24.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 40=fn: Digit1..Equal 亮度减 亮度加 0.231.225.33 3.0.160.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; KeyA..KeyH DS2 DS2 DS2 DS2 DS2 DS2; MetaLeft -
Tri75C_06 keys=81 id=4600 wireless
base=Tri75C_05 @10 KeyZ; @16 KeyX; @22 KeyC; @28 KeyV; @34 KeyB Space; @40 KeyN -; @46 KeyM; @52 Comma AltRight; @58 Period Fn; @64 Slash ControlRight; @70 ShiftRight ArrowLeft; @75 Enter ArrowUp ArrowDown; @81 PageUp PageDown ArrowRight; @85 - - - - -
fn 38: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyQ..KeyY 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 10.8.0.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash 13.5.0.0; KeyA..KeyD MediaPlayPause MediaTrackPrevious MediaTrackNext; KeyK Insert; KeyL Home; PageUp LED_Mode; Comma Delete; Period End; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn: MetaLeft -
Tri75C_07 keys=78 id=4601 wireless
base=Tri75C_01 @59 -; @71 AltRight; @76 - ContextMenu Delete; @82 ShiftRight ControlRight; @85 - - -; @89 - AudioVolumeUp AudioVolumeDown
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 我的电脑 主页 LaunchCalculator Search MediaTrackPrevious MediaPlayPause MediaTrackNext PrintScreen AI Pause; BracketLeft..Backslash 13.3.1.0 13.3.2.0 10.23.0.0; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyZ..KeyM LED_Mode 13.5.1.0 Powersave 13.8.0.0 LEDONOFF LEDBIRINC LEDBIRDEC; MetaLeft 10.3.0.0; AltRight 10.10.0.0
mac 26=fn: F3..F5 0.0.224.82 3.0.159.2 3.0.160.2; MetaLeft -
Tri75C_08 keys=82 id=4602 same=Tri75C_01
`;
