import type { MiddlewareHandler } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { Refusal } from './refusal';

const LONGEST_NAME = 200;

/** Everybody waits while one request is read, and what it brings fills the memory of all. */
export function limitBody(maxSize: number): MiddlewareHandler {
  const onError = () => {
    throw new Refusal(413, 'TOO_LARGE', `No more than ${maxSize / 1024} KB can be sent at once.`);
  };
  const limitWhileRead = bodyLimit({ maxSize, onError });
  return (c, goOn) => {
    if (c.req.header('transfer-encoding')) return limitWhileRead(c, goOn);
    // Left untouched, the rest is passed over, and the connection lasts until the refusal has been read.
    return Number(c.req.header('content-length') ?? 0) > maxSize ? onError() : goOn();
  };
}

/** For names that no contract limits. */
export function checkNames(...names: string[]) {
  if (names.some(({ length }) => length > LONGEST_NAME))
    throw new Refusal(400, 'INVALID_REQUEST', `A name has at most ${LONGEST_NAME} letters.`);
}
