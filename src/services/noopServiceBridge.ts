/** Public API, unused here: the sync engine does this work itself. */
export const NoopServiceBridge = {
  changeWirelessLoopStatus(_status: 'start' | 'stop'): void {},
  HIDAttachSwich(_value: unknown): void {},
  async stopLight(_device: unknown): Promise<void> {},
  async startLight(_device: unknown, _mode: unknown, _setting: unknown): Promise<void> {},
  watchSystemInfo(_value: unknown): void {},
};
