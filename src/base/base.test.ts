/*
 * Exercises small helpers: delivery in `Subject`, the pairs of `tryAwait`, decoding in
 * `errorText`, and aborting and cleaning up in `anySignal`. Each test builds its own objects, so
 * their order doesn't matter.
 */
import { getEventListeners } from 'node:events';
import { expect, it, vi } from 'vitest';
import { anySignal } from './anySignal';
import { errorText } from './errors';
import { Subject } from './subject';
import { tryAwait } from './waiting';

it('delivers to the observers that are there when their turn comes', () => {
  const subject = new Subject<number>();
  const calls: string[] = [];
  const late = (value: number) => calls.push(`late ${value}`);
  const removed = vi.fn();
  const first = (value: number) => {
    calls.push(`first ${value}`);
    subject.subscribe(late);
    subject.unsubscribe(removed);
  };
  subject.next(0);
  // The set keeps one `first` despite two subscriptions, so 'first 1' appears once. `removed`
  // comes after it and is gone before its turn.
  for (const observer of [first, removed, first]) subject.subscribe(observer);
  subject.next(1);
  subject.unsubscribe(first);
  subject.next(2);
  expect(calls).toEqual(['first 1', 'late 1', 'late 2']);
  expect(removed).not.toHaveBeenCalled();
});

it('answers pairs in place of failures', async () => {
  const failure = new Error('no');
  expect(await tryAwait(Promise.resolve(1))).toEqual([1, undefined]);
  expect(await tryAwait(Promise.reject(failure))).toEqual([undefined, failure]);
});

it.each([
  [new Error('%E8%AE%BE%E5%A4%87'), '设备'],
  ['100 %', '100 %'],
  [7, '7'],
])('turns the failure %s into text', (failure, text) => {
  expect(errorText(failure)).toBe(text);
});

it('aborts with the first of several signals, for its reason, and lets go of them afterwards', async () => {
  const [page, call] = [new AbortController(), new AbortController()];
  const abortedWith = () =>
    anySignal([undefined, page.signal, call.signal], async (signal) => {
      call.abort('late');
      return signal.reason;
    });
  expect(await abortedWith()).toBe('late');
  // `page` hasn't aborted yet, so its listener can only have gone through the clean-up after
  // `work`.
  expect(getEventListeners(page.signal, 'abort')).toEqual([]);
  page.abort('gone');
  // Both signals are aborted now. `page` is earlier in the list, and aborting a controller again
  // doesn't change its reason, so 'gone' beats 'late'.
  expect(await abortedWith()).toBe('gone');
});
