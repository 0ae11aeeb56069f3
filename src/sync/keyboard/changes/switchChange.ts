import type { KeyChangeHandler } from './keyWork';
import { settleKeys } from './switchWrites';

/** "磁轴修改": travels, switch types or advanced bindings of one key or several. */
export const switchChange: KeyChangeHandler = (work) => settleKeys(work);
