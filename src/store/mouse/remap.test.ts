/*
 * Checks how the mouse remapping state turns the user's choices into bindings of the base layer,
 * and when it refuses. The fixture wraps a store with a mouse record and collects the toast
 * messages, so a test can compare the layer, the queued changes and what the user was told. A
 * button has to be selected before each change, because a successful one clears the selection in
 * the default mode.
 */
import { expect, it, onTestFinished } from 'vitest';
import { MouseKey } from '#keys/actionCodes';
import { configToMatrix } from '#keys/keyConfigs';
import { messageBus, type ToastMessage } from '#services/streams';
import { keyboardFixture } from '#tests/support/testStore';
import { createMouseRemapState, type MouseRemapKind, type MouseRemapState, type RecoilMode } from './remap';

const { Left, Right, Back, Forward } = MouseKey;

function mouseFixture(mode?: 'unguarded') {
  const fixture = keyboardFixture([], {}, { type: 'mouse' });
  const state = createMouseRemapState(fixture.store, mode);
  const told: unknown[] = [];
  const note = ({ message }: ToastMessage) => void told.push(message);
  messageBus.subscribe(note);
  // The message bus is shared by all tests of this module, so a listener left behind would go on
  // collecting.
  onTestFinished(() => messageBus.unsubscribe(note));
  const give = (button: MouseKey, action: MouseKey) => {
    state.当前选择的鼠标按键 = button;
    fixture.store.改键_选中的鼠标按键 = action;
    state.设置改键('鼠标按键');
  };
  const restore = (button: MouseKey) => {
    state.当前选择的鼠标按键 = button;
    state.恢复改键();
  };
  return { ...fixture, state, told, give, restore };
}

/**
 * Interval and count reappear as the last two numbers of the expected cell, 20 and 3.
 */
const fire = (选中的按键: string | null, 选中的鼠标按键: MouseKey | null) => ({
  火力键: { 选中的按键, 选中的鼠标按键, 间隔: 20, 次数: 3 },
});
const recoil = (类型: RecoilMode, 压枪键索引 = 2) => ({ 压枪键: { 类型, 压枪键索引, 当前Ui子弹列表: [] } });

// A cell of `undefined` means a refusal: no binding, nothing queued, and the button stays
// selected. If both a key and a mouse button are picked for rapid fire, the mouse button wins, 240
// instead of 4. A recoil index of 0 is a valid choice, not a missing one.
it.each<[MouseRemapKind, Partial<MouseRemapState>, number[] | undefined]>([
  ['禁用按键', {}, [0, 0, 0, 0]],
  ['火力键', fire('KeyA', null), [11, 4, 20, 3]],
  ['火力键', fire('KeyA', Left), [11, 240, 20, 3]],
  ['火力键', fire('AudioVolumeUp', null), [11, 0, 20, 3]],
  ['火力键', fire('KeyA', MouseKey.Key_1), undefined],
  ['火力键', {}, undefined],
  ['压枪键', recoil('压枪'), [22, 4, 2, 0]],
  ['压枪键', recoil('持续'), [22, 6, 2, 0]],
  ['压枪键', recoil('切换', 0), [22, 7, 0, 0]],
  ['压枪键', {}, undefined],
  ['组合键', {}, undefined],
  ['宏设置', {}, undefined],
])('%s with %j gives the button %j', (kind, picked, cell) => {
  const { state, base, posted } = mouseFixture();
  Object.assign(state, picked, { 当前选择的鼠标按键: Back }).设置改键(kind);
  expect(base().map(configToMatrix)).toEqual(cell ? [cell] : []);
  expect(posted()).toEqual(cell ? [['改键', [Back]]] : []);
  expect(state.当前选择的鼠标按键).toBe(cell ? null : Back);
});

it('keeps one left button', () => {
  const { give, restore, told } = mouseFixture();
  const isRefused = (change: () => void) => {
    change();
    // Emptying the list with `splice` keeps the refusal of one step from counting for the next.
    return told.splice(0).includes('至少保留一个鼠标左键功能再修改');
  };
  // The steps share one mouse and build on each other. Once Back clicks left, the left button may
  // become Right; from then on Back holds the only left click and can be neither changed nor
  // restored.
  const steps: [change: () => void, isRefused: boolean][] = [
    [() => give(Left, Right), true],
    [() => restore(Left), true],
    [() => give(Back, Left), false],
    [() => give(Left, Right), false],
    [() => give(Back, Forward), true],
    [() => restore(Back), true],
    [() => give(Left, Left), false],
    [() => restore(Back), false],
    // Only the left button itself has the left click now.
    [() => give(Left, Right), true],
  ];
  expect(steps.map(([change]) => isRefused(change))).toEqual(steps.map(([, refused]) => refused));
});

it('the unguarded state lets the left button go and keeps its selection', () => {
  const { give, base, state } = mouseFixture('unguarded');
  give(Left, Right);
  expect([base().length, state.当前选择的鼠标按键]).toEqual([1, Left]);
});

it('finds a button that was read back as a plain key, and tells when the profile is not there', () => {
  const { base, restore, give, record, told, posted } = mouseFixture();
  // 62 is the keyboard code of F5, not the mouse's own code for that button, so restoring has to
  // match the two.
  base().push({ type: 'forbidden', original: 62, index: 0 });
  restore(MouseKey.F5);
  expect(base()).toEqual([]);
  // The record has no such layer, so the change must end in a message, with nothing queued after
  // the earlier restore.
  record.KB改键设置.当前按键层 = 1;
  give(Back, Right);
  expect([posted(), told]).toEqual([[['恢复按键', [MouseKey.F5]]], ['写入失败']]);
});
