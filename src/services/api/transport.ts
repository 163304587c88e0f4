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

  // An answer belongs to one user, and what keeps answers goes by their address. Phones heed the header alone.
  headers.set('Cache-Control', 'no-store');

  async function ask(): Promise<TransportAnswer> {
    const answer = await fetch(url, { method, headers, body, cache: 'no-store', signal: abort.signal });
    learnServerTime(answer.headers.get('date'));
    return { status: answer.status, headers: answer.headers, body: await readBody(answer) };
  }

  try {
    return await orAborted(ask(), abort.signal);
  } catch {
    if (hasTimedOut) throw new TransportFailure('ECONNABORTED', `timeout of ${timeout}ms exceeded`);
    if (signal?.aborted) throw new TransportFailure('ERR_CANCELED', 'canceled');
    throw new TransportFailure('ERR_NETWORK', 'Network Error');
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
};

/** A phone may wait for ever for the rest of an answer that has broken off, whatever its request is told. */
const orAborted = <Result>(work: Promise<Result>, signal: AbortSignal): Promise<Result> =>
  Promise.race([
    work,
    new Promise<never>((_, reject) => {
      signal.addEventListener('abort', () => reject(new Error('Aborted')));
    }),
  ]);

async function readBody(answer: Response): Promise<unknown> {
  const text = await answer.text();
  try {
    return JSON.parse(text);
  } catch (error) {
    // Or it takes what has come for the whole answer.
    if (text && answer.headers.get('Content-Type')?.includes('json')) throw error;
    // A proxy may answer with a page.
    return text;
  }
}
