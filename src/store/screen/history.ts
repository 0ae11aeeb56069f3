interface Step<Frame> {
  frameIndex: number;
  frame: Frame;
}

const UNDO_DEPTH = 10;

/** Undo and redo steps of a list of frames, separate for each frame. */
export class FrameHistory<Frame> {
  undoList: Step<Frame>[] = [];
  redoList: Step<Frame>[] = [];

  /** Call this before changing a frame, with its old content. */
  add(frameIndex: number, frame: Frame): void {
    this.redoList = this.redoList.filter((entry) => entry.frameIndex !== frameIndex);
    const dropped = this.undoList.filter((entry) => entry.frameIndex === frameIndex).slice(0, 1 - UNDO_DEPTH);
    this.undoList = [...this.undoList.filter((entry) => !dropped.includes(entry)), { frameIndex, frame }];
  }

  /** Returns the content that replaces `present`, or undefined if no step is left. */
  step(direction: 'undo' | 'redo', frameIndex: number, present: Frame): Frame | undefined {
    const [from, to] = direction === 'undo' ? [this.undoList, this.redoList] : [this.redoList, this.undoList];
    const at = from.findLastIndex((entry) => entry.frameIndex === frameIndex);
    if (at < 0) return undefined;
    to.push({ frameIndex, frame: present });
    return from.splice(at, 1)[0]?.frame;
  }

  /** Call this after inserting a frame: the steps of all later frames move with them. */
  insertFrame(index: number): void {
    for (const step of [...this.undoList, ...this.redoList]) if (step.frameIndex >= index) step.frameIndex++;
  }
}
