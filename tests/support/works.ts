import { deflateSync } from 'fflate';
import { onTestFinished } from 'vitest';
import { MAX_WORK_BYTES } from '#services/cloud/shareKinds';
import type { ImageLikeItem } from '#services/kv/items';
import { messageBus, type ToastMessage } from '#services/streams';
import { deflate } from '#works/compression';
import { encodeBuffer } from '#works/jsonPayload';
import { shelfOf } from '#works/kinds';
import { Library, newWork } from '#works/library';

/** A picture of 2 × 1 pixels. */
export const pngBase64 =
  'iVBORw0KGgoAAAANSUhEUgAAAAIAAAABCAIAAAB7QOjdAAAAD0lEQVR4nGP4z8DAwPAfAAcAAf9+CLHQAAAAAElFTkSuQmCC';
export const png = Uint8Array.from(Buffer.from(pngBase64, 'base64'));

/** Payloads that no kind of work may accept. */
export const hostilePayloads = (): Uint8Array[] => [
  ...[5, [], null, '<img src=x onerror=alert(1)>', { value: 5, event: [{ type: 'shell' }] }].map(
    encodeBuffer,
  ),
  deflate('{"value":['),
  deflate('{"value":[],"event":[]}').subarray(0, -2),
  deflateSync(Buffer.from('{"value":[],"event":[]}'.padEnd(MAX_WORK_BYTES + 1)), { level: 1 }),
];

/** Saves a work in the library; call `testIotDb` first. A payload other than bytes is stored as JSON. */
export async function storeWork(screen_type: string, payload: unknown, fields: Partial<ImageLikeItem> = {}) {
  const data = payload instanceof Uint8Array ? payload : encodeBuffer(payload);
  const work = { ...newWork({ title: 'Work', screen_type, data, width: 0, height: 0 }), ...fields };
  const shelf = shelfOf(work);
  if (!shelf || !(await Library.save(shelf, work))) throw new Error(`A ${screen_type} can't be stored`);
  return work;
}

/** Returns a function that gives the messages since its last call, each as "type: source text". */
export function listenToMessages(): () => string[] {
  const messages: string[] = [];
  const note = ({ type, message }: ToastMessage) =>
    void messages.push(`${type}: ${[message].flat().join('')}`);
  messageBus.subscribe(note);
  onTestFinished(() => messageBus.unsubscribe(note));
  return () => messages.splice(0);
}
