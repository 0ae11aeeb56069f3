// A model doesn't always answer in the form that it was asked for.

import { isText } from '#base/checks';
import { isRecord, parseJson } from '#base/unknownData';
import { shownError } from '../shownError';

/** From the first fence to the last one. The first line may name the language. */
const fenced = /```(?:[^\n]*\n)?(.+)```/s;

function withoutFences(reply: string): string {
  const text = reply.trim();
  const inner = fenced.exec(text)?.[1]?.trim();
  // Models like to put the JSON object that they were asked for between fences, too.
  return javascriptOf(text) ?? (inner === undefined ? text : (javascriptOf(inner) ?? inner));
}

function javascriptOf(text: string): string | undefined {
  const fields = parseJson(text);
  return isRecord(fields) && isText(fields.javascript) ? fields.javascript.trim() : undefined;
}

/** Throws for a JSON object without a program. Any other text counts as one, and the sandbox judges it. */
export function extractCanvasCode(reply: string): string {
  const fields = parseJson(reply.trim());
  if (!isRecord(fields)) return withoutFences(reply);
  if (isText(fields.javascript)) return fields.javascript;
  if (isText(fields.code)) return withoutFences(fields.code);
  throw shownError('Canvas LLM 响应缺少 javascript 字段，期望格式: {"javascript":"..."}');
}

/** Turns written escapes of line breaks and tabs into those characters. */
export const unescapeProgramText = (text: string): string =>
  text.replace(/\\r\\n|\\n|\\r/g, '\n').replaceAll('\\t', '\t');

/** Also mends escapes that were doubled, and line breaks that lost their backslash. */
export const normalizeCodeEscapes = (program: string): string =>
  unescapeProgramText(program.replace(/\\\\r\\\\n|\\\\n|\\\\r/g, '\n').replaceAll('\\\\t', '\t')).replace(
    /(?<=^|[;{}])n(?=(?:const|let|var|for|if|while|return|function)\b)/g,
    '\n',
  );
