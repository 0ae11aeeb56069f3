// Made by `npm run generate` from the factory data of the keyboards.

export const keyboardModels = `
4001 S60_A 61 win,mac
4002 S60_B 61 win,mac
4003 S60_C 61 win,mac
4004 S60_D 61 win,mac
4005 S60_E 61 win,mac
4006 S60_F 61 win,mac
4007 S60_G 61 win,mac
4008 S60_H 61 win,mac
4009 S60_I 61 win,mac
4010 S60_J 61 win,mac
4011 S60_K 62 win,mac
4012 S60_L 62 win,mac
4013 S60_M 62 win,mac
4014 S60_N 62 win,mac
4015 S65_A 68 win,mac
4016 S65_B 68 win,mac
4017 S65_C 68 win
4018 S65_D 68 win,mac
4019 S65_E 68 win,mac
4020 S65_F 68 win,mac
4021 S65_G 68 win,mac
4022 S65_H 68 win,mac
4023 S65_I 67 win
4024 S65_J 68 win,mac
4025 S65_K 68 win,mac
4026 S65_L 67 win,mac
4027 S65_M 68 win
4028 S65_N 68 win,mac
4029 S65_O 67 win,mac
4030 S65_P 67 win
4031 S65_Q 68 win,mac
4032 S65_R 64 win,mac
4033 S65_S 64 win,mac
4034 S65_T 64 win,mac
4035 S65X_A 70 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4036 S65X_B 70 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4037 S65X_C 71 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4038 S65X_D 71 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4039 S65X_E 71 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4040 S65X_F 70 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4041 S65X_G 69 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4042 S65X_H 71 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4043 S65X_I 70 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4044 S65X_J 72 win,mac AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4045 S65X_K 71 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp japanese
4046 S65X_L 69 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4047 S65X_M 69 win,mac
4048 S65X_N 69 win
4049 S65X_O 69 win
4050 S65X_P 69 win,mac
4051 S65X_Q 69 win,mac
4052 S65X_R 69 win,mac
4053 S65X_S 70 win,mac
4054 S65X_T 72 win,mac
4055 S75_A 82 win,mac
4056 S75_B 82 win,mac
4057 S75_C 82 win,mac
4058 S75_D 82 win,mac
4059 S75_E 84 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4060 S75_F 83 win,mac
4061 S75_G 83 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4062 S75_H 81 win,mac
4063 S75_I 81 win,mac
4064 S75_J 84 win,mac
4065 S75_K 84 win
4066 S75_L 84 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4067 S75_M 84 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4068 S75_N 82 win,mac - japanese
4069 S75_O 83 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4070 S75X_A 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4071 S75X_B 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4072 S75X_C 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4073 S75X_D 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4074 S75X_E 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4075 S75X_F 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4076 S75X_G 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4077 S75X_H 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4078 S75X_I 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4079 S75X_J 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4080 S75X_K 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4081 S75X_L 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4082 S75X_M 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4083 S75X_N 85 win,mac
4084 S75X_O 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4085 S75X_P 87 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4086 S75X_Q 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4087 S75X_R 86 win,mac
4088 S75X_S 86 win,mac
4089 S75X_T 85 win,mac
4090 S75X_U 87 win,mac,ios
4091 S75X_V 87 win,mac
4092 S75X_W 87 win
4093 S87_A 88 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4094 S87_B 88 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4095 S87_C 89 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4096 S87_D 91 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp japanese
4097 S87_E 91 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp japanese
4098 S87_F 91 win,mac
4099 S87_G 90 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4100 S87_H 88 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4101 S87_I 88 win,mac
4102 S87_J 88 win
4103 S87_K 93 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4104 S87_L 90 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4105 S104_A 101 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4106 S104_B 101 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4107 S104_C 101 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4108 S104_D 101 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4109 S104_E 102 win,mac
4110 S104_F 104 win,mac
4111 S104_G 107 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4112 S104_H 108 win,mac
4113 S73_A 73 win
4114 S73_B 73 win
4115 S73_C 73 win,mac
4116 SPad_A 25 win,mac AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4117 SPad_B 52 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4118 Kb60_01 61 win
4119 Kb60_02 61 win,mac
4120 Kb60_03 61 win
4121 Kb60_04 61 win
4122 Kb60_05 61 win,mac
4123 Kb60_06 61 win,mac
4124 Kb60_07 61 win
4125 Kb60_08 38 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4126 Kb60_09 61 win,mac
4127 Kb65H_01 69 win
4128 Kb65H_02 67 win,mac
4129 Kb65H_03 68 win
4130 Kb65H_04 69 win
4131 Kb65H_05 68 win,mac
4132 Kb65H_06 68 win,mac
4133 Kb65H_07 68 win
4134 Kb65H_08 68 win
4135 Kb65H_09 68 win,mac
4136 Kb65H_10 67 win,mac
4137 Kb65H_11 68 win
4138 Kb65H_12 68 win
4139 Kb65H_13 68 win
4140 Kb65H_14 68 win,mac
4141 Kb65H_15 69 win,mac
4142 Kb65H_16 67 win,mac
4143 Kb65_01 68 win
4144 Kb65_02 68 win,mac
4145 Kb65_03 68 win
4146 Kb65_04 69 win,mac
4147 Kb65_05 69 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4148 Kb65_06 69 win
4149 Kb65_07 68 win
4150 Kb65_08 67 win,mac
4151 Kb65_09 67 win
4152 Kb65_10 67 win,mac
4153 Kb65_11 68 win,mac
4154 Kb65_12 69 win
4155 Kb65_13 68 win
4156 Kb65_14 68 win,mac
4157 Kb65_15 67 win,mac
4158 Kb65_16 68 win
4159 Kb65_17 67 win,mac
4160 Kb65_18 68 win
4161 Kb65X_01 73 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4162 Kb65X_02 75 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4163 Kb65X_03 71 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4164 Kb65X_04 72 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4165 Kb65X_05 73 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4166 Kb65X_06 70 win AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4167 Kb65X_07 70 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4168 Kb65X_08 70 win AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4169 Kb65X_09 75 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4170 Kb65X_10 76 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4171 Kb65X_11 73 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4172 Kb65X_12 70 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4173 Kb65X_13 70 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4174 Kb65X_14 71 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4175 Kb75_01 80 win,mac
4176 Kb75_02 84 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4177 Kb75_03 84 win
4178 Kb75_04 84 win
4179 Kb75_05 80 win,mac
4180 Kb75_06 84 win,mac
4181 Kb75_07 81 win
4182 Kb75_08 83 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4183 Kb75_09 83 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4184 Kb75_10 84 win,mac AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4185 Kb75_11 83 win
4186 Kb75_12 83 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4187 Kb75_13 81 win,mac
4188 Kb75_14 80 win
4189 Kb75_15 81 win,mac
4190 Kb75_16 80 win
4191 Kb75_17 84 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4192 Kb75_18 84 win
4193 Kb87C_01 87 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4194 Kb87C_02 87 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4195 Kb87C_03 85 win,mac
4196 Kb87C_04 87 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4197 Kb87C_05 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4198 Kb87C_06 87 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4199 Kb87C_07 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4200 Kb87C_08 85 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4201 Kb87C_09 85 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4202 Kb87C_10 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4203 Kb87C_11 87 win,mac AudioVolumeDown,MediaPlayPause,AudioVolumeUp
4204 Kb87C_12 85 win
4205 Kb87C_13 87 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4206 Kb87C_14 85 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4207 Kb87C_15 85 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4208 Kb87C_16 86 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4209 Kb87C_17 86 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4210 Kb87T_01 90 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4211 Kb87T_02 88 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4212 Kb87T_03 87 win,mac
4213 Kb87T_04 90 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4214 Kb87T_05 90 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4215 Kb87T_06 87 win,mac
4216 Kb87T_07 87 win,mac
4217 Kb87T_08 88 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4218 Kb87T_09 88 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4219 Kb87T_10 90 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4220 Kb87T_11 89 win,mac
4221 Kb87T_12 88 win,mac
4222 Kb87T_13 88 win,mac
4223 Kb87T_14 87 win
4224 Kb87T_15 88 win,mac
4225 Kb87T_16 87 win,mac
4226 Kb94_01 93 win,mac
4227 Kb94_02 93 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4228 Kb94_03 91 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp japanese
4229 Kb94_04 91 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4230 Kb94_05 91 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp japanese
4231 Kb94_06 94 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4232 KbFull_01 104 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4233 KbFull_02 101 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4234 KbFull_03 108 win
4235 KbFull_04 103 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
4236 KbFull_05 99 win,mac
4237 KbFull_06 108 win,mac
4238 KbFull_07 104 win,mac
4239 KbFull_08 104 win`;
