import { type ReactNode, useId, useRef } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { useEscape } from '#ui/kit/focus/useEscape';
import { useRestoreFocus } from '#ui/kit/focus/useRestoreFocus';
import { TickBox } from '#ui/kit/page/TickBox';
import { IconButton } from './controls/buttons';
import styles from './win11Guide.module.css';
import screenshot from './windowsSettings.svg';

interface Win11GuideDialogProps {
  readonly open: boolean;
  readonly zoom?: number;
  readonly doNotRemind: boolean;
  readonly onClose: () => void;
  readonly onDoNotRemindChange: (doNotRemind: boolean) => void;
}

const Step = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <li>
    <h3>{getString(title)}</h3>
    <p>{children}</p>
  </li>
);

/** Covers only the page, unlike the dialogs of `ui/kit`: the navigation can still be used. */
export const Win11GuideDialog = (props: Win11GuideDialogProps) => props.open && <Guide {...props} />;

function Guide({ zoom = 1, doNotRemind, onClose, onDoNotRemindChange }: Win11GuideDialogProps) {
  const ref = useRef<HTMLDialogElement>(null);
  const titleId = useId();
  useRestoreFocus(ref);
  useEscape(onClose);
  return (
    <div className={styles.overlay}>
      <dialog ref={ref} open tabIndex={-1} aria-labelledby={titleId} className={styles.card} style={{ zoom }}>
        <header>
          <Pictogram name="bulb" />
          <h2 id={titleId}>{getString('Win11动态灯效配置指南')}</h2>
          <IconButton size="sm" label={getString('关闭')} onClick={onClose}>
            <Pictogram name="cross" size={20} />
          </IconButton>
        </header>
        <p>{getString('为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:')}</p>
        <ol>
          <Step title="打开设置">
            {getString('进入系统设置中的')}
            <u>{getString('个性化>动态光效')}</u>
          </Step>
          <Step title="开启开关">
            {getString('启用"在我的设备上使用动态光效"')}
            <br />
            {getString('和"前台中的兼容应用始终控制照明"。')}
          </Step>
          <Step title="调整优先级">
            {getString('在背景光控件中，将')}
            <mark>Vandry Dynamic Light</mark>
            {getString('拖拽到列表顶部。')}
          </Step>
        </ol>
        <img src={screenshot} alt="" width={686} height={280} />
        <footer>
          <TickBox label="不再提醒" checked={doNotRemind} onChange={onDoNotRemindChange} />
          <ConfirmButton text={getString('我知道了')} onClick={onClose} />
        </footer>
      </dialog>
    </div>
  );
}
