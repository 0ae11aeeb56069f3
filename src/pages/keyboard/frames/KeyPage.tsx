import type { ReactNode } from 'react';
import type { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import actionStyles from './actionColumn.module.css';
import { CalibrationAction } from './actions';
import styles from './frames.module.css';
import { KeyboardStage } from './KeyboardStage';
import { PageTopRowFrame } from './PageFrames';
import { ReadConfigAction, ReadConfigPrompt } from './ReadConfig';
import { type PageTab, TabbedPanel } from './TabbedPanel';

interface KeyPageProps {
  readonly kind: KeyboardViewKind;
  /** A click beside the keyboard while a panel waits for one of its keys. */
  readonly onDismiss: () => void;
  /** What the colours of the keys mean. */
  readonly legend: ReactNode;
  /** The layer being edited, and what can be done with its keys. */
  readonly layer: ReactNode;
  readonly tabs: readonly PageTab[];
}

/** The keyboard with its actions, over the panels that change its keys. */
export const KeyPage = ({ kind, onDismiss, legend, layer, tabs }: KeyPageProps) => (
  <>
    <div className={styles.keyPage}>
      <PageTopRowFrame>
        <KeyboardStage kind={kind} onDismiss={onDismiss} />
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
  </>
);
