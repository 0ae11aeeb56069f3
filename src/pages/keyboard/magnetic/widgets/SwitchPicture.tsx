import { clamp } from '#base/numbers';
import { appStore } from '#store';
import { pressTestTemplates } from '#ui/kit/keycaps/pressTest';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import { bindTemplates } from '#ui/kit/runtime/templateComponent';
import { useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { writeStyle } from '#ui/kit/runtime/write';

const { 按压测试图2: picture } = bindTemplates({ 按压测试图2: pressTestTemplates.按压测试图2 });

const size = { width: 187, height: 178 };
/** Full travel of the stem, in units of the picture. */
const STROKE = 14;

/** Returns the full travel of the selected key, in millimetres. */
export const fullTravel = (): number => appStore.选中按键行程最大值 || 3.3;

export const shareOfTravel = (travel: number): number => clamp(travel / fullTravel(), 0, 1);

interface SwitchPictureProps {
  /** How far the switch is pressed, from 0 to 1. */
  readonly share: number;
  /** In pixels, or as a CSS length. */
  readonly height: number | string;
}

export const SwitchPicture = memoWidget(function SwitchPicture({ share, height }: SwitchPictureProps) {
  const ref = useWidgetRef();
  useTemplateComponent({
    ref,
    onInit(container) {
      const component = picture(container);
      component.root?.setAttribute('viewBox', `0 0 ${size.width} ${size.height}`);
      if (component.root) writeStyle(component.root, { display: 'block', width: '100%', height: '100%' });
      return component;
    },
    onRefresh(component) {
      const stem = component.show(({ default: rest }) => rest)?.id['switch'];
      if (stem) SvgToolkit.svg_setTransformY(stem, STROKE * share);
    },
  });
  return <div ref={ref} style={{ height, aspectRatio: size.width / size.height }} />;
});
