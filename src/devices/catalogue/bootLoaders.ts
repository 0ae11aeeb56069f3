import type { DeviceCatalogueEntry, DeviceKind } from '../types';

// Columns: ID, USB vendor and product, key of the help class, kind. Mice are listed as keyboards: only the help class
// matters.
const rows = `
  -105 3151:4036 helpVd5088        keyboard
  -104 3151:502A helpVd5088        keyboard
  -106 3151:5024 pan108kbrfhelp    keyboard
  -107 3151:503B helpMSCH585       keyboard
  -108 3151:503E helpDgCH585       dongle
  -109 3151:4025 helpMouse         keyboard
  -110 3151:402B helpMouse8K       keyboard
  -111 3151:402E helpDongle        dongle
  -112 3151:5001 helpYc3123        keyboard
  -113 3151:504D helpVd6609        keyboard
  -114 0461:4001 LegacyKbHelp      keyboard
  -115 046A:012E helpVd5088        keyboard
  -116 3151:4016 helpVD5088_YC3121 keyboard
  -117 3151:5057 helpVD6602        keyboard`;

/** Devices that run their boot loader. They are recognised by their USB IDs: no device reports these negative IDs. */
export const BootHelperDevices: readonly DeviceCatalogueEntry[] = rows
  .trim()
  .split('\n')
  .map((row) => {
    const [id, usb = '', name = '', type] = row.trim().split(/ +/);
    const [vid = '', pid = ''] = usb.split(':');
    return {
      isBoot: true,
      id: Number(id),
      vid: Number.parseInt(vid, 16),
      pid: Number.parseInt(pid, 16),
      name,
      displayName: 'help',
      type: type as DeviceKind,
      company: '',
    };
  });
