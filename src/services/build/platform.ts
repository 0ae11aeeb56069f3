/*
 * Derives the operating system and browser from the user agent by ordered text searches, and asks
 * the browser's client hints where the Windows version matters. Those answers are asynchronous,
 * the others immediate. A missing `navigator` counts as an empty user agent.
 */
import type { PlatformName } from '../platform/shellBridge';

/** `userAgentData` reports the version of Windows. Firefox and Safari lack it. */
interface NavigatorWithHints {
  userAgentData?: {
    getHighEntropyValues(hints: string[]): Promise<{ platformVersion?: string }>;
  };
}

function userAgent(): string {
  return globalThis.navigator?.userAgent ?? '';
}

export function detectPlatform(agent: string): PlatformName {
  const lower = agent.toLowerCase();
  // The order decides: Android agents contain "Linux" and give linux, and 64-bit Windows must be
  // tested before the plain "windows" that would make it win32.
  if (/macintosh|mac os x/.test(lower)) return 'mac';
  if (lower.includes('linux')) return 'linux';
  if (/win64|wow64/.test(lower)) return 'win64';
  return lower.includes('windows') ? 'win32' : 'other';
}

/** Returns the major number of the Windows platform version; NaN if the browser doesn't report it. */
async function windowsPlatformVersion(): Promise<number> {
  try {
    const { userAgentData } = globalThis.navigator as NavigatorWithHints;
    const hints = await userAgentData?.getHighEntropyValues(['platformVersion']);
    return Number.parseInt(hints?.platformVersion ?? '', 10);
  } catch {
    // NaN fails every comparison, so both callers answer false when the version is unknown.
    return Number.NaN;
  }
}

async function isBelowWin10(): Promise<boolean> {
  const version = /Windows NT (\d+\.\d+)/.exec(userAgent())?.[1];
  if (version === undefined || Number(version) < 10) return false;
  return (await windowsPlatformVersion()) < 10;
}

async function isWin11(): Promise<boolean> {
  return userAgent().includes('Windows NT') && (await windowsPlatformVersion()) >= 10;
}

/**
 * The first match wins. Opera's agent also contains "Chrome", and Chrome's contains "Safari", so
 * the more specific marks must come earlier. Marks are lower case, like the text they are tested
 * on.
 */
const browsers: [name: string, marks: RegExp][] = [
  ['IE', /msie|trident/],
  ['firefox', /firefox/],
  ['UC', /ucbrowser/],
  ['opera', /opera|opr/],
  ['baidu', /bidubrowser/],
  ['sougou', /metasr/],
  ['QQ', /tencenttraveler|qqbrowse/],
  ['maxthon', /maxthon/],
  ['Chrome', /chrome/],
  ['Safari', /safari/],
];

/**
 * Determined once, on loading; `PlatformUtil.getPlatform` reads the user agent anew on each call.
 */
const platform = detectPlatform(userAgent());

export const Platform = { platform, isBelowWin10, isWin11 } as const;

export const PlatformUtil = {
  getPlatform(): Exclude<PlatformName, 'other'> | undefined {
    const name = detectPlatform(userAgent());
    return name === 'other' ? undefined : name;
  },
  isBelowWin10,
  getBrowserType(): string | undefined {
    const lower = userAgent().toLowerCase();
    return browsers.find(([, marks]) => marks.test(lower))?.[0];
  },
} as const;
