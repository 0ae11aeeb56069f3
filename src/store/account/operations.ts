// Operations show their result as a message, and return whether they succeeded. The rules for names and passwords are
// only hints in the forms: the server enforces them.
import { getCurrentStrings, type TextKey } from '#i18n/text';
import { AccountApi, AccountCode, type AccountReply } from '#services/cloud/accountApi';
import { companyKey } from '#services/cloud/company';
import { notify, notifyFailure, notifyServerReason } from '#services/notify';
import type { AppStore } from '../index';
import { isEmail } from './rules';
import { endSession } from './session';

export interface Credentials {
  email: string;
  password: string;
}

interface NewCredentials extends Credentials {
  confirmation: string;
}

/**
 * Returns false, so that a caller can show the reason and stop in one statement.
 */
function refuse(reason: TextKey): false {
  notify('error', reason);
  return false;
}

/**
 * Without a confirmation, as on signing in, the password stands in for it and the last check
 * passes. Just the first fault is told: an empty address gives 请填写完整信息, not the message about its
 * format.
 */
function isComplete(fields: Credentials & Partial<NewCredentials>): boolean {
  const { email, password, confirmation = password } = fields;
  if (Object.values(fields).includes('')) return refuse('请填写完整信息');
  if (!isEmail(email)) return refuse('邮箱格式不正确');
  return confirmation === password || refuse('两次密码输入不一致');
}

/** If the server sends a message for each field, only the first is used, and only if there is a translation. */
function reasonOf({ errMsg }: AccountReply): string | undefined {
  // A plain string is returned as it is, translated or not.
  if (typeof errMsg !== 'object') return errMsg;
  const [field = '', text = ''] = Object.entries(errMsg)[0] ?? [];
  // The message goes before the field name: with `{ email: 'taken' }`, `taken` is tried first,
  // then `email`. The result is the key, not its translation.
  return [text, field].find((key) => Object.hasOwn(getCurrentStrings(), key));
}

/**
 * Shows the server's reason for a failure if there is one, else the general text in `failure`.
 */
function notifyOutcome(reply: AccountReply, success: TextKey, failure: TextKey): boolean {
  if (reply.errCode === 0) notify('success', success);
  else notifyServerReason(reasonOf(reply) || failure);
  return reply.errCode === 0;
}

export async function signIn(store: AppStore, fields: Credentials): Promise<boolean> {
  if (!isComplete(fields)) return false;
  const reply = await AccountApi.userLogin(companyKey, fields.email, fields.password);
  if (reply.errCode === 0) {
    store.currentUser = reply.data;
    // `resetPassword` and `changePassword` set this flag; a successful sign-in clears it.
    store.hasNewPassword = false;
  }
  return notifyOutcome(reply, '登录成功', '登录失败');
}

/**
 * Doesn't sign the new user in: the store isn't touched.
 */
export async function register(fields: NewCredentials & { userName: string; isAgreed: boolean }) {
  const { userName, email, password, isAgreed } = fields;
  if (!isComplete(fields)) return false;
  if (!isAgreed) return refuse('请同意用户协议');
  const reply = await AccountApi.userRegister(companyKey, userName, 'male', email, password);
  return notifyOutcome(reply, '注册成功', '注册失败');
}

export const requestVerifyCode = async (email: string): Promise<boolean> =>
  notifyOutcome(await AccountApi.reqFindPassVerifyCode(companyKey, email), '验证码已发送', '验证码发送失败');

export async function resetPassword(
  store: AppStore,
  fields: NewCredentials & { code: string },
): Promise<boolean> {
  if (!isComplete(fields)) return false;
  const reply = await AccountApi.findPassword(companyKey, fields.email, fields.code, fields.password);
  if (reply.errCode === 0) store.hasNewPassword = true;
  // A wrong code gets its own message here; other failures go through `notifyOutcome`.
  if (reply.errCode === AccountCode.wrongVerifyCode) return refuse('验证码不正确');
  return notifyOutcome(reply, '密码重置成功', '密码修改失败');
}

/**
 * On failure the store is left as it was, since `endSession` runs only after the server has
 * agreed. `changePassword` turns `tellsFailure` off, so that no error follows its message of
 * success.
 */
export async function signOut(store: AppStore, { tellsFailure = true } = {}): Promise<boolean> {
  const reply = await AccountApi.userLogout(companyKey);
  if (reply.errCode !== 0) {
    const reason = reasonOf(reply);
    if (reason && tellsFailure) notifyServerReason(reason);
    return false;
  }
  await endSession(store);
  notify('success', '登出成功');
  return true;
}

/** Afterwards, the user is signed out and has to sign in with the new password. */
export async function changePassword(
  store: AppStore,
  fields: { oldPassword: string; password: string; confirmation: string },
): Promise<boolean> {
  // An empty field is refused without a message, unlike in `isComplete`.
  if (Object.values(fields).includes('')) return false;
  if (fields.password !== fields.confirmation) return refuse('两次密码输入不一致');
  const reply = await AccountApi.userChangePassword(companyKey, fields.oldPassword, fields.password);
  if (reply.errCode !== 0) {
    // Joins text and reason, as in 密码修改失败：The old password is wrong.
    notifyFailure('密码修改失败', reasonOf(reply), '：');
    return false;
  }
  store.hasNewPassword = true;
  notify('success', '密码修改成功');
  // The result is ignored: the password has changed, whether or not signing out works.
  await signOut(store, { tellsFailure: false });
  return true;
}
