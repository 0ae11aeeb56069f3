/**
 * Holds the profile table for the largest boards of this class, from 90 to 108 keys. Two profiles
 * carry a full grid, LiteFull_01 and LiteFull_12; the others are patches that lead back to
 * LiteFull_01, or same= reuses of a patched profile. LiteFull_03 is the main branching point,
 * since the layouts with a number pad build on it directly or through LiteFull_04 and LiteFull_09,
 * apart from LiteFull_12. A change there spreads to most of the table, while LiteFull_12 stays
 * unaffected.
 */
export const profiles = `
all class=yc500
LiteFull_01 keys=90 id=4810
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA IntlBackslash -
 @12 F2 Digit2 KeyW KeyS KeyZ MetaLeft
 @18 F3 Digit3 KeyE KeyD KeyX AltLeft
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN AudioVolumeDown
 @48 F8 Digit8 KeyI KeyK KeyM AudioVolumeUp
 @54 F9 Digit9 KeyO KeyL Comma AltRight
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight - ShiftRight ArrowLeft
 @78 Delete Backspace Backslash Enter ArrowUp ArrowDown
 @84 Volume_Brightness Insert End PageUp PageDown ArrowRight
 @90 LEDBIRDEC LEDBIRINC LED_Mode AudioVolumeMute - -
fn 29: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Minus 13.3.1.0; Equal 13.3.2.0; Insert LEDONOFF; Backslash LED_Mode; KeyA 10.5.0.0; KeyS ScrollLock; PageUp AI; KeyM 10.5.1.0; ArrowUp LEDBIRINC; PageDown profile_loop; MetaLeft 10.3.0.0; AudioVolumeDown AudioVolumeDown; AudioVolumeUp AudioVolumeUp; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
LiteFull_02 keys=95 id=4811 wireless
base=LiteFull_01 @10 1.0.240.0 19.4.3.0; @47 -; @53 -; @75 Volume_Brightness; @78 Home; @84 Delete PageUp PageDown End -; @90 AudioVolumeDown AudioVolumeUp 1.0.247.7 1.0.247.249 1.0.246.7 1.0.246.249 19.4.2.0 19.4.1.0 19.4.2.0 19.4.1.0
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; PageUp LEDONOFF; KeyY..KeyO PrintScreen ScrollLock Pause Insert; PageDown 13.5.1.0; KeyZ profile_exchange; KeyX profile_exchange5; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
LiteFull_03 keys=95 id=4812 wireless
base=LiteFull_01 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @47 - F7; @53 - F8; @60 F9; @66 F10; @72 F11; @75 IntlRo R_IntlBackslash; @78 F12; @80 -; @84 PrintScreen NumLock Numpad7 Numpad4 Numpad1; @90 NumpadSubtract NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0 NumpadAdd NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
fn 37: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.226.43 WIN_D 返回 Search MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen LEDONOFF; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Tab 10.25.0.0; KeyW 10.33.0.0; KeyO..BracketRight ScrollLock Pause Insert Delete; Semicolon Home; Quote End; KeyZ LED_Mode; KeyX 13.5.1.0; KeyM MIC; Period PageUp; Slash PageDown; R_IntlBackslash 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
LiteFull_04 keys=98 id=4813 wireless
base=LiteFull_03 @10 -; @75 Backslash ShiftRight; @84 Open_website; @90 PrintScreen; @96 MIC; @102 LED_Mode NumpadSubtract NumpadAdd; @106 NumpadEnter
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 Search 我的电脑 2.2.0.0 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; LED_Mode Powersave; Digit1..Digit5 ledMode1 ledMode2 13.6.2.0 13.6.3.0 13.6.4.0; Backspace Delete; KeyW 10.10.0.0; KeyI..BracketRight 14.0.0.0 14.0.1.0 14.0.2.0 13.5.1.0 ScrollLock; Enter 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn:
LiteFull_05 keys=99 id=4814 class=yc500-sidelight wireless
base=LiteFull_04 @6 F1; @12 F2; @18 F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @72 F12; @75 -; @78 Delete; @80 Backslash; @84 Home; @90 End; @96 PageUp; @102 PageDown
fn 31: F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; Delete 10.2.0.0; Home LED_Mode; End 13.5.1.0; PageUp LEDONOFF; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0; Digit9..Equal 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace 10.8.0.0; KeyO..BracketRight Insert PrintScreen ScrollLock Pause; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
side
LiteFull_06 keys=99 id=4815 wireless
base=LiteFull_05 @78 PrintScreen; @84 Delete; @90 Insert; @104 - NumpadAdd - NumpadEnter
fn 41: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; Insert 13.5.1.0; PageUp Powersave; PageDown 13.1.3.1; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Tab 10.255.0.0; KeyI..KeyP ScrollLock Pause Home; Backslash 10.254.0.0; KeyJ End; KeyK ContextMenu; ShiftLeft 10.25.0.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; ArrowUp LEDBIRINC; ControlLeft 10.34.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
LiteFull_07 keys=101 id=4816 wireless
base=LiteFull_03 @11 MetaLeft; @17 AltLeft; @23 NumpadEnter; @29 NumpadAdd; @35 NumpadSubtract; @76 ShiftRight; @80 Backslash; @84 Delete; @90 Home; @96 AudioVolumeMute; @106 AudioVolumeUp AudioVolumeDown
fn 44: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 0.0.227.16 AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; Delete LED_Mode; Home 13.5.1.0; Backspace OpenWebsiteDriver; NumpadDivide 13.5.0.0; NumpadMultiply Powersave; Tab 14.0.6.0; KeyQ 14.0.5.0; KeyE..KeyT 14.0.0.0 14.0.1.0 14.0.2.0; KeyU..BracketRight ledMode1 ledMode2 13.6.2.0 13.6.3.0 End Insert; CapsLock 19.2.0.0; KeyK..Quote PageUp PageDown PrintScreen Pause; IntlRo 13.6.128.0; Period ScrollLock; Slash ContextMenu; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ControlRight 10.5.3.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
LiteFull_08 keys=101 id=4817 wireless
base=LiteFull_03 @10 -; @53 AltRight; @59 Fn; @65 -; @76 ShiftRight; @80 Backslash; @90 Delete; @96 Home PageUp; @102 End PageDown NumpadMultiply NumpadSubtract NumpadAdd NumpadEnter
fn 40: Escape 10.2.0.0; F1..F12 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute Stop MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 LaunchCalculator Search; PrintScreen Insert; Delete 13.8.0.0; Home ScrollLock; Backquote AI; Digit1..Digit9 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 ledMode1 ledMode2 13.6.2.0 13.6.3.0; Tab 10.5.3.0; KeyP..Backslash Pause Powersave LED_Mode 13.5.1.0; KeyZ 13.8.1.0; KeyX 13.8.2.0; KeyB 10.8.0.0; ShiftRight 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
LiteFull_09 keys=102 id=4818 wireless
base=LiteFull_03 @10 IntlRo; @76 ShiftRight; @80 Backslash; @84 Delete Home PageUp PageDown -; @90 - NumLock Numpad7 Numpad4 Numpad1 - - NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0 AudioVolumeUp NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal AudioVolumeDown NumpadSubtract; @111 NumpadAdd; @113 NumpadEnter
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; @96 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight Powersave; Backslash LED_Mode; Enter 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 27=fn:
LiteFull_10 keys=102 id=4819 wireless
base=LiteFull_04 @10 IntlBackslash; @59 -; @65 AltRight; @71 Fn; @75 IntlRo; @77 ControlRight; @80 Backslash; @83 ArrowLeft Delete; @89 ArrowDown PageUp; @95 ArrowRight PageDown; @101 Numpad0; @107 NumpadDecimal AudioVolumeUp; @114 AudioVolumeDown
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; PageUp 13.5.1.0; PageDown LED_Mode; Backquote 13.1.2.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backspace 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
LiteFull_11 keys=104 id=4820 wireless
base=LiteFull_09 @10 IntlBackslash; @84 PrintScreen Delete; @90 ScrollLock; @95 Numpad0 Insert; @101 NumpadDecimal Home; @107 - End; @110 NumpadAdd NumpadEnter; @113 -
fn 48: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; PrintScreen OpenWebsiteDriver; Insert Powersave; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.8.6.0; Equal 13.8.5.0; Backspace 10.8.0.0; Delete 13.1.3.1; KeyO ScrollLock; KeyP Pause; BracketRight 10.35.0.0; Backslash 19.2.0.0; PageUp Home; Semicolon 13.8.2.0; Quote 13.8.3.0; Enter 13.8.0.0; PageDown End; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Period 10.25.0.0; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.34.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
LiteFull_12 keys=108 id=4821 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - -
 @12 F1 Digit2 KeyW KeyS KeyZ MetaLeft
 @18 F2 Digit3 KeyE KeyD KeyX AltLeft
 @24 F3 Digit4 KeyR KeyF KeyC -
 @30 F4 Digit5 KeyT KeyG KeyV -
 @36 F5 Digit6 KeyY KeyH KeyB Space
 @42 F6 Digit7 KeyU KeyJ KeyN -
 @48 F7 Digit8 KeyI KeyK KeyM -
 @54 F8 Digit9 KeyO KeyL Comma -
 @60 F9 Digit0 KeyP Semicolon Period AltRight
 @66 F10 Minus BracketLeft Quote Slash MetaRight
 @72 F11 Equal BracketRight Backslash ShiftRight Fn
 @78 F12 Backspace - Enter - ControlRight
 @84 PrintScreen Insert Delete - - ArrowLeft
 @90 ScrollLock Home End - ArrowUp ArrowDown
 @96 Pause PageUp PageDown - - ArrowRight
 @102 Open_website NumLock Numpad7 Numpad4 Numpad1 -
 @108 Emoji NumpadDivide Numpad8 Numpad5 Numpad2 Numpad0
 @114 MIC NumpadMultiply Numpad9 Numpad6 Numpad3 NumpadDecimal
 @120 LED_Mode NumpadSubtract NumpadAdd - NumpadEnter -
fn 32: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 Search 我的电脑 2.2.0.0 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; LED_Mode Powersave; Digit1..Digit5 ledMode1 ledMode2 13.6.2.0 13.6.3.0 13.6.4.0; Backspace Delete; KeyW 10.10.0.0; KeyI..KeyP 14.0.0.0 14.0.1.0 14.0.2.0; BracketRight ScrollLock; Delete 13.5.1.0; Enter 10.8.0.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn:
LiteFull_13 keys=99 id=4822 same=LiteFull_06
LiteFull_14 keys=102 id=4823 same=LiteFull_10
`;
