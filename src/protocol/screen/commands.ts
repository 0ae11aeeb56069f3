/** First byte of the commands for screens. The numbers are the same for receivers and all keyboard families. */
export enum ScreenCommand {
  FEA_CMD_SET_OLEDOPTION = 34,
  FEA_CMD_SETTFTLCDDATA = 37,
  FEA_CMD_SET_OLEDLUANGAGE = 39,
  FEA_CMD_SET_OLEDCLOCK = 40,
  FEA_CMD_SET_SCREEN_24BITDATA = 41,
  FEA_CMD_SET_MENU = 47,
  FEA_CMD_GETTFTLCDDATA = 165,
  FEA_CMD_GET_SCREEN_24BITDATA = 169,
  FEA_CMD_SET_FLASHCHIPERASSE = 172,
  FEA_CMD_GET_MENU = 175,
}
