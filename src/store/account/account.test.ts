/*
 * Runs the account operations against a simulated cloud and reads the messages they show. The
 * tests sign in the demo account through `signedIn`, which also passes HTTP status events to
 * `endExpiredSession`, then call operations and compare messages, sent requests or the remaining
 * traces of the session. Faulty forms must stop before a request, expired sessions must vanish
 * from store and storage, and other refusals must leave the user signed in.
 */
import { expect, onTestFinished, test } from 'vitest';
import { CommunityApi } from '#services/cloud/communityApi';
import { SessionStore } from '#services/kv/sessionStore';
import { type HttpStatusEvent, httpStatusBus } from '#services/streams';
import { demoAccount } from '#simulator/cloud/accounts';
import type { AppStore } from '#store';
import { testCloud, testIotDb } from '#tests/support/cloud';
import { keyboardFixture } from '#tests/support/testStore';
import { listenToMessages } from '#tests/support/works';
import { blankMacro } from '../macros';
import { changePassword, register, resetPassword, signIn, signOut } from './operations';
import { endExpiredSession } from './session';

const { email, password } = demoAccount;
const fresh = { email, password: 'second', confirmation: 'second' };
const newUser = { ...fresh, userName: 'Robin', isAgreed: true };

async function signedIn() {
  const [cloud] = await Promise.all([testCloud(), testIotDb()]);
  const { store } = keyboardFixture();
  // Without this subscription, an expired session would be reported on the bus but not end in this
  // store.
  const follow = (event: HttpStatusEvent) => endExpiredSession(store, event);
  httpStatusBus.subscribe(follow);
  onTestFinished(() => httpStatusBus.unsubscribe(follow));
  cloud.accounts.add();
  await signIn(store, { email, password });
  // Drop the sign-in request, so that a test sees just what it causes itself.
  cloud.requests.length = 0;
  return { cloud, store, messages: listenToMessages() };
}

/**
 * Counts what is left of a session, in the store and in `SessionStore`: 3 while signed in, 0 once
 * it's forgotten.
 */
const traces = async (store: AppStore) =>
  [
    store.currentUser,
    ...(await SessionStore.getSessionUser()),
    ...(await SessionStore.getUserSessionPath()),
  ].filter(Boolean).length;

type Call = (store: AppStore) => Promise<unknown>;

// `undefined` stands for a refusal without a message, as for an empty field in `changePassword`.
// The address `a@b.` fails because nothing follows its last dot.
test.each<[string | undefined, Call]>([
  ['请填写完整信息', (store) => signIn(store, { email, password: '' })],
  ['邮箱格式不正确', (store) => signIn(store, { email: 'a@b.', password })],
  ['邮箱格式不正确', () => register({ ...newUser, email: 'a@b@c.de' })],
  ['两次密码输入不一致', () => register({ ...newUser, confirmation: 'other' })],
  ['请同意用户协议', () => register({ ...newUser, isAgreed: false })],
  ['请填写完整信息', (store) => resetPassword(store, { ...fresh, code: '' })],
  ['两次密码输入不一致', (store) => resetPassword(store, { ...fresh, code: '1', confirmation: 'other' })],
  [
    '两次密码输入不一致',
    (store) => changePassword(store, { ...fresh, oldPassword: password, confirmation: 'x' }),
  ],
  [undefined, (store) => changePassword(store, { ...fresh, oldPassword: '' })],
])('a faulty form is not sent (%#): %s', async (reason, call) => {
  const { cloud, store, messages } = await signedIn();
  expect(await call(store)).toBe(false);
  expect([messages(), cloud.requests]).toEqual([reason ? [`error: ${reason}`] : [], []]);
});

test.each<[string, Call]>([
  ['signing out', signOut],
  ['changing the password', (store) => changePassword(store, { ...fresh, oldPassword: password })],
  ['sharing', (store) => store.handleShareMacro(blankMacro(), '')],
  ['rating', () => CommunityApi.evaluateImage('', 1, 1)],
])('a session that has expired is forgotten on %s', async (_, call) => {
  const { cloud, store } = await signedIn();
  cloud.accounts.expireSessions();
  await call(store);
  // Poll, because `endExpiredSession` doesn't wait until the stored session is deleted.
  await expect.poll(() => traces(store)).toBe(0);
});

test('other refusals are told, and leave the user signed in', async () => {
  const { cloud, store, messages } = await signedIn();
  await resetPassword(store, { ...fresh, code: 'wrong' });
  await register(newUser);
  await changePassword(store, { ...fresh, oldPassword: 'wrong' });
  await store.handleShareMacro(blankMacro(), '');
  await store.handleShareMacro(blankMacro(), '');
  // From here on the cloud can't be reached, so signing out fails and must not delete the session.
  cloud.hinder({ dead: true });
  await signOut(store);
  expect(messages()).toEqual([
    'error: 验证码不正确',
    'error: 注册失败',
    'error: 密码修改失败：The old password is wrong',
    'success: 分享成功',
    'error: 宏已被分享过',
    'error: 网络连接失败',
  ]);
  expect(await traces(store)).toBe(3);
});
