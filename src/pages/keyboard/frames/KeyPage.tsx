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
  /** What the colours of the keys mean. */
  readonly legend: ReactNode;
  /** The layer being edited, and what can be done with its keys. */
  readonly layer: ReactNode;
  readonly tabs: readonly PageTab[];
}

/** The keyboard with its actions, over the panels that change its keys. */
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
