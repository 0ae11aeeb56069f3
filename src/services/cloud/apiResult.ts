import { isRecord, numberOr } from '#base/unknownData';

export interface HttpReply {
  status: number;
  /** The body: parsed if it is JSON, otherwise as text. */
  data: unknown;
}

export interface ApiResult<Data = unknown> {
  /** 0 for success, -1 for failure. */
  errCode: number;
  errMsg?: string;
  data?: Data;
  response?: HttpReply;
}

/** Messages for failed calls. They are translated when they are shown. */
export const cloudErrors = {
  sessionExpired: '登录状态已过期请重新登录',
  noSession: 'session错误',
  server: '服务器内部错误，请稍后重试',
  network: '网络连接失败',
} as const;

/** Codes with which the community service rejects an upload. */
export const ShareRefusal = { sessionExpired: 1, alreadyShared: 2 } as const;

export const failure = (errMsg: string, response?: HttpReply): ApiResult<never> => ({
  errCode: -1,
  errMsg,
  ...(response && { response }),
});

export const isInRange = ({ status }: HttpReply) => status >= 200 && status < 300;

export const replyCode = ({ response }: ApiResult): number | undefined =>
  isRecord(response?.data) ? numberOr(response.data.code, undefined) : undefined;

/** Whether the service rejected the request, as opposed to being unreachable or broken. */
export const isRefusal = (result: ApiResult): boolean =>
  result.response !== undefined && isInRange(result.response) && (replyCode(result) ?? 0) !== 0;

/** Validates the data of a result with `read`. If `read` returns undefined, the result becomes a server error. */
export function checked<Data>(result: ApiResult, read: (data: unknown) => Data | undefined): ApiResult<Data> {
  if (result.errCode !== 0) return { ...result, data: undefined };
  const data = read(result.data);
  return data === undefined ? failure(cloudErrors.server, result.response) : { ...result, data };
}
