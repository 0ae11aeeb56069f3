import { anySignal } from '#base/anySignal';
import { sleep, tryAwait } from '#base/waiting';
import type { LightFrame } from '#devices/types';
import {
  type AiServiceClient,
  decodeServerError,
  getAiServiceClient,
  isServiceError,
} from '#services/ai/client';
import { appStore } from '#store';
import { takesAnimations } from '#store/light/requests';
import { callFailureText } from '../callFailure';
import { defaultDownsampleAlgorithm, downsampleCanvasFrames } from '../sandbox/keyMapper';
import { aiCellSize } from '../sandbox/limits';
import { prepareSandbox, runInSandbox } from '../sandbox/runInSandbox';
import type { CanvasFrame, DownsampleAlgorithm, DrawnEffect } from '../sandbox/types';
import { shownError } from '../shownError';
import { resolveKeyBoxes } from './keyBoxes';
import { buildKeyGrid } from './keyGrid';
import {
  buildEffectPrompt,
  buildRepairPrompt,
  type ClientExecutionFailure,
  type EffectPrompt,
  maxRepairAttempts,
} from './prompts';
import { extractCanvasCode, normalizeCodeEscapes } from './replyText';

export type AiGenerationResult = DrawnEffect;

export interface MappingOptions {
  downsampleAlgorithm?: DownsampleAlgorithm;
}

const aiMaxFrames = 255;
const sandboxTimeoutMs = 5000;
/** Maximum wait for a reply, in milliseconds. AI models may take minutes; meanwhile, the user can't switch devices. */
const CALL_LIMIT = 300_000;
/** Time after which mapping pauses, so that the page can redraw, in milliseconds. */
const TIME_SLICE = 6;

async function currentKeyboard() {
  // Not `appStore.keyboardState`: it may belong to another device until a page has drawn this one.
  const { keys } = await appStore.createKeyboardStateAsync();
  const picture = appStore.state_lightCustomizationPage.keyboardSvg;
  const layout = await resolveKeyBoxes(picture, Object.keys(keys), appStore.keyLayout);
  const { rows, columns } = buildKeyGrid(layout);
  return { layout, rows, columns };
}

function failedCall(error: unknown): never {
  const text = decodeServerError(error);
  if (text && isServiceError(error)) throw new Error(text, { cause: error });
  throw shownError(callFailureText(text) ?? 'GenerateKeyboardEffect (Canvas) 请求失败');
}

/** Sends one message to the AI service. Fails after `CALL_LIMIT`, or once `signal` aborts. */
async function askService(
  request: Parameters<AiServiceClient['generateKeyboardEffect']>[0],
  signal?: AbortSignal,
) {
  const limit = AbortSignal.timeout(CALL_LIMIT);
  const [reply, failure] = await tryAwait(
    anySignal([signal, limit], (either) =>
      getAiServiceClient().generateKeyboardEffect(request, { signal: either }),
    ),
  );
  return reply ?? failedCall(limit.aborted ? limit.reason : failure);
}

function programOf(reply: string): string {
  const program = normalizeCodeEscapes(extractCanvasCode(reply));
  if (program.trim() !== '') return program;
  throw shownError('未能从服务器响应中提取有效 Canvas 代码（期望格式: {"javascript":"..."}）');
}

/**
 * Lets the AI service write a program that draws the effect, and correct it if it fails. Doesn't change the store.
 * Errors have a message for the user. `signal` doesn't stop a program that is already running.
 */
export async function generateAiLightEffect(
  prompt: string,
  signal?: AbortSignal,
  onReply?: (reply: { rawResponse: string }) => void,
  { downsampleAlgorithm = defaultDownsampleAlgorithm }: MappingOptions = {},
): Promise<AiGenerationResult> {
  const { company, displayName } = appStore.getCurrentDevice().deviceType;
  const supportDynamic = takesAnimations(appStore);
  const keyboard = await currentKeyboard();
  const { rows, columns } = keyboard;
  const requestedMode = supportDynamic ? 'dynamic' : 'static';
  const [width, height, maxFrames] = [columns * aiCellSize, rows * aiCellSize, aiMaxFrames];
  const effect: EffectPrompt = { prompt, requestedMode, width, height, maxFrames };
  const device = {
    company,
    deviceName: displayName || undefined,
    width: columns,
    height: rows,
    supportDynamic,
  };
  const canvas = {
    ...keyboard,
    renderWidth: width,
    renderHeight: height,
    defaultColor: 0,
    downsampleAlgorithm,
  };

  const failures: ClientExecutionFailure[] = [];
  while (failures.length <= maxRepairAttempts) {
    if (signal?.aborted) throw new DOMException('Aborted', 'AbortError');
    prepareSandbox();
    const message = failures.length > 0 ? buildRepairPrompt(effect, failures) : buildEffectPrompt(effect);
    const { code } = await askService({ ...device, message, maxFrames }, signal);
    onReply?.({ rawResponse: code });
    const javascript = programOf(code);
    const result = await runInSandbox({ ...canvas, javascript, requestedMode, maxFrames }, sandboxTimeoutMs);
    if (result.success) return result;
    if (result.isUnavailable) throw shownError(supportDynamic ? '生成动态灯效失败' : '生成静态灯效失败');
    failures.push({ javascript, clientError: result.error });
  }
  throw shownError('自动修复多次仍无法运行生成的代码，请尝试换一种描述或简化效果后再试。');
}

/** Maps frames that were drawn earlier to the current keyboard. */
export async function resampleCanvasFrames(
  canvasFrames: readonly CanvasFrame[],
  { downsampleAlgorithm }: MappingOptions = {},
): Promise<LightFrame[]> {
  const { layout, rows, columns } = await currentKeyboard();
  const frames: LightFrame[] = [];
  let lastPause = performance.now();
  for (const frame of canvasFrames) {
    frames.push(...downsampleCanvasFrames([frame], layout, rows, columns, downsampleAlgorithm));
    if (performance.now() - lastPause < TIME_SLICE) continue;
    await sleep(0);
    lastPause = performance.now();
  }
  return frames;
}
