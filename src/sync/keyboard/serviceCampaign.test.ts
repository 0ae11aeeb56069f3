/*
 * Runs the shared keyboard campaign on one magnetic keyboard that is reached through the HID
 * service. The client is connected to the simulator's routes by an in-memory transport, so no real
 * service is needed. Client and connection method have to be set before the campaign starts.
 */
import '#tests/support/simulatedHid';

import { createClient, createRouterTransport } from '@connectrpc/connect';
import { deviceManager } from '#devices/deviceManager';
import { CommonHid } from '#services/generated/hid_pb';
import { commonHid } from '#services/hid/commonHid';
import { commonKeyboard } from '#tests/support/campaign/keyboards';
import { campaign } from '#tests/support/campaign/run';
import { controls, fastForwardUntil, type SimulatedPage, simulator } from '#tests/support/simulatedPage';

const { hid } = simulator.services;
commonHid.CLIENT = createClient(
  CommonHid,
  createRouterTransport((router) => hid.routes(router)),
);
deviceManager.setHIDConnectMethod('proto');

/** Ends the session of the HID service. The next one reports the devices as newly connected. */
async function endedSession({ store }: SimulatedPage): Promise<void> {
  const gone = store.getCurrentDeviceList();
  // Let the keyboard reply again: otherwise it isn't found.
  Object.assign(simulator.device('magneticKeyboard'), { dropReplies: 0, failSends: 0 });
  controls.endSessions('hid');
  // An equal count alone would hold before anything has happened, so none of the old records may
  // remain either.
  await fastForwardUntil(() => {
    const there = store.getCurrentDeviceList();
    return there.length === gone.length && !there.some((record) => gone.includes(record));
  });
}

campaign(
  {
    'the HID service': {
      ...commonKeyboard,
      plug: ['magneticKeyboard'],
      mishaps: { endedSession },
      deafTime: 250,
    },
  },
  4,
);
