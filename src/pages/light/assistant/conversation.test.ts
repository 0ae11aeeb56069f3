import { expect, it, onTestFinished, vi } from 'vitest';
import { createAiServiceClient } from '#services/ai/client';
import type { ChatEvent } from '#simulator/ai/chat';
import { AiStandIn, BUSY } from '#simulator/ai/index';
import { appStore } from '#store';
import { addDevice } from '#tests/support/testStore';
import { listenToMessages } from '#tests/support/works';
import { historyEntry, trimChatHistory } from './chatHistory';
import { detectChatLanguage } from './chatLanguage';
import { Conversation } from './conversation';

const devices = { deviceName: 'K1', company: 'vandry', deviceType: 'keyboard', connectedDeviceTypes: [] };

async function startChat() {
  const service = new AiStandIn(0);
  await service.start();
  onTestFinished(() => service.stop());
  const types = [{ type: 'LightWave', rgb: true }] as const;
  const { light } = addDevice(appStore, { lightLayout: { isRgb: true, types: [...types] } });
  // A fresh key keeps the tests apart in the session storage. Each `reopen` uses the same key, so
  // a new `Conversation` starts from what the previous one stored.
  const key = crypto.randomUUID();
  const reopen = () => new Conversation(key, createAiServiceClient(service.origin));
  return { service, light, reopen };
}

/**
 * The index doubles as the call's id. With a `toolCount` of 2, `Answer` holds the first call back
 * until the second arrives.
 */
const call = (toolIndex: number, toolName: string, toolArgumentsJson: string): ChatEvent => ({
  ...{ eventType: 'tool_call', toolCallId: `${toolIndex}`, toolCount: 2 },
  ...{ toolIndex, toolName, toolArgumentsJson },
});
const [wave, blue] = [
  call(0, 'setLightType', '{"lightType":"LightWave"}'),
  call(1, 'setLightColor', '{"colorValue":255}'),
];

it('runs tools once and in their order, and sends their results with the next message', async () => {
  const { service, light, reopen } = await startChat();
  // The calls arrive in reverse, but index 0 must run first: the effect has to be LightWave before
  // the colour is set, or the colour would go to another effect. The third call comes after the
  // tools have run and is ignored; otherwise the colour would end as 1, not 255.
  service.nextChats.push([blue, wave, { ...call(2, 'setLightColor', '{"colorValue":1}'), toolCount: 3 }]);
  await reopen().send('a blue wave', devices);
  expect(light).toMatchObject({ lightType: 'LightWave', data: { LightWave: { color_value: 255 } } });

  const chat = reopen();
  for (const text of ['2', '3', '4', '5', '6']) await chat.send(text, devices);
  // Request 0 carried the first question, so request 1 is the one for '2', the first that can
  // include the tool results.
  expect(service.chatRequests[1]).toMatchObject({
    deviceName: '[K1|keyboard]',
    history: [
      { role: 'user', content: 'a blue wave' },
      { role: 'assistant', toolCalls: [{ id: '0' }, { id: '1' }] },
      { role: 'tool', toolCallId: '0', content: 'setLightType 执行完成' },
      { role: 'tool', toolCallId: '1' },
    ],
  });
  // Six questions with six answers make 12 messages. The history keeps five turns, so the first
  // turn has dropped out and '2' leads.
  expect([chat.session.messages.length, chat.session.history[0]?.content]).toEqual([12, '2']);
  chat.clear();
  expect(reopen().session.messages).toEqual([]);
});

it('takes nothing after a stop, not even what had already come', async () => {
  const { service, light, reopen } = await startChat();
  service.nextChats.push([{ eventType: 'text', message: 'One' }, wave, blue]);
  const told = listenToMessages();
  const chat = reopen();
  // `stop` itself emits a change, but by then `answer` is undefined, so this subscriber doesn't
  // call it again.
  chat.changes.subscribe(() => chat.answer?.text && chat.stop());
  await chat.send('go', devices);
  expect(reopen().session).toMatchObject({ messages: [{ content: 'go' }, { content: 'One' }], history: [] });
  expect([light.lightType, told()]).toEqual(['LightOff', []]);
});

it('tells a refusal, a silent and a dead service, and keeps them out of the history', async () => {
  const { service, reopen } = await startChat();
  const [chat, told] = [reopen(), listenToMessages()];
  await chat.send('#mute #refuse', devices);

  // `send` sets its time limit before it first waits, so the timer exists as soon as the call
  // returns its promise. Awaiting that promise before advancing the clock would block the test.
  // Only the timeout functions are faked, and the real ones return before the wait.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const silence = chat.send('#mute #silence', devices);
  vi.advanceTimersByTime(30_000).useRealTimers();
  await silence;

  await service.stop();
  await chat.send('hello', devices);
  const reasons = [BUSY, '请求超时，请检查网络连接', '网络连接失败，请检查网络设置'];
  expect(told()).toEqual(reasons.map((reason) => `error: ${reason}`));
  expect(chat.session.messages.filter(({ isUser }) => !isUser).map(({ content }) => content)).toEqual(
    reasons.map((reason) => `[错误] ${reason}`),
  );
  expect([chat.session.history, chat.answer]).toEqual([[], undefined]);
});

// u: user, a: assistant, t: result of the assistant's tool call, x: result without a call
it.each([
  ['tuatu', 'uat'],
  ['uaux', 'ua'],
  ['uax', 'ua'],
  ['uautua', ''],
  ['at', ''],
])('trims the history %s to "%s"', (given, kept) => {
  const entries = (letters: string) =>
    [...letters].map((letter) => {
      if (letter === 'u') return historyEntry('user', '');
      // A result carries its own letter as call id. Assistant entries ask only for 't', so 'x'
      // never matches.
      if (letter !== 'a') return historyEntry('tool', '', { toolCallId: letter });
      return historyEntry('assistant', '', { toolCalls: [{ id: 't', name: '', argumentsJson: '' }] });
    });
  // In 'uautua', the turns at 0–1 and 4–5 are complete, but the slice spanning them includes the
  // broken 'ut' between. A tool result right after a user entry empties the whole history. In
  // 'uaux', the search steps back past the broken end and keeps 'ua'.
  expect(trimChatHistory(entries(given))).toEqual(entries(kept));
});

it.each([
  ['Bitte mach die Beleuchtung meiner Tastatur etwas heller', 'en-US', 'de'],
  ['ok', 'zh-HK', 'tw'],
  ['', 'sv', 'cn'],
])('takes "%s" in a browser of %s for %s', async (text, tag, code) => {
  // 'ok' is shorter than the three characters needed for detection, so the tag decides: zh-HK
  // contains both 'hk' and 'zh', and 'hk' comes first in the table. No part matches 'sv', which
  // leaves the default 'cn'.
  expect(await detectChatLanguage(text, tag)).toBe(code);
});
