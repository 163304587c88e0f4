import type { IncomingMessage } from 'node:http';
import type { HttpBindings } from '@hono/node-server';
import type { Context, MiddlewareHandler } from 'hono';
import { Refusal } from './refusal';

const LOOPBACK = /^(::ffff:)?127(\.\d{1,3}){3}$|^\[?::1\]?$/;
const LOCALHOST = /(^|\.)localhost$/;
const ADDED_BY_PROXY = /^(x-forwarded-.+|forwarded|via)$/;

export function isOnThisMachine(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return /^https?:$/.test(protocol) && (LOOPBACK.test(hostname) || LOCALHOST.test(hostname));
}

/**
 * The peer's address keeps other machines out. A browser on this machine also speaks for other sites' pages:
 * Origin and Referer tell of those, and Host of one whose name was pointed at this machine.
 * A proxy here speaks for anybody, and says so.
 */
export function isLocalRequest({ socket, headers }: IncomingMessage): boolean {
  const { host, origin, referer } = headers;
  // A page can keep its own name back, and then the browser still says that it is another site's.
  const isNameless = !origin && !referer && headers['sec-fetch-site'] === 'cross-site';
  return (
    LOOPBACK.test(socket.remoteAddress ?? '') &&
    !isNameless &&
    !Object.keys(headers).some((name) => ADDED_BY_PROXY.test(name)) &&
    [`http://${host}`, origin, referer].every((name) => name === undefined || isOnThisMachine(name))
  );
}

export const isFromThisMachine = (c: Context<{ Bindings: HttpBindings }>): boolean =>
  isLocalRequest(c.env.incoming);

export const onlyThisMachine: MiddlewareHandler<{ Bindings: HttpBindings }> = (c, goOn) => {
  if (!isFromThisMachine(c))
    throw new Refusal(403, 'FORBIDDEN', 'This answers only to the sandbox’s own machine.');
  return goOn();
};
