import type { ReactNode } from 'react';
import { tabTemplates } from '#ui/artwork/tabs';
import { useAutoFitFontSize } from '../layout/useAutoFitFontSize';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { SvgToolkit } from '../runtime/svgToolkit';
import { bindTemplates } from '../runtime/templateComponent';
import { windowWidth } from '../runtime/useWindowWidth';
import { useButtonRef, useHovered, useTemplateComponent } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import styles from './mainTabRow.module.css';

const { tab_主标签页 } = bindTemplates({ tab_主标签页: tabTemplates.tab_主标签页 });

/** Window widths, and the font size used below each, in pixels. */
const fontSizes = [
  [768, 14],
  [1280, 16],
  [1920, 18],
] as const;
const largestFont = 22;

const fontSize = () => fontSizes.find(([width]) => windowWidth() < width)?.[1] ?? largestFont;

interface MainTabProps {
  /** Shown as is: pass translated text. */
  readonly text: string;
  readonly isCurrent?: boolean;
  readonly onClick?: () => void;
  /** Moves the shadow, in pixels; upwards if negative. */
  readonly offsetY?: number;
  readonly hideShadow?: boolean;
}

/** A tab above a page. The current one is joined to the page. */
export const MainTab = memoWidget(function MainTab({
  text,
  isCurrent = false,
  onClick,
  offsetY = 0,
  hideShadow = false,
}: MainTabProps) {
  const ref = useButtonRef();
  const hovered = useHovered(ref);

  useTemplateComponent({
    ref,
    onInit: tab_主标签页,
    onRefresh(component) {
      const group = component.show(({ current, default: rest }) => (isCurrent ? current : rest));
      const label = group?.id['text'];
      if (!group?.root || !label) return;
      SvgToolkit.setText(label, text);
      writeStyle(label, {
        'font-family': 'var(--font-family-sc)',
        'font-size': `var(--main-tab-font, ${fontSize()}px)`,
        color: hovered && !isCurrent ? 'var(--color-text-dark)' : undefined,
      });
      writeStyle(group.root, { padding: '14px' });
    },
  });

  return (
    <Pressable
      ref={ref}
      role="tab"
      label={text}
      isOn={isCurrent}
      style={{
        flexShrink: 0,
        borderRadius: '12px 12px 0 0',
        boxShadow:
          isCurrent && !hideShadow
            ? `0 ${offsetY}px 4px rgb(from var(--color-black) r g b / 10%)`
            : undefined,
        whiteSpace: 'nowrap',
      }}
      onClick={onClick}
    />
  );
});

interface MainTabRowProps {
  /** Texts of all tabs in the row: the font size depends on them. */
  readonly texts: readonly string[];
  readonly inert?: boolean;
  readonly children: ReactNode;
}

/** The tabs of a page. The font shrinks if long texts don't fit the window. */
export function MainTabRow({ texts, ...row }: MainTabRowProps) {
  const { ref, inlineStyle } = useAutoFitFontSize(texts.join(), {
    maxSizePx: fontSize(),
    mode: 'single-line',
  });
  return <div {...row} ref={ref} role="tablist" className={styles.row} style={inlineStyle} />;
}
