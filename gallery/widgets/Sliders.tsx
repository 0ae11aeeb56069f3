/*
 * Shows each slider with a state of its own, so that it moves when operated, next to disabled
 * samples with fixed values. A change runs from the slider's `onChange` through `useReported`,
 * which logs the arguments and stores the value, and the redraw passes that value back to the
 * slider. The log names equal the `data-widget` names of the slots, so a test can find a slider
 * and its reports by one name.
 */
import { type ReactNode, useState } from 'react';
import { anyText } from '#i18n/text';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { MagneticSliders, QuantizedSlider, Slider, VerticalDeadZoneSlider } from '#ui/kit/sliders';
import { Panel, Row } from './Panel';

/**
 * Taken out of the group for use as JSX tags. `TravelDistanceSettings` is itself a group, with
 * `Press` and `Release`.
 */
const { TravelDistanceSettings, DeadZone, TopDeadZone, RT_Stab, RT_Press, RT_Release } = MagneticSliders;
/**
 * Two decimals hide the rounding errors of repeated steps: 1.3 + 0.1 gives 1.4000000000000001 but
 * shows as `1.40mm`. The unrounded number still goes to the log and the slider.
 */
const mm = (value: number) => `${value.toFixed(2)}mm`;

/** Arguments of each slider's `onChange` calls, by slider name, for browser tests. */
export const reports: Record<string, [value: number, committed?: boolean][]> = {};

/**
 * Works like `useState`, but its setter also logs. Give each slider a different name, or their
 * calls end up in one list.
 */
function useReported(name: string, start: number) {
  const [value, setValue] = useState(start);
  const report = (next: number, committed?: boolean) => {
    // Builds a new list for each call, so a list that a test read earlier doesn't grow. The first
    // call starts from an empty one: 0.7 with `false` gives `[[0.7, false]]`.
    reports[name] = [...(reports[name] ?? []), [next, committed]];
    // Stores uncommitted values as well, so the slider follows while it is being dragged.
    setValue(next);
  };
  // `as const` makes this a pair. Without it, both items would have the union of the two types and
  // the setter couldn't be called.
  return [value, report] as const;
}

/**
 * Names the slider for tests and gives it a box to lay itself out in.
 */
const Slot = ({ name, children }: { name: string; children: ReactNode }) => (
  <div data-widget={name} className="slot">
    {children}
  </div>
);

export function Sliders() {
  const [brightness, setBrightness] = useReported('Slider', 60);
  const [press, setPress] = useReported('RT_Press', 0.6);
  const [release, setRelease] = useReported('RT_Release', 1.2);
  const [debounce, setDebounce] = useReported('QuantizedSlider', 5);
  const [stab, setStab] = useReported('RT_Stab', 50);
  // Moves the lower end of the `RT_Stab` range from 25 to 0, which adds a fifth stop to 25, 50, 75
  // and 100. The value itself stays as it is.
  const [isFromZero, setFromZero] = useState(false);
  // The plus and minus buttons use this setter too, with one argument, so their log entries have
  // `undefined` as the second item: the first plus click logs 1.3.
  const [travel, setTravel] = useReported('Press', 1.2);
  const [lift, setLift] = useReported('Release', 2);
  const [bottom, setBottom] = useReported('DeadZone', 0.4);
  const [top, setTop] = useReported('TopDeadZone', 0.2);
  const [trigger, setTrigger] = useReported('VerticalDeadZoneSlider', 1.5);
  return (
    <>
      <Panel title="Sliders">
        <Row>
          <Slot name="Slider">
            <Slider
              value={brightness}
              max={100}
              step={1}
              str={`${brightness}`}
              showTextAlways
              onChange={setBrightness}
            />
          </Slot>
          <Slot name="QuantizedSlider">
            <QuantizedSlider value={debounce} min={1} max={10} step={1} onChange={setDebounce} />
          </Slot>
          <Slot name="disabled Slider">
            <Slider value={30} max={100} disabled />
          </Slot>
          <Slot name="disabled QuantizedSlider">
            <QuantizedSlider value={4} min={1} max={10} step={1} disabled />
          </Slot>
        </Row>
      </Panel>
      <Panel title="Rapid trigger" dark>
        <Row>
          <Slot name="RT_Press">
            <RT_Press value={press} str={mm(press)} showTextAlways onChange={setPress} />
          </Slot>
          <Slot name="RT_Release">
            <RT_Release value={release} str={mm(release)} onChange={setRelease} />
          </Slot>
          <div style={{ width: 420, margin: '0 16px' }}>
            <Slot name="RT_Stab">
              <RT_Stab value={stab} min={isFromZero ? 0 : 25} max={100} step={25} onChange={setStab} />
            </Slot>
          </div>
          <ToggleSwitch label="From 0%" value={isFromZero} onChange={setFromZero} style={{ marginLeft: 0 }} />
        </Row>
      </Panel>
      <Panel title="Travel" wide>
        <div className="row tall">
          <Slot name="Press">
            <TravelDistanceSettings.Press
              travelDistance={travel}
              deadzone={0.4}
              str={mm(travel)}
              onChange={setTravel}
              onIncreaseButtonClick={() => setTravel(travel + 0.1)}
              onDecreaseButtonClick={() => setTravel(travel - 0.1)}
            />
          </Slot>
          <Slot name="Release">
            <TravelDistanceSettings.Release
              travelDistance={lift}
              deadzone={0.4}
              str={`${mm(lift)}\n${anyText('抬起')}`}
              onChange={setLift}
            />
          </Slot>
          <Slot name="disabled Press">
            <TravelDistanceSettings.Press travelDistance={2} str={mm(2)} disabled />
          </Slot>
        </div>
      </Panel>
      <Panel title="Dead zones" dark>
        <div className="row tall">
          <Slot name="DeadZone">
            <DeadZone value={bottom} str={mm(bottom)} onChange={setBottom} />
          </Slot>
          <Slot name="TopDeadZone">
            <TopDeadZone value={top} str={mm(top)} onChange={setTop} />
          </Slot>
          <Slot name="VerticalDeadZoneSlider">
            <VerticalDeadZoneSlider
              value={trigger}
              max={3.4}
              str={mm(trigger)}
              隐藏死区
              onChange={setTrigger}
            />
          </Slot>
        </div>
      </Panel>
    </>
  );
}
