import { KeyedQueue } from '#base/serialQueue';

/**
 * A queue for each interface of a device, by its path. An interface has one register for replies, so a command that
 * slips between a question and its answer would take the answer away. Whoever uses an interface therefore waits for a
 * turn, and within it sends without another. A receiver is one interface for all its devices.
 */
export const interfaceQueue = new KeyedQueue();
