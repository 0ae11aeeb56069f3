import type { TextKey } from '#i18n/text';

/** By the words of a failure. The first that fits counts. */
const failureTexts: readonly [RegExp, TextKey][] = [
  [/timeout|timed out/i, '请求超时，请检查网络连接'],
  [/fetch/i, '网络连接失败，请检查网络设置'],
  [/abort/i, '请求已取消'],
  [/connection|net::err/i, '连接失败，请检查服务器地址'],
];

/** What the user is told of a call that didn't reach the AI service or broke off. */
export const callFailureText = (description: string): TextKey | undefined =>
  failureTexts.find(([words]) => words.test(description))?.[1];
