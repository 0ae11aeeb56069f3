export const profiles = `
all class=vd5088
Tri65_01 keys=68 id=4614 wireless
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
 @84 - Home Delete PageUp PageDown ArrowRight
fn 33: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; Home Insert; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; Delete End; PageUp PrintScreen; KeyX Powersave; ArrowUp LEDBIRINC; PageDown Pause; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 32=fn: MetaLeft -
Tri65_02 keys=68 id=4615 wireless
base=Tri65_01
fn 35=Tri65_01: KeyA 10.5.1.0; KeyS 10.5.0.0; ControlLeft fn锁屏
mac 34=fn: MetaLeft -
Tri65_03 keys=68 id=4616 wireless
base=Tri65_01
fn 24: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Home Insert; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Delete End; PageUp PrintScreen; PageDown Pause; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0
Tri65_04 keys=68 id=4617 composed wireless
base=Tri65_01
fn 32: Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Home Insert; Tab AI; BracketLeft..Backslash 13.5.0.0 13.5.1.0 LEDONOFF; Delete End; KeyA 10.5.3.0; KeyZ..KeyB 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; ShiftRight LED_Mode; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: Digit3..Digit6 0.0.224.82 3.0.159.2 LEDBIRDEC LEDBIRINC; MetaLeft AltLeft
Tri65_05 keys=68 id=4618 composed wireless
base=Tri65_01
fn 30=Tri65_04: Backslash -; KeyB -
mac 30=fn: Digit3..Digit6 0.0.224.82 3.0.159.2 LEDBIRDEC LEDBIRINC; MetaLeft AltLeft
Tri65_06 keys=68 id=4619 composed wireless
base=Tri65_01
fn 36: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyY..BracketRight PrintScreen ScrollLock Pause End Insert 13.8.0.0 13.8.3.0; Delete Powersave; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp LED_Mode; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Tri65_07 keys=69 id=4620 composed wireless
base=Tri65_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @71 -; @75 IntlRo
fn 33: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Delete Insert; CapsLock 10.2.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; PageUp End; ShiftRight fn锁屏; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: MetaLeft -
Tri65_08 keys=69 id=4621 composed wireless
base=Tri65_07
fn 33=Tri65_07:
Tri65_09 keys=69 id=4622 composed wireless
base=Tri65_07 @85 Insert
fn 33=Tri65_07: Insert Home; Delete -
Tri65_10 keys=68 id=4623 composed wireless
base=Tri65_01 @10 IntlBackslash; @59 -; @75 IntlRo; @80 -; @85 Insert
fn 44: Escape 10.2.0.0; Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Insert AI; Tab 10.26.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..KeyP PrintScreen ScrollLock Pause; Delete LED_Mode; CapsLock 10.5.3.0; KeyK..Quote Home End 13.8.1.1 13.8.1.2; PageUp 13.5.1.0; ShiftLeft 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyN AltRight; KeyM ContextMenu; Slash Powersave; ArrowUp LEDBIRINC; PageDown 10.25.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 43=fn: Digit3..Digit6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Tri65_11 keys=68 id=4624 composed wireless
base=Tri65_10 @59 AltRight; @85 Delete PageUp PageDown -
fn 42: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; Delete LED_Mode; KeyW 10.10.0.0; KeyT 10.2.0.0; KeyU..KeyP PrintScreen ScrollLock Pause 10.5.3.0; PageUp LEDONOFF; KeyH..Quote MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PageDown 13.5.1.0; KeyZ..KeyV 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyN..Period 0.0.227.43 我的电脑 邮件 主页; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 42=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyN 3.0.159.2; KeyM 3.0.160.2
Tri65_12 keys=67 id=4625 composed wireless
base=Tri65_11 @10 -; @75 -; @80 Backslash
fn 42=Tri65_11:
mac 42=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp
Tri65_13 keys=67 id=4626 composed wireless
base=Tri65_01 @59 -; @65 AltRight; @71 Fn; @85 Insert
fn 34: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Insert 10.8.0.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; Delete 13.5.1.0; KeyA 10.5.1.0; KeyS 10.5.0.0; Semicolon Home; Quote End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Tri65_14 keys=68 id=4627 composed wireless
base=Tri65_13 @77 ControlRight; @82 - ArrowLeft; @87 - ArrowUp ArrowDown; @91 PageUp PageDown; @95 ArrowRight
fn 32: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; PageUp LED_Mode; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft 13.8.3.0; BracketRight 13.8.0.0; Delete LEDONOFF; PageDown 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; ArrowUp LEDBIRINC; ControlLeft 10.19.0.0; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Tri65_15 keys=68 id=4628 composed wireless
base=Tri65_14 @76 -; @82 ShiftRight; @85 - -; @91 Backquote Delete PageUp PageDown
fn 36: @84 LED_Mode; Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; @85 13.5.1.0; Tab LED_Mode; KeyQ..BracketLeft 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 ScrollLock Pause Insert Home PrintScreen End; Backslash Powersave; @86 13.5.0.0; Delete 13.6.128.0; ArrowUp 13.3.2.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowDown 13.3.1.0; ArrowRight 13.5.1.0
mac 30=fn: Digit1..Equal 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyY..BracketLeft - - - - - -; KeyF fn锁屏; MetaLeft -
Tri65_16 keys=64 id=4629 composed wireless
base=Tri65_12 @10 KeyZ; @16 KeyX; @22 KeyC; @28 KeyV; @34 KeyB; @40 KeyN; @46 KeyM; @52 Comma; @58 Period; @64 Slash; @70 ShiftRight ArrowLeft; @76 ArrowUp ArrowDown; @82 Delete ArrowRight; @85 - - -; @89 -
fn 47: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Tab 13.8.0.0; KeyQ 14.0.5.0; KeyE..KeyP 14.0.0.0 14.0.1.0 14.0.2.0 PrintScreen ScrollLock Pause 10.5.0.0 10.5.1.0; CapsLock 13.8.1.0; KeyH..KeyL Insert Home PageUp End; Enter Powersave; KeyZ..Period MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeUp AudioVolumeDown AudioVolumeMute 10.10.0.0 PageDown 13.5.1.0; ArrowUp LEDBIRINC; Delete LED_Mode; ControlLeft 13.8.2.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 46=fn: MetaLeft -
Tri65_17 keys=69 id=4630 composed wireless
base
 @0 - Escape PageUp PageDown Delete ContextMenu
 @6 - Backquote Tab CapsLock ShiftLeft ControlLeft
 @12 - Digit1 KeyQ KeyA KeyZ MetaLeft
 @18 - Digit2 KeyW KeyS KeyX AltLeft
 @24 - Digit3 KeyE KeyD KeyC -
 @30 - Digit4 KeyR KeyF KeyV -
 @36 - Digit5 KeyT KeyG KeyB -
 @42 - Digit6 KeyY KeyH KeyB Space
 @48 - Digit7 KeyU KeyJ KeyN Space
 @54 - Digit8 KeyI KeyK KeyM -
 @60 - Digit9 KeyO KeyL Comma -
 @66 - Digit0 KeyP Semicolon Period Fn
 @72 - Minus BracketLeft Quote Slash ArrowLeft
 @78 - Equal BracketRight - ArrowUp ArrowDown
 @84 - Backspace Backslash Enter ShiftRight ArrowRight
fn 18: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0
mac 18=fn:
Tri65_18 keys=68 id=4631 composed wireless
base=Tri65_01 @85 Insert
fn 32=Tri65_06: KeyY..KeyP - - - - -; ShiftRight Powersave
mac 31=fn: MetaLeft -
Tri65_19 keys=68 id=4632 same=Tri65_01
Tri65_20 keys=69 id=4633 same=Tri65_07
`;
