/*
 * Offers to hide a device or the others, to centre its region or to reset its layout. The menu
 * hangs on an element that is given the footprint's position and size, so it keeps clear of the
 * name tab and buttons too. It is first rendered on the right, then measured and moved to the side
 * that `menuSide` picks. Visibility changes go through the light sync context, whereas centring
 * and resets act directly on the region's painter.
 */
import { useLayoutEffect, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Menu, MenuItem } from '#ui/kit/menus/Menu';
import { useButtonRef, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import type { LightSyncDeviceEntry } from '../engine/deviceEntry';
import { visualizer } from '../engine/sources';
import { useLightSync } from '../LightSyncProvider';
import { MENU_GAP, type MenuSide, menuSide, regionFootprint } from './boxGeometry';
import styles from './layout.module.css';

/**
 * In pixels. A fixed number is needed because the submenu's side is chosen before the submenu
 * exists to be measured.
 */
const SUBMENU_WIDTH = 116;

const placements = {
  right: 'right-start',
  bottom: 'bottom-end',
  left: 'left-start',
  top: 'top-end',
} as const;

/** Menu beside the device's region, on a side where the canvas has room for the menu. */
export function DeviceMenu({ device, onClose }: { device: LightSyncDeviceEntry; onClose: () => void }) {
  const sync = useLightSync();
  const { key, painter } = device;
  const anchor = useWidgetRef();
  const resetItem = useButtonRef();
  const [side, setSide] = useState<MenuSide>('right');
  const [isResetOpen, setResetOpen] = useState(false);
  const footprint = regionFootprint(painter.region);
  const { left, top, right, bottom } = footprint;

  // Measure the menu before it is painted: its size depends on the language.
  useLayoutEffect(() => {
    // The reset item's parent stands for the menu's box, so the item has to remain a direct child
    // of it. Without a size the menu stays on the right.
    const size = resetItem.current?.parentElement?.getBoundingClientRect();
    if (size) setSide(menuSide(footprint, size, visualizer.canvas));
  }, []);

  // Never open the submenu towards the device's region.
  const isNearRightSide = right + 2 * MENU_GAP + SUBMENU_WIDTH > visualizer.canvas.width;
  // A menu above or below ends at the region's right edge, so its submenu needs 8 + 116 + 8 pixels
  // beyond that edge. On a canvas 1000 wide it opens to the right up to `right` = 868 and to the
  // left from 869.
  const submenuSide = side === 'left' || (side !== 'right' && isNearRightSide) ? 'left' : 'right';

  // Items made here close the whole menu after their action. The reset item is written out
  // separately because it has to leave the menu open for its submenu.
  const item = (text: TextKey, action: () => void) => (
    <MenuItem
      onClick={() => {
        action();
        onClose();
      }}
    >
      {getString(text)}
    </MenuItem>
  );

  return (
    <>
      <div
        ref={anchor}
        className={styles.footprint}
        style={{ left, top, width: right - left, height: bottom - top }}
      />
      <Menu
        label={getString('lightSync_aria_deviceMore')}
        anchor={anchor}
        placement={placements[side]}
        gap={MENU_GAP}
        className={styles.menu}
        onClose={onClose}
      >
        {item('lightSync_menu_hideCurrent', () => sync.setDeviceVisible(key, false))}
        {item('lightSync_menu_hideOthers', () => sync.setOtherDevicesVisible(key, false))}
        {item('lightSync_menu_moveToCenter', () => painter.moveToCenter())}
        <MenuItem
          ref={resetItem}
          aria-haspopup="menu"
          aria-expanded={isResetOpen}
          onClick={() => setResetOpen(!isResetOpen)}
        >
          {getString('重置')}
          <Pictogram name="chevronRight" size={14} />
        </MenuItem>
        {isResetOpen && (
          <Menu
            label={getString('重置')}
            anchor={resetItem}
            placement={`${submenuSide}-${side === 'top' ? 'end' : 'start'}`}
            gap={MENU_GAP}
            className={styles.menu}
            onClose={() => setResetOpen(false)}
          >
            {item('lightSync_action_all', () => painter.resetLayout())}
            {item('lightSync_label_size', () => painter.resetSize())}
            {item('lightSync_action_rotate', () => painter.resetRotation())}
          </Menu>
        )}
      </Menu>
    </>
  );
}
