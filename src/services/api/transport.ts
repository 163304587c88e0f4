import { learnServerTime } from '@/core/time/server-time';

export interface TransportRequest {
  method: string;
  url: string;
  headers: Headers;
  body?: string;
  timeout: number;
  signal?: AbortSignal;
}

export interface TransportAnswer {
  status: number;
  headers: Headers;
  body: unknown;
}

export type Transport = (request: TransportRequest) => Promise<TransportAnswer>;

type TransportFailureCode = 'ECONNABORTED' | 'ERR_CANCELED' | 'ERR_NETWORK';

// No answer arrived; the code says why.
export class TransportFailure extends Error {
  readonly code: TransportFailureCode;

  constructor(code: TransportFailureCode, message: string) {
    super(message);
    this.code = code;
  }
}

export const fetchTransport: Transport = async ({ method, url, headers, body, timeout, signal }) => {
  const abort = new AbortController();
  const cancel = () => abort.abort();
  let hasTimedOut = false;
  const timer = setTimeout(() => {
    hasTimedOut = true;
    cancel();
  }, timeout);
  if (signal?.aborted) cancel();
  signal?.addEventListener('abort', cancel);

  try {
    const answer = await fetch(url, { method, headers, body, signal: abort.signal });
    learnServerTime(answer.headers.get('date'));
    return { status: answer.status, headers: answer.headers, body: parseBody(await answer.text()) };
  } catch {
    if (hasTimedOut) throw new TransportFailure('ECONNABORTED', `timeout of ${timeout}ms exceeded`);
    if (signal?.aborted) throw new TransportFailure('ERR_CANCELED', 'canceled');
    throw new TransportFailure('ERR_NETWORK', 'Network Error');
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
};

// A proxy may answer with a page: that body stays a text.
function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
