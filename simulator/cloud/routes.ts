export type Fields = Record<string, unknown>;

/** A request as the stand-in logs it and hands it to a route. */
export interface CloudRequest {
  path: string;
  /** The JSON body, or the fields of a form in their order, with the bytes of a file. */
  body: Fields;
  cookie: string | undefined;
}

/** Answers by path. What isn't a `Response` goes out as JSON. */
export type Routes = Record<string, (request: CloudRequest) => object>;

/** The envelope of the community and version services. */
export const accepted = (data: unknown = null) => ({ code: 0, data, err_message: '' });

export const refused = (code: number, err_message: string) => ({ code, data: null, err_message });
