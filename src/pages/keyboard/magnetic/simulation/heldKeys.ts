const MOST_HELD = 3;
const MOST_LOGGED = 100;

export interface KeyTestState {
  /** Labels, oldest first. */
  readonly held: readonly string[];
  readonly log: readonly string[];
}

export const nothingPressed: KeyTestState = { held: [], log: [] };

/** Ignores labels that are already held: two keys can have the same label. */
export const pressKey = (state: KeyTestState, label: string): KeyTestState =>
  state.held.includes(label)
    ? state
    : {
        held: [...state.held, label].slice(-MOST_HELD),
        log: [...state.log, label].slice(-MOST_LOGGED),
      };

export const releaseKey = (state: KeyTestState, label: string): KeyTestState => ({
  ...state,
  held: state.held.filter((other) => other !== label),
});
