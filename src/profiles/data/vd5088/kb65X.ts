/**
 * Exports a string of keyboard profiles with 70 to 76 keys, in which extra slots beyond the main
 * block carry volume, lighting or dotted-code entries. Three grids are written out in full,
 * Kb65X_01, Kb65X_08 and Kb65X_11, and the other layouts derive from Kb65X_01 by overwriting
 * numbered slots. Each layout is paired with an fn layer, and often with a mac layer expressed as
 * changes to it. Because the extra slots are ordinary slots, their names can also appear as keys
 * in those layers. The final entry reuses Kb65X_12 under another id.
 */
export const profiles = `
Kb65X_01 keys=73 id=4161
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
 @72 - Equal BracketRight - ShiftRight ControlRight
 @78 - Backspace Backslash Enter - ArrowLeft
 @84 - - - - ArrowUp ArrowDown
 @90 - - Delete PageUp PageDown ArrowRight
 @96 AudioVolumeUp AudioVolumeDown AudioVolumeMute - - -
 @102 19.3.1.0 19.3.2.0 19.3.3.0 - - -
fn 37: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Tab 10.5.3.0; KeyO ScrollLock; KeyP Pause; BracketRight..CapsLock 13.1.3.1 Powersave MIC; KeyJ..Quote Insert ledMode1 ledMode2 13.6.2.0 13.6.128.0; ShiftLeft 10.33.0.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete PrintScreen; PageUp Home; PageDown End; ArrowRight 13.3.2.0
mac 36=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb65X_02 keys=75 id=4162
base=Kb65X_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @65 Fn; @71 -; @75 IntlRo; @77 ArrowLeft; @82 ArrowUp ArrowDown; @86 Delete PageUp PageDown ArrowRight; @91 AudioVolumeMute AudioVolumeDown AudioVolumeUp LEDBIRDEC LEDBIRINC 13.3.1.0 13.3.2.0 -; @102 - - -
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp Insert; PageDown End; ArrowRight 13.3.2.0; AudioVolumeMute AudioVolumeMute; AudioVolumeDown AudioVolumeDown; AudioVolumeUp AudioVolumeUp; LEDBIRDEC LEDBIRDEC; LEDBIRINC LEDBIRINC; 13.3.1.0 13.3.2.0; 13.3.2.0 13.3.1.0
Kb65X_03 keys=71 id=4163
base=Kb65X_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 Fn; @65 ControlRight; @71 -; @75 IntlRo; @77 ArrowLeft; @82 ArrowUp ArrowDown; @85 Delete PageUp PageDown - ArrowRight AudioVolumeUp AudioVolumeDown AudioVolumeMute - - - - - -; @102 - - -
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp Insert; PageDown End; ArrowRight 13.3.2.0
mac 28=fn: MetaLeft -; AudioVolumeDown AudioVolumeMute; AudioVolumeMute AudioVolumeDown
Kb65X_04 keys=72 id=4164 wireless
base=Kb65X_01 @11 -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @65 Fn; @71 -; @77 ArrowLeft; @82 ArrowUp ArrowDown; @86 Delete PageUp PageDown ArrowRight AudioVolumeUp AudioVolumeDown AudioVolumeMute - - - 19.3.1.0 19.3.2.0 19.3.3.0; @102 - - -
fn 33: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; KeyL..Quote Insert Home End; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; PageUp LEDONOFF; ArrowRight 13.3.2.0
mac 33=fn:
Kb65X_05 keys=73 id=4165 wireless
base=Kb65X_01 @10 KeyZ; @16 KeyX; @22 KeyC; @28 KeyV; @30 F5; @34 KeyB Space; @40 KeyN -; @46 KeyM; @52 Comma; @58 Period AltRight; @64 Slash Fn; @70 ShiftRight ControlRight; @76 - ArrowLeft; @82 ArrowUp ArrowDown; @86 Delete PageUp PageDown ArrowRight AudioVolumeUp AudioVolumeDown AudioVolumeMute - - -; @98 -; @102 - - -
fn 44: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..KeyT LEDONOFF 10.16.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyU profile_loop; KeyI Insert; KeyP..CapsLock PrintScreen Home End LED_Mode 10.17.0.0; KeyF 10.19.0.0; KeyL 主页; Enter 13.5.1.0; ShiftLeft 10.26.0.0; KeyM 10.5.3.0; Slash LaunchCalculator; ShiftRight 我的电脑; Escape 13.1.3.1; ControlLeft 13.1.3.13; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 19.2.0.0; PageUp 19.1.0.0; PageDown 19.1.1.0; ArrowRight 13.3.2.0
mac 43=fn: Digit1..Equal 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb65X_06 keys=70 id=4166
base=Kb65X_01 @11 -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @65 Fn; @71 ControlRight; @77 ArrowLeft; @82 ArrowUp ArrowDown; @86 Delete PageUp PageDown ArrowRight AudioVolumeUp AudioVolumeDown MediaPlayPause - - - - - -; @102 - - -
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; Semicolon Home; Quote End; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
Kb65X_07 keys=70 id=4167
base=Kb65X_01 @59 AltRight; @65 Fn; @71 -; @77 ArrowLeft; @82 ArrowUp ArrowDown; @85 Insert Delete PageUp PageDown ArrowRight AudioVolumeDown AudioVolumeUp AudioVolumeMute - - - - - -; @102 - - -
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; Semicolon Home; Quote End; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
mac 26=fn: MetaLeft -
Kb65X_08 keys=70 id=4168
base
 @0 Escape Tab CapsLock ShiftLeft ControlLeft Digit1
 @6 KeyQ KeyA - Digit2 KeyW KeyS
 @12 KeyZ MetaLeft Digit3 KeyE KeyD KeyX
 @18 AltLeft Digit4 KeyR KeyF KeyC Digit5
 @24 KeyT KeyG KeyV Digit6 KeyY KeyH
 @30 KeyB Space - - - -
 @36 - - - - - -
 @42 - - - - - -
 @48 - - - - - -
 @54 - - - - - -
 @60 - - - - Digit7 KeyU
 @66 KeyJ KeyN Digit8 KeyI KeyK KeyM
 @72 Digit9 KeyO KeyL Comma AltRight Digit0
 @78 KeyP Semicolon Period Fn Minus BracketLeft
 @84 Quote Slash ControlRight Equal BracketRight -
 @90 ShiftRight ArrowLeft Backspace Backslash Enter ArrowUp
 @96 ArrowDown Delete PageUp PageDown ArrowRight -
 @102 - - - - - -
 @108 - AudioVolumeUp AudioVolumeDown MediaPlayPause - -
fn 33: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 13.7.0.0; Tab fn锁屏; KeyR 10.2.0.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyJ Insert; KeyK End; KeyZ..KeyC MediaTrackPrevious Music MediaTrackNext; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.8.0.0; PageUp Powersave; PageDown 13.5.1.0; ArrowRight 13.3.2.0
Kb65X_09 keys=75 id=4169
base=Kb65X_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @65 Fn; @71 -; @75 IntlRo; @77 ArrowLeft; @82 ArrowUp ArrowDown; @86 Delete PageUp PageDown ArrowRight; @91 AudioVolumeMute AudioVolumeDown AudioVolumeUp LEDBIRINC LEDBIRDEC 13.3.1.0 13.3.2.0 -; @102 - - -
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp Insert; PageDown End; ArrowRight 13.3.2.0; AudioVolumeMute AudioVolumeMute; AudioVolumeDown AudioVolumeDown; AudioVolumeUp AudioVolumeUp; LEDBIRINC LEDBIRDEC; LEDBIRDEC LEDBIRINC; 13.3.1.0 13.3.1.0; 13.3.2.0 13.3.2.0
mac 33=fn: MetaLeft -
Kb65X_10 keys=76 id=4170
base=Kb65X_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @65 Fn; @71 -; @75 IntlRo; @77 ArrowLeft; @82 ArrowUp ArrowDown; @85 Home Delete PageUp PageDown ArrowRight; @91 AudioVolumeMute AudioVolumeDown AudioVolumeUp LEDBIRDEC LEDBIRINC 13.3.1.0 13.3.2.0 -; @102 - - -
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp Insert; PageDown End; ArrowRight 13.3.2.0; AudioVolumeMute AudioVolumeMute; AudioVolumeDown AudioVolumeDown; AudioVolumeUp AudioVolumeUp; LEDBIRDEC LEDBIRDEC; LEDBIRINC LEDBIRINC; 13.3.1.0 13.3.2.0; 13.3.2.0 13.3.1.0
mac 33=fn: MetaLeft -
Kb65X_11 keys=73 id=4171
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
 @60 Digit0 KeyP Semicolon Period Fn -
 @66 Minus BracketLeft Quote Slash ControlRight -
 @72 Equal BracketRight - ShiftRight ArrowLeft -
 @78 Backspace Backslash Enter ArrowUp ArrowDown -
 @84 - Delete PageUp PageDown ArrowRight -
 @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
 @96 LEDBIRDEC LEDBIRINC Powersave - - -
fn 29: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyW 10.5.0.0; KeyE 10.5.1.0; KeyP..Backslash Powersave 13.1.4.0 13.1.5.0 13.5.1.0; KeyM AudioVolumeMute; Escape Backquote; MetaLeft 10.3.0.0; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp Home; PageDown End; ArrowRight 13.3.2.0
mac 28=fn: Digit1..Equal 0.0.105.0 0.0.106.0 0.224.82.0 WIN_D 0.0.227.44 0.224.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; ControlRight -
Kb65X_12 keys=70 id=4172 wireless
base=Kb65X_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @65 Fn; @71 -; @77 ArrowLeft; @82 ArrowUp ArrowDown; @86 Delete PageUp PageDown ArrowRight AudioVolumeDown AudioVolumeUp AudioVolumeMute - - - - - -; @102 - - -
fn 43: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; BracketLeft 13.3.1.0; BracketRight 13.3.2.0; KeyH..KeyL 亮度减 亮度加 0.0.227.43 我的电脑; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp End; PageDown LED_Mode; ArrowRight 13.5.1.0
mac 43=fn:
Kb65X_13 keys=70 id=4173 wireless
base=Kb65X_01 @59 AltRight; @65 Fn; @71 ControlRight; @77 ArrowLeft; @82 ArrowUp ArrowDown; @86 Delete PageUp PageDown ArrowRight AudioVolumeDown AudioVolumeUp AudioVolumeMute - - - - - -; @102 - - -
fn 43: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; BracketLeft 13.3.1.0; BracketRight 13.3.2.0; KeyH..KeyL 亮度减 亮度加 0.0.227.43 我的电脑; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp End; PageDown LED_Mode; ArrowRight 13.5.1.0
mac 42=fn: KeyK 0.0.224.82; KeyL 3.0.160.2; MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,7700FF,00FFEE,FFFFFF
Kb65X_14 keys=71 id=4174
base=Kb65X_03
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp Insert; PageDown End; ArrowRight 13.3.2.0
mac 26=fn: MetaLeft -
Kb65X_15 keys=70 id=4265 same=Kb65X_12
`;
