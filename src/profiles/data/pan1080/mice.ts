/**
 * Lists the button functions of mice as text, grouped by layout. Each "buttons" line holds for the
 * indented lines below it, up to the next "buttons" line, and each indented line starts with a
 * class followed by its mice. The order of the functions matters: MP01 ends with Dpi PAIR, but
 * MP50 with PAIR Dpi. Names may repeat, as Right does three times for MP53, so a button is known
 * by its place and not by its function. One class can appear under several layouts.
 */
export const mice = `
buttons Left Right Middle Forward Back Dpi PAIR
 CommonMsPan1080 MP01=MP01_Pro MP02 MP03 MP04 MP05 MP06 MP07 MP08 MP09
 CommonMs8KPan1080 MP10=MP10_Pro MP11 MP12
buttons Left Right Middle Forward Back Dpi
 CommonMsPan1080 MP13=MP13_Pro MP14 MP15 MP16 MP17 MP18 MP19 MP20 MP21 MP22 MP23 MP24 MP25 MP26
 CommonMsPan1080 MP27 MP28 MP29 MP30 MP31 MP32 MP33 MP34 MP35 MP36 MP37 MP38
 Pan1080CafeResetMouse MP39
 Pan1080HalfStepMouse MP40
 CommonMs8KPan1080 MP41 MP42 MP43 MP44
buttons Left Right Middle Back Forward Dpi
 CommonMsPan1080 MP45 MP46
buttons Left Right Middle Back Forward Dpi 10.3.0.0
 CommonMsPan1080 MP47 MP48
buttons Left Right Middle Forward Back 10.3.0.0 Dpi
 CommonMsPan1080 MP49
buttons Left Right Middle Forward Back PAIR Dpi
 CommonMs8KPan1080 MP50
buttons Left Right Middle Forward Back Dpi LEDMODELOOP
 CommonMsPan1080 MP51
buttons Left Right Middle Forward Back Dpi Dpi
 CommonMsPan1080 MP52
buttons Left PAIR AI Middle Forward PRINT_SCREEN Right Back WIN_D Left Right Right
 CommonMsPan1080 MP53=MP53_Pro MP54
buttons Left Dpi AI Middle Forward PRINT_SCREEN Right Back WIN_D Left Right Right
 CommonMsPan1080 MP55
buttons Left PAIR CTRL_C Middle Forward CTRL_V Right Back CTRL_X Dpi Right Right
 CommonMsPan1080 MP56
buttons Left PAIR Forward Middle 5.0.3.0 DPI_DEC Right Back DPI_INC
 CommonMsPan1080 MP57
buttons Left 5.0.3.0 Forward Middle PAIR DPI_DEC Right Back DPI_INC
 CommonMs8KPan1080 MP58
`;
