export const profiles = `
all class=vd5088
Tri60_01 keys=61 id=4551 wireless
base
 @0 - Escape Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - MetaLeft
 @12 - Digit2 KeyW KeyS KeyZ AltLeft
 @18 - Digit3 KeyE KeyD KeyX -
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV -
 @36 - Digit6 KeyY KeyH KeyB Space
 @42 - Digit7 KeyU KeyJ KeyN -
 @48 - Digit8 KeyI KeyK KeyM -
 @54 - Digit9 KeyO KeyL Comma -
 @60 - Digit0 KeyP Semicolon Period AltRight
 @66 - Minus BracketLeft Quote Slash Fn
 @72 - Equal BracketRight - ShiftRight ContextMenu
 @78 - Backspace Backslash Enter - ControlRight
fn 34: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyI ArrowUp; KeyO Powersave; BracketLeft..Backslash LEDBIRDEC LEDBIRINC LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ..Quote ArrowLeft ArrowDown ArrowRight 13.3.1.0 13.3.2.0; Enter 10.8.0.0; Comma 13.5.1.0; MetaLeft 10.3.0.0; Space 10.2.0.0
mac 34=fn: Digit1..Digit4 亮度减 亮度加 3.0.159.2 3.0.160.2; Digit7..Equal MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft AltLeft
Tri60_02 keys=61 id=4552 wireless
base=Tri60_01 @71 ContextMenu; @77 ControlRight; @83 Fn
fn 46: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyY..Backslash PrintScreen Pause PageUp PageDown 10.8.0.0 13.3.1.0 13.3.2.0 LED_Mode; KeyA..KeyJ AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaTrackNext MediaPlayPause Stop; KeyL..Quote Powersave LEDBIRDEC LEDBIRINC; Enter 13.5.1.0; KeyZ 10.5.1.0; KeyX 10.5.0.0; KeyM AudioVolumeMute; Slash ArrowUp; MetaLeft 10.3.0.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 44=fn: KeyJ -; MetaLeft -
Tri60_03 keys=61 id=4553 wireless
base=Tri60_02
fn 45=Tri60_02: KeyP -
mac 43=fn: KeyJ -; MetaLeft -
Tri60_04 keys=61 id=4554 wireless
base=Tri60_02
fn 53: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; Tab 13.8.0.0; KeyQ 14.0.5.0; KeyE..Backslash 14.0.0.0 14.0.1.0 14.0.2.0 PrintScreen ScrollLock Pause 10.5.0.0 10.5.1.0 LEDBIRDEC LEDBIRINC LED_Mode; CapsLock 13.8.1.0; KeyA 13.8.2.0; KeyH..Quote Insert Home PageUp 10.8.0.0 13.3.1.0 13.3.2.0; Enter Powersave; KeyZ..Slash MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeUp AudioVolumeDown AudioVolumeMute End PageDown 13.5.1.0 ArrowUp; ControlLeft fn锁屏; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; Space 10.2.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 53=fn:
Tri60_05 keys=61 id=4555 wireless
base=Tri60_02
fn 49=Tri60_04: Tab -; CapsLock -; KeyA -; AltLeft -
mac 49=fn:
Tri60_06 keys=61 id=4556 wireless
base=Tri60_01 @59 AltRight; @65 ContextMenu; @71 ControlRight; @77 Fn; @83 -
fn 34: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Delete; KeyW 10.5.0.0; KeyE 10.5.1.0; KeyP..Backslash Powersave 13.1.4.0 13.1.5.0 13.5.1.0; Semicolon 13.3.1.0; Quote 13.3.2.0; KeyZ..KeyV 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Comma..Slash LEDBIRINC LEDBIRDEC ArrowUp; MetaLeft 10.3.0.0; AltLeft 10.8.0.0; AltRight ArrowLeft; ContextMenu ArrowDown; ControlRight ArrowRight
mac 33=fn: Digit1..Equal 0.0.105.0 0.0.106.0 0.224.82.0 WIN_D 0.0.227.44 0.227.225.33 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; MetaLeft -
Tri60_07 keys=61 id=4557 same=Tri60_02
Tri60_08 keys=61 id=4558 same=Tri60_04
`;
