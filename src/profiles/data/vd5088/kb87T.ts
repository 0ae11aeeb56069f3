/**
 * Stores a third group of keyboard profiles as text, pairing a slot layout with named-key action
 * layers. The first layout runs to slot 113, and most later entries patch it, often emptying its
 * tail and placing the navigation keys elsewhere. Two entries inherit nothing from it: one spells
 * out its own layout and the last one refers to a whole profile by name. Since the data sits in a
 * template literal, a backtick or a dollar sign followed by an opening brace inside it would end
 * the text or start an expression.
 */
export const profiles = `
Kb87T_01 keys=90 id=4210 wireless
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
 @66 F11 Minus BracketLeft Quote Slash ContextMenu
 @72 F12 Equal BracketRight - ShiftRight ControlRight
 @78 - Backspace Backslash Enter - ArrowLeft
 @84 - Insert Delete - ArrowUp ArrowDown
 @90 - Home End - - ArrowRight
 @96 - PageUp PageDown - - -
 @102 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
 @108 19.3.2.0 19.3.1.0 19.3.3.0 - - -
fn 35: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Backslash..KeyA LED_Mode 13.8.0.0 13.8.3.0; KeyL..Quote Insert Home End; Enter 13.5.1.0; KeyZ..KeyB 19.2.0.0 LEDONOFF 19.4.0.0 19.5.0.0 OpenWebsiteDriver; F1..F12 亮度减 亮度加 0.0.227.43 10.26.226.43 Search 0.0.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Kb87T_02 keys=88 id=4211
base=Kb87T_01 @71 ControlRight; @77 ArrowLeft Delete; @82 ArrowUp ArrowDown; @85 Home End PageUp PageDown ArrowRight AudioVolumeDown AudioVolumeUp AudioVolumeMute; @95 - LEDBIRDEC LEDBIRINC LED_Mode; @102 - - -; @108 - - -
fn 27: Minus 13.3.1.0; Equal 13.3.2.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS ScrollLock; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Powersave; PageDown profile_loop; ArrowRight 13.5.1.0
mac 26=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb87T_03 keys=87 id=4212 wireless
base=Kb87T_01 @65 MetaRight; @71 Fn; @76 -; @78 PrintScreen; @82 ShiftRight; @84 ScrollLock; @90 Pause; @93 PageUp PageDown; @97 - -; @102 - - -; @108 - - -
fn 39: Digit1..Minus AI 10.24.0.1 10.24.0.2 10.24.0.3 10.24.0.4 10.24.0.5 10.24.0.6 10.24.0.7 10.24.0.8 10.24.0.9 10.25.0.0; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyZ..KeyC Powersave LED_Mode 13.5.1.0; KeyN profile_exchange; KeyM profile_exchange2; F1..F12 亮度减 亮度加 0.0.226.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn:
Kb87T_04 keys=90 id=4213
base=Kb87T_01 @78 PrintScreen; @84 ScrollLock; @90 Pause; @93 PageUp PageDown; @97 - -; @102 - - -; @108 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 23: KeyW 10.10.0.0; CapsLock 13.1.3.25; F1..F12 我的电脑 Search LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp fn锁屏; Escape 10.2.0.0; MetaLeft 10.3.0.0; PrintScreen LEDONOFF; ArrowLeft 13.3.1.0; Insert LED_Mode; Delete 13.5.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 23=fn: Digit5 F5; MetaLeft -
Kb87T_05 keys=90 id=4214 wireless
base=Kb87T_01 @10 IntlBackslash; @59 -; @65 AltRight; @71 Fn; @75 IntlRo; @78 PrintScreen; @91 PageUp PageDown; @96 AudioVolumeUp AudioVolumeDown AudioVolumeMute; @102 19.3.1.0 19.3.2.0 19.3.3.0; @108 - - -
fn 40: Backquote..Digit4 MIC 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Tab 10.5.3.0; KeyP Pause; KeyZ..KeyV ledMode2 13.6.2.0 13.6.3.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; Space 10.25.0.0; ControlRight LED_Mode; PrintScreen ScrollLock; ArrowLeft 13.3.1.0; Insert Powersave; Delete 13.1.3.1; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp Home; PageDown End; ArrowRight 13.3.2.0
mac 39=fn: F3..F6 0.0.224.82 3.0.160.2 F5 F6; MetaLeft -
Kb87T_06 keys=87 id=4215
base=Kb87T_03
fn 34: Digit1..Minus AI 10.24.0.1 10.24.0.2 10.24.0.3 10.24.0.4 10.24.0.5 10.24.0.6 10.24.0.7 10.24.0.8 10.24.0.9 10.25.0.0; KeyZ..KeyC Powersave LED_Mode 13.5.1.0; KeyN profile_exchange; KeyM profile_exchange2; F1..F12 亮度减 亮度加 0.0.226.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn:
Kb87T_07 keys=87 id=4216 wireless
base=Kb87T_01 @59 -; @65 AltRight; @71 MetaRight; @77 Fn; @83 ControlRight PrintScreen; @88 - ArrowLeft ScrollLock; @94 ArrowUp ArrowDown Pause; @101 ArrowRight - - -; @108 - - -
fn 81: Backquote..Equal DS2 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 DS2 DS2 DS2 DS2 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace..Quote 10.8.0.0 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2; KeyZ..Slash DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2; F1..F12 DS2 DS2 DS2 DS2 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; Escape DS2; MetaLeft 10.3.0.0; Space DS2; MetaRight 10.3.1.0; Fn DS2; ControlRight DS2; PrintScreen LED_Mode; Insert DS2; Delete 10.2.0.0; ArrowLeft 13.3.1.0; ScrollLock 13.5.1.0; Home DS2; End DS2; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Pause LEDONOFF; PageUp DS2; PageDown DS2; ArrowRight 13.3.2.0
mac 79=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -; MetaRight -
Kb87T_08 keys=88 id=4217 wireless
base=Kb87T_01 @59 Fn; @65 ControlRight; @71 -; @77 ArrowLeft; @82 ArrowUp ArrowDown Home Delete End PageUp PageDown ArrowRight; @91 AudioVolumeMute AudioVolumeUp AudioVolumeDown LEDBIRINC LEDBIRDEC 13.3.1.0 13.3.2.0 -; @102 - - -; @108 - - -
fn 29: Backspace..KeyR Powersave 10.4.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU 14.0.6.0; Backslash LED_Mode; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
Kb87T_09 keys=88 id=4218 wireless
base=Kb87T_01 @59 -; @65 AltRight; @71 Fn; @78 PrintScreen; @91 PageUp PageDown; @96 AudioVolumeUp AudioVolumeDown AudioVolumeMute; @102 19.3.1.0 19.3.2.0 19.3.3.0; @108 - - -
fn 40: Backquote..Digit4 MIC 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Tab 10.5.3.0; KeyP Pause; KeyZ..KeyV ledMode2 13.6.2.0 13.6.3.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; Space 10.25.0.0; ControlRight LED_Mode; PrintScreen ScrollLock; ArrowLeft 13.3.1.0; Insert Powersave; Delete 13.1.3.1; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp Home; PageDown End; ArrowRight 13.3.2.0
mac 39=fn: F3..F6 0.0.224.82 3.0.160.2 F5 F6; MetaLeft -
Kb87T_10 keys=90 id=4219 wireless
base=Kb87T_01 @93 PageUp PageDown; @96 AudioVolumeDown AudioVolumeUp AudioVolumeMute; @102 19.3.1.0 19.3.2.0 19.3.3.0; @108 - - -
fn 43: Backquote..Digit4 13.6.128.0 ledMode1 ledMode2 13.6.2.0 13.6.128.0; Minus 13.3.1.0; Equal 13.3.2.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash 13.8.2.0 13.8.1.0 LED_Mode; Semicolon 13.8.4.0; Quote 13.8.3.0; Enter 13.8.0.0; KeyX..KeyV Powersave 19.4.0.0 19.5.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 我的电脑 LaunchCalculator; MetaLeft 10.3.0.0; Space 10.2.0.0; ControlRight 13.5.0.2; ArrowLeft 13.5.0.0; Insert 19.2.0.0; Delete 10.26.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home OpenWebsiteDriver; ArrowRight 13.5.1.0; AudioVolumeMute Volume_Brightness
mac 42=fn: F1..F12 亮度减 亮度加 0.0.224.82 0.0.227.43 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb87T_11 keys=89 id=4220 wireless
base=Kb87T_01 @6 -; @10 IntlBackslash; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @59 - F9; @65 AltRight F10; @71 Fn F11; @75 IntlRo; @77 ContextMenu F12; @83 ControlRight PrintScreen; @88 - ArrowLeft ScrollLock; @94 ArrowUp ArrowDown Pause; @101 ArrowRight - - -; @108 - - -
fn 22: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Enter 10.5.3.0; F1..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp Powersave LEDBIRINC LEDBIRDEC 13.3.1.0 13.3.2.0 10.3.0.0 主页 我的电脑 LED_Mode; Escape Open_website; Space 13.5.1.0; AltRight 0.0.144.0; ControlRight 0.0.145.0; Pause 10.2.0.0
mac 20=fn: F9..F11 - 0.0.227.44 3.0.160.2; Escape -
Kb87T_12 keys=88 id=4221
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - F2
 @12 Digit2 KeyW KeyS KeyZ MetaLeft F3
 @18 Digit3 KeyE KeyD KeyX AltLeft F4
 @24 Digit4 KeyR KeyF KeyC F5 Digit5
 @30 KeyT KeyG KeyV F6 Digit6 KeyY
 @36 KeyH KeyB Space F7 Digit7 KeyU
 @42 KeyJ KeyN F8 Digit8 KeyI KeyK
 @48 - - - - - -
 @54 - - - - - -
 @60 - - - - KeyM F9
 @66 Digit9 KeyO KeyL Comma AltRight F10
 @72 Digit0 KeyP Semicolon Period Fn F11
 @78 Minus BracketLeft Quote Slash ContextMenu F12
 @84 Equal BracketRight - ShiftRight ControlRight Open_website
 @90 Backspace Backslash Enter PrintScreen Insert Delete
 @96 ArrowLeft ScrollLock Home End ArrowUp ArrowDown
 @102 Pause PageUp PageDown ArrowRight - -
fn 24: KeyM 10.5.0.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Delete Powersave; ArrowLeft 13.5.0.2; Home LED_Mode; End 13.5.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp 13.3.2.0; PageDown 13.3.1.0; ArrowRight 13.5.0.1
mac 23=fn: F3 0.0.224.82; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Kb87T_13 keys=88 id=4222 wireless
base=Kb87T_01 @6 -; @11 - F1; @17 MetaLeft F2; @23 AltLeft F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @84 PrintScreen; @90 ScrollLock; @96 Pause; @99 14.0.255.0; @102 - - -; @108 - - -
fn 35: Backquote..Digit4 10.5.3.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltLeft 13.5.0.0; Space 10.16.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; Insert Powersave; Delete 13.1.4.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Kb87T_14 keys=87 id=4223 wireless
base=Kb87T_01 @76 -; @78 PrintScreen; @82 ShiftRight; @84 ScrollLock; @87 PageDown; @90 Pause; @93 PageUp; @97 - -; @102 - - -; @108 - - -
fn 33: Backquote..Digit4 10.5.3.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Tab AI; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Insert LED_Mode; Delete 13.5.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Powersave; End 13.1.9.0; ArrowRight 13.3.2.0
Kb87T_15 keys=88 id=4224
base=Kb87T_01 @59 -; @65 AltRight; @71 Fn; @77 ContextMenu Open_website; @83 ControlRight PrintScreen; @88 - ArrowLeft ScrollLock; @94 ArrowUp ArrowDown Pause; @101 ArrowRight - - -; @108 - - -
fn 24: KeyM 10.5.3.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Delete Powersave; ArrowLeft 13.5.0.2; Home LED_Mode; End 13.5.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp 13.3.2.0; PageDown 13.3.1.0; ArrowRight 13.5.0.1
mac 23=fn: F3 0.0.224.82; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Kb87T_16 keys=87 id=4225
base=Kb87T_01 @78 PrintScreen; @82 ArrowUp; @84 ScrollLock; @87 PageUp -; @90 Pause; @93 PageDown; @97 - -; @102 - - -; @108 - - -
fn 28: Backquote 10.5.3.0; KeyL Powersave; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape AI; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowUp LEDBIRINC; ArrowLeft 13.3.1.0; Delete 13.1.3.1; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 3.0.160.2 3.0.159.2 F5 F6; MetaLeft -
Kb87T_17 keys=87 id=4269 same=Kb87T_03
`;
