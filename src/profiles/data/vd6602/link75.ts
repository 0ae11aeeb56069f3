export const profiles = `
all class=vd6602
Link75_01 keys=87 id=5111 composed knobs=none
base
 @0 Backquote Escape Tab CapsLock ShiftLeft ControlLeft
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
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - Insert Delete PageUp PageDown ArrowRight
 @90 AudioVolumeMute AudioVolumeDown AudioVolumeUp - - -
 @108 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
fn 39: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; Tab 13.5.1.0; KeyQ..KeyT 14.0.5.0 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0; KeyO 10.5.0.0; KeyP 10.5.1.0; Backslash LED_Mode; Enter LEDONOFF; PageUp Home; KeyZ..KeyN MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; PageDown End; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: MetaLeft -
Link75_02 keys=83 id=5112 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Link75_01 @0 Escape Backquote; @6 -; @10 KeyZ; @12 F1; @16 KeyX; @18 F2; @22 KeyC; @24 F3; @28 KeyV; @30 F4; @34 KeyB; @36 F5; @40 KeyN; @42 F6; @46 KeyM; @48 F7; @52 Comma; @54 F8; @58 Period; @60 F9; @64 Slash; @66 F10; @70 ShiftRight ContextMenu F11; @76 -; @78 F12; @84 AudioVolumeMute Delete PageUp PageDown -; @90 AudioVolumeDown AudioVolumeUp -; @108 - - -
fn 39: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; KeyU..KeyP PrintScreen ScrollLock Pause 13.5.1.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ..KeyL Insert Home End; Enter Powersave; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyB AI; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Link75_03 keys=87 id=5113 composed knobs=none
base=Link75_02 @10 -; @16 KeyZ; @22 KeyX; @28 KeyC; @34 KeyV; @40 KeyB; @46 KeyN; @52 KeyM; @58 Comma -; @64 Period AltRight; @70 Slash Fn; @77 ContextMenu; @82 ShiftRight ControlRight PrintScreen Insert Delete -; @89 ArrowLeft ScrollLock Home End; @94 ArrowUp ArrowDown Pause PageUp PageDown; @101 ArrowRight
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Insert Powersave; Delete 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.34.0.0; AltRight ContextMenu; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Link75_04 keys=85 id=3330 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp shown=Hazel80
base=Link75_01 @0 Escape Backquote; @59 -; @65 AltRight; @71 Fn; @85 Delete PageUp PageDown -; @90 - - -; @111 25.2.0.0 25.2.1.0 25.2.2.0
fn 40: Escape 10.2.0.0; F1..F12 WIN_E 主页 0.0.227.43 LaunchCalculator Search 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.2.0.0; Backspace LEDONOFF; Delete 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; BracketLeft..Backslash 13.9.0.0 13.9.3.0 LED_Mode; KeyJ..KeyL Home Insert End; Enter 10.8.0.0; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; Slash 13.8.3.0; ShiftRight 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 39=fn: F1..F6 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
side
Link75_05 keys=88 id=5114 composed knobs=none
base=Link75_03 @100 AudioVolumeMute
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Equal 10.8.0.0; Backspace Powersave; Insert LED_Mode; Home 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Delete 13.9.0.0; Semicolon 13.8.0.0; Quote 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
side
Link75_06 keys=84 id=5115 composed knobs=none
base=Link75_04 @53 AltRight; @59 ControlRight; @65 Fn; @71 ArrowLeft; @77 ArrowDown Insert; @83 ArrowRight ScrollLock; @88 Home End; @108 - - - - - -
fn 28: F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert LED_Mode; Backspace Powersave; Delete 13.5.1.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyM 10.5.3.0; ArrowUp LEDBIRINC; Home 10.2.0.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Link75_07 keys=87 id=5116 composed knobs=none
base=Link75_03
fn 36=Link75_03: Semicolon 13.8.0.0; Quote 13.8.3.0; Slash 13.5.0.0; AltRight -
mac 35=fn: Escape fn锁屏; F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
side
Link75_08 keys=87 id=5117 composed knobs=none
base=Link75_06 @53 -; @59 -; @65 AltRight; @71 Fn; @77 ContextMenu PrintScreen; @82 - ControlRight; @85 Insert Delete PageUp ArrowUp ArrowLeft Pause Home End PageDown ArrowRight ArrowDown
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 我的电脑 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Insert LED_Mode; Home 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyB 10.8.0.0; KeyM 10.5.3.0; ArrowUp LEDBIRINC; ArrowRight 13.3.2.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC
mac 27=fn: F3..F6 0.0.224.82 呼出siri LEDBIRDEC LEDBIRINC; MetaLeft AltLeft
Link75_09 keys=82 id=5118 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Link75_04 @111 - - -
fn 40=Link75_04: Backspace Powersave
mac 39=fn: F1..F6 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FF5500,7700FF,FFFF00,FFFFFF
side
Link75_10 keys=83 id=5119 noLightSync knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Link75_09 @10 IntlBackslash; @75 IntlRo; @78 Delete; @80 -; @85 - - PageUp PageDown; @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute; @108 - - -
fn 24: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 主页 邮件 10.7.0.0 LaunchCalculator; Digit4 14.0.5.0; Backspace LEDONOFF; Tab 13.5.1.0; KeyU 14.0.6.0; KeyL 19.2.0.0; Enter LED_Mode; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 21=fn: F1..F12 - 亮度减 亮度加 0.0.224.82 呼出siri - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown; Delete AudioVolumeUp; MetaLeft -
Link75_11 keys=87 id=5120 composed knobs=none
base=Link75_03
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LEDONOFF; Tab 13.5.1.2; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Delete 13.5.1.0; Semicolon 13.8.0.0; Quote 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F3..F7 0.0.224.82 0.0.226.44 0.224.81.0 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
light DAZZLE=8 NORMAL=7 COMMONCOLOR=FF0000,00FF00,0000FF,FF5500,7700FF,FFFF00,FFFFFF
side
Link75_12 keys=84 id=5121 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Link75_09 @78 Delete; @84 AudioVolumeMute Home; @88 End; @90 AudioVolumeDown AudioVolumeUp; @108 - - -
fn 37: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.5.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace 10.8.0.0; KeyU 14.0.6.0; Backslash LED_Mode; PageUp Powersave; Semicolon 13.8.0.0; Quote 13.8.3.0; Enter 13.5.1.0; PageDown Powersave; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn: F1..F6 亮度减 亮度加 F11 0.0.227.44 10.27.0.0 0.231.225.33; MetaLeft -
side
Link75_13 keys=79 id=5122 composed knobs=none
base=Link75_09 @0 Backquote Escape; @65 Fn; @71 ControlRight; @108 - - -
fn 39: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; PageUp LED_Mode; KeyJ..KeyL Insert Home End; PageDown 13.5.1.0; KeyZ..KeyM MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp Stop; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space LEDONOFF; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: Digit1..Equal 亮度减 亮度加 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyZ..KeyM - - - - - - -; MetaLeft -
Link75_14 keys=83 id=5123 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Link75_10
fn 24=Link75_10:
mac 21=fn: F1..F12 - 亮度减 亮度加 0.0.224.82 呼出siri - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown; Delete AudioVolumeUp; MetaLeft -
Link75_15 keys=96 id=5124 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp,ArrowLeft_index1,Enter_index1,ArrowRight_index1
base=Link75_12 @84 Home End; @88 -; @90 Win_l Ctrl_SHIFT_ESC WIN_D WIN_E Copy Paste; @114 AudioVolumeMute AudioVolumeDown AudioVolumeUp Enter ArrowLeft ArrowRight 19.1.3.0 19.1.1.0 19.1.0.0
fn 30: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; Backspace Powersave; End AI; Tab 10.5.3.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; BracketRight 13.5.1.0; PageUp 19.1.1.0; PageDown 19.1.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F1..F6 亮度减 亮度加 3.0.160.2 0.0.227.44 3.0.207.0 0.20.227.224; MetaLeft -
Link75_16 keys=83 id=5125 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Link75_02 @71 ControlRight
fn 39=Link75_02:
mac 38=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Link75_17 keys=80 id=5126 composed knobs=none
base=Link75_13 @0 Escape Backquote; @78 Delete; @85 Insert
fn 33: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 13.5.1.0; KeyY PrintScreen; KeyU ScrollLock; Backslash LED_Mode; KeyH..KeyK Pause Insert Home; Enter Powersave; KeyZ 10.5.3.0; KeyN End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F1..F12 亮度减 亮度加 0.224.82.0 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
light COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,FF505A,00FFFF,FFFFFF
Link75_18 keys=73 id=5127 composed knobs=none
base=Link75_08 @0 -; @6 -; @10 IntlBackslash; @12 -; @18 -; @24 -; @30 -; @36 -; @42 -; @48 -; @54 -; @60 -; @66 -; @72 -; @75 IntlRo; @77 ControlRight -; @83 ArrowLeft - PrintScreen PageUp PageDown; @89 ArrowDown - Pause Delete Home End ArrowRight
fn 28: Backquote 10.2.0.0; Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_E 邮件 我的电脑 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; PrintScreen LED_Mode; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; PageUp 13.5.1.0; KeyB 10.8.0.0; KeyM 10.5.3.0; ArrowUp LEDBIRINC; ControlLeft AI; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: Digit3..Digit6 0.0.224.82 呼出siri LEDBIRDEC LEDBIRINC; MetaLeft AltLeft
Link75_19 keys=64 id=5128 knobs=none
base=Link75_18 @1 Escape; @10 -; @53 ControlRight; @59 Fn; @65 ArrowLeft; @71 ArrowDown; @75 -; @77 ArrowRight; @82 ArrowUp Delete; @85 - - - - -; @91 - - - - -
fn 44: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyY 14.0.6.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA..KeyL MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert Home PageUp; KeyZ 10.5.0.0; KeyX 10.5.1.0; KeyV Powersave; KeyM End; Comma PageDown; Slash 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space AI; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 43=fn: Digit1..Equal 亮度减 亮度加 0.224.82.0 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Link75_20 keys=85 id=5129 composed knobs=none
base=Link75_04 @0 Backquote Escape
fn 41: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace LEDONOFF; Delete 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..KeyP PrintScreen ScrollLock Pause; Backslash LED_Mode; PageUp 13.9.0.0; KeyH..KeyK Insert Home End; Semicolon 13.8.0.0; Quote 13.8.3.0; Enter 10.8.0.0; PageDown 13.9.3.0; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; Comma 25.2.1.0; Period 25.2.2.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 40=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,FF505A,00FFFF,FFFFFF
side
Link75_21 keys=86 id=5130 composed knobs=AudioVolumeDown,Powersave,AudioVolumeUp
base=Link75_12 @10 IntlBackslash; @59 AltRight; @65 Fn; @71 ControlRight; @75 IntlRo; @84 Powersave; @88 -
fn 34: Escape 10.2.0.0; F1..F12 我的电脑 邮件 Search 主页 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Home 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ..KeyL Insert Home End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space Powersave; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F1..F6 亮度减 亮度加 3.0.159.2 Search 呼出siri 0.231.225.33; MetaLeft -
Link75_22 keys=83 id=5131 same=Link75_10
Link75_23 keys=82 id=5132 same=Link75_09
`;
