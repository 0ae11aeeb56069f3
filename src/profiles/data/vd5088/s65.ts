/**
 * Holds twenty-five profiles of 64 to 68 keys as one text table built around a single full grid,
 * S65_A. Nineteen records derive their layout from it, either directly or through S65_E, S65_M or
 * S65_R, and the last five reuse an earlier record through same=. Each record with its own layout
 * also lists its complete fn layer, and where a mac line exists it is mostly a short set of
 * changes to that list. Position edits in S65_A therefore reach nearly the whole table, and the
 * key counts of the derived records have to be checked again after one.
 */
export const profiles = `
S65_A keys=68 id=4015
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
 @54 - Digit9 KeyO KeyL Comma AltRight
 @60 - Digit0 KeyP Semicolon Period Fn
 @66 - Minus BracketLeft Quote Slash ControlRight
 @72 - Equal BracketRight - ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - Insert Delete PageUp PageDown ArrowRight
fn 31: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft 13.8.0.0; BracketRight 13.8.3.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Powersave; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 30=fn: MetaLeft -
S65_B keys=68 id=4016
base=S65_A
fn 24: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace LEDONOFF; Tab profile_loop; Backslash LED_Mode; Enter 13.5.1.0; Escape Backquote; ControlLeft 10.5.3.0; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 24=fn:
S65_C keys=68 id=4017
base=S65_A
fn 24: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab profile_loop; Backslash LED_Mode; Enter 13.5.1.0; Escape Backquote; ControlLeft 10.5.3.0; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
editions 曜石黑 云朵白 樱花粉
S65_D keys=68 id=4018
base=S65_A
fn 24: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft LED_Mode; BracketRight 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; Escape Backquote; MetaLeft 10.3.0.0; AltRight DS2; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 23=fn: MetaLeft -
light DAZZLE=7 NORMAL=8
S65_E keys=68 id=4019
base=S65_A @85 Home
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyY..KeyP PrintScreen ScrollLock Pause End Insert; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Powersave; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 26=fn: Digit1..Digit4 亮度减 亮度加 0.224.82.0 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyY..KeyI Backslash 亮度减 亮度加; MetaLeft -
S65_F keys=68 id=4020
base=S65_E
fn 32: Digit1..Equal 我的电脑 主页 邮件 LaunchCalculator Music MediaPlayPause MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; KeyZ..KeyN 13.8.0.0 13.8.3.0 13.8.8.0 13.8.7.0 13.8.6.0 13.8.5.0; Escape 10.2.0.0; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space Powersave; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageDown End; ArrowRight 13.3.2.0
mac 29=fn: Digit1..Digit6 亮度减 亮度加 3.0.159.2 3.0.160.2 - -; MetaLeft -
S65_G keys=68 id=4021
base=S65_A @11 -; @17 MetaLeft; @23 AltLeft; @85 Home
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyY..KeyP PrintScreen ScrollLock Pause End Insert; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Powersave; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 25=fn: Digit1..Digit4 亮度减 亮度加 0.224.82.0 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyY..KeyI - 亮度减 亮度加; MetaLeft -
S65_H keys=68 id=4022
base=S65_A @85 Backquote
fn 25: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Tab..KeyE Powersave LEDBIRINC LED_Mode 13.5.1.0; KeyT 13.3.2.0; KeyY 13.3.1.0; KeyA..KeyD LEDBIRDEC 13.1.10.0 13.5.1.2; KeyM 10.5.0.0; ShiftRight 10.10.0.0; Escape 10.2.0.0; MetaLeft 10.3.0.0
mac 24=fn: MetaLeft -
S65_I keys=67 id=4023
base=S65_A @59 -; @65 AltRight; @71 Fn; @85 Backquote
fn 35: Backquote..Equal LED_Mode F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyU..Backslash ledMode1 ledMode2 13.6.2.0 13.6.3.0 PrintScreen Pause 13.6.128.0; Semicolon Insert; Quote Home; Comma ControlRight; Period ContextMenu; ShiftRight End; Escape 10.2.0.0; ControlLeft 10.5.3.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; PageUp 13.5.0.0; ArrowRight 13.3.2.0
S65_J keys=68 id=4024
base=S65_A @85 Delete PageUp PageDown End
fn 21: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 10.2.0.0; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 21=fn: MetaLeft AltLeft
S65_K keys=68 id=4025
base=S65_A @11 -; @17 MetaLeft; @23 AltLeft; @85 Delete PageUp PageDown End
fn 29: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyY..KeyP PrintScreen ScrollLock Pause Home Insert; KeyA..KeyD MediaTrackPrevious MediaPlayPause MediaTrackNext; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete LED_Mode; PageUp LEDONOFF; End 13.5.1.0; ArrowRight 13.3.2.0
mac 28=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S65_L keys=67 id=4026
base=S65_A @59 -; @65 AltRight; @71 Fn; @85 Delete PageUp PageDown End
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyP 13.5.1.0; Backslash LED_Mode; KeyA..KeyK MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert Home; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyM 10.5.3.0; Comma End; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: Digit1..Equal 亮度减 亮度加 0.231.225.33 0.0.224.82 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; MetaLeft -
S65_M keys=68 id=4027
base=S65_A @11 -; @17 MetaLeft; @23 AltLeft; @85 Home End
fn 36: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 13.5.1.0; Tab 10.10.0.0; KeyU PrintScreen; KeyI ScrollLock; Backslash LED_Mode; KeyA..KeyJ MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert; KeyL Pause; Enter Powersave; KeyZ..KeyV profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
S65_N keys=68 id=4028
base=S65_M
fn 40: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 13.5.1.0; Tab 10.10.0.0; KeyU..KeyO PrintScreen ScrollLock Delete; Backslash LED_Mode; KeyA..KeyJ MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert; KeyL Pause; Enter Powersave; KeyZ..KeyV profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; KeyN 10.5.0.0; KeyM 10.5.1.0; Escape Backquote; ControlLeft 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn: MetaLeft -
S65_O keys=67 id=4029
base=S65_A @11 -; @17 MetaLeft; @23 AltLeft; @59 -; @65 AltRight; @71 Fn
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; Semicolon Home; Quote End; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
mac 27=fn:
S65_P keys=67 id=4030
base=S65_A @59 -; @65 AltRight; @71 Fn
fn 33: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..KeyR Powersave 13.8.5.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp 13.8.0.0; PageDown 13.8.3.0; ArrowRight 13.3.2.0
S65_Q keys=68 id=4031
base=S65_A @10 IntlBackslash; @75 IntlRo; @80 -; @85 Delete PageUp PageDown -
fn 24: Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Tab AI; KeyT 10.2.0.0; KeyA 10.5.3.0; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete LED_Mode; PageUp LEDONOFF; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 24=fn: Digit3..Digit6 0.0.224.82 3.0.159.2 LEDBIRDEC LEDBIRINC; MetaLeft AltLeft
S65_R keys=64 id=4032
base=S65_A @10 KeyZ; @16 KeyX; @22 KeyC; @28 KeyV; @34 KeyB; @40 KeyN; @46 KeyM; @52 Comma; @58 Period; @64 Slash; @70 ShiftRight ArrowLeft; @76 ArrowUp ArrowDown; @82 Delete ArrowRight; @85 - - - - -
fn 28: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backslash LED_Mode; KeyJ Insert; KeyL 13.8.0.0; Semicolon 13.8.3.0; Enter Powersave; KeyZ 10.5.1.0; KeyX 10.5.0.0; ShiftRight 13.5.1.0; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.2.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete PrintScreen; ArrowRight 13.3.1.0
mac 27=fn: Digit1..Equal 亮度减 亮度加 3.0.159.2 3.0.160.2 呼出siri 0.0.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S65_S keys=64 id=4033
base=S65_R
fn 43: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Tab 13.8.0.0; KeyY..KeyP PrintScreen ScrollLock Pause 10.5.0.0 10.5.1.0; CapsLock 13.8.1.0; KeyH..KeyL Insert Home PageUp End; Enter Powersave; KeyZ..Period MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeUp AudioVolumeDown AudioVolumeMute 10.10.0.0 PageDown 13.5.1.0; Escape Backquote; ControlLeft 13.8.2.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete LED_Mode; ArrowRight 13.3.2.0
mac 42=fn: MetaLeft -
S65_T keys=64 id=4034
base=S65_A @71 ArrowLeft; @77 ArrowDown; @83 ArrowRight; @85 - - - Delete -
fn 22: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft LED_Mode; BracketRight 13.5.1.0; KeyX Powersave; Escape Backquote; MetaLeft 10.3.0.0; AltRight DS2; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowUp LEDBIRINC; ArrowRight 13.3.2.0
mac 22=fn: MetaLeft AltLeft
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,FFFF00,00FF00,0000FF,00FFFF,7700FF,FFFFFF
S65_U keys=68 id=4244 same=S65_A
S65_V keys=68 id=4245 same=S65_B
S65_W keys=68 id=4246 same=S65_E
S65_X keys=68 id=4247 same=S65_F
S65_Y keys=68 id=4248 same=S65_Q
`;
