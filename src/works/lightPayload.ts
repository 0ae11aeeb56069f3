import { jsonImageSourceSeparator } from '#keys/image';

/** Follows the picture as a third part, where readers that only know the first two never look. */
const AI_MARK = 'AI';

export interface LightWorkParts {
  /** The JSON text of a `LightFrame` list. */
  framesJson: string;
  /** The preview of the keyboard, PNG or GIF, without a data URL's prefix. */
  imageBase64: string;
  aiGenerated?: boolean;
}

/** The text of a light work; its `data` is this text after `deflate`. */
export const packLightWorkPayload = ({ framesJson, imageBase64, aiGenerated }: LightWorkParts): string =>
  [framesJson, imageBase64, ...(aiGenerated ? [AI_MARK] : [])].join(jsonImageSourceSeparator);

/** The parts, not yet checked. A text without the separator is a picture alone. */
export function unpackLightWorkPayload(text: string) {
  const [first = '', picture, mark] = text.split(jsonImageSourceSeparator, 3);
  return {
    jsonText: picture === undefined ? '' : first,
    imageBase64: picture ?? first,
    aiGenerated: mark === AI_MARK,
  };
}
