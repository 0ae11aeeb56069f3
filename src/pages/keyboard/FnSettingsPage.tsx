import { useEffect } from 'react';
import { appStore } from '../../store';
import { HomePageIndex } from '../../store/navigation';
import { useFrameRateRerender } from '../../store/redraw';
import { KeyboardViewKind } from '../../ui/keyboard/pictures/viewKind';
import { CustomKeysPanel } from './custom/CustomKeysPanel';
import {
  Action,
  ActionColumn,
  CalibrationAction,
  LegendEntry,
  SwitchTypeLegend,
} from './frames/ActionColumn';
import { KeyboardStage } from './frames/KeyboardStage';
import { PageTopRowFrame } from './frames/PageFrames';
import { ReadConfigAction, ReadConfigPrompt } from './frames/ReadConfig';
import { TabbedPanel } from './frames/TabbedPanel';
import { OnboardLayerSelector } from './OnboardLayerSelector';
import { TravelCalibrationPage } from './panels';

function RestoreAction() {
  const key = appStore.当前选中按键_单键;
  return (
    <Action
      text="恢复按键"
      disabled={key === null || appStore.系统按键.has(key)}
      onClick={() => appStore.恢复按键_Fn层设置页()}
    />
  );
}

/** What the keys do while Fn is held down. */
export function Page_Fn设置页() {
  useFrameRateRerender();

  useEffect(() => {
    appStore.isFnLayer = true;
    appStore.currentHomePageIndex = HomePageIndex.Fn层设置页;
    return () => {
      appStore.isFnLayer = undefined;
    };
  }, [appStore.板载_fn层, appStore.isDeviceConnected]);

  return (
    <>
      <div className="key-page">
        <PageTopRowFrame>
          <KeyboardStage
            kind={KeyboardViewKind.FnSettings}
            onDismiss={() => appStore.取消高亮_高级键_首页_选择按键()}
          />
          <ActionColumn
            top={
              <>
                <ReadConfigAction />
                <LegendEntry text="按键已修改" colour="var(--color-key-background-changed)" />
                <LegendEntry text="系统按键" colour="var(--color-key-background-system)" />
                <SwitchTypeLegend />
              </>
            }
            bottom={
              <>
                <OnboardLayerSelector
                  type="fnSettings"
                  onSave={() => {
                    appStore.showSaveToMyWorkDialog = true;
                  }}
                />
                <RestoreAction />
                <CalibrationAction />
              </>
            }
          />
        </PageTopRowFrame>
        <TabbedPanel tabs={[{ label: '自定义按键', panel: <CustomKeysPanel />, enabled: true }]} />
      </div>
      {appStore.state_行程校准.显示行程校准弹窗 && <TravelCalibrationPage />}
      <ReadConfigPrompt />
    </>
  );
}
