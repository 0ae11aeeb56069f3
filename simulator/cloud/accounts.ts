/*
 * Keeps accounts, sessions and verification codes in memory and answers account requests from
 * them. Signing in files the account under a random session ID and sends that ID as a cookie;
 * later requests are matched to the account by the ID in their cookie text. Resetting a password
 * takes two requests: the first creates a code for the e-mail address, the second uses it up.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { CloudRequest, Routes } from './routes';

export interface Account {
  id: number;
  name: string;
  gender: string;
  email: string;
  password: string;
}

/** The account that `npm start` creates. `Accounts.add` uses its fields as defaults. */
export const demoAccount = { name: 'Demo', email: 'demo@example.com', password: 'demo1234' };

const COOKIE = 'vdsessionTest';
const ATTRIBUTES = 'Path=/; HttpOnly; SameSite=Lax';

const done = (data: unknown = null) => ({ errCode: 0, errMsg: '', data });
/**
 * A refusal shows only in its non-zero `errCode`: the plain object is sent as JSON with HTTP
 * status 200.
 */
const refused = (errCode: number, errMsg: string | Record<string, string>) => ({ errCode, errMsg });
const withCookie = (reply: object, cookie: string) =>
  Response.json(reply, { headers: { 'set-cookie': `${cookie}; ${ATTRIBUTES}` } });

/**
 * Finds the ID anywhere in a cookie header: `a=1; vdsessionTest=xyz` gives `xyz`. A missing header
 * becomes the text "undefined", which doesn't match.
 */
const sessionIn = (cookies: unknown) =>
  new RegExp(`(?:^|; )${COOKIE}=([^;]+)`).exec(String(cookies))?.[1] ?? '';

/** Stands in for the account service. An account is valid for every company. */
export class Accounts {
  readonly all: Account[] = [];
  /** The latest verification code by e-mail address, until it is used. */
  readonly verifyCodes = new Map<string, string>();
  /** Called with each new verification code, instead of sending an e-mail. */
  onVerifyCode: (email: string, code: string) => void = () => {};
  readonly #sessions = new Map<string, Account>();

  add(fields: Partial<Omit<Account, 'id'>> = {}): Account {
    // Given fields override the defaults, and `id` comes last so that they can't replace it. IDs
    // stay unique as long as nothing is removed from `all`.
    const account = { ...demoAccount, gender: 'male', ...fields, id: this.all.length + 1 };
    this.all.push(account);
    return account;
  }

  /** Returns the cookie of a new session. */
  openSession(account: Account): string {
    const session = randomUUID();
    this.#sessions.set(session, account);
    return `${COOKIE}=${session}`;
  }

  expireSessions(): void {
    this.#sessions.clear();
  }

  bySession(cookies: unknown): Account | undefined {
    return this.#sessions.get(sessionIn(cookies));
  }

  #byEmail(email: unknown): Account | undefined {
    return this.all.find((account) => account.email === email);
  }

  /**
   * Wraps a route so that `answer` runs only if the request's cookie belongs to an open session.
   */
  #signedIn(answer: (account: Account, request: CloudRequest) => object) {
    return (request: CloudRequest) => {
      const account = this.bySession(request.cookie);
      return account ? answer(account, request) : refused(2, 'The session has expired');
    };
  }

  readonly routes: Routes = {
    '/v1/register': ({ body: { userName, gender, email, password } }) => {
      if (this.#byEmail(email)) return refused(3, { email: 'This e-mail address has an account already' });
      this.add({ name: `${userName}`, gender: `${gender}`, email: `${email}`, password: `${password}` });
      return done();
    },
    '/v1/login': ({ body }) => {
      const account = this.#byEmail(body.email);
      if (!account || account.password !== body.password)
        return refused(3, 'Wrong e-mail address or password');
      const { password: _, ...user } = account;
      // Real servers also send fields that the application must not store, such as `lastAddress`.
      const reply = done({ user: { ...user, company: body.company, lastAddress: '127.0.0.1' } });
      return withCookie(reply, this.openSession(account));
    },
    '/v1/get_web_sess': this.#signedIn((_, { cookie }) =>
      done({ sess: `${COOKIE}=${sessionIn(cookie)}; ${ATTRIBUTES}` }),
    ),
    '/v1/logout': this.#signedIn((_, { cookie }) => {
      // Ends this session only; others of the same account stay open. `Max-Age=0` makes the
      // browser drop its cookie.
      this.#sessions.delete(sessionIn(cookie));
      return withCookie(done(), `${COOKIE}=; Max-Age=0`);
    }),
    '/v1/change_password': this.#signedIn((account, { body }) => {
      if (account.password !== body.oldPassword) return refused(3, 'The old password is wrong');
      // Sessions refer to this same account object, so those already open outlive the change.
      account.password = `${body.newPassword}`;
      return done();
    }),
    '/v1/req_find_password_verify_code': ({ body }) => {
      const account = this.#byEmail(body.email);
      if (!account) return refused(3, 'No account has this e-mail address');
      // The upper bound is exclusive: codes run from 100000 to 999999, so they have six digits
      // without padding.
      const code = String(randomInt(100_000, 1_000_000));
      // A second request replaces the earlier code, which then no longer works.
      this.verifyCodes.set(account.email, code);
      this.onVerifyCode(account.email, code);
      return done();
    },
    '/v1/find_password': ({ body }) => {
      const account = this.#byEmail(body.email);
      const code = account && this.verifyCodes.get(account.email);
      if (!account || !code || code !== body.verifyCode) return refused(1, 'Wrong verification code');
      this.verifyCodes.delete(account.email);
      account.password = `${body.password}`;
      return done();
    },
  };
}
