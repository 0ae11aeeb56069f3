import { errorText } from '#base/errors';
import { fetchCode } from '#base/fetchCode';

/** Shown texts by text key. */
export type LanguagePack = Readonly<Record<string, string>>;

type TableModule = Readonly<Record<string, LanguagePack>>;

/** Tables loaded so far, by language code. */
export const languagePackCache = new Map<string, LanguagePack>();

const tableModules: Readonly<Record<string, () => Promise<TableModule>>> = {
  './JSON/strings_json_cn': () => import('./JSON/strings_json_cn'),
  './JSON/strings_json_en': () => import('./JSON/strings_json_en'),
  './JSON/strings_json_tw': () => import('./JSON/strings_json_tw'),
  './JSON/strings_json_jp': () => import('./JSON/strings_json_jp'),
  './JSON/strings_json_kr': () => import('./JSON/strings_json_kr'),
  './JSON/strings_json_ru': () => import('./JSON/strings_json_ru'),
  './JSON/strings_json_vn': () => import('./JSON/strings_json_vn'),
  './JSON/strings_json_ua': () => import('./JSON/strings_json_ua'),
  './JSON/strings_json_fa': () => import('./JSON/strings_json_fa'),
  './JSON/strings_json_ar': () => import('./JSON/strings_json_ar'),
  './JSON/strings_json_fr': () => import('./JSON/strings_json_fr'),
  './JSON/strings_json_de': () => import('./JSON/strings_json_de'),
  './JSON/strings_json_es': () => import('./JSON/strings_json_es'),
  './JSON/strings_json_nl': () => import('./JSON/strings_json_nl'),
  './JSON/strings_json_tr': () => import('./JSON/strings_json_tr'),
  './JSON/strings_json_pl': () => import('./JSON/strings_json_pl'),
  './JSON/strings_json_it': () => import('./JSON/strings_json_it'),
  './JSON/strings_json_pt': () => import('./JSON/strings_json_pt'),
  './JSON/strings_json_bm': () => import('./JSON/strings_json_bm'),
};

async function load(code: string): Promise<LanguagePack> {
  const path = `./JSON/strings_json_${code}`;
  const importTable = tableModules[path];
  if (!importTable) throw new Error(`No language pack ${path}`);
  const pack = (await fetchCode(importTable))[`strings_json_${code}`];
  if (!pack) throw new Error(`语言包 '${code}' 导入失败`);
  return pack;
}

/** Never fails: without the table asked for it answers the Chinese one, else an empty one. */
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
