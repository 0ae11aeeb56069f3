/**
 * Profiles for another group of layouts are kept as text, in which one complete slot grid,
 * Yc87_01, is the root that the other profiles reach through base=, some directly and some over
 * several steps. Yc87_12, for example, is built from Yc87_10, then Yc87_06, Yc87_03 and Yc87_01,
 * so patches have to be applied from the root outward, with later values replacing earlier ones.
 * The fn tables here are written out in full for each profile, and where a mac line is present it
 * is a patch on that profile's own fn table.
 */
export const profiles = `
all class=yc3123
Yc87_01 keys=84 id=4392
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA IntlBackslash -
 @12 F2 Digit2 KeyW KeyS KeyZ MetaLeft
 @18 F3 Digit3 KeyE KeyD KeyX AltLeft
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN -
 @48 F8 Digit8 KeyI KeyK KeyM -
 @54 F9 Digit9 KeyO KeyL Comma AltRight
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 PrintScreen Backspace - Enter ArrowUp ArrowDown
 @84 ScrollLock Insert Delete PageUp PageDown ArrowRight
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen Powersave; ScrollLock 13.8.0.0; Backquote 10.5.3.0; Insert LED_Mode; KeyU..KeyO Pause Home End; Delete 13.5.1.0; PageUp 13.8.1.1; KeyM ContextMenu; ArrowUp LEDBIRINC; PageDown 13.8.1.2; MetaLeft 10.3.0.0; Space 13.1.3.1; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
side effects=6 readsOnly
Yc87_02 keys=84 id=4393 wireless
base=Yc87_01 @0 - Escape; @6 -; @10 - MetaLeft F1; @17 AltLeft F2; @23 - F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @80 Backslash; @84 -; @87 - -; @91 PageUp PageDown; @94 LED_Mode; @96 LEDBIRDEC LEDBIRINC
fn 28: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; PageUp LEDONOFF; Tab 14.0.6.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Enter 13.5.1.0; ShiftRight 10.2.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: MetaLeft -
Yc87_03 keys=84 id=3911 shown=Heath80 wireless
base=Yc87_01 @10 - MetaLeft; @17 AltLeft; @23 -; @59 -; @78 -; @80 Backslash; @84 Insert Delete PageUp PageDown -; @108 AudioVolumeMute AudioVolumeUp AudioVolumeDown
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LED_Mode; Delete 13.5.1.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..BracketRight PrintScreen ScrollLock Pause; PageUp LEDONOFF; Semicolon Insert; Quote End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F3..F6 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc87_04 keys=84 id=4394 wireless
base=Yc87_03 @53 AltRight; @59 Fn; @65 ControlRight; @71 ArrowLeft; @75 -; @77 ArrowDown ScrollLock; @83 ArrowRight Pause; @86 Home PageUp PageDown End; @108 - - -
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Pause LED_Mode; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace LEDONOFF; Delete Insert; Home 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp 13.5.0.0; ArrowUp LEDBIRINC; PageDown 13.8.3.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3..F12 0.231.225.33 3.0.159.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; MetaLeft -
Yc87_05 keys=85 id=4395 wireless
base=Yc87_03 @75 -; @78 Delete; @84 AudioVolumeMute Home; @90 AudioVolumeDown AudioVolumeUp 19.1.0.0 19.1.1.0; @108 - - -
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight LEDONOFF; Backslash LED_Mode; PageUp PrintScreen; Enter 13.5.1.0; PageDown End; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Yc87_06 keys=86 id=4396 wireless
base=Yc87_03 @10 IntlBackslash; @59 AltRight; @84 19.1.4.0; @90 AudioVolumeDown AudioVolumeUp; @95 AudioVolumeMute; @108 - - -
fn 28: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LEDONOFF; Backslash LED_Mode; PageUp 13.5.0.0; IntlRo LED_Mode; Enter 13.5.1.0; ArrowUp LEDBIRINC; ControlLeft 10.8.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
Yc87_07 keys=86 id=4397 wireless
base=Yc87_01 @11 MetaLeft; @17 AltLeft; @23 -; @84 -; @102 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 45: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen ScrollLock; Backquote 10.35.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.8.1.2; Equal 13.8.1.1; Insert Powersave; Tab 10.5.3.0; KeyP Pause; Delete 13.1.3.1; AudioVolumeMute 19.3.0.0; Enter 13.8.0.0; PageUp Home; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; Space 10.34.0.0; AltRight 13.8.3.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 44=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc87_08 keys=87 id=4398 wireless
base=Yc87_01 @11 MetaLeft; @17 AltLeft; @23 10.5.3.0; @78 -; @84 LED_Mode Home; @108 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; Home 19.2.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Delete LEDONOFF; KeyL 10.25.0.0; PageUp 13.5.1.0; ArrowUp LEDBIRINC; PageDown LED_Mode; MetaLeft 10.3.0.0; Space 13.6.128.0; ControlRight 13.6.64.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn:
Yc87_09 keys=88 id=4399 wireless
base=Yc87_04 @78 PrintScreen; @85 Home PageUp PageDown End Delete; @108 LEDBIRDEC LEDBIRINC AudioVolumeDown AudioVolumeUp
fn 27: Escape 10.2.0.0; F1..F12 我的电脑 Search LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeUp AudioVolumeDown 10.7.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Home LED_Mode; PageUp 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; Delete LEDONOFF
mac 26=fn: F1..F12 亮度减 亮度加 3.0.159.2 WIN_D LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown; MetaLeft -
Yc87_10 keys=89 id=4400 wireless
base=Yc87_06 @88 End; @90 AudioVolumeUp AudioVolumeDown 19.3.0.0 19.1.1.0 19.1.0.0 -
fn 34: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 我的电脑 LaunchCalculator; Digit1 10.10.0.0; Backspace 10.8.0.0; Delete Home; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; PageUp PrintScreen; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; PageDown Pause; ShiftLeft LEDONOFF; ShiftRight LEDONOFF; ArrowUp LEDBIRINC; End Insert; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F1..F12 亮度减 亮度加 3.0.160.2 0.0.227.44 AI 0.231.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc87_11 keys=90 id=4401 wireless
base=Yc87_03 @65 AltRight; @71 Fn; @77 ControlRight Delete; @82 - ArrowLeft PrintScreen Home - - ArrowUp ArrowDown PageUp PageDown; @95 ArrowRight AudioVolumeDown 13.1.2.0 AudioVolumeUp AudioVolumeMute 13.1.1.0; @108 AudioVolumeUp AudioVolumeDown -
fn 31: Escape 10.2.0.0; F1..F12 WIN_E 主页 LaunchCalculator 邮件 Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Insert; PageUp 13.9.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace LEDONOFF; Home End; PageDown 13.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash 19.2.0.0; KeyA 10.5.3.0; Enter 19.1.3.0; ShiftRight 13.5.1.0; MetaLeft 10.3.0.0; ArrowLeft 19.1.1.0; ArrowRight 19.1.0.0
mac 31=fn: F1..F6 亮度减 亮度加 0.224.82.0 3.0.160.2 0.0.1.0 0.0.1.0; KeyF fn锁屏; MetaLeft -
Yc87_12 keys=90 id=4402
base=Yc87_10 @78 Delete; @84 AudioVolumeMute Insert End PageUp PageDown; @92 LED_Mode LEDBIRINC LEDBIRDEC
fn 26: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Backspace LEDONOFF; Insert LED_Mode; KeyI ScrollLock; End 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp 13.5.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 25=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc87_13 keys=87 id=4403 wireless
base=Yc87_05 @65 AltRight; @71 MetaRight; @77 Fn -; @82 - ControlRight PrintScreen Insert Delete -; @89 ArrowLeft ScrollLock Home End - ArrowUp ArrowDown Pause PageUp PageDown; @101 ArrowRight
fn 30: F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; PrintScreen LED_Mode; ScrollLock 13.5.1.0; Pause LEDONOFF; Digit1..Digit6 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 14.0.5.0 14.0.6.0; Digit9..Equal 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace 10.8.0.0; Delete 10.2.0.0; Period AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; MetaRight 10.3.1.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F12 亮度加 亮度减 3.0.159.2 3.0.160.2 - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -; MetaRight -
Yc87_14 keys=88 id=4404 wireless
base=Yc87_01 @10 -; @71 ContextMenu; @75 -; @77 ControlRight LaunchCalculator; @80 Backslash; @82 - ArrowLeft PrintScreen; @89 ArrowDown ScrollLock Home End Pause ArrowUp ArrowRight
fn 43: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange profile_exchange profile_exchange; LaunchCalculator 0.0.226.43; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Insert 13.1.4.0; Home 13.1.5.0; KeyW..KeyY 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash 13.5.1.0; Delete 13.1.7.0; End 13.1.8.0; KeyL LEDONOFF; PageUp 13.1.6.0; KeyZ 13.8.1.0; KeyX 13.8.2.0; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; PageDown 13.1.9.0; ArrowUp LEDBIRINC; ControlLeft 13.8.0.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; Space 10.8.0.0; AltRight 10.11.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FF5500,7700FF,FFFF00,FFFFFF
Yc87_15 keys=92 id=4405 wireless
base=Yc87_14 @11 MetaLeft; @17 AltLeft; @23 -; @78 Delete; @82 ArrowUp; @86 Home End -; @91 Pause PageUp PageDown -; @102 AudioVolumeDown AudioVolumeUp 19.1.0.0 19.1.1.0 19.1.3.0
fn 32: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LEDONOFF; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Home OpenWebsiteDriver; PageUp 19.1.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; End 19.1.3.0; PageDown 19.1.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F1..F6 亮度减 亮度加 0.0.224.82 3.0.160.2 DS2 DS2; MetaLeft -; AltLeft 10.3.0.0
`;
