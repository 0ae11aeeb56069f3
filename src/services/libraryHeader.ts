import type { Interceptor } from '@connectrpc/connect';

/** Removes a header that Connect adds: otherwise every service would have to allow it (CORS). */
export const withoutLibraryName: Interceptor = (next) => (request) => {
  request.header.delete('x-user-agent');
  return next(request);
};
