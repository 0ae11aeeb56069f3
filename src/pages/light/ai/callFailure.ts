import type { TextKey } from '#i18n/text';

/** Texts for the user, by words in the error's description. The first match counts. */
const failureTexts: readonly [RegExp, TextKey][] = [
  [/timeout|timed out/i, '请求超时，请检查网络连接'],
  [/fetch/i, '网络连接失败，请检查网络设置'],
  [/abort/i, '请求已取消'],
  [/connection|net::err/i, '连接失败，请检查服务器地址'],
];

/** Returns the text for a call that didn't reach the AI service or was interrupted; undefined if none fits. */
export const callFailureText = (description: string): TextKey | undefined =>
  failureTexts.find(([words]) => words.test(description))?.[1];
