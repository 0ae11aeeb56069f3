import { isBoolean, isText, listOf, oneOf, recordOf } from '#base/checks';
import { safeSessionStorage } from '#base/localStore';
import { parseJson } from '#base/unknownData';

interface AiChatMessage {
  readonly content: string;
  readonly isUser: boolean;
}

export interface ToolCall {
  readonly id: string;
  readonly name: string;
  readonly argumentsJson: string;
}

/** A turn consists of one user entry, one assistant entry, and one entry for each tool that ran. */
export interface HistoryEntry {
  readonly role: 'user' | 'assistant' | 'tool';
  readonly content: string;
  readonly toolCallId: string;
  readonly toolCalls: ToolCall[];
}

/** The chat shows `messages`; the AI service gets `history`. */
export interface AiChatSession {
  readonly messages: AiChatMessage[];
  readonly history: HistoryEntry[];
}

export const emptySession: AiChatSession = { messages: [], history: [] };

export const historyEntry = (
  role: HistoryEntry['role'],
  content: string,
  tools?: Partial<Pick<HistoryEntry, 'toolCallId' | 'toolCalls'>>,
): HistoryEntry => ({ role, content, toolCallId: '', toolCalls: [], ...tools });

/** Returns the index of the first entry of the turn that ends at `end`; undefined if that turn is incomplete. */
function turnStart(history: readonly HistoryEntry[], end: number): number | undefined {
  const at = history.findLastIndex(({ role }, index) => index <= end && role !== 'tool');
  const answer = history[at];
  if (answer?.role !== 'assistant' || history[at - 1]?.role !== 'user') return undefined;
  const wasAsked = ({ toolCallId }: HistoryEntry) => answer.toolCalls.some(({ id }) => id === toolCallId);
  return history.slice(at + 1, end + 1).every(wasAsked) ? at - 1 : undefined;
}

/** Returns the latest complete turns. The AI service rejects tool results without a matching call. */
export function trimChatHistory(history: readonly HistoryEntry[], turns = 5): HistoryEntry[] {
  const found: { start: number; end: number }[] = [];
  for (let end = history.length - 1; end >= 0 && found.length < turns; end--) {
    const start = turnStart(history, end);
    if (start === undefined) continue;
    found.unshift({ start, end });
    end = start;
  }
  const kept = history.slice(found[0]?.start, (found.at(-1)?.end ?? -1) + 1);
  return kept.some(({ role }, index) => role === 'tool' && kept[index - 1]?.role === 'user') ? [] : kept;
}

const isSession = recordOf<AiChatSession>({
  messages: listOf(recordOf<AiChatMessage>({ content: isText, isUser: isBoolean })),
  history: listOf(
    recordOf<HistoryEntry>({
      role: oneOf('user', 'assistant', 'tool'),
      content: isText,
      toolCallId: isText,
      toolCalls: listOf(recordOf<ToolCall>({ id: isText, name: isText, argumentsJson: isText })),
    }),
  ),
});

export function readSession(key: string): AiChatSession {
  const stored = parseJson(safeSessionStorage.getItem(key) ?? '');
  return isSession(stored) ? stored : emptySession;
}

export function storeSession(key: string, session: AiChatSession): void {
  if (session.messages.length > 0) safeSessionStorage.setItem(key, JSON.stringify(session));
  else safeSessionStorage.removeItem(key);
}
