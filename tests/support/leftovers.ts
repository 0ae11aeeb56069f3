import type { CDPSession, Page } from 'playwright-core';

/** Runs in the page. Returns a set that always contains the pending timers and frame requests made from now on. */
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
    // Animation frames and timers may have the same ID, so frames are stored as negative numbers.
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

/** Runs in the page. Returns the lowest number of timers within 1.2 s: the task loop and requests add some briefly. */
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

/** A page's objects by ID. An object has the same ID in every snapshot. */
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
 * Returns the objects, functions and strings, with the sizes of their elements and buffers. The size of the whole heap
 * is no use: it grows by megabytes of compiled code, timeline entries and the debugger's records of requests.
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

/** Returns the size, in total and by class, of objects created between `first` and `second` and still in `third`. */
export function survivors(first: Objects, second: Objects, third: Objects) {
  const byClass: Record<string, number> = {};
  for (const [id, { name, bytes }] of third) {
    if (second.has(id) && !first.has(id)) byClass[name] = (byClass[name] ?? 0) + bytes;
  }
  return { bytes: Object.values(byClass).reduce((sum, bytes) => sum + bytes, 0), byClass };
}

/** Counts what a page keeps in memory, to find leaks. */
export async function leftoversOf(page: Page) {
  const pending = await page.evaluateHandle(trackTimers);
  const session = await page.context().newCDPSession(page);

  /** Includes nodes that were removed from the document but are still in memory. */
  async function count() {
    const timers = await pending.evaluate(fewestOf);
    await session.send('HeapProfiler.collectGarbage');
    const { nodes, jsEventListeners: listeners } = await session.send('Memory.getDOMCounters');
    return { nodes, listeners, timers };
  }

  /** Counts until no number falls any more: listeners and timers of recent requests could hide a later leak. */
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
