/*
 * Builds the JSON text that is sent to the AI service, for a first request or for a repair. A
 * repair repeats the effect's fields and adds the failures, so property names here are also the
 * names that the model reads.
 */
import type { EffectMode } from '../sandbox/types';

/**
 * This number is only reported to the model here. After two failures the prompt says attempt 2 of
 * 3.
 */
export const maxRepairAttempts = 3;

export interface EffectPrompt {
  prompt: string;
  requestedMode: EffectMode;
  /** Size of the canvas, in pixels. */
  width: number;
  height: number;
  maxFrames: number;
}

export interface ClientExecutionFailure {
  javascript: string;
  clientError: string;
}

/**
 * Both languages name members of the repair prompt, such as clientExecutionFailures, so renaming
 * one there means changing it in both texts.
 */
const repairInstruction = [
  'The previous program failed in the sandbox of the client. Write a corrected program that runs without error. ' +
    'See the latest clientError in clientExecutionFailures, and keep the lighting intent of originalUserPrompt. ' +
    'Answer with nothing but a strict JSON object whose member "javascript" holds the whole corrected program. ' +
    'Use none of the banned facilities, no while loops and no Math.hypot.',
  '请根据 clientExecutionFailures 中最新的 clientError 修复程序，保持 originalUserPrompt 的灯效意图，' +
    '并且只返回一个严格的 JSON 对象，其 "javascript" 字段为修复后的完整程序。',
].join(' / ');

export const buildEffectPrompt = (effect: EffectPrompt): string => JSON.stringify(effect);

/** Includes all failures so far, because the AI service remembers nothing between requests. */
export const buildRepairPrompt = (
  effect: EffectPrompt,
  failures: readonly ClientExecutionFailure[],
): string =>
  JSON.stringify({
    ...effect,
    phase: 'client_execution_fix',
    fixAttempt: failures.length,
    maxFixAttempts: maxRepairAttempts,
    originalUserPrompt: effect.prompt,
    clientExecutionFailures: failures,
    repairInstruction,
  });
