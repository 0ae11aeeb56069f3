import { useRef } from 'react';
import { colorIntToHex } from '#ui/keyboard/colours';
import { openColorPicker } from '#ui/keyboard/interaction/colorPicker';
import { useLatest } from '#ui/kit/runtime/useLatest';

/** The system's colour dialog. It opens at `place`, which belongs right after the button that calls `open`. */
export function useColourPicker(onPick: (colour: number) => void) {
  const host = useRef<HTMLDivElement>(null);
  // The dialog stays open over many redraws.
  const latest = useLatest(onPick);
  return {
    place: <div ref={host} />,
    open(colour: number) {
      openColorPicker({
        value: colorIntToHex(colour),
        div: host.current ?? undefined,
        position: { top: '25px', left: '-175px' },
        onChange: (picked) => latest.current(picked),
      });
    },
  };
}
