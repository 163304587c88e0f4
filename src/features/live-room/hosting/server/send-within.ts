import type { Clock } from '@/core/time/clock';

interface Limit {
  clock: Clock;
  milliseconds: number;
  /** Of the failure, when the time is over. */
  code: string;
}

/** Gives the request up when its time is over, or when the caller aborts it. */
export async function sendWithin<Answer>(
  { clock, milliseconds, code }: Limit,
  send: (signal: AbortSignal) => Promise<Answer>,
  request = new AbortController(),
): Promise<Answer> {
  async function giveUp(): Promise<never> {
    await clock.wait(milliseconds, request.signal);
    throw Object.assign(new Error(code), { code });
  }
  try {
    return await Promise.race([send(request.signal), giveUp()]);
  } finally {
    request.abort();
  }
}
