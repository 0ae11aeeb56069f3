export type Fields = Record<string, unknown>;

/** A request as the routes get it, and as `CloudStandIn.requests` logs it. */
export interface CloudRequest {
  path: string;
  /** Fields of the JSON body or of the form, in their order. A file is a `Uint8Array`. */
  body: Fields;
  cookie: string | undefined;
}

/** Request handlers by path. A result that isn't a `Response` is sent as JSON. */
export type Routes = Record<string, (request: CloudRequest) => object>;

/** Reply format of the community and version services. The account service has its own. */
export const accepted = (data: unknown = null) => ({ code: 0, data, err_message: '' });

export const refused = (code: number, err_message: string) => ({ code, data: null, err_message });
