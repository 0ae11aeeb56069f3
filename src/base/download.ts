export type Progress = (fraction: number) => void;

/**
 * Reads the body of a reply. Progress is told only when the reply announces its length. `onBytes` hears how many came so
 * far, and ends the download by throwing.
 */
export async function readBody(
  reply: Response,
  onProgress?: Progress,
  onBytes?: (received: number) => void,
): Promise<Uint8Array> {
  const total = Number(reply.headers.get('content-length'));
  let received = 0;
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, next) {
      received += chunk.length;
      onBytes?.(received);
      // A body that travels compressed is longer than announced.
      if (total > 0) onProgress?.(Math.min(received / total, 1));
      next.enqueue(chunk);
    },
  });
  return new Uint8Array(await new Response(reply.body?.pipeThrough(counter)).arrayBuffer());
}
