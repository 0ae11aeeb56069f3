interface Step<Frame> {
  frameIndex: number;
  frame: Frame;
}

const UNDO_DEPTH = 10;

/** Undo and redo within one list of frames, for each frame on its own. */
export class FrameHistory<Frame> {
  undoList: Step<Frame>[] = [];
  redoList: Step<Frame>[] = [];

  /** Notes what a frame shows before it is changed. */
  add(frameIndex: number, frame: Frame): void {
    this.redoList = this.redoList.filter((entry) => entry.frameIndex !== frameIndex);
    const dropped = this.undoList.filter((entry) => entry.frameIndex === frameIndex).slice(0, 1 - UNDO_DEPTH);
    this.undoList = [...this.undoList.filter((entry) => !dropped.includes(entry)), { frameIndex, frame }];
  }

  /** Returns what the frame is to show in place of `present`; undefined when there is no step left. */
  step(direction: 'undo' | 'redo', frameIndex: number, present: Frame): Frame | undefined {
    const [from, to] = direction === 'undo' ? [this.undoList, this.redoList] : [this.redoList, this.undoList];
    const at = from.findLastIndex((entry) => entry.frameIndex === frameIndex);
    if (at < 0) return undefined;
    to.push({ frameIndex, frame: present });
    return from.splice(at, 1)[0]?.frame;
  }

  /** Later frames move up, and take their steps with them. */
  insertFrame(index: number): void {
    for (const step of [...this.undoList, ...this.redoList]) if (step.frameIndex >= index) step.frameIndex++;
  }
}
