/**
 * Describes a larger family of layouts that place volume, lighting or dotted-code entries beyond
 * the main keys, as text in one string. Tri75K_01 holds the only full grid, and the rest derive
 * from it. Two blocks act as further hubs: Tri75K_02 leads to Tri75K_12, Tri75K_14 and the blocks
 * after them, and Tri75K_05 leads to Tri75K_07, Tri75K_10 and theirs. Counts and slot numbers are
 * tied together along these chains, so an edit near the top has to be followed down through its
 * descendants.
 */
export const profiles = `
all class=vd5088
Tri75K_01 keys=88 id=4559 wireless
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
 @84 - Home End PageUp PageDown ArrowRight
 @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
 @96 LEDBIRDEC LEDBIRINC LED_Mode - - -
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace Powersave; Home LED_Mode; End 13.5.1.0; KeyA 10.5.0.0; KeyS ScrollLock; PageUp 13.5.0.0; KeyM 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75K_02 keys=90 id=4560 composed wireless
base=Tri75K_01 @10 IntlBackslash; @75 IntlRo; @85 Insert
fn 31=Tri75K_01:
mac 30=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75K_03 keys=92 id=4561 wireless
base=Tri75K_01 @23 NonConvert; @59 Convert; @65 KanaMode; @71 Fn; @75 IntlRo R_IntlBackslash ControlRight; @79 IntlYen - - ShiftRight ArrowLeft; @85 Backspace - Enter ArrowUp ArrowDown - Home End PageUp PageDown ArrowRight AudioVolumeDown AudioVolumeUp AudioVolumeMute; @102 LEDBIRDEC LEDBIRINC LED_Mode
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace Powersave; Home LED_Mode; End 13.5.1.0; KeyA 10.5.0.0; KeyS ScrollLock; PageUp 13.5.0.0; KeyM 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75K_04 keys=92 id=4562 wireless
base=Tri75K_02 @10 KeyZ; @16 KeyX; @22 KeyC NonConvert; @28 KeyV; @34 KeyB; @40 KeyN -; @46 KeyM Space; @52 Comma Convert; @58 Period KanaMode; @64 Slash; @70 R_IntlBackslash; @79 IntlYen Enter -; @84 Home Backspace
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Home LED_Mode; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace Powersave; End 13.5.1.0; KeyA 10.5.0.0; KeyS ScrollLock; PageUp 13.5.0.0; KeyM 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.4.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75K_05 keys=88 id=4563 composed wireless
base=Tri75K_01 @86 PageUp PageDown End
fn 35: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Tab LED_Mode; KeyY..KeyP ScrollLock Pause Insert Home PrintScreen; Backslash Powersave; KeyZ..KeyV profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; ArrowUp 13.3.2.0; MetaLeft 10.3.0.0; ControlRight 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown 13.3.1.0; ArrowRight 13.5.1.0
mac 34=fn: F3 3.0.159.2; F4 3.0.160.2; KeyY..KeyP DS2 DS2 DS2 DS2 DS2; MetaLeft -
Tri75K_06 keys=86 id=4564 composed wireless
base=Tri75K_01 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12; @85 Delete; @90 AudioVolumeUp AudioVolumeDown; @98 -
fn 26: F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Minus 13.3.1.0; Equal 13.3.2.0; Delete LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; PageDown 13.5.0.0; MetaLeft 10.3.0.0; Space 10.2.0.0
mac 25=fn: F3 0.0.224.82; F4 3.0.160.2; MetaLeft -
Tri75K_07 keys=86 id=4565 composed wireless
base=Tri75K_05 @71 -; @78 -; @85 Delete; @88 -; @90 - AudioVolumeMute AudioVolumeDown AudioVolumeUp LEDBIRINC LEDBIRDEC 13.3.1.0 13.3.2.0 -
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Delete 13.5.1.0; Tab 10.4.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; PageUp Home; PageDown End; KeyN fn锁屏; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Tri75K_08 keys=87 id=4566 composed wireless
base=Tri75K_07 @59 -; @65 AltRight; @71 Fn; @88 End
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Delete PrintScreen; Tab 10.4.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU 14.0.6.0; Backslash LED_Mode; PageUp Insert; Enter 13.5.1.0; PageDown Home; ArrowUp LEDBIRINC; End ScrollLock; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Tri75K_09 keys=89 id=4567 composed wireless
base=Tri75K_07 @71 ControlRight; @84 Delete Home End PageUp PageDown; @92 AudioVolumeUp AudioVolumeDown
fn 33: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 10.33.0.0; Digit1..Digit4 profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; KeyA..KeyG 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F1..F6 亮度减 亮度加 0.0.224.82 呼出siri 0.0.1.0 0.0.1.0
Tri75K_10 keys=86 id=4568 composed wireless
base=Tri75K_05 @59 -; @88 -; @96 19.3.1.0 19.3.2.0 19.3.3.0
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight Powersave; Backslash LED_Mode; PageUp Insert; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; PageDown End; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F3 0.0.224.82; F5 0.224.227.44; F6 0.227.225.32; MetaLeft -
Tri75K_11 keys=86 id=4569 composed wireless
base=Tri75K_10 @59 AltRight; @71 -; @92 MediaPlayPause; @96 19.3.2.0 19.3.1.0
fn 35: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Delete 19.2.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 13.5.1.0; KeyY PrintScreen; KeyU ScrollLock; Backslash LED_Mode; KeyH Pause; KeyJ Insert; Enter Powersave; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; KeyN End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 呼出siri 0.0.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75K_12 keys=88 id=4570 composed wireless
base=Tri75K_02 @59 -; @78 -; @86 Delete; @90 19.3.1.0 19.3.2.0 19.3.3.0; @96 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; @78 ScrollLock; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight Powersave; IntlRo LED_Mode; Enter 13.5.1.0; PageUp Home; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F3..F6 0.0.224.82 10.24.227.43 0.224.227.44 0.231.225.32; MetaLeft -
Tri75K_13 keys=90 id=4571 composed wireless
base=Tri75K_10 @59 AltRight; @71 ContextMenu; @76 - ControlRight -; @82 ShiftRight ArrowLeft; @85 Insert Delete; @88 ArrowUp ArrowDown - Home End PageUp; @95 ArrowRight; @102 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 37: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert 13.8.0.0; Delete Powersave; End 13.1.3.1; KeyA 13.8.3.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn: F3..F6 0.0.224.82 3.0.160.2 F5 F6; MetaLeft -
Tri75K_14 keys=87 id=4572 composed wireless
base=Tri75K_12 @10 -; @59 AltRight; @75 -; @90 - - -; @102 19.3.1.0 19.3.2.0 19.3.3.0
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 10.33.226.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; @78 ScrollLock; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight Powersave; Backslash LED_Mode; Delete 13.5.1.0; PageUp 13.8.1.1; ArrowUp LEDBIRINC; PageDown 13.8.1.2; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F3..F6 0.0.224.82 10.33.227.43 0.224.227.44 0.231.225.33; MetaLeft -
Tri75K_15 keys=89 id=4573 composed wireless
base=Tri75K_14 @10 IntlBackslash; @80 Enter IntlRo; @84 Insert Home; @102 19.3.2.0 19.3.1.0
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 10.25.226.43 Search 10.26.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; CapsLock 13.8.0.0; Quote Powersave; IntlRo LED_Mode; PageUp 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 0.0.224.82 10.25.227.43 0.0.227.44 10.26.224.44; MetaLeft -
Tri75K_16 keys=83 id=4574 composed wireless
base=Tri75K_07 @71 ControlRight; @91 - - - - - - -; @108 19.3.1.0 19.3.2.0 19.3.3.0
fn 25: Escape 10.2.0.0; F12 18.1.227.7; Digit1..Minus profile_exchange2 profile_exchange3 profile_exchange4 profile_exchange5 8.0.4.5 profile_exchange 14.0.5.0 14.0.0.0 14.0.1.0 14.0.2.0 10.8.0.0; KeyZ..KeyB 19.2.0.0 LEDONOFF 19.5.0.0 19.4.0.0 OpenWebsiteDriver; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.10.0.0; AltRight 音量<->键盘亮度; ArrowLeft 13.1.2.0; ArrowDown LEDBIRDEC; ArrowRight 13.1.1.0
mac 36=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
Tri75K_17 keys=87 id=4575 composed wireless
base=Tri75K_11 @71 ControlRight; @96 19.1.0.0 19.1.1.0 19.1.3.0
fn 38=Tri75K_11: Home AI; MediaPlayPause 19.3.0.0; 19.1.3.0 19.3.0.0; ArrowLeft 13.3.2.0; ArrowRight 13.3.1.0
mac 37=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 呼出siri 0.227.225.32 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75K_18 keys=87 id=4576 composed wireless
base=Tri75K_17
fn 38=Tri75K_17:
mac 37=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 呼出siri 0.227.225.32 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri75K_19 keys=93 id=4577 composed wireless
base=Tri75K_14 @47 AltRight; @53 Fn; @59 ControlRight; @65 ArrowLeft; @71 ArrowDown; @77 ArrowRight Home; @83 - Delete PageUp - PageDown End -; @96 1.0.247.249 1.0.247.7 1.0.246.249 1.0.246.7 1.0.240.0 19.3.3.0 AudioVolumeDown AudioVolumeUp Volume_Brightness 19.3.2.0 19.3.1.0
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; PageUp Powersave; KeyY..KeyO PrintScreen ScrollLock Pause Insert; Backslash LED_Mode; CapsLock AI; Enter 13.5.1.0; KeyZ profile_exchange; KeyX profile_exchange; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F3 0.0.224.82; F4 3.0.160.2; MetaLeft -
Tri75K_20 keys=88 id=4578 same=Tri75K_01
Tri75K_21 keys=86 id=4579 same=Tri75K_10
`;
