/*
 * Shows small status symbols by switching a drawn template to one of its named states. The
 * battery, wireless and on/off icons each turn their own props into such a state name and hand it
 * to one shared component. That component tells the template to show the state, and adds a tooltip
 * and, if there is a click handler, a button around it. The on/off icon covers a family of
 * templates, chosen by type, with Chinese and English names for the same symbol.
 */
import { type CSSProperties, type ReactNode, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { statusIconTemplates } from '#ui/artwork/statusIcons';
import { FlexBox } from '../FlexBox';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { bindTemplates } from '../runtime/templateComponent';
import {
  createTemplateFamilyComponent,
  stripTemplatePrefix,
  type TemplateProps,
} from '../runtime/templateFamily';
import { useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { HintPopover } from '../tooltip/HintPopover';
import styles from './statusIcons.module.css';

/**
 * Battery and wireless have states other than on and off, so they are taken out here; the rest go
 * into the on/off family below.
 */
const { batteryIcon, wirelessIcon, ...deviceIcons } = bindTemplates(statusIconTemplates);

interface StatusIconProps extends TemplateProps {
  /** The template's state to show; undefined keeps the last one. */
  readonly state: string | undefined;
  readonly style?: CSSProperties;
  /** Tooltip, shown on hover and on keyboard focus. */
  readonly bubble?: string;
  /** Accessible name; defaults to `bubble`. */
  readonly label?: string;
  readonly disabled?: boolean;
  /**
   * Its presence makes the icon a button. Without it, the icon is an image if it has a label, and
   * has no role otherwise.
   */
  readonly onClick?: () => void;
}

const StatusIcon = memoWidget(function StatusIcon(props: StatusIconProps): ReactNode {
  const { template, state, style, bubble, label = bubble, disabled, onClick } = props;
  const ref = useWidgetRef();
  const [isPointedAt, setPointedAt] = useState(false);

  useTemplateComponent({
    ref,
    template,
    onInit: template,
    onRefresh(component) {
      if (state) component.show((ids) => ids[state]);
    },
  });

  // One flag serves both mouse and keyboard, so leaving with the mouse also hides a tooltip that
  // focus has opened.
  const [show, hide] = [() => setPointedAt(true), () => setPointedAt(false)];
  const box = { style: { margin: 5, ...style }, onMouseEnter: show, onMouseLeave: hide };
  return (
    <>
      {onClick ? (
        <Pressable
          {...box}
          label={label}
          isOn={state === 'on'}
          disabled={disabled}
          onClick={() => onClick()}
          onFocus={({ target }) => target.matches(':focus-visible') && show()}
          onBlur={hide}
        >
          <FlexBox divRef={ref} />
        </Pressable>
      ) : (
        <FlexBox {...box} divRef={ref} role={label ? 'img' : undefined} aria-label={label} />
      )}
      {isPointedAt && bubble && (
        <HintPopover role="tooltip" anchor={ref} placement="top" gap={2} className={styles.bubble}>
          {bubble}
        </HintPopover>
      )}
    </>
  );
});

/**
 * Stands outside the range of percentages, so it can share one number with the level.
 */
export const powerSaving = -1;

/**
 * Rounds down to a step of 20: 59 gives EQ_40. Levels above 100 count as 100, and negative ones
 * other than -1 as 0.
 */
export function batteryState(level: number): string {
  if (level === powerSaving) return 'ico_leaf';
  // The list must stay in descending order, because `find` takes the first step that the level
  // reaches.
  const step = [100, 80, 60, 40, 20].find((lowest) => level >= lowest) ?? 0;
  return `EQ_${step}`;
}

interface BatteryIconProps {
  /** A level in percent, or -1 while the device saves power. */
  readonly status?: number;
  /** Level in percent, used if `status` is missing. */
  readonly battery?: number;
  readonly visibility?: CSSProperties['visibility'];
}

/**
 * A `status` of 0 is a real level and isn't replaced by `battery`. In power saving mode there is
 * no percentage to read out, so the label is left undefined and the tooltip's text becomes the
 * accessible name.
 */
export const BatteryIcon = ({ status, battery, visibility }: BatteryIconProps) => (
  <StatusIcon
    template={batteryIcon}
    state={batteryState(status ?? battery ?? 0)}
    style={{ visibility }}
    label={status === powerSaving ? undefined : `${status ?? battery ?? 0}%`}
    bubble={status === powerSaving ? getString('省电模式') : undefined}
  />
);

interface WirelessIconProps {
  /**
   * Values other than "wifi" and "bt" give no state, so the symbol stays as it was.
   */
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
  readonly disabled?: boolean;
  readonly onClick?: () => void;
  readonly visibility?: CSSProperties['visibility'];
  readonly style?: CSSProperties;
}

const ratings: Readonly<Record<string, TextKey>> = { 赞: '赞', like: '赞', 踩: '踩', dislike: '踩' };

/**
 * Gives undefined for types that aren't ratings; the label then falls back to the tooltip, which
 * is the device name.
 */
const ratingName = (type: string) => ratings[type] && getString(ratings[type]);

/**
 * A missing or unknown status counts as off. `style` is spread last, so a visibility in it wins
 * over the `visibility` prop.
 */
const SwitchedIcon = (props: OnOffIconProps & TemplateProps & { readonly type: string }) => (
  <StatusIcon
    template={props.template}
    state={props.status === 'on' ? 'on' : 'off'}
    style={{ visibility: props.visibility, ...props.style }}
    bubble={props.deviceName}
    label={ratingName(props.type)}
    disabled={props.disabled}
    onClick={props.onClick}
  />
);

/**
 * The map below keeps these names and adds English ones for the same templates, such as `like` for
 * 赞.
 */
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
