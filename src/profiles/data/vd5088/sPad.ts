export const profiles = `
SPad_A keys=25 id=4116
base
 @0 - Escape Fn NumpadMultiply - -
 @6 - NumLock NumpadDivide Numpad9 - -
 @12 - Numpad7 Numpad8 Numpad6 - -
 @18 - Numpad4 Numpad5 Numpad3 - -
 @24 - Numpad1 Numpad2 NumpadSubtract - -
 @30 - Numpad0 NumpadDecimal NumpadAdd - -
 @36 - - - NumpadEnter - -
 @42 - - - - - -
 @48 - - - - - -
 @54 - - - - - -
 @60 - - - - - -
 @66 - - - - - -
 @72 - - - - - -
 @78 - - - - - -
 @84 - - - - - -
 @90 AudioVolumeUp AudioVolumeDown MediaPlayPause - - Powersave
 @96 LED_Mode 13.5.1.0 - - - -
fn 35: Escape LaunchCalculator; NumpadMultiply Open_website; NumLock Equal; NumpadDivide 0.0.225.33; @17 10.3.0.0; NumpadSubtract 18.1.0.0; @28 LaunchCalculator; Numpad0 10.2.0.0; NumpadAdd LEDBIRINC; NumpadEnter LEDBIRDEC; @43 F7; @44 14.0.6.0; @49 F8; @50 Insert; @52 AudioVolumeMute; @55 F9; @57 Powersave; @58 AudioVolumeDown; @61 F10; @62 PrintScreen; @63 13.3.1.0; @64 AudioVolumeUp; @65 10.11.0.0; @67 F11; @68 LEDBIRDEC; @69 13.3.2.0; @70 13.5.0.0; @73 F12; @74 LEDBIRINC; @79 Delete; @80 13.5.1.0; @81 LED_Mode; AudioVolumeUp 13.5.1.0; AudioVolumeDown LED_Mode; MediaPlayPause Powersave
mac 38=fn: NumLock 亮度减; Numpad7 亮度加; @17 -; Numpad4 0.0.224.82; Numpad1 呼出siri; Numpad0 F5; @37 F6; @43 MediaTrackPrevious; @49 MediaPlayPause; @55 MediaTrackNext; @61 AudioVolumeMute; @67 AudioVolumeDown; @73 AudioVolumeUp
SPad_B keys=52 id=4117 fnKeys=2
base
 @0 - Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 - Digit1 KeyQ KeyA - Fn
 @12 - Digit2 KeyW KeyS KeyZ AltLeft
 @18 - Digit3 KeyE KeyD KeyX -
 @24 - Digit4 KeyR KeyF KeyC -
 @30 - Digit5 KeyT KeyG KeyV Escape
 @36 - Digit6 - - KeyB Space
 @42 - AudioVolumeMute AudioVolumeDown AudioVolumeUp KeyM -
 @48 - - - - - -
 @54 - - - - - -
 @60 - Digit0 KeyP Semicolon Period AltRight
 @66 - Minus BracketLeft Quote Slash Fn
 @72 - Equal BracketRight - ShiftRight ContextMenu
 @78 - Backspace Backslash Enter - ControlRight
fn 10: Digit1..Digit6 F1 F2 F3 F4 F5 F6; KeyM KeyM; AudioVolumeMute AudioVolumeMute; AudioVolumeDown AudioVolumeDown; AudioVolumeUp AudioVolumeUp
`;
