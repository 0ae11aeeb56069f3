/** First byte of the commands that start and use the boot loaders of the main chip and the radio chip. */
export enum BootCommand {
  EnterUsbBoot = 0x7f,
  Transfer = 0xba,
  Status = 0xf7,
  EnterRfBoot = 0xf8,
}

/** Second byte of `BootCommand.Transfer`. */
export enum TransferStep {
  Start = 0xc0,
  Finish = 0xc2,
}

/** Commands to upgrade a screen's controller and its flash memory. */
export enum ScreenBootCommand {
  FEA_CMD_SET_OLEDBOOTLOADER = 48,
  FEA_CMD_SET_OLEDBOOTSTART = 49,
  FEA_CMD_SETTFTFLASHDATA = 50,
  FEA_CMD_GET_OLEDBOOTLOADER = 176,
  FEA_CMD_GET_OLEDBOOTCHECKSUM = 177,
  FEA_CMD_GETTFTFLASHDATA = 178,
}

/** Byte with which a boot loader confirms that it has received the complete image. */
export const CONFIRMED = 0x55;

/** Size of the header before the image in a firmware file, in bytes. It depends on the chip. */
export const SHORT_HEADER = 20_480;
export const LONG_HEADER = 65_536;
