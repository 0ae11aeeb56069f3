export const profiles = `
S87_A keys=88 id=4093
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
 @84 - Insert End PageUp PageDown ArrowRight
 @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
 @96 LEDBIRDEC LEDBIRINC LED_Mode - - -
fn 26: Backspace Powersave; KeyA 10.5.0.0; KeyS ScrollLock; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert LED_Mode; End 13.5.1.0; PageUp 13.5.0.0; ArrowRight 13.3.2.0
mac 23=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S87_B keys=88 id=4094
base=S87_A
fn 27: Minus 13.3.1.0; Equal 13.3.2.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS ScrollLock; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Powersave; PageDown profile_loop; ArrowRight 13.5.1.0
mac 26=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S87_C keys=89 id=4095
base=S87_A @47 Space; @85 Home
fn 28: Minus 13.3.1.0; Equal 13.3.2.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS ScrollLock; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; Space#1 10.4.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Powersave; PageDown profile_loop; ArrowRight 13.5.1.0
mac 27=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S87_D keys=91 id=4096
base=S87_A @10 KeyZ; @16 KeyX; @22 KeyC NonConvert; @28 KeyV; @34 KeyB; @40 KeyN; @46 KeyM; @52 Comma Convert; @58 Period KanaMode; @64 Slash; @70 R_IntlBackslash; @75 IntlRo; @79 IntlYen Enter -; @84 Home Backspace; @90 AudioVolumeUp AudioVolumeDown; @93 LEDBIRINC LEDBIRDEC; @96 - - -
fn 28: Minus 13.3.1.0; Equal 13.3.2.0; Backspace Powersave; KeyA 10.5.0.0; KeyS ScrollLock; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home LED_Mode; End 13.5.1.0; PageUp 13.5.0.0; ArrowRight 13.3.2.0
mac 27=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S87_E keys=91 id=4097
base=S87_D
fn 26: Backspace Powersave; KeyA 10.5.0.0; KeyS ScrollLock; KeyM 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home LED_Mode; End 13.5.1.0; PageUp 13.5.0.0; ArrowRight 13.3.2.0
mac 25=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 0.0.1.0 0.0.1.0 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
S87_F keys=91 id=4098
base=S87_A @10 IntlBackslash; @75 IntlRo; @78 -; @80 -; @84 Delete Home; @92 -; @96 F19 F20 F21 F22 R_IntlBackslash F23
fn 23: KeyA 10.5.1.0; KeyS 10.5.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home 13.5.1.0; End LED_Mode; PageUp Powersave; ArrowRight 13.3.2.0
mac 22=fn: F3..F6 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
S87_G keys=90 id=4099
base=S87_A @10 IntlBackslash; @75 IntlRo; @84 AudioVolumeMute; @90 AudioVolumeUp AudioVolumeDown LEDONOFF LEDBIRINC LEDBIRDEC; @96 - - -
fn 26: Backspace LEDONOFF; KeyI ScrollLock; KeyA 10.5.0.0; KeyS 10.5.1.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space 10.4.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert LED_Mode; End 13.5.1.0; PageUp 13.5.0.0; ArrowRight 13.3.2.0
S87_H keys=88 id=4100
base=S87_A @59 -; @65 AltRight; @71 Fn; @77 ControlRight PrintScreen; @82 - ArrowLeft; @86 Delete - ArrowUp ArrowDown - PageUp PageDown; @95 ArrowRight AudioVolumeUp AudioVolumeDown AudioVolumeMute; @102 19.3.1.0 19.3.2.0 19.3.3.0
fn 35: Backquote MIC; Tab 10.5.3.0; KeyP Pause; KeyK..Quote ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight LED_Mode; PrintScreen ScrollLock; ArrowLeft 13.3.1.0; Insert Powersave; Delete 13.1.3.1; @87 End; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; PageUp Home; PageDown End; ArrowRight 13.3.2.0
mac 34=fn: F3..F6 0.0.224.82 3.0.160.2 F5 F6; MetaLeft -
S87_I keys=88 id=4101
base=S87_A @71 ContextMenu; @77 ControlRight LaunchCalculator; @82 - ArrowLeft PrintScreen Pause Insert Delete ArrowUp ArrowDown ScrollLock Home End PageUp PageDown ArrowRight - - -
fn 23: Equal 13.5.1.0; Tab Powersave; KeyA 10.5.3.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; PrintScreen LED_Mode; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ScrollLock 13.8.0.0; ArrowRight 13.3.2.0
mac 23=fn: F3..F6 0.224.82.0 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft AltLeft
S87_J keys=88 id=4102
base=S87_A @11 -; @17 MetaLeft; @23 AltLeft; @59 -; @65 AltRight; @71 Fn; @77 ContextMenu F13; @82 - ControlRight PrintScreen; @86 Delete - - ArrowLeft ScrollLock Home End; @94 ArrowUp ArrowDown Pause PageUp PageDown; @101 ArrowRight
fn 23: KeyA 10.5.1.0; KeyS 10.5.0.0; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 Search 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; Insert LED_Mode; Delete 13.5.1.0; ArrowLeft 13.3.1.0; End 13.8.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
S87_K keys=93 id=4103
base=S87_A @71 ContextMenu; @77 ControlRight PrintScreen; @82 - ArrowLeft ScrollLock; @86 Delete; @88 ArrowUp ArrowDown Pause Home End PageDown; @95 ArrowRight 19.3.1.0 19.3.2.0 19.3.3.0; @102 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 26: Backslash..KeyA LED_Mode 13.9.0.0 13.9.3.0; Enter 13.5.1.0; KeyX Powersave; F1..F12 亮度减 亮度加 0.0.227.43 10.25.226.43 Search 0.0.227.44 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; Insert 19.2.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home OpenWebsiteDriver; End 10.27.0.0; ArrowRight 13.3.2.0
mac 25=fn: F3..F6 0.0.224.82 10.25.227.43 0.0.227.44 10.26.224.44; MetaLeft -
S87_L keys=90 id=4104
base=S87_A @71 ContextMenu; @77 ControlRight Pause; @83 ArrowLeft PageUp PrintScreen Insert Delete - ArrowDown PageDown ScrollLock Home End; @95 ArrowRight - - -; @102 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 30: BracketRight Powersave; Backslash LED_Mode; KeyA 10.5.1.0; KeyS 10.5.0.0; Enter 13.5.1.0; KeyZ..KeyV 13.8.1.0 13.8.2.0 13.8.0.0 13.8.3.0; F1..F12 亮度减 亮度加 WIN_D 10.24.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape 10.2.0.0; MetaLeft 10.3.0.0; ControlRight 13.3.1.0; ArrowUp LEDBIRINC; ArrowLeft 13.3.1.0; Insert PrintScreen; Delete End; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn: F3 0.0.224.82; F5 0.227.224.44; F6 0.227.225.32; MetaLeft -
`;
