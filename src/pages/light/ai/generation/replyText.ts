// Finds the program in a reply: AI models don't always keep to the requested format.

import { isText } from '#base/checks';
import { isRecord, parseJson } from '#base/unknownData';
import { shownError } from '../shownError';

/** Matches the text between the first and the last Markdown fence, without the name of the language. */
const fenced = /```(?:[^\n]*\n)?(.+)```/s;

function withoutFences(reply: string): string {
  const text = reply.trim();
  const inner = fenced.exec(text)?.[1]?.trim();
  // The requested JSON object may also be between fences.
  return javascriptOf(text) ?? (inner === undefined ? text : (javascriptOf(inner) ?? inner));
}

function javascriptOf(text: string): string | undefined {
  const fields = parseJson(text);
  return isRecord(fields) && isText(fields.javascript) ? fields.javascript.trim() : undefined;
}

/** Returns the program in a reply. Throws for a JSON object without one; any other text counts as a program. */
export function extractCanvasCode(reply: string): string {
  const fields = parseJson(reply.trim());
  if (!isRecord(fields)) return withoutFences(reply);
  if (isText(fields.javascript)) return fields.javascript;
  if (isText(fields.code)) return withoutFences(fields.code);
  throw shownError('Canvas LLM 响应缺少 javascript 字段，期望格式: {"javascript":"..."}');
}

/** Replaces the escape sequences of line breaks and tabs with real ones. */
export const unescapeProgramText = (text: string): string =>
  text.replace(/\\r\\n|\\n|\\r/g, '\n').replaceAll('\\t', '\t');

/** Like `unescapeProgramText`, but also repairs doubled backslashes, and line breaks of which only the `n` is left. */
export const normalizeCodeEscapes = (program: string): string =>
  unescapeProgramText(program.replace(/\\\\r\\\\n|\\\\n|\\\\r/g, '\n').replaceAll('\\\\t', '\t')).replace(
    /(?<=^|[;{}])n(?=(?:const|let|var|for|if|while|return|function)\b)/g,
    '\n',
  );
