/*
 * Tries out the controls of the light-sync page, with their values in React state, next to the
 * visualiser's canvas. A chosen file goes to the visualiser, which is shared by the whole module
 * and lives outside React. The language is fixed to English, and its texts are loaded before the
 * first render.
 */
import '#ui/kit/theme/theme.css';
import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import { loadLanguagePack } from '#i18n/loader';
import { HsvColorPicker } from '#pages/lightsync/controls/HsvColorPicker';
import { NumberField, SliderRow } from '#pages/lightsync/controls/numberFields';
import { lightSyncParams } from '#pages/lightsync/engine/sliders';
import { visualizer } from '#pages/lightsync/engine/sources';
import { appStore } from '#store';

/**
 * The type of the file picks the decoder, and whatever is neither a GIF nor a video counts as a
 * still picture. Without a chosen file, nothing changes.
 */
async function show(file: File | undefined) {
  if (!file) return;
  const bytes = new Uint8Array(await file.arrayBuffer());
  if (file.type === 'image/gif') await visualizer.drawGif(bytes);
  else if (file.type.startsWith('video/')) await visualizer.drawVideo(bytes);
  else await visualizer.drawImage(bytes);
}

/**
 * The canvas belongs to the visualiser and is only moved into the page. React calls a ref with
 * null on removal, hence the optional `place`.
 */
function placeCanvas(place: HTMLElement | null) {
  visualizer.canvas.style.cssText = 'width: 400px; height: 100px; background: black';
  place?.append(visualizer.canvas);
  visualizer.init();
}

/** Shows the controls of the light-sync page, and its visualiser with a picture, GIF or video. */
function Controls() {
  const [colour, setColour] = useState(0x74ebd5);
  const [tilt, setTilt] = useState(0.5);
  const [angle, setAngle] = useState(0);
  return (
    <main style={{ display: 'grid', gap: 16, width: 418, padding: 24 }}>
      <HsvColorPicker value={colour} onChange={setColour} />
      <SliderRow label="Tilt" {...lightSyncParams.tilt} value={tilt} onChange={setTilt} />
      <SliderRow label="Disabled" value={40} valueSuffix="%" disabled onChange={() => {}} />
      <NumberField label="Angle" unit="°" min={-180} max={180} value={angle} onChange={setAngle} />
      <input type="file" aria-label="Picture or video" onChange={({ target }) => show(target.files?.[0])} />
      <div ref={placeCanvas} />
    </main>
  );
}

appStore.languageCode = 'en';
await loadLanguagePack(appStore.languageCode);
createRoot(document.getElementById('root')!).render(<Controls />);
