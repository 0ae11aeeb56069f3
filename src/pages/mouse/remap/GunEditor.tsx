/*
 * Shows the bullets of one gun as rows of delay, x and y, and edits a working copy of them. The
 * copy is `当前Ui子弹列表` in the store, while the mouse's own table stays as it was until `saveGun`
 * copies the list into it and requests the write. `hasUnsavedGun` compares the two: it marks the
 * save button and decides whether going back must ask first.
 */
import { useState } from 'react';
import type { RecoilStep } from '#devices/types';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { useRerender } from '#store/useRerender';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '#ui/kit/classNames';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { Pressable } from '#ui/kit/Pressable';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { gunName } from '#ui/mouse/labels';
import type { MouseProps } from '../mousePage';
import { BulletCountStepper } from './BulletCountStepper';
import { DiscardGunEditsDialog } from './DiscardGunEditsDialog';
import { hasUnsavedGun, loadGun, MAX_BULLETS, saveGun, withBulletCount } from './guns';
import { SubPanel } from './panelParts';
import styles from './recoil.module.css';

/**
 * Limits for x and y. The delay passes its own range, as it can't be zero or negative.
 */
const moveRange = { min: -127, max: 127 };

interface BulletRowProps {
  /**
   * Counts from zero, while the row and its input labels show `index + 1`.
   */
  readonly index: number;
  readonly bullet: RecoilStep;
  readonly onChange: (values: Partial<RecoilStep>) => void;
}

/** Memoised: a full table has 255 inputs, too many for each redraw. */
const BulletRow = memoWidget(function BulletRow({ index, bullet, onChange }: BulletRowProps) {
  // Builds the input for one field and reports only that field: typing 5 under X sends `{ x: 5 }`,
  // which `changeBullet` merges into the bullet.
  const box = (name: keyof RecoilStep, label: string, range = moveRange) => (
    <NumberStepper
      label={`${label} ${index + 1}`}
      value={bullet[name]}
      range={range}
      width={80}
      left={0}
      onChange={(value) => onChange({ [name]: value })}
    />
  );
  return (
    <div className={styles.bulletRow}>
      <div className={styles.bullet}>
        <svg viewBox="0 0 24 24" aria-hidden="true">
          <path d="M8.5 18v-8c0-3 1.2-5.5 3.5-7.5 2.3 2 3.5 4.5 3.5 7.5v8zm0-8h7M8 21h8" />
        </svg>
        {index + 1}
      </div>
      {box('delay', getString('延迟'), { min: 1, max: 255 })}
      {box('x', 'X')}
      {box('y', 'Y')}
    </div>
  );
});

/** Edits the bullets of the chosen gun. Changes are written to the mouse only when the user saves them. */
export function GunEditor({ mouse, onClose }: MouseProps & { readonly onClose: () => void }) {
  const choice = appStore.state_鼠标改键.压枪键;
  const bullets = choice.当前Ui子弹列表;
  const [isAsking, setIsAsking] = useState(false);
  // Redraw at once: otherwise the input would show the old count until the next frame.
  const rerender = useRerender();

  // Keeps the first `count` bullets and fills up with defaults. Going from 3 to 5 keeps the three
  // and adds two with delay 50 and no movement; going back to 3 drops the last two, and raising
  // the count again brings defaults, not the dropped values. A count of 0 empties the list.
  const setCount = (count: number) => {
    choice.当前Ui子弹列表 = withBulletCount(choice.当前Ui子弹列表, count);
    rerender();
  };
  // Starts from the list in the store, not from `bullets` of this redraw, so two changes before
  // the next redraw are both kept. Only the changed bullet is copied, and the list is replaced
  // rather than altered in place.
  const changeBullet = (index: number, values: Partial<RecoilStep>) => {
    choice.当前Ui子弹列表 = choice.当前Ui子弹列表.map((bullet, at) =>
      at === index ? { ...bullet, ...values } : bullet,
    );
  };

  return (
    <SubPanel
      title={gunName(choice.压枪键索引)}
      onBack={() => (hasUnsavedGun(mouse, choice) ? setIsAsking(true) : onClose())}
    >
      <div className={styles.editorBar}>
        {getString('子弹数')}
        <BulletCountStepper
          label={getString('子弹数')}
          value={bullets.length}
          range={{ min: 0, max: MAX_BULLETS }}
          onChange={setCount}
        />
        <Pressable className={styles.editorButton} onClick={() => setCount(0)}>
          <Pictogram name="trash" size={16} />
          {getString('清空')}
        </Pressable>
        <Pressable
          className={classNames(styles.editorButton, hasUnsavedGun(mouse, choice) && styles.isDue)}
          onClick={() => saveGun(mouse, choice)}
        >
          <Pictogram name="save" size={16} />
          {getString('保存')}
        </Pressable>
      </div>
      <ScrollBox className={styles.bullets}>
        <div className={styles.bulletHeads}>
          <span>{getString('子弹')}</span>
          <span>{getString('延迟')}[ms]</span>
          <span>X=</span>
          <span>Y=</span>
        </div>
        {[...bullets.entries()].map(([index, bullet]) => (
          <BulletRow
            key={index}
            index={index}
            bullet={bullet}
            onChange={(values) => changeBullet(index, values)}
          />
        ))}
      </ScrollBox>
      {isAsking && (
        <DiscardGunEditsDialog
          title={getString('提示')}
          message={getString('检测到当前枪械数据有未保存的修改返回将会放弃这些修改确认是否退出枪支编辑')}
          onCancel={() => setIsAsking(false)}
          onConfirm={() => {
            // Put the stored table back before closing. Otherwise the edits would stay in the
            // store: `followGun` would keep them on the next opening, and `applyMouseRemap` would
            // refuse to assign the gun.
            loadGun(mouse, choice);
            onClose();
          }}
        />
      )}
    </SubPanel>
  );
}
