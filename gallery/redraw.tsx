import '#ui/kit/theme/theme.css';
import { memo } from 'react';
import { createRoot } from 'react-dom/client';
import { useFrameRateRerender } from '#store/redraw';
import { FlexBox } from '#ui/kit/FlexBox';
import { keyBoxTemplates } from '#ui/kit/keycaps/keyBoxes';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import { bindTemplates } from '#ui/kit/runtime/templateComponent';
import { useHovered, useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { loadFonts } from '#ui/kit/theme/fonts';

const { KeyBox_KeyMappings_RT } = bindTemplates(keyBoxTemplates);
const names = Array.from({ length: 100 }, (_, index) => `K${index}`);
const values = ['text_travelPress', 'text_travelLift', 'text_rtPress', 'text_rtLift'];

/** A key with five texts, highlighted under the pointer. Like real keys, it redraws only when something changes. */
const KeyBox = memo(function KeyBox({ name, travel }: { name: string; travel: number }) {
  const ref = useWidgetRef();
  const hovered = useHovered(ref);
  useTemplateComponent({
    ref,
    onInit: KeyBox_KeyMappings_RT,
    onRefresh(component) {
      const group = component.show((ids) => (hovered ? ids['hovered'] : ids['default']));
      const texts = {
        text_keyCode: name,
        ...Object.fromEntries(values.map((id) => [id, travel.toFixed(2)])),
      };
      for (const [id, text] of Object.entries(texts)) {
        const element = group?.id[id];
        if (element) SvgToolkit.setText(element, text);
      }
    },
  });
  return <FlexBox divRef={ref} w={42} h={42} />;
});

/** Renders 100 keys in every frame, to measure what the widgets cost. Only three of them change their texts. */
function Keys() {
  useFrameRateRerender(true);
  const live = (performance.now() % 3000) / 1000;
  return (
    <main style={{ display: 'grid', gridTemplateColumns: 'repeat(20, 46px)' }}>
      {names.map((name, index) => (
        <KeyBox key={name} name={name} travel={index < 3 ? live : 1.5} />
      ))}
    </main>
  );
}

/** Duration of each frame in milliseconds, from its first callback until the main thread is free again. */
const frames: number[] = [];
Object.assign(window, { frames });

const free = new MessageChannel();
let start = 0;
free.port1.onmessage = () => frames.push(performance.now() - start);
// Request frames before the views do: callbacks run in that order, so this one starts each frame.
requestAnimationFrame(function onFrame() {
  start = performance.now();
  free.port2.postMessage(undefined);
  requestAnimationFrame(onFrame);
});

await loadFonts();
createRoot(document.getElementById('root')!).render(<Keys />);
