/*
 * Renders two independent live tests: one shows how far a key is pressed, the other lists held
 * keys and a log of typed ones. Each test has its own switch, whose flag lives in
 * `appStore.state_模拟测试`, and the panel replaces that object when it mounts or when the keyboard's
 * `磁轴` record changes. While the travel test is on, pressing a key selects it on the board, and
 * the gauge, picture and number all read the measured travel from the store. On unmount the panel
 * stops the test on the record and clears the selection.
 */
import { useEffect } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { isOnBoard, typedKey } from '#ui/keyboard/interaction/boardKeys';
import { useStoreValue } from '#ui/keyboard/useStoreValue';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { useKeyCaptureExit } from '#ui/kit/page/keyCapture';
import { useWindowKeyListener } from '#ui/kit/runtime/widgetHooks';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { SwitchPicture, shareOfTravel } from '../widgets/SwitchPicture';
import { HeldKeys, KeyLog, useKeyTest } from './KeyTest';
import styles from './simulation.module.css';
import { TravelScaleGauge } from './TravelScaleGauge';

interface TestHeadProps {
  readonly name: TextKey;
  readonly isOn: boolean;
  readonly onChange: (on: boolean) => void;
}

const TestHead = ({ name, isOn, onChange }: TestHeadProps) => (
  <header>
    <TypographyText type="小标题" text={getString(name)} />
    <ToggleSwitch label={getString(name)} value={isOn} onChange={onChange} style={{ marginLeft: 0 }} />
  </header>
);

/** Selects the pressed key on the keyboard picture, because its travel is the one being measured. */
function useMeasuredKey(isOn: boolean): void {
  useWindowKeyListener({
    enabled: isOn,
    onKeyDown({ code }) {
      const key = typedKey(code);
      // Keys that the keyboard picture doesn't have are skipped, so the previous selection stays.
      if (!isOnBoard(key)) return;
      appStore.当前选中按键_单键 = key;
      appStore.更新键盘_选中状态(key);
    },
    // The selection comes from this listener, so the listener's cleanup drops it too.
    additionalCleanup: () => appStore.取消选择(),
  });
}

const LiveSwitch = () => (
  <SwitchPicture share={useStoreValue(() => shareOfTravel(appStore.模拟测试数值))} height={170} />
);

/**
 * With a precision of 2, a travel of 1.5 reads "1.50 mm". The hook sits in this small component so
 * that a rerender it causes doesn't include the whole test.
 */
const LiveTravel = () => (
  <output>{useStoreValue(() => `${appStore.模拟测试数值.toFixed(appStore.travelPrecision)} mm`)}</output>
);

function TravelTest() {
  // Read this from the store on each render and don't keep it longer: the panel's effect puts a
  // new object in its place.
  const test = appStore.state_模拟测试;
  useMeasuredKey(test.模拟测试_已开启);
  return (
    <section className={styles.travelTest}>
      <TestHead
        name="行程测试"
        isOn={test.模拟测试_已开启}
        onChange={(on) => {
          test.模拟测试_已开启 = on;
        }}
      />
      <div>
        <div>
          <LiveSwitch />
          <LiveTravel />
        </div>
        <TravelScaleGauge />
      </div>
    </section>
  );
}

function KeyTest() {
  const test = appStore.state_模拟测试;
  const { held, log, hide } = useKeyTest(test.按键测试_已开启);
  return (
    <section className={styles.keyTest}>
      <TestHead
        name="按键测试"
        isOn={test.按键测试_已开启}
        onChange={(on) => {
          test.按键测试_已开启 = on;
        }}
      />
      <HeldKeys keys={held} onClick={hide} />
      <TypographyText type="正文内容" text={getString('输入值')} />
      <KeyLog keys={log} />
    </section>
  );
}

/** Two live tests: the travel that the keyboard measures, and the keys that the computer receives. */
export function SimulationTestPanel() {
  // Either test is enough: with the travel test off and the key test on, the argument is still
  // true.
  useKeyCaptureExit(appStore.state_模拟测试.模拟测试_已开启 || appStore.state_模拟测试.按键测试_已开启);
  // Depend on the record: the panel stays mounted when the user switches to another keyboard of the same model.
  const { 磁轴 } = appStore.getCurrentDevice();
  // Effects run after rendering, so the first render still reads the previous state object. The
  // travel test measures one key, hence the single selection.
  useEffect(() => {
    appStore.按键选择方式 = '单选';
    appStore.state_模拟测试 = appStore.createState_模拟测试();
    // The cleanup keeps the `磁轴` of its own run. After a switch of keyboards it therefore resets
    // the record being left, and React runs it before the new state is created.
    return () => {
      磁轴.模拟测试_是否开始 = false;
      磁轴.模拟测试数值 = 0;
      appStore.取消选择();
    };
  }, [磁轴]);
  return (
    <div className={styles.simulationTest}>
      <TravelTest />
      <KeyTest />
    </div>
  );
}
