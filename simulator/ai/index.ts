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

/** Error text for failed requests: "The service is busy, please try again later". */
export const BUSY = '服务繁忙，请稍后再试';

/** Fails if the message contains "#error". With "#silence", hangs until the caller cancels. */
async function misbehave(message: string, { signal }: HandlerContext): Promise<void> {
  // Percent-encoded once more than usual, as behind some gateways: the application has to decode it.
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
 * Stands in for the AI service, without an AI model: words in the user's text select a scripted answer (programs.ts,
 * chat.ts), and these marks in the text trigger faults.
 *
 *   both:    #error (the request fails), #silence (the request never ends); the chat sends its answer first
 *   effects: #fenced (the program comes in a Markdown code block), #empty, #fail2 (the first two programs throw),
 *            #frames255 (the program has up to 255 frames)
 *   chat:    #mute (no answer), #refuse (an "error" event after the answer)
 */
export class AiStandIn extends StandIn {
  readonly effectRequests: KeyboardEffectRequest[] = [];
  readonly chatRequests: AiRequestV2[] = [];
  /** Replies to the next requests, instead of the scripted ones. A promise delays its reply until it resolves. */
  readonly nextEffects: (string | Promise<string>)[] = [];
  readonly nextChats: (ChatEvent | Promise<ChatEvent>)[][] = [];
  /** Delay before an effect program and before each chat event, in milliseconds. */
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
