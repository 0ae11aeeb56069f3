import { isRecord, readNumber, textOr } from '#base/unknownData';
import { DBPATH, IotDb } from './iotDb';

export interface UserRecord {
  id: number;
  name: string;
  gender: string;
  email: string;
  company: string;
}

/** Keeps only these five fields: other data that the server sends about a user must not be stored or passed on. */
export function readUserRecord(user: unknown, defaultCompany = ''): UserRecord | undefined {
  if (!isRecord(user)) return undefined;
  const id = readNumber(user.id);
  if (id === undefined) return undefined;
  return {
    id,
    name: textOr(user.name, ''),
    gender: textOr(user.gender, 'male'),
    email: textOr(user.email, ''),
    company: textOr(user.company, defaultCompany),
  };
}

const USER = 'session_user';
const SESSION = 'user_session_path';

async function listUnder(key: string): Promise<unknown[]> {
  const list = await IotDb.getItemFromDb(DBPATH.USER, key);
  return Array.isArray(list) ? list : [];
}

/** The signed-in user and session, shared by all editions on a computer. Never log or show the session. */
export const SessionStore = {
  getSessionUser: async (): Promise<UserRecord[]> =>
    (await listUnder(USER)).flatMap((user) => readUserRecord(user) ?? []),
  setSessionUser: (users: UserRecord[]) => IotDb.insertDb(DBPATH.USER, USER, users),
  deleteSessionUser: () => IotDb.deleteItemFromDb(DBPATH.USER, USER),

  getUserSessionPath: async (): Promise<string[]> =>
    (await listUnder(SESSION)).filter((session) => typeof session === 'string'),
  setUserSessionPath: (sessions: string[]) => IotDb.insertDb(DBPATH.USER, SESSION, sessions),
  deleteUserSessionPath: () => IotDb.deleteItemFromDb(DBPATH.USER, SESSION),
};
