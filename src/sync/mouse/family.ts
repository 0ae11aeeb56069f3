import type { DpiSettings, MousePan1080Protocol, MouseProtocol } from '#protocol/deviceProtocol';
import type { SyncedSetting } from '../syncedSetting';
import type { BlockReading } from './blockReading';

export type Mouse = MouseProtocol | MousePan1080Protocol;

type AnySetting = Pick<SyncedSetting<number>, 'read' | 'refresh' | 'write' | 'markStale' | 'abandon'>;

/** Differences between the mouse families CH585 and PAN1080. */
export interface MouseFamily {
  readonly block: Pick<BlockReading<unknown>, 'forget' | 'startPass'>;
  /** All settings except the profile and its DPI stages, in the order in which they are written. */
  readonly settings: readonly AnySetting[];
  /** Also included in `settings`. */
  readonly reportRate: SyncedSetting<number>;
  /** Whether the mouse stores a rate for each profile. If not, the cached rate is written after each switch. */
  readonly keepsRatePerProfile: boolean;
  /** Milliseconds after which a wireless mouse reports the profile that was selected with its own key. */
  readonly switchPause: number;
  /** Milliseconds between reading a new profile and reading its DPI stages. */
  readonly stagesPause: number;
  /** Whether light sync may continue while the profile or its DPI stages are written. */
  readonly keepsLightSync: boolean;

  /**
   * Called after a reset, to assume defaults for values that can't be read. If not `isCertain`, the device may not have
   * been reset.
   */
  noteReset?(isCertain: boolean): void;
  askProfile(): Promise<number | undefined>;
  sendProfile(profile: number): Promise<boolean>;
  askRate(profile: number): Promise<number | undefined>;
  askDpi(profile: number): Promise<DpiSettings | undefined>;
  sendDpi(profile: number, dpi: DpiSettings): Promise<boolean>;
}
