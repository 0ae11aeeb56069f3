/*
 * Checks how the build services read their surroundings: the platform and browser from a stubbed
 * `navigator`, the versions from the texts that the desktop shell hands over, and the company
 * folder with and without the shell's bridge. The version readers get their input as arguments,
 * whereas the edition is fixed when its module loads, so that test has to import the module twice.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import delivered from '../../../APPVersion.json';
import { shellBridgeName } from '../platform/shellBridge';
import { detectPlatform, Platform, PlatformUtil } from './platform';
import { builtInVersionInfo, readCompanyConfig, readVersionInfo } from './versions';

/**
 * IOTVersion differs from the built-in 222, so a result of 300 proves that the record was read.
 */
const info = {
  companyConfig: '{}',
  versionRecord: JSON.stringify({ ...delivered, IOTVersion: '300' }),
  applicationPath: '',
  userDataPath: '',
  pathSeparator: '/',
} as const;

// Without this, a stubbed `navigator`, shell bridge or silenced console would leak into the next
// test.
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

describe('the platform', () => {
  it.each([
    ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Safari/605', 'mac', 'Safari'],
    ['Mozilla/5.0 (Linux; Android 14) Chrome/120 Safari/537', 'linux', 'Chrome'],
    ['Mozilla/5.0 (Windows NT 10.0; Win64; x64) Chrome/120 Edge/18', 'win64', 'Chrome'],
    ['Mozilla/5.0 (Windows NT 6.1; WOW64) Chrome/49 OPR/36', 'win64', 'opera'],
    ['Mozilla/4.0 (compatible; MSIE 8.0; Windows NT 5.1)', 'win32', 'IE'],
    ['SomeConsole/1.0', 'other', undefined],
  ])('of "%s" is %s', (userAgent, platform, browser) => {
    vi.stubGlobal('navigator', { userAgent });
    expect(detectPlatform(userAgent)).toBe(platform);
    expect(PlatformUtil.getPlatform()).toBe(platform === 'other' ? undefined : platform);
    expect(PlatformUtil.getBrowserType()).toBe(browser);
  });

  it.each([
    ['Windows NT 10.0', '0.3.0', [true, false]],
    ['Windows NT 10.0', '10.0.0', [false, true]],
    ['Windows NT 10.0', undefined, [false, false]],
    ['Windows NT 6.1', '0.1.0', [false, false]],
    ['Macintosh', '14.0.0', [false, false]],
  ])(
    'on %s with platform version %s is below 10, is 11: %s',
    async (userAgent, platformVersion, expected) => {
      // An undefined version also leaves out `userAgentData`, as in browsers that lack it. The
      // parsed version is then NaN, and both answers are false.
      const userAgentData = platformVersion && { getHighEntropyValues: async () => ({ platformVersion }) };
      vi.stubGlobal('navigator', { userAgent, userAgentData });
      expect([await Platform.isBelowWin10(), await Platform.isWin11()]).toEqual(expected);
    },
  );
});

describe('the versions', () => {
  it('come from the delivered file, with what the company sets', () => {
    const read = (config: object) =>
      readVersionInfo(info, readCompanyConfig({ ...info, companyConfig: JSON.stringify(config) }));
    // An empty `appVersion` falls back to the record. The comparison also ties APPVersion.json to
    // `builtInVersionInfo`: apart from IOTVersion, changing a version in just one of them fails
    // here.
    expect(read({ appVersion: '' })).toEqual({ ...builtInVersionInfo, IOTVersion: '300' });
    expect(read({ appVersion: '4.0.0' })).toMatchObject({ APPVersion: '4.0.0', IOTVersion: '300' });
    expect(readVersionInfo(undefined, {})).toMatchObject({ APPVersion: '', WebIotManagerVersion: '0.1.6' });
  });

  it('survive damaged files', () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    const damaged = { ...info, companyConfig: '', versionRecord: '[1]' };
    expect(readVersionInfo(damaged, readCompanyConfig(damaged))).toEqual(builtInVersionInfo);
    // One message for each damaged file: the empty company text and the record that holds an
    // array.
    expect(log).toHaveBeenCalledTimes(2);
  });
});

it('shows the folder of the build in the desktop edition, that of the device elsewhere', async () => {
  const web = await import('./buildCompany');
  expect([web.isDesktopBuild, web.companyDir('arqen')]).toEqual([false, 'company/company_arqen']);
  // Clears the module cache, so that the next import evaluates the modules again, now with the
  // bridge in place.
  vi.resetModules();
  vi.stubGlobal(shellBridgeName, { info });
  const desktop = await import('./buildCompany');
  expect(desktop.isDesktopBuild).toBe(true);
  expect(desktop.companyDir('arqen')).toBe(`company/company_${desktop.BuildCompany.currentCompany}`);
});
