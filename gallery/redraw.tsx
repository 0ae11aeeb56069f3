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

/** A key with its texts that lights up under the pointer; like the real ones it redraws only for a change. */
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

/** A hundred keys of which three are held down: what the widgets cost a page at each redraw. */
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

/** Milliseconds of work on each frame, from its first callback until the page is free again. */
const frames: number[] = [];
Object.assign(window, { frames });

const free = new MessageChannel();
let start = 0;
free.port1.onmessage = () => frames.push(performance.now() - start);
// Asked for before the views ask, so it comes first in every frame.
requestAnimationFrame(function onFrame() {
  start = performance.now();
  free.port2.postMessage(undefined);
  requestAnimationFrame(onFrame);
});

await loadFonts();
createRoot(document.getElementById('root')!).render(<Keys />);
