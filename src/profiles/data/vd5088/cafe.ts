/**
 * Holds, as one exported text, the key layouts of ten keyboard profiles: which key sits in which
 * numbered slot, and what the keys give on the fn and mac layers. A record opens with its name,
 * key count and id; its base line places the keys, its fn line binds them, and a mac line, where
 * present, edits that fn result. Only Cafe_01 spells out a full grid. The later ones build on an
 * earlier record and list the slots that differ, so an edit to an early record flows down to those
 * based on it.
 */
export const profiles = `
all class=vd5088-cafe
Cafe_01 keys=70 id=4335 cafe switches=禾金,磁玉,磁玉pro,磁玉gaming,天王,万磁王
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
 @84 - - Delete PageUp PageDown ArrowRight
 @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
fn 34: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyU..KeyO PrintScreen ScrollLock Pause; BracketRight LEDBIRINC; Delete LED_Mode; KeyA..KeyD MediaTrackPrevious MediaPlayPause MediaTrackNext; KeyJ..KeyL Insert Home Powersave; PageUp 13.8.0.0; KeyZ 10.5.0.0; KeyX 10.5.1.0; Comma End; ArrowUp LEDBIRINC; PageDown Powersave; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 25=fn: Digit1..Equal 亮度减 亮度加 0.0.224.82 呼出siri - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyU..KeyO - - -; KeyJ -; KeyK -; Comma -; MetaLeft -
Cafe_02 keys=84 id=2802 cafe shown=Birch80 layers=3
base=Cafe_01 @0 Escape Backquote; @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @72 F12; @85 Insert; @90 - - -; @96 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Insert LED_Mode; KeyI..KeyP PrintScreen ScrollLock Pause; Delete 13.1.3.1; PageUp Home; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F3..F6 0.0.224.82 3.0.160.2 F5 F6; MetaLeft -
Cafe_03 keys=84 id=4336 wireless
base=Cafe_02 @71 -; @78 Delete; @84 End Home PageUp PageDown -; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute; @96 - - -
fn 38: F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete ScrollLock; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; Backspace 13.6.128.0; Home PrintScreen; KeyQ..KeyE 14.0.0.0 14.0.1.0 14.0.2.0; KeyO DS2; KeyP 14.0.5.0; BracketRight Insert; Backslash LED_Mode; PageUp Pause; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL DS2; Enter 10.8.0.0; PageDown End; Comma 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: F1..F6 亮度减 亮度加 0.0.224.82 0.0.227.44 LEDBIRDEC LEDBIRINC
Cafe_04 keys=85 id=4337 cafe switches=高特,磁玉,磁玉pro,磁玉gaming,天王,万磁王,赤霄轴
base=Cafe_03 @71 ControlRight; @78 Home; @84 - Delete Insert PageUp PageDown
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home LED_Mode; KeyW 10.5.0.0; KeyY..KeyO PrintScreen ScrollLock Pause End; Insert 13.5.1.0; PageUp Powersave; KeyM 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Cafe_05 keys=88 id=4338 wireless
base=Cafe_02 @71 -; @84 Delete Home End; @91 AudioVolumeMute AudioVolumeUp AudioVolumeDown LEDBIRINC LEDBIRDEC 13.3.1.0 13.3.2.0 -
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.5.1.0; Backspace Powersave; Home ScrollLock; Tab 10.4.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; End Insert; PageUp PrintScreen; ArrowUp LEDBIRINC; PageDown Pause; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Cafe_06 keys=88 id=4339
base=Cafe_05
fn 26=Cafe_05: KeyQ..KeyR - - - -; AltRight -
mac 25=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Cafe_07 keys=94 id=4340 cafe switches=海木北极轴:海木,磁玉,磁玉pro,磁玉gaming,天王,万磁王
base=Cafe_03 @71 ContextMenu; @76 - ControlRight PrintScreen; @82 ShiftRight ArrowLeft ScrollLock Insert Delete; @88 ArrowUp ArrowDown Pause Home End PageUp; @95 ArrowRight; @103 AudioVolumeMute AudioVolumeDown AudioVolumeUp LEDBIRDEC LEDBIRINC 13.3.1.0 13.3.2.0
fn 25: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; ScrollLock Pause; Backspace Powersave; Home 13.8.3.0; Tab 10.4.0.0; Backslash LED_Mode; Delete 13.5.1.0; End 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 24=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
side
Cafe_08 keys=99 id=4341 cafe switches=龙华轴,磁神轴
base=Cafe_02 @78 Delete; @84 Home NumLock Numpad7 Numpad4 Numpad1; @90 End NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0 PageUp NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal PageDown NumpadSubtract NumpadAdd; @107 NumpadEnter
fn 26: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.5.1.0; Home ScrollLock; End Insert; PageUp PrintScreen; PageDown Pause; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 25=fn: F3..F7 0.0.224.82 呼出siri 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Cafe_09 keys=104 id=4342
base=Cafe_08 @84 PrintScreen Home PageUp PageDown; @90 ScrollLock NumLock Numpad7 Numpad4; @96 Insert NumpadDivide Numpad8 Numpad5; @102 - NumpadMultiply Numpad9 Numpad6; @109 NumpadSubtract; @111 NumpadAdd; @114 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 26: Escape 10.2.0.0; F1..F12 我的电脑 LaunchCalculator 0.0.227.43 WIN_E 邮件 Music MediaTrackPrevious MediaTrackNext MediaPlayPause AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; Backquote 10.5.3.0; Home 13.5.1.0; KeyT Powersave; KeyZ..KeyV 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 25=fn: F1..F6 亮度减 亮度加 3.0.160.2 3.0.159.2 F5 F6; F8 MediaPlayPause; F9 MediaTrackNext; MetaLeft -
Cafe_10 keys=85 id=4343 same=Cafe_04
`;
