import { type KeyboardEvent, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { delayText, MAX_DELAY, withinDelays } from '../controls/frameDelay';
import styles from './writePanel.module.css';

const steps: Readonly<Record<string, number>> = { ArrowUp: 1, ArrowDown: -1, Enter: 0 };

/** The delay of the frames that are added from now on. */
export function NewFrameDelayField() {
  const editor = appStore.state_lightCustomizationPage;
  const [typed, setTyped] = useState<string>();
  const text = typed ?? `${editor.frameDelay}`;

  const commit = (step: number) => {
    editor.frameDelay = withinDelays(Number(text) + step);
    setTyped(`${editor.frameDelay}`);
  };
  const pressKey = (event: KeyboardEvent<HTMLInputElement>) => {
    const step = steps[event.key];
    if (step === undefined) return;
    event.preventDefault();
    if (step === 0) event.currentTarget.blur();
    else commit(step);
  };

  return (
    <label className={styles.delay}>
      {getString('所有帧率')}
      <span>
        <input
          aria-label={getString('所有帧率')}
          inputMode="numeric"
          placeholder={`0-${MAX_DELAY}`}
          value={text}
          onChange={({ target }) => setTyped(delayText(target.value.replace(/\D/g, '')))}
          onKeyDown={pressKey}
          onBlur={() => {
            commit(0);
            setTyped(undefined);
          }}
        />
        cs
      </span>
    </label>
  );
}
