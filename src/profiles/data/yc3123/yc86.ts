/**
 * Keyboard profiles are held as one block of line-based text: a header, a slot layout, and fn and
 * mac tables that pair keys with actions. Only the first profile spells its layout out; the others
 * with a base= start from an earlier profile's slots and state what differs. Action tables chain
 * in the same way, since fn can start from another named table and mac starts from the fn table of
 * its own profile. An edit to a parent therefore reaches its descendants: changing a slot in
 * Yc86_06 can alter Yc86_07 to Yc86_12.
 */
export const profiles = `
all class=yc3123
Yc86_01 keys=87 id=4732 wireless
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
 @72 F12 Equal BracketRight - ShiftRight ContextMenu
 @78 - Backspace Backslash Enter - ControlRight
 @84 PrintScreen Insert Delete - - ArrowLeft
 @90 ScrollLock Home End - ArrowUp ArrowDown
 @96 Pause PageUp PageDown - - ArrowRight
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert Powersave; Delete 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc86_02 keys=87 id=4733 wireless
base=Yc86_01 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @72 F11; @78 F12
fn 32: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 LaunchCalculator Search; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace LEDONOFF; Insert 13.1.4.0; Home 13.1.5.0; PageUp 13.1.6.0; Backslash 13.5.1.0; Delete 13.1.7.0; End 13.1.8.0; PageDown 13.1.9.0; Enter 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc86_03 keys=87 id=4734 wireless
base=Yc86_02 @59 AltRight; @65 Fn; @71 ContextMenu; @76 - ControlRight; @82 ShiftRight ArrowLeft; @89 ArrowDown; @95 ArrowRight; @101 -
fn 35: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; Insert Powersave; Delete 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space AI; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Yc86_04 keys=87 id=4735 wireless
base=Yc86_01 @71 MetaRight; @77 Fn
fn 97=DS2: Escape 10.2.0.0; F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; @102 -; @108 -; @114 -; @120 -; @126 -; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.8.0.0; Equal 13.8.3.0; Backspace LEDONOFF; PageUp 13.8.5.0; @103 -; @109 -; @115 -; @121 -; @127 -; BracketLeft..Backslash 13.8.8.0 13.8.7.0 LED_Mode; Delete AI; PageDown 13.8.6.0; @104 -; @110 -; @116 -; @122 -; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; @105 -; @111 -; @117 -; @123 -; ShiftLeft -; ShiftRight -; ArrowUp LEDBIRINC; @106 -; @112 -; @118 -; @124 -; ControlLeft -; MetaLeft 10.3.0.0; AltLeft -; AltRight -; MetaRight 10.3.1.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; @107 -; @113 -; @119 -; @125 -
mac 95=fn: F1..F12 亮度减 亮度加 3.0.159.2 3.0.160.2 DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -; MetaRight -
Yc86_05 keys=87 id=4736 wireless
base=Yc86_02 @71 MetaRight; @75 Enter - Fn; @81 - ShiftRight
fn 29: F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; PrintScreen LED_Mode; ScrollLock 13.5.1.0; Pause LEDONOFF; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 14.0.5.0; Digit9..Equal 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Delete 10.2.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; MetaRight AI; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F1..F12 亮度加 亮度减 0.0.224.82 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc86_06 keys=86 id=4737 wireless
base=Yc86_01 @59 AltRight; @65 Fn; @71 ControlRight; @75 IntlRo; @77 ArrowLeft PrintScreen; @82 ArrowUp ArrowDown -; @87 PageUp PageDown ArrowRight - - -; @94 - - - - -; @101 - AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 45: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen ScrollLock; Backquote 10.35.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.8.1.2; Equal 13.8.1.1; Insert Powersave; Tab 10.5.3.0; KeyP Pause; Delete 13.1.3.1; AudioVolumeMute 19.3.0.0; Enter 13.8.0.0; PageUp Home; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; Space 10.34.0.0; AltRight 13.8.3.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 44=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc86_07 keys=86 id=4738 wireless
base=Yc86_06
fn 44=Yc86_06: AudioVolumeMute -
mac 43=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc86_08 keys=86 id=4739
base=Yc86_06
fn 39=Yc86_07: Digit1..Digit4 - - - -; AltLeft -
mac 38=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc86_09 keys=87 id=4740 wireless
base=Yc86_06 @75 -; @78 -; @102 - - -; @108 AudioVolumeUp AudioVolumeDown AudioVolumeMute; @114 LEDBIRINC LEDBIRDEC LED_Mode
fn 33: F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Insert 0.0.227.55; BracketLeft..Backslash Home End Powersave; Delete 0.227.225.22; Semicolon PrintScreen; Quote Pause; Period ScrollLock; Slash ContextMenu; ArrowUp LED_Mode; PageDown 13.5.0.0; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowDown 13.5.1.0; ArrowRight 13.3.2.0
mac 32=fn: F3 0.0.227.11; F4 3.0.160.2; Insert 0.227.224.44; Delete 0.227.225.33; MetaLeft -
Yc86_10 keys=87 id=4741 wireless
base=Yc86_06 @75 -; @78 Delete; @85 PrintScreen Home; @91 AudioVolumeDown 13.1.1.0 AudioVolumeMute AudioVolumeUp 13.1.2.0; @102 - - -
fn 35: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Insert; Minus 13.3.1.0; Equal 13.3.2.0; Backspace LEDONOFF; PrintScreen 13.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; BracketLeft..Backslash 13.8.2.1 13.8.2.2 19.2.0.0; Home End; Enter 19.1.3.0; PageUp 13.8.0.1; ShiftRight 13.5.1.0; ArrowUp 19.1.1.0; PageDown 13.8.0.2; MetaLeft 10.3.0.0; ArrowLeft 13.8.1.2; ArrowDown 19.1.0.0; ArrowRight 13.8.1.1
mac 34=fn: F3 0.0.224.82; F4 3.0.160.2; MetaLeft -
Yc86_11 keys=86 id=4742 wireless
base=Yc86_09 @23 10.5.3.0; @84 LED_Mode Home; @108 AudioVolumeDown AudioVolumeUp; @114 - - -
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; Home 19.2.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Delete LEDONOFF; KeyL 10.25.0.0; PageUp 13.5.1.0; ArrowUp LEDBIRINC; PageDown LED_Mode; MetaLeft 10.3.0.0; Space 13.6.128.0; ControlRight 13.6.64.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3 0.224.82.0; F4 3.0.160.2; MetaLeft -
Yc86_12 keys=86 id=4743 wireless
base=Yc86_09 @59 -; @65 AltRight; @71 Fn; @85 Delete Insert; @108 AudioVolumeDown AudioVolumeUp; @114 23.1.2.0 23.1.1.0 23.2.0.0
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Minus 13.8.1.2; Equal 13.8.1.1; Backspace 10.8.0.0; Delete 13.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash 23.0.0.0; Insert LEDONOFF; KeyA 10.5.0.0; PageUp LED_Mode; KeyM 10.5.1.0; ArrowUp LEDBIRINC; PageDown 13.5.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F3..F6 3.0.159.2 AI DS2 DS2; MetaLeft -
Yc86_13 keys=86 id=4744 wireless
base=Yc86_03 @71 ControlRight; @75 IntlRo ShiftRight ArrowLeft; @82 ArrowUp ArrowDown -; @87 PageUp PageDown ArrowRight AudioVolumeDown AudioVolumeMute AI AudioVolumeUp - - - - -
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace LEDONOFF; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 29=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC
Yc86_14 keys=87 id=4745 same=Yc86_01
`;
