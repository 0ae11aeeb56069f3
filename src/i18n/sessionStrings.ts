/*
 * Holds a few texts in every supported language directly in the code, so that they can be read
 * synchronously, without importing a language table. The caller passes a language code and gets
 * back one plain object with the texts in that language.
 */
import { isLanguageCode, type LanguageCode } from './codes';

/** Texts that the store needs even before the language's table is loaded. The tables in `JSON/` have the same texts. */
const texts = {
  新的宏: {
    cn: '新的宏',
    tw: '新的巨集',
    jp: '新しいマクロ',
    en: 'New Macro',
    kr: '새로운 매크로',
    ru: 'Новый макрос',
    vn: 'Mới macro',
    ua: 'Новий макрос',
    fa: 'ماکرو جدید',
    ar: 'ماكرو جديد',
    fr: 'Nouvelle macro',
    de: 'Neues Makro',
    es: 'Nuevo macro',
    nl: 'Nieuwe macro',
    tr: 'Yeni Makro',
    pl: 'Nowe makro',
    it: 'Nuova macro',
    pt: 'Nova macro',
    bm: 'Makro Baharu',
  },
  Fn按键无法修改: {
    cn: 'Fn按键无法修改',
    tw: 'Fn按鍵無法修改',
    jp: 'Fnキーを変更できません',
    en: 'Fn key cannot be modified',
    kr: 'Fn 키를 수정할 수 없습니다',
    ru: 'Клавишу Fn нельзя изменить',
    vn: 'Fn phím không thể thay đổi',
    ua: 'Клавішу Fn неможливо змінити',
    fa: 'کلید Fn قابل تغییر نیست',
    ar: 'لا يمكن تعديل مفتاح Fn',
    fr: 'La touche Fn ne peut pas être modifiée',
    de: 'Die Fn-Taste kann nicht geändert werden',
    es: 'La tecla Fn no puede ser modificada',
    nl: 'De Fn-toets kan niet worden gewijzigd',
    tr: 'Fn tuşu değiştirilemez',
    pl: 'Nie można modyfikować Fn',
    it: 'Il tasto Fn non può essere modificato',
    pt: 'A tecla Fn não pode ser modificada',
    bm: 'Kekunci Fn tidak boleh diubah',
  },
} as const satisfies Record<string, Record<LanguageCode, string>>;

/**
 * The keys follow `texts`, so a text added there doesn't compile until the function below returns
 * it too.
 */
export type SessionStrings = Readonly<Record<keyof typeof texts, string>>;

/**
 * For example, `de` gives "Neues Makro" for 新的宏.
 */
export function sessionLanguageStrings(languageCode: string): SessionStrings {
  // An unknown code such as `auto` gets English here, whereas the display names and date locales
  // in `codes.ts` fall back to Chinese.
  const code = isLanguageCode(languageCode) ? languageCode : 'en';
  return { 新的宏: texts.新的宏[code], Fn按键无法修改: texts.Fn按键无法修改[code] };
}
