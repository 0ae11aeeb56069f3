import { type CSSProperties, type ReactNode, useState } from 'react';
import { SvgIconButton } from '../buttons/IconButton';
import { NormalButton } from '../buttons/StateButton';
import { FlexBox } from '../FlexBox';
import { useWidgetRef } from '../runtime/widgetHooks';
import { GradientTitle } from '../tabs/GradientTitle';
import { Tooltip } from '../tooltip/Tooltip';
import styles from './scrollBox.module.css';

/** Pages with little room set a lower `--card-header-height`. */
const headerHeight = 'var(--card-header-height, 80px)';

/** A question mark with a tooltip, shown on hover, on tap and on keyboard focus. */
export function HelpMark({ text }: { readonly text: string | readonly string[] }) {
  const ref = useWidgetRef();
  const [isShown, setShown] = useState(false);
  const show = () => setShown(true);
  const hide = () => setShown(false);
  return (
    <FlexBox
      divRef={ref}
      onFocus={({ target }) => target.matches(':focus-visible') && show()}
      onPointerEnter={show}
      onPointerLeave={hide}
    >
      {/* On touch screens, the pointer leaves before the click arrives: show the tooltip again. */}
      <SvgIconButton type="问号" onClick={show} />
      <Tooltip
        visible={isShown && text.length > 0}
        triggerRef={ref}
        position="right"
        text={text}
        onClickOutside={hide}
      />
    </FlexBox>
  );
}

interface TitledCardProps {
  /** Shown as is, like all texts of the card: pass translated text. */
  readonly title: string;
  /** Shows a question mark beside the title, with `titletooltip` as its tooltip. */
  readonly showQ?: boolean;
  readonly titletooltip?: string | readonly string[];
  readonly titleRightBtn?: boolean;
  readonly titleRightBtnText?: string;
  readonly titleRightBtnClick?: () => void;
  readonly h?: number | string;
  readonly style?: CSSProperties;
  readonly styleContent?: CSSProperties;
  readonly children?: ReactNode;
}

export function TitledCard({
  title,
  showQ = false,
  titletooltip = [],
  titleRightBtn = false,
  titleRightBtnText = '',
  titleRightBtnClick,
  h = 'full',
  style,
  styleContent,
  children,
}: TitledCardProps) {
  return (
    <FlexBox
      type="上下"
      w="full"
      h={h}
      className={styles.scrollBox}
      style={{
        boxSizing: 'border-box',
        border: '1px solid var(--color-border-light)',
        borderRadius: 8,
        background: 'var(--color-background-white)',
        ...style,
      }}
    >
      <FlexBox
        w="full"
        h={headerHeight}
        style={{
          flexShrink: 0,
          boxSizing: 'border-box',
          justifyContent: 'space-between',
          gap: 8,
          padding: '0 20px',
        }}
      >
        <FlexBox style={{ gap: 8 }}>
          <GradientTitle text={title} />
          {showQ && <HelpMark text={titletooltip} />}
        </FlexBox>
        {titleRightBtn && (
          <NormalButton w={120} h={35} text={titleRightBtnText} onClick={titleRightBtnClick} />
        )}
      </FlexBox>
      <FlexBox
        type="上下"
        w="full"
        h={`calc(100% - ${headerHeight})`}
        style={{ boxSizing: 'border-box', padding: '0 16px', ...styleContent }}
      >
        {children}
      </FlexBox>
    </FlexBox>
  );
}
