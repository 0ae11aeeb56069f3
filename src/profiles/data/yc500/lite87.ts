/**
 * Holds the profile table for a group of boards with 84 to 90 keys, in which a single full grid,
 * Lite87_01, is the root of the other layouts. Later profiles reach it through chains of base=
 * patches, and a few reuse an earlier profile whole through same=. Key layout and fn layer are
 * inherited separately, so a profile can take its slots from one parent and its fn entries from
 * another. References to profiles in this string point upwards, so the order of the blocks matters
 * to a reader tracing a layout.
 */
export const profiles = `
all class=yc500
Lite87_01 keys=85 id=4793 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - -
 @12 F2 Digit2 KeyW KeyS KeyZ MetaLeft
 @18 F3 Digit3 KeyE KeyD KeyX AltLeft
 @24 F4 Digit4 KeyR KeyF KeyC AudioVolumeUp
 @30 F5 Digit5 KeyT KeyG KeyV AudioVolumeDown
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN -
 @48 F8 Digit8 KeyI KeyK KeyM -
 @54 F9 Digit9 KeyO KeyL Comma AltRight
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight - ShiftRight ArrowLeft
 @78 Delete Backspace Backslash Enter ArrowUp ArrowDown
 @84 Volume_Brightness Insert End PageUp PageDown ArrowRight
fn 30: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace Powersave; Insert LED_Mode; End 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp 13.5.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite87_02 keys=85 id=4794 wireless
base=Lite87_01
fn 35=Lite87_01: Digit9 10.5.0.0; Digit0 10.5.1.0; KeyO..BracketLeft ScrollLock Pause Home
Lite87_03 keys=85 id=4795 wireless
base=Lite87_01 @75 IntlRo; @78 -; @84 LED_Mode Home Delete
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; LED_Mode 19.3.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Delete Powersave; PageUp 13.5.1.0; ArrowUp LEDBIRINC; PageDown LED_Mode; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite87_04 keys=84 id=4796 wireless
base=Lite87_03 @29 -; @35 -; @75 -; @84 Delete; @86 PageUp PageDown Powersave; @90 AudioVolumeDown AudioVolumeUp
fn 34: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Home 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ..KeyL Insert Home End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space Powersave; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
light MAXSPEED=4
Lite87_05 keys=89 id=4797 wireless
base=Lite87_01 @11 AudioVolumeUp; @29 NonConvert; @47 R_IntlBackslash; @53 Convert; @59 KanaMode; @75 Backslash; @80 IntlYen; @84 AI
fn 36=Lite87_02: AI Volume_Brightness
Lite87_06 keys=88 id=4798 wireless
base=Lite87_01 @10 IntlBackslash; @29 -; @35 19.3.0.0; @53 AltRight; @59 Fn; @65 ContextMenu; @75 IntlRo; @78 PrintScreen; @80 -; @84 ScrollLock; @86 PageUp Delete; @94 AudioVolumeDown AudioVolumeUp
fn 36: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen 切换输入法; Backspace 10.8.0.0; Insert LED_Mode; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyY Pause; KeyU Home; KeyO End; PageUp Powersave; KeyA 10.5.0.0; Delete 13.5.1.0; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyM 10.5.1.0; ArrowUp LEDBIRINC; ControlLeft 19.3.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite87_07 keys=86 id=4799 screen=wide wireless
base=Lite87_03 @6 -; @10 IntlBackslash; @12 F1; @18 F2; @24 F3; @29 - F4; @35 - F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @84 AudioVolumeMute Insert; @90 AudioVolumeDown AudioVolumeUp
fn 41: Escape fn锁屏; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.1.0.0; Backspace 10.8.0.0; Insert OpenWebsiteDriver; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash 19.2.0.0; Delete 13.1.3.1; PageUp Home; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; Space 19.4.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite87_08 keys=86 id=4800 wireless
base=Lite87_07 @11 MetaLeft; @17 AltLeft; @23 -; @85 Delete Home
fn 42: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 0.0.227.16 AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; Backspace OpenWebsiteDriver; Delete Powersave; Tab 14.0.6.0; KeyQ 14.0.5.0; KeyE..KeyT 14.0.0.0 14.0.1.0 14.0.2.0; KeyU..Backslash ledMode1 ledMode2 13.6.2.0 13.6.3.0 Insert End 13.6.128.0; Home LED_Mode; CapsLock 19.2.0.0; Semicolon PrintScreen; Quote Pause; PageUp 13.5.1.0; Period ScrollLock; Slash ContextMenu; ArrowUp LEDBIRINC; PageDown 13.5.0.0; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ControlRight 10.5.3.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite87_09 keys=86 id=4801 wireless
base=Lite87_07 @65 ControlRight; @71 Fn; @84 PrintScreen Home PageUp PageDown End; @90 Pause Delete
fn 32: F1..F12 我的电脑 主页 邮件 Search LaunchCalculator Music MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeDown AudioVolumeUp AudioVolumeMute; Backspace 10.8.0.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyO ScrollLock; KeyP Insert; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter Powersave; Slash 13.5.1.0; ShiftRight 10.2.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite87_10 keys=86 id=4802
base=Lite87_09 @35 AudioVolumeMute; @47 AudioVolumeDown; @53 AudioVolumeUp; @65 Fn; @71 ControlRight; @75 -; @84 Delete; @90 - -
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 18.226.43.0 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 AI 10.24.1.0 10.24.2.0 10.24.3.0; Home Insert; KeyQ 10.5.1.0; KeyW 10.5.0.0; BracketRight LEDONOFF; Backslash LED_Mode; PageUp PrintScreen; Enter 13.5.1.0; PageDown Pause; ArrowUp LEDBIRINC; End ScrollLock; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn:
Lite87_11 keys=89 id=4803 wireless
base=Lite87_07 @65 MetaRight; @71 Fn; @77 ControlRight; @82 - ArrowLeft PrintScreen; @89 ArrowDown ScrollLock Home End Pause ArrowUp ArrowRight
fn 26: F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; PrintScreen LED_Mode; ScrollLock 13.5.1.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0; Digit9 10.5.0.0; Digit0 10.5.1.0; Backspace 10.8.0.0; Delete 10.2.0.0; Pause Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; MetaRight 10.3.1.0; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite87_12 keys=88 id=4804 wireless
base=Lite87_11 @65 ContextMenu; @75 - - -; @82 ShiftRight ControlRight; @87 - - ArrowLeft; @93 -; @95 ArrowDown Pause PageUp PageDown; @101 ArrowRight
fn 32: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 LaunchCalculator Search; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace Powersave; Insert 13.1.4.0; Home 13.1.5.0; PageUp 13.1.6.0; Backslash 13.5.1.0; Delete 13.1.7.0; End 13.1.8.0; PageDown 13.1.9.0; Enter 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite87_13 keys=88 id=4805 wireless
base=Lite87_12 @6 F1; @10 - MetaLeft F2; @17 AltLeft F3; @23 - F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @59 - F10; @65 AltRight F11; @71 MetaRight F12; @75 IntlRo; @77 Fn -
fn 103=DS2: F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; PrintScreen LED_Mode; ScrollLock 13.5.1.0; Pause Powersave; @108 -; @114 -; @120 -; @126 -; Digit1..Digit6 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 14.0.5.0 14.0.6.0; Digit9..Equal 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace 10.8.0.0; @109 -; @115 -; @121 -; @127 -; Delete 10.2.0.0; @110 -; @116 -; @122 -; KeyA 10.5.0.0; @111 -; @117 -; @123 -; ArrowUp LEDBIRINC; @112 -; @118 -; @124 -; ControlLeft -; MetaLeft 10.3.0.0; AltLeft -; @23 -; AltRight -; MetaRight 10.3.0.0; Fn -; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; @113 -; @119 -; @125 -
Lite87_14 keys=90 id=4806 class=yc500-highrate
base=Lite87_01 @10 IntlBackslash; @29 -; @35 -; @47 AudioVolumeDown; @53 AudioVolumeUp; @85 Home; @90 LEDBIRDEC LEDBIRINC LED_Mode AudioVolumeMute
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Volume_Brightness Volume_Brightness; Minus 13.3.1.0; Equal 13.3.2.0; Home LEDONOFF; Backslash LED_Mode; LED_Mode Volume_Brightness; KeyA 10.5.0.0; KeyS ScrollLock; PageUp AI; KeyM 10.5.1.0; ArrowUp LEDBIRINC; PageDown profile_loop; MetaLeft 10.3.0.0; AudioVolumeDown AudioVolumeDown; AudioVolumeUp AudioVolumeUp; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
Lite87_15 keys=85 id=4807 same=Lite87_01
Lite87_16 keys=85 id=4808 same=Lite87_03
Lite87_17 keys=88 id=4809 same=Lite87_12
`;
