import type { DeviceModelOptions } from '#devices/types';
import type { OfferedFunction } from '#pages/shared/pickers/FunctionGrids';
import type { FunctionKeyIcon } from '#ui/artwork/functionKeys';

const offer = (icon: FunctionKeyIcon, name: string = icon): OfferedFunction => ({ icon, name });

// biome-ignore format: a table
const computerFunctions: readonly FunctionKeyIcon[] = [
  'fn', '上一曲', '下一曲', '停止', '静音', '音量加', '音量减', '播放器', '计算器',
  '邮件', '我的电脑', '搜索', '主页', '亮度加', '亮度减', '刷新', '放大', '缩小',
];

const gunFunctions = [offer('枪械切换加'), offer('枪械切换减'), offer('枪械切换循环', '枪械切换(循环)')];

/** Returns the device functions that a model's buttons can have, in display order, except those without an icon. */
export const offeredFunctions = (options: DeviceModelOptions | undefined): OfferedFunction[] => [
  ...computerFunctions.map((icon) => offer(icon)),
  offer('DPI加', 'dpi+'),
  offer('DPI减', 'dpi-'),
  offer('DPI', 'dpi_loop'),
  offer('Profile加'),
  offer('Profile减'),
  offer('按键层切换', 'profile_loop'),
  ...(options?.isCountDown ? [offer('倒计时')] : []),
  ...(options?.hasRecoilControl ? gunFunctions : []),
];
