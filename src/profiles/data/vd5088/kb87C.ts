/**
 * Describes another group of keyboard profiles in one string, using numbered key slots plus
 * key-to-action layers. One complete layout comes first, and the other entries reach back to it,
 * directly or through an entry derived from it, and patch single slots. Layers then refer to keys
 * by name, so they depend on the names left in the patched layout. The export has the same name as
 * those of the sibling tables, so a module importing more than one of them needs aliases or
 * namespace imports. Names used by `base=` and `same=` are all defined earlier within this string.
 */
export const profiles = `
Kb87C_01 keys=87 id=4193 wireless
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
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight - ShiftRight ArrowLeft
 @78 Delete Backspace Backslash Enter ArrowUp ArrowDown
 @84 Insert - End PageUp PageDown ArrowRight
 @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute LEDBIRINC LEDBIRDEC -
fn 33: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace Powersave; KeyA 10.5.0.0; KeyS ScrollLock; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert LED_Mode; End 13.5.1.0; PageUp 13.5.0.0; ArrowRight 13.3.2.0
mac 32=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb87C_02 keys=87 id=4194
base=Kb87C_01 @59 Fn; @65 ControlRight; @71 -; @78 -; @84 Delete Home PageUp PageDown -; @90 - AudioVolumeMute AudioVolumeUp AudioVolumeDown LEDBIRINC LEDBIRDEC 13.3.1.0 13.3.2.0
fn 27: Backspace Powersave; Tab 10.4.0.0; KeyO End; KeyP Insert; Backslash LED_Mode; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; Home ScrollLock; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
mac 26=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Kb87C_03 keys=85 id=4195
base=Kb87C_01 @11 -; @17 MetaLeft; @23 AltLeft; @59 -; @65 AltRight; @71 Fn; @77 ControlRight -; @82 - ArrowLeft PrintScreen Insert Delete; @88 ArrowUp ArrowDown Pause Home End PageDown - ArrowRight
fn 21: Equal ScrollLock; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 Search 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Insert LED_Mode; Delete 13.5.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 21=fn: F3..F6 3.0.159.2 3.0.160.2 10.23.0.0 0.231.225.33
Kb87C_04 keys=87 id=4196
base=Kb87C_01 @10 IntlBackslash; @75 IntlRo; @78 Backspace Backslash Enter ArrowUp ArrowDown -; @85 Delete PageUp PageDown ArrowRight - AudioVolumeDown AudioVolumeUp; @93 13.8.0.0 -
fn 25: Backspace Powersave; Backslash LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.8.3.0; PageUp 13.8.5.0; PageDown 13.8.6.0; ArrowRight 13.3.2.0
Kb87C_05 keys=86 id=4197
base=Kb87C_01 @6 -; @10 IntlBackslash - F1; @17 MetaLeft F2; @23 AltLeft F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @59 Fn F9; @65 ControlRight F10; @71 - F11; @75 IntlRo; @78 F12; @85 Delete PageUp PageDown End; @93 - -
fn 25: Backspace LED_Mode; KeyP..BracketRight PrintScreen ScrollLock Pause; Semicolon Insert; Quote End; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; ArrowRight 13.3.2.0
mac 25=fn:
Kb87C_06 keys=87 id=4198 wireless
base=Kb87C_02
fn 32: Backspace..KeyR Powersave 10.4.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyO End; KeyP Insert; Backslash LED_Mode; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.5.1.0; Home ScrollLock; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
mac 31=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Kb87C_07 keys=86 id=4199
base=Kb87C_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @75 IntlRo; @80 -; @84 - Home PageUp PageDown End; @93 - -
fn 29: Backspace Powersave; KeyW 10.10.0.0; IntlRo LED_Mode; Enter 13.5.1.0; KeyZ 10.5.0.0; KeyX 10.5.1.0; F1..F12 亮度减 亮度加 0.0.227.43 主页 我的电脑 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight 0.227.225.114; ArrowLeft 13.3.1.0; Delete ScrollLock; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
mac 36: Backquote..Equal 10.2.0.0 F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; KeyQ..KeyY 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 10.8.0.0; KeyI..KeyP PrintScreen ScrollLock Pause; KeyA..KeyD MediaPlayPause MediaTrackPrevious MediaTrackNext; KeyK Insert; KeyL Home; Enter LED_Mode; KeyM Delete; Comma End; ShiftRight LEDBIRINC; ControlRight 13.3.1.0; ArrowLeft LEDBIRDEC; ArrowUp 13.5.1.0; ArrowDown 13.3.2.0
Kb87C_08 keys=85 id=4200
base=Kb87C_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @78 -; @84 - Insert Delete; @90 AudioVolumeDown AudioVolumeUp; @93 - -
fn 34: Backquote 10.5.3.0; KeyI..KeyP PrintScreen ScrollLock Pause; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltRight LED_Mode; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Powersave; Delete 13.1.4.0; PageUp Home; PageDown End; ArrowRight 13.3.2.0
Kb87C_09 keys=85 id=4201
base=Kb87C_01 @84 - Home PageUp PageDown End; @93 - -
fn 27: KeyQ 10.5.1.0; KeyW 10.5.0.0; BracketRight Powersave; Backslash LED_Mode; Enter 13.5.1.0; F1..F12 Music AudioVolumeUp AudioVolumeDown AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 我的电脑 LaunchCalculator; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp PrintScreen; PageDown Pause; End ScrollLock; ArrowRight 13.3.2.0
mac 25=fn: F1 F1; F5 F5; F7 F7; F9..F12 F9 F10 F11 F12; MetaLeft -; PageUp -
Kb87C_10 keys=86 id=4202
base=Kb87C_01 @78 -; @84 - Home Delete; @88 -; @90 AudioVolumeDown AudioVolumeUp; @93 - -; @96 LEDBIRDEC LEDBIRINC Powersave
fn 29: Digit6 10.5.0.0; Digit7 10.5.1.0; Digit9..Equal 10.25.0.0 Powersave 13.1.4.0 13.1.5.0; Backspace Delete; Backslash 13.5.1.0; Slash 13.8.3.0; F1..F12 0.0.105.0 0.0.106.0 0.0.227.43 Search 18.227.224.22 18.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home End; Delete Insert; PageUp PageDown; ArrowRight 13.3.2.0
mac 28=fn: F1..F6 亮度减 亮度加 0.224.82.0 WIN_D 0.0.227.44 18.227.225.33; MetaLeft -
Kb87C_11 keys=87 id=4203 wireless
base=Kb87C_01 @75 Enter; @80 - Backslash; @84 - Home PageUp PageDown -; @90 AudioVolumeDown AudioVolumeUp MediaPlayPause - -; @96 19.3.2.0 19.3.1.0 19.3.3.0
fn 35: Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 13.5.1.0; KeyY PrintScreen; KeyU ScrollLock; Backslash LED_Mode; KeyH Pause; KeyJ Insert; Enter Powersave; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyN End; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 35=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
Kb87C_12 keys=85 id=4204 wireless
base=Kb87C_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 Fn; @65 ControlRight; @71 -; @75 IntlRo; @84 Home End PageUp PageDown -; @92 - - -
fn 30: Backspace 10.8.0.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyM 10.5.3.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; Delete LEDONOFF; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home LED_Mode; End 13.5.1.0; PageUp 13.3.2.0; PageDown 13.3.1.0; ArrowRight 13.5.0.1
Kb87C_13 keys=87 id=4205 wireless
base=Kb87C_01 @10 IntlBackslash; @53 AltRight; @59 Fn; @65 ContextMenu; @78 PrintScreen; @84 - Home PageUp PageDown Delete; @93 - -
fn 33: Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 13.5.1.0; KeyY..KeyO ScrollLock Pause Insert End; Backslash LED_Mode; Enter Powersave; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F1..F12 亮度减 亮度加 0.0.224.82 0.0.227.44 呼出siri 0.231.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Kb87C_14 keys=85 id=4206
base=Kb87C_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @75 IntlRo; @78 -; @80 -; @84 - Insert Delete; @90 AudioVolumeDown AudioVolumeUp; @93 - -
fn 34: Backquote 10.5.3.0; KeyI..KeyP PrintScreen ScrollLock Pause; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltRight LED_Mode; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Powersave; Delete 13.1.4.0; PageUp Home; PageDown End; ArrowRight 13.3.2.0
Kb87C_15 keys=85 id=4207
base=Kb87C_01 @11 -; @17 MetaLeft; @23 AltLeft; @84 - Home PageUp PageDown End; @93 - -
fn 27: KeyQ 10.5.1.0; KeyW 10.5.0.0; BracketRight Powersave; Backslash LED_Mode; Enter 13.5.1.0; F1..F12 亮度减 亮度加 WIN_D 10.24.226.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp PrintScreen; PageDown Pause; End ScrollLock; ArrowRight 13.3.2.0
Kb87C_16 keys=86 id=4208 wireless
base=Kb87C_01 @78 PrintScreen; @84 Pause Insert Delete; @90 AudioVolumeMute AudioVolumeUp AudioVolumeDown - -
fn 32: Equal ScrollLock; Backspace LED_Mode; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft Home; BracketRight End; Enter 10.8.0.0; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 Search 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Powersave; Delete 13.5.1.0; ArrowRight 13.3.2.0; AudioVolumeMute AudioVolumeMute; AudioVolumeUp AudioVolumeDown; AudioVolumeDown AudioVolumeUp
Kb87C_17 keys=86 id=4209 wireless
base=Kb87C_01 @85 Home PageUp PageDown End; @90 AudioVolumeDown AudioVolumeUp; @93 - -
fn 30: Backquote 13.6.128.0; Digit1 ledMode1; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyA LED_Mode 13.8.0.0 13.8.3.0; Enter 13.5.1.0; KeyX Powersave; F1..F12 亮度减 亮度加 0.0.227.43 10.24.226.43 Search 10.25.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F3..F6 0.0.224.82 10.24.227.43 0.0.227.44 10.25.224.44
Kb87C_18 keys=85 id=4268 same=Kb87C_09
`;
