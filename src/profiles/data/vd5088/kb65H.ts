/**
 * Exports a string of keyboard profiles with 67 to 69 keys, all of which trace back to the single
 * slot grid of Kb65H_01. Entries reach that grid directly or through Kb65H_03, Kb65H_06 or
 * Kb65H_10, changing a few slots on the way, and then spell out their own fn layer. Mac layers are
 * written as differences from the fn layer, and the last two entries reuse whole profiles under
 * new ids. Since there is one root, a changed slot in Kb65H_01 carries through to every entry that
 * doesn't overwrite that slot.
 */
export const profiles = `
Kb65H_01 keys=69 id=4127 wireless
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA IntlBackslash -
 @12 - Digit2 KeyW KeyS KeyZ MetaLeft
 @18 - Digit3 KeyE KeyD KeyX AltLeft
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV -
 @36 - Digit6 KeyY KeyH KeyB Space
 @42 - Digit7 KeyU KeyJ KeyN -
 @48 - Digit8 KeyI KeyK KeyM -
 @54 - Digit9 KeyO KeyL Comma AltRight
 @60 - Digit0 KeyP Semicolon Period Fn
 @66 - Minus BracketLeft Quote Slash -
 @72 - Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - Home Delete PageUp PageDown ArrowRight
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..KeyR Powersave 10.4.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Home; Delete Insert; PageUp End; ArrowRight 13.3.2.0
Kb65H_02 keys=67 id=4128 wireless
base=Kb65H_01 @10 - MetaLeft; @17 AltLeft; @23 -; @59 -; @65 AltRight; @71 Fn; @75 -
fn 35: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyX LEDONOFF; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.5.1.0
mac 34=fn: MetaLeft -
Kb65H_03 keys=68 id=4129 wireless
base=Kb65H_01 @10 - MetaLeft; @17 AltLeft; @23 -; @71 ControlRight; @75 -
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyA 10.5.1.0; KeyZ 10.5.0.0; KeyX LEDONOFF; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.5.1.0
Kb65H_04 keys=69 id=4130 wireless
base=Kb65H_01
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..KeyR Powersave 10.4.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp Insert; PageDown End; ArrowRight 13.3.2.0
Kb65H_05 keys=68 id=4131
base=Kb65H_03
fn 33: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; Tab AI; Backslash LED_Mode; KeyA..KeyD AudioVolumeDown AudioVolumeMute AudioVolumeUp; Enter 13.5.1.0; KeyZ..KeyC MediaTrackPrevious MediaPlayPause MediaTrackNext; Escape Backquote; MetaLeft 10.3.0.0; Space MIC; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home 10.33.0.0; Delete Insert; PageUp Home; PageDown End; ArrowRight 13.3.2.0
mac 32=fn: MetaLeft -
Kb65H_06 keys=68 id=4132 wireless
base=Kb65H_01 @10 -; @71 ControlRight; @75 -
fn 33: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyX Powersave; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.5.1.0
mac 32=fn: MetaLeft -
Kb65H_07 keys=68 id=4133
base=Kb65H_06
fn 25: Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace..KeyW AI Powersave LED_Mode 10.10.0.0; KeyA 13.5.1.0; KeyX 10.5.0.0; KeyC 10.5.1.0; Escape 10.25.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Kb65H_08 keys=68 id=4134
base=Kb65H_06
fn 28: Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace..KeyW AI Powersave LED_Mode 10.10.0.0; KeyA 13.5.1.0; KeyX 10.5.0.0; KeyC 10.5.1.0; Escape 10.25.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 10.26.0.0; PageUp 13.8.0.0; PageDown 13.8.3.0; ArrowRight 13.3.2.0
Kb65H_09 keys=68 id=4135
base=Kb65H_06
fn 30: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyX Powersave; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.5.1.0
mac 30=fn:
Kb65H_10 keys=67 id=4136
base=Kb65H_01 @10 -; @59 -; @65 AltRight; @71 Fn; @75 -
fn 38: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyH..Quote 亮度减 亮度加 0.0.227.43 我的电脑 邮件 主页; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 36=fn: KeyK..Quote 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -; Home -
Kb65H_11 keys=68 id=4137
base=Kb65H_03
fn 30: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyA 10.5.1.0; KeyZ 10.5.0.0; KeyX LEDONOFF; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.5.1.0
Kb65H_12 keys=68 id=4138 wireless
base=Kb65H_03
fn 33: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyX Powersave; Escape Backquote; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.5.1.0
Kb65H_13 keys=68 id=4139
base=Kb65H_03
fn 30: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyX Powersave; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.5.1.0
Kb65H_14 keys=68 id=4140 wireless
base=Kb65H_06
fn 24: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; Home Insert; Delete End; PageUp PrintScreen; PageDown Pause
mac 23=fn: MetaLeft -
Kb65H_15 keys=69 id=4141
base=Kb65H_01 @11 MetaLeft; @17 AltLeft; @23 -; @71 ControlRight; @80 -
fn 42: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyW 10.10.0.0; KeyU..KeyO PrintScreen ScrollLock Pause; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyH..Quote 亮度减 亮度加 0.0.227.43 我的电脑 邮件 主页; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; Delete End; PageUp 13.5.1.0; PageDown LED_Mode; ArrowRight 13.3.2.0
mac 42=fn: KeyK..Quote 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,800080,00FFFF,FFFFFF
Kb65H_16 keys=67 id=4142
base=Kb65H_10
fn 38: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyH..Quote 亮度减 亮度加 0.0.227.43 我的电脑 邮件 主页; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 36=fn: KeyK..Quote 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -; Home -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,7700FF,00FFEE,FFFFFF
Kb65H_17 keys=68 id=4261 same=Kb65H_03
Kb65H_18 keys=68 id=4262 same=Kb65H_05
`;
