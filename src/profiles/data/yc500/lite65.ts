/**
 * Holds a compact text table of keyboard profiles, one header line per profile followed by its key
 * layout and its fn layer. A profile either spells out a full base grid, patches the grid of an
 * earlier one through base=, or stands in for an earlier one through same=. Derived profiles
 * therefore depend on the text above them, and an edit to a parent grid moves keys in its
 * descendants. Nothing is computed here; the export is one string, so its line structure and
 * spacing are the data.
 */
export const profiles = `
all class=yc500
Lite65_01 keys=23 id=4780 wireless
base
 @0 Escape NumpadSubtract Numpad6 - - -
 @6 Tab Numpad7 Numpad1 - - -
 @12 Fn Numpad8 Numpad2 - - -
 @18 Backspace Numpad9 Numpad3 - - -
 @24 NumLock NumpadAdd NumpadEnter - - -
 @30 NumpadDivide Numpad4 Numpad0 - - -
 @36 NumpadMultiply Numpad5 NumpadDecimal - - -
 @42 AudioVolumeUp AudioVolumeDown - - - -
fn 16: Escape 10.2.0.0; Backspace LEDONOFF; NumpadDivide 13.3.1.0; NumpadMultiply 13.3.2.0; NumpadSubtract LEDBIRDEC; Numpad7 13.5.1.0; Numpad8 LaunchCalculator; NumpadAdd LEDBIRINC; Numpad4 14.0.5.0; Numpad5 14.0.6.0; Numpad6 LED_Mode; Numpad1 14.0.0.0; Numpad2 14.0.1.0; Numpad3 14.0.2.0; Numpad0 profile_loop; NumpadDecimal 10.8.0.0
mac 15=fn: Numpad8 -
Lite65_02 keys=24 id=4781 wireless
base
 @0 Escape - Fn Backspace - -
 @6 NumpadSubtract NumpadMultiply NumpadDivide NumLock - -
 @12 NumpadAdd Numpad9 Numpad8 Numpad7 - -
 @18 - Numpad6 Numpad5 Numpad4 LEDBIRDEC LEDBIRINC
 @24 NumpadEnter Numpad3 Numpad2 Numpad1 AudioVolumeDown AudioVolumeUp
 @30 - NumpadDecimal - Numpad0 - -
fn 16: NumpadSubtract 13.8.0.0; NumpadAdd 13.8.3.0; NumpadEnter Powersave; NumpadMultiply 13.3.2.0; Numpad6 LED_Mode; Numpad3 14.0.2.0; NumpadDecimal 10.8.0.0; NumpadDivide 13.3.1.0; Numpad8 LaunchCalculator; Numpad5 14.0.6.0; Numpad2 14.0.1.0; Backspace 10.2.0.0; Numpad7 13.5.1.0; Numpad4 14.0.5.0; Numpad1 14.0.0.0; Numpad0 10.11.0.0
mac 16=fn:
Lite65_03 keys=60 id=4782 wireless
base
 @0 - Escape Tab CapsLock ShiftLeft -
 @6 - Digit1 KeyQ KeyA - -
 @12 - Digit2 KeyW KeyS KeyZ ControlLeft
 @18 - Digit3 KeyE KeyD KeyX AltLeft
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV -
 @36 - Digit6 KeyY KeyH KeyB Space
 @42 - Digit7 KeyU KeyJ KeyN -
 @48 - Digit8 KeyI KeyK KeyM -
 @54 - Digit9 KeyO KeyL Comma -
 @60 - Digit0 KeyP Semicolon Period AltRight
 @66 - Minus BracketLeft Quote Slash ControlRight
 @72 - Equal BracketRight Enter ShiftRight -
 @78 - Backslash Backspace Backquote Fn -
fn 42: Escape 10.2.0.0; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; KeyI..Backslash PrintScreen ScrollLock Pause ArrowUp 13.5.1.0 Insert; Backspace LEDONOFF; KeyA..KeyD AudioVolumeDown AudioVolumeUp AudioVolumeMute; KeyH..Quote NumpadMultiply NumpadDivide Home PageUp ArrowLeft ArrowRight; Enter LED_Mode; Backquote Delete; KeyB..Slash 10.8.0.0 NumpadAdd NumpadSubtract End PageDown ArrowDown
Lite65_04 keys=69 id=4783 wireless
base=Lite65_03 @5 ControlLeft; @10 IntlBackslash; @17 MetaLeft; @65 Fn; @75 IntlRo; @77 ArrowLeft; @79 Backspace Backslash Enter ArrowUp ArrowDown; @85 Home Delete PageUp PageDown ArrowRight
fn 45: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; Home Insert; KeyQ..KeyI 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 ledMode1 ledMode2 13.6.2.0 13.6.128.0; BracketLeft..Backslash 13.3.1.0 13.3.2.0 LED_Mode; Delete End; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter Powersave; PageUp PrintScreen; KeyZ..KeyN MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeUp AudioVolumeDown AudioVolumeMute; ArrowUp LEDBIRINC; PageDown ScrollLock; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
Lite65_05 keys=74 id=4784
base=Lite65_03 @5 ControlLeft F1; @10 IntlBackslash; @12 F2; @17 MetaLeft F3; @24 F4; @30 F5; @36 F6; @42 F7; @48 F8; @54 F9; @60 F10; @66 F11; @71 ContextMenu F12; @75 Backslash; @77 Fn; @79 Backspace - Enter - ControlRight
fn 19: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Backslash LED_Mode; MetaLeft 10.3.0.0; Space 13.5.1.0
light COMMONCOLOR=FFFFFF,FF0000,FF5500,FFFF00,00FF00,55FFFF,0000FF
Lite65_06 keys=82 id=4785
base=Lite65_05 @71 Fn; @75 -; @77 ControlRight; @80 Backslash; @83 ArrowLeft AudioVolumeMute Insert End; @88 ArrowUp ArrowDown; @91 PageUp PageDown; @95 ArrowRight
fn 43: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; Insert LED_Mode; PageUp AI; KeyQ..BracketRight 我的电脑 主页 邮件 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeDown AudioVolumeUp AudioVolumeMute LaunchCalculator; End LEDONOFF; PageDown profile_loop; KeyA 10.5.0.0; KeyS 10.5.1.0; Semicolon Home; Quote Delete; Comma..Slash PrintScreen ScrollLock Pause; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 13.5.1.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite65_07 keys=82 id=3913 shown=Larch80 screen=ticker wireless
base=Lite65_05 @0 Escape Backquote; @10 -; @59 AltRight; @65 Fn; @71 ControlRight; @75 -; @77 ArrowLeft; @80 Backslash; @82 ArrowUp ArrowDown Delete Home End PageUp PageDown ArrowRight
fn 38: F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; Delete 10.2.0.0; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0 14.0.5.0; Digit9..Equal 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace 10.8.0.0; Home LED_Mode; KeyO..BracketRight PrintScreen ScrollLock Pause Insert; End 13.5.1.0; Enter Enter; PageUp Powersave; ShiftLeft ShiftLeft; ShiftRight ShiftRight; ArrowUp LEDBIRINC; ControlLeft ControlLeft; MetaLeft 10.3.0.0; AltLeft AltLeft; AltRight AltRight; ControlRight ContextMenu; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite65_08 keys=83 id=4786 wireless
base=Lite65_07 @10 IntlBackslash; @59 -; @75 IntlRo; @78 Delete; @84 Home End PageUp PageDown -
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LEDONOFF; Home LED_Mode; Backspace 10.8.0.0; End 13.5.1.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; PageUp 13.3.2.0; PageDown 13.3.1.0; KeyM 10.5.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 30=fn:
Lite65_09 keys=83 id=4787 wireless
base=Lite65_07 @71 -; @78 Delete; @84 Powersave; @86 PageUp PageDown -; @90 AudioVolumeUp AudioVolumeDown
fn 31: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ Insert; KeyL End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Lite65_10 keys=23 id=4788 same=Lite65_01
Lite65_11 keys=23 id=4789 same=Lite65_01
Lite65_12 keys=23 id=4790 same=Lite65_01
Lite65_13 keys=69 id=4791 same=Lite65_04
Lite65_14 keys=82 id=4792 same=Lite65_07
`;
