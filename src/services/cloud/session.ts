import { SessionStore } from '../kv/sessionStore';

/** The name=value part of a cookie text. */
export function withoutAttributes(cookie: string): string {
  const [pair = ''] = cookie.split('; Path');
  return pair;
}

/** The session cookie that sign-in stored. It is read for each call: another edition may have changed it. */
export async function storedSession(): Promise<string | undefined> {
  const [cookie] = await SessionStore.getUserSessionPath();
  return cookie ? withoutAttributes(cookie) : undefined;
}

export const forgetSession = () =>
  Promise.all([SessionStore.deleteSessionUser(), SessionStore.deleteUserSessionPath()]);
