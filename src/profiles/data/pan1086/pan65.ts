/**
 * Describes small keyboards as text: a head line with the key count and ID, then the key grid, the
 * Fn layer and the Mac variant of that layer. The first line gives the class for the whole list.
 * Later keyboards mostly state only their differences from an earlier one, named after "base=" or
 * "fn N=", so a change to Pan65_05 also reaches Pan65_06 to Pan65_10. An entry with "same=" takes
 * over a whole keyboard under another ID.
 */
export const profiles = `
all class=pan1086
Pan65_01 keys=23 id=4344 wireless
base
 @0 Escape NumpadSubtract Numpad6 - - -
 @6 Tab Numpad7 Numpad1 - - -
 @12 Fn Numpad8 Numpad2 - - -
 @18 Backspace Numpad9 Numpad3 - - -
 @24 NumLock NumpadAdd NumpadEnter - - -
 @30 NumpadDivide Numpad4 Numpad0 - - -
 @36 NumpadMultiply Numpad5 NumpadDecimal - - -
 @42 AudioVolumeUp AudioVolumeDown - - - -
fn 16: Escape 10.2.0.0; Backspace LEDONOFF; NumpadDivide 13.3.1.0; NumpadMultiply 13.3.2.0; NumpadSubtract LEDBIRDEC; Numpad7 13.5.1.0; Numpad8 LaunchCalculator; NumpadAdd LEDBIRINC; Numpad4 14.0.5.0; Numpad5 14.0.6.0; Numpad6 LED_Mode; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; Numpad0 profile_loop; NumpadDecimal 10.8.0.0
mac 15=fn: Numpad8 -
Pan65_02 keys=24 id=4345 wireless
base=Pan65_01 @0 Backspace Fn -; @6 NumLock NumpadDivide -; @12 NumpadMultiply NumpadSubtract -; @18 Numpad7 Numpad8 -; @24 Numpad9; @26 -; @30 Numpad4 Numpad5 -; @36 Numpad6 Numpad1 -; @42 Numpad2 Numpad3; @48 Numpad0 NumpadDecimal; @54 Escape NumpadEnter; @60 AudioVolumeUp LEDBIRINC; @66 AudioVolumeDown LEDBIRDEC
fn 15: Backspace 10.2.0.0; NumpadMultiply 13.3.2.0; Numpad7 13.5.1.0; Numpad4 14.0.5.0; Numpad6 LED_Mode; Numpad2 14.0.1.0; Numpad0 profile_loop; Escape Open_website; NumpadDivide 13.3.1.0; Numpad8 LaunchCalculator; Numpad5 14.0.6.0; Numpad1 14.0.0.0; Numpad3 14.0.2.0; NumpadDecimal 10.8.0.0; NumpadEnter LEDONOFF
mac 14=fn: Numpad8 -
Pan65_03 keys=24 id=4346 wireless
base=Pan65_02
fn 15=Pan65_02:
mac 14=fn: Numpad8 -
Pan65_04 keys=25 id=4347 wireless fnKeys=0
base=Pan65_01 @0 - NumLock; @6 - NumpadDivide; @12 - NumpadMultiply; @15 KeyC KeyC KeyC - NumpadSubtract; @24 - Numpad7; @30 - Numpad8; @36 - Numpad9; @42 - NumpadAdd; @49 Numpad4; @54 AudioVolumeMute Numpad5; @60 AudioVolumeUp LEDBIRINC; @66 AudioVolumeDown LEDBIRDEC
fn 10: Numpad7 13.5.1.0; Numpad8 LEDONOFF; NumpadAdd 10.2.0.0; Numpad4 14.0.5.0; Numpad5 14.0.6.0; Numpad6 LED_Mode; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; NumpadDecimal 10.8.0.0
mac 10=fn:
light NORMAL=0 COMMONCOLOR=FFFFFF,00FFFF,FF5000,FF505A,00FF00,0000FF,FF00FF,FFFF00
Pan65_05 keys=62 id=4348 wireless
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA IntlBackslash MetaLeft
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
 @72 - Equal BracketRight IntlRo - ContextMenu
 @78 - Backspace - Enter ShiftRight ControlRight
fn 40: Escape Backquote; Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.2.0.0; Tab LED_Mode; KeyQ..BracketRight 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 ScrollLock Pause Insert Home PrintScreen 13.3.1.0 13.3.2.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ..Quote 13.6.6.0 End Delete PageUp PageDown; IntlRo LEDONOFF; Enter 10.8.0.0; Slash 10.10.0.0; ControlLeft 10.19.0.0; MetaLeft 10.3.0.0; ControlRight 13.5.1.0
mac 40=fn: Digit3 3.0.159.2; Digit4 3.0.160.2; KeyY..KeyP KeyY KeyU KeyI KeyO KeyP; KeyK..Quote KeyK KeyL Semicolon Quote
Pan65_06 keys=62 id=4349
base=Pan65_05
fn 34=Pan65_05: KeyQ..KeyT - - - - -; Enter -
mac 34=fn: Digit3 3.0.159.2; Digit4 3.0.160.2; KeyY..KeyP KeyY KeyU KeyI KeyO KeyP; KeyK..Quote KeyK KeyL Semicolon Quote
Pan65_07 keys=68 id=4350 wireless
base=Pan65_05 @10 -; @59 AltRight; @65 ControlRight; @75 - ShiftRight ArrowLeft; @80 Backslash; @82 ArrowUp ArrowDown; @85 Backquote Delete PageUp PageDown ArrowRight
fn 34: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyY..Backslash PrintScreen ScrollLock Pause Insert End Home 13.5.1.0 LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: MetaLeft -
Pan65_08 keys=68 id=4351 wireless
base=Pan65_07 @0 LEDBIRDEC; @6 LEDBIRINC; @65 Fn; @71 -; @85 -
fn 31: Escape 10.10.0.0; Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LEDONOFF; Tab 10.26.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Delete Insert; CapsLock AI; Enter 13.5.1.0; ArrowUp LEDBIRINC; PageDown 10.25.0.0; MetaLeft 10.3.0.0; Space 13.8.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: Digit3..Digit9 0.0.224.82 10.27.0.0 0.0.224.81 0.0.227.44 MediaTrackPrevious MediaTrackNext MediaPlayPause; MetaLeft -
Pan65_09 keys=69 id=4352 wireless
base=Pan65_08 @0 -; @6 -; @23 AudioVolumeDown; @29 AudioVolumeUp; @35 AudioVolumeMute
fn 33: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; Delete 13.5.1.0; KeyL..Quote Insert Home End; PageUp LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: MetaLeft -
Pan65_10 keys=72 id=4353 wireless
base=Pan65_07 @1 Backquote; @10 IntlBackslash; @59 -; @65 AltRight; @75 IntlRo; @85 Delete PageUp PageDown End; @91 MediaPlayPause AudioVolumeDown AudioVolumeUp
fn 41: Backquote 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace LEDONOFF; Tab AI; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyP 13.5.1.0; Backslash LED_Mode; KeyA..KeyK MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert Home; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyM 10.5.3.0; Comma End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 41=fn: Digit1..Equal 亮度减 亮度加 0.231.225.33 0.224.82.0 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext 0.0.227.44 主页; KeyA..KeyH KeyA KeyS KeyD KeyF KeyG KeyH; MetaLeft AltLeft
Pan65_11 keys=23 id=4354 same=Pan65_01
Pan65_12 keys=68 id=4355 same=Pan65_07
`;
