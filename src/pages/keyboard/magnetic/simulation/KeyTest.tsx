import { useLayoutEffect, useRef, useState } from 'react';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { typedKey } from '#ui/keyboard/interaction/boardKeys';
import { useKeyDisplayText } from '#ui/keyboard/labels/useKeyDisplayText';
import { classNames } from '#ui/kit/classNames';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { useWindowKeyListener } from '#ui/kit/runtime/widgetHooks';
import { type KeyTestState, nothingPressed, pressKey, releaseKey } from './heldKeys';
import styles from './simulation.module.css';

/** Captures all typed keys while `isOn`. Returns the labels of the newest held keys, and of the latest presses. */
export function useKeyTest(isOn: boolean) {
  const { multilingualKeyCodeToDisplayText_wrap: labels } = useKeyDisplayText();
  const [state, setState] = useState(nothingPressed);
  /** Held keys that the user hid by a click. The next key event shows them again. */
  const [hidden, setHidden] = useState<readonly string[]>([]);

  const take = (change: (state: KeyTestState, label: string) => KeyTestState) => (event: KeyboardEvent) => {
    event.stopPropagation();
    if (event.repeat) return;
    const key = typedKey(event.code);
    const label = labels[key] ?? key;
    if (!label) return;
    setState((last) => change(last, label));
    setHidden([]);
  };
  useWindowKeyListener({
    enabled: isOn,
    onKeyDown: take(pressKey),
    onKeyUp: take(releaseKey),
    onBlur: () => setState(({ log }) => ({ held: [], log })),
    additionalCleanup: () => setState(nothingPressed),
  });

  return {
    held: state.held.filter((label) => !hidden.includes(label)),
    log: state.log,
    hide: (label: string) => setHidden((others) => [...others, label]),
  };
}

interface HeldKeysProps {
  readonly keys: readonly string[];
  readonly onClick: (label: string) => void;
}

export const HeldKeys = ({ keys, onClick }: HeldKeysProps) => (
  <div className={styles.testKeys}>
    {keys.map((label) => (
      <CharacterKeyCell key={label} text={label} wrap press onClick={() => onClick(label)} />
    ))}
  </div>
);

export function KeyLog({ keys }: { readonly keys: readonly string[] }) {
  const ref = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    ref.current?.scrollTo({ top: ref.current.scrollHeight });
  }, [keys]);
  return (
    <ScrollBox ref={ref} className={classNames(styles.testKeys, styles.isLog)}>
      {keys.map((label, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same key may occur several times
        <CharacterKeyCell key={position} text={label} wrap />
      ))}
    </ScrollBox>
  );
}
