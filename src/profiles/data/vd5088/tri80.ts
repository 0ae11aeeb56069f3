/**
 * Supplies seventeen keyboard layouts as a single text constant, to be read by other code. One
 * full slot grid comes first, and the other layouts are reached from it by chains of base= edits,
 * some of them several records long, or by a same= copy. Function-layer assignments are written
 * out afresh or patched from another record's fn list, and the mac list then starts from the fn
 * list of its own record. References point backwards to records that stand earlier in the string,
 * and the stated totals let a maintainer check each step by hand.
 */
export const profiles = `
all class=vd5088
Tri80_01 keys=84 id=4534 wireless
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
 @78 PrintScreen Backspace Backslash Enter ArrowUp ArrowDown
 @84 Delete Insert PageUp PageDown - ArrowRight
 @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
fn 29: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus LED_Mode; Equal 13.5.1.0; BracketRight 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyX Powersave; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn: F1..F4 亮度减 亮度加 0.224.82.0 3.0.160.2; MetaLeft -
side effects=6
Tri80_02 keys=84 id=4535 wireless
base=Tri80_01
fn 29=Tri80_01:
mac 28=fn: F1..F6 亮度减 亮度加 0.224.82.0 3.0.160.2 DS2 DS2; MetaLeft -
side effects=6
Tri80_03 keys=84 id=4536 wireless
base=Tri80_01
fn 28=Tri80_01: KeyA -
mac 28=fn:
side effects=6
Tri80_04 keys=84 id=4537 composed wireless
base=Tri80_01 @84 Insert Delete
fn 29=Tri80_01: Escape -; Delete 10.33.0.0; KeyX LEDONOFF
mac 28=fn: F1..F6 亮度减 亮度加 0.224.82.0 3.0.160.2 DS2 DS2; MetaLeft -
Tri80_05 keys=81 id=4538 composed wireless
base=Tri80_04 @90 - - -
fn 29=Tri80_04: KeyX Powersave
mac 28=fn: F1..F6 亮度减 亮度加 0.224.82.0 3.0.160.2 F5 F6; MetaLeft -
Tri80_06 keys=84 id=4539 composed wireless
base=Tri80_01 @76 - ControlRight Delete; @82 ShiftRight ArrowLeft PrintScreen Home End - ArrowUp ArrowDown Pause PageUp PageDown; @95 ArrowRight
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 我的电脑 Search 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.8.0.0; Backspace LED_Mode; Home Powersave; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 10.8.0.0; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; ShiftRight AI; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F3..F6 3.0.159.2 3.0.160.2 呼出siri 0.231.225.33; MetaLeft -
Tri80_07 keys=84 id=4540 composed wireless
base=Tri80_06 @11 -; @17 MetaLeft; @23 AltLeft; @76 ShiftRight; @82 -
fn 29=Tri80_06: KeyZ..KeyC - - -; @82 -; @11 -; MetaLeft 10.3.0.0
Tri80_08 keys=86 id=4541 composed wireless
base=Tri80_06 @59 AltRight; @65 Fn; @71 ControlRight; @76 ShiftRight -; @82 -; @90 PageDown ScrollLock PageUp ArrowRight; @95 - AudioVolumeDown AudioVolumeUp
fn 32: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp MediaPlayPause MediaTrackNext MediaTrackPrevious MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 13.5.1.0; Home AI; KeyY PrintScreen; KeyU ScrollLock; Backslash LED_Mode; KeyH Pause; KeyJ Insert; Enter Powersave; ArrowRight 13.3.1.0; KeyN End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.2.0; ArrowDown LEDBIRDEC
mac 31=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 呼出siri 0.227.225.32 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri80_09 keys=88 id=4542 composed wireless
base=Tri80_06 @23 NonConvert; @59 Convert; @65 KanaMode; @76 R_IntlBackslash; @80 Enter IntlRo; @87 IntlYen
fn 34=Tri80_06: Enter 10.8.0.0; IntlRo 13.5.1.0; KeyV profile_exchange4; ShiftRight 10.24.1.0
mac 33=fn: F3..F6 3.0.159.2 3.0.160.2 呼出siri 0.231.225.33; MetaLeft -
Tri80_10 keys=84 id=4543 composed wireless
base=Tri80_05 @53 AltRight; @59 Fn; @65 ControlRight; @71 ArrowLeft; @77 ArrowDown Insert; @83 ArrowRight Home; @86 End PageUp PageDown PrintScreen
fn 37: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 Search LaunchCalculator 0.0.227.12 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert 13.6.6.0; Home 13.5.1.0; Digit9..Equal 13.8.1.0 13.8.2.0 13.8.3.0 13.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyO 10.5.0.0; KeyP 10.5.1.0; End 13.8.5.0; KeyZ..KeyB profile_exchange profile_exchange2 Powersave profile_exchange3 10.8.0.0; KeyM 13.6.255.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn: F3..F6 0.0.224.82 0.0.227.44 呼出siri 0.231.225.33
Tri80_11 keys=84 id=4544 composed wireless
base=Tri80_05 @53 Delete; @59 AltRight; @65 Fn; @71 ControlRight; @85 Home End PageUp PageDown
fn 34: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; Backspace 10.8.0.0; Home 13.6.128.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; End LED_Mode; Enter Powersave; KeyC..KeyN profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Delete 13.5.1.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F12 0.0.224.82 0.0.227.44 0.231.225.33 呼出siri MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
Tri80_12 keys=84 id=4545 composed wireless
base=Tri80_11 @53 -; @75 Enter; @81 PageUp; @84 Pause; @87 Delete
fn 29: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaTrackNext MediaPlayPause Stop 邮件 主页 我的电脑 LaunchCalculator; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 13.5.1.0; Home LED_Mode; End 13.5.0.0; Enter Powersave; Delete ledMode1; ArrowUp LEDBIRINC; ControlLeft 13.6.128.0; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
light COMMONCOLOR=FF0000,00FF00,0000FF,00FFFF,FF8000,FFFF00,FF00FF,FFFFFF
Tri80_13 keys=87 id=4546 composed wireless
base=Tri80_01 @10 IntlBackslash; @53 AltRight; @59 Fn; @65 ContextMenu; @71 ControlRight; @75 IntlRo; @80 Enter Delete; @84 - PageUp Home; @90 AudioVolumeUp AudioVolumeDown
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; PageUp Powersave; KeyY..KeyO ScrollLock Pause Insert End; Home 13.5.1.0; IntlRo LED_Mode; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3..F6 3.0.160.2 3.0.159.2 F5 F6; MetaLeft AltLeft
Tri80_14 keys=89 id=4547 composed wireless
base=Tri80_01 @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @59 AltRight; @65 Fn; @71 ControlRight; @78 Delete; @84 PrintScreen Home; @96 19.3.1.0 19.3.2.0 19.3.3.0
fn 33: F1..F12 亮度减 亮度加 0.0.227.43 0.0.226.43 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 10.8.0.0; Backspace 10.2.0.0; Tab LED_Mode; KeyQ..KeyP 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 ScrollLock Pause Insert PrintScreen End; Backslash Powersave; AudioVolumeMute 19.2.0.0; PageDown 19.2.0.0; ArrowUp 13.3.2.0; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowDown 13.3.1.0; ArrowRight 13.5.1.0
mac 32=fn: F3 3.0.159.2; F4 3.0.160.2; MetaLeft -
Tri80_15 keys=88 id=4548 composed wireless
base=Tri80_14 @75 IntlRo; @78 PrintScreen; @80 -; @84 - Delete; @96 19.3.2.0 19.3.1.0
fn 33=Tri80_14: F4 WIN_E; KeyO Home; AudioVolumeMute -; IntlRo Powersave
mac 32=fn: F3 3.0.159.2; F4 3.0.160.2; KeyY..KeyP DS2 DS2 DS2 DS2 DS2; MetaLeft -
Tri80_16 keys=84 id=4549 same=Tri80_01
Tri80_17 keys=84 id=4550 same=Tri80_06
`;
