export type Progress = (fraction: number) => void;

/** Reads the body of a reply. Progress is told only when the reply announces its length. */
export async function readBody(reply: Response, onProgress?: Progress): Promise<Uint8Array> {
  const total = Number(reply.headers.get('content-length'));
  if (!onProgress || !(total > 0)) return new Uint8Array(await reply.arrayBuffer());
  let received = 0;
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, next) {
      received += chunk.length;
      // A body that travels compressed is longer than announced.
      onProgress(Math.min(received / total, 1));
      next.enqueue(chunk);
    },
  });
  return new Uint8Array(await new Response(reply.body?.pipeThrough(counter)).arrayBuffer());
}
