import type { CDPSession, Page } from 'playwright-core';

/** Runs in the page. Returns the timers and frame requests that are set from now on, for as long as they are pending. */
function trackTimers(): Set<number | undefined> {
  const pending = new Set<number | undefined>();
  const { setTimeout, setInterval, clearTimeout, requestAnimationFrame, cancelAnimationFrame } = window;
  const clear = (id?: number) => {
    pending.delete(id);
    clearTimeout(id);
  };
  Object.assign(window, {
    setTimeout(work: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) {
      const id = setTimeout(() => {
        pending.delete(id);
        work(...args);
      }, delay);
      pending.add(id);
      return id;
    },
    setInterval(work: TimerHandler, delay?: number, ...args: unknown[]) {
      const id = setInterval(work, delay, ...args);
      pending.add(id);
      return id;
    },
    clearTimeout: clear,
    clearInterval: clear,
    // Frames are numbered apart from timers, so theirs are kept as negative numbers.
    requestAnimationFrame(work: FrameRequestCallback) {
      const id = requestAnimationFrame((time) => {
        pending.delete(-id);
        work(time);
      });
      pending.add(-id);
      return id;
    },
    cancelAnimationFrame(id: number) {
      pending.delete(-id);
      cancelAnimationFrame(id);
    },
  });
  return pending;
}

/** Runs in the page. Passes and requests have timers of their own for a moment, so the fewest in a second count. */
async function fewestOf(timers: Set<unknown>): Promise<number> {
  let fewest = timers.size;
  for (const end = performance.now() + 1200; performance.now() < end; ) {
    await new Promise(requestAnimationFrame);
    fewest = Math.min(fewest, timers.size);
  }
  return fewest;
}

/** Each node is a run of numbers, one per field; the edges follow each other in the order of their nodes. */
interface HeapSnapshot {
  snapshot: {
    meta: { node_fields: string[]; node_types: [string[]]; edge_fields: string[]; edge_types: [string[]] };
  };
  nodes: number[];
  edges: number[];
  strings: string[];
}

/** The objects of a page by an ID that they keep from one snapshot to the next. */
type Objects = Map<number, { name: string; bytes: number }>;

async function takeSnapshot(session: CDPSession): Promise<HeapSnapshot> {
  const chunks: string[] = [];
  const collect = ({ chunk }: { chunk: string }) => chunks.push(chunk);
  session.on('HeapProfiler.addHeapSnapshotChunk', collect);
  await session.send('HeapProfiler.takeHeapSnapshot');
  session.off('HeapProfiler.addHeapSnapshotChunk', collect);
  return JSON.parse(chunks.join(''));
}

/**
 * Objects, functions and strings, with their elements and buffers. The heap as a whole says nothing: it grows by
 * megabytes of compiled code, timeline entries and the debugger's records of requests.
 */
function objectsIn({ snapshot: { meta }, nodes, edges, strings }: HeapSnapshot): Objects {
  const field = (node: number, name: string) => nodes[node + meta.node_fields.indexOf(name)]!;
  const objects: Objects = new Map();
  for (let node = 0, edge = 0; node < nodes.length; node += meta.node_fields.length) {
    const type = meta.node_types[0][field(node, 'type')]!;
    let bytes = field(node, 'self_size');
    for (let left = field(node, 'edge_count'); left > 0; left--, edge += meta.edge_fields.length) {
      const isInternal = meta.edge_types[0][edges[edge]!] === 'internal';
      if (isInternal && ['elements', 'backing_store'].includes(strings[edges[edge + 1]!]!)) {
        bytes += field(edges[edge + 2]!, 'self_size');
      }
    }
    if (!/^(object|closure)$|string$/.test(type)) continue;
    objects.set(field(node, 'id'), { name: type === 'object' ? strings[field(node, 'name')]! : type, bytes });
  }
  return objects;
}

/** What was made between the first two looks and is still there at the third: its size, and that of each class. */
export function survivors(first: Objects, second: Objects, third: Objects) {
  const byClass: Record<string, number> = {};
  for (const [id, { name, bytes }] of third) {
    if (second.has(id) && !first.has(id)) byClass[name] = (byClass[name] ?? 0) + bytes;
  }
  return { bytes: Object.values(byClass).reduce((sum, bytes) => sum + bytes, 0), byClass };
}

/** Looks at what a page keeps alive. */
export async function leftoversOf(page: Page) {
  const pending = await page.evaluateHandle(trackTimers);
  const session = await page.context().newCDPSession(page);

  /** Nodes that have left the document count too. */
  async function count() {
    const timers = await pending.evaluate(fewestOf);
    await session.send('HeapProfiler.collectGarbage');
    const { nodes, jsEventListeners: listeners } = await session.send('Memory.getDOMCounters');
    return { nodes, listeners, timers };
  }

  /** Counts until nothing falls any more: the listeners and timers of recent requests would hide as many leaked ones. */
  async function countAtRest() {
    const fewest = await count();
    for (let steady = 1; steady <= 3; steady++) {
      const next = await count();
      for (const kind of ['nodes', 'listeners', 'timers'] as const) {
        if (next[kind] < fewest[kind]) steady = 0;
        fewest[kind] = Math.min(fewest[kind], next[kind]);
      }
    }
    return fewest;
  }

  return { count, countAtRest, objects: async () => objectsIn(await takeSnapshot(session)) };
}
