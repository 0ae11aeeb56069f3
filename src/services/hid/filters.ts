export interface ReportDescriptor {
  /** 0 if the interface has no report IDs. */
  reportId: number;
  /** Data bytes without the report ID; 64 when absent. */
  reportCount?: number;
  /** "out-input": output reports whose answers come back as input reports. */
  type: 'feature' | 'input' | 'output' | 'out-input' | 'all';
}

export type HidInterfaceKind =
  'keyboard' | 'mouse' | 'dongle' | 'ble' | 'vendor' | 'bootKeyboard' | 'bootMouse' | 'bootDongle';

export interface HidInterfaceFilter {
  type: HidInterfaceKind;
  vendorId: number;
  productId: number;
  usage: number;
  usagePage: number;
  /** -1 for Bluetooth LE, which has no USB interfaces. */
  interfaceNumber: number;
  /** Maximum report rate over this interface, in Hz. */
  reportRate?: number;
  /** One feature report of 64 bytes (`defaultReports`) when absent. */
  reports?: ReportDescriptor[];
}

export const defaultReports: readonly ReportDescriptor[] = [
  { reportId: 0, reportCount: 64, type: 'feature' },
];

// Rows: usage, usage page, interface, report rate ("-" when none is known), vendor: products.
// Everything but interface and rate is hexadecimal.
const keyboardRows = `
0006 0001  0    - 05AC: 024F
0006 0001  0    - 006F: FD10
0006 0001  0    - 25A7: 2420 2301 2302 2303
0006 0001  0    - 0461: 4002 4003
0006 0001  0    - 3151: 4002 4003
0006 0001  0    - 117F: 4002 4003
0006 0001  0    - 0738: BC11 0A12
0002 FFFF  2    - 25A7: 2422
0002 FFFF  2    - 3151: 4007 4008 4010 4015 4018 401B 401E 4022 402F 4035 403C 5002 500A 5021 5025 502C 502E 5041 504F 5056
0002 FFFF  2    - 25AA: 2005 2006 2007
0002 FFFF  2    - 342D: E3D7 E3D8 E3D9 E3DA E3DB E3DC E3DD E3DE E3DF E3EC E3ED E3EE E3EF E3F0 E3F1 E3F2 E3F3 E3F4
0002 FFFF  2    - 3794: B310 B311 B312 B313 B315 B317 B319 B31A B31B B330 B331 B332 B333 B335 B337 B339 B33A B33B
0002 FFFF  2    - 374A: A204 A213 A216 A222 A225 A228 A231 A242 A260 A262
0002 FFFF  2    - 379A: 1806
0002 FFFF  2    - 38A9: 0017
0002 FFFF  2    - 145F: 0379 038E
0002 FFFF  2    - 38EE: 0001 0003 0009 000A
0002 FFFF  2    - 331A: 5023
0002 FFFF  0    - 3151: 403A
0002 FFFF  1    - 25AA: 8002
0002 FFFF  2 8000 3151: 5009 5029 502D 502F 5030 5033 504C 5054
0002 FFFF  2 8000 3299: 273F
0002 FFFF  2 8000 3984: 03E9 03EA
0002 FFFF  2 8000 374A: A219 A232 A233 A236 A250 A264 A267 A270
0002 FFFF  2 8000 0DB0: EBBE 32C0
0002 FFFF  2 8000 379A: 1803
0002 FFFF  2 8000 38A9: 0000 0006 0015
0002 FFFF  2 8000 2EA8: 2124
0002 FFFF  2 8000 315F: 502F
0002 FFFF  2 8000 391D: 200D 200F 2001
0002 FFFF  2 8000 331A: 3010
0002 FFFF  2 8000 14A5: C046`;

const mouseRows = `
0002 FFFF  2    - 3151: 400B
0002 FFFF  2    - 25AA: 4005 4006 4007
0002 FFFF  2    - 347A: A301 A304
0002 FFFF  2    - 374A: A310 A318
0002 FFFF  2 1000 3151: 4026 5032 5043
0002 FFFF  2 8000 3151: 402A 5035 503A 5058
0002 FFFF  2 8000 25AA: 4019
0002 FFFF  2 8000 374A: A313 A321 A328
0002 FFFF  2 8000 391D: 1004 100F 1008 1015 1028 102F
0002 FFFF  2 8000 38A9: 0019`;

const dongleRows = `
0002 FFFF  2 1000 3151: 4011 4027 5008 5020 5026 5031 5045 504B
0002 FFFF  2    - 3151: 4014 4017 4021 4038 5006 5042 5050 5052
0002 FFFF  2    - 25AA: 2008 4008
0002 FFFF  2    - 342D: E3E0 E3E1 E3E2 E3E6 E3E7 E3E8 E3F5 E3F6 E3F7 E3FB E3FC E3FD
0002 FFFF  2    - 374A: A205 A217 A220 A226 A229 A234 A251 A263 A311 A314 A319
0002 FFFF  2    - 347A: A302 A305
0002 FFFF  2    - 379A: 1807
0002 FFFF  2    - 38A9: 0002
0002 FFFF  2    - 145F: 0376 038D
0002 FFFF  2    - 38EE: 0000 0002
0002 FFFF  2 8000 3151: 402D 5007 502B 5037 5038 503D 503F 5040 504E 5055 505A
0002 FFFF  2 8000 25AA: 4018
0002 FFFF  2 8000 374A: A223 A237 A268 A322 A329
0002 FFFF  2 8000 0DB0: 197E 8E9A
0002 FFFF  2 8000 379A: 1804
0002 FFFF  2 8000 391D: 1A04 1A0E 1A08 1A13 1A25 1A2B 2A05
0002 FFFF  2 8000 14A5: C045`;

const bleRows = `
0202 FF55 -1    - 3151: 5027 5004 4037 4013 402C 401C 401F 4023 4028 503C 5051 505C
0202 FF55 -1    - 342D: E3E3 E3E4 E3E5 E3F8 E3F9 E3FA
0202 FF55 -1    - 347A: A303 A306
0202 FF55 -1    - 374A: A207 A218 A221 A224 A227 A230 A235 A238 A252 A261 A269 A312 A315 A320 A323 A330
0202 FF55 -1    - 379A: 1805 1808
0202 FF55 -1    - 38A9: 0001 0016 0018 0020
0202 FF55 -1    - 145F: 0376 038D
0202 FF55 -1    - 391D: 1006 1010 1009 1016 1029 1030 200E
0202 FF66 -1    - 3151: 4012 401D 4020 4024
0202 FF66 -1    - 374A: A206`;

const bootKeyboardRows = `
0001 000C  0    - 0C45: 7040
0001 000C  0    - 25A7: 2300
0001 FF01  0    - 0461: 4001
0006 0001  0    - 0461: 4001
0001 FF01  0    - 3151: 4001 400D 4016 4019 4036 403B 5001 5024 502A 504D 5057
0002 FFFF  0    - 3151: 401A
0001 FF01  0    - 25AA: 200C 8003 2009 200A 200B`;

const bootMouseRows = `
0001 FF01  0    - 3151: 400A 4025 402B 5036 503B 5044 5059
0001 FF01  0    - 25AA: 400B 400A 4009`;

const bootDongleRows = `
0001 FF01  0    - 3151: 4029 402E 4039 5028 5039 503E 5046 505B
0001 FF01  0    - 25AA: 400C`;

function load(type: HidInterfaceKind, rows: string): HidInterfaceFilter[] {
  return rows
    .trim()
    .split('\n')
    .flatMap((row) => {
      const [head = '', products = ''] = row.split(':');
      const [usage = '', usagePage = '', interfaceNumber, reportRate, vendor = ''] = head.trim().split(/ +/);
      return products
        .trim()
        .split(' ')
        .map((product) => ({
          type,
          vendorId: Number.parseInt(vendor, 16),
          productId: Number.parseInt(product, 16),
          usage: Number.parseInt(usage, 16),
          usagePage: Number.parseInt(usagePage, 16),
          interfaceNumber: Number(interfaceNumber),
          ...(reportRate === '-' ? {} : { reportRate: Number(reportRate) }),
        }));
    });
}

export const keyboardFilters = load('keyboard', keyboardRows);
export const mouseFilters = load('mouse', mouseRows);
export const dongleFilters = load('dongle', dongleRows);
export const bleFilters = load('ble', bleRows);
/** @public */
export const bootKeyboardFilters = load('bootKeyboard', bootKeyboardRows);
/** @public */
export const bootMouseFilters = load('bootMouse', bootMouseRows);
/** @public */
export const bootDongleFilters = load('bootDongle', bootDongleRows);

export const bleFiltersWithReports = bleFilters.map(
  (filter): HidInterfaceFilter => ({
    ...filter,
    reports: [{ reportId: 6, reportCount: 65, type: 'out-input' }],
  }),
);

/** The interface on which a device reports changes made on the device itself. */
export const vendorFilters = [...keyboardFilters, ...mouseFilters, ...dongleFilters].map(
  ({ vendorId, productId }): HidInterfaceFilter => ({
    type: 'vendor',
    vendorId,
    productId,
    usage: 0x0001,
    usagePage: vendorId === 0x3151 && productId === 0x4017 ? 0xfffe : 0xffff,
    interfaceNumber: 1,
    reports: [{ reportId: 0, type: 'input' }],
  }),
);

export const bootFilters = [...bootKeyboardFilters, ...bootMouseFilters, ...bootDongleFilters];

export const deviceFilters = [
  ...keyboardFilters,
  ...mouseFilters,
  ...dongleFilters,
  ...bleFiltersWithReports,
  ...vendorFilters,
];
