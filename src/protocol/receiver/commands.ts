/** First byte of the commands to which a receiver itself replies. */
export enum ReceiverCommand {
  FEA_CMD_GETOLED_VERSION = 173,
  FEA_CMD_GET_USB_VERSION = 240,
  FEA_CMD_GET_STATUS = 247,
  FEA_CMD_GET_RF_VERSION = 251,
}
