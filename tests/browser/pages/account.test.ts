/*
 * Takes an account through registration, sign-in, password change, reset by code, an expired
 * session and sign-out, once in each edition. Further tests cover slow replies and a desktop
 * edition without account actions. The steps of the long test build on each other: each password
 * set is the one that the next sign-in needs. The simulated cloud is both the server that the page
 * talks to and the place where results are checked.
 */
import { expect, test } from 'vitest';
import { type LivePage, openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';

const browser = testBrowser();
const email = 'robin@example.com';
const newAccount = {
  Email: email,
  'User Name': 'Rob',
  Password: 'secret-1',
  'Confirm Password': 'secret-1',
};

/** `restart` ends with a page that has lost all it had in memory. */
const editions = {
  // A reload keeps the Playwright page, so the same live object goes on being used.
  async web() {
    const live = await openWithDevices(browser, ['keyboard']);
    return { live, restart: () => live.page.reload().then(() => live) };
  },
  async desktop() {
    const live = await openDesktop(browser, ['keyboard']);
    const restart = async () => {
      // The first context is closed before the second opens. Handing over the simulator rather
      // than a device list keeps the account that was registered in its cloud.
      await live.page.context().close();
      return openDesktop(browser, live.simulator);
    };
    return { live, restart };
  },
};

const press = ({ control }: LivePage, name: string) => control('button', name, 'dialog').click();

async function fill({ page }: LivePage, fields: Record<string, string>) {
  // Without exact, "Password" would also match "Confirm Password" and "Current Password".
  for (const [name, text] of Object.entries(fields)) await page.getByLabel(name, { exact: true }).fill(text);
}

async function signIn(live: LivePage, password: string) {
  await fill(live, { Email: email, Password: password });
  // The fill before leaves the focus in the password field, so Enter goes there. A refused sign-in
  // keeps the dialog open and fails at the next line.
  await live.page.keyboard.press('Enter');
  await live.page.getByRole('dialog').waitFor({ state: 'detached' });
}

test.each(['web', 'desktop'] as const)('in the %s edition an account goes its whole way', async (edition) => {
  const opened = await editions[edition]();
  let { live } = opened;
  const { cloud } = live.simulator;
  const logs: string[] = [];
  // Collects what the page logs for the check at the end of the test.
  live.page.on('console', (line) => logs.push(line.text()));
  await live.waitUntilIdle();

  await live.control('button', 'Sign Up').click();
  await fill(live, newAccount);
  await live.page.getByText('4 to 20 characters, no spaces').waitFor();
  // With force, Playwright skips its checks for whether the button can be clicked, so the click is
  // sent before the agreement is accepted.
  await live.control('button', 'Sign Up', 'dialog').click({ force: true });
  await live.waitForToast('Please accept the user agreement');
  await live.control('checkbox', 'I accept the user agreement').click();
  await press(live, 'Accept');
  // The second click must not register a second account: the list compared after the password
  // change has exactly one entry.
  await live.control('button', 'Sign Up', 'dialog').dblclick();
  await live.control('dialog', 'Sign In').waitFor();
  await expect.poll(() => live.control('textbox', 'Email').inputValue()).toBe('');
  await signIn(live, 'secret-1');

  live = await opened.restart();
  // A new desktop page needs its own listener. In the web edition the page now has two and logs
  // lines twice, which makes no difference to the final match.
  live.page.on('console', (line) => logs.push(line.text()));
  await live.waitUntilIdle();
  await live.navItem('User Center').click();
  await live.page.getByText(email).waitFor();
  await fill(live, {
    'Current Password': 'secret-1',
    'New Password': 'secret-2',
    'Confirm Password': 'secret-2',
  });
  await live.control('button', 'Change Password').click();
  await live.waitForToast('Signed out');
  expect(cloud.accounts.all).toMatchObject([{ name: 'Rob', password: 'secret-2' }]);

  // Reads live when it is called, so it works on the page opened by the restart.
  const askForCode = async () => {
    await press(live, 'Forgot Password?');
    await fill(live, { Email: email });
    await press(live, 'Get Code');
  };
  await live.control('button', 'Sign In/Sign Up').click();
  // Only one request fails, so the second askForCode gets its code.
  cloud.hinder({ path: 'verify_code', times: 1, reply: { status: 500 } });
  await askForCode();
  await live.waitForToast('Failed to send the verification code');
  // The button counts down, from 59s to 10s in this pattern, even though sending failed. Going
  // back and opening the form again makes "Get Code" available.
  await live.page.getByRole('button', { name: /^[1-5]\ds$/, disabled: true }).waitFor();
  await press(live, 'Back');
  await askForCode();
  await live.waitForToast('Verification code sent');
  const code = cloud.accounts.verifyCodes.get(email) ?? '';
  await fill(live, { 'Verification Code': code, Password: 'secret-3', 'Confirm Password': 'secret-3' });
  await press(live, 'Submit');
  await live.control('dialog', 'Sign In').waitFor();
  await signIn(live, 'secret-3');

  // The page still believes it is signed in and learns of the expiry from the reply to its next
  // request.
  cloud.accounts.expireSessions();
  await live.control('button', 'Sign Out').click();
  await live.waitForToast('Your session has expired. Please sign in again');
  await live.control('button', 'Sign In').click();
  await signIn(live, 'secret-3');
  await live.control('button', 'Sign Out').click();
  await live.page.getByText('Not Signed In').waitFor();
  // The three passwords all begin with "secret-", so one pattern finds each of them.
  expect(logs.join('\n')).not.toMatch(/secret-|vdsession/);
});

test('a slow server empties no form that came after, and shows that it is waited for to the end', async () => {
  const live = await openWithDevices(browser, ['keyboard']);
  await live.control('button', 'Sign Up').click();
  await fill(live, newAccount);
  await live.control('checkbox', 'I accept the user agreement').click();
  await press(live, 'Accept');
  const { cloud } = live.simulator;
  const registration = cloud.hold('register');
  await press(live, 'Sign Up');
  // Waits until the request has arrived, so that the form is left while the reply is still
  // outstanding.
  await registration.reached;
  await press(live, 'Back');
  await press(live, 'Forgot Password?');
  await fill(live, { Email: email });
  registration.release();
  await live.waitForToast('Your account has been created');
  // The late success belongs to the registration form and must not clear the address typed into
  // this one.
  await expect.poll(() => live.control('textbox', 'Email').inputValue()).toBe(email);

  await press(live, 'Back');
  await fill(live, { Email: email, Password: 'secret-1' });
  // Puts the page's timers under the test's control, so that 1.5 seconds can pass without real
  // waiting.
  await live.page.clock.install();
  const secondRequest = cloud.hold('get_web_sess');
  await press(live, 'Sign In');
  await secondRequest.reached;
  // Longer than the marks of the first request stay on after its reply.
  await live.page.clock.runFor(1500);
  // The sign-in is still held at its second request, so the button must go on showing that it
  // waits.
  expect(await live.control('button', 'Please wait...').count()).toBe(1);
  secondRequest.release();
  await live.page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('the delivered company file shows no sign-in, community, user centre or share action', async () => {
  const { page, navItem, control } = await openDesktop(browser, ['keyboard'], { companyConfig: undefined });
  await navItem('Macro Editing').click();
  await control('button', 'Create Macro').click();
  // The count below does not wait, so the page has to be complete before it is taken.
  await control('button', 'Rename').waitFor();
  expect(await page.getByRole('button', { name: /Sign|Share|User Center/ }).count()).toBe(0);
});
