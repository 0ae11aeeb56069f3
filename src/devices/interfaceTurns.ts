import { KeyedTurns } from '#base/turns';

/**
 * Turns on the interfaces of devices, by path. An interface has one register for replies, so a command that slips
 * between a question and its answer would take the answer away. Whoever uses an interface therefore waits for a turn,
 * and within it sends without another. A receiver is one interface for all its devices.
 */
export const interfaceTurns = new KeyedTurns();
