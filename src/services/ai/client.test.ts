/*
 * Runs the AI client against a simulated service on a local origin, covering optional request
 * fields, a cancelled chat stream and the decoding of error texts. The tests share one simulator,
 * which records the requests it gets.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { AiStandIn, BUSY } from '#simulator/ai/index';
import { createAiServiceClient, decodeServerError } from './client';

const ai = new AiStandIn(0);
beforeAll(() => ai.start());
afterAll(() => ai.stop());

const client = () => createAiServiceClient(ai.origin);
const prompt = (text: string) => JSON.stringify({ prompt: text });

it('sends optional fields that are false or empty, and leaves out those without a value', async () => {
  const message = prompt('fire');
  await client().generateKeyboardEffect({ message, supportDynamic: false, deviceName: '' });
  const { code } = await client().generateKeyboardEffect({ message });
  expect(JSON.parse(code).javascript).toContain('emitFrame');
  // Compares the whole record, so no earlier test may request an effect.
  expect(ai.effectRequests.map(({ supportDynamic, deviceName }) => [supportDynamic, deviceName])).toEqual([
    [false, ''],
    [undefined, undefined],
  ]);
});

it('hands over the events of a chat as they come, until the caller gives up', async () => {
  const stop = new AbortController();
  const history = [
    { role: 'assistant', toolCalls: [{ id: 'a', name: 'setLightSpeed', argumentsJson: '{}' }] },
  ];
  const request = { message: 'a red wave #silence', type: ['keyboard', 'mouse'], history };
  const seen: string[] = [];
  const listen = async () => {
    for await (const event of client().sendMsgV2(request, { signal: stop.signal })) {
      seen.push(event.message || `[${event.toolIndex}/${event.toolCount} ${event.toolName}]`);
      // Aborting inside the loop makes the iteration throw, which is why `listen` is expected to
      // reject.
      if (event.toolName === 'setLightType') stop.abort();
    }
  };
  await expect(listen()).rejects.toThrow(/abort/);
  expect(seen.join('')).toMatch(/stand-in.*\[1\/2 setLightColor]\[0\/2 setLightType]$/);
  expect(ai.chatRequests).toMatchObject([request]);
});

it("gives the service's own words for a failed call", async () => {
  const call = client().generateKeyboardEffect({ message: prompt('#error') });
  expect(await call.catch(decodeServerError)).toBe(BUSY);
  // Two decodings at most: %252541 becomes %2541, then %41, and stops there. %25E7 becomes %E7,
  // which is no valid UTF-8, so the second decoding fails and keeps it. A bare percent sign fails
  // at once and leaves the text as it was.
  const texts = ['%252541', '%25E7', '100% sure'];
  expect(texts.map((text) => decodeServerError(new Error(text)))).toEqual(['%41', '%E7', '100% sure']);
});
