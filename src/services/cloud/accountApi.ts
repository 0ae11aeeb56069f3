import { isRecord, numberOr, textOr } from '#base/unknownData';
import { isDesktopBuild } from '../build/buildCompany';
import { readUserRecord, SessionStore, type UserRecord } from '../kv/sessionStore';
import { storedCookieHeader } from '../platform/cloudServices';
import { httpStatusBus } from '../streams';
import { cloudErrors, failure, type HttpReply } from './apiResult';
import { forgetSession, storedSession, withoutAttributes } from './session';
import { accountApiBase, exchange, reportFailure } from './transport';

export interface AccountReply<Data = unknown> {
  /** 0 for success, otherwise the server's own code or -1. Undefined counts as a failure too. */
  errCode?: number;
  /** A rejected registration may have one message for each field of the form. */
  errMsg?: string | Record<string, string>;
  data?: Data;
  response?: HttpReply;
}

export const AccountCode = { wrongVerifyCode: 1, sessionExpired: 2 } as const;

const SESSION_COOKIE = 'vdsessionTest';

function readMessage(errMsg: unknown): AccountReply['errMsg'] {
  if (!isRecord(errMsg)) return textOr(errMsg, undefined);
  return Object.fromEntries(Object.entries(errMsg).map(([field, text]) => [field, textOr(text, '')]));
}

/**
 * The desktop process loses its cookies when it restarts, so the page sends the stored session. Browsers keep cookies.
 */
async function sessionHeaders(): Promise<Record<string, string>> {
  if (!isDesktopBuild) return {};
  const session = (await storedSession()) ?? '';
  // Ignore a damaged session: an invalid header would make every call fail, even the next sign-in.
  return { [storedCookieHeader]: /^[ -~]*$/.test(session) ? session : '' };
}

async function askAccount(url: string, body: object): Promise<AccountReply> {
  const headers = await sessionHeaders();
  const outcome = await exchange(url, body, { timeout: 30_000, credentials: 'include', headers });
  if (!outcome.response) return reportFailure(cloudErrors.network);
  const { response } = outcome;
  const { errCode, errMsg, data } = isRecord(response.data) ? response.data : {};
  if (errCode === AccountCode.sessionExpired) {
    await SessionStore.deleteSessionUser();
    return reportFailure(cloudErrors.sessionExpired, response);
  }
  return { errCode: numberOr(errCode, undefined), errMsg: readMessage(errMsg), data, response };
}

async function postAccount(path: string, company: string, body: object = {}): Promise<AccountReply> {
  httpStatusBus.next({ status: 'pending' });
  const reply = await askAccount(accountApiBase + path, { ...body, company });
  httpStatusBus.next({ status: 'settled' });
  return reply;
}

const fieldOf = ({ data }: AccountReply, name: string) => (isRecord(data) ? data[name] : undefined);

/** Stores the user and the session; an empty `cookie` keeps the stored session. Returns false if a write fails. */
async function storeSession(user: UserRecord, cookie: string): Promise<boolean> {
  const session = withoutAttributes(cookie.slice(Math.max(0, cookie.indexOf(SESSION_COOKIE))));
  if (session && !(await SessionStore.setUserSessionPath([session]))) return false;
  if (await SessionStore.setSessionUser([user])) return true;
  // Delete user and session: otherwise the previous user would stay stored with the new user's session.
  await forgetSession();
  return false;
}

/** Calls of the account service; none rejects. */
export const AccountApi = {
  postAccount,

  userRegister: (company: string, userName: string, gender: string, email: string, password: string) =>
    postAccount('/register', company, { userName, gender, email, password }),

  async userLogin(company: string, email: string, password: string): Promise<AccountReply<UserRecord>> {
    const login = await postAccount('/login', company, { email, password });
    if (login.errCode !== 0) return { ...login, data: undefined };
    const user = readUserRecord(fieldOf(login, 'user'), company);
    if (!user) return failure(cloudErrors.server, login.response);
    const webSession = await postAccount('/get_web_sess', company);
    if (webSession.errCode !== 0) return { ...webSession, data: undefined };
    const isStored = await storeSession(user, textOr(fieldOf(webSession, 'sess'), ''));
    return isStored ? { errCode: 0, data: user } : failure('本地DB错误');
  },

  async userLogout(company: string): Promise<AccountReply> {
    const reply = await postAccount('/logout', company);
    if (reply.errCode === 0) await forgetSession();
    return reply;
  },

  /** The service mails a code for `findPassword`. */
  reqFindPassVerifyCode: (company: string, email: string) =>
    postAccount('/req_find_password_verify_code', company, { email }),

  findPassword: (company: string, email: string, verifyCode: string, password: string) =>
    postAccount('/find_password', company, { email, verifyCode, password }),

  userChangePassword: (company: string, oldPassword: string, newPassword: string) =>
    postAccount('/change_password', company, { oldPassword, newPassword }),
};
