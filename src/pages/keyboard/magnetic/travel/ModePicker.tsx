/*
 * Shows one button per travel mode and applies the one that the user clicks. A click stores the
 * mode's label in the page state and then synchronises it, while the highlighted button is read
 * from the keyboard's record, so the highlight follows the record and not the click itself. The
 * labels in `modeLabels` serve both as text keys for the buttons and as names of the icons within
 * a template.
 */
import { useLayoutEffect, useRef } from 'react';
import type { KeyboardMagnetismMode } from '#devices/dj';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { modeLabels } from '#store/magneticPageStates';
import {
  _menu_模式_icon_current,
  _menu_模式_icon_current_hover,
  _menu_模式_icon_default,
} from '#ui/artwork/modeMenu';
import { isOldMagneticFirmware } from '#ui/keyboard/interaction/selection';
import { classNames } from '#ui/kit/classNames';
import { Pressable } from '#ui/kit/Pressable';
import { type BoundTemplate, bindTemplates } from '#ui/kit/runtime/templateComponent';
import { useButtonRef, useHovered, useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { fitText } from '#ui/kit/text/fitText';
import { TypographyText } from '#ui/kit/text/TypographyText';
import styles from './travel.module.css';

/**
 * One lookup for all three looks; `ModeMenuButton` picks a template from it by name.
 */
const icons = bindTemplates({
  ..._menu_模式_icon_default,
  ..._menu_模式_icon_current,
  ..._menu_模式_icon_current_hover,
});

/**
 * The buttons appear in this order.
 */
const modes: readonly KeyboardMagnetismMode[] = ['comfort', 'sensitive', 'gaming', 'custom'];

/**
 * The space for a mode's name. The width is also set on the element, so that the text is fitted to
 * the width it is shown in.
 */
const textSize = { width: 84, height: 36 };

function ModeIcon({ template, mode }: { template: BoundTemplate; mode: KeyboardMagnetismMode }) {
  const ref = useWidgetRef();
  // The template is bound in `onInit`, so another look needs a new component. `ModeMenuButton`
  // therefore uses the look as the React key, which remounts the icon when the look changes.
  useTemplateComponent({
    ref,
    onInit: template,
    onRefresh: (icon) => icon.show((names) => names[modeLabels[mode]]),
  });
  return <div ref={ref} className={styles.modeIcon} />;
}

interface ModeMenuButtonProps {
  readonly mode: KeyboardMagnetismMode;
  readonly isCurrent: boolean;
  readonly onClick: () => void;
}

function ModeMenuButton({ mode, isCurrent, onClick }: ModeMenuButtonProps) {
  const ref = useButtonRef();
  const name = useRef<HTMLSpanElement>(null);
  const hovered = useHovered(ref);
  // Hovering changes only the icon of the current mode; the others keep the default one under the
  // pointer.
  const look = !isCurrent
    ? 'menu_模式_icon_default'
    : hovered
      ? 'menu_模式_icon_current_hover'
      : 'menu_模式_icon_current';
  const text = getString(modeLabels[mode]);
  // A layout effect runs before the browser paints, so the name doesn't flash at its unfitted
  // size. It runs again when the text changes, because another text may need another fit.
  useLayoutEffect(() => {
    if (name.current) fitText(name.current, textSize.width, textSize.height);
  }, [text]);
  return (
    <Pressable
      ref={ref}
      label={text}
      isOn={isCurrent}
      className={classNames(styles.modeButton, isCurrent && styles.isCurrent)}
      onClick={onClick}
    >
      <ModeIcon key={look} template={icons[look]} mode={mode} />
      <span ref={name} style={{ width: textSize.width }}>
        {text}
      </span>
    </Pressable>
  );
}

function choose(mode: KeyboardMagnetismMode) {
  // Set the mode first: the call below takes no argument, so it can't be told which mode was
  // chosen.
  appStore.state_行程设置.当前模式 = modeLabels[mode];
  appStore.state_行程设置.同步当前磁轴模式();
}

/** Selects the travel mode of the whole keyboard. Only old firmware has such modes. */
export const ModePicker = () =>
  isOldMagneticFirmware() && (
    <div className={styles.modePicker}>
      <span>
        <TypographyText type="辅助内容" text={getString('当前所在模式')} />
      </span>
      {modes.map((mode) => (
        <ModeMenuButton
          key={mode}
          mode={mode}
          isCurrent={mode === appStore.getCurrentDevice().磁轴.磁轴键盘模式}
          onClick={() => choose(mode)}
        />
      ))}
    </div>
  );
