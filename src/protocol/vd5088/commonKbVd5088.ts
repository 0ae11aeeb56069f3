import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import type { KeyboardProtocol } from '../deviceProtocol';
import { commonScreen } from '../screen/traits';
import { KeyboardLights } from './lights';

/**
 * The keyboard that most models are built on. A model's profile brings its own factory layers and light constants,
 * a related family replaces single operations.
 */
export class CommonKbVd5088 extends KeyboardLights implements KeyboardProtocol {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.vd5088;
  protected override readonly screen = commonScreen;
}
