/**
 * Holds the key layouts of 22 keyboards of class vd6609 as one block of text, where an entry has a
 * header, a base layer giving a key code per slot, an fn layer and a mac layer. Air87_01 and
 * Air87_06 spell out their whole grid; the others name an entry higher up and list only their
 * differences. The mac layer in turn starts from the fn layer of its own entry. An edit to
 * Air87_01 therefore reaches all entries except Air87_06 and its copy Air87_20, through chains as
 * long as Air87_15, 14, 10, 05, 02, 01.
 */
export const profiles = `
all class=vd6609 mt
Air87_01 keys=83 id=5078 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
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
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight - ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 Insert Delete PageUp PageDown - ArrowRight
 @90 AudioVolumeMute AudioVolumeDown AudioVolumeUp - - -
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LED_Mode; Delete 13.5.1.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; KeyP..BracketRight PrintScreen ScrollLock Pause; PageUp Powersave; Semicolon Insert; Quote End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F3..F6 0.0.224.82 3.0.159.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Air87_02 keys=92 id=5079 composed knobs=none
base=Air87_01 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @65 AltRight F10; @71 Fn F11; @76 - ContextMenu F12; @82 ShiftRight ControlRight PrintScreen Insert Delete -; @89 ArrowLeft ScrollLock Home End; @94 ArrowUp ArrowDown Pause PageUp PageDown; @101 ArrowRight AudioVolumeUp AudioVolumeDown AudioVolumeMute; @112 132.0.0.0 0.0.0.123
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 Search 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert LED_Mode; Home 13.9.0.0; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; Delete 13.5.1.0; End 13.8.0.0; Enter 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 3.0.159.2 3.0.160.2 DS2 0.227.44.33; MetaLeft -
Air87_03 keys=92 id=5080 composed knobs=ArrowLeft_index1,MediaPlayPause,ArrowRight_index1,AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Air87_01 @59 AltRight; @71 ContextMenu; @77 ControlRight PrintScreen; @82 - ArrowLeft MediaPlayPause Insert Delete - ArrowUp ArrowDown; @91 Home End PageUp PageDown ArrowRight; @120 0.224.227.20 ArrowRight ArrowLeft AudioVolumeDown AudioVolumeUp
fn 38: Escape 10.2.0.0; F1..F12 DS2 DS2 DS2 DS2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen MIC; 0.224.227.20 0.224.227.20; Digit1..Digit3 14.0.0.0 14.0.1.0 14.0.2.0; Minus 13.3.1.0; Equal 13.3.2.0; Home ScrollLock; KeyQ 10.5.1.0; KeyW 10.5.0.0; Backslash LaunchCalculator; Delete LED_Mode; KeyA 10.37.0.0; KeyF 14.0.5.0; KeyH AI; KeyL LEDONOFF; PageUp Pause; KeyN 10.34.0.0; KeyM 10.35.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 35=fn: F1..F6 亮度减 亮度加 0.0.224.82 3.0.160.2 Search r_Fn; Backslash -; KeyN -; MetaLeft -
Air87_04 keys=84 id=5081 composed knobs=AudioVolumeDown,Powersave,AudioVolumeUp
base=Air87_01 @59 Fn; @65 ControlRight; @71 -; @78 Delete; @84 - Home End PageUp PageDown; @90 Powersave
fn 32: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Home 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ Insert; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space Powersave; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F1..F3 亮度减 亮度加 3.0.159.2; F5 呼出siri; F6 0.231.225.33; MetaLeft -
Air87_05 keys=87 id=5082 composed knobs=none
base=Air87_02 @102 - - -; @112 - -
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Home 13.8.3.0; Tab 13.5.1.2; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Delete 13.5.1.0; End 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F3..F7 0.0.224.82 0.0.226.44 0.224.81.0 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Air87_06 keys=67 id=5083 knobs=none
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA KeyZ MetaLeft
 @12 - Digit2 KeyW KeyS KeyX AltLeft
 @18 - Digit3 KeyE KeyD KeyC -
 @24 - Digit4 KeyR KeyF KeyV -
 @30 - Digit5 KeyT KeyG KeyB -
 @36 - Digit6 KeyY KeyH KeyN Space
 @42 - Digit7 KeyU KeyJ KeyM -
 @48 - Digit8 KeyI KeyK Comma -
 @54 - Digit9 KeyO KeyL Period AltRight
 @60 - Digit0 KeyP Semicolon Slash Fn
 @66 - Minus BracketLeft Quote ShiftRight ControlRight
 @72 - Equal BracketRight - - ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - - Delete PageUp PageDown ArrowRight
fn 44: Escape 13.1.3.1; Digit1..Equal 亮度减 亮度加 0.0.227.43 0.224.226.76 0.227.229.22 0.0.227.12 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LEDONOFF; Tab 10.16.1.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyI Insert; KeyP..Backslash PrintScreen Home End LED_Mode; Delete AudioVolumeMute; CapsLock 10.25.0.0; KeyF AI; KeyL 主页; Enter 13.5.1.0; PageUp AudioVolumeUp; ShiftLeft MIC; Comma..Slash 10.33.0.0 13.8.0.0 LaunchCalculator; ShiftRight 我的电脑; ArrowUp LEDBIRINC; PageDown AudioVolumeDown; ControlLeft ledMode1; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 43=fn: Digit3..Digit6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Air87_07 keys=83 id=5084 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Air87_01 @59 AltRight; @84 -; @90 AudioVolumeUp; @92 AudioVolumeMute
fn 42: Escape 13.1.3.1; F1..F12 F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backquote 13.1.3.13; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Digit0..Equal profile_loop AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 10.16.1.0; KeyI Insert; KeyP PrintScreen; Backslash LED_Mode; PageUp Home; CapsLock 10.17.0.0; KeyL 主页; Enter 13.5.1.0; PageDown End; ShiftLeft 14.3.0.0; KeyM 10.5.3.0; Slash LaunchCalculator; ShiftRight 我的电脑; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 42=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyF fn锁屏; MetaLeft -
Air87_08 keys=86 id=5085 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Air87_07 @78 Delete; @84 AudioVolumeMute Home; @92 -; @96 19.1.1.0 19.1.0.0
fn 38: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Delete 19.2.0.0; AudioVolumeMute 19.3.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 13.5.1.0; Home 13.8.0.0; KeyY PrintScreen; KeyU ScrollLock; Backslash LED_Mode; KeyH Pause; KeyJ Insert; Enter Powersave; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyN End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 呼出siri 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Air87_09 keys=86 id=5086 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Air87_08 @78 -; @85 Insert Delete PageUp PageDown
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 18.0.226.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace LED_Mode; Tab 10.8.0.0; KeyW 10.10.0.0; Backslash 13.5.1.0; Delete Powersave; Semicolon 13.8.1.1; Quote 13.8.1.2; Enter 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight AI; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3..F5 3.0.159.2 3.0.160.2 0.0.224.81; MetaLeft -
Air87_10 keys=90 id=5087 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
base=Air87_05 @100 AudioVolumeMute; @108 AudioVolumeDown AudioVolumeUp
fn 35: F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen 13.6.128.0; ScrollLock LED_Mode; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; Backspace Powersave; Insert 13.8.0.0; Home 13.5.1.0; PageUp Pause; KeyQ..KeyE 14.0.0.0 14.0.1.0 14.0.2.0; KeyP 14.0.5.0; Delete 13.9.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F1..F6 亮度减 亮度加 0.0.224.82 0.0.227.44 LEDBIRDEC LEDBIRINC; MetaLeft -
side effects=5 steady=FF0000,FF8000,FFFF00,00FF00,0000FF,00FFFF,FF00FF,FFFFFF
Air87_11 keys=86 id=5088 composed knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
base=Air87_08 @84 MediaPlayPause
fn 38=Air87_08:
mac 37=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 呼出siri 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Air87_12 keys=87 id=5089 composed caps=german knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
base=Air87_11 @10 IntlBackslash; @80 Enter IntlRo
fn 38=Air87_08: Enter Powersave; IntlRo LED_Mode
mac 37=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 呼出siri 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Air87_13 keys=84 id=5090 composed knobs=AudioVolumeUp,AudioVolumeMute,AudioVolumeDown
base=Air87_01 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @84 -; @91 AudioVolumeUp AudioVolumeDown; @108 25.2.1.0 25.2.2.0
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight Powersave; Backslash LED_Mode; PageUp 25.2.1.0; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; PageDown 25.2.2.0; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F3..F6 0.0.224.82 10.26.227.43 0.224.227.44 0.231.225.32; MetaLeft -
Air87_14 keys=93 id=5091 composed knobs=AudioVolumeUp,AudioVolumeMute,AudioVolumeDown
base=Air87_10 @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @72 F12; @78 -; @100 -; @110 AudioVolumeMute; @114 19.1.0.0 19.1.1.0 19.1.3.0
fn 37: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LEDONOFF; Insert 13.9.0.0; Home 13.9.1.2; PageUp 13.9.2.2; KeyQ..KeyR 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0; BracketLeft..Backslash 13.8.0.0 13.8.3.0 LED_Mode; Delete 13.9.3.0; End 13.9.1.1; PageDown 13.9.2.1; AudioVolumeMute 19.3.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Air87_15 keys=90 id=5092 composed knobs=AudioVolumeUp,Null,AudioVolumeDown
base=Air87_14 @76 ShiftRight; @82 -; @114 - - -
fn 36=Air87_14: Backspace Powersave; Home 13.9.5.0; PageUp 13.9.7.0; End 13.9.6.0; PageDown 13.9.8.0; AudioVolumeMute -
mac 35=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Air87_16 keys=92 id=5093 knobs=none
base=Air87_08 @78 Home; @84 Delete PageUp 1.0.240.0; @88 End; @90 1.0.247.249 1.0.247.7 1.0.246.249 1.0.246.7; @98 19.1.3.0 AudioVolumeDown AudioVolumeUp
fn 35: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; PageUp Powersave; KeyY..KeyO PrintScreen ScrollLock Pause Insert; 1.0.240.0 Volume_Brightness; PageDown 13.5.1.0; KeyZ profile_exchange; KeyX profile_exchange2; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Fn 13.3.1.0; ControlRight LEDBIRDEC; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3 0.0.224.82; F4 3.0.160.2; MetaLeft -
Air87_17 keys=88 id=5094 composed knobs=none
base=Air87_05 @71 MetaRight; @77 Fn; @100 AudioVolumeMute
fn 26=Air87_02: Home -
mac 25=fn: F3..F6 3.0.160.2 3.0.159.2 AI 0.227.225.33; MetaLeft -
side effects=6 steady=FF0000,00FF00,0000FF,FFFF00,FF00FF,00FFFF,FFFFFF
Air87_18 keys=84 id=3198 composed knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp shown=Maple80
base=Air87_01 @59 AltRight; @71 -; @78 Delete; @84 End Home; @91 AudioVolumeUp AudioVolumeDown
fn 38: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete ScrollLock; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; Backspace 13.6.128.0; Home PrintScreen; KeyQ..KeyE 14.0.0.0 14.0.1.0 14.0.2.0; KeyP 14.0.5.0; BracketRight Insert; Backslash LED_Mode; PageUp Pause; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 10.8.0.0; PageDown End; Comma 13.5.1.0; Period 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn:
side effects=6 readsOnly
Air87_19 keys=89 id=5095 composed knobs=none
base=Air87_05 @108 25.2.1.0 25.2.2.0
fn 28: F1..F12 亮度减 亮度加 0.0.227.43 0.0.226.43 Search 0.0.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Backslash LED_Mode; CapsLock 13.9.0.0; KeyA 13.9.3.0; Enter 13.5.1.0; KeyX LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 0.0.224.82 10.26.227.43 0.0.227.44 10.27.224.44; MetaLeft -
Air87_20 keys=67 id=5096 same=Air87_06
Air87_21 keys=90 id=5097 same=Air87_10
Air87_22 keys=92 id=5098 same=Air87_16
`;
