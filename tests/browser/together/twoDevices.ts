import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import type { LivePage } from '#tests/support/application';

export const [KEYBOARD, MOUSE] = ['S75X_A', 'MC01'];

/** The keyboard and the mouse. */
export const both = async () => [await modelKeyboard(KEYBOARD), deviceKinds.modelMouse({ model: MOUSE })];

/** A text of each page. One that is left before its code has come sets up nothing, so a visit waits for it. */
const landmarks = {
  'Key Settings': 'Selected Button',
  'Pointer Settings': 'Polling Rate',
  'Performance Settings': 'Lift-Off Distance',
  'Keyboard Settings': 'Basic Characters',
  'Fn Layer Settings': 'Read Device Configuration',
  'Macro Editing': 'Start Recording',
  'Display Settings': 'Frame Interval',
  'Light Settings': 'Effect Speed',
  'Light Sync': 'Music Effect',
  'Local Configurations': 'No Data',
  'Community Share': 'Most Popular',
  'User Center': 'Not Signed In',
  More: 'Firmware Version',
};

export type PageName = keyof typeof landmarks;

export async function visit({ page, navItem }: LivePage, ...names: PageName[]) {
  for (const name of names) {
    await navItem(name).click();
    await navItem(name).and(page.locator('[aria-current="true"]')).waitFor();
    await page.getByText(landmarks[name]).first().waitFor();
  }
}
