/*
 * Shows up to two tabs of delay settings and the panel of the chosen one. The `tabs` table ties
 * each text key to its panel and to a check of whether the mouse offers it. `TimingPanel` filters
 * the table on each render and passes the mouse to the current panel. The panels hold no state of
 * their own: they display the mouse's records and write back through `change`.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { QuantizedSlider, Slider } from '#ui/kit/sliders';
import { UnderlineTab } from '#ui/kit/tabs/UnderlineTab';
import { Hint } from '#ui/kit/text/Hint';
import { change, type MouseProps } from '../mousePage';
import { FigmaImgBtn } from './FigmaImgBtn';
import styles from './performance.module.css';

/**
 * The sliders hand on their `isFinal` flag, so `change` can tell a value in mid-drag from the one
 * the user settles on. The two values live in different records, hence the two targets.
 */
function Debounce({ mouse: { 鼠标设置, 其他设置 } }: MouseProps) {
  const [wheel, buttons] = [getString('滚轮模拟'), getString('按键消抖')];
  return (
    <>
      <Hint text="设置消抖可以优化按键连击问题数值越大越稳定" />
      <h3>
        {wheel}
        <span>{鼠标设置.scrollUpTime} ms</span>
      </h3>
      <div className={styles.scale}>
        <span>1</span>
        <Slider
          label={wheel}
          value={鼠标设置.scrollUpTime}
          str={`${鼠标设置.scrollUpTime}`}
          min={1}
          max={255}
          step={1}
          onChange={(scrollUpTime, isFinal) => change(鼠标设置, { scrollUpTime }, isFinal)}
        />
        <span>255 ms</span>
      </div>
      <h3>
        {buttons}
        <span>{其他设置.debounce}</span>
      </h3>
      <div className={styles.scale}>
        <span>1</span>
        <QuantizedSlider
          label={buttons}
          value={其他设置.debounce}
          min={1}
          max={10}
          step={1}
          onChange={(debounce, isFinal) => change(其他设置, { debounce }, isFinal)}
        />
        <span>10</span>
      </div>
    </>
  );
}

function Countdown({ mouse: { 鼠标设置 } }: MouseProps) {
  const label = getString('屏幕倒计时');
  // Use the current record: a mouse that reconnects while the user is typing gets a new one.
  const set = (CountDown: number) => change(appStore.getCurrentDevice().鼠标设置, { CountDown });
  return (
    <>
      <Hint text="可任意设置屏幕倒计时" />
      <h3>{label}</h3>
      <div className={styles.countdown}>
        <NumberStepper
          label={label}
          value={鼠标设置.CountDown}
          range={{ min: 1, max: 99 }}
          width="100%"
          left={0}
          onChange={set}
        />
        {getString('秒')}
        <FigmaImgBtn icon="reset" text={getString('重置')} onClick={() => set(10)} />
      </div>
    </>
  );
}

/**
 * The order matters: the first offered entry is the one shown until the user picks a tab.
 */
const tabs = [
  {
    text: '防抖延迟',
    Panel: Debounce,
    // `Number.isFinite` doesn't convert its argument, so a debounce of `undefined` or `NaN` hides
    // the tab, while 0 still shows it.
    isOffered: ({ mouse }: MouseProps) => Number.isFinite(mouse.其他设置.debounce),
  },
  {
    text: '倒计时',
    Panel: Countdown,
    isOffered: ({ mouse }: MouseProps) => mouse.deviceType.other?.isCountDown,
  },
] as const;

/** The delays of buttons and wheel, and the countdown of the mouse's screen. */
export function TimingPanel({ mouse }: MouseProps) {
  // Holds the untranslated text key, so the choice survives a change of language.
  const [chosen, setChosen] = useState<string>();
  const offered = tabs.filter(({ isOffered }) => isOffered({ mouse }));
  // Falls back to the first tab if nothing is chosen or the chosen tab is no longer offered. With
  // no tabs at all this is undefined, and the tab panel stays empty.
  const current = offered.find(({ text }) => text === chosen) ?? offered[0];
  return (
    <section className={styles.timingPanel}>
      <div role="tablist">
        {offered.map(({ text }) => (
          <UnderlineTab
            key={text}
            text={getString(text)}
            isCurrent={text === current?.text}
            onClick={() => setChosen(text)}
          />
        ))}
      </div>
      <div role="tabpanel">{current && <current.Panel mouse={mouse} />}</div>
    </section>
  );
}
