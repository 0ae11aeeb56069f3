/** The package brings no types; these are the parts that we use. */
declare module 'gifenc' {
  /** Red, green and blue of each colour. */
  export type Palette = number[][];

  export interface Encoder {
    /** The delay is in milliseconds. */
    writeFrame(
      indices: Uint8Array,
      width: number,
      height: number,
      options: { palette: Palette; delay: number },
    ): void;
    finish(): void;
    bytes(): Uint8Array<ArrayBuffer>;
  }

  export function GIFEncoder(): Encoder;
}
