/**
 * Exports one string that describes fifteen keyboard layouts as plain text, with no logic of its
 * own. The first record spells out its key slots in full, and later ones either name an earlier
 * record with base= and give just the slots that differ, or repeat one whole with same=. An fn
 * section then assigns a second action to chosen keys, and a mac section, where there is one,
 * edits that fn list again. The figures after keys=, fn and mac are totals of the finished result,
 * so an edit to a shared record also shifts the totals of records built on it.
 */
export const profiles = `
all class=vd5088
Tri75V_01 keys=85 id=4580 wireless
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
 @84 - Home PageUp PageDown End ArrowRight
 @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute - - -
fn 35: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 10.24.226.43 0.0.227.55 PrintScreen Cut Copy Paste MediaTrackPrevious MediaPlayPause MediaTrackNext; Backquote 13.6.128.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Digit8..Digit0 ledMode1 ledMode2 13.6.2.0; Backspace 10.8.0.0; KeyU..KeyP Insert PrintScreen ScrollLock Pause; PageUp LED_Mode; PageDown 13.5.1.0; KeyX Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; @101 13.3.2.0
mac 34=fn: F3..F9 0.0.224.82 10.24.227.43 0.227.224.44 0.227.225.32 0.0.227.27 0.0.227.6 0.0.227.25; MetaLeft -
Tri75V_02 keys=86 id=4581 composed wireless
base=Tri75V_01 @10 IntlBackslash; @75 IntlRo; @80 -
fn 36: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Home LED_Mode; KeyI..KeyP PrintScreen ScrollLock Pause; PageUp Powersave; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 35=fn: F3..F6 0.0.224.82 3.0.159.2 LEDBIRDEC LEDBIRINC; MetaLeft AltLeft; AltRight -
Tri75V_03 keys=85 id=4582 composed wireless
base=Tri75V_01 @90 AudioVolumeDown AudioVolumeUp
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 10.24.226.43 Search 10.25.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Insert; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Home 13.5.1.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyL Insert; KeyX Powersave; ShiftRight 10.25.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F6 0.0.224.82 10.24.227.43 0.0.227.44 10.25.224.44
Tri75V_04 keys=85 id=4583 composed wireless
base=Tri75V_03
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 10.24.226.43 Search 0.0.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; Backspace 10.8.0.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; BracketLeft..Backslash PrintScreen ScrollLock LED_Mode; PageUp 13.5.0.0; Semicolon Pause; Quote Insert; PageDown 13.5.1.0; Period Home; Slash End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Tri75V_05 keys=86 id=4584 composed wireless
base=Tri75V_03 @11 -; @17 MetaLeft; @23 AltLeft; @84 Insert
fn 31: F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 10.8.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Home 10.33.0.0; Tab 13.5.1.0; KeyO ScrollLock; PageUp 13.5.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; ArrowUp LEDBIRINC; End LED_Mode; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F6 亮度减 亮度加 10.25.1.0 F11 F5 F6; MetaLeft -
Tri75V_06 keys=85 id=4585 composed wireless
base=Tri75V_02 @59 -; @80 Backslash; @84 Home End; @88 -; @92 -
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; Home LED_Mode; Backspace 10.8.0.0; End 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; PageUp 13.3.2.0; CapsLock 13.8.0.0; KeyA 13.8.3.0; PageDown 13.3.1.0; KeyM 10.5.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 30=fn: F3 0.224.82.0; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Tri75V_07 keys=85 id=4586 composed wireless
base=Tri75V_06
fn 33=Tri75V_06: Minus 13.3.1.0; Equal 13.3.2.0
mac 32=fn: F3 0.224.82.0; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Tri75V_08 keys=84 id=4587 composed wireless
base=Tri75V_06 @10 -; @59 AltRight; @75 -
fn 29=Tri75V_06: CapsLock -; KeyA -; KeyM -; ControlRight 10.5.3.0
mac 28=fn: F3 0.0.224.82; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Tri75V_09 keys=86 id=4588 composed wireless
base=Tri75V_03 @53 AltRight; @59 Fn; @65 ContextMenu; @86 End PageUp PageDown
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 10.24.1.0 WIN_E 邮件 我的电脑 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.5.1.0; Backquote 10.5.4.0; Backspace LED_Mode; Home Insert; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft 13.8.5.0; BracketRight 13.8.6.0; Semicolon 13.8.7.0; Quote 13.8.8.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 13.8.3.0; ControlRight 13.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Tri75V_10 keys=85 id=4589 composed wireless
base=Tri75V_03 @85 Insert End PageUp PageDown
fn 34: Escape fn锁屏; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 0.0.227.16 AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; Backquote 13.6.128.0; Backspace Powersave; Insert ledMode1; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; End ledMode2; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; PageUp 13.6.2.0; ArrowUp LEDBIRINC; PageDown 13.6.3.0; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F5 0.231.225.33 3.0.160.2 AudioVolumeMute; F8 MediaTrackPrevious; F10..F12 MediaTrackNext 0.0.227.44 F11; MetaLeft AltLeft
Tri75V_11 keys=83 id=4590 composed wireless
base=Tri75V_05 @59 Fn; @65 ControlRight; @71 -; @78 Insert; @84 - Delete; @88 -
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LEDONOFF; KeyQ 14.0.5.0; KeyE..KeyT 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; PageUp Home; Semicolon Home; Quote End; Enter 13.5.1.0; PageDown End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Tri75V_12 keys=85 id=4591 composed wireless
base=Tri75V_11 @10 IntlBackslash; @75 IntlRo; @78 -; @85 Insert Delete PageUp PageDown; @90 AudioVolumeUp AudioVolumeDown
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1 ledMode1; Backspace 13.6.128.0; Insert 13.1.3.1; Tab LED_Mode; KeyQ..KeyO 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 ScrollLock Pause Insert Home; IntlRo Powersave; ArrowUp 13.3.2.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown 13.3.1.0; ArrowRight 13.5.1.0
mac 33=fn: F3 0.0.224.82; F4 3.0.159.2
Tri75V_13 keys=85 id=4592 composed wireless
base=Tri75V_02 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @85 Delete Home PageUp PageDown; @90 AudioVolumeMute; @92 AudioVolumeUp
fn 34: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 13.5.1.0; KeyW 10.10.0.0; KeyY..KeyO PrintScreen ScrollLock Pause Insert; Enter Powersave; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ControlRight LED_Mode; ArrowLeft 13.3.2.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.1.0
mac 33=fn: F1..F12 亮度减 亮度加 0.0.224.82 呼出siri DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75V_14 keys=85 id=4593 same=Tri75V_01
Tri75V_15 keys=85 id=4594 same=Tri75V_03
`;
