/*
 * Draws the collapsible section with advanced options. Its main button switches the local services
 * on or off, and `isUseIotSDK` decides what stands below: the notification settings while they are
 * in use, otherwise a list of their advantages. Whether the section and its help are open is local
 * state; the mode comes from the store.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { switchLocalServices } from '#store/localServices';
import { Pictogram } from '#ui/artwork/Pictogram';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { classNames } from '#ui/kit/classNames';
import { Pressable } from '#ui/kit/Pressable';
import { useButtonRef } from '#ui/kit/runtime/widgetHooks';
import { Tooltip } from '#ui/kit/tooltip/Tooltip';
import { CompatibilitySwitch } from '../prompts/CompatibilitySwitch';
import { amberButton } from './amberButton';
import styles from './welcome.module.css';

/**
 * Text keys, also used as React keys in the list, so each may occur only once.
 */
const advantages = ['欢迎页iot模式说明1', '欢迎页iot模式说明2', '欢迎页iot模式说明3'] as const;

/** Advantages of the local services. */
const Advantages = () => (
  <ul>
    {advantages.map((text) => (
      <li key={text}>
        <Pictogram name="check" size={18} color="var(--color-highlight-2)" />
        {getString(text)}
      </li>
    ))}
  </ul>
);

interface AdvancedPanelProps {
  /** Called for each click on the notifications switch, even if the user then cancels the confirmation. */
  readonly onCompatibilityChange: (isOn: boolean) => void;
}

/**
 * The help button toggles the tooltip, and a click outside closes it. Both share the `help` ref,
 * through which the tooltip knows its trigger. The switch passes its changes straight to the
 * caller; nothing is stored here.
 */
function Notifications({ onCompatibilityChange }: AdvancedPanelProps) {
  const help = useButtonRef();
  const [isHelpShown, setHelpShown] = useState(false);
  return (
    <>
      <h3>{getString('通知设置')}</h3>
      <div className={styles.setting}>
        {getString('开启设备兼容性提示')}
        <Pressable ref={help} label={getString('帮助')} onClick={() => setHelpShown(!isHelpShown)}>
          <Pictogram name="question" size={18} />
        </Pressable>
        <Tooltip
          visible={isHelpShown}
          triggerRef={help}
          width={250}
          text={getString('开启设备兼容性提示说明')}
          onClickOutside={() => setHelpShown(false)}
        />
        <CompatibilitySwitch label="开启设备兼容性提示" onChange={onCompatibilityChange} />
      </div>
    </>
  );
}

/** Lets the user of the web edition switch between the local services and the browser's own device access. */
export function AdvancedPanel({ onCompatibilityChange }: AdvancedPanelProps) {
  // Starts closed. Closing removes the content instead of hiding it, so a help text left open is
  // closed when the section opens again.
  const [isOpen, setOpen] = useState(false);
  // One value sets the button's colour, label and action as well as the part below, so they can't
  // contradict each other. The click asks for the opposite of the mode that was drawn.
  const { isUseIotSDK } = appStore;
  return (
    <section className={classNames(styles.panel, isOpen && styles.isOpen)}>
      <button
        type="button"
        className={styles.panelToggle}
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        {getString('高级选项')}
        <Pictogram name={isOpen ? 'chevronDown' : 'chevronUp'} size={18} />
      </button>
      {isOpen && (
        <>
          <NormalButton
            {...(isUseIotSDK && amberButton)}
            w={250}
            h={45}
            text={getString(isUseIotSDK ? '关闭iot驱动' : '启用iot驱动')}
            onClick={() => switchLocalServices(!isUseIotSDK)}
          />
          {isUseIotSDK ? <Notifications onCompatibilityChange={onCompatibilityChange} /> : <Advantages />}
        </>
      )}
    </section>
  );
}
