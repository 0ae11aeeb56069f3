import { isRecord, numberOr } from '#base/unknownData';

export interface HttpReply {
  status: number;
  /** The body: parsed when it is JSON, else its text. */
  data: unknown;
}

/** The outcome of a cloud call. */
export interface ApiResult<Data = unknown> {
  /** 0 for success, -1 for failure. */
  errCode: number;
  errMsg?: string;
  data?: Data;
  response?: HttpReply;
}

/** Source texts of the failures that callers show. */
export const cloudErrors = {
  sessionExpired: '登录状态已过期请重新登录',
  noSession: 'session错误',
  server: '服务器内部错误，请稍后重试',
  network: '网络连接失败',
} as const;

/** The codes with which the community refuses an upload. */
export const ShareRefusal = { sessionExpired: 1, alreadyShared: 2 } as const;

export const failure = (errMsg: string, response?: HttpReply): ApiResult<never> => ({
  errCode: -1,
  errMsg,
  ...(response && { response }),
});

export const isInRange = ({ status }: HttpReply) => status >= 200 && status < 300;

/** The `code` of the reply's envelope; undefined when no envelope came. */
export const replyCode = ({ response }: ApiResult): number | undefined =>
  isRecord(response?.data) ? numberOr(response.data.code, undefined) : undefined;

/** Whether the service worked and said no, as opposed to being unreachable or broken. */
export const isRefusal = (result: ApiResult): boolean =>
  result.response !== undefined && isInRange(result.response) && (replyCode(result) ?? 0) !== 0;

/** The result with checked data. Data that `read` doesn't accept makes it a server error. */
export function checked<Data>(result: ApiResult, read: (data: unknown) => Data | undefined): ApiResult<Data> {
  if (result.errCode !== 0) return { ...result, data: undefined };
  const data = read(result.data);
  return data === undefined ? failure(cloudErrors.server, result.response) : { ...result, data };
}
