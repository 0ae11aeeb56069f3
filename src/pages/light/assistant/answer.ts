import { parseJson } from '#base/unknownData';
import { anyText, getString } from '#i18n/text';
import type { AiResponseV2 } from '#services/generated/aimsg_pb';
import { notify, notifyServerReason } from '#services/notify';
import { appStore } from '#store';
import { callFailureText } from '../ai/callFailure';
import { type HistoryEntry, historyEntry, type ToolCall } from './chatHistory';
import { runAiToolCall } from './toolCommands';

/** Runs a tool call. Returns a line about its result, for the chat and for the history sent to the AI service. */
function runTool({ name, argumentsJson }: ToolCall): string {
  const toolArguments = parseJson(argumentsJson);
  if (toolArguments === undefined) {
    notify('error', '执行命令失败');
    return '';
  }
  const result = runAiToolCall(name, toolArguments, appStore);
  if (result.success) return `${anyText(name)} ${getString('执行完成')}`;
  return `${anyText(name)} ${getString('执行失败')} (${getString(result.errorType ?? '未知错误')})`;
}

/** One answer of the service, put together from its events. */
export class Answer {
  /** The displayed text: the reply of the AI model, and lines about tools and errors. */
  text = '';
  #modelText = '';
  #endsWithLine = false;
  #hasFailed = false;
  readonly #calls: { index: number; call: ToolCall }[] = [];
  readonly #results: HistoryEntry[] = [];

  /** Whether tool calls have arrived but not run yet: all calls of an answer run together. */
  get hasToolsToRun(): boolean {
    return this.#calls.length > 0 && this.#results.length === 0;
  }

  take(event: AiResponseV2): void {
    if (event.eventType === 'text') this.#addText(event.message);
    else if (event.eventType === 'tool_call') this.#addCall(event);
    else if (event.eventType === 'error') this.#addError(event.message || getString('发生错误'));
  }

  /** Call this when the stream of events was interrupted. Adds a line with the error. */
  fail(description: string): void {
    this.#addError(getString(callFailureText(description) ?? '发送消息时出错'));
  }

  /** Returns the history entries for the question and this answer; none after an error. */
  turn(question: string): HistoryEntry[] {
    if (this.#hasFailed) return [];
    const toolCalls = this.#calls.map(({ call }) => call);
    const answer = historyEntry('assistant', this.#modelText, { toolCalls });
    return [historyEntry('user', question), answer, ...this.#results];
  }

  #addText(piece: string): void {
    if (!piece) return;
    this.text += this.#endsWithLine ? `\n${piece}` : piece;
    this.#modelText += piece;
    this.#endsWithLine = false;
  }

  #addLine(line: string): void {
    if (!line) return;
    this.text += this.text ? `\n${line}` : line;
    this.#endsWithLine = true;
  }

  #addError(text: string): void {
    // Show a message only for the first error: the answer lists all of them anyway.
    if (!this.#hasFailed) notifyServerReason(text);
    this.#hasFailed = true;
    this.#addLine(getString('[错误] ') + text);
  }

  #addCall({ toolCallId, toolName, toolArgumentsJson, toolIndex, toolCount }: AiResponseV2): void {
    // Tools run only once for each answer: ignore calls that arrive later.
    if (this.#results.length > 0) return;
    const call = { id: toolCallId, name: toolName, argumentsJson: toolArgumentsJson };
    if (this.#calls.push({ index: toolIndex, call }) !== toolCount) return;
    for (const { call: next } of this.#calls.sort((a, b) => a.index - b.index)) {
      const line = runTool(next);
      this.#results.push(historyEntry('tool', line, { toolCallId: next.id }));
      this.#addLine(line);
    }
  }
}
