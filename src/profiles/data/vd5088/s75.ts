export const profiles = `
S75_A keys=82 id=4055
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
fn 33: Backquote 10.5.3.0; KeyI..KeyP PrintScreen ScrollLock Pause; KeyJ Insert; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; Delete Powersave; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; End 13.1.4.0; ArrowRight 13.3.2.0
mac 32=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
S75_B keys=82 id=4056
base=S75_A
fn 44: Backquote..Digit0 10.5.3.0 10.24.0.1 10.24.0.2 10.24.0.3 10.24.0.4 10.24.0.5 10.24.0.6 10.24.0.7 10.24.0.8 10.24.0.9 10.24.0.10; KeyI..KeyP PrintScreen ScrollLock Pause; KeyJ Insert; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; AltRight DS2; ControlRight LED_Mode; ArrowLeft 13.3.1.0; Delete Powersave; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; End 13.1.4.0; ArrowRight 13.3.2.0
mac 43=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
S75_C keys=82 id=4057
base=S75_A @78 Home; @84 profile_loop PageUp PageDown Delete -
fn 28: KeyY..KeyP PrintScreen ScrollLock Pause Insert End; KeyZ profile_exchange; KeyX profile_exchange2; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp LED_Mode; PageDown 13.5.1.0; Delete Powersave; ArrowRight 13.3.2.0
mac 27=fn: F3 0.0.224.82; F4 3.0.160.2; MetaLeft -
S75_D keys=82 id=4058
base=S75_A @78 Home; @84 profile_loop Delete PageUp PageDown -
fn 26: KeyY..KeyP PrintScreen ScrollLock Pause Insert End; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete LED_Mode; PageUp 13.5.1.0; PageDown Powersave; ArrowRight 13.3.2.0
mac 25=fn: F3 0.0.224.82; F4 3.0.160.2; MetaLeft -
S75_E keys=84 id=4059
base=S75_A @85 PageUp PageDown Home -; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 24: Minus 13.3.1.0; Equal 13.3.2.0; Backspace Powersave; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 23=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
S75_F keys=83 id=4060
base=S75_A @11 -; @17 MetaLeft; @23 AltLeft; @84 Insert; @86 PageUp PageDown End
fn 27: Backquote 13.6.128.0; Digit1 ledMode1; KeyQ 10.5.1.0; KeyW 10.5.0.0; Backslash..KeyA LED_Mode 13.8.0.0 13.8.3.0; Enter 13.5.1.0; KeyX Powersave; F1..F12 亮度减 亮度加 0.0.227.43 10.24.226.43 Search 10.25.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 0.0.224.82 10.24.227.43 0.0.227.44 10.25.224.44; MetaLeft -
S75_G keys=83 id=4061
base=S75_A @0 - Escape; @10 IntlBackslash; @59 -; @65 AltRight; @71 Fn; @78 -; @86 Delete; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 28: Digit1..Equal 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 10.4.0.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp 13.8.0.0; PageDown 13.8.3.0; ArrowRight 13.3.2.0
mac 27=fn: Digit3..Digit7 0.0.224.82 呼出siri 0.0.224.82 0.0.227.44 MediaTrackPrevious; Digit9 MediaTrackNext; MetaLeft -
S75_H keys=81 id=4062
base=S75_A @0 - Escape; @10 IntlBackslash; @59 -; @65 AltRight; @71 Fn; @75 IntlRo; @78 -; @86 Delete
fn 26: Digit1..Equal 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp End; ArrowRight 13.3.2.0
mac 37=fn: Digit3..Digit7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; Digit9 MediaTrackNext; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S75_I keys=81 id=4063
base=S75_H
fn 27: Digit1..Equal 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; Space 13.8.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp End; ArrowRight 13.3.2.0
mac 38=fn: Digit3..Digit7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; Digit9 MediaTrackNext; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S75_J keys=84 id=4064
base=S75_A @59 -; @65 AltRight; @71 Fn; @77 ControlRight; @82 - ArrowLeft PrintScreen; @87 - ArrowUp ArrowDown Pause PageUp PageDown; @95 ArrowRight
fn 32: Backspace..KeyR Powersave AI 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; End 13.9.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp 13.8.0.0; PageDown 13.8.3.0; ArrowRight 13.3.2.0
mac 32=fn: F3..F7 0.0.224.82 呼出siri 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext
S75_K keys=84 id=4065
base=S75_J
fn 32: Backspace..KeyR Powersave 13.8.6.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash..KeyS LED_Mode 10.2.0.0 10.5.0.0 10.5.1.0; Enter 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; End 13.8.5.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp 13.8.0.0; PageDown 13.8.3.0; ArrowRight 13.3.2.0
S75_L keys=84 id=4066
base=S75_A @59 -; @65 AltRight; @71 Fn; @78 PrintScreen; @84 Delete Insert PageUp PageDown -; @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 24: Minus LED_Mode; Equal 13.5.1.0; BracketRight 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 23=fn: F1..F4 亮度减 亮度加 0.224.82.0 3.0.160.2; MetaLeft -
side effects=6
S75_M keys=84 id=4067
base=S75_L
fn 23: Minus LED_Mode; Equal 13.5.1.0; BracketRight 13.8.0.0; KeyS 10.5.1.0; KeyX Powersave; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 23=fn: KeyA 10.5.0.0; F1..F4 亮度减 亮度加 0.224.82.0 3.0.160.2; MetaLeft -
side effects=6
S75_N keys=82 id=4068
base=S75_A @23 NonConvert; @29 Space; @41 -; @53 Convert; @59 KanaMode; @65 AI; @71 Fn; @75 IntlRo R_IntlBackslash; @79 IntlYen -; @85 Backspace - - ShiftRight
fn 21: Digit0..IntlYen PrintScreen ScrollLock Pause Insert; F1..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext DS2 10.3.0.0 LEDBIRDEC LEDBIRINC LEDONOFF; Escape 10.2.0.0; ArrowLeft Home; ArrowUp PageUp; ArrowDown PageDown; ArrowRight End
mac 21=fn:
S75_O keys=83 id=4069
base=S75_A @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @41 - F6; @47 Space F7; @54 F8; @59 - F9; @65 AltRight F10; @71 Fn F11; @78 F12; @85 Delete PageUp PageDown End; @90 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 24: Equal 13.5.1.0; Tab LEDONOFF; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete LED_Mode; PageUp 13.8.0.0; PageDown Insert; End Home; ArrowRight 13.3.2.0
mac 23=fn: F3..F6 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
S75_P keys=82 id=4253 same=S75_A
S75_Q keys=82 id=4254 same=S75_C
S75_R keys=84 id=4255 same=S75_E
S75_S keys=83 id=4256 same=S75_G
`;
