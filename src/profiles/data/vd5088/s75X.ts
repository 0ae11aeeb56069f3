export const profiles = `
S75X_A keys=85 id=4070 screen=wide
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
fn 28: KeyQ 10.5.1.0; KeyW 10.5.0.0; BracketRight Powersave; Backslash LED_Mode; Enter 13.5.1.0; F1..F12 亮度减 亮度加 WIN_D 10.24.226.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp PrintScreen; PageDown Pause; End ScrollLock; ArrowRight 13.3.2.0; @101 13.3.2.0
mac 26=fn: F3..F6 0.0.224.82 10.24.227.43 0.227.224.44 0.227.225.32; MetaLeft -; PageUp -
side
S75X_B keys=85 id=4071 screen=large
base=S75X_A @11 -; @17 MetaLeft; @23 AltLeft
fn 27: KeyQ 10.5.1.0; KeyW 10.5.0.0; BracketRight Powersave; Backslash LED_Mode; Enter 13.5.1.0; F1..F12 亮度减 亮度加 WIN_D 10.24.226.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp PrintScreen; PageDown Pause; End ScrollLock; ArrowRight 13.3.2.0
mac 25=fn: F3..F6 0.224.82.0 10.24.227.43 0.227.224.44 0.227.225.32; MetaLeft -; PageUp -
S75X_C keys=85 id=4072 screen=dots
base=S75X_B
fn 29: Backspace Powersave; KeyW 10.10.0.0; Backslash LED_Mode; Enter 13.5.1.0; KeyZ 10.5.0.0; KeyX 10.5.1.0; F1..F12 亮度减 亮度加 0.0.227.43 主页 我的电脑 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight 0.227.225.114; ArrowLeft 13.3.1.0; Delete ScrollLock; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 0.224.82.0 F11 0.227.225.6 0.0.227.44; MetaLeft -; ControlRight 呼出siri; Delete -; PageUp 0.231.225.32; PageDown -
S75X_D keys=85 id=4073 screen=ticker
base=S75X_A @11 -; @17 MetaLeft; @23 AltLeft; @75 Backslash; @80 -
fn 29: Backspace Powersave; KeyW 10.10.0.0; Backslash LED_Mode; Enter 13.5.1.0; KeyZ 10.5.0.0; KeyX 10.5.1.0; F1..F12 亮度减 亮度加 0.0.227.43 主页 我的电脑 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight 0.227.225.114; ArrowLeft 13.3.1.0; Delete ScrollLock; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
mac 28=fn: Equal LED_Mode; F3..F6 0.224.82.0 F11 0.227.225.6 0.0.227.44; MetaLeft -; ControlRight 呼出siri; Delete -; @80 LED_Mode; PageUp 0.231.225.32; PageDown -
S75X_E keys=85 id=4074 screen=strip
base=S75X_A @90 AudioVolumeDown AudioVolumeUp
fn 27: KeyQ 10.5.1.0; KeyW 10.5.0.0; Backslash..KeyA LED_Mode 13.8.0.0 13.8.3.0; Enter 13.5.1.0; KeyX Powersave; F1..F12 亮度减 亮度加 0.0.227.43 10.25.1.0 Search 10.28.224.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 0.224.82.0 10.25.2.0 0.0.227.44 10.27.224.44; Escape -; MetaLeft AltLeft
S75X_F keys=86 id=4075
base=S75X_A @84 Insert; @90 AudioVolumeDown AudioVolumeUp
fn 27: Backquote 13.6.128.0; Digit1 ledMode1; KeyQ 10.5.1.0; KeyW 10.5.0.0; Backslash..KeyA LED_Mode 13.8.0.0 13.8.3.0; Enter 13.5.1.0; KeyX Powersave; F1..F12 亮度减 亮度加 0.0.227.43 10.24.226.43 Search 10.25.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 0.0.224.82 10.24.227.43 0.0.227.44 10.25.224.44
S75X_G keys=85 id=4076 screen=stripUpright
base=S75X_A @85 Insert End PageUp PageDown; @90 AudioVolumeDown AudioVolumeUp
fn 24: Minus 13.3.1.0; Equal 13.3.2.0; KeyO ScrollLock; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 23=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.159.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S75X_H keys=85 id=4077
base=S75X_A @78 Home; @85 Insert Delete PageUp PageDown; @90 AudioVolumeDown AudioVolumeUp
fn 27: KeyW 10.5.0.0; KeyY..KeyO PrintScreen ScrollLock Pause End; KeyM 10.5.1.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert LED_Mode; PageUp 13.5.1.0; PageDown Powersave; ArrowRight 13.3.2.0
mac 26=fn: MetaLeft -
S75X_I keys=86 id=4078
base=S75X_A @10 IntlBackslash; @75 IntlRo; @80 -
fn 29: Backspace Powersave; KeyW 10.10.0.0; IntlRo LED_Mode; Enter 13.5.1.0; KeyZ 10.5.0.0; KeyX 10.5.1.0; F1..F12 亮度减 亮度加 0.0.227.43 主页 我的电脑 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight 0.227.225.114; ArrowLeft 13.3.1.0; Delete ScrollLock; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
mac 30=fn: Equal DS2; F3..F6 0.224.82.0 F11 0.227.225.6 0.0.227.44; MetaLeft -; ControlRight 呼出siri; Delete DS2; @80 LED_Mode
S75X_J keys=86 id=4079 caps=frenchW company=tovenQX518 layout=Common83_tovenQX518
base=S75X_A @10 IntlBackslash; @75 IntlRo; @80 -; @86 End PageUp PageDown
fn 27: Backspace Powersave; KeyW 10.10.0.0; IntlRo LED_Mode; Enter 13.5.1.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaPlayPause MediaTrackNext Stop 邮件 主页 0.0.227.43 0.0.226.43; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Delete Win_l; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; End PrintScreen; PageUp ScrollLock; PageDown Pause; ArrowRight 13.3.2.0
mac 27=fn:
S75X_K keys=86 id=4080
base=S75X_A @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @75 IntlRo; @80 -; @86 End PageUp PageDown
fn 27: Backspace Powersave; KeyW 10.10.0.0; IntlRo LED_Mode; Enter 13.5.1.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaPlayPause MediaTrackNext Stop 邮件 主页 0.0.227.43 0.0.226.43; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Delete Win_l; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; End PrintScreen; PageUp ScrollLock; PageDown Pause; ArrowRight 13.3.2.0
mac 26=fn: MetaLeft -
S75X_L keys=86 id=4081
base=S75X_A @10 IntlBackslash; @75 IntlRo; @78 PrintScreen; @80 -; @85 Delete; @90 AudioVolumeDown AudioVolumeUp
fn 22: Equal 13.5.1.0; Tab Powersave; KeyQ 10.5.3.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; PrintScreen LED_Mode; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 22=fn: F3 0.224.82.0; F4 3.0.160.2; MetaLeft AltLeft
S75X_M keys=86 id=4082
base=S75X_A @10 IntlBackslash; @75 IntlRo; @80 -; @85 Insert End PageUp PageDown; @90 AudioVolumeDown AudioVolumeUp
fn 25: Minus 13.3.1.0; Equal 13.3.2.0; KeyA 10.5.0.0; KeyS ScrollLock; IntlRo LED_Mode; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Powersave; ArrowRight 13.5.1.0
mac 24=fn: KeyS DS2; F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S75X_N keys=85 id=4083
base=S75X_A @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 Fn; @65 ControlRight; @71 -; @75 IntlRo; @84 Home End; @88 -; @92 -
fn 24: KeyM 10.5.3.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; Delete Powersave; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home LED_Mode; End 13.5.1.0; PageUp 13.3.2.0; PageDown 13.3.1.0; ArrowRight 13.5.0.1
mac 23=fn: F3 0.0.224.82; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
S75X_O keys=85 id=4084
base=S75X_A @71 -; @78 -; @85 Insert; @88 -; @90 AudioVolumeDown AudioVolumeUp; @96 LEDBIRDEC LEDBIRINC LED_Mode
fn 23: Minus 13.3.1.0; Equal 13.3.2.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 22=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S75X_P keys=87 id=4085
base=S75X_A @11 -; @17 MetaLeft; @23 AltLeft; @88 -; @96 19.3.1.0 19.3.2.0 19.3.3.0
fn 30: Backspace 13.5.1.0; KeyY PrintScreen; KeyU ScrollLock; Backslash LED_Mode; KeyH Pause; KeyJ Insert; Enter LEDONOFF; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyN End; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.2.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home AI; ArrowRight 13.3.1.0
mac 29=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 呼出siri 0.227.225.32 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S75X_Q keys=85 id=4086
base=S75X_A @59 -; @78 -; @85 Delete; @88 -; @90 - - -; @96 AudioVolumeDown AudioVolumeUp AudioVolumeMute; @102 19.3.2.0 19.3.1.0 19.3.3.0
fn 28: BracketRight Powersave; Backslash LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; F1..F12 亮度减 亮度加 WIN_D 10.33.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; @78 ScrollLock; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3 0.0.224.82; F5 0.224.227.44; F6 0.231.225.32; MetaLeft -
S75X_R keys=86 id=4087
base=S75X_A @10 IntlBackslash; @53 AltRight; @59 Fn; @65 ControlRight; @71 ArrowLeft; @75 IntlRo; @77 ArrowDown PrintScreen; @83 ArrowRight Insert; @86 Delete End PageUp PageDown - - -
fn 29: KeyZ..KeyM 10.5.0.0 10.5.1.0 profile_exchange profile_exchange2 profile_exchange3 profile_exchange4 13.6.255.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; ControlLeft 13.6.128.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowUp LEDBIRINC; ArrowRight 13.3.2.0; Insert LED_Mode; Home 13.5.1.0; PageUp Powersave
mac 29=fn: F3 3.0.159.2; F4 3.0.160.2; MetaLeft AltLeft
S75X_S keys=86 id=4088
base=S75X_A @10 IntlBackslash; @53 AltRight; @59 Fn; @65 ControlRight; @71 ArrowLeft; @75 IntlRo; @77 ArrowDown PrintScreen; @83 ArrowRight Pause Delete Home End PageUp PageDown - - -
fn 29: KeyZ..KeyM 10.5.0.0 10.5.1.0 profile_exchange profile_exchange2 profile_exchange3 profile_exchange4 13.6.255.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; ControlLeft 13.6.128.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowUp LEDBIRINC; ArrowRight 13.3.2.0; Pause LED_Mode; Home 13.5.1.0; PageUp Powersave
mac 29=fn: F3 3.0.159.2; F4 3.0.160.2; MetaLeft AltLeft
S75X_T keys=85 id=4089
base=S75X_A @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @41 - F6; @47 Space F7; @54 F8; @59 - F9; @65 AltRight F10; @71 Fn F11; @77 ControlRight F12; @82 - ArrowLeft PrintScreen Insert Delete PageUp ArrowUp ArrowDown Pause Home End PageDown; @95 ArrowRight
fn 22: Equal ScrollLock; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 Search 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight R_IntlBackslash; ArrowLeft 13.3.1.0; Insert LED_Mode; Delete 13.5.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 21=fn: F3..F6 3.0.159.2 3.0.160.2 10.23.0.0 0.231.225.33; MetaLeft -
S75X_U keys=87 id=4090
base=S75X_A @41 -; @47 Space; @71 ContextMenu; @77 ControlRight PrintScreen; @82 - ArrowLeft ScrollLock Insert Delete PageUp ArrowUp ArrowDown Pause Home End PageDown; @95 ArrowRight
fn 23: F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; Delete Powersave; PageUp LED_Mode; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home 13.8.0.0; End 13.8.3.0; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 22=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
ios 23=fn:
S75X_V keys=87 id=4091
base=S75X_A @71 ContextMenu; @77 ControlRight PrintScreen; @82 - ArrowLeft ScrollLock Insert Delete PageUp - ArrowDown Pause Home End PageDown ArrowUp ArrowRight
fn 28: Backquote 10.5.3.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; Insert Powersave; Delete 13.1.3.1; ArrowDown LEDBIRDEC; ArrowUp LEDBIRINC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
S75X_W keys=87 id=4092
base=S75X_A @11 -; @17 MetaLeft; @23 AltLeft; @71 ContextMenu; @77 ControlRight -; @82 - ArrowLeft PrintScreen Insert Delete - ArrowUp ArrowDown ScrollLock Home End; @95 ArrowRight Pause PageUp PageDown
fn 26: Minus 13.3.1.0; Equal 13.3.2.0; KeyW 10.10.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; Insert LED_Mode; Delete Powersave; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home 13.8.0.0; End 13.8.3.0; ArrowRight 13.5.1.0; @101 13.3.2.0
light DAZZLE=7 NORMAL=1 COMMONCOLOR=FF0000,FFFFFF,FFFF00,00FF00,00FFFF,0000FF,FF00FF,FFFFFF,000000
S75X_X keys=85 id=4257 same=S75X_A
S75X_Y keys=85 id=4258 same=S75X_C
S75X_Z keys=86 id=4259 same=S75X_F
`;
