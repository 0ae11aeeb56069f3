const LONGEST_PROGRAM = 16_000;

/** Globals that are undefined for programs. */
export const hiddenGlobals =
  `importScripts fetch XMLHttpRequest WebSocket Worker SharedWorker navigator location
  indexedDB caches postMessage close self globalThis window document`.split(/\s+/);

const inAnyCase = (word: string) => new RegExp(`\\b${word}\\b`, 'i');

const banned = [
  ...[...hiddenGlobals, 'eval'].map(inAnyCase),
  /\bFunction\b/,
  ...['constructor', 'prototype', '__proto__'].map(inAnyCase),
  /\bfor\s*\(\s*;\s*;\s*\)/i,
];

/**
 * Throws an error that the AI service gets with the repair request. Banning words is no protection, since a program can
 * build them from pieces: the iframe around the worker protects the page.
 */
export function validateProgramText(text: string): void {
  if (text.trim() === '') throw new Error('LLM 没有返回可执行代码');
  if (text.length > LONGEST_PROGRAM) throw new Error('LLM 返回的代码过长，已拒绝执行');
  const found = banned.find((pattern) => pattern.test(text));
  if (found) throw new Error(`检测到不允许的语法或全局能力: ${found}`);
}
