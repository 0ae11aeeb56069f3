/**
 * Exports one string that describes seven keyboard profiles in a compact line format: a header
 * with an id and a key count, a base layout arranged by slot number, and an fn layer with an
 * optional mac variant. Only Kb94_03 and Kb94_04 spell out a whole layout. The others start from
 * one of these two and list the slots that differ, or, for Kb94_07, reuse Kb94_04 outright under
 * another id. Kb94_01 names Kb94_04 long before that profile appears, so references can't be
 * resolved in one pass from top to bottom.
 */
export const profiles = `
Kb94_01 keys=93 id=4226
base=Kb94_04 @11 MetaLeft; @17 AltLeft; @23 -; @41 -; @47 Space; @59 AltRight; @65 Fn; @71 ControlRight; @77 ArrowLeft LaunchCalculator; @83 ArrowDown PrintScreen; @87 ContextMenu ArrowUp ArrowRight ScrollLock; @93 PageUp PageDown Pause AudioVolumeUp AudioVolumeDown - LED_Mode 13.8.0.0 MediaPlayPause - - - -
fn 22: F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; Delete Powersave; ArrowUp LEDBIRINC; ArrowRight 13.3.2.0; PageUp 13.5.1.0; PageDown 13.8.3.0
mac 21=fn: F3..F7 0.0.224.82 呼出siri 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; AltLeft -
Kb94_02 keys=93 id=4227 wireless
base=Kb94_04 @11 MetaLeft; @17 AltLeft; @23 -; @59 AltRight; @65 Fn; @71 ContextMenu; @77 ControlRight Pause; @82 ArrowUp ArrowLeft PageUp PrintScreen Insert Delete; @89 ArrowDown PageDown ScrollLock Home End - ArrowRight 19.3.2.0 19.3.1.0 19.3.3.0; @101 - AudioVolumeDown AudioVolumeUp AudioVolumeMute -
fn 33: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight Powersave; Backslash LED_Mode; Enter 13.5.1.0; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; F1..F12 亮度减 亮度加 WIN_D 10.25.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight 13.3.1.0; ArrowUp LEDBIRINC; ArrowLeft 13.3.1.0; Insert PrintScreen; Delete End; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn:
Kb94_03 keys=91 id=4228 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA KeyZ MetaLeft
 @12 F2 Digit2 KeyW KeyS KeyX AltLeft
 @18 F3 Digit3 KeyE KeyD KeyC NonConvert
 @24 F4 Digit4 KeyR KeyF KeyV -
 @30 F5 Digit5 KeyT KeyG KeyB -
 @36 F6 Digit6 KeyY KeyH KeyN Space
 @42 F7 Digit7 KeyU KeyJ KeyM -
 @48 F8 Digit8 KeyI KeyK Comma Convert
 @54 F9 Digit9 KeyO KeyL Period KanaMode
 @60 F10 Digit0 KeyP Semicolon Slash Fn
 @66 F11 Minus BracketLeft Quote R_IntlBackslash ControlRight
 @72 F12 Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 Delete IntlYen Enter - ArrowUp ArrowDown
 @84 Insert Backspace End PageUp PageDown ArrowRight
 @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute LEDBIRINC LEDBIRDEC -
fn 31: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; KeyA 10.5.0.0; KeyS ScrollLock; IntlRo LED_Mode; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Powersave; ArrowRight 13.5.1.0
mac 30=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb94_04 keys=91 id=4229 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - -
 @12 F2 Digit2 KeyW KeyS KeyZ MetaLeft
 @18 F3 Digit3 KeyE KeyD KeyX AltLeft
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN -
 @48 F8 Digit8 KeyI KeyK KeyM -
 @54 F9 Digit9 KeyO KeyL Comma -
 @60 F10 Digit0 KeyP Semicolon Period AltRight
 @66 F11 Minus BracketLeft Quote Slash Fn
 @72 F12 Equal BracketRight - ShiftRight ContextMenu
 @78 PrintScreen Backspace Backslash Enter - ControlRight
 @84 - Insert Delete - - ArrowLeft
 @90 MediaPlayPause Home End - ArrowUp ArrowDown
 @96 AudioVolumeMute PageUp PageDown - - ArrowRight
 @102 ArrowLeft ArrowRight AudioVolumeDown AudioVolumeUp - -
fn 33: Digit1..Digit3 14.0.0.0 14.0.1.0 14.0.2.0; Minus 13.3.1.0; Equal 13.3.2.0; KeyQ 10.5.1.0; KeyW 10.5.0.0; Backslash LaunchCalculator; KeyS Powersave; KeyF 14.0.5.0; KeyH AI; KeyL 10.25.0.0; KeyN 10.34.0.0; KeyM 10.35.0.0; F6..F12 r_Fn MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; PrintScreen MIC; ControlRight LEDBIRDEC; Delete LED_Mode; ArrowLeft 13.5.0.0; Home ScrollLock; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp Pause; ArrowRight 13.5.1.0
mac 37=fn: F1..F5 亮度减 亮度加 0.0.224.82 3.0.160.2 Search; MetaLeft -
Kb94_05 keys=91 id=4230
base=Kb94_03 @84 Home
fn 28: Minus 13.3.1.0; Equal 13.3.2.0; Backspace Powersave; KeyA 10.5.0.0; KeyS ScrollLock; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home LED_Mode; End 13.5.1.0; PageUp 13.5.0.0; ArrowRight 13.3.2.0
mac 28=fn:
Kb94_06 keys=94 id=4231 wireless
base=Kb94_04 @6 -; @11 MetaLeft F1; @17 AltLeft F2; @23 - F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @84 PrintScreen; @90 ScrollLock; @96 Pause; @102 - AudioVolumeMute; @106 LEDBIRDEC LEDBIRINC 13.3.1.0 13.3.2.0
fn 30: Backspace..KeyR Powersave 10.4.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU 14.0.6.0; Backslash LED_Mode; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltRight 10.8.0.0; Delete 13.5.1.0; ArrowLeft 13.3.1.0; Home 13.8.3.0; End 13.8.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Kb94_07 keys=91 id=4270 same=Kb94_04
`;
