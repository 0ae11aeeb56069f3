import { getString } from '#i18n/text';

/**
 * Pass this as `ref` to the element around a react-colorful picker: it translates the picker's two sliders, whose names
 * and values are English. The library writes the first slider's value again at each change.
 */
export function translatePicker(container: HTMLElement | null) {
  const [square, hue] = container?.querySelectorAll('.react-colorful [role="slider"]') ?? [];
  if (!square || !hue) return undefined;
  square.ariaLabel = getString('颜色');
  hue.ariaLabel = getString('色相');
  const translateValue = () => {
    const [saturation, brightness] = square.ariaValueText?.match(/\d+%/g) ?? [];
    const text = `${getString('饱和度')} ${saturation}, ${getString('明度')} ${brightness}`;
    if (square.ariaValueText !== text) square.ariaValueText = text;
  };
  translateValue();
  const watcher = new MutationObserver(translateValue);
  watcher.observe(square, { attributeFilter: ['aria-valuetext'] });
  return () => watcher.disconnect();
}
