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
4240 S60_O 61
4241 S60_P 61
4242 S60_Q 61
4243 S60_R 62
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
4244 S65_U 68
4245 S65_V 68
4246 S65_W 68
4247 S65_X 68
4248 S65_Y 68
4047 S65X_M 69
4050 S65X_P 69
4051 S65X_Q 69
4052 S65X_R 69
4053 S65X_S 70
4054 S65X_T 72
4252 S65X_X 69
4055 S75_A 82
4056 S75_B 82
4057 S75_C 82
4058 S75_D 82
4060 S75_F 83
4062 S75_H 81
4063 S75_I 81
4064 S75_J 84
4253 S75_P 82
4254 S75_Q 82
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
4260 Kb60_10 61
4131 Kb65H_05 68
4135 Kb65H_09 68
4136 Kb65H_10 67
4141 Kb65H_15 69
4142 Kb65H_16 67
4262 Kb65H_18 68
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
4118 Kb60_01 61
4158 Kb65_16 68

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
4120 Kb60_03 61
4133 Kb65H_07 68
4134 Kb65H_08 68
4137 Kb65H_11 68
4139 Kb65H_13 68
4143 Kb65_01 68
4145 Kb65_03 68
4148 Kb65_06 69
4154 Kb65_12 69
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
4249 S65X_U 70
4250 S65X_V 70
4251 S65X_W 69
4059 S75_E 84
4061 S75_G 83
4069 S75_O 83
4255 S75_R 84
4256 S75_S 83
4075 S75X_F 86
4077 S75X_H 85
4078 S75X_I 86
4080 S75X_K 86
4081 S75X_L 86
4082 S75X_M 86
4084 S75X_O 85
4085 S75X_P 87
4086 S75X_Q 85
4259 S75X_Z 86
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
4268 Kb87C_18 85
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

class=vd5088 screen=wide mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4070 S75X_A 85
4257 S75X_X 85

class=vd5088 screen=large mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4071 S75X_B 85

class=vd5088 screen=dots mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4072 S75X_C 85
4258 S75X_Y 85

class=vd5088 screen=ticker mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4073 S75X_D 85

class=vd5088 screen=strip mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4074 S75X_E 85

class=vd5088 screen=stripUpright mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4076 S75X_G 85

class=vd5088 company=tovenQX518 layout=Common83_tovenQX518 mac caps=frenchW knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4079 S75X_J 86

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
4261 Kb65H_17 68
4149 Kb65_07 68
4151 Kb65_09 67
4155 Kb65_13 68
4263 Kb65_19 68
4177 Kb75_03 84
4178 Kb75_04 84
4190 Kb75_16 80
4266 Kb75_19 84
4204 Kb87C_12 85
4223 Kb87T_14 87
4239 KbFull_08 104
4616 Tri65_03 68
4619 Tri65_06 68
4621 Tri65_08 69
4622 Tri65_09 69
4626 Tri65_13 67
4627 Tri65_14 68
4540 Tri80_07 84
4516 Tri87_03 89

class=vd5088 wireless mac
4128 Kb65H_02 67
4132 Kb65H_06 68
4140 Kb65H_14 68
4144 Kb65_02 68
4156 Kb65_14 68
4157 Kb65_15 67
4264 Kb65_20 68
4180 Kb75_06 84
4189 Kb75_15 81
4212 Kb87T_03 87
4216 Kb87T_07 87
4220 Kb87T_11 89
4222 Kb87T_13 88
4269 Kb87T_17 87
4236 KbFull_05 99
4237 KbFull_06 108
4238 KbFull_07 104
4551 Tri60_01 61
4552 Tri60_02 61
4553 Tri60_03 61
4554 Tri60_04 61
4555 Tri60_05 61
4556 Tri60_06 61
4557 Tri60_07 61
4558 Tri60_08 61
4614 Tri65_01 68
4615 Tri65_02 68
4617 Tri65_04 68
4618 Tri65_05 68
4620 Tri65_07 69
4623 Tri65_10 68
4624 Tri65_11 68
4625 Tri65_12 67
4628 Tri65_15 68
4629 Tri65_16 64
4630 Tri65_17 69
4631 Tri65_18 68
4632 Tri65_19 68
4633 Tri65_20 69
4526 Tri75_01 82
4527 Tri75_02 82
4528 Tri75_03 81
4529 Tri75_04 82
4530 Tri75_05 83
4531 Tri75_06 81
4532 Tri75_07 81
4533 Tri75_08 82
4574 Tri75K_16 83
4577 Tri75K_19 93
4585 Tri75V_06 85
4586 Tri75V_07 85
4587 Tri75V_08 84
4538 Tri80_05 81
4539 Tri80_06 84
4541 Tri80_08 86
4543 Tri80_10 84
4544 Tri80_11 84
4545 Tri80_12 84
4550 Tri80_17 84
4514 Tri87_01 87
4515 Tri87_02 87
4522 Tri87_09 87
4523 Tri87_10 87
4524 Tri87_11 87
4525 Tri87_12 87
4500 TriFull_01 111
4502 TriFull_03 108
4504 TriFull_05 102
4508 TriFull_09 99
4509 TriFull_10 104
4512 TriFull_13 111
4513 TriFull_14 99

class=vd5088 wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4147 Kb65_05 69
4164 Kb65X_04 72
4165 Kb65X_05 73
4172 Kb65X_12 70
4173 Kb65X_13 70
4265 Kb65X_15 70
4182 Kb75_08 83
4186 Kb75_12 83
4267 Kb75_20 83
4193 Kb87C_01 87
4198 Kb87C_06 87
4205 Kb87C_13 87
4209 Kb87C_17 86
4214 Kb87T_05 90
4218 Kb87T_09 88
4219 Kb87T_10 90
4227 Kb94_02 93
4229 Kb94_04 91
4270 Kb94_07 91
4232 KbFull_01 104
4233 KbFull_02 101
4235 KbFull_04 103
4271 KbFull_09 104
4603 Tri65X_01 72
4604 Tri65X_02 73
4605 Tri65X_03 73
4606 Tri65X_04 72
4607 Tri65X_05 70
4608 Tri65X_06 70
4609 Tri65X_07 71
4610 Tri65X_08 74
4612 Tri65X_10 79
4613 Tri65X_11 72
4596 Tri75C_02 83
4597 Tri75C_03 83
4599 Tri75C_05 82
4600 Tri75C_06 81
4601 Tri75C_07 78
4559 Tri75K_01 88
4560 Tri75K_02 90
4563 Tri75K_05 88
4564 Tri75K_06 86
4567 Tri75K_09 89
4568 Tri75K_10 86
4570 Tri75K_12 88
4571 Tri75K_13 90
4572 Tri75K_14 87
4573 Tri75K_15 89
4578 Tri75K_20 88
4579 Tri75K_21 86
4580 Tri75V_01 85
4581 Tri75V_02 86
4582 Tri75V_03 85
4584 Tri75V_05 86
4589 Tri75V_10 85
4591 Tri75V_12 85
4592 Tri75V_13 85
4593 Tri75V_14 85
4594 Tri75V_15 85
4537 Tri80_04 84
4546 Tri80_13 87
4547 Tri80_14 89
4548 Tri80_15 88
4518 Tri87_05 90
4519 Tri87_06 90
4520 Tri87_07 94
4521 Tri87_08 94
4501 TriFull_02 115
4503 TriFull_04 111
4506 TriFull_07 101
4507 TriFull_08 104
4510 TriFull_11 101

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
4611 Tri65X_09 75
4595 Tri75C_01 82
4602 Tri75C_08 82
4565 Tri75K_07 86
4566 Tri75K_08 87
4583 Tri75V_04 85
4588 Tri75V_09 86
4590 Tri75V_11 83
4505 TriFull_06 104

class=vd5088 wireless mac knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4184 Kb75_10 84
4203 Kb87C_11 87
4569 Tri75K_11 86
4575 Tri75K_17 87
4576 Tri75K_18 87
4511 TriFull_12 25

class=vd5088 wireless side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4191 Kb75_17 84

class=vd5088 wireless mac caps=japanese knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4228 Kb94_03 91
4598 Tri75C_04 86
4561 Tri75K_03 92
4562 Tri75K_04 92

class=vd5088 wireless mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4534 Tri80_01 84
4535 Tri80_02 84
4536 Tri80_03 84
4549 Tri80_16 84

class=vd5088 wireless mac caps=japanese
4542 Tri80_09 88
4517 Tri87_04 91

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

class=vd5088-cafe cafe switches=禾金,磁玉,磁玉pro,磁玉gaming,天王,万磁王 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4335 Cafe_01 70

class=vd5088-cafe cafe layers=3 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
2802 Cafe_02 84 Birch80

class=vd5088-cafe wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4336 Cafe_03 84
4338 Cafe_05 88

class=vd5088-cafe cafe switches=高特,磁玉,磁玉pro,磁玉gaming,天王,万磁王,赤霄轴 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4337 Cafe_04 85
4343 Cafe_10 85

class=vd5088-cafe mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4339 Cafe_06 88
4342 Cafe_09 104

class=vd5088-cafe cafe switches=海木北极轴:海木,磁玉,磁玉pro,磁玉gaming,天王,万磁王 mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4340 Cafe_07 94

class=vd5088-cafe cafe switches=龙华轴,磁神轴 mac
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
4701 Yc60_02 61
4702 Yc60_03 61
4703 Yc60_04 62
4704 Yc60_05 64
4705 Yc60_06 61
4706 Yc60_07 68
4707 Yc60_08 68
4713 Yc60_14 61
4720 Yc75_06 83
4723 Yc75_09 84
4724 Yc75_10 81
4728 Yc75_14 81
4729 Yc75_15 81
4731 Yc75_17 83
4732 Yc86_01 87
4733 Yc86_02 87
4734 Yc86_03 87
4735 Yc86_04 87
4736 Yc86_05 87
4745 Yc86_14 87
4748 Yc96_03 89
4753 Yc96_08 89
4755 Yc96_10 100
4756 Yc96_11 100
4760 Yc96_15 98
4761 Yc96_16 98
4763 Yc108_01 108
4764 Yc108_02 108
4765 Yc108_03 108
4771 Yc108_09 111
4773 Yc108_11 101
4775 Yc108_13 101

class=yc3123 mac
4389 Yc65_03 68
4759 Yc96_14 98
4766 Yc108_04 105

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
4708 Yc60_09 70
4710 Yc60_11 70
4714 Yc60_15 70
4715 Yc75_01 83
4716 Yc75_02 83
4719 Yc75_05 85
4721 Yc75_07 84
4722 Yc75_08 84
4725 Yc75_11 84
4726 Yc75_12 85
4730 Yc75_16 83
4737 Yc86_06 86
4738 Yc86_07 86
4740 Yc86_09 87
4741 Yc86_10 87
4742 Yc86_11 86
4743 Yc86_12 86
4744 Yc86_13 86
4749 Yc96_04 89
4750 Yc96_05 89
4751 Yc96_06 90
4752 Yc96_07 92
4757 Yc96_12 99
4762 Yc96_17 99
4767 Yc108_05 111
4769 Yc108_07 108
4770 Yc108_08 108
4772 Yc108_10 110
4774 Yc108_12 102
4776 Yc108_14 102
4777 Yc108_15 103
4778 Yc108_16 105
4779 Yc108_17 111

class=yc3123 mac side=6
4392 Yc87_01 84
4700 Yc60_01 36

class=yc3123 wireless knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4395 Yc87_05 85

class=yc3123 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4402 Yc87_12 90
4416 YcFull_11 111
4709 Yc60_10 70
4711 Yc60_12 70
4712 Yc60_13 70
4717 Yc75_03 84
4718 Yc75_04 83
4739 Yc86_08 86
4768 Yc108_06 111

class=yc3123 wireless
4404 Yc87_14 88
4727 Yc75_13 83
4746 Yc96_01 89
4747 Yc96_02 89

class=yc3123 wireless mac knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4754 Yc96_09 91
4758 Yc96_13 100

class=yc500 wireless mac
4780 Lite65_01 23
4781 Lite65_02 24
4786 Lite65_08 83
4788 Lite65_10 23
4789 Lite65_11 23
4790 Lite65_12 23
4813 LiteFull_04 98
4818 LiteFull_09 102
4821 LiteFull_12 108
5002 Flex75_03 86
5003 Flex75_04 83
5004 Flex75_05 71
5005 Flex75_06 85
5007 Flex75_08 88
5009 Flex75_10 86
5010 Flex75_11 69
5014 Flex75_15 82
5015 Flex75_16 77
5016 Flex75_17 91
5018 Flex75_19 84
5019 Flex75_20 83
5020 Flex75_21 84
5025 Flex75_26 86
5026 Flex75_27 83
5027 Flex75_28 71
5028 Flex75_29 85
5030 Flex75_31 86
5033 Flex75_34 82
5034 Flex75_35 84
5036 FlexFull_01 109
5037 FlexFull_02 108
5038 FlexFull_03 98
5039 FlexFull_04 98
5043 FlexFull_08 24
5046 FlexFull_11 109
5047 FlexFull_12 108
5048 FlexFull_13 98
5051 FlexFull_16 24

class=yc500 wireless
4782 Lite65_03 60
4783 Lite65_04 69
4787 Lite65_09 83
4791 Lite65_13 69
4793 Lite87_01 85
4794 Lite87_02 85
4795 Lite87_03 85
4796 Lite87_04 84
4798 Lite87_06 88
4801 Lite87_09 86
4803 Lite87_11 89
4804 Lite87_12 88
4805 Lite87_13 88
4807 Lite87_15 85
4808 Lite87_16 85
4809 Lite87_17 88
4811 LiteFull_02 95
4812 LiteFull_03 95
4815 LiteFull_06 99
4817 LiteFull_08 101
4819 LiteFull_10 102
4820 LiteFull_11 104
4822 LiteFull_13 99
4823 LiteFull_14 102
5013 Flex75_14 86
5017 Flex75_18 83

class=yc500
4784 Lite65_05 74
4785 Lite65_06 82
5006 Flex75_07 68
5021 Flex75_22 87
5035 Flex75_36 87

class=yc500 screen=ticker wireless
3913 Lite65_07 82 Larch80
4792 Lite65_14 82

class=yc500 wireless caps=japanese
4797 Lite87_05 89

class=yc500 screen=wide wireless knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4799 Lite87_07 86

class=yc500 wireless knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4800 Lite87_08 86
4816 LiteFull_07 101
5001 Flex75_02 92
5024 Flex75_25 92

class=yc500 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4802 Lite87_10 86

class=yc500-highrate knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4806 Lite87_14 90

class=yc500 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4810 LiteFull_01 90

class=yc500-sidelight wireless side=6
4814 LiteFull_05 99

class=yc500 wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5000 Flex75_01 86
5008 Flex75_09 86
5012 Flex75_13 85
5022 Flex75_23 86
5023 Flex75_24 86
5029 Flex75_30 86
5032 Flex75_33 85
5042 FlexFull_07 100
5050 FlexFull_15 100

class=yc500 wireless mac knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
5011 Flex75_12 84
5031 Flex75_32 84
5040 FlexFull_05 100
5041 FlexFull_06 100
5049 FlexFull_14 100

class=yc500-shared wireless mac
5044 FlexFull_09 88
5045 FlexFull_10 98
5052 FlexFull_17 88

class=vd5088-yc3121 mac
4824 Slim_01 61
4825 Slim_02 62
4826 Slim_03 67
4827 Slim_04 83
4828 Slim_06 83
5053 SlimX_01 69
5056 SlimX_04 83
5057 SlimX_05 68
5058 SlimX_06 89
5059 SlimX_07 69
5060 SlimX_08 83
5061 SlimX_09 89

class=vd5088-yc3121 wireless mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
3903 Slim_05 84 Gorse80

class=vd5088-yc3121
5054 SlimX_02 68
5055 SlimX_03 68

class=vd6609 mt mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5078 Air87_01 83
5084 Air87_07 83
5085 Air87_08 86
5086 Air87_09 86
5062 AirFull_01 105
5076 AirFull_15 105

class=vd6609 mt mac
5079 Air87_02 92
5082 Air87_05 87
5083 Air87_06 67
5093 Air87_16 92
5095 Air87_19 89
5096 Air87_20 67
5098 Air87_22 92
5063 AirFull_02 108

class=vd6609 mt mac knobs=ArrowLeft_index1,MediaPlayPause,ArrowRight_index1,AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5080 Air87_03 92

class=vd6609 mt mac knobs=AudioVolumeDown,Powersave,AudioVolumeUp
5081 Air87_04 84

class=vd6609 mt mac side=5 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5087 Air87_10 90
5097 Air87_21 90

class=vd6609 mt mac knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
5088 Air87_11 86

class=vd6609 mt mac caps=german knobs=AudioVolumeDown,MediaPlayPause,AudioVolumeUp
5089 Air87_12 87

class=vd6609 mt mac knobs=AudioVolumeUp,AudioVolumeMute,AudioVolumeDown
5090 Air87_13 84
5091 Air87_14 93

class=vd6609 mt mac knobs=AudioVolumeUp,Null,AudioVolumeDown
5092 Air87_15 90

class=vd6609 mt mac side=6
5094 Air87_17 88

class=vd6609 mt mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
3198 Air87_18 84 Maple80

class=vd6609 mac
5064 AirFull_03 101
5066 AirFull_05 107
5068 AirFull_07 104
5069 AirFull_08 99
5071 AirFull_10 108
5072 AirFull_11 101
5074 AirFull_13 101

class=vd6609 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5065 AirFull_04 103
5067 AirFull_06 101

class=vd6609 mac knobs=ArrowLeft_index1,MediaPlayPause,ArrowRight_index1,BracketLeft_index1,KeyI_index1,BracketRight_index1,AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5070 AirFull_09 114

class=vd6609 mac knobs=AudioVolumeDown,Fn,AudioVolumeUp
5073 AirFull_12 23
5077 AirFull_16 23

class=vd6609 mac knobs=AudioVolumeDown,Escape,AudioVolumeUp
5075 AirFull_14 24

class=vd6602 mac
5111 Link75_01 87
5113 Link75_03 87
5115 Link75_06 84
5117 Link75_08 87
5122 Link75_13 79
5126 Link75_17 80
5127 Link75_18 73
5128 Link75_19 64

class=vd6602 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5112 Link75_02 83
5123 Link75_14 83
5125 Link75_16 83

class=vd6602 mac side=6 knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
3330 Link75_04 85 Hazel80
5118 Link75_09 82
5121 Link75_12 84
5132 Link75_23 82

class=vd6602 mac side=6
5114 Link75_05 88
5116 Link75_07 87
5120 Link75_11 87
5129 Link75_20 85

class=vd6602 noLightSync mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5119 Link75_10 83
5131 Link75_22 83

class=vd6602 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp,ArrowLeft_index1,Enter_index1,ArrowRight_index1
5124 Link75_15 96

class=vd6602 mac knobs=AudioVolumeDown,Powersave,AudioVolumeUp
5130 Link75_21 86

class=vd6602 deep24 mac
5099 LinkFull_01 101
5100 LinkFull_02 108
5105 LinkFull_07 97
5107 LinkFull_09 21

class=vd6602 deep24 mac knobs=AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
5101 LinkFull_03 107
5106 LinkFull_08 110
5108 LinkFull_10 106
5109 LinkFull_11 107

class=vd6602 deep24 mac knobs=AudioVolumeDown,Escape,AudioVolumeUp
5102 LinkFull_04 24
5110 LinkFull_12 24

class=vd6602 deep24 mac knobs=AudioVolumeDown,Backspace_index1,AudioVolumeUp
5103 LinkFull_05 24

class=vd6602
5104 LinkFull_06 21`;
