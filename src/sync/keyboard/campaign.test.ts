/*
 * Runs one campaign over four simulated setups that share the common keyboard and override what
 * differs. The bare import comes first, so its module is evaluated before the others.
 */
import '#tests/support/simulatedHid';

import { ordinaryKeyboard } from '#simulator/devices/boards';
import { commonKeyboard, keyOperations, pairOperations } from '#tests/support/campaign/keyboards';
import { campaign } from '#tests/support/campaign/run';

// Spreads are shallow, so the last entry merges handSwitches itself: only its profile is set to 2,
// and the other common values stay.
campaign(
  {
    USB: { ...commonKeyboard, plug: ['repeats', 'magneticKeyboard', { repeatsProfile: true }] },
    'a receiver': {
      ...commonKeyboard,
      plug: ['busy', 'receiver', { radioTime: 50, isVague: true }],
      device: 'busyKeyboard',
    },
    Bluetooth: {
      ...commonKeyboard,
      plug: [
        'vague',
        'bluetoothKeyboard',
        { repeatsProfile: true, hidesRadioVersion: true, withholdsRapidTrigger: true },
      ],
    },
    'USB, with ordinary switches': {
      ...commonKeyboard,
      plug: ['keyboard'],
      id: ordinaryKeyboard.id,
      beside: ['magneticKeyboard'],
      operations: { ...keyOperations, ...pairOperations },
      handSwitches: { ...commonKeyboard.handSwitches, profile: 2 },
    },
  },
  40,
);
