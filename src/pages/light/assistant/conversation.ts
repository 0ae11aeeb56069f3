import { errorText } from '#base/errors';
import { Subject } from '#base/subject';
import type { AiServiceClient } from '#services/ai/client';
import { notify } from '#services/notify';
import { Answer } from './answer';
import {
  type AiChatSession,
  emptySession,
  type HistoryEntry,
  readSession,
  storeSession,
  trimChatHistory,
} from './chatHistory';

const TIME_LIMIT = 30_000;
const MOST_ENTRIES_SENT = 15;

/** Sent to the AI service with each message. */
export interface ChatDevices {
  readonly deviceName: string;
  readonly company: string | undefined;
  readonly deviceType: string | undefined;
  readonly connectedDeviceTypes: readonly string[];
}

interface Request {
  readonly answer: Answer;
  readonly control: AbortController;
}

/** A conversation with the AI service, one question at a time. It is kept in the session storage. */
export class Conversation {
  session: AiChatSession;
  /** Emits after every change of `session` or `answer`. */
  readonly changes = new Subject<void>();
  #request: Request | undefined;
  readonly #key: string;
  readonly #client: AiServiceClient;

  constructor(key: string, client: AiServiceClient) {
    this.session = readSession(key);
    this.#key = key;
    this.#client = client;
  }

  /** The answer that is being received, if any. */
  get answer(): Answer | undefined {
    return this.#request?.answer;
  }

  async send(message: string, devices: ChatDevices): Promise<void> {
    if (this.#request || !message.trim()) return;
    const request = { answer: new Answer(), control: new AbortController() };
    const { answer, control } = request;
    const { messages, history } = this.session;
    this.session = { history, messages: [...messages, { content: message, isUser: true }] };
    const events = this.#ask(message, devices, control.signal);
    if (events) this.#request = request;
    this.changes.next();
    if (!events) return;

    const timer = setTimeout(() => control.abort(new Error('The answer timed out')), TIME_LIMIT);
    try {
      for await (const event of events) {
        // The user has stopped this answer: ignore events that had already arrived.
        if (this.#request !== request) return;
        answer.take(event);
        this.changes.next();
      }
    } catch (failure) {
      if (this.#request === request) answer.fail(errorText(control.signal.reason ?? failure));
    } finally {
      clearTimeout(timer);
    }
    if (this.#request === request) this.#end(answer.turn(message));
  }

  /** Cancels the answer. The text received so far stays visible, but isn't added to the history. */
  stop(): void {
    this.#request?.control.abort();
    if (this.#request) this.#end([]);
  }

  clear(): void {
    this.stop();
    this.#keep(emptySession);
  }

  #ask(message: string, devices: ChatDevices, signal: AbortSignal) {
    const { company = '', deviceName, deviceType = '', connectedDeviceTypes } = devices;
    const history = this.session.history.slice(-MOST_ENTRIES_SENT);
    const device = { company, deviceName: `[${deviceName}|${deviceType}]`, type: [...connectedDeviceTypes] };
    try {
      return this.#client.sendMsgV2({ ...device, message, history }, { signal });
    } catch {
      return void notify('error', '发送消息失败');
    }
  }

  #end(turn: readonly HistoryEntry[]): void {
    const content = this.answer?.text;
    const { messages, history } = this.session;
    this.#request = undefined;
    this.#keep({
      messages: content ? [...messages, { content, isUser: false }] : messages,
      history: trimChatHistory([...history, ...turn]),
    });
  }

  #keep(session: AiChatSession): void {
    this.session = session;
    storeSession(this.#key, session);
    this.changes.next();
  }
}
