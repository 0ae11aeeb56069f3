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

/** The next session tells the devices anew. */
async function endedSession({ store }: SimulatedPage): Promise<void> {
  const gone = store.getCurrentDeviceList();
  // A keyboard that keeps silent isn't found again.
  Object.assign(simulator.device('magneticKeyboard'), { dropReplies: 0, failSends: 0 });
  controls.endSessions('hid');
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
