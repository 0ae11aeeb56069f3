import type { ReactNode } from 'react';
import { appStore } from '#store';
import type { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { TravelCalibrationPage } from '../panels';
import actionStyles from './actionColumn.module.css';
import { CalibrationAction } from './actions';
import styles from './frames.module.css';
import { KeyboardStage } from './KeyboardStage';
import { PageTopRowFrame } from './PageFrames';
import { ReadConfigAction, ReadConfigPrompt } from './ReadConfig';
import { type PageTab, TabbedPanel } from './TabbedPanel';

interface KeyPageProps {
  readonly kind: KeyboardViewKind;
  readonly legend: ReactNode;
  /** The layer selector and the button that resets keys. */
  readonly layer: ReactNode;
  readonly tabs: readonly PageTab[];
}

/** Layout of the keyboard settings page and the Fn page: the keyboard picture and its buttons, with tabs below. */
export const KeyPage = ({ kind, legend, layer, tabs }: KeyPageProps) => (
  <>
    <div className={styles.keyPage}>
      <PageTopRowFrame>
        <KeyboardStage kind={kind} />
        <aside className={actionStyles.actionColumn}>
          <div>
            <ReadConfigAction />
            {legend}
          </div>
          <div>
            {layer}
            <CalibrationAction />
          </div>
        </aside>
      </PageTopRowFrame>
      <TabbedPanel tabs={tabs} />
    </div>
    <ReadConfigPrompt />
    {appStore.state_行程校准.显示行程校准弹窗 && <TravelCalibrationPage />}
  </>
);
