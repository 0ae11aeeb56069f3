export const profiles = `
all class=yc3123
Yc75_01 keys=83 id=4715 wireless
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
 @54 F9 Digit9 KeyO KeyL Comma -
 @60 F10 Digit0 KeyP Semicolon Period AltRight
 @66 F11 Minus BracketLeft Quote Slash Fn
 @72 F12 Equal BracketRight - ShiftRight ArrowLeft
 @78 Delete Backspace Backslash Enter ArrowUp ArrowDown
 @84 AudioVolumeMute - - PageUp PageDown ArrowRight
 @90 AudioVolumeUp AudioVolumeDown - - - -
 @102 - - AudioVolumeMute - - -
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LEDONOFF; KeyO Pause; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL 19.2.0.0; PageUp 13.5.0.0; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc75_02 keys=83 id=4716 wireless
base=Yc75_01
fn 28: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LEDONOFF; Tab 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyL 19.2.0.0; Enter LED_Mode; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc75_03 keys=84 id=4717
base=Yc75_01 @11 -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @65 Fn; @71 ControlRight; @78 -; @84 - Insert Delete; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute; @104 -
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Insert Powersave; KeyI..KeyP PrintScreen ScrollLock Pause; KeyK Home; KeyL End; KeyM ContextMenu; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 13.1.3.1; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F3..F6 3.0.159.2 3.0.160.2 DS2 DS2; MetaLeft -
Yc75_04 keys=83 id=4718
base=Yc75_03 @11 MetaLeft; @17 AltLeft; @23 -; @59 -; @78 Delete; @85 Home PageUp PageDown -
fn 28: F1..F12 亮度减 亮度加 0.0.227.43 10.24.226.43 Search 0.0.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 13.6.128.0; Digit1 ledMode1; Home Insert; KeyQ 10.5.1.0; KeyW 10.5.0.0; Backslash LED_Mode; CapsLock 13.8.0.0; KeyA 13.8.3.0; Enter 13.5.1.0; KeyX LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 0.0.224.82 10.24.227.43 0.0.227.44 10.24.224.44; MetaLeft -
Yc75_05 keys=85 id=4719 wireless
base=Yc75_04 @84 AudioVolumeMute; @92 19.1.0.0 19.1.1.0
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight LEDONOFF; Backslash LED_Mode; PageUp PrintScreen; Enter 13.5.1.0; PageDown End; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F3..F6 3.0.159.2 10.25.227.43 0.224.227.44 0.231.225.32; MetaLeft -; AltLeft 10.3.0.0
Yc75_06 keys=83 id=4720 wireless
base=Yc75_04 @59 AltRight; @75 IntlRo; @88 End; @90 - - -
fn 37: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 我的电脑 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Insert; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace Powersave; Home 13.5.1.0; BracketLeft 13.8.1.2; BracketRight 13.8.1.1; PageUp 13.5.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Semicolon 13.8.2.2; Quote 13.8.2.1; ArrowUp LEDBIRINC; End LED_Mode; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight 13.8.3.0; ControlRight 13.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn: F3..F12 0.227.225.33 3.0.159.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; MetaLeft -
Yc75_07 keys=84 id=4721 wireless
base=Yc75_01 @75 IntlRo; @78 -; @85 Insert Delete; @90 - AudioVolumeUp AudioVolumeDown; @104 -
fn 37: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute AudioVolumeMute; @90 AudioVolumeUp; Backquote 10.5.3.0; AudioVolumeUp AudioVolumeDown; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyP Powersave; Delete 13.9.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp LED_Mode; KeyZ..KeyB 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0 10.8.0.0; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; KeyF fn锁屏
Yc75_08 keys=84 id=4722 wireless
base=Yc75_07
fn 34=Yc75_07: AudioVolumeMute -; @90 -; AudioVolumeUp -
mac 35=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; KeyF fn锁屏
Yc75_09 keys=84 id=4723 wireless
base=Yc75_06 @53 AltRight; @59 Fn; @65 ControlRight; @71 ArrowLeft; @75 -; @77 ArrowDown PrintScreen; @83 ArrowRight ScrollLock Pause; @89 Delete
fn 30: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen Insert; ScrollLock Home; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LEDONOFF; Tab AI; Backslash LED_Mode; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.25.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F1..F6 亮度减 亮度加 3.0.159.2 3.0.160.2 10.26.0.0 0.0.227.44; MetaLeft -
Yc75_10 keys=81 id=4724 wireless
base=Yc75_06 @59 -; @75 -; @78 -; @84 Delete
fn 34: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Delete LEDONOFF; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.5.0.0; Equal 13.5.1.0; Home 13.8.0.0; Tab 13.8.3.0; BracketLeft..Backslash 13.8.8.0 13.8.7.0 LED_Mode; PageUp 13.8.5.0; PageDown 13.8.6.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F1..F12 亮度减 亮度加 3.0.159.2 0.0.227.43 - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc75_11 keys=84 id=4725 wireless
base=Yc75_06 @75 -; @88 -; @108 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 37: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 13.5.1.0; Home 13.8.0.0; KeyY PrintScreen; KeyU ScrollLock; Backslash LED_Mode; AudioVolumeMute 19.3.0.0; KeyH Pause; KeyJ Insert; Enter LEDONOFF; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyN End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc75_12 keys=85 id=4726 wireless
base=Yc75_04 @10 IntlBackslash; @59 AltRight; @75 IntlRo; @78 -; @85 Delete; @92 -; @95 AudioVolumeMute
fn 30: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LEDONOFF; Tab 13.5.1.0; PageUp Insert; IntlRo LED_Mode; Enter LED_Mode; PageDown Home; ShiftRight ScrollLock; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PageUp -; PageDown -; ShiftRight -; MetaLeft AltLeft
Yc75_13 keys=83 id=4727 wireless
base=Yc75_06 @10 IntlBackslash; @59 -; @65 AltRight; @71 Fn; @86 End PageUp PageDown
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.5.1.0; Backspace LEDONOFF; Home ScrollLock; Tab AI; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; End Insert; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp PrintScreen; ArrowUp LEDBIRINC; PageDown Pause; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Yc75_14 keys=81 id=4728 wireless
base=Yc75_12 @0 - Escape; @6 -; @12 -; @18 -; @24 -; @30 -; @36 -; @42 -; @48 -; @54 -; @60 -; @66 -; @72 -; @86 End PageUp PageDown; @90 - 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; @108 AudioVolumeDown AudioVolumeUp Volume_Brightness; @114 PageDown PageUp; @119 10.25.0.0
fn 30: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace LEDONOFF; Delete Insert; Tab 10.5.3.0; End Home; IntlRo 13.5.1.0; Enter LED_Mode; PageUp PrintScreen; ShiftRight 13.8.0.0; ArrowUp LEDBIRINC; PageDown Pause; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: MetaLeft AltLeft
Yc75_15 keys=81 id=4729 wireless
base=Yc75_14
fn 30=Yc75_14:
mac 30=fn: MetaLeft AltLeft
Yc75_16 keys=83 id=4730 same=Yc75_01
Yc75_17 keys=83 id=4731 same=Yc75_06
`;
