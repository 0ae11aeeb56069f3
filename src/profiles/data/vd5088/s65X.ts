/**
 * Holds twenty-four profiles of 69 to 72 keys as one text table, with S65X_A as the only full
 * position grid. The other layouts are patches on it, most of them direct and two of them through
 * S65X_M or S65X_P, and the last four records reuse an earlier one through same=. Three extra
 * positions from 90 to 92 hold the volume keys in S65X_A, and the variants keep, reorder, replace
 * or clear them. Each patched record has its own complete fn list, which its mac line, if there is
 * one, then adjusts by key name.
 */
export const profiles = `
S65X_A keys=70 id=4035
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
 @54 - Digit9 KeyO KeyL Comma AltRight
 @60 - Digit0 KeyP Semicolon Period Fn
 @66 - Minus BracketLeft Quote Slash ControlRight
 @72 - Equal BracketRight - ShiftRight ArrowLeft
 @78 - Backspace Backslash Enter ArrowUp ArrowDown
 @84 - - Delete PageUp PageDown ArrowRight
 @90 AudioVolumeDown AudioVolumeUp AudioVolumeMute - - -
fn 40: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyU..KeyO PrintScreen ScrollLock Pause; BracketLeft 13.3.1.0; BracketRight 13.3.2.0; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyH..KeyL 亮度减 亮度加 0.0.227.43 我的电脑; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp End; PageDown LED_Mode; ArrowRight 13.5.1.0
mac 39=fn: KeyK 0.0.224.82; KeyL 3.0.160.2; MetaLeft -
S65X_B keys=70 id=4036
base=S65X_A
fn 35: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyU..KeyO PrintScreen ScrollLock Pause; BracketRight LEDBIRINC; Backslash 13.5.1.0; KeyA..KeyD MediaTrackPrevious MediaPlayPause MediaTrackNext; KeyJ..KeyL Insert Home End; Enter ledMode1; KeyZ 10.5.0.0; KeyX 10.5.1.0; Escape 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete LED_Mode; PageUp 13.8.0.0; PageDown Powersave; ArrowRight 13.3.2.0
mac 27=fn: Digit1..Equal 亮度减 亮度加 0.0.224.82 呼出siri - - MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyU..KeyO - - -; KeyJ -; KeyK -; MetaLeft -
S65X_C keys=71 id=4037
base=S65X_A @10 IntlBackslash; @75 IntlRo; @80 -
fn 40: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyU..KeyO PrintScreen ScrollLock Pause; BracketLeft 13.3.1.0; BracketRight 13.3.2.0; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyH..KeyL 亮度减 亮度加 0.0.227.43 我的电脑; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.5.0.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp End; PageDown LED_Mode; ArrowRight 13.5.1.0
mac 39=fn: KeyK 0.0.224.82; KeyL 3.0.160.2; MetaLeft -
S65X_D keys=71 id=4038
base=S65X_A @10 IntlBackslash; @71 -; @85 Home
fn 44: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyH..Quote 亮度减 亮度加 0.0.227.43 我的电脑 邮件 主页; KeyX Powersave; KeyV..KeyM MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 42=fn: KeyK 0.0.224.82; KeyL 3.0.160.2; MetaLeft -; Home -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FFFF00,7700FF,00FFEE,FFFFFF
S65X_E keys=71 id=4039
base=S65X_A @10 IntlBackslash; @71 -; @75 IntlRo; @80 -; @85 Home
fn 38: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyA 10.5.1.0; KeyS 10.5.0.0; KeyH..Quote 亮度减 亮度加 0.0.227.43 我的电脑 邮件 主页; KeyX Powersave; KeyV..Period MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Home Insert; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 36=fn: KeyK..Quote 0.0.224.82 3.0.160.2 LEDBIRDEC LEDBIRINC; MetaLeft -; Home -
light DAZZLE=7 NORMAL=8 COMMONCOLOR=FF0000,00FF00,0000FF,FF5500,7700FF,FFFF00,FFFFFF
S65X_F keys=70 id=4040
base=S65X_A @10 IntlBackslash; @59 -; @75 IntlRo; @80 -
fn 34: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.2.0.0; KeyW 10.10.0.0; KeyA 10.5.0.0; KeyS 10.5.1.0; IntlRo LED_Mode; Enter 13.5.1.0; KeyZ..Period 亮度减 亮度加 0.0.227.43 主页 我的电脑 Search MediaTrackPrevious MediaPlayPause MediaTrackNext; MetaLeft 10.3.0.0; ControlRight 0.225.227.114; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 34=fn: KeyV 3.0.160.2; KeyB 3.0.159.2; ControlRight 呼出siri
S65X_G keys=69 id=4041
base=S65X_A @59 -
fn 34: Digit1..Equal 亮度加 亮度减 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Tab..BracketLeft LED_Mode 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 ScrollLock Pause Insert Home PrintScreen End; KeyA 10.5.0.0; KeyS 10.5.1.0; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowUp 13.3.2.0; ArrowDown 13.3.1.0; Delete 10.8.0.0; ArrowRight 13.5.1.0
mac 35=fn: Digit3 0.0.224.82; Digit4 3.0.160.2; ControlRight 呼出siri
S65X_H keys=71 id=4042
base=S65X_A @85 Insert; @90 AudioVolumeUp AudioVolumeDown
fn 24: Digit1..Equal 我的电脑 主页 Search LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace Powersave; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; ControlLeft fn锁屏; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 23=fn: Digit1..Digit7 亮度减 亮度加 3.0.159.2 3.0.160.2 DS2 DS2 MediaTrackPrevious; Digit9 MediaTrackNext; MetaLeft -
S65X_I keys=70 id=4043
base=S65X_A @59 -; @65 AltRight; @71 Fn; @85 Insert; @90 AudioVolumeUp AudioVolumeDown
fn 24: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyA 10.5.0.0; KeyS 10.5.1.0; ShiftRight 10.24.1.0; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete 13.8.0.0; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 23=fn: MetaLeft -
S65X_J keys=72 id=4044
base=S65X_A @10 IntlBackslash; @71 -; @92 MediaPlayPause LEDBIRDEC LEDBIRINC
fn 37: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyQ..Backslash 亮度减 亮度加 Search 0.227.225.114 0.0.227.55 0.227.225.22 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Escape 10.2.0.0; MetaLeft 10.3.0.0; Space Powersave; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp Home; PageDown End; ArrowRight 13.3.2.0
mac 36=fn: KeyR..KeyY 呼出siri 0.227.224.44 0.225.227.34; MetaLeft -
S65X_K keys=71 id=4045
base=S65X_A @10 R_IntlBackslash; @59 -; @65 KanaMode; @71 Fn; @75 Backslash; @79 IntlYen -; @85 Backspace
fn 30: Digit1..Equal 亮度减 亮度加 0.0.227.43 WIN_E LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.2.0.0; Tab LED_Mode; KeyY..BracketLeft ScrollLock Pause Insert Home PrintScreen End; Backslash Powersave; KeyA 10.5.0.0; KeyS 10.5.1.0; Escape Backquote; ControlLeft fn锁屏; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.0; ArrowUp 13.3.2.0; ArrowDown 13.3.1.0; ArrowRight 13.5.1.0
mac 30=fn: Digit3 0.224.82.0; Digit4 3.0.160.2
S65X_L keys=69 id=4046
base=S65X_A @11 -; @17 MetaLeft; @23 AltLeft; @35 AudioVolumeDown; @47 AudioVolumeUp; @59 Fn; @65 ControlRight; @71 -; @84 AudioVolumeMute; @90 - - -
fn 41: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.2.0.0; KeyW 10.10.0.0; KeyP..Backslash PrintScreen ScrollLock Pause LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; KeyZ..Period 亮度减 亮度加 0.0.227.43 主页 我的电脑 Search MediaTrackPrevious MediaPlayPause MediaTrackNext; Escape Backquote; MetaLeft 10.3.0.0; ControlRight 0.227.225.114; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp Home; PageDown End; ArrowRight 13.3.2.0
mac 39=fn: KeyP..BracketRight 0.231.225.32 - -; KeyC..KeyB 0.224.82.0 F11 18.227.225.6; MetaLeft AltLeft; ControlRight AI
S65X_M keys=69 id=4047
base=S65X_A @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @71 -; @75 IntlRo; @85 Home; @90 - - -
fn 26: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp End; ArrowRight 13.3.2.0
mac 25=fn: MetaLeft -
S65X_N keys=69 id=4048
base=S65X_M
fn 26: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Insert; PageUp End; ArrowRight 13.3.2.0
S65X_O keys=69 id=4049
base=S65X_A @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @71 -; @75 IntlRo; @85 Insert; @90 - - -
fn 26: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace Powersave; Tab 10.4.0.0; Backslash LED_Mode; CapsLock 10.2.0.0; Enter 13.5.1.0; ShiftRight fn锁屏; Escape Backquote; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Home; PageUp End; ArrowRight 13.3.2.0
S65X_P keys=69 id=4050
base=S65X_A @10 IntlBackslash -; @17 MetaLeft; @23 AltLeft; @75 IntlRo; @80 -; @85 Insert; @90 - - -
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; Enter 13.5.1.0; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Home; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
mac 26=fn: MetaLeft -
S65X_Q keys=69 id=4051
base=S65X_P
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; BracketRight 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; IntlRo LED_Mode; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Insert Home; Delete End; PageUp PrintScreen; PageDown Pause; ArrowRight 13.3.2.0
mac 26=fn: MetaLeft -
S65X_R keys=69 id=4052
base=S65X_A @10 IntlBackslash; @75 IntlRo; @80 -; @85 Home; @90 - - -
fn 28: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyY..KeyP PrintScreen ScrollLock Pause End Insert; Escape Backquote; ControlLeft AI; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Powersave; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight 13.3.2.0
mac 26=fn: Digit1..Equal 亮度减 亮度加 0.224.82.0 呼出siri DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyY..KeyI - 亮度减 亮度加; MetaLeft -
S65X_S keys=70 id=4053
base=S65X_A @10 IntlBackslash; @41 -; @47 Space; @75 IntlRo; @85 Home End; @90 - - -
fn 38: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 13.5.1.0; Tab 10.10.0.0; KeyU..KeyO PrintScreen ScrollLock Delete; KeyA..KeyJ MediaPlayPause MediaTrackPrevious MediaTrackNext AudioVolumeMute AudioVolumeUp AudioVolumeDown Insert; KeyL Pause; IntlRo LED_Mode; Enter Powersave; KeyZ..KeyV profile_exchange profile_exchange2 profile_exchange3 profile_exchange4; Escape Backquote; ControlLeft 10.2.0.0; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn: MetaLeft -
S65X_T keys=72 id=4054
base=S65X_A @23 ArrowLeft; @29 ArrowRight; @47 BracketLeft; @53 BracketRight; @85 Home; @90 - - -
fn 27: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; KeyY..KeyP PrintScreen ScrollLock Pause End Insert; Escape Backquote; MetaLeft 10.3.0.0; Space 10.2.0.0; ArrowLeft#1 13.3.1.0; ArrowUp LEDBIRINC; ArrowDown LEDBIRDEC; Delete Powersave; PageUp LED_Mode; PageDown 13.5.1.0; ArrowRight#1 13.3.2.0
mac 27=fn: Digit1..Equal 亮度减 亮度加 0.224.82.0 AI DS2 DS2 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; KeyY..KeyI - 亮度减 亮度加; AltLeft AltLeft
S65X_U keys=70 id=4249 same=S65X_A
S65X_V keys=70 id=4250 same=S65X_B
S65X_W keys=69 id=4251 same=S65X_G
S65X_X keys=69 id=4252 same=S65X_M
`;
