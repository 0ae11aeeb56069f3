import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import type { KeyPairKind } from '#store/advancedKeys/pairs';
import { DksComboCell } from '#ui/keyboard/cells/DksComboCell';
import { SnapKeySlot1Icon, SnapKeySlot2Icon } from '#ui/keyboard/cells/PictureCells';
import { isOnBoard } from '#ui/keyboard/interaction/boardKeys';
import { useKeyDisplayText } from '#ui/keyboard/labels/useKeyDisplayText';
import { ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { useKeyCapture } from '../frames/useKeyCapture';
import styles from './advanced.module.css';
import { isRefused } from './refusals';
import { useBindingEditor } from './useBindingEditor';

const slots = [
  { slot: '按键1', Icon: SnapKeySlot1Icon },
  { slot: '按键2', Icon: SnapKeySlot2Icon },
] as const;

type Conflicts = (key1: string, key2: string) => (readonly [holds: boolean, message: TextKey])[];

interface PairEditorProps {
  readonly kind: KeyPairKind;
  readonly text: TextKey;
  /** Returns conditions that rule out the pair, each with the message to show. */
  readonly conflicts: Conflicts;
}

function typeIntoSlot(key: string) {
  const state = appStore.state_高级键_SnapKey;
  if (isOnBoard(key)) state[state.选中类型] = key;
}

function switchSlot() {
  const state = appStore.state_高级键_SnapKey;
  state.选中类型 = state.选中类型 === '按键1' ? '按键2' : '按键1';
}

function PairEditor({ kind, text, conflicts }: PairEditorProps) {
  const state = appStore.state_高级键_SnapKey;
  const legends = useKeyDisplayText().multilingualKeyCodeDisplayText;
  useBindingEditor(kind, appStore.同步到界面_高级键_SnapKey);
  useKeyCapture({
    onKey(key) {
      appStore.isHighlightKeyboard = false;
      typeIntoSlot(key);
    },
    onTab() {
      appStore.isHighlightKeyboard = false;
      switchSlot();
    },
  });

  const confirm = () => {
    const { 按键1: key1, 按键2: key2 } = appStore.state_高级键_SnapKey;
    const isImpossible = isRefused(
      [
        [key1 === null, '请选择按键1'],
        [key2 === null, '请选择按键2'],
        [key1 === key2, '请选择不同的按键'],
        ...conflicts(key1 ?? '', key2 ?? ''),
      ],
      [key1, key2],
    );
    if (isImpossible) return;
    appStore.同步到设备_高级键_SnapKey(kind);
    appStore.reset_键盘状态_UI层();
  };

  return (
    <div
      role="none"
      className={styles.pairEditor}
      // Ignore the second click of a double click: the first has emptied the slots, so the second would show an error.
      onClickCapture={(event) => {
        if (event.detail > 1) event.stopPropagation();
      }}
    >
      <p>{getString(text)}</p>
      <div
        role="none"
        className={styles.bindingParts}
        // `DksComboCell` highlights the key cells, but this editor has none: keys are selected on the keyboard picture.
        onClick={() => {
          appStore.isHighlightKeyCells = false;
        }}
      >
        {slots.map(({ slot, Icon }) => {
          const key = state[slot];
          return (
            <div key={slot} className={styles.bindingPart}>
              <Icon />
              {getString(slot)}
              <DksComboCell
                text={key === null ? undefined : (legends[key] ?? key)}
                isSelected={state.选中类型 === slot}
                onClick={() => {
                  appStore.isHighlightKeyboard = true;
                  state.选中类型 = slot;
                }}
              />
            </div>
          );
        })}
      </div>
      <ConfirmButton text={getString('确认')} onClick={confirm} />
    </div>
  );
}

const { getIsSnapKey, getIsKeyGroupConfig } = appStore;

/** SnapKey: while two keys are held, only the one pressed last counts. */
export const SnapKeyEditor = () => (
  <PairEditor
    kind="SnapKey"
    text="绑定2个选定的按键"
    conflicts={(key1, key2) => [
      [getIsSnapKey(key1), '请先恢复按键1'],
      [getIsSnapKey(key2), '请先恢复按键2'],
    ]}
  />
);

/** On keyboards without magnetic switches, a key can be part of only one pair, SnapKey or MDS. */
const layerConflicts =
  (own: 'ConfigSnap' | 'ConfigMDS', other: 'ConfigSnap' | 'ConfigMDS', message: TextKey): Conflicts =>
  (key1, key2) => [
    [getIsKeyGroupConfig(key1, other) || getIsKeyGroupConfig(key2, other), message],
    [getIsKeyGroupConfig(key1, own), '请先恢复按键1'],
    [getIsKeyGroupConfig(key2, own), '请先恢复按键2'],
  ];

export const NonMagneticSnapKeyEditor = () => (
  <PairEditor
    kind="SnapKey"
    text="绑定2个选定的按键"
    conflicts={layerConflicts('ConfigSnap', 'ConfigMDS', '当前按键已绑定MDS')}
  />
);

/** MDS: while two keys are held, the keyboard sends them alternately. */
export const MdsEditor = () => (
  <PairEditor
    kind="MDS"
    text="绑定2个选定的按键当两个按键被同时按下时将交替输出两个按键的值"
    conflicts={layerConflicts('ConfigMDS', 'ConfigSnap', '当前按键已绑定SnapKey')}
  />
);
