import { jsonImageSourceSeparator } from '#keys/image';

/** Third part of the text, after the picture. Programs that don't know this mark only read the first two parts. */
const AI_MARK = 'AI';

export interface LightWorkParts {
  /** The JSON text of a `LightFrame` list. */
  framesJson: string;
  /** The preview of the keyboard, PNG or GIF, without a data URL's prefix. */
  imageBase64: string;
  aiGenerated?: boolean;
}

/** Returns the text of a light work. Its `data` is this text after `deflate`. */
export const packLightWorkPayload = ({ framesJson, imageBase64, aiGenerated }: LightWorkParts): string =>
  [framesJson, imageBase64, ...(aiGenerated ? [AI_MARK] : [])].join(jsonImageSourceSeparator);

/** Splits the text into its parts, without validating them. A text without the separator is only a picture. */
export function unpackLightWorkPayload(text: string) {
  const [first = '', picture, mark] = text.split(jsonImageSourceSeparator, 3);
  return {
    jsonText: picture === undefined ? '' : first,
    imageBase64: picture ?? first,
    aiGenerated: mark === AI_MARK,
  };
}
