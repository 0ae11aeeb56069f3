/*
 * Turns a model's name into a device class: the profile gives the name of a family class and a
 * button matrix, and a subclass of that family carries the matrix.
 */
import { CommonMSCH585 } from '#protocol/ch585/commonMsCh585';
import { Ch585HalfStepMouse, CommonMsNRF54L } from '#protocol/ch585/variants';
import { CommonMsPan1080 } from '#protocol/pan1080/commonMsPan1080';
import { CommonMs8KPan1080, Pan1080CafeResetMouse, Pan1080HalfStepMouse } from '#protocol/pan1080/variants';
import { ch585Profiles, pan1080Profiles } from './mice';

// Models of the same device class only differ in their buttons.

const ch585Classes: Readonly<Record<string, typeof CommonMSCH585>> = {
  CommonMSCH585,
  CommonMsNRF54L,
  Ch585HalfStepMouse,
};

/**
 * The keys have to match the class words in the mouse data; a word without an entry here gives no
 * class.
 */
const pan1080Classes: Readonly<Record<string, typeof CommonMsPan1080>> = {
  CommonMsPan1080,
  CommonMs8KPan1080,
  Pan1080CafeResetMouse,
  Pan1080HalfStepMouse,
};

/**
 * An unknown name falls back to an empty class name, which finds no family. Each call creates a
 * new class, so two results for one name aren't identical.
 */
export function ch585ModelClass(name: string): typeof CommonMSCH585 | undefined {
  const { deviceClass = '', matrix = [] } = ch585Profiles.get(name) ?? {};
  const Family = ch585Classes[deviceClass];
  if (!Family) return undefined;
  return class extends Family {
    override defaultMatrix = matrix;
  };
}

export function pan1080ModelClass(name: string): typeof CommonMsPan1080 | undefined {
  const { deviceClass = '', matrix = [] } = pan1080Profiles.get(name) ?? {};
  const Family = pan1080Classes[deviceClass];
  if (!Family) return undefined;
  return class extends Family {
    /**
     * A field is set after the parent's constructor has run, so that constructor still sees the
     * family's own matrix.
     */
    override defaultMatrix = matrix;
  };
}
