import type { HttpBindings } from '@hono/node-server';
import type { Context, MiddlewareHandler } from 'hono';
import { Refusal } from './refusal';

const LOOPBACK = /^(::ffff:)?127(\.\d{1,3}){3}$|^\[?::1\]?$/;
const LOCALHOST = /(^|\.)localhost$/;

export function isOnThisMachine(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return /^https?:$/.test(protocol) && (LOOPBACK.test(hostname) || LOCALHOST.test(hostname));
}

/**
 * The peer's address keeps other machines out. A browser on this machine also speaks for other sites' pages:
 * Origin and Referer tell of those, and Host of one whose name was pointed at this machine.
 */
export function isFromThisMachine(c: Context<{ Bindings: HttpBindings }>): boolean {
  const { socket, headers } = c.env.incoming;
  const names = [`http://${headers.host}`, headers.origin, headers.referer];
  return (
    LOOPBACK.test(socket.remoteAddress ?? '') &&
    names.every((name) => name === undefined || isOnThisMachine(name))
  );
}

export const onlyThisMachine: MiddlewareHandler<{ Bindings: HttpBindings }> = (c, goOn) => {
  if (!isFromThisMachine(c))
    throw new Refusal(403, 'FORBIDDEN', 'This answers only to the sandbox’s own machine.');
  return goOn();
};
