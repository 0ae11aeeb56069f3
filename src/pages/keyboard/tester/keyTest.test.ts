/*
 * Checks the drawn layout, the naming of keys and the bookkeeping of `KeyTest`. Times are passed
 * in as plain numbers of milliseconds, so the tests need neither a fake clock nor waiting.
 */
import { expect, it } from 'vitest';
import { displayName, isReserved } from './keyNames';
import { KeyTest } from './keyTest';
import { testKeyLayout } from './testKeyLayout';

const [w, shift] = [
  { code: 'KeyW', key: 'w' },
  { code: 'ShiftLeft', key: 'Shift' },
];

it('draws 104 keys, of which every block ends at its edge', () => {
  const rightOf = (code: string) => testKeyLayout.filter((key) => key.code === code).map(({ x, w }) => x + w);
  // Counts distinct codes, so a code that is entered twice makes the number too small.
  expect(new Set(testKeyLayout.map(({ code }) => code)).size).toBe(104);
  // A code that is missing from the layout adds nothing to the list, so the comparison fails on
  // the length, too.
  expect(['F12', 'Backspace', 'Backslash', 'Enter', 'ShiftRight', 'ControlRight'].flatMap(rightOf)).toEqual(
    Array(6).fill(776),
  );
  expect(['NumpadSubtract', 'NumpadAdd', 'NumpadEnter'].flatMap(rightOf)).toEqual(Array(3).fill(1160));
});

it.each([
  ['KeyY', 'z', 'Z', false],
  ['Space', ' ', 'Space', false],
  ['Backquote', 'Dead', 'Backquote', false],
  ['Numpad7', 'Home', 'Num 7', false],
  ['F13', 'F13', 'F13', false],
  ['F5', 'F5', 'F5', true],
  ['', 'AltGraph', 'AltGraph', true],
])('%s typing "%s" is named %s; reserved: %s', (code, key, name, reserved) => {
  expect([displayName({ code, key }), isReserved({ code, key })]).toEqual([name, reserved]);
});

// The loss of focus at 10 sets the limit to 10 + 3000 = 3010. The limit itself is no longer
// ignored, hence the pair 3009 and 3010.
it.each<[string, (test: KeyTest) => void, string[]]>([
  ['within 3 seconds is ignored', (test) => test.release(w, 3009), []],
  ['after 3 seconds is logged', (test) => test.release(w, 3010), ['keyup W']],
  [
    'after another press is logged',
    (test) => {
      // Any press clears the ignored codes, so the release of W at 30 is logged although the limit
      // is far off.
      test.press(shift, 20);
      test.release(w, 30);
    },
    ['keydown Left Shift', 'keyup W'],
  ],
])('a loss of focus releases the keys, and a real release %s', (_, next, more) => {
  const test = new KeyTest();
  test.press(shift, 1);
  test.press(w, 2);
  test.releaseAll(10);
  expect(test.held.size).toBe(0);
  next(test);
  // Skips the two presses. The keys are released in reverse order of pressing, and W appears as
  // "KeyW" because only a code is known then, not the typed character.
  const logged = test.log.slice(2).map(({ type, key }) => `${type} ${key}`);
  expect(logged).toEqual(['keyup KeyW', 'keyup Left Shift', ...more]);
});

it('works out the rate on ticks only, from the presses of the last second', () => {
  const test = new KeyTest();
  const rateAt = (time: number) => {
    test.tick(time);
    return test.apm;
  };
  test.press(w, 0);
  // A press alone doesn't change the rate. The tick at 500 finds one press and one log entry, a
  // special case that gives 1 instead of 60.
  expect([test.apm, rateAt(500)]).toEqual([0, 1]);
  test.release(w, 600);
  // The release makes the log longer, so the press now counts as 60. It is exactly 1000 old at the
  // first tick and still counts; at 1001 it is dropped.
  expect([rateAt(1000), rateAt(1001)]).toEqual([60, 0]);
  for (const time of [1100, 1200, 1300, 1400, 1500]) test.press(w, time);
  expect(rateAt(2000)).toBe(300);

  test.reset();
  test.release(w, 2100);
  // A release without a press enters the log and `logged`, but not `tested`, and doesn't count for
  // the rate.
  expect([rateAt(2100), test.tested.size, test.logged.size, test.log.length]).toEqual([0, 0, 1, 1]);
});
