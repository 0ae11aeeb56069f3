/**
 * Lists 17 keyboard layouts of class yc3123 as text, again with slot-numbered base grids and fn
 * and mac layers that record differences. Yc108_01 and Yc108_05 are the two complete grids;
 * Yc108_02, 03, 04, 08 and 09 descend from the first and the rest from the second. Some entries
 * add a light line with their own colour list. Yc108_11 is itself the source of five later
 * layouts, so a change there spreads to Yc108_12 through Yc108_16.
 */
export const profiles = `
all class=yc3123
Yc108_01 keys=108 id=4763 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - MetaLeft
 @12 F1 Digit2 KeyW KeyS KeyZ AltLeft
 @18 F2 Digit3 KeyE KeyD KeyX -
 @24 F3 Digit4 KeyR KeyF KeyC -
 @30 F4 Digit5 KeyT KeyG KeyV -
 @36 F5 Digit6 KeyY KeyH KeyB Space
 @42 F6 Digit7 KeyU KeyJ KeyN -
 @48 F7 Digit8 KeyI KeyK KeyM -
 @54 F8 Digit9 KeyO KeyL Comma -
 @60 F9 Digit0 KeyP Semicolon Period AltRight
 @66 F10 Minus BracketLeft Quote Slash MetaRight
 @72 F11 Equal BracketRight - - Fn
 @78 F12 Backspace Backslash Enter ShiftRight ControlRight
 @84 PrintScreen Insert Delete Numpad4 - ArrowLeft
 @90 ScrollLock Home End Numpad5 ArrowUp ArrowDown
 @96 Pause PageUp PageDown Numpad6 - ArrowRight
 @102 AudioVolumeMute NumLock NumpadMultiply Numpad7 Numpad1 Numpad0
 @108 AudioVolumeDown NumpadDivide NumpadSubtract Numpad8 Numpad2 NumpadDecimal
 @114 AudioVolumeUp LaunchCalculator NumpadAdd Numpad9 Numpad3 NumpadEnter
fn 118=DS2: F9..F12 MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; PrintScreen LED_Mode; ScrollLock 13.5.1.0; Pause LEDONOFF; @126 -; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 14.0.5.0; Digit9..Equal 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace 10.8.0.0; @127 -; Delete 10.2.0.0; Enter -; ShiftLeft -; ShiftRight -; ArrowUp LEDBIRINC; ControlLeft -; MetaLeft 10.3.0.0; AltLeft -; AltRight -; MetaRight AI; Fn -; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0; NumpadEnter -
mac 117=fn: F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc108_02 keys=108 id=4764 wireless
base=Yc108_01
fn 118=Yc108_01:
mac 117=fn: F1..F12 亮度加 亮度减 0.0.224.82 3.0.160.2 F5 F6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Yc108_03 keys=108 id=4765 wireless
base=Yc108_01 @102 LaunchCalculator; @108 AudioVolumeMute; @114 AudioVolumeDown AudioVolumeUp
fn 40: F1..F12 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Minus 13.3.1.0; Equal 13.3.2.0; Insert 13.1.4.0; Home 13.1.5.0; PageUp 13.1.6.0; KeyW..KeyU 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backslash 13.5.1.0; Delete 13.1.7.0; End 13.1.8.0; PageDown 13.1.9.0; KeyL LEDONOFF; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; AltRight AltRight; ControlRight 10.2.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 39=fn: F1..F6 亮度减 亮度加 3.0.159.2 0.0.227.44 F5 F6; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FF5500,7700FF,FFFF00,FFFFFF
Yc108_04 keys=105 id=4766
base=Yc108_01 @59 AltRight; @71 Fn; @77 ContextMenu; @87 -; @93 -; @99 -; @102 NumpadSubtract; @104 Numpad7 Numpad4; @107 - NumpadAdd; @110 Numpad8 Numpad5; @113 Numpad0 NumpadEnter NumpadMultiply Numpad9 Numpad6; @119 NumpadDecimal
fn 22: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert LED_Mode; Home 13.5.1.0; ShiftRight LEDBIRINC; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LEDBIRDEC; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 22=fn: F3..F6 0.224.82.0 3.0.160.2 亮度减 亮度加; KeyF fn锁屏; MetaLeft -
Yc108_05 keys=111 id=4767 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA - MetaLeft
 @12 F2 Digit2 KeyW KeyS KeyZ AltLeft
 @18 F3 Digit3 KeyE KeyD KeyX -
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN -
 @48 F8 Digit8 KeyI KeyK KeyM AltRight
 @54 F9 Digit9 KeyO KeyL Comma Fn
 @60 F10 Digit0 KeyP Semicolon Period r_Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 PrintScreen Backspace Backslash Enter ArrowUp ArrowDown
 @84 ScrollLock Insert Delete Home End ArrowRight
 @90 Pause PageUp PageDown Numpad4 Numpad1 Numpad0
 @96 ledMode1 NumLock Numpad7 Numpad5 Numpad2 NumpadDecimal
 @102 ledMode2 NumpadDivide Numpad8 Numpad6 Numpad3 NumpadEnter
 @108 - NumpadMultiply Numpad9 NumpadSubtract NumpadAdd -
 @114 13.6.128.0 - - - - -
 @120 AudioVolumeUp AudioVolumeDown AudioVolumeMute - - -
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; ledMode1 13.6.2.0; ledMode2 13.6.3.0; Backquote 10.35.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Insert Powersave; Tab 10.5.1.0; Delete 13.1.3.1; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc108_06 keys=111 id=4768
base=Yc108_05
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; ledMode1 ledMode1; ledMode2 ledMode2; Backquote 10.35.0.0; Insert LEDONOFF; Tab 10.5.1.0; Delete 13.1.3.1; Enter 10.34.0.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc108_07 keys=108 id=4769 wireless
base=Yc108_05 @10 IntlBackslash; @80 -; @96 -; @102 -; @114 -
fn 36: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; @114 13.6.128.0; Backquote 10.35.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Insert Powersave; Tab 10.5.1.0; Delete 13.1.3.1; AudioVolumeMute 19.3.0.0; KeyK..Semicolon ledMode1 ledMode2 13.6.2.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 35=fn: F3..F6 3.0.159.2 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Yc108_08 keys=108 id=4770 wireless
base=Yc108_04 @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @59 - F10; @66 F11; @72 F12; @75 IntlRo; @78 PrintScreen; @84 ScrollLock; @90 Pause; @96 -; @99 Numpad4 Numpad1; @102 -; @105 Numpad5 Numpad2 Numpad0 -; @111 Numpad6 Numpad3 NumpadDecimal -; @117 NumpadSubtract NumpadAdd NumpadEnter AudioVolumeUp AudioVolumeDown AudioVolumeMute
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 Search 0.0.227.11 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit3 14.0.0.0 14.0.1.0 14.0.5.0; Backspace 10.8.0.0; KeyQ 10.11.0.0; Backslash LED_Mode; Delete LEDONOFF; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; KeyZ..KeyC ledMode1 ledMode2 13.6.2.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; @59 13.6.128.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F3 0.0.224.82; F5 呼出siri; F6 0.227.225.33; KeyF fn锁屏; MetaLeft -
Yc108_09 keys=111 id=4771 wireless
base=Yc108_04 @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @59 - F10; @66 F11; @71 MetaRight F12; @77 Fn AI; @84 0.0.224.19; @104 Numpad1; @106 Numpad7; @110 Numpad2; @112 Numpad8; @116 Numpad3; @118 Numpad9; @120 AudioVolumeDown AudioVolumeUp LEDBIRDEC LEDBIRINC ArrowLeft ArrowRight
fn 20: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 0.0.227.5 LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; MetaLeft 10.3.0.0; Space LEDONOFF; @59 13.6.128.0
mac 19=fn: F3 3.0.159.2; F4 3.0.160.2; MetaLeft -
Yc108_10 keys=110 id=4772 wireless
base=Yc108_05 @53 -; @59 AltRight; @65 Fn; @71 ContextMenu; @75 -; @77 ControlRight Delete; @83 ArrowLeft PrintScreen; @86 Home End Numpad1 ArrowDown ScrollLock Pause PageUp PageDown Numpad2 ArrowRight MediaTrackPrevious; @99 Numpad4 Numpad3 Numpad0 MediaPlayPause; @105 Numpad5 NumpadAdd NumpadDecimal MediaTrackNext; @111 Numpad6 NumpadSubtract NumpadEnter AudioVolumeUp AudioVolumeDown AudioVolumeMute; @120 - - -
fn 32: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace LEDONOFF; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Home OpenWebsiteDriver; PageUp 19.1.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; End 19.1.3.0; PageDown 19.1.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F1..F6 亮度减 亮度加 0.0.224.82 3.0.160.2 0.0.1.0 0.0.1.0; MetaLeft -
Yc108_11 keys=101 id=4773 wireless
base=Yc108_05 @53 -; @59 AltRight; @65 Fn; @71 -; @78 Delete; @84 Home NumLock Numpad7 Numpad4 Numpad1; @90 PageUp NumpadDivide Numpad8 Numpad5 Numpad2; @96 PageDown NumpadMultiply Numpad9 Numpad6 Numpad3; @102 Pause NumpadSubtract NumpadAdd - -; @108 AudioVolumeUp AudioVolumeDown - - -; @114 -; @120 - - -
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.5.1.0; PageUp 13.5.0.0; Pause LED_Mode; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace LEDONOFF; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyZ..KeyC profile_exchange profile_exchange2 profile_exchange3; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn: F3..F12 0.231.225.33 3.0.159.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; MetaLeft -
light COMMONCOLOR=FFFFFF,FF0000,FF7F00,FFFF00,00FF00,00FFFF,0000FF,8B00FF
Yc108_12 keys=102 id=4774 wireless
base=Yc108_11 @110 AudioVolumeMute
fn 33=Yc108_11: Home -; PageUp -; Pause -; BracketLeft..Backslash LED_Mode 13.5.1.0 13.5.0.0
mac 32=fn: F3..F12 0.231.225.33 3.0.159.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; MetaLeft -
light COMMONCOLOR=FFFFFF,FF0000,FF8000,FFFF00,00FF00,00FFEE,0000FF,7700FF
Yc108_13 keys=101 id=4775 wireless
base=Yc108_11 @90 AudioVolumeDown; @96 AudioVolumeUp
fn 33=Yc108_11:
mac 32=fn: F3..F12 0.231.225.33 3.0.159.2 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext Search 主页; MetaLeft -
Yc108_14 keys=102 id=4776 wireless
base=Yc108_11 @71 ControlRight; @78 AudioVolumeMute; @84 Delete; @90 Insert; @96 PageUp; @102 PageDown; @106 NumpadEnter -
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D Music MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp 0.0.227.44; Delete Powersave; Insert LED_Mode; PageUp 19.4.0.0; PageDown 19.2.0.0; Equal 10.8.0.0; Backspace 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI..KeyP 10.5.2.0 10.5.1.0 10.5.0.0; ArrowUp LEDBIRINC; ControlLeft 19.4.1.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 31=fn: F3 0.0.224.82; F4 0.0.227.16; F12 切换输入法; MetaLeft -
Yc108_15 keys=103 id=4777 wireless
base=Yc108_11 @10 IntlRo; @71 ControlRight; @84 NumpadSubtract Home PageUp PageDown -; @90 NumpadAdd NumLock Numpad7 Numpad4 Numpad1; @96 - NumpadDivide Numpad8 Numpad5 Numpad2; @102 AudioVolumeMute NumpadMultiply Numpad9 Numpad6 Numpad3; @108 AudioVolumeDown AudioVolumeUp
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight LEDONOFF; Backslash LED_Mode; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 26=fn: F3..F6 3.0.159.2 10.24.227.43 0.224.44.227 0.231.225.32; MetaLeft -
Yc108_16 keys=105 id=4778 wireless
base=Yc108_15 @10 -; @71 -; @75 -; @78 -; @84 PrintScreen Delete; @90 Home; @95 - End; @101 Numpad0 -; @107 NumpadDecimal - NumpadSubtract NumpadAdd; @112 NumpadEnter; @114 AudioVolumeDown AudioVolumeUp AudioVolumeMute AudioVolumeDown AudioVolumeUp AudioVolumeMute
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 主页 邮件 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen Pause; Home Insert; End ScrollLock; AudioVolumeDown AudioVolumeDown; Digit1 LED_Mode; Digit2 13.5.1.0; Minus 13.3.1.0; Equal 13.3.2.0; Backspace 10.8.0.0; Delete LEDONOFF; AudioVolumeUp AudioVolumeUp; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; AudioVolumeMute 19.3.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; ControlLeft ControlRight; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 34=fn: F3..F6 3.0.159.2 3.0.160.2 0.0.227.23 0.225.227.34; Home -; End -; Delete -; MetaLeft -
Yc108_17 keys=111 id=4779 same=Yc108_05
`;
