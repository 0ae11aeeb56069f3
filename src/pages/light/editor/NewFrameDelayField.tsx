/*
 * Edits the `frameDelay` of the light editor as a number: typed text is reduced to digits, and
 * both a commit and a step pass through `withinDelays`.
 */
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { digitsOf } from '#ui/kit/typing/numbers';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import { delayText, MAX_DELAY, withinDelays } from '../controls/frameDelay';
import styles from './writePanel.module.css';

/** The delay of the frames that are added from now on. */
export function NewFrameDelayField() {
  const editor = appStore.state_lightCustomizationPage;
  const change = (delay: number) => {
    editor.frameDelay = withinDelays(delay);
    // Return the stored delay, which can differ from the typed one, for example after typing more
    // than `MAX_DELAY`.
    return editor.frameDelay;
  };
  const { input } = useDraftInput({
    value: editor.frameDelay,
    accept: (typed) => delayText(digitsOf(typed)),
    // Empty text commits nothing, because `Number('')` is 0 and would replace the delay.
    onCommit: (text) => (text ? change(Number(text)) : undefined),
    onStep: (text, direction) => change(Number(text) + direction),
  });

  return (
    <label className={styles.delay}>
      {getString('所有帧率')}
      <span>
        <input
          {...input}
          aria-label={getString('所有帧率')}
          inputMode="numeric"
          placeholder={`0-${MAX_DELAY}`}
        />
        cs
      </span>
    </label>
  );
}
