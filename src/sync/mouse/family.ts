import type { DpiSettings, MousePan1080Protocol, MouseProtocol } from '#protocol/deviceProtocol';
import type { SyncedSetting } from '../syncedSetting';
import type { BlockReading } from './blockReading';

export type Mouse = MouseProtocol | MousePan1080Protocol;

type AnySetting = Pick<SyncedSetting<number>, 'read' | 'refresh' | 'write' | 'markStale' | 'abandon'>;

/** What the two families of mice do differently. */
export interface MouseFamily {
  readonly block: Pick<BlockReading<unknown>, 'forget' | 'startPass'>;
  /** All but the profile and its DPI stages, in the order in which they are written. */
  readonly settings: readonly AnySetting[];
  /** One of `settings`. */
  readonly reportRate: SyncedSetting<number>;
  /** False where all profiles share one rate, and the stored layers stand in. */
  readonly keepsRatePerProfile: boolean;
  /** Milliseconds that a wireless mouse needs after its own key has switched the profile. */
  readonly switchPause: number;
  /** Milliseconds from its telling that profile to its telling the DPI stages. */
  readonly stagesPause: number;
  /** Written without a pause of the light synchronisation. */
  readonly keepsLightSync: boolean;

  /** The mouse has its factory state again, or another one has: puts back what can't be read. */
  noteReset?(isCertain: boolean): void;
  askProfile(): Promise<number | undefined>;
  sendProfile(profile: number): Promise<boolean>;
  askRate(profile: number): Promise<number | undefined>;
  askDpi(profile: number): Promise<DpiSettings | undefined>;
  sendDpi(profile: number, dpi: DpiSettings): Promise<boolean>;
}
