import type { MessageInitShape } from '@bufbuild/protobuf';
import type { AiResponseV2Schema } from '#services/generated/aimsg_pb';

export type ChatEvent = MessageInitShape<typeof AiResponseV2Schema>;

/** Words in a chat message that trigger tool calls, in the order in which the calls have to run. */
const wishes: [words: RegExp, tool: string, args: object][] = [
  [/steady|常亮/i, 'setLightType', { lightType: 'LightAlwaysOn' }],
  [/breath|呼吸/i, 'setLightType', { lightType: 'LightBreath' }],
  [/wave|波浪/i, 'setLightType', { lightType: 'LightWave' }],
  [/\bred\b|红/i, 'setLightColor', { colorValue: '#ff0000' }],
  [/green|绿/i, 'setLightColor', { colorValue: '#00ff00' }],
  [/blue|蓝/i, 'setLightColor', { colorValue: '#0000ff' }],
  [/rainbow|colou?rful|炫彩/i, 'toggleLightColorType', { colorType: '炫彩' }],
  [/bright|调亮/i, 'setLightBrightness', { brightness: 100 }],
  [/\bdim|暗/i, 'setLightBrightness', { brightness: 25 }],
  [/fast|快/i, 'setLightSpeed', { speed: 100 }],
  [/slow|慢/i, 'setLightSpeed', { speed: 25 }],
  [/reverse|反向/i, 'setLightOption', { option: 1 }],
];

/** Returns text in pieces, then tool calls in reverse order, so that the application has to sort them. */
export function chatAnswer(message: string, turn: number): ChatEvent[] {
  const calls = wishes.filter(([words]) => words.test(message));
  const text = `I am a scripted stand-in. ${calls.length > 0 ? 'I will change the light.' : 'Try "make it red".'}`;
  return [
    ...text.split(/(?<= )/).map((piece) => ({ eventType: 'text', message: piece })),
    ...calls
      .map(([, toolName, args], toolIndex) => ({
        eventType: 'tool_call',
        toolName,
        toolArgumentsJson: JSON.stringify(args),
        toolCallId: `call_${turn}_${toolIndex}`,
        toolIndex,
        toolCount: calls.length,
      }))
      .reverse(),
  ];
}
