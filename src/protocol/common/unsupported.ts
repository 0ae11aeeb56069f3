/** An operation that only other devices have. */
export const unsupported = (): Promise<never> => Promise.reject(new Error('Method not implemented.'));
