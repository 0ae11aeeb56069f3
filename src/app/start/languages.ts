import {
  configLanguageNames,
  isLanguageCode,
  type LanguageCode,
  languageCodeToDisplayName,
  languageNameToCode,
} from '#i18n/codes';
import type { CompanyConfig } from '#services/build/versions';
import type { LanguageOption } from '#store/general';

const automatic: LanguageOption = {
  configLanguageValue: '自动识别',
  languageCode: 'auto',
  displayText: '自动识别',
  enabled: true,
  default: false,
};

const options = (names: readonly string[], current: string): LanguageOption[] =>
  names.map((name) => {
    const languageCode = languageNameToCode(name);
    return {
      configLanguageValue: name,
      languageCode,
      displayText: languageCodeToDisplayName(languageCode),
      enabled: true,
      default: name === current,
    };
  });

export const webLanguageOptions = () => [automatic, ...options(configLanguageNames, '中文简体')];

export interface CompanyLanguages {
  readonly options: LanguageOption[];
  /** The language to start in. */
  readonly code: LanguageCode;
  /** Whether `code` has to be stored as the user's choice. */
  readonly isChoice: boolean;
  /** Whether the user can choose to follow the system's language. */
  readonly isAutomatic: boolean;
}

/** `chosen`, the user's earlier choice, is used even if it isn't offered, unless automatic selection is disabled. */
export function companyLanguages(config: CompanyConfig, chosen: string | null | undefined): CompanyLanguages {
  // Accept a single language without brackets: the configuration file is written by hand.
  const listed = [config.language || []].flat();
  const names = listed.length > 0 ? listed : ['中文简体', '英语'];
  const current = config.currentLanguage || '中文简体';
  const offered = options(names, current);
  const isAutomatic = config.noAutoLanguage !== true;

  const companyCode = languageNameToCode(current);
  const isKnown = chosen != null && isLanguageCode(chosen);
  const code = isKnown ? chosen : companyCode;
  const all = isAutomatic ? [automatic, ...offered] : offered;

  const codes = names.map(languageNameToCode);
  if (isAutomatic || codes.includes(code)) return { options: all, code, isChoice: isKnown, isAutomatic };
  const replacement = codes.includes(companyCode) ? companyCode : codes[0]!;
  return { options: all, code: replacement, isChoice: true, isAutomatic };
}
