import type { SettingAccess } from '../syncedSetting';

/** A block in which a mouse reports many settings at once. They share one question, and one silence in a pass. */
export class BlockReading<Block> {
  #block: Block | undefined;
  #isSilent = false;
  /** Counts the times that the mouse may have changed the block. */
  #epoch = 0;

  constructor(private readonly ask: () => Promise<Block | undefined>) {}

  async get(): Promise<Block | undefined> {
    if (this.#block || this.#isSilent) return this.#block;
    const block = await this.keep(this.ask());
    this.#isSilent = !block;
    return block;
  }

  /** Keeps the block that was read or written, unless `forget` is called before that is done. */
  async keep(exchange: Promise<Block | undefined>): Promise<Block | undefined> {
    const epoch = this.#epoch;
    const block = await exchange;
    if (epoch === this.#epoch) this.#block = block;
    return block;
  }

  forget(): void {
    this.#epoch++;
    this.#block = undefined;
    this.startPass();
  }

  startPass(): void {
    this.#isSilent = false;
  }

  /** How one setting is read from the block. Where a firmware's block lacks it, the value last sent stands in. */
  access<T extends NonNullable<unknown>>(
    inRecord: Pick<SettingAccess<T>, 'get' | 'set'>,
    pick: (block: Block) => T | undefined,
    send: (value: T) => Promise<boolean>,
  ): SettingAccess<T> {
    let lastSent = inRecord.get();
    return {
      ...inRecord,
      ask: async () => {
        const block = await this.get();
        return block && (pick(block) ?? lastSent);
      },
      send: async (value) => {
        const isSent = await send(value);
        if (isSent) lastSent = value;
        return isSent;
      },
    };
  }
}
