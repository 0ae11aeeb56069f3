/*
 * Derives the tabs of the light page, in order, from the device's type and lights and from the
 * local services.
 */
import type { ShownDeviceRecord } from '#devices/types';
import type { LightPageSubpage } from '#store/navigation';

export type LightTab = keyof typeof LightPageSubpage;

/** Saved works (我的作品) need the local services, which store them. */
export function lightTabs(
  { type, lightLayout, sideLightLayout }: Pick<ShownDeviceRecord, 'type' | 'lightLayout' | 'sideLightLayout'>,
  hasServices: boolean,
): LightTab[] {
  // This case and the next return early, so they don't get the saved works even with the services.
  if (type === 'mouse' && lightLayout) return ['灯光'];
  if (sideLightLayout && !lightLayout) return ['灯带'];
  const tabs: LightTab[] = lightLayout ? ['灯光', '灯光编辑'] : [];
  if (sideLightLayout) tabs.push('灯带');
  if (hasServices) tabs.push('我的作品');
  return tabs;
}
