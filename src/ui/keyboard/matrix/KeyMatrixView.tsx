/*
 * Renders the keys of a layout as cells that can be picked by click or by drag, depending on
 * `selectMethod`. For each cell, `keyFacts` looks up the key's data and turns it into a label,
 * which gives the colour and the text of the hover tip. Mouse events lead to `pick` or `toggle`,
 * which both store the new selection with `select` and then report it to the parent. The selection
 * is local state, replaced when the codes in `currentSelectedKey` change.
 */
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { anyText } from '#i18n/text';
import { numToUiColor } from '#keys/colour';
import type { KeyConfig } from '#keys/keyConfigs';
import { htmlCodeMapHIDCode } from '#keys/keyTable';
import { DefaultKeyLegends } from '#keys/legends';
import type { MagnetKeySetting, SnapKeyPair } from '#keys/magnetism';
import { getLayoutSize, type LayoutKey } from '#profiles/layouts/genericLayouts';
import type { KeySelectionMethod } from '#store/selection';
import { classNames } from '#ui/kit/classNames';
import { describeKeyConfig, type KeyCellLabel, keyCellModeColor } from '../labels/describeKeyConfig';
import { KeyFace } from './KeyFace';
import { MagnetTravelOverlay } from './MagnetTravelOverlay';
import styles from './matrix.module.css';
import { ScaledLayoutFrame } from './ScaledLayoutFrame';
import { useStroke } from './useStroke';

export interface KeyMatrixViewProps {
  readonly layouts: readonly LayoutKey[];
  readonly style?: CSSProperties;
  readonly selectMethod?: KeySelectionMethod | '禁选';
  readonly currentSelectedKey?: readonly string[];
  /**
   * Receives undefined when a click clears the selection.
   */
  readonly onSingleSelect?: (code: string | undefined) => void;
  readonly onMultiSelect?: (codes: string[]) => void;
  /** Key configurations of the displayed layer. */
  readonly configs?: readonly KeyConfig[];
  readonly magnetismModes?: readonly MagnetKeySetting[];
  readonly snapKeys?: readonly SnapKeyPair[];
  /** Keys that are drawn as system keys, whatever their configuration. */
  readonly needDisableKeys?: readonly string[];
  readonly needShowMagnetismInfo?: boolean;
  /** Switch types in the order of their numbers. */
  readonly axisList?: readonly string[];
  readonly axisColorList?: Readonly<Record<string, number>>;
}

const systemKey: KeyCellLabel = { mode: '系统按键', text: '系统按键' };

/**
 * Joins the lists to one key. Configurations match by key code and `index`, since keys can share a
 * code; switch settings and SnapKey pairs hold key names, which are converted to codes first.
 */
function keyFacts({ code, value, index = 0 }: LayoutKey, props: KeyMatrixViewProps) {
  const { configs = [], magnetismModes = [], snapKeys = [], needDisableKeys = [] } = props;
  const isThis = (key: string) => htmlCodeMapHIDCode(key) === value;
  const config = configs.find((other) => other.original === value && other.index === index);
  const mode = magnetismModes.find(({ 按键 }) => isThis(按键));
  const pair = snapKeys.find(({ key1, key2 }) => isThis(key1) || isThis(key2));
  const label = needDisableKeys.includes(code) ? systemKey : describeKeyConfig(value, config, mode, pair);
  return { label, mode, isPickable: config?.type !== 'ConfigUnknown' };
}

/**
 * `axisIndex` counts from 1, and 0 means no type or one not in the list: with `axisList` ['a',
 * 'b'], 'b' gives 2 and 'c' gives 0. The colour is grey without a type or a colour list, but
 * undefined for a type that the given colour list lacks.
 */
function switchBadge(type: string | undefined, { axisList, axisColorList }: KeyMatrixViewProps) {
  const colour = type === undefined ? undefined : axisColorList?.[type];
  return {
    axisIndex: type === undefined ? 0 : (axisList?.indexOf(type) ?? -1) + 1,
    axisColor: colour === undefined ? (axisColorList && type ? undefined : '#CFCFCF') : numToUiColor(colour),
  };
}

/** A keyboard to pick keys from, coloured by what each key does. Public API, unused here. */
export function KeyMatrixView(props: KeyMatrixViewProps) {
  const { layouts, selectMethod = '单选', currentSelectedKey = [], needShowMagnetismInfo } = props;
  const [selected, setSelected] = useState<readonly string[]>(currentSelectedKey);
  const [hovered, setHovered] = useState<string>();
  const isDragging = useStroke();
  // The selection, including changes not rendered yet: a fast drag can cross several keys between two renders.
  const latest = useRef(selected);
  // The ref changes at once and the state with the next render, so both must be set together.
  const select = (codes: readonly string[]) => {
    latest.current = codes;
    setSelected(codes);
  };
  // Compares the joined codes, because the parent may pass a new array with the same codes on each
  // render, and the default `[]` is always new. Depending on the array itself would undo the
  // user's picks.
  useEffect(() => select(currentSelectedKey), [currentSelectedKey.join()]);
  // This only reports all codes to the parent; the cells show them as selected once they come back
  // in `currentSelectedKey`.
  useEffect(() => {
    if (selectMethod === '全选') props.onMultiSelect?.(layouts.map(({ code }) => code));
  }, [selectMethod]);

  // Works from `latest`, so that each step of a drag builds on the one before. Starting with A
  // selected, crossing B and then A gives [A, B], then [B].
  const toggle = (code: string) => {
    const codes = latest.current;
    const next = codes.includes(code) ? codes.filter((other) => other !== code) : [...codes, code];
    select(next);
    props.onMultiSelect?.(next);
  };
  // A click on the selected key clears the selection; a click on another key replaces it.
  const pick = (code: string) => {
    const isNew = !latest.current.includes(code);
    select(isNew ? [code] : []);
    props.onSingleSelect?.(isNew ? code : undefined);
  };
  const isDragMethod = selectMethod === '拖选' || selectMethod === '全选';

  const { w, h } = getLayoutSize(layouts);
  return (
    <ScaledLayoutFrame layoutW={w} layoutH={h} style={props.style}>
      {layouts.map((key) => {
        const { code } = key;
        const { label, mode, isPickable } = keyFacts(key, props);
        // Affects only the cell's style: a system key still shows its tip.
        const isHoverable = selectMethod !== '禁选' && label.mode !== '系统按键';
        return (
          <div
            key={code}
            role="none"
            className={classNames(
              styles.matrixCell,
              selected.includes(code) && styles.selected,
              isHoverable && styles.hoverable,
            )}
            style={{ left: key.x, top: key.y, width: key.w, height: key.h }}
            onClick={() => selectMethod === '单选' && isPickable && pick(code)}
            onMouseDown={() => {
              if (!isDragMethod || !isPickable) return;
              // The pointer entered this key before the button went down, so `onMouseEnter` has
              // not toggled it. The drag's first key is therefore toggled here, and the tip is
              // closed.
              isDragging.current = true;
              setHovered(undefined);
              toggle(code);
            }}
            onMouseEnter={() => {
              // During a drag, entering a key toggles it and opens no tip. Entering the same key
              // again undoes the change.
              if (isDragging.current) toggle(code);
              else setHovered(code);
            }}
            onMouseLeave={() => setHovered(undefined)}
          >
            <KeyFace
              layoutKey={{ ...key, x: 0, y: 0 }}
              style={{ backgroundColor: keyCellModeColor(label.mode) }}
            />
            {needShowMagnetismInfo && <MagnetTravelOverlay mode={mode} {...switchBadge(mode?.轴体, props)} />}
            {hovered === code && label.text !== undefined && (
              <div className={styles.keyHoverTip}>
                <div>{DefaultKeyLegends[code] ?? ''}</div>
                <hr />
                <div>{anyText(label.text)}</div>
              </div>
            )}
          </div>
        );
      })}
    </ScaledLayoutFrame>
  );
}
