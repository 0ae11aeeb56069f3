import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { CommonKbVd5088 } from '../vd5088/commonKbVd5088';
import { CommonDgCh585, CommonDongle } from './commonDongle';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const own = { type: 'dongle', connect: 'usb' } as const;

it.each([
  [CommonDongle, 37, 0x37, 0x10],
  [CommonDongle, 0, undefined, 0x10],
  [CommonDongle, 0x0225, 0x200, 0x10],
  [CommonDgCh585, 1, 0x01f0, 0],
])('%o reads the word %i as version %s', async (Device, version, usb, rf) => {
  const { device } = await connectKeyboard(Device, deviceKinds.receiver({ version }), own);
  expect([await fastForward(device.getUSBVersion()), await fastForward(device.getRFVersion())]).toEqual([
    usb,
    rf,
  ]);
});

it('its own questions take turns with those that it relays', async () => {
  const receiver = deviceKinds.receiver({ name: 'busyReceiver', version: 12, screenVersion: 0x104 });
  const { device, board } = await connectKeyboard(CommonDongle, receiver, own);
  const keyboard = new CommonKbVd5088({ ...device.deviceType, type: 'keyboard', connect: '24g' });
  board.versions.screen = 0x207;
  const answers = Promise.all([
    keyboard.getOledVersion(),
    device.getOledVersion(),
    keyboard.getDeBounce(),
    device.getUSBVersion(),
    device.getDeviceIsBoot(),
  ]);
  expect(await fastForward(answers)).toEqual([
    { oledVersion: 0x207 },
    { oledVersion: 0x104 },
    8,
    0x12,
    false,
  ]);
});
