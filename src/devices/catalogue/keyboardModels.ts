// Made by `npm run generate` from the factory data of the keyboards.

export const keyboardModels = `
class=vd5088 mac
4001 S60_A 61
4002 S60_B 61
4003 S60_C 61
4004 S60_D 61
4005 S60_E 61
4006 S60_F 61
4007 S60_G 61
4008 S60_H 61
4009 S60_I 61
4010 S60_J 61
4011 S60_K 62
4012 S60_L 62
4013 S60_M 62
4014 S60_N 62
4015 S65_A 68
4016 S65_B 68
4018 S65_D 68
4019 S65_E 68
4020 S65_F 68
4021 S65_G 68
4022 S65_H 68
4024 S65_J 68
4025 S65_K 68
4026 S65_L 67
4028 S65_N 68
4029 S65_O 67
4031 S65_Q 68
4032 S65_R 64
4033 S65_S 64
4034 S65_T 64
4047 S65X_M 69
4050 S65X_P 69
4051 S65X_Q 69
4052 S65X_R 69
4053 S65X_S 70
4054 S65X_T 72
4055 S75_A 82
4056 S75_B 82
4057 S75_C 82
4058 S75_D 82
4060 S75_F 83
4062 S75_H 81
4063 S75_I 81
4064 S75_J 84
4083 S75X_N 85
4087 S75X_R 86
4088 S75X_S 86
4089 S75X_T 85
4091 S75X_V 87
4098 S87_F 91
4101 S87_I 88
4109 S104_E 102
4110 S104_F 104
4115 S73_C 73
4119 Kb60_02 61
4122 Kb60_05 61
4123 Kb60_06 61
4126 Kb60_09 61
4131 Kb65H_05 68
4135 Kb65H_09 68
4136 Kb65H_10 67
4141 Kb65H_15 69
4142 Kb65H_16 67
4146 Kb65_04 69
4150 Kb65_08 67
4152 Kb65_10 67
4153 Kb65_11 68
4159 Kb65_17 67
4175 Kb75_01 80
4179 Kb75_05 80
4187 Kb75_13 81
4195 Kb87C_03 85
4215 Kb87T_06 87
4221 Kb87T_12 88
4224 Kb87T_15 88
4225 Kb87T_16 87
4226 Kb94_01 93

class=vd5088 editions
4017 S65_C 68

class=vd5088
4023 S65_I 67
4027 S65_M 68
4030 S65_P 67
4048 S65X_N 69
4049 S65X_O 69
4065 S75_K 84
4092 S75X_W 87
4102 S87_J 88
4113 S73_A 73
4114 S73_B 73
4118 Kb60_01 61
4120 Kb60_03 61
4133 Kb65H_07 68
4134 Kb65H_08 68
4137 Kb65H_11 68
4139 Kb65H_13 68
4143 Kb65_01 68
4145 Kb65_03 68
4148 Kb65_06 69
4154 Kb65_12 69
4158 Kb65_16 68
4160 Kb65_18 68
4181 Kb75_07 81
4185 Kb75_11 83
4188 Kb75_14 80
4192 Kb75_18 84
4234 KbFull_03 108

class=vd5088 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4035 S65X_A 70
4036 S65X_B 70
4037 S65X_C 71
4038 S65X_D 71
4039 S65X_E 71
4040 S65X_F 70
4041 S65X_G 69
4042 S65X_H 71
4043 S65X_I 70
4046 S65X_L 69
4059 S75_E 84
4061 S75_G 83
4069 S75_O 83
4075 S75X_F 86
4076 S75X_G 85
4077 S75X_H 85
4078 S75X_I 86
4079 S75X_J 86
4080 S75X_K 86
4081 S75X_L 86
4082 S75X_M 86
4084 S75X_O 85
4085 S75X_P 87
4086 S75X_Q 85
4093 S87_A 88
4094 S87_B 88
4095 S87_C 89
4100 S87_H 88
4103 S87_K 93
4104 S87_L 90
4105 S104_A 101
4106 S104_B 101
4107 S104_C 101
4108 S104_D 101
4111 S104_G 107
4125 Kb60_08 38
4161 Kb65X_01 73
4163 Kb65X_03 71
4167 Kb65X_07 70
4169 Kb65X_09 75
4170 Kb65X_10 76
4171 Kb65X_11 73
4174 Kb65X_14 71
4194 Kb87C_02 87
4197 Kb87C_05 86
4199 Kb87C_07 86
4201 Kb87C_09 85
4202 Kb87C_10 86
4211 Kb87T_02 88
4213 Kb87T_04 90

class=vd5088 mac knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4044 S65X_J 72
4116 SPad_A 25

class=vd5088 mac caps=japanese knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4045 S65X_K 71
4096 S87_D 91
4097 S87_E 91
4230 Kb94_05 91

class=vd5088 mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4066 S75_L 84
4067 S75_M 84

class=vd5088 mac caps=japanese
4068 S75_N 82

class=vd5088 screen=wide mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4070 S75X_A 85

class=vd5088 screen=large mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4071 S75X_B 85

class=vd5088 screen=dots mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4072 S75X_C 85

class=vd5088 screen=ticker mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4073 S75X_D 85

class=vd5088 screen=strip mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4074 S75X_E 85

class=vd5088 mac ios
4090 S75X_U 87

class=vd5088 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4099 S87_G 90
4117 SPad_B 52
4162 Kb65X_02 75
4196 Kb87C_04 87
4200 Kb87C_08 85
4206 Kb87C_14 85
4207 Kb87C_15 85

class=vd5088 mac side=6
4112 S104_H 108

class=vd5088 wireless
4121 Kb60_04 61
4124 Kb60_07 61
4127 Kb65H_01 69
4129 Kb65H_03 68
4130 Kb65H_04 69
4138 Kb65H_12 68
4149 Kb65_07 68
4151 Kb65_09 67
4155 Kb65_13 68
4177 Kb75_03 84
4178 Kb75_04 84
4190 Kb75_16 80
4204 Kb87C_12 85
4223 Kb87T_14 87
4239 KbFull_08 104

class=vd5088 wireless mac
4128 Kb65H_02 67
4132 Kb65H_06 68
4140 Kb65H_14 68
4144 Kb65_02 68
4156 Kb65_14 68
4157 Kb65_15 67
4180 Kb75_06 84
4189 Kb75_15 81
4212 Kb87T_03 87
4216 Kb87T_07 87
4220 Kb87T_11 89
4222 Kb87T_13 88
4236 KbFull_05 99
4237 KbFull_06 108
4238 KbFull_07 104

class=vd5088 wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4147 Kb65_05 69
4164 Kb65X_04 72
4165 Kb65X_05 73
4172 Kb65X_12 70
4173 Kb65X_13 70
4182 Kb75_08 83
4186 Kb75_12 83
4193 Kb87C_01 87
4198 Kb87C_06 87
4205 Kb87C_13 87
4209 Kb87C_17 86
4214 Kb87T_05 90
4218 Kb87T_09 88
4219 Kb87T_10 90
4227 Kb94_02 93
4229 Kb94_04 91
4232 KbFull_01 104
4233 KbFull_02 101
4235 KbFull_04 103

class=vd5088 knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4166 Kb65X_06 70
4168 Kb65X_08 70

class=vd5088 wireless knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4176 Kb75_02 84
4183 Kb75_09 83
4208 Kb87C_16 86
4210 Kb87T_01 90
4217 Kb87T_08 88
4231 Kb94_06 94

class=vd5088 wireless mac knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4184 Kb75_10 84
4203 Kb87C_11 87

class=vd5088 wireless side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4191 Kb75_17 84

class=vd5088 wireless mac caps=japanese knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4228 Kb94_03 91

class=vd5088-104 wireless mac
4300 Classic_01 61
4301 Classic_02 61
4302 Classic_03 68
4303 Classic_04 68
4304 Classic_05 81
4312 Classic_13 87
4315 Classic_16 90
4316 Classic_17 98
4317 Classic_19 102

class=vd5088-104
4305 Classic_06 85

class=vd5088-104 wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4306 Classic_07 85
4308 Classic_09 86

class=vd5088-104 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4307 Classic_08 85
4309 Classic_10 86

class=vd5088-104 wireless knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4310 Classic_11 86

class=vd5088-104 wireless mac knobs=AudioVolumeDown,Volume_Brightness,AudioVolumeUp
4311 Classic_12 87
4313 Classic_14 87

class=vd5088-104 wireless
4314 Classic_15 89

class=vd5088-104 wireless side=6
3902 Classic_18 100 Fir104

class=vd5088-precision wireless mac
4318 Precision_01 67
4328 Precision_11 80
4329 Precision_12 80
4330 Precision_14 81
4333 Precision_17 85

class=vd5088-precision wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4319 Precision_02 70
4323 Precision_06 71
4327 Precision_10 71
4332 Precision_16 83
4334 Precision_18 103

class=vd5088-precision wireless mac side=6 knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4320 Precision_03 70

class=vd5088-precision wireless mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4321 Precision_04 70

class=vd5088-precision mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4322 Precision_05 70

class=vd5088-precision mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4324 Precision_07 71

class=vd5088-precision wireless mac knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4325 Precision_08 71
4326 Precision_09 71

class=vd5088-precision wireless mac side=6
3901 Precision_13 81 Cedar80

class=vd5088-precision wireless mac caps=japanese
4331 Precision_15 82

class=vd5088-cafe cafe mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4335 Cafe_01 70

class=vd5088-cafe cafe layers=3 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
2802 Cafe_02 84 Birch80

class=vd5088-cafe wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4336 Cafe_03 84
4338 Cafe_05 88

class=vd5088-cafe cafe knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4337 Cafe_04 85
4343 Cafe_10 85

class=vd5088-cafe mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4339 Cafe_06 88
4342 Cafe_09 104

class=vd5088-cafe cafe mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4340 Cafe_07 94

class=vd5088-cafe cafe mac
4341 Cafe_08 99

class=pan1086 wireless mac
4344 Pan65_01 23
4345 Pan65_02 24
4346 Pan65_03 24
4348 Pan65_05 62
4350 Pan65_07 68
4351 Pan65_08 68
4354 Pan65_11 23
4355 Pan65_12 68
4356 Pan87_01 82
4357 Pan87_02 83
4366 Pan87_12 87
4367 Pan87_13 88
4369 PanFull_01 99
4373 PanFull_05 100
4374 PanFull_06 100
4375 PanFull_07 102
4376 PanFull_08 102
4378 PanFull_10 102
4380 PanFull_12 108
4381 PanFull_13 108
4382 PanFull_14 108
4384 PanFull_16 98
4385 PanFull_17 102
4386 PanFull_18 108

class=pan1086 wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4347 Pan65_04 25
4352 Pan65_09 69
4379 PanFull_11 102
4383 PanFull_15 111

class=pan1086 mac
4349 Pan65_06 62

class=pan1086 wireless mac knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4353 Pan65_10 72

class=pan1086 wireless knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp
4358 Pan87_03 83

class=pan1086 wireless mac knobs=AudioVolumeDown,LEDONOFF,AudioVolumeUp
4359 Pan87_04 83
4360 Pan87_05 84
4361 Pan87_06 84
4362 Pan87_07 84
4363 Pan87_08 84
4364 Pan87_09 84

class=pan1086-shared mac
3912 Pan87_10 85 Juniper84

class=pan1086 wireless knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4365 Pan87_11 85
4368 Pan87_14 89

class=pan1086
4370 PanFull_02 100

class=pan1086 wireless
4371 PanFull_03 100
4372 PanFull_04 100
4377 PanFull_09 102

class=yc3123 wireless mac
4387 Yc65_01 62
4388 Yc65_02 66
4393 Yc87_02 84
4394 Yc87_04 84
4399 Yc87_09 88
4400 Yc87_10 89
4403 Yc87_13 87
4405 Yc87_15 92
4406 YcFull_01 99
4407 YcFull_02 100
4408 YcFull_03 101
4413 YcFull_08 108
4415 YcFull_10 108

class=yc3123 mac
4389 Yc65_03 68

class=yc3123 wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4390 Yc65_04 69
4391 Yc65_05 71
3911 Yc87_03 84 Heath80
4396 Yc87_06 86
4397 Yc87_07 86
4398 Yc87_08 87
4401 Yc87_11 90
4409 YcFull_04 102
4410 YcFull_05 102
4411 YcFull_06 103
4412 YcFull_07 106
4414 YcFull_09 108

class=yc3123 mac side=6
4392 Yc87_01 84

class=yc3123 wireless knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4395 Yc87_05 85

class=yc3123 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4402 Yc87_12 90
4416 YcFull_11 111

class=yc3123 wireless
4404 Yc87_14 88`;
