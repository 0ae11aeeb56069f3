/*
 * Builds the performance page of a mouse from cards, each of which reads the settings of the mouse
 * and writes them back with `change`. That call alters the settings object in place and, as no
 * card here passes `isFinal`, starts the sync with every click. `mousePage` supplies the mouse and
 * returns early for other devices, so the cards needn't check the device type.
 */
import { appStore } from '#store';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { Card, CardColumns, Choices, SwitchRow } from '../cards';
import { change, type MouseProps, mousePage } from '../mousePage';
import { offersKeyResponse, offersWireless8K } from './offers';
import { SleepCard } from './SleepCard';
import { TimingPanel } from './TimingPanel';

/**
 * The setting holds a position in the list, not a distance. If the list were 1 and 2, a click on
 * "2mm" would store 1. Its meaning thus depends on the order of the list. Without distances there
 * is no card.
 */
function LiftOffCard({ mouse: { 鼠标设置: settings } }: MouseProps) {
  const distances = appStore.getLiftOffDistance();
  if (distances.length === 0) return null;
  return (
    <Card title="静默高度" help="静默高度提示文本">
      <Choices label="静默高度">
        {distances.map((millimetres, position) => (
          <RadioButton
            key={millimetres}
            value={`${millimetres}mm`}
            isSelected={position === settings.静默高度挡位}
            onClick={() => change(settings, { 静默高度挡位: position })}
          />
        ))}
      </Choices>
    </Card>
  );
}

/**
 * Each name is both the text key and the name of the settings field, so the two have to stay the
 * same.
 */
const CorrectionCard = ({ mouse: { 鼠标设置: settings } }: MouseProps) => (
  <Card title="移动修正" help="移动修正提示文本">
    {(['直线修正', '波纹修正'] as const).map((name) => (
      <SwitchRow
        key={name}
        text={name}
        value={settings[name]}
        onChange={(on) => change(settings, { [name]: on })}
      />
    ))}
  </Card>
);

function KeyResponseCard({ mouse: { 鼠标设置: settings } }: MouseProps) {
  // The parameter is named after the setting because the shorthand in `change` takes the field
  // name from it. Renaming it alone would write another field.
  const mode = (按键响应: number) => ({
    isSelected: settings.按键响应 === 按键响应,
    onClick: () => change(settings, { 按键响应 }),
  });
  return (
    <Card title="按键响应" help="按键响应提示文本">
      <Choices label="按键响应">
        <RadioButton text="极限模式" {...mode(1)} />
        <RadioButton text="稳定模式" {...mode(0)} />
      </Choices>
    </Card>
  );
}

function Wireless8KCard({ mouse: { 鼠标设置: settings, 其他设置 } }: MouseProps) {
  // Both choices are disabled unless the report rate is exactly 8000. The stored choice isn't
  // touched by that and still shows as selected.
  const mode = (真8K: boolean) => ({
    isSelected: settings.真8K === 真8K,
    disabled: 其他设置.reportRate !== 8000,
    onClick: () => change(settings, { 真8K }),
  });
  return (
    <Card title="无线8K设置" help="无线8K设置提示文本" h="min(200px, 25%)">
      <Choices label="无线8K设置">
        <RadioButton text="稳定8k" {...mode(false)} />
        <RadioButton text="极限8k" {...mode(true)} />
      </Choices>
    </Card>
  );
}

/** Sensor, sleep and timing settings. The cards depend on the model and its connection. */
export const Mouse_性能设置 = mousePage(({ mouse }) => (
  <CardColumns
    side={
      <>
        <LiftOffCard mouse={mouse} />
        {appStore.getMoveCorrection() && <CorrectionCard mouse={mouse} />}
        <SleepCard mouse={mouse} />
        {offersKeyResponse(mouse.deviceType) && <KeyResponseCard mouse={mouse} />}
      </>
    }
  >
    <TimingPanel mouse={mouse} />
    {offersWireless8K(mouse.deviceType) && <Wireless8KCard mouse={mouse} />}
  </CardColumns>
));
