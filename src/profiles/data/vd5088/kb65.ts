/**
 * Exports one string that tabulates keyboard profiles of 67 to 69 keys in a compact line-based
 * notation. A profile opens with a header carrying its name, key count and id, then says which key
 * sits in which numbered slot, then lists the actions keys take on an fn layer, sometimes followed
 * by a mac variant of that layer. Layouts are either written out as a grid or derived from an
 * entry higher up through base=, while same= points at a whole earlier profile. An edit to one
 * grid therefore reaches the entries that build on it, directly or through a chain.
 */
export const profiles = `
Kb65_01 keys=68 id=4143
base
 @0 Escape Tab CapsLock ShiftLeft ControlLeft -
 @6 Digit1 KeyQ KeyA - - -
 @12 Digit2 KeyW KeyS KeyZ MetaLeft -
 @18 Digit3 KeyE KeyD KeyX AltLeft -
 @24 Digit4 KeyR KeyF KeyC - -
 @30 Digit5 KeyT KeyG KeyV - -
 @36 Digit6 KeyY KeyH KeyB Space -
 @42 Digit7 KeyU KeyJ KeyN KeyN -
 @48 Digit8 KeyI KeyK KeyM - -
 @54 Digit9 KeyO KeyL Comma AltRight -
 @60 Digit0 KeyP Semicolon Period Fn -
 @66 Minus BracketLeft Quote Slash - -
 @72 Equal BracketRight - ShiftRight ArrowLeft -
 @78 Backspace Backslash Enter ArrowUp ArrowDown -
 @84 Insert Delete PageUp PageDown ArrowRight -
fn 22: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Backslash LED_Mode; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
Kb65_02 keys=68 id=4144 wireless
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
 @54 - Digit9 KeyO KeyL Comma Fn
 @60 - Digit0 KeyP Semicolon Period ControlRight
 @66 - Minus BracketLeft Quote Slash -
 @72 - Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - Delete PageUp PageDown - ArrowRight
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..KeyR Powersave 10.4.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp Insert; PageDown End; ArrowRight 13.3.2.0
mac 34=fn:
Kb65_03 keys=68 id=4145
base=Kb65_02 @10 -; @59 AltRight; @65 Fn; @71 ControlRight; @75 -; @88 End
fn 36: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyI..KeyP PrintScreen ScrollLock Pause; BracketRight 13.5.1.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ Insert; KeyK Home; KeyZ..KeyN 13.8.7.0 13.8.8.0 13.8.5.0 13.8.6.0 13.8.3.0 13.8.0.0; Escape 10.2.0.0; ControlLeft fn锁屏; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.0.0; PageUp Powersave; ArrowRight 13.3.2.0
Kb65_04 keys=69 id=4146
base=Kb65_02 @11 MetaLeft; @17 AltLeft; @23 -; @59 AltRight; @65 Fn; @71 ControlRight; @80 -; @88 End
fn 40: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyW 10.10.0.0; KeyU..BracketRight PrintScreen ScrollLock Pause 10.5.3.0 13.5.0.0 13.5.1.0; KeyH..Quote MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyN..Slash 0.0.227.43 我的电脑 邮件 主页 Powersave; ShiftRight LED_Mode; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp Home; ArrowRight 13.3.2.0
mac 40=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyN..Period 3.0.159.2 3.0.160.2 DS2 DS2
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,7700FF,00FFEE,FFFFFF
Kb65_05 keys=69 id=4147 wireless
base=Kb65_02 @10 - MetaLeft; @17 AltLeft; @23 -; @59 -; @65 AltRight; @71 Fn; @75 -; @85 - Delete PageUp PageDown; @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 29: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; Escape 10.2.0.0; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: Digit1..Equal 亮度减 亮度加 3.0.159.2 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb65_06 keys=69 id=4148
base=Kb65_02 @11 MetaLeft; @17 AltLeft; @23 -; @59 AltRight; @65 Fn; @71 ControlRight; @77 -; @80 -; @82 - ArrowLeft; @85 - - - ArrowUp ArrowDown; @91 Insert Delete PageUp PageDown ArrowRight
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketRight 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; IntlRo LED_Mode; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Home; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
Kb65_07 keys=68 id=4149 wireless
base=Kb65_02 @10 - MetaLeft; @17 AltLeft; @23 -; @59 AltRight; @65 Fn; @71 ControlRight; @75 -; @85 Insert Delete PageUp PageDown
fn 43: Digit1..Equal 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace..KeyT 10.8.0.0 10.5.3.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash Powersave; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.25.0.0; AltRight ContextMenu; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert AI; Delete 13.1.3.1; PageUp Home; PageDown End; ArrowRight 13.3.2.0
Kb65_08 keys=67 id=4150
base=Kb65_02 @10 - MetaLeft; @17 AltLeft; @23 -; @59 -; @65 Fn; @71 ControlRight; @75 -; @88 End
fn 36: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Tab 10.5.3.0; KeyI..KeyP PrintScreen ScrollLock Pause; BracketRight 13.5.1.0; Backslash LED_Mode; KeyJ Insert; KeyK Home; KeyZ..KeyN 13.8.5.0 13.8.1.0 13.8.6.0 13.8.2.0 13.8.3.0 13.8.0.0; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.0.0; PageUp Powersave; ArrowRight 13.3.2.0
mac 35=fn: MetaLeft -
Kb65_09 keys=67 id=4151 wireless
base=Kb65_02 @10 - MetaLeft; @17 AltLeft; @23 -; @59 -; @65 AltRight; @71 Fn; @75 -; @85 Insert Delete PageUp PageDown
fn 32: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..KeyR Powersave 13.8.5.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp 13.8.0.0; PageDown 13.8.3.0; ArrowRight 13.3.2.0
Kb65_10 keys=67 id=4152
base=Kb65_02 @10 -; @59 AltRight; @65 Fn; @71 ControlRight; @75 -
fn 60: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..Quote Delete DS2 DS2 DS2 DS2 DS2 DS2 LaunchCalculator 10.5.0.0 10.5.1.0 13.9.0.0 13.9.3.0 13.8.0.0 13.8.3.0 10.2.0.0 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2 DS2; KeyZ..Slash DS2 DS2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; MetaLeft 10.3.0.0; Space 10.8.0.0; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete LED_Mode; PageUp 13.5.1.0; PageDown LEDONOFF; ArrowRight 13.3.2.0
mac 60=fn:
Kb65_11 keys=68 id=4153
base=Kb65_02 @10 - MetaLeft; @17 AltLeft; @23 -; @59 AltRight; @65 Fn; @71 ControlRight; @75 -; @85 Backquote Delete PageUp PageDown
fn 36: Backquote..Equal Insert F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Tab 10.5.3.0; KeyO..Backslash ScrollLock Pause Powersave 13.5.1.0 LED_Mode; KeyA..KeyK Music AudioVolumeDown AudioVolumeUp AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp End; PageDown PrintScreen; ArrowRight 13.3.2.0
mac 35=fn: MetaLeft -
Kb65_12 keys=69 id=4154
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
 @96 ArrowDown Backquote Delete PageUp PageDown ArrowRight
 @102 - LED_Mode - - - -
fn 36: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyU..KeyP PrintScreen ScrollLock Pause 13.5.1.0; Backslash LED_Mode; KeyA..KeyK MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert Home; KeyZ profile_exchange; KeyX profile_exchange2; KeyM 10.5.3.0; Comma End; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Kb65_13 keys=68 id=4155 wireless
base=Kb65_02 @10 -; @59 AltRight; @65 Fn; @71 ControlRight; @75 -; @85 Home End PageUp PageDown
fn 42: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..KeyR 13.5.1.0 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU PrintScreen; KeyI ScrollLock; Backslash LED_Mode; KeyA..KeyJ MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert; KeyL Pause; Enter Powersave; KeyZ..KeyV profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Escape Backquote; ControlLeft 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Kb65_14 keys=68 id=4156 wireless
base=Kb65_07
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyP..Backslash 13.8.3.0 13.8.5.0 13.8.6.0 LED_Mode; Enter 13.5.1.0; KeyM 10.5.3.0; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert 13.8.0.0; PageUp 13.8.8.0; PageDown 13.8.7.0; ArrowRight 13.3.2.0
mac 33=fn: MetaLeft -
Kb65_15 keys=67 id=4157 wireless
base=Kb65_10
fn 60: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..Quote Delete DS2 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 DS2 DS2 DS2 LaunchCalculator DS2 10.5.1.0 13.10.0.0 13.10.1.0 10.2.0.0 DS2 DS2 DS2 DS2 DS2 DS2 PrintScreen ScrollLock Pause Insert Home End; KeyZ..Slash DS2 DS2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; MetaLeft 10.3.0.0; Space 10.8.0.0; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete LED_Mode; PageUp 13.5.1.0; PageDown LEDONOFF; ArrowRight 13.3.2.0
mac 60=fn:
Kb65_16 keys=68 id=4158
base=Kb65_12 @76 -; @81 AltRight; @86 Fn; @97 Insert
fn 30: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab profile_loop; KeyP..Backslash 13.8.3.0 13.8.2.1 13.8.2.2 LED_Mode; Enter 13.5.1.0; Escape Backquote; ControlLeft 10.5.3.0; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert 13.8.0.0; PageUp 13.8.1.1; PageDown 13.8.1.2; ArrowRight 13.3.2.0
editions 曜石黑 云朵白 樱花粉 晴空蓝 薄荷绿 柠檬黄 珊瑚橙 鸢尾紫
Kb65_17 keys=67 id=4159
base=Kb65_02 @10 - MetaLeft; @17 AltLeft; @23 -; @59 AltRight; @65 Fn; @75 -; @85 Insert Delete PageUp PageDown
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; Semicolon Home; Quote End; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
mac 27=fn:
Kb65_18 keys=68 id=4160
base=Kb65_13
fn 25: Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace..KeyW AI Powersave LED_Mode 10.10.0.0; KeyA 13.5.1.0; KeyX 10.5.0.0; KeyC 10.5.1.0; Escape 10.25.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Kb65_19 keys=68 id=4263 same=Kb65_07
Kb65_20 keys=68 id=4264 same=Kb65_14
`;
