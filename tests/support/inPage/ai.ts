export { applyAiFrames, toDeviceLightFrames } from '#pages/light/ai/aiFrames';
export { generateAiLightEffect, resampleCanvasFrames } from '#pages/light/ai/generation/generate';
export { keyBoxesFromKeyboardSvg } from '#pages/light/ai/generation/keyBoxes';
export { runInSandbox } from '#pages/light/ai/sandbox/runInSandbox';
export { openSandboxFrame } from '#pages/light/ai/sandbox/sandboxFrame';
export { listLocalAiEffects, saveAiEffectLocally } from '#pages/light/ai/works/localWorks';
export { Library } from '#works/library';
