/*
 * Turns small text tables into the lists of light effects that keyboards, side lights and mice
 * offer. The tables are parsed once, when the module is first imported. Some lists are derived
 * from a parsed one by mapping or filtering its `types`, so a change to the base table reaches
 * them too.
 */
import type { LightCapability, LightTypeCapability, LightTypeName } from '../lightTypes';

/**
 * Columns: effect, maximum brightness, maximum speed ("-": none), colour, play modes. "colour": the user can choose
 * one; "cycling": the effect cycles through its own. Devices store the index of the mode in 4 bits, so there can be 16
 * at most.
 */
function load(rows: string): LightCapability {
  const types = rows
    .trim()
    .split('\n')
    .map((row): LightTypeCapability => {
      // Splitting at runs of spaces allows the columns to be aligned, but no value may contain a
      // space, not even a play mode. The row of `LightWave` in `keyboardLight` gives `maxValue:
      // 4`, `maxSpeed: 4`, `rgb: true`, `dazzle: true` and four options. A "-" leaves the property
      // out altogether instead of setting it to 0 or false, so `LightOff` ends up with nothing but
      // its `type`.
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

/**
 * Play modes are identified by position, so inserting or reordering them changes what an index
 * already stored in a device selects. `LightMusicFollow3` is the one "cycling" row: it gets
 * `dazzle` without `rgb`.
 */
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

/** For keyboards whose firmware stores only one light picture. */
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

/**
 * Without `LightSnake`, five of the six effects remain, in the same order.
 */
export const keyboardSideLight5: LightCapability = {
  ...keyboardSideLight,
  types: keyboardSideLight.types.filter(({ type }) => type !== 'LightSnake'),
};

/** For side lights that always cycle through their own colours. */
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
