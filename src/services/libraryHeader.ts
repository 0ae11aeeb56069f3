import type { Interceptor } from '@connectrpc/connect';

/** The library names itself in a header of its own, which a service would have to permit to the page. */
export const withoutLibraryName: Interceptor = (next) => (request) => {
  request.header.delete('x-user-agent');
  return next(request);
};
