/**
 * Describes nineteen keyboard profiles, from 61 to 102 keys, in one exported text of slot
 * placements and layer bindings. Classic_01 carries the only complete grid, and the other records
 * reach it through a chain of base= references, so moving a key there shifts it in each descendant
 * that doesn't override that slot. The fn bindings don't come along with base=: each record writes
 * its own or names the record to take them from. A mac line then starts from the finished fn layer
 * of its own record.
 */
export const profiles = `
all class=vd5088-104
Classic_01 keys=61 id=4300 wireless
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
 @72 - Equal BracketRight - ShiftRight ContextMenu
 @78 - Backspace Backslash Enter - ControlRight
fn 38: Escape Backquote; Digit1..Equal 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Backspace Delete; KeyE..KeyY 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..Backslash Insert 10.5.3.0 PrintScreen LEDBIRDEC LEDBIRINC 13.5.1.0; KeyG 13.8.0.0; KeyL..Quote Powersave 13.3.1.0 13.3.2.0; Enter LED_Mode; KeyC LaunchCalculator; KeyB AI; KeyM..Slash AudioVolumeMute AudioVolumeDown AudioVolumeUp 13.5.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0
mac 39=fn: Digit1..Digit6 亮度减 亮度加 0.224.82.0 呼出siri F5 F6; Digit8..Equal MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AltLeft AltLeft
Classic_02 keys=61 id=4301 wireless
base=Classic_01 @11 -; @17 MetaLeft; @23 AltLeft
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyE..KeyI 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert; KeyP..Backslash PrintScreen LEDBIRDEC LEDBIRINC 13.5.1.0; KeyL..Quote Powersave 13.3.1.0 13.3.2.0; Enter LED_Mode; KeyC LaunchCalculator; KeyM..Slash AudioVolumeMute AudioVolumeDown AudioVolumeUp 13.5.0.0; MetaLeft 10.3.0.0; AltRight 10.11.0.0
mac 33=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_03 keys=68 id=4302 wireless
base=Classic_01 @59 AltRight; @65 Fn; @71 ControlRight; @77 ArrowLeft; @82 ArrowUp ArrowDown; @85 Home Delete PageUp PageDown ArrowRight
fn 41: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; KeyW..Backslash 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert 10.5.3.0 PrintScreen 13.3.1.0 13.3.2.0 13.5.1.0; Delete LED_Mode; KeyL Powersave; KeyC LaunchCalculator; KeyM..Slash AudioVolumeMute AudioVolumeDown AudioVolumeUp 13.5.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 40=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_04 keys=68 id=4303 wireless
base=Classic_03
fn 43: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; Home LED_Mode; KeyW..KeyI 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert; BracketLeft..Backslash 13.3.1.0 13.3.2.0 13.5.1.0; KeyL Powersave; KeyZ..KeyC 13.8.1.0 13.8.2.0 LaunchCalculator; KeyM..Slash AudioVolumeMute AudioVolumeDown AudioVolumeUp 13.5.0.0; ArrowUp LEDBIRINC; ControlLeft 13.8.0.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; Space 10.8.0.0; Fn 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 42=fn: Digit1..Digit4 亮度减 亮度加 0.0.224.82 呼出siri; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_05 keys=81 id=4304 wireless
base=Classic_02 @0 Escape Backquote; @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @72 F12; @77 ArrowLeft Delete; @82 ArrowUp ArrowDown Home End PageUp PageDown; @89 ArrowRight
fn 42: F1..F3 亮度减 亮度加 0.224.82.0; F5..F12 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.1.4.0; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace Delete; End 13.1.5.0; KeyW..Backslash 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 AI 13.8.0.0 13.8.3.0 13.8.5.0 13.8.6.0 13.5.1.0; PageUp 13.1.6.0; KeyL Powersave; PageDown 13.1.7.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; Space 10.8.0.0; AltRight 10.11.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 42=fn:
Classic_06 keys=85 id=4305
base=Classic_05 @10 IntlBackslash; @59 AltRight; @65 Fn; @71 ControlRight; @75 IntlRo; @84 Insert Home; @88 End
fn 41: Escape Backquote; F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 F11 F12; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace Delete; Home 13.1.4.0; KeyW 10.10.0.0; KeyI Insert; KeyP PrintScreen; Backslash 13.5.1.0; PageUp 13.1.5.0; KeyG..KeyL profile_exchange profile_exchange2 profile_exchange3 profile_exchange4 Powersave; PageDown 13.1.6.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; End 13.1.7.0; MetaLeft 10.3.0.0; AltRight 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
Classic_07 keys=85 id=4306 wireless
base=Classic_06 @10 -; @75 -; @84 -; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 42: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Home 13.1.4.0; KeyW..KeyP 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert 10.5.3.0 PrintScreen; Backslash 13.5.1.0; PageUp 13.1.5.0; KeyL Powersave; PageDown 13.1.6.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; End 13.1.7.0; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 39=fn: F1..F6 亮度减 亮度加 0.0.224.82 呼出siri - -; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_08 keys=85 id=4307
base=Classic_07
fn 35: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_loop profile_loop profile_loop profile_loop; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Home 13.1.4.0; KeyW 10.10.0.0; KeyI PrintScreen; KeyP Insert; Backslash 13.5.1.0; PageUp 13.1.5.0; KeyL Powersave; PageDown 13.1.6.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; End 13.1.7.0; MetaLeft 10.3.0.0; AltRight 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 32=fn: F1..F6 亮度减 亮度加 0.0.224.82 呼出siri - -; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_09 keys=86 id=4308 wireless
base=Classic_07 @10 IntlBackslash; @75 IntlRo; @80 -
fn 41=Classic_07: KeyO -; @80 -; IntlRo 13.5.1.0
mac 41=fn:
Classic_10 keys=86 id=4309
base=Classic_09
fn 35=Classic_08: @80 -; IntlRo 13.5.1.0
mac 32=fn: F1..F6 亮度减 亮度加 0.0.224.82 呼出siri - -; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_11 keys=86 id=4310 wireless
base=Classic_05 @10 KeyZ MetaLeft; @16 KeyX AltLeft; @22 KeyC -; @28 KeyV; @34 KeyB Space; @40 KeyN -; @46 KeyM; @52 Comma; @58 Period; @64 Slash; @70 ShiftRight; @76 -; @78 -; @84 - Delete Home PageUp PageDown; @90 AudioVolumeUp AudioVolumeDown MediaPlayPause; @96 19.3.1.0 19.3.2.0 19.3.3.0
fn 39: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Delete 13.1.7.0; KeyW..KeyU 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyP PrintScreen; Backslash 13.5.1.0; Home 13.1.4.0; KeyL Powersave; PageUp 13.1.5.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; PageDown 13.1.6.0; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
Classic_12 keys=87 id=4311 knobs=AudioVolumeDown,Volume_Brightness,AudioVolumeUp wireless
base=Classic_07 @11 MetaLeft; @17 AltLeft; @23 -; @92 Volume_Brightness; @96 LEDBIRDEC LEDBIRINC
fn 41: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_loop profile_loop profile_loop profile_loop; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Home 13.1.4.0; KeyW..KeyI 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert; KeyP PrintScreen; Backslash 13.5.1.0; PageUp 13.1.5.0; KeyL Powersave; PageDown 13.1.6.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; End 13.1.7.0; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 41=fn: F1..F6 亮度减 亮度加 0.0.224.82 呼出siri F5 F6; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp
Classic_13 keys=87 id=4312 wireless
base=Classic_12 @65 MetaRight; @71 Fn; @77 ControlRight -; @82 - ArrowLeft PrintScreen Insert Delete Pause ArrowUp ArrowDown ScrollLock Home End PageUp PageDown ArrowRight - -
fn 42: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Insert 13.1.4.0; Home 13.1.5.0; KeyW..KeyI 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert; Backslash 13.5.1.0; Delete 13.1.7.0; End 13.1.8.0; KeyL Powersave; PageUp 13.1.6.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; PageDown 13.1.9.0; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 41=fn: F1..F6 亮度减 亮度加 0.224.82.0 0.0.227.44 F5 F6; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_14 keys=87 id=4313 knobs=AudioVolumeDown,Volume_Brightness,AudioVolumeUp wireless
base=Classic_12 @90 AudioVolumeUp AudioVolumeDown; @96 LEDBIRINC LEDBIRDEC
fn 41=Classic_07: KeyO -; MetaLeft 10.3.0.0; AltLeft -
mac 40=fn: F1..F6 亮度减 亮度加 0.0.224.82 呼出siri F5 F6; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_15 keys=89 id=4314 wireless
base=Classic_13 @10 IntlBackslash; @59 -; @65 AltRight; @75 IntlRo; @77 ContextMenu; @83 ControlRight; @87 - - ArrowLeft; @93 - ArrowUp ArrowDown Pause PageUp PageDown; @101 ArrowRight
fn 41: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 F11 F12; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Insert 13.1.7.0; Home 13.1.4.0; PageUp 13.1.5.0; KeyW..KeyI 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert; Backslash 13.5.1.0; Delete 13.1.8.0; End 13.1.6.0; PageDown 13.1.9.0; KeyL Powersave; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC
Classic_16 keys=90 id=4315 wireless
base=Classic_13 @10 IntlBackslash; @65 Fn; @71 ContextMenu; @75 IntlRo; @78 LaunchCalculator; @82 ArrowUp; @88 -
fn 47: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; LaunchCalculator WIN_D; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Insert 13.1.5.0; Home 13.1.4.0; KeyW..KeyI 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert; Delete 13.1.7.0; End 13.1.8.0; KeyL Powersave; Enter 13.5.1.0; PageUp 13.1.6.0; KeyZ..KeyC 13.8.1.0 13.8.2.0 LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; PageDown 13.1.9.0; ControlLeft 13.8.0.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; Space 10.8.0.0; AltRight 10.11.0.0; ControlRight 10.23.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 46=fn: F1..F6 亮度减 亮度加 0.0.224.82 18.1.227.44 F5 F6; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_17 keys=98 id=4316 wireless
base=Classic_12 @53 AltRight; @59 Fn; @65 ArrowLeft; @71 ArrowDown; @77 ArrowRight; @83 Numpad0 Home NumLock Numpad7 Numpad4 Numpad1 NumpadDecimal End NumpadDivide Numpad8 Numpad5 Numpad2; @96 PageUp NumpadMultiply Numpad9 Numpad6 Numpad3; @102 PageDown NumpadSubtract NumpadAdd; @106 NumpadEnter
fn 43: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Home 13.1.4.0; End 13.1.7.0; PageUp 13.1.5.0; PageDown 13.1.6.0; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; KeyW..Backslash 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert 13.8.0.0 13.8.3.0 13.8.5.0 13.8.6.0 13.5.1.0; KeyL Powersave; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 42=fn: F1..F6 亮度减 亮度加 0.0.224.82 呼出siri F5 F6; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Classic_18 keys=100 id=3902 shown=Fir104 wireless
base=Classic_17 @10 IntlBackslash; @53 -; @59 -; @65 AltRight; @71 Fn; @75 IntlRo; @77 ArrowLeft; @83 ArrowDown; @89 ArrowRight; @95 Numpad0; @101 NumpadDecimal; @106 - NumpadEnter
fn 43: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Home 13.1.4.0; End 13.1.6.0; PageUp 13.1.5.0; PageDown 13.1.7.0; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; KeyW..Backslash 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 Insert 13.8.0.0 13.8.3.0 13.8.5.0 13.8.1.0 13.5.1.0; KeyL Powersave; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
side
Classic_19 keys=102 id=4317 wireless
base=Classic_05 @11 MetaLeft; @17 AltLeft; @23 -; @90 Insert NumLock Numpad7 Numpad4 Numpad1 Numpad0 PrintScreen NumpadDivide Numpad8 Numpad5 Numpad2; @102 ScrollLock NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal Pause NumpadSubtract NumpadAdd; @113 NumpadEnter
fn 45: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Home 13.1.4.0; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; End 13.1.7.0; KeyW..Backslash 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 10.25.0.0 13.9.0.0 13.9.3.0 13.9.1.2 13.9.1.1 13.5.1.0; PageUp 13.1.5.0; KeyL..Quote Powersave 13.8.0.0 13.8.3.0; PageDown 13.1.6.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 10.11.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 45=fn: F1..F6 亮度减 亮度加 3.0.159.2 呼出siri F5 F6; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
`;
