import { errorText } from '#base/errors';
import { importWithRetry } from '#base/importWithRetry';
import { isLanguageCode } from './codes';

/** All texts in one language, by their key, which is mostly the Chinese text. */
export type LanguagePack = Readonly<Record<string, string>>;

/** By language code. */
export const languagePackCache = new Map<string, LanguagePack>();

async function load(code: string): Promise<LanguagePack> {
  // The code may come from outside. Check it, because it selects the file to import.
  if (!isLanguageCode(code)) throw new Error(`'${code}' is no language`);
  const tables: Record<string, LanguagePack> = await importWithRetry(
    () => import(`./JSON/strings_json_${code}.ts`),
  );
  const pack = tables[`strings_json_${code}`];
  if (!pack) throw new Error(`语言包 '${code}' 导入失败`);
  return pack;
}

/** Never rejects: if loading fails, returns the Chinese table if it is cached, otherwise an empty table. */
export async function loadLanguagePack(code: string): Promise<LanguagePack> {
  const cached = languagePackCache.get(code);
  if (cached) return cached;
  try {
    const pack = await load(code);
    languagePackCache.set(code, pack);
    return pack;
  } catch (failure) {
    console.error(`[Language] The table of ${code} can't be loaded: ${errorText(failure)}`);
    return languagePackCache.get('cn') ?? {};
  }
}
