import type { RecoilStep } from '#devices/types';
import type { MouseKey } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import type { RemapKind } from './keyRemap';

export type MouseRemapKind = RemapKind | '火力键' | '压枪键' | '禁用按键';

export interface MouseRemapFields {
  /** The open tab of the remap panel. */
  当前选择鼠标功能: string;
  当前选择的鼠标按键: MouseKey | null;
  火力键: { 选中的按键: string | null; 选中的鼠标按键: MouseKey | null; 间隔: number; 次数: number };
  压枪键: { 类型: string; 压枪键索引: number; 当前Ui子弹列表: RecoilStep[] };
}

export interface MouseRemapOperations {
  /** Whether the button may be changed without the mouse losing its last left button. */
  checkMouseLeft(button: MouseKey, index: number): boolean;
  addConfig(config: KeyConfig): void;
  设置改键(kind: MouseRemapKind): void;
  恢复改键(): void;
}

export type MouseRemapState = MouseRemapFields & Partial<MouseRemapOperations>;

/** Giving mouse buttons another action. */
export interface MouseRemap {
  state_鼠标改键: MouseRemapState;
  createState_鼠标改键(): MouseRemapState;
}

export const createMouseRemapState = (): MouseRemapState => ({
  当前选择鼠标功能: '组合键',
  当前选择的鼠标按键: null,
  火力键: { 选中的按键: null, 选中的鼠标按键: null, 间隔: 50, 次数: 50 },
  压枪键: { 类型: '压枪', 压枪键索引: -1, 当前Ui子弹列表: [] },
});

export const mouseRemap = (): MouseRemap => ({
  state_鼠标改键: createMouseRemapState(),
  createState_鼠标改键: createMouseRemapState,
});
