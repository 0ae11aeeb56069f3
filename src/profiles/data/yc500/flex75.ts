/**
 * Describes a family of yc500 keyboards as text, mostly as slot patches on Flex75_01; Flex75_16
 * alone among the others spells out its own grid. Patches stack: Flex75_18 builds on Flex75_06,
 * then Flex75_04, then Flex75_01, so one early edit reaches many models and their "keys" totals.
 * Flex75_04 goes from 86 to 83 by emptying slots 10, 75, 90 and 91 and filling 88. Ranges follow
 * the physical row, so KeyQ..KeyR takes four values for Q, W, E, R. A "same=" record repeats its
 * source's key count under a new id. The compiler checks none of this text.
 */
export const profiles = `
all class=yc500
Flex75_01 keys=86 id=5000 wireless
base
 @0 Escape Backquote Tab CapsLock ShiftLeft ControlLeft
 @6 F1 Digit1 KeyQ KeyA IntlBackslash -
 @12 F2 Digit2 KeyW KeyS KeyZ MetaLeft
 @18 F3 Digit3 KeyE KeyD KeyX AltLeft
 @24 F4 Digit4 KeyR KeyF KeyC -
 @30 F5 Digit5 KeyT KeyG KeyV -
 @36 F6 Digit6 KeyY KeyH KeyB Space
 @42 F7 Digit7 KeyU KeyJ KeyN -
 @48 F8 Digit8 KeyI KeyK KeyM -
 @54 F9 Digit9 KeyO KeyL Comma AltRight
 @60 F10 Digit0 KeyP Semicolon Period Fn
 @66 F11 Minus BracketLeft Quote Slash ControlRight
 @72 F12 Equal BracketRight IntlRo ShiftRight ArrowLeft
 @78 Delete Backspace Backslash Enter ArrowUp ArrowDown
 @84 AudioVolumeMute Home PageUp PageDown - ArrowRight
 @90 AudioVolumeDown AudioVolumeUp - - - -
fn 28: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.224.82 3.0.160.2 0.224.227.44 0.231.225.32 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; BracketRight Powersave; Backslash LED_Mode; PageUp PrintScreen; Enter 13.5.1.0; PageDown End; ArrowUp LEDBIRINC; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn:
Flex75_02 keys=92 id=5001 composed wireless
base=Flex75_01 @71 ContextMenu; @77 ControlRight AudioVolumeMute; @82 - ArrowLeft PrintScreen Insert Delete Pause ArrowUp ArrowDown ScrollLock Home End PageUp PageDown ArrowRight AudioVolumeDown AudioVolumeUp
fn 31: Escape 10.2.0.0; F1..F12 亮度减 亮度加 WIN_D 0.0.227.43 0.0.227.55 PrintScreen MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyU ScrollLock; BracketRight Powersave; Backslash LED_Mode; Enter 13.5.1.0; KeyZ..KeyC 13.8.3.0 13.5.0.0 LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Flex75_03 keys=86 id=5002 composed wireless
base=Flex75_01 @78 -; @84 Powersave Delete Home PageUp PageDown; @90 AudioVolumeUp AudioVolumeDown
fn 32: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit3 ledMode1 ledMode2 13.6.2.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; Home 13.5.1.0; KeyJ Insert; KeyL End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 32=fn:
Flex75_04 keys=83 id=5003 composed wireless
base=Flex75_01 @10 -; @75 -; @78 PrintScreen; @84 Delete Insert; @88 End; @90 - -
fn 30: F5..F12 AudioVolumeMute AudioVolumeDown AudioVolumeUp LaunchCalculator MediaPlayPause Stop MediaTrackPrevious MediaTrackNext; Delete 10.2.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.3.0; Digit9..Equal 10.5.0.0 10.5.1.0 13.8.0.0 13.8.3.0; Backspace 10.8.0.0; Insert LED_Mode; KeyU Home; KeyO..BracketRight PrintScreen ScrollLock Pause Insert; PageUp 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 30=fn:
Flex75_05 keys=71 id=5004 wireless
base=Flex75_04 @0 - Escape; @6 -; @12 -; @18 -; @24 -; @29 AudioVolumeDown -; @35 AudioVolumeUp -; @42 -; @48 -; @54 -; @60 -; @66 -; @72 -; @78 -; @84 LEDBIRINC Volume_Brightness LEDBIRDEC Delete PageUp
fn 47: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.8.0.0; KeyW..Backslash 10.10.0.0 Music AudioVolumeDown AudioVolumeUp AudioVolumeMute MediaTrackPrevious MediaPlayPause MediaTrackNext 邮件 主页 LaunchCalculator LED_Mode; KeyA..KeyG 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Enter 13.5.1.0; Delete End; KeyZ..KeyC 13.8.1.0 13.8.2.0 LaunchCalculator; Period 13.3.1.0; Slash 13.3.2.0; ArrowUp LEDBIRINC; PageUp PrintScreen; ControlLeft 13.8.0.0; MetaLeft 10.3.0.0; AltLeft 13.8.3.0; ControlRight Powersave; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 47=fn:
Flex75_06 keys=85 id=5005 composed wireless
base=Flex75_04 @29 AudioVolumeUp; @35 AudioVolumeDown; @78 Delete; @84 Volume_Brightness Home End PageUp PageDown
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 Search 0.227.225.114 0.0.227.55 0.0.227.10 0.227.225.22 WIN_D MediaTrackPrevious MediaPlayPause MediaTrackNext Win_l; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Minus 13.3.1.0; Equal 13.3.2.0; KeyQ..KeyT 10.5.0.0 10.5.1.0 10.5.2.0 10.5.4.0 10.5.5.0; KeyU PrintScreen; Backslash LED_Mode; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space Powersave; ControlRight 10.8.0.0; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
mac 33=fn:
light MAXSPEED=4
Flex75_07 keys=68 id=5006 composed
base=Flex75_05 @29 -; @35 -; @59 -; @65 AltRight; @71 Fn; @77 ControlRight; @82 - ArrowLeft - Insert Delete - ArrowUp ArrowDown; @91 PageUp PageDown; @95 ArrowRight
fn 24: Escape Backquote; Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; Insert LED_Mode; KeyU PrintScreen; KeyA 10.5.0.0; KeyS 10.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space 13.5.1.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Flex75_08 keys=88 id=5007 composed wireless
base=Flex75_04 @10 IntlRo; @78 Home; @85 PageUp PageDown End 1.0.240.0; @108 19.3.1.0 19.3.2.0 AudioVolumeDown AudioVolumeUp
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_D LEDBIRDEC LEDBIRINC MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LED_Mode; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; PageUp Powersave; KeyY..KeyO PrintScreen ScrollLock Pause Insert; PageDown 13.5.1.0; KeyZ profile_exchange; KeyX profile_exchange5; ArrowUp LEDBIRINC; 1.0.240.0 Volume_Brightness; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn:
Flex75_09 keys=86 id=5008 composed wireless
base=Flex75_04 @29 LEDBIRDEC; @35 LEDBIRINC; @47 AudioVolumeUp; @53 AudioVolumeDown; @59 -; @65 AltRight; @71 Fn; @78 Delete; @84 AudioVolumeMute Home
fn 33: Escape 10.2.0.0; F1..F12 我的电脑 主页 邮件 LaunchCalculator Music Stop MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyU..KeyO PrintScreen ScrollLock Pause; BracketRight 13.5.1.0; Backslash LED_Mode; PageUp Powersave; KeyJ Insert; KeyZ..KeyC 13.8.0.0 13.8.3.0 13.8.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn:
Flex75_10 keys=86 id=5009 composed wireless
base=Flex75_06 @10 IntlBackslash; @75 Backslash; @80 -; @84 AI Insert
fn 36: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Digit9 10.5.0.0; Digit0 10.5.1.0; Backspace Powersave; Insert LED_Mode; KeyU PrintScreen; KeyO..BracketLeft ScrollLock Pause Home; End 13.5.1.0; KeyA 10.5.0.0; KeyS 10.5.1.0; PageUp 13.5.0.0; KeyZ LEDONOFF; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ControlRight 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 36=fn:
Flex75_11 keys=69 id=5010 composed wireless
base=Flex75_05 @10 IntlBackslash; @29 -; @35 -; @80 IntlRo; @84 - Backquote Delete PageUp PageDown
fn 40: Digit1..Equal F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12; Backspace 10.2.0.0; KeyE..KeyO 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0 PrintScreen ScrollLock; BracketLeft 13.3.1.0; BracketRight 13.3.2.0; Delete LED_Mode; KeyJ Pause; KeyL Powersave; Enter 13.5.1.0; PageUp Home; KeyZ..KeyN MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 27=fn: @0 10.2.0.0; @12 亮度减; @18 亮度加; @24 WIN_D; @30 0.0.227.43; @36 0.0.227.55; @42 PrintScreen; @48 MediaTrackPrevious; @54 MediaPlayPause; @60 MediaTrackNext; @66 AudioVolumeMute; @72 AudioVolumeDown; @78 AudioVolumeUp; @96 19.3.0.0; Digit1..Equal 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 - - - - - - - -; Backspace 10.8.0.0; KeyE..KeyO - - - - - - -; BracketLeft -; BracketRight Powersave; IntlRo LED_Mode; Delete -; KeyJ -; KeyL -; PageUp -; KeyZ..KeyN - - - - - -; PageDown -; Space -; ArrowLeft 13.3.1.0; ArrowRight 13.3.2.0
Flex75_12 keys=84 id=5011 composed wireless
base=Flex75_01 @10 - MetaLeft; @17 -; @75 -; @84 MediaPlayPause; @90 AudioVolumeUp -; @96 AudioVolumeDown
fn 33: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete 13.5.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyP 13.8.0.0; BracketRight 13.5.1.0; Backslash LED_Mode; PageUp Powersave; KeyZ..KeyB 13.8.6.0 13.8.5.0 13.8.8.0 13.8.7.0 13.8.3.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn:
Flex75_13 keys=85 id=5012 composed wireless
base=Flex75_03 @6 -; @12 F1; @18 F2; @24 F3; @30 F4; @36 F5; @42 F6; @48 F7; @54 F8; @60 F9; @66 F10; @71 - F11; @78 F12; @84 AudioVolumeMute Insert Delete
fn 37: Escape fn锁屏; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; AudioVolumeMute 19.3.0.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.1.0.0; Backspace 10.8.0.0; Insert Powersave; KeyU..KeyP Insert PrintScreen ScrollLock Pause; PageUp Home; KeyZ..KeyV ledMode1 ledMode2 13.6.2.0 13.6.128.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; PageDown End; MetaLeft 10.3.0.0; AltRight LED_Mode; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 37=fn:
Flex75_14 keys=86 id=5013 composed wireless
base=Flex75_03
fn 33=Flex75_03: Backspace 10.8.0.0
Flex75_15 keys=82 id=5014 composed wireless
base=Flex75_13 @10 -; @71 ControlRight; @75 -; @84 Delete Home PageUp PageDown End; @90 - -
fn 41: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 WIN_E 邮件 我的电脑 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete Insert; Digit1..Digit5 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0 14.0.6.0; Home 13.5.1.0; KeyI..KeyP PrintScreen ScrollLock Pause; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyZ..Period 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0 13.8.5.0 13.8.6.0 13.8.7.0 13.8.8.0 13.8.1.1; ArrowUp LEDBIRINC; End LED_Mode; MetaLeft 10.3.0.0; Space 10.8.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 41=fn:
Flex75_16 keys=77 id=5015 composed wireless fnKeys=2
base
 @0 Escape Tab CapsLock ShiftLeft ControlLeft -
 @6 Digit1 KeyQ KeyA KeyZ MetaLeft -
 @12 Digit2 KeyW KeyS KeyX AltLeft -
 @18 Digit3 KeyE KeyD KeyC - -
 @24 Digit4 KeyR KeyF KeyV - -
 @30 Digit5 KeyT KeyG KeyB Space Space
 @36 Digit6 KeyY KeyH KeyN - -
 @42 Digit7 KeyU KeyJ KeyM - -
 @48 Digit8 KeyI KeyK Comma - -
 @54 Digit9 KeyO KeyL Period AltRight AltRight
 @60 Digit0 KeyP Semicolon Slash Fn Fn
 @66 Minus BracketLeft Quote - ControlRight ControlRight
 @72 Equal BracketRight Enter ShiftRight ArrowLeft ArrowLeft
 @78 Backspace Backslash PageDown ArrowUp ArrowDown ArrowDown
 @84 Insert Delete PageUp - ArrowRight ArrowRight
 @90 - LEDBIRINC - - LEDBIRDEC -
fn 38: Escape 10.2.0.0; Digit1..Equal 亮度减 亮度加 0.224.82.0 18.1.227.44 Digit5 Digit6 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Backspace 10.8.0.0; Insert LED_Mode; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyP PrintScreen KeyI KeyO KeyP; KeyH..KeyL Pause ScrollLock Home End; PageDown 13.5.1.0; PageUp Powersave; KeyZ..KeyB 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0 13.8.5.0; ArrowUp LEDBIRINC; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 38=fn:
Flex75_17 keys=91 id=5016 composed wireless
base=Flex75_03 @11 Fn; @29 F1; @35 F2; @47 F3; @53 F4; @59 F5; @65 AltRight; @71 MetaRight; @75 -; @78 Search; @84 Delete Home End
fn 28: F1..F12 14.0.0.0 14.0.1.0 14.0.2.0 F4 AudioVolumeMute AudioVolumeDown AudioVolumeUp MediaTrackPrevious MediaPlayPause MediaTrackNext 0.0.227.43 0.0.226.43; Delete 10.2.0.0; Backspace 10.8.0.0; KeyU..KeyO PrintScreen ScrollLock Pause; KeyJ Insert; @75 Win_l; ShiftLeft LED_Mode; KeyZ 13.8.0.0; ShiftRight 13.5.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; MetaRight 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 28=fn:
Flex75_18 keys=83 id=5017 composed wireless
base=Flex75_06 @29 -; @35 -; @59 Fn; @65 ControlRight; @71 -; @75 IntlRo; @78 Insert; @84 Delete
fn 40: Escape 10.2.0.0; F1..F12 亮度减 亮度加 LaunchCalculator 我的电脑 邮件 主页 MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Insert LED_Mode; Delete 13.5.1.0; Digit1..Digit4 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; Backspace 10.8.0.0; KeyU..KeyO PrintScreen ScrollLock Pause; CapsLock Powersave; Semicolon 13.8.1.1; KeyZ..Slash ledMode1 ledMode2 13.6.2.0 13.6.128.0 13.8.0.0 13.8.3.0 13.8.1.0 13.8.2.0 13.8.5.0 13.8.6.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
Flex75_19 keys=84 id=5018 composed wireless
base=Flex75_01 @10 -; @75 -; @78 -; @84 Delete; @88 19.3.0.0
fn 33: Escape 10.2.0.0; F1..F12 我的电脑 邮件 主页 Search 刷新 Music MediaTrackPrevious MediaPlayPause MediaTrackNext AudioVolumeMute AudioVolumeDown AudioVolumeUp; Home 13.5.1.0; KeyQ..KeyR 14.0.0.0 14.0.1.0 14.0.2.0 14.0.5.0; KeyU..KeyO PrintScreen ScrollLock Pause; Backslash LED_Mode; KeyA 10.5.0.0; KeyS 10.5.1.0; KeyJ..KeyL Insert Home End; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; Space Powersave; ArrowLeft 13.3.1.0; ArrowDown LEDBIRDEC; ArrowRight 13.3.2.0
mac 33=fn:
light MAXSPEED=4
Flex75_20 keys=83 id=5019 composed wireless
base=Flex75_01 @59 -; @84 Home End; @90 - -
fn 27: Escape 10.2.0.0; F1..F12 亮度减 亮度加 0.0.227.43 MediaTrackPrevious MediaPlayPause MediaTrackNext WIN_E 邮件 主页 AudioVolumeMute AudioVolumeDown AudioVolumeUp; Delete LEDONOFF; Home LED_Mode; Backspace 10.8.0.0; End 13.5.1.0; KeyR 14.0.5.0; KeyT 14.0.6.0; KeyU PrintScreen; PageUp 13.3.2.0; PageDown 13.3.1.0; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; ArrowLeft 13.5.0.2; ArrowDown LEDBIRDEC; ArrowRight 13.5.0.1
mac 27=fn:
Flex75_21 keys=84 id=5020 composed wireless
base=Flex75_19
fn 33=Flex75_19:
mac 33=fn:
Flex75_22 keys=87 id=5021
base=Flex75_02 @10 -; @75 -; @78 PrintScreen; @84 ScrollLock; @87 -; @90 Pause; @92 PageUp PageDown End; @96 - -
fn 30: Escape 10.2.0.0; F1..F12 我的电脑 主页 LaunchCalculator Music MediaTrackPrevious MediaTrackNext MediaPlayPause Stop AudioVolumeMute AudioVolumeDown AudioVolumeUp 邮件; Minus 13.3.1.0; Equal 13.3.2.0; Backspace 10.8.0.0; Insert LEDONOFF; KeyO ScrollLock; Backslash LED_Mode; PageUp AI; KeyA 10.5.0.0; KeyS 10.5.1.0; PageDown profile_loop; ArrowUp LEDBIRINC; MetaLeft 10.3.0.0; @47 AudioVolumeDown; @53 AudioVolumeUp; ArrowLeft 13.5.0.0; ArrowDown LEDBIRDEC; ArrowRight 13.5.1.0
Flex75_23 keys=86 id=5022 same=Flex75_01
Flex75_24 keys=86 id=5023 same=Flex75_01
Flex75_25 keys=92 id=5024 same=Flex75_02
Flex75_26 keys=86 id=5025 same=Flex75_03
Flex75_27 keys=83 id=5026 same=Flex75_04
Flex75_28 keys=71 id=5027 same=Flex75_05
Flex75_29 keys=85 id=5028 same=Flex75_06
Flex75_30 keys=86 id=5029 same=Flex75_09
Flex75_31 keys=86 id=5030 same=Flex75_10
Flex75_32 keys=84 id=5031 same=Flex75_12
Flex75_33 keys=85 id=5032 same=Flex75_13
Flex75_34 keys=82 id=5033 same=Flex75_15
Flex75_35 keys=84 id=5034 same=Flex75_19
Flex75_36 keys=87 id=5035 same=Flex75_22
`;
