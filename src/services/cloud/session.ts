import { SessionStore } from '../kv/sessionStore';

/** The name=value part of a cookie text. */
export function withoutAttributes(cookie: string): string {
  const [pair = ''] = cookie.split('; Path');
  return pair;
}

/** Returns the stored session cookie. Don't cache it: another edition of the application may change it. */
export async function storedSession(): Promise<string | undefined> {
  const [cookie] = await SessionStore.getUserSessionPath();
  return cookie ? withoutAttributes(cookie) : undefined;
}

export const forgetSession = () =>
  Promise.all([SessionStore.deleteSessionUser(), SessionStore.deleteUserSessionPath()]);
