import { type CSSProperties, type MouseEvent, type ReactNode, useState } from 'react';
import { createPortal } from 'react-dom';
import { getString } from '#i18n/text';
import { useFrameRateRerender } from '#store/redraw';
import { statusIconTemplates } from '#ui/artwork/statusIcons';
import { FlexBox } from '../FlexBox';
import { bindTemplates } from '../runtime/templateComponent';
import {
  createTemplateFamilyComponent,
  stripTemplatePrefix,
  type TemplateProps,
} from '../runtime/templateFamily';
import { useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';

const { batteryIcon, wirelessIcon, ...deviceIcons } = bindTemplates(statusIconTemplates);

interface StatusIconProps extends TemplateProps {
  /** The state to show; nothing leaves the icon as it is. */
  readonly state: string | undefined;
  readonly style?: CSSProperties;
  /** Name bubble, shown while the pointer is over the icon. */
  readonly bubble?: string;
  readonly onClick?: () => void;
}

interface Point {
  readonly x: number;
  readonly y: number;
}

const topMiddle = ({ currentTarget }: MouseEvent): Point => {
  const { left, width, top } = currentTarget.getBoundingClientRect();
  return { x: left + width / 2, y: top };
};

/** Above the icon, but not beyond the left edge of the window. */
const bubbleStyle = ({ x, y }: Point): CSSProperties => ({
  position: 'fixed',
  left: x,
  top: y - 25,
  translate: `max(-50%, ${4 - x}px)`,
  padding: '4px 8px',
  borderRadius: 4,
  background: 'rgb(0 0 0 / 80%)',
  color: '#fff',
  fontSize: 12,
  lineHeight: 1.2,
  whiteSpace: 'nowrap',
  pointerEvents: 'none',
  zIndex: 9999,
});

function StatusIcon({ template, state, style, bubble, onClick }: StatusIconProps): ReactNode {
  useFrameRateRerender();
  const ref = useWidgetRef();
  const [hovered, setHovered] = useState<Point>();

  useTemplateComponent({
    ref,
    onInit: template,
    onRefresh(component) {
      if (state) component.show((ids) => ids[state]);
    },
  });

  return (
    <FlexBox
      divRef={ref}
      style={{ margin: 5, whiteSpace: 'nowrap', ...style }}
      onClick={onClick}
      onMouseEnter={(event) => setHovered(topMiddle(event))}
      onMouseLeave={() => setHovered(undefined)}
    >
      {/* In the body, because the column around the icon would cut it off. */}
      {hovered && bubble && createPortal(<div style={bubbleStyle(hovered)}>{bubble}</div>, document.body)}
    </FlexBox>
  );
}

export const powerSaving = -1;

export function batteryState(level: number): string {
  if (level === powerSaving) return 'ico_leaf';
  const step = [100, 80, 60, 40, 20].find((lowest) => level >= lowest) ?? 0;
  return `EQ_${step}`;
}

interface BatteryIconProps {
  /** A level in percent, or -1 while the device saves power. */
  readonly status?: number;
  /** Level where `status` is absent. */
  readonly battery?: number;
  readonly visibility?: CSSProperties['visibility'];
}

export const BatteryIcon = ({ status, battery, visibility }: BatteryIconProps) => (
  <StatusIcon
    template={batteryIcon}
    state={batteryState(status ?? battery ?? 0)}
    style={{ visibility }}
    bubble={status === powerSaving ? getString('省电模式') : undefined}
  />
);

interface WirelessIconProps {
  readonly type?: string;
  readonly visibility?: CSSProperties['visibility'];
}

export const WirelessIcon = ({ type, visibility }: WirelessIconProps) => (
  <StatusIcon
    template={wirelessIcon}
    state={type === 'wifi' || type === 'bt' ? type : undefined}
    style={{ visibility }}
  />
);

interface OnOffIconProps {
  readonly status?: string;
  readonly deviceName?: string;
  readonly onClick?: () => void;
  readonly visibility?: CSSProperties['visibility'];
  readonly style?: CSSProperties;
}

const SwitchedIcon = (props: OnOffIconProps & TemplateProps) => (
  <StatusIcon
    template={props.template}
    state={props.status === 'on' ? 'on' : 'off'}
    style={{ cursor: props.onClick ? 'pointer' : 'default', visibility: props.visibility, ...props.style }}
    bubble={props.deviceName}
    onClick={props.onClick}
  />
);

const named = stripTemplatePrefix(deviceIcons, 'icon_');

/** A device, connection or rating symbol, lit or unlit. */
export const OnOffIcon = createTemplateFamilyComponent(SwitchedIcon)({
  ...named,
  keyboardUsb: named.键盘usb,
  keyboardBt: named.键盘bt,
  keyboardWifi: named.键盘wifi,
  mouseUsb: named.鼠标usb,
  mouseBt: named.鼠标bt,
  mouseWifi: named.鼠标wifi,
  headphoneUsb: named.耳机usb,
  headphoneBt: named.耳机bt,
  headphoneWifi: named.耳机wifi,
  like: named.赞,
  dislike: named.踩,
});
