import { type CSSProperties, useEffect, useState } from 'react';
import { clamp } from '#base/numbers';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { FlexBox } from '../FlexBox';
import { useWindowKeyListener, type WidgetRef } from '../runtime/widgetHooks';
import { TypographyText } from '../text/TypographyText';
import { chooseLanguage } from './chooseLanguage';
import './languageMenu.css';

interface LanguageMenuProps {
  readonly isOpen: boolean;
  readonly onSelect: (languageCode: string) => void;
  readonly style?: CSSProperties;
  /** Receives the list box. */
  readonly ref?: WidgetRef;
}

/** The list of interface languages below the header's language button. */
export function Menu_语言选择列表({ isOpen, onSelect, style, ref }: LanguageMenuProps) {
  useFrameRateRerender();
  const [hovered, setHovered] = useState<number>();
  const { languageOptions, autoLanguage } = appStore;

  const choose = (index: number) => {
    const option = languageOptions[index];
    if (!option) return;
    onSelect(chooseLanguage(option.languageCode));
    setHovered(undefined);
  };
  useWindowKeyListener({
    enabled: isOpen,
    preventDefault: false,
    onKeyDown(event) {
      const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
      const last = languageOptions.length - 1;
      if (step) setHovered((row) => (row === undefined ? (step > 0 ? 0 : last) : clamp(row + step, 0, last)));
      else if (event.key === 'Enter' && hovered !== undefined) choose(hovered);
      else return;
      event.preventDefault();
    },
  });
  useEffect(() => setHovered(undefined), [isOpen]);

  if (!isOpen) return null;
  return (
    <FlexBox divRef={ref} type="上下___交叉轴居左" className="language-menu" style={style}>
      {languageOptions.map(({ languageCode, displayText }, index) => (
        <FlexBox
          key={languageCode}
          w="full"
          style={{
            flexShrink: 0,
            boxSizing: 'border-box',
            padding: '8px 16px',
            background: index === hovered ? 'var(--color-background-hover)' : undefined,
            cursor: 'pointer',
          }}
          h="32px"
          onClick={() => choose(index)}
          onMouseEnter={() => setHovered(index)}
          onMouseLeave={() => setHovered(undefined)}
        >
          <TypographyText
            type="正文内容"
            text={autoLanguage && index === 0 ? getString('自动识别') : displayText}
          />
        </FlexBox>
      ))}
    </FlexBox>
  );
}
