import type { ReactNode } from 'react';
import { appStore } from '#store';
import { nameFont } from '#ui/kit/tabs/textLines';
import './frames.css';

interface VerticalTabColumnProps {
  readonly children?: ReactNode;
  readonly h?: number | string;
  readonly backgroundColor?: string;
  readonly borderRadius?: number | string;
}

/** Names in wide-running languages are this small as they are. */
const SMALL_FONT = 12;

/** Holds the tabs beside the key settings. */
export const VerticalTabColumn = ({
  children,
  h = '100%',
  backgroundColor = '#3e3e3e',
  borderRadius = 12,
}: VerticalTabColumnProps) => (
  <div
    className="vertical-tab-column"
    style={{
      height: h,
      background: backgroundColor,
      borderRadius,
      zoom: nameFont(appStore.languageCode).fontSize > SMALL_FONT ? 0.82 : 1,
    }}
  >
    {children}
  </div>
);
