import type { KeyChangeHandler } from './keyWork';
import { settleKeys } from './switchWrites';

/** "恢复按键": keys got their factory actions and plain switch settings back. */
export const restoreKeys: KeyChangeHandler = (work) => settleKeys(work, true);
