import type { LightCapability, LightTypeCapability, LightTypeName } from '../lightTypes';

/**
 * Rows: effect, highest brightness, highest speed ("-": none), "colour" where one can be chosen or "cycling" for an
 * effect that runs through its own, play modes. A device knows a mode by its place, of which there are sixteen.
 */
function load(rows: string): LightCapability {
  const types = rows
    .trim()
    .split('\n')
    .map((row): LightTypeCapability => {
      const [type, maxValue, maxSpeed, colour, options] = row.trim().split(/ +/);
      return {
        type: type as LightTypeName,
        ...(maxValue !== '-' && { maxValue: Number(maxValue) }),
        ...(maxSpeed !== '-' && { maxSpeed: Number(maxSpeed) }),
        ...(colour === 'colour' && { rgb: true }),
        ...(colour !== '-' && { dazzle: true }),
        ...(options && { options: options.split(',') }),
      };
    });
  return { isRgb: true, types };
}

export const keyboardLight = load(`
  LightAlwaysOn       4 - colour
  LightBreath         4 4 colour
  LightNeon           4 4 -
  LightWave           4 4 colour 向右,向左,向下,向上
  LightRipple         4 4 colour
  LightRaindrop       4 4 colour
  LightSnake          4 4 colour Z字形,回形
  LightPressAction    4 4 colour
  LightPressActionOff 4 4 colour
  LightConverage      4 4 colour
  LightSineWave       4 4 colour
  LightKaleidoscope   4 4 colour 向外,向内
  LightLineWave       4 4 colour 图案1,图案2,图案3,图案4,图案5
  LightLaser          4 4 colour
  LightCircleWave     4 4 colour 顺时针,逆时针
  LightDazzing        4 4 colour
  LightRainDown       4 4 colour
  LightMeteor         4 4 colour
  LightTrain          4 4 colour
  LightFireWorks      4 4 colour
  LightMusicFollow3   4 4 cycling upright,separate,intersect
  LightUserColor      4 - -
  LightUserPicture    4 - - 1,2,3,4,5
  LightMusicFollow2   4 - -
  LightScreenColor    4 - -
  LightOff            - - -`);

/** Of a keyboard whose firmware keeps a single picture. */
export const onePictureLight: LightCapability = {
  ...keyboardLight,
  types: keyboardLight.types.map((effect) =>
    effect.type === 'LightUserPicture' ? { ...effect, options: ['1'] } : effect,
  ),
};

export const keyboardSideLight = load(`
  LightAlwaysOn 4 - colour
  LightBreath   4 4 colour
  LightNeon     4 4 -
  LightWave     4 4 colour
  LightSnake    4 4 colour
  LightOff      - - -`);

export const keyboardSideLight5: LightCapability = {
  ...keyboardSideLight,
  types: keyboardSideLight.types.filter(({ type }) => type !== 'LightSnake'),
};

/** Of a side light that always runs through its own colours. */
export const colourfulSideLight: LightCapability = {
  ...keyboardSideLight,
  types: keyboardSideLight.types.map((effect) => ({ ...effect, rgb: false })),
};

export const MouseLightCapability3 = load(`
  LightAlwaysOn 4 - -
  LightBreath   4 3 -
  LightNeon     4 3 -`);

export const MouseLightCapability5 = load(`
  LightWave     4 4 colour
  LightAlwaysOn 4 - colour
  LightBreath   4 4 colour
  LightNeon     4 4 -
  LightOff      - - -`);

export const MouseLightCapability6 = load(`
  LightWave     4 4 colour
  LightNeon     4 4 -
  LightSnake    4 4 colour
  LightAlwaysOn 4 - colour
  LightBreath   4 4 colour
  LightOff      - - -`);
