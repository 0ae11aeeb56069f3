/**
 * Holds a table of keyboard profiles as one text string, in a small line-based notation instead of
 * object literals. Each entry opens with a header giving its name, key total and id, then
 * describes which key sits in which numbered slot, and then what keys do on the `fn` layer and, in
 * some entries, on a `mac` layer. Later entries mostly reuse an earlier layout and write down only
 * the slots that differ, so a change to a shared layout reaches the entries built on it. The
 * stated totals act as cross-checks on the lists they introduce.
 */
export const profiles = `
Kb75_01 keys=80 id=4175
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA IntlBackslash MetaLeft
 @12 F2 Digit2 KeyW KeyS KeyZ AltLeft
 @18 F3 Digit3 KeyE KeyD KeyX -
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN -
 @48 F8 Digit8 KeyI KeyK KeyM -
 @54 F9 Digit9 KeyO KeyL Comma -
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - Delete PageUp PageDown - ArrowRight
fn 29: Digit1..Equal 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 10.4.0.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Home; PageUp Insert; PageDown End; ArrowRight 13.3.2.0
mac 40=fn: Digit3..Digit7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; Digit9 MediaTrackNext; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb75_02 keys=84 id=4176 wireless
base=Kb75_01 @0 Escape Backquote; @11 -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @71 -; @80 -; @85 Insert Delete PageUp PageDown; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 39: Backquote..Digit4 10.5.3.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyI..KeyP PrintScreen ScrollLock Pause; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Period 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.16.0.0; AltRight LED_Mode; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.1.4.0; PageUp Home; PageDown End; ArrowRight 13.3.2.0
Kb75_03 keys=84 id=4177 wireless
base=Kb75_01 @0 Escape Backquote; @10 -; @65 AltRight; @71 Fn; @75 -; @77 ControlRight Delete; @82 - ArrowLeft PrintScreen Home End - ArrowUp ArrowDown Pause PageUp PageDown; @95 ArrowRight
fn 32: Backspace..KeyR Powersave 13.8.6.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.1.0 10.5.0.0; KeyG 13.8.3.0; Enter 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; End 13.8.5.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp 13.8.0.0; PageDown 13.8.3.0; ArrowRight 13.3.2.0
Kb75_04 keys=84 id=4178 wireless
base=Kb75_03
fn 28: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Tab Powersave; KeyA 13.1.1.0; KeyD..KeyG 13.3.1.0 13.3.2.0 13.5.1.0; KeyZ..KeyC 13.1.2.0 10.5.0.0 10.5.1.0; Comma LEDBIRDEC; Period LEDBIRINC; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0
Kb75_05 keys=80 id=4179
base=Kb75_01
fn 29: Digit1..Equal 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; KeyZ..KeyC 13.8.0.0 13.8.3.0 AI; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp Insert; PageDown End; ArrowRight 13.3.2.0
mac 40=fn: Digit3..Digit7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; Digit9 MediaTrackNext; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb75_06 keys=84 id=4180 wireless
base=Kb75_01 @0 Escape Backquote; @10 -; @53 Delete; @59 AltRight; @75 -; @78 Insert; @84 Pause Home; @88 End
fn 28: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU PrintScreen; Backslash LED_Mode; KeyH 13.6.6.0; Enter 13.5.1.0; F1..F12 亮度减 亮度加 0.0.226.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; Delete Powersave; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: Equal AudioVolumeUp; F3..F6 0.224.82.0 F11 0.224.81.0 0.0.227.44; MetaLeft -
Kb75_07 keys=81 id=4181
base=Kb75_01 @0 Escape Backquote; @10 -; @59 AltRight; @75 -; @78 Backspace Backslash Enter ArrowUp ArrowDown - Insert; @88 ArrowRight -
fn 27: Backspace LEDONOFF; Backslash LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert 13.8.3.0; Delete 13.8.0.0; PageUp 13.8.1.1; PageDown 13.8.1.2; ArrowRight 13.3.2.0
Kb75_08 keys=83 id=4182 wireless
base=Kb75_01 @0 Escape Backquote; @10 - -; @17 MetaLeft; @23 AltLeft; @59 Fn; @65 ControlRight; @71 -; @75 -; @78 Insert; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 31: Backspace LED_Mode; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..BracketRight PrintScreen ScrollLock Pause; Semicolon Insert; Quote End; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; PageUp Powersave; ArrowRight 13.3.2.0
mac 30=fn: F3..F6 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Kb75_09 keys=83 id=4183 wireless
base=Kb75_01 @0 Escape Backquote; @10 - -; @17 MetaLeft; @23 AltLeft; @59 Fn; @65 ControlRight; @71 -; @75 -; @78 Home; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 31: Backspace LED_Mode; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..BracketRight PrintScreen ScrollLock Pause; Semicolon Insert; Quote End; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; PageUp Powersave; ArrowRight 13.3.2.0
Kb75_10 keys=84 id=4184 wireless
base=Kb75_01 @0 Escape Backquote; @10 -; @65 AltRight; @71 Fn; @75 -; @84 Home; @88 End; @90 AudioVolumeUp AudioVolumeDown MediaPlayPause
fn 28: Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Powersave; PageUp 13.3.2.0; PageDown 13.3.1.0; End 13.5.1.0; ArrowRight 13.5.0.1
mac 27=fn: F3 0.0.224.82; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Kb75_11 keys=83 id=4185
base=Kb75_01 @0 Escape Backquote; @6 -; @11 - F1; @17 MetaLeft F2; @23 AltLeft F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @59 Fn F9; @65 ControlRight F10; @71 - F11; @78 F12; @84 Insert; @88 End
fn 25: Backspace LED_Mode; KeyP..BracketRight PrintScreen ScrollLock Pause; Semicolon Insert; Quote End; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
Kb75_12 keys=83 id=4186 wireless
base=Kb75_01 @10 -; @59 AltRight; @75 -; @85 Backquote Delete PageUp PageDown; @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 43: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyP PrintScreen ScrollLock Pause 13.5.1.0; Backslash LED_Mode; KeyA..KeyK MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert Home; Quote End; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyM 10.5.3.0; Comma End; ShiftRight LEDBIRINC; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 42=fn: Digit1..Equal 亮度减 亮度加 0.231.225.33 3.0.160.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; KeyA..KeyH DS2 DS2 DS2 DS2 DS2 DS2; MetaLeft -
Kb75_13 keys=81 id=4187
base=Kb75_01 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @59 AltRight F9; @66 F10; @72 F11; @78 F12
fn 51: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace..KeyE 10.2.0.0 LaunchCalculator 1.0.245.1 1.0.247.249 1.0.245.255; KeyY..BracketRight Stop MediaTrackPrevious MediaPlayPause MediaTrackNext Pause Insert PrintScreen; CapsLock..KeyG Powersave 1.0.246.249 1.0.247.7 1.0.246.7 LEDBIRINC LEDBIRDEC; KeyJ LED_Mode; Enter AudioVolumeMute; ShiftLeft 13.3.2.0; KeyZ..KeyV 1.0.240.0 1.0.242.0 1.0.241.0 OpenWebsiteDriver; ShiftRight ContextMenu; Escape Backquote; ControlLeft 13.3.1.0; MetaLeft 10.3.0.0; AltLeft 10.19.0.0; Space 13.5.1.0; AltRight 0.0.144.0; Fn 10.19.0.0; ControlRight 0.0.145.0; ArrowUp AudioVolumeUp; ArrowDown AudioVolumeDown; Delete Open_website; PageUp Home; PageDown End
mac 52=fn: F10 0.0.227.44; F11 0.0.227.17; MetaLeft -
Kb75_14 keys=80 id=4188
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 Digit1 KeyQ KeyA - F1 Digit2
 @12 KeyW KeyS KeyZ MetaLeft F2 Digit3
 @18 KeyE KeyD KeyX AltLeft F3 Digit4
 @24 KeyR KeyF KeyC F4 Digit5 KeyT
 @30 KeyG KeyV F5 Digit6 KeyY KeyH
 @36 KeyB Space F6 Digit7 KeyU KeyJ
 @42 KeyN F7 Digit8 KeyI KeyK KeyM
 @48 - - - - - -
 @54 - - - - - -
 @60 - - - - F8 Digit9
 @66 KeyO KeyL Comma - F9 Digit0
 @72 KeyP Semicolon Period Fn F10 Minus
 @78 BracketLeft Quote Slash ControlRight F11 Equal
 @84 BracketRight - ShiftRight ArrowLeft F12 Backspace
 @90 Backslash Enter ArrowUp ArrowDown Insert Delete
 @96 PageUp PageDown - ArrowRight - -
fn 25: Backspace LED_Mode; KeyP..BracketRight PrintScreen ScrollLock Pause; Semicolon Insert; Quote End; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
Kb75_15 keys=81 id=4189 wireless
base=Kb75_01 @0 Escape Backquote; @10 - -; @17 MetaLeft; @23 AltLeft; @75 -; @78 Delete; @84 Home End
fn 30: Backspace 10.8.0.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyM 10.5.3.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; Delete Powersave; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home LED_Mode; End 13.5.1.0; PageUp 13.3.2.0; PageDown 13.3.1.0; ArrowRight 13.5.0.1
mac 29=fn: F3 0.224.82.0; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Kb75_16 keys=80 id=4190 wireless
base=Kb75_01 @0 Escape Backquote; @10 - -; @17 MetaLeft; @23 AltLeft; @59 Fn; @65 ControlRight; @71 -; @75 -; @88 End
fn 32: Backquote..Digit5 ledMode1 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Digit0..Equal profile_loop AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 10.16.1.0; KeyI Insert; KeyP PrintScreen; Backslash LED_Mode; CapsLock 10.17.0.0; KeyL 主页; Enter 13.5.1.0; ShiftLeft 10.26.0.0; Slash LaunchCalculator; ShiftRight 我的电脑; F10 AudioVolumeMute; Escape 13.1.3.1; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 10.27.0.0; PageUp 13.5.1.0; PageDown LEDONOFF; End Home; ArrowRight 13.3.2.0
Kb75_17 keys=84 id=4191 wireless
base=Kb75_01 @0 Escape Backquote; @10 -; @65 AltRight; @71 Fn; @75 -; @78 PrintScreen; @84 Delete Insert; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 30: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus LED_Mode; Equal 13.5.1.0; KeyU 14.0.6.0; BracketRight 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
side effects=6
Kb75_18 keys=84 id=4192
base=Kb75_01 @0 Escape Backquote; @10 -; @59 AltRight; @75 -; @77 - PrintScreen; @82 - ArrowLeft Insert - - - ArrowUp ArrowDown Home Delete End PageUp PageDown ArrowRight
fn 23: KeyA 10.5.0.0; KeyS 10.5.1.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home LED_Mode; Delete Powersave; End 13.5.1.0; ArrowRight 13.3.2.0
Kb75_19 keys=84 id=4266 same=Kb75_03
Kb75_20 keys=83 id=4267 same=Kb75_08
`;
