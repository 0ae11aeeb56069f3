export type Progress = (fraction: number) => void;

/** `onProgress` is only called if the reply has a Content-Length. `onBytes` can cancel the download by throwing. */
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
      // Content-Length counts the compressed bytes, so a decompressed body can be longer.
      if (total > 0) onProgress?.(Math.min(received / total, 1));
      next.enqueue(chunk);
    },
  });
  return new Uint8Array(await new Response(reply.body?.pipeThrough(counter)).arrayBuffer());
}
