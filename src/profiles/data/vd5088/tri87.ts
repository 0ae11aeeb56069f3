/**
 * Holds twelve keyboard layouts in one exported string, all of them traced back to a single full
 * slot grid. Layouts differ mainly in where the right-hand modifiers, arrows and navigation keys
 * sit, so their base= lines are mostly moves within the higher slots, with extra slots appended
 * after 95 for some. The fn lists are mostly written out whole, because a moved key would
 * otherwise leave its old assignment behind. Changing the grid of the first record reaches every
 * other layout here wherever it has no edit of its own for that slot.
 */
export const profiles = `
all class=vd5088
Tri87_01 keys=87 id=4514 wireless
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
 @66 F11 Minus BracketLeft Quote Slash ContextMenu
 @72 F12 Equal BracketRight - ShiftRight ControlRight
 @78 PrintScreen Backspace Backslash Enter - ArrowLeft
 @84 ScrollLock Insert Delete - ArrowUp ArrowDown
 @90 Pause Home End PageUp PageDown ArrowRight
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Home 13.8.3.0; Tab AI; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Delete 13.5.1.0; End 13.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 29=fn:
Tri87_02 keys=87 id=4515 composed wireless
base=Tri87_01 @59 -; @65 AltRight; @71 Fn; @77 ContextMenu -; @83 ControlRight PrintScreen; @88 - ArrowLeft ScrollLock; @93 - ArrowUp ArrowDown Pause PageUp PageDown; @101 ArrowRight
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace 10.8.0.0; Insert LED_Mode; Home 13.5.1.0; PageUp Powersave; Delete 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F6 亮度减 亮度加 0.0.224.82 3.0.160.2 F5 F6; MetaLeft -
Tri87_03 keys=89 id=4516 composed wireless
base=Tri87_02 @10 IntlBackslash; @75 IntlRo
fn 30: F1..F12 亮度减 亮度加 Search 主页 邮件 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen 13.6.128.0; ScrollLock LED_Mode; Pause 13.5.1.0; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; Insert 13.8.3.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Enter 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.2.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.1.0
Tri87_04 keys=91 id=4517 composed wireless
base=Tri87_01 @23 NonConvert; @41 -; @47 Space; @53 Convert; @59 KanaMode; @65 AltRight; @71 Fn; @75 IntlRo R_IntlBackslash; @80 IntlYen; @82 ShiftRight; @87 PageUp; @93 PageDown -
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Home 13.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Delete Powersave; End 13.8.3.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp LED_Mode; PageDown 13.5.1.0; KeyZ 13.5.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space AI; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Tri87_05 keys=90 id=4518 composed wireless
base=Tri87_01 @82 ArrowLeft - Insert Delete ArrowUp ArrowDown ScrollLock -; @96 AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Delete Powersave; Home 13.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; ArrowUp LEDBIRINC; End 13.8.3.0; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowDown LEDBIRDEC; PageUp LED_Mode; ArrowLeft 13.3.1.0; PageDown 13.5.1.0; MetaLeft 10.3.0.0; Space AI; ArrowRight 13.3.2.0
mac 31=fn: F3..F7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Tri87_06 keys=90 id=4519 composed wireless
base=Tri87_01 @96 AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert Powersave; Delete 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Tri87_07 keys=94 id=4520 composed wireless
base=Tri87_06 @87 PageUp; @93 PageDown -; @99 10.24.0.1 10.24.0.2 10.24.0.3 OpenWebsiteDriver
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus LED_Mode; Equal 13.5.1.0; BracketRight 13.8.0.0; Delete 10.28.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX 10.26.0.0; ShiftRight 10.24.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn: F1..F6 亮度减 亮度加 0.224.82.0 3.0.159.2 F5 F6; MetaLeft -
Tri87_08 keys=94 id=4521 composed wireless
base=Tri87_01 @76 -; @82 ShiftRight; @87 PageDown; @94 -; @103 AudioVolumeMute AudioVolumeDown AudioVolumeUp LEDBIRDEC LEDBIRINC 13.3.1.0 13.3.2.0
fn 31: F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Minus 13.3.1.0; Equal 13.3.2.0; Backspace Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.6.0; KeyO ScrollLock; KeyP 14.0.5.0; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp Pause; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 30=fn: F1..F12 亮度减 亮度加 3.0.160.2 3.0.159.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri87_09 keys=87 id=4522 composed wireless
base=Tri87_01
fn 33=Tri87_01: ScrollLock Pause; Tab 10.4.0.0; KeyU 14.0.6.0; KeyA 10.5.1.0; KeyS 10.5.0.0
mac 32=fn: F3..F7 0.0.224.82 0.0.227.44 LEDBIRDEC LEDBIRINC MediaTrackPrevious; F9 MediaTrackNext; MetaLeft -
Tri87_10 keys=87 id=4523 composed wireless
base=Tri87_01 @76 -; @82 ShiftRight; @87 PageUp -; @93 PageDown ArrowUp
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.8.1.2; Equal 13.8.1.1; Backspace 10.8.0.0; Insert Powersave; Delete 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3..F6 3.0.159.2 3.0.160.2 - -; MetaLeft -
Tri87_11 keys=87 id=4524 same=Tri87_01
Tri87_12 keys=87 id=4525 same=Tri87_02
`;
