/*
 * Draws a travel gauge from an SVG template: a fill for the current travel, a shape for the bottom
 * dead zone, and pairs of scale lines with labels. `onInit` looks up the elements, the track
 * height and the colours once, and `onRefresh` then only writes attributes and texts from the
 * store's values. Fill and line colours follow the same capped travel, so they agree.
 */
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { pressTestTemplates } from '#ui/kit/keycaps/pressTest';
import { numberAttribute } from '#ui/kit/runtime/numberAttribute';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import { bindTemplates, type TemplateComponent } from '#ui/kit/runtime/templateComponent';
import { useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { writeAttribute } from '#ui/kit/runtime/write';
import { fullTravel, shareOfTravel } from '../widgets/SwitchPicture';
import styles from './simulation.module.css';

const { 按压测试图_带刻度: gauge } = bindTemplates({
  按压测试图_带刻度: pressTestTemplates.按压测试图_带刻度,
});

/**
 * Indexes run from 0 to 34. At 0.1 mm per line the scale goes from 0.00 to 3.40, one line past a
 * full travel of 3.3 mm.
 */
const TICKS = 35;
/**
 * Travel between two lines of the scale, in millimetres: 0.1 for a full travel of 3.3 mm, more for deeper switches.
 * Rounded to hundredths, which the labels can show.
 */
const lineDistance = () => Math.round((fullTravel() / 3.3) * 10) / 100;
const colours = { idle: '--color-background-not-selected', passed: '--color-highlight-2' } as const;

/**
 * Finds the elements by zero-padded number, such as `scale_line_left_07`. Elements that the
 * template lacks stay undefined in their place, so an index still matches its line and the refresh
 * can skip the gap.
 */
function readScale({ status }: TemplateComponent) {
  const id = status['default']?.id ?? {};
  return Array.from({ length: TICKS }, (_, index) => {
    const name = `${index}`.padStart(2, '0');
    const lines = [id[`scale_line_left_${name}`], id[`scale_line_right_${name}`]];
    return { lines, label: id[`scale_text_${name}`]?.querySelector('text') };
  });
}

/** Returns the SVG path of the bottom dead zone, with a rounded end below the track. */
function deadZoneShape(trackHeight: number, share: number): string {
  const [left, right] = [35, 65];
  // The lower end is fixed and the upper edge rises with the share. For a track height of 200 and
  // a share of 0.1, `end` is 206 and `top` is 186; a share of 0 leaves only the rounded end.
  const end = trackHeight + 6;
  const top = end - trackHeight * share;
  return `M${left} ${top}H${right}V${end}C${right} ${end + 9} ${left} ${end + 9} ${left} ${end}Z`;
}

export function TravelScaleGauge() {
  useFrameRateRerender(appStore.state_模拟测试.模拟测试_已开启);
  const ref = useWidgetRef();
  useTemplateComponent({
    ref,
    onInit(container) {
      const component = gauge(container);
      const theme = getComputedStyle(document.documentElement);
      return {
        component,
        scale: readScale(component),
        height: numberAttribute(component.status['default']?.id['track'], 'height'),
        idle: theme.getPropertyValue(colours.idle),
        passed: theme.getPropertyValue(colours.passed),
      };
    },
    onRefresh({ component, scale, height, idle, passed }) {
      const { fill, deadzone } = component.show(({ default: rest }) => rest)?.id ?? {};
      // Capped so that lines beyond the full travel stay idle: with 3.3 mm, a reading of 3.6
      // doesn't colour the line at 3.40.
      const travel = Math.min(appStore.state_模拟测试.模拟测试数值, fullTravel());
      const distance = lineDistance();
      if (fill) writeAttribute(fill, 'height', height * shareOfTravel(travel));
      if (deadzone) writeAttribute(deadzone, 'd', deadZoneShape(height, shareOfTravel(appStore.get死区())));
      for (const [index, { lines, label }] of scale.entries()) {
        const colour = index * distance < travel ? passed : idle;
        for (const line of lines) if (line) writeAttribute(line, 'stroke', colour);
        if (!label) continue;
        writeAttribute(label, 'fill', colour);
        SvgToolkit.setText(label, (index * distance).toFixed(2));
      }
    },
  });
  return <div ref={ref} className={styles.travelGauge} />;
}
