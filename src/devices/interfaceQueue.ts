import { KeyedQueue } from '#base/serialQueue';

/**
 * One queue for each device interface, by device path. An interface has only one buffer for replies, so a command that
 * is sent between another command and its reply would overwrite that reply. Queue such a pair as one function, and
 * never queue again inside it: that would wait forever. All devices of a receiver share its interface.
 */
export const interfaceQueue = new KeyedQueue();
