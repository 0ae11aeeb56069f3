/*
 * Lays out the pointer settings: the DPI card, plus a side column for report rate and sensor
 * switches if the mouse supports any. The page decides which cards appear; each card then reads
 * the mouse's records and writes single fields through `change`. The list of report rates comes
 * from the store, not from the mouse passed in.
 */
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { HelpMark } from '#ui/kit/layout/TitledCard';
import { Card, CardColumns, Choices, SwitchRow } from '../cards';
import { change, type MouseProps, mousePage, useRepair } from '../mousePage';
import { DpiCard } from './DpiCard';
import { sensorOptions } from './sensorOptions';

function ReportRateCard({ mouse }: MouseProps) {
  const rates = appStore.reportRateOptionList;
  const choose = (reportRate: number) => change(mouse.其他设置, { reportRate });
  // Replaces a stored rate that the list doesn't contain with the list's last entry. With rates
  // 125, 500 and 1000, a stored 8000 becomes 1000. An empty list has no last entry, so nothing is
  // written.
  useRepair(() => {
    const highest = rates.at(-1);
    if (highest && !rates.includes(mouse.其他设置.reportRate)) choose(highest);
  });
  return (
    <Card title="回报率" help="鼠标回报率提示文本" style={{ flexGrow: 1 }}>
      <Choices label="回报率" isGrid>
        {rates.map((rate) => {
          const isSelected = rate === mouse.其他设置.reportRate;
          return (
            <RadioButton
              key={rate}
              value={`${rate}Hz`}
              isSelected={isSelected}
              textColor={isSelected ? 'var(--color-highlight-2-hover)' : 'var(--color-text-muted)'}
              style={{ fontWeight: isSelected ? 500 : undefined }}
              onClick={() => choose(rate)}
            />
          );
        })}
      </Choices>
    </Card>
  );
}

/**
 * Takes the flags as `sensorOptions` returns them, so a new flag there reaches this card through
 * the spread in the page.
 */
function SensorCard({
  mouse,
  hasMotionSync,
  hasCompetitionMode,
}: MouseProps & ReturnType<typeof sensorOptions>) {
  const settings = mouse.鼠标设置;
  return (
    <Card title="高级设置" style={{ flexGrow: 1 }}>
      {hasCompetitionMode && (
        <SwitchRow text="击杀模式" value={settings.FPS} onChange={(FPS) => change(settings, { FPS })}>
          <HelpMark text={getString('击杀竞技模式提示文本')} />
        </SwitchRow>
      )}
      {hasMotionSync && (
        <SwitchRow
          text="运动同步"
          value={settings.运动同步}
          onChange={(运动同步) => change(settings, { 运动同步 })}
        />
      )}
    </Card>
  );
}

/** Pointer settings: report rate, sensor options and DPI stages. */
export const Mouse_指针设置 = mousePage(({ mouse }) => {
  const hasRate = appStore.isSupportReportRate();
  const options = sensorOptions(mouse.deviceType);
  const hasOptions = options.hasMotionSync || options.hasCompetitionMode;
  // Is `false` rather than an empty fragment when there is neither card, so `CardColumns` can tell
  // that there is no side content.
  const side = (hasRate || hasOptions) && (
    <>
      {hasRate && <ReportRateCard mouse={mouse} />}
      {hasOptions && <SensorCard mouse={mouse} {...options} />}
    </>
  );
  return (
    <CardColumns side={side}>
      <DpiCard mouse={mouse} />
    </CardColumns>
  );
});
