import '#tests/support/simulatedHid';

import { mouseSubject } from '#tests/support/campaign/mice';
import { campaign } from '#tests/support/campaign/run';

// Use wireless models without recoil tables: reading the tables by radio would take most of the time.
campaign(
  {
    'a CH585 over USB': mouseSubject('MC01', 'usb'),
    'a PAN1080 over USB': mouseSubject('MP01', 'usb'),
    'a CH585 behind a receiver': mouseSubject('MC05', '24g'),
    'a PAN1080 behind a receiver': mouseSubject('MP02', '24g'),
    'a CH585 over Bluetooth': mouseSubject('MC05', 'bt'),
    'a PAN1080 over Bluetooth': mouseSubject('MP02', 'bt'),
  },
  24,
);
