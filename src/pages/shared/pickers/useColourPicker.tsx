import { useRef } from 'react';
import { colorIntToHex } from '#ui/keyboard/colours';
import { openColorPicker } from '#ui/keyboard/interaction/colorPicker';
import { useLatest } from '#ui/kit/runtime/useLatest';

/** Opens the system's colour dialog. Render `place` right after the button: the dialog opens there. */
export function useColourPicker(onPick: (colour: number) => void) {
  const host = useRef<HTMLDivElement>(null);
  // Always call the latest `onPick`: the dialog stays open during many redraws.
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
