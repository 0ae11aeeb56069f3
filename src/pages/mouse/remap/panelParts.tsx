import type { ReactNode } from 'react';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { useRestoreFocus } from '#ui/kit/focus/useRestoreFocus';
import { useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { Hint } from '#ui/kit/text/Hint';
import styles from './panels.module.css';
import { selectedButton } from './selection';

interface PanelProps {
  /** Shown beside the hint to select a button, which all panels have. */
  readonly hint?: ReactNode;
  /** Whether a `SubPanel` replaces this panel. The panel is only hidden, so that the focus can return to it. */
  readonly isCovered?: boolean;
  readonly children: ReactNode;
}

/** The content of a tab, under the hint to select a button first. */
export const Panel = ({ hint, isCovered, children }: PanelProps) => (
  <div className={styles.panel} hidden={isCovered}>
    <div className={styles.hints}>
      <Hint text="请先选择鼠标按键后设置" isDue={selectedButton() === null} />
      {hint}
    </div>
    {children}
  </div>
);

interface SubPanelProps {
  readonly title: string;
  readonly onBack: () => void;
  readonly children: ReactNode;
}

/** Takes the place of a panel until the user goes back. */
export function SubPanel({ title, onBack, children }: SubPanelProps) {
  const ref = useWidgetRef();
  useRestoreFocus(ref);
  return (
    <section ref={ref} aria-label={title} tabIndex={-1} className={styles.panel}>
      <header className={styles.subHeader}>
        <SvgIconButton type="返回" onClick={onBack} />
        <h3>{title}</h3>
      </header>
      {children}
    </section>
  );
}
