/*
 * Draws the keyboard tester: a picture of the keys, three counters, an event log and a section of
 * recommendations. `useKeyTest` owns the test state, changes it in place and renders
 * `KeyboardTesting` again after each event, so the counters and the log are read straight from
 * `test` on every render. `stateOf` reduces the sets of key codes to one string per key, and that
 * string is what `Key` is drawn from. The only state kept here is the sound switch, which is
 * passed on to the hook.
 */
import { memo, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { useWindowWidth } from '#ui/kit/runtime/useWindowWidth';
import { Fitted } from '#ui/kit/text/Fitted';
import { EventLog } from './EventLog';
import type { KeyTest } from './keyTest';
import { Recommendations } from './Recommendations';
import { takesNoFocus } from './takesNoFocus';
import styles from './tester.module.css';
import { type TestKey, testKeyLayout } from './testKeyLayout';
import { useKeyTest } from './useKeyTest';

/** In pixels. In narrower windows, the whole page is scaled down. */
const DESIGN_WIDTH = 1814;

/**
 * The order matters: a pressed key is in both sets, so testing `tested` first would hide that it
 * is down. With undefined, React leaves out the `data-state` attribute.
 */
const stateOf = ({ held, tested }: KeyTest, code: string) =>
  held.has(code) ? 'held' : tested.has(code) ? 'tested' : undefined;

/**
 * `memo` works here because `place` comes from the constant layout and `state` is a plain string:
 * a press redraws just the keys whose state changed. Don't pass `test` itself, since it stays the
 * same object after each event and `memo` would then miss the change.
 */
const Key = memo(({ place, state }: { readonly place: TestKey; readonly state: string | undefined }) => (
  <div
    data-key={place.code}
    data-state={state}
    className={styles.key}
    style={{ left: place.x, top: place.y, width: place.w, height: place.h }}
  >
    {place.label}
  </div>
));

/**
 * An `output` element is a live region by default; `aria-live="off"` keeps screen readers from
 * announcing the number after each key press.
 */
const Counter = ({ title, value }: { readonly title: TextKey; readonly value: number }) => (
  <div className={styles.counter}>
    <svg viewBox="0 0 286 64" aria-hidden="true">
      <path d="M0 34C48 6 86 8 136 30s102 20 150-14V64H0z" />
      <path d="M0 48c56 12 92-24 146-22s88 30 140 16V64H0z" />
    </svg>
    <Fitted text={getString(title)} max={28} min={11} lineHeight={1} className={styles.counterTitle} />
    <output aria-label={getString(title)} aria-live="off">
      {value}
    </output>
  </div>
);

/** Tests any keyboard by its key events in the browser, without access to the device. */
export function KeyboardTesting() {
  const [isSoundOn, setIsSoundOn] = useState(true);
  // Switching the sound doesn't restart the test: the hook reads the switch through a ref, and its
  // listeners stay registered.
  const { test, reset } = useKeyTest(isSoundOn);
  // A window of 907 pixels gives a scale of 0.5; from 1814 pixels on, it stays at 1, so the page
  // is never enlarged.
  const scale = Math.min(1, useWindowWidth() / DESIGN_WIDTH);

  return (
    <div className={styles.window}>
      <div className={styles.page} style={{ zoom: scale }}>
        <header className={styles.header}>
          <h1>
            <Pictogram name="keyboard" size={32} color="var(--color-tester-held)" />
            <Fitted text={getString('在线键盘测试')} max={24} min={11} lineHeight={1.25} />
          </h1>
          <Pressable
            {...takesNoFocus}
            label={getString(isSoundOn ? '关闭按键音效' : '开启按键音效')}
            onClick={() => setIsSoundOn(!isSoundOn)}
          >
            <Pictogram name={isSoundOn ? 'soundOn' : 'soundOff'} />
          </Pressable>
          <Pressable {...takesNoFocus} className={styles.reset} onClick={reset}>
            <Pictogram name="reset" size={18} />
            <Fitted text={getString('重置')} max={15} min={11} lineHeight={1.2} />
          </Pressable>
        </header>
        <main className={styles.main}>
          <div className={styles.column}>
            <div className={styles.keyboard}>
              {testKeyLayout.map((place) => (
                <Key key={place.code} place={place} state={stateOf(test, place.code)} />
              ))}
            </div>
            <div className={styles.counters}>
              <Counter title="每分钟操作数" value={test.apm} />
              <Counter title="已测试按键" value={test.logged.size} />
              <Counter title="总操作次数" value={test.log.length} />
            </div>
            <Recommendations />
          </div>
          <EventLog log={test.log} />
        </main>
      </div>
    </div>
  );
}
