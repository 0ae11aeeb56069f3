/**
 * Describes layouts that have a function row above the digits, as text in one string. Tri75_01
 * spells out the full slot grid, and later blocks patch it, copy it with same=, or patch a block
 * that already did so. Tri75_07 sits at the end of the longest chain, through Tri75_06 and
 * Tri75_02, so it picks up slot edits made in any of those. Order matters for a reader of the
 * text, since each reference points back to a block already given.
 */
export const profiles = `
all class=vd5088
Tri75_01 keys=82 id=4526 wireless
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
fn 42: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyI..KeyP PrintScreen ScrollLock Pause; End 13.1.4.0; KeyJ Insert; KeyL..Quote 13.8.1.0 13.8.2.0 13.8.3.0; Enter 13.8.0.0; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 10.16.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 41=fn: F3..F6 3.0.159.2 3.0.160.2 F5 F6; MetaLeft -
Tri75_02 keys=82 id=4527 composed wireless
base=Tri75_01 @59 -; @65 AltRight; @71 Fn; @78 DS1; @84 DS2; @86 Delete
fn 29: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; Delete 13.8.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp Powersave; ArrowUp 13.8.1.1; PageDown 13.8.3.0; MetaLeft 10.3.0.0; Space 10.34.0.0; ArrowLeft 13.8.2.2; ArrowDown 13.8.1.2; ArrowRight 13.8.2.1
mac 28=fn: F3..F6 3.0.159.2 3.0.160.2 13.8.1.2 13.8.1.1; MetaLeft -
Tri75_03 keys=81 id=4528 composed wireless
base=Tri75_01 @71 -; @78 -; @84 Delete; @86 PageUp PageDown End
fn 34: F1..F8 我的电脑 邮件 Search 主页 Music MediaPlayPause MediaTrackPrevious MediaTrackNext; Delete Powersave; Backquote 10.2.0.0; Minus 13.3.1.0; Equal 13.3.2.0; Home 13.1.4.0; Tab 10.5.0.0; KeyW..KeyU 10.10.0.0 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Backslash 13.5.1.0; PageUp 13.1.5.0; CapsLock 10.5.1.0; KeyL LEDONOFF; PageDown 13.1.6.0; KeyC LaunchCalculator; KeyM..Period AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 33=fn: F1..F6 亮度减 亮度加 3.0.159.2 0.0.227.44 DS2 DS2; F8..F12 MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyC -; KeyM..Period - - -; MetaLeft -
Tri75_04 keys=82 id=4529 composed wireless
base=Tri75_01 @11 -; @17 MetaLeft; @23 AltLeft; @84 Home End PageUp PageDown -
fn 30: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Powersave; Home LED_Mode; Backspace 10.8.0.0; End 13.5.1.0; KeyQ..KeyT 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; PageUp 13.3.2.0; PageDown 13.3.1.0; KeyM 10.5.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 29=fn: F3 0.224.82.0; F7..F9 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -
Tri75_05 keys=83 id=4530 composed wireless
base=Tri75_01 @10 IntlBackslash; @59 -; @75 IntlRo; @78 Insert; @80 -; @84 Delete
fn 38: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert 13.8.0.0; Backquote 10.5.3.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyI..KeyP PrintScreen ScrollLock Pause; PageUp 13.1.3.1; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; KeyM ContextMenu; Slash 13.5.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; ControlRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn:
Tri75_06 keys=81 id=4531 composed wireless
base=Tri75_02 @0 - Escape; @10 IntlBackslash; @75 IntlRo; @78 -; @84 -
fn 33: Escape Backquote; Digit1..Equal 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Tab 10.4.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backslash LED_Mode; Delete Insert; CapsLock 10.2.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; PageUp End; ShiftRight fn锁屏; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; AltRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 44=fn: F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit3..Digit7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; Digit9 MediaTrackNext; MetaLeft -
Tri75_07 keys=81 id=4532 composed wireless
base=Tri75_06
fn 34=Tri75_06: Space 13.8.0.0
mac 45=fn: F1..F12 亮度减 亮度加 LaunchCalculator 主页 Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit3..Digit7 0.0.224.82 18.0.226.44 0.0.224.81 0.0.227.44 MediaTrackPrevious; Digit9 MediaTrackNext; MetaLeft -
Tri75_08 keys=82 id=4533 same=Tri75_01
`;
