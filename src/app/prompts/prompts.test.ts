/*
 * Tests the version check of the local services, the 30-day mute of the update prompt, and the
 * rule for when the user is asked about an unsupported device.
 */
import { describe, expect, it } from 'vitest';
import { needsCompatibilityPrompt } from './compatibility';
import { compareServices, isUpdatePromptMuted, muteUpdatePrompt } from './serviceUpdate';

describe('local services', () => {
  // Parts are compared as numbers: as text, '0.1.6' would sort after '0.1.10'. A leading v in
  // either case is ignored, an absent part counts as 0, and a suffix such as '-beta' makes the
  // result 'unknown'.
  it.each([
    ['0.1.6', 'v0.1.10', 'outdated'],
    ['1.2.10', '1.3.0', 'outdated'],
    ['V1.3', '1.3.0', 'latest'],
    [undefined, '1.3.0', 'missing'],
    ['1.3.0', '', 'unknown'],
    ['1.3.5-beta', '1.3.1', 'unknown'],
  ])('%s against %s on the server are %s', async (installed, newest, result) => {
    const versions = {
      getClientWebIotManagerVersion: async () => installed,
      getServerWebIotManagerVersion: async () => newest,
    };
    expect(await compareServices(versions)).toBe(result);
  });

  it('stay as they are for 30 days when the user wants no updates', () => {
    expect(isUpdatePromptMuted()).toBe(false);
    const day = 24 * 3600 * 1000;
    muteUpdatePrompt(true);
    // The time is passed as an argument, so no fake clock is needed: day 29 is still muted, day 31
    // no longer.
    expect([29, 31].map((days) => isUpdatePromptMuted(Date.now() + days * day))).toEqual([true, false]);
    muteUpdatePrompt(false);
    expect(isUpdatePromptMuted()).toBe(false);
  });
});

/**
 * Each row below overrides some of these facts. With the local services on and the prompt
 * disabled, showJumpToOldDriverModal alone isn't enough to ask.
 */
const quiet = {
  isConnectingWirelessDevicesInWebHidMode: false,
  showJumpToOldDriverModal: false,
  isUseIotSDK: true,
  isCompatibilityPromptDisabled: true,
};

it.each([
  [{}, false],
  [{ isConnectingWirelessDevicesInWebHidMode: true }, true],
  [{ showJumpToOldDriverModal: true }, false],
  [{ showJumpToOldDriverModal: true, isCompatibilityPromptDisabled: false }, true],
  [{ showJumpToOldDriverModal: true, isUseIotSDK: false }, true],
])('with %o the user is asked about an unsupported device: %s', (facts, isAsked) => {
  const all = { ...quiet, ...facts };
  // The second call stands for the desktop build, which must not ask, whatever the facts are.
  expect([needsCompatibilityPrompt(all, false), needsCompatibilityPrompt(all, true)]).toEqual([
    isAsked,
    false,
  ]);
});
