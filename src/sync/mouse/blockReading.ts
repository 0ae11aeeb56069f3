import type { SettingAccess } from '../syncedSetting';

/** Caches a block with many settings of a mouse. After a missing reply, the next request is made in the next pass. */
export class BlockReading<Block> {
  #block: Block | undefined;
  #isSilent = false;
  /** Counts the calls of `forget`, to notice those that happen during a read or write. */
  #epoch = 0;

  constructor(private readonly ask: () => Promise<Block | undefined>) {}

  async get(): Promise<Block | undefined> {
    if (this.#block || this.#isSilent) return this.#block;
    const block = await this.keep(this.ask());
    this.#isSilent = !block;
    return block;
  }

  /** Caches the block that is being read or written, unless `forget` is called meanwhile. */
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

  /** Returns access to one setting of the block. If the block lacks it, the last written value counts as read. */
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
