import { once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { Code, ConnectError, type HandlerContext } from '@connectrpc/connect';
import { isRecord, numberOr, parseJson, textOr } from '#base/unknownData';
import { type AiRequestV2, AiService, type KeyboardEffectRequest } from '#services/generated/aimsg_pb';
import { grpcWebServer } from '../services/grpcWebServer';
import type { LocalServer } from '../services/localServer';
import { StandIn } from '../services/standIn';
import { type ChatEvent, chatAnswer } from './chat';
import { failingProgram, programFor } from './programs';

export const AI_PORT = 3897;

export const aiOrigin = (port = AI_PORT) => `http://127.0.0.1:${port}`;

/** The reason that the stand-in gives for a failure. */
export const BUSY = '服务繁忙，请稍后再试';

/** Fails as the message asks. Silence lasts until the caller gives up. */
async function misbehave(message: string, { signal }: HandlerContext): Promise<void> {
  // The status message is encoded once more on the wire, as behind a gateway.
  if (message.includes('#error')) throw new ConnectError(encodeURIComponent(BUSY), Code.Unavailable);
  if (!message.includes('#silence')) return;
  if (!signal.aborted) await once(signal, 'abort');
  throw signal.reason;
}

function effectAnswer({ message, supportDynamic, maxFrames = 1 }: KeyboardEffectRequest): string {
  const fields = parseJson(message);
  if (!isRecord(fields)) throw new ConnectError('The message is no prompt record', Code.InvalidArgument);
  const prompt = textOr(fields['prompt'], '');
  if (prompt.includes('#empty')) return '';
  const isFailing = numberOr(fields['fixAttempt'], 0) < Number(/#fail(\d+)/.exec(prompt)?.[1] ?? 0);
  const javascript = isFailing ? failingProgram : programFor(prompt, supportDynamic ? maxFrames : 1);
  return prompt.includes('#fenced') ? `\`\`\`js\n${javascript}\n\`\`\`` : JSON.stringify({ javascript });
}

/**
 * Stands in for the AI service. There is no model behind it: words of the user's text choose a scripted answer
 * (programs.ts, chat.ts), and these marks in the text make it misbehave.
 *
 *   both:    #error (the call fails), #silence (it never ends); the chat's answer comes first
 *   effects: #fenced, #empty, #fail2 (the first two programs throw), #frames255
 *   chat:    #mute (no answer comes first), #refuse (an "error" event)
 */
export class AiStandIn extends StandIn {
  readonly effectRequests: KeyboardEffectRequest[] = [];
  readonly chatRequests: AiRequestV2[] = [];
  /** The next requests get these in place of the scripted answers. A promise keeps its answer back. */
  readonly nextEffects: (string | Promise<string>)[] = [];
  readonly nextChats: (ChatEvent | Promise<ChatEvent>)[][] = [];
  /** Milliseconds before a program, and between two events of the chat. */
  pauses = { effect: 0, chat: 0 };

  constructor(port = AI_PORT) {
    super(port);
  }

  get origin(): string {
    return aiOrigin(this.port);
  }

  protected listen(): Promise<LocalServer> {
    return grpcWebServer(this.port, (router) => {
      router.service(AiService, {
        generateKeyboardEffect: (request, call) => this.#generate(request, call),
        sendMsgV2: (request, call) => this.#chat(request, call),
      });
    });
  }

  async #generate(request: KeyboardEffectRequest, call: HandlerContext) {
    this.effectRequests.push(request);
    const given = this.nextEffects.shift();
    await sleep(this.pauses.effect);
    await misbehave(request.message, call);
    return { code: await (given ?? effectAnswer(request)) };
  }

  async *#chat(request: AiRequestV2, call: HandlerContext): AsyncIterable<ChatEvent> {
    const { message } = request;
    const turn = this.chatRequests.push(request);
    for (const event of this.nextChats.shift() ??
      (message.includes('#mute') ? [] : chatAnswer(message, turn))) {
      await sleep(this.pauses.chat);
      yield await event;
    }
    if (message.includes('#refuse')) yield { eventType: 'error', message: BUSY };
    await misbehave(message, call);
  }
}
