/** Refusal to remap an Fn key, by UI language. */
const fnKeyTexts: Readonly<Record<string, string>> = {
  cn: 'Fn按键无法修改',
  tw: 'Fn按鍵無法修改',
  jp: 'Fnキーを変更できません',
  en: 'Fn key cannot be modified',
  kr: 'Fn 키를 수정할 수 없습니다',
  ru: 'Fn-ключ не может быть изменен',
  vn: 'Fn phím không thể thay đổi',
  ua: 'Клавішу Fn неможливо змінити',
  fa: 'کلید Fn قابل تغییر نیست',
  ar: 'لا يمكن تعديل مفتاح Fn',
  fr: 'La touche Fn ne peut pas être modifiée',
  de: 'Der Fn-Schlüssel kann nicht geändert werden',
  es: 'La tecla Fn no puede ser modificada',
  nl: 'De Fn-toets kan niet worden gewijzigd',
  tr: 'Fn tuşu değiştirilemez',
  pl: 'Nie można modyfikować Fn',
  it: 'Il tasto Fn non può essere modificato',
  pt: 'A tecla Fn não pode ser modificada',
  bm: 'Kekunci Fn tidak boleh diubah',
};

export const fnKeyRefusal = (languageCode: string): string => fnKeyTexts[languageCode] ?? 'Fn按键无法修改';
