interface Snapshot<Pixels> {
  frameIndex: number;
  data: Pixels;
}

const UNDO_DEPTH = 10;

/** Undo and redo, for each frame on its own. */
export class FrameHistory<Pixels> {
  undoList: Snapshot<Pixels>[] = [];
  redoList: Snapshot<Pixels>[] = [];

  /** Notes what a frame shows before it is changed. */
  add(frameIndex: number, data: Pixels): void {
    this.redoList = this.redoList.filter((entry) => entry.frameIndex !== frameIndex);
    const dropped = this.undoList.filter((entry) => entry.frameIndex === frameIndex).slice(0, 1 - UNDO_DEPTH);
    this.undoList = [...this.undoList.filter((entry) => !dropped.includes(entry)), { frameIndex, data }];
  }

  /** Returns what the frame is to show in place of `present`; undefined when there is no step left. */
  step(direction: 'undo' | 'redo', frameIndex: number, present: Pixels): Pixels | undefined {
    const [from, to] = direction === 'undo' ? [this.undoList, this.redoList] : [this.redoList, this.undoList];
    const at = from.findLastIndex((entry) => entry.frameIndex === frameIndex);
    if (at < 0) return undefined;
    to.push({ frameIndex, data: present });
    return from.splice(at, 1)[0]?.data;
  }

  /** Later frames move up, and take their steps with them. */
  insertFrame(index: number): void {
    this.#shift(index, 1);
  }

  removeFrame(index: number): void {
    this.undoList = this.undoList.filter(({ frameIndex }) => frameIndex !== index);
    this.redoList = this.redoList.filter(({ frameIndex }) => frameIndex !== index);
    this.#shift(index, -1);
  }

  #shift(first: number, distance: number): void {
    for (const entry of [...this.undoList, ...this.redoList]) {
      if (entry.frameIndex >= first) entry.frameIndex += distance;
    }
  }
}
