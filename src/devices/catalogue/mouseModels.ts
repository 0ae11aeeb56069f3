// Rows: device ID, model, USB product, onboard profiles, sensor, DPI stages, picture ("-" for the default), then
// features. Stages and features are named in mice.ts.

export const cafeMice = `
3053 MP39 4026 8 PAW3395 to3200 VandryMouselayout7`;

/**
 * Many models share a USB product, so a product alone doesn't tell them apart; the device ID in
 * the first column does. The row of MP05 becomes ID 6105, product 0x4026, name `mouseMP05` and 8
 * profiles, with five DPI stages from 38 to 4028 in steps of 38, and its `noBluetooth` sets
 * `noShowBT`. The "-" has to stay even if features follow, as for MP51: without it, `light5` would
 * be taken for the picture and the mouse would have no light. MP39 is absent because it belongs to
 * `cafeMice`, which feeds a different list.
 */
export const pan1080Mice = `
6101 MP01 4026 8 PAW3395 to26000 VandryMouselayout8 light5 recoil countdown debounce
6171 MP01_Pro 4026 8 PAW3395 to26000 VandryMouselayout8 light5 recoil countdown debounce
6102 MP02 4026 8 PAW3104 to8000 VandryMouselayout8 light5 debounce
6103 MP03 4026 8 PAW3399 to20000 VandryMouselayout7 light3
6104 MP04 5032 8 PAW3395 threeOn VandryMouselayout5
6105 MP05 4026 8 PAWS203 in38s VandryMouselayout7 noBluetooth
6106 MP06 4026 8 PAWS205 in38s VandryMouselayout5_right noBluetooth
6107 MP07 4026 4 PAW3311 to12000 VandryMouselayout7
6108 MP08 5032 6 PAW3950 to40000 ModelMouselayout8_twoSided
6109 MP09 4026 8 PAW3104 to8000 VandryMouselayout7 light5 debounce
6110 MP10 402A 8 PAW3950 to40000 VandryMouselayout5_GamingMouse countdown
6172 MP10_Pro 402A 8 PAW3950 to40000 VandryMouselayout5_GamingMouse countdown
3092 MP11 402A 8 PAW3950 sevenStages ModelMouselayout8_compact
6112 MP12 402A 8 PAW3955 to65000 -
6113 MP13 4026 8 PAW3212 to4800 ModelMouselayout7_compact
6173 MP13_Pro 4026 8 PAW3212 to4800 ModelMouselayout7_compact
6114 MP14 4026 8 PAW3311 to12000 VandryMouselayout7 countdown noBluetooth
6115 MP15 4026 3 PAW3395 to26000 VandryMouselayout8
6116 MP16 5032 8 PAW3311 to12000 VandryMouselayout7
6117 MP17 4026 8 PAW3950 to40000 VandryMouselayout5
6118 MP18 4026 8 PAW3395 threeOn VandryMouselayout7
6119 MP19 4026 8 PAW3395 to26000 VandryMouselayout5_right
6120 MP20 5032 8 PAW3311 fiveStages VandryMouselayout7
6121 MP21 4026 8 PAW3311 to12000 ModelMouselayout8_twoSided
6122 MP22 4026 8 PAW3950 to40000 VandryMouselayout7
6123 MP23 4026 8 PAW3104 to8000 VandryMouselayout5_GamingMouse
6124 MP24 5032 8 PAW3311 fromZero ModelMouselayout8_compact
6125 MP25 4026 8 PAW3950 sevenStages -
6126 MP26 4026 8 PAW3395 to26000 ModelMouselayout7_compact
6127 MP27 4026 8 PAW3212 to4800 VandryMouselayout7
6128 MP28 5032 8 PAW3395 threeOn VandryMouselayout8
6129 MP29 4026 8 PAW3395 to26000 VandryMouselayout7
6130 MP30 4026 8 PAW3311 to12000 VandryMouselayout5
6131 MP31 4026 8 PAW3950 to40000 VandryMouselayout7
6132 MP32 5032 8 PAW3395 threeOn VandryMouselayout5_right
6133 MP33 4026 8 PAW3395 to26000 VandryMouselayout7
6134 MP34 4026 8 PAW3311 fiveStages ModelMouselayout8_twoSided
6135 MP35 4026 8 PAW3311 to12000 VandryMouselayout7
6136 MP36 5032 8 PAW3950 to40000 VandryMouselayout5_GamingMouse
6137 MP37 4026 8 PAW3104 to8000 ModelMouselayout8_compact
6138 MP38 4026 8 PAW3311 fromZero -
6140 MP40 5032 8 PAW3395 to26000 VandryMouselayout7 debounce
6141 MP41 402A 8 PAW3212 to4800 VandryMouselayout8
6142 MP42 402A 8 PAW3395 threeOn VandryMouselayout7
6143 MP43 402A 8 PAW3395 to26000 VandryMouselayout5
6144 MP44 402A 8 PAW3311 to12000 VandryMouselayout7
6145 MP45 4026 8 PAW3950 to40000 VandryMouselayout5_right
6146 MP46 4026 8 PAW3395 threeOn VandryMouselayout7
6147 MP47 4026 8 PAW3395 to26000 ModelMouselayout8_twoSided
6148 MP48 5032 8 PAW3311 fiveStages VandryMouselayout7
6149 MP49 4026 8 PAW3311 to12000 VandryMouselayout5_GamingMouse
6150 MP50 402A 8 PAW3950 to40000 ModelMouselayout8_compact
6151 MP51 4026 8 PAW3104 to8000 - light5
6152 MP52 5032 8 PAW3311 fromZero ModelMouselayout7_compact
6153 MP53 4026 8 PAW3950 sevenStages VandryMouselayout10
6174 MP53_Pro 4026 8 PAW3950 sevenStages VandryMouselayout10
6154 MP54 4026 8 PAW3395 to26000 VandryMouselayout10
6155 MP55 4026 8 PAW3212 to4800 VandryMouselayout11
6156 MP56 5032 8 PAW3395 threeOn ModelMouselayout11_clipboard
6157 MP57 4026 8 PAW3395 to26000 VandryMouselayout9
6158 MP58 5035 8 PAW3311 to12000 ModelMouselayout8_pageKeys`;

/**
 * These rows have the product 503A in common and name no features, so their entries have no
 * `lightLayout`, and their `other` holds only what the DPI stages supply. For MC11, `to65000`
 * gives six stages from 1 to 65000 in steps of 1, while `sevenStages` gives MC34 seven stages from
 * 50 to 42000 in steps of 50. The numbers missing between MC01 and MC61 are in
 * `ch585MiceWithSensorOptions`. Moving a row from one table to the other moves the mouse between
 * `MouseDevices` and `AdvancedSensorMice`, so a model should be in one of them only.
 */
export const ch585Mice = `
6007 MC07 503A 4 PAW3311 to12000 VandryMouselayout7
6011 MC11 503A 4 PAW3955 to65000 ModelMouselayout8_compact
6021 MC21 503A 8 PAW3311 to12000 ModelMouselayout8_twoSided
6022 MC22 503A 4 PAW3950 to40000 VandryMouselayout7
6023 MC23 503A 4 PAW3395 to26000 VandryMouselayout5_GamingMouse
6024 MC24 503A 8 PAW3399 to20000 ModelMouselayout8_compact
6025 MC25 503A 4 PAW3955 to65000 -
6026 MC26 503A 4 PAW3395 to26000 ModelMouselayout7_compact
6027 MC27 503A 8 PAW3950 to40000 VandryMouselayout7
6028 MC28 503A 4 PAW3395 threeOn VandryMouselayout8
6029 MC29 503A 4 PAW3950 to40000 VandryMouselayout7
6030 MC30 503A 8 PAW3395 to26000 VandryMouselayout5
6031 MC31 503A 4 PAW3950 to40000 VandryMouselayout7
6032 MC32 503A 4 PAW3395 threeOn VandryMouselayout5_right
6033 MC33 503A 8 PAW3395 to26000 VandryMouselayout7
6034 MC34 503A 4 PAW3950 sevenStages ModelMouselayout8_twoSided
6035 MC35 503A 4 PAW3311 to12000 VandryMouselayout7
6036 MC36 503A 8 PAW3950 to40000 VandryMouselayout5_GamingMouse
6037 MC37 503A 4 PAW3395 to26000 ModelMouselayout8_compact
6038 MC38 503A 4 PAW3399 to20000 -
6039 MC39 503A 8 PAW3955 to65000 ModelMouselayout7_compact
6040 MC40 503A 4 PAW3395 to26000 VandryMouselayout7
6041 MC41 503A 4 PAW3950 to40000 VandryMouselayout8
6042 MC42 503A 8 PAW3395 threeOn VandryMouselayout7
6043 MC43 503A 4 PAW3950 to40000 VandryMouselayout5
6044 MC44 503A 4 PAW3395 to26000 VandryMouselayout7
6045 MC45 503A 8 PAW3950 to40000 VandryMouselayout5_right
6046 MC46 503A 4 PAW3395 threeOn VandryMouselayout7
6047 MC47 503A 4 PAW3395 to26000 ModelMouselayout8_twoSided
6048 MC48 503A 8 PAW3950 sevenStages VandryMouselayout7
6049 MC49 503A 4 PAW3311 to12000 VandryMouselayout5_GamingMouse
6050 MC50 503A 4 PAW3950 to40000 ModelMouselayout8_compact
6051 MC51 503A 8 PAW3395 to26000 -
6052 MC52 503A 4 PAW3399 to20000 ModelMouselayout7_compact
6053 MC53 503A 4 PAW3311 to12000 VandryMouselayout7
6057 MC57 503A 8 PAW3950 to40000 VandryMouselayout9
6074 MC57_Pro 503A 8 PAW3950 to40000 VandryMouselayout9
6058 MC58 503A 4 PAW3395 to26000 VandryMouselayout9
6059 MC59 503A 4 PAW3950 to40000 VandryMouselayout9
6060 MC60 503A 8 PAW3395 threeOn ModelMouselayout11_sideView
6061 MC61 503A 4 PAW3395 to26000 ModelMouselayout12`;

/**
 * These rows go into `AdvancedSensorMice` and not into `MouseDevices`. For MC01, `light6` selects
 * the `lightLayout` with six effects, and the other four features add `hasRecoilControl`,
 * `isCountDown`, `lowLatency: 104` and `supportTrue8K` to `other`. Features may come in any order,
 * as MC01 and MC55 show, because each option sets a key of its own. The last three rows have the
 * product 5058 instead of 503A. A model's name is also its display name, underscore included, and
 * can't contain a space, since that would shift the columns after it.
 */
export const ch585MiceWithSensorOptions = `
6001 MC01 503A 4 PAW3950 to40000 VandryMouselayout8 light6 recoil countdown lowLatency true8K
6071 MC01_Pro 503A 4 PAW3950 to40000 VandryMouselayout8 light6 recoil countdown lowLatency true8K
6002 MC02 503A 4 PAW3395 to26000 VandryMouselayout8 lowLatency noBluetooth
6072 MC02_Pro 503A 4 PAW3395 to26000 VandryMouselayout8 lowLatency noBluetooth
6003 MC03 503A 8 PAW3950 to40000 VandryMouselayout7 recoil
6073 MC03_Pro 503A 8 PAW3950 to40000 VandryMouselayout7 recoil
6004 MC04 503A 4 PAW3395 threeOn VandryMouselayout5
6005 MC05 503A 4 PAW3395 to26000 VandryMouselayout7 light5
6006 MC06 503A 8 PAW3950 sevenStages VandryMouselayout5_right countdown
6008 MC08 503A 4 PAW3950 to40000 ModelMouselayout8_twoSided
6009 MC09 503A 8 PAW3395 to26000 VandryMouselayout7
6010 MC10 503A 4 PAW3399 to20000 VandryMouselayout5_GamingMouse
6012 MC12 503A 8 PAW3395 to26000 -
6013 MC13 503A 4 PAW3950 to40000 ModelMouselayout7_compact
6014 MC14 503A 4 PAW3395 threeOn VandryMouselayout7
6015 MC15 503A 8 PAW3950 to40000 VandryMouselayout8
6016 MC16 503A 4 PAW3395 to26000 VandryMouselayout7
6017 MC17 503A 4 PAW3950 to40000 VandryMouselayout5
6018 MC18 503A 8 PAW3395 threeOn VandryMouselayout7
6019 MC19 503A 4 PAW3395 to26000 VandryMouselayout5_right
6020 MC20 503A 4 PAW3950 sevenStages VandryMouselayout7
3922 MC54 5058 8 PAW3399 to20000 VandryMouselayout8 light3 true8K
6055 MC55 5058 4 PAW3950 to40000 VandryMouselayout7 true8K lowLatency
6056 MC56 5058 4 PAW3395 to26000 VandryMouselayout5 true8K`;
