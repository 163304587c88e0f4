import { setTimeout as sleep } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler, Next } from 'hono';

/** What a request meets instead of, or around, its route's own answer. */
export interface Interception {
  /** Answer with this status and `body`, without acting. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** Wait this long first. */
  delayMs?: number;
  /** Act before the waiting and before `status`: the work is done, and its answer is late or replaced. */
  actFirst?: boolean;
  /** Act, then cut the connection in place of the answer. */
  loseAnswer?: boolean;
  /** Cut the connection without acting. */
  cut?: boolean;
  /** Cut the connection as soon as this has been sent, such as "event: completion" of a stream. */
  cutAfter?: string;
}

interface Rule extends Interception {
  route: string;
  /** How many more requests meet it. */
  left: number;
  /** Requests wait for this. */
  released?: Promise<void>;
  release?: () => void;
}

type Exchange = Context<{ Bindings: HttpBindings }>;

const EVERY_ROUTE = '* /**';

function matches(route: string, request: string): boolean {
  const pattern = route
    .replace(/[.+?^${}()|[\]\\]/g, '\\$&')
    .replace(/\*\*?/g, (stars) => (stars === '*' ? '[^/]+' : '.*'));
  return new RegExp(`^${pattern}$`).test(request);
}

/** Lets a body through up to the piece that holds `text`, and ends the connection behind it. */
function cutting(text: string, endConnection: () => void) {
  const decoder = new TextDecoder();
  let isCut = false;
  return new TransformStream<Uint8Array, Uint8Array>({
    transform(piece, controller) {
      if (isCut) return;
      controller.enqueue(piece);
      isCut = decoder.decode(piece, { stream: true }).includes(text);
      if (isCut) setTimeout(endConnection, 20);
    },
  });
}

async function intercept(c: Exchange, act: Next, rule: Rule) {
  const { status, body = {}, headers, delayMs, actFirst, loseAnswer, cut, cutAfter, released } = rule;
  const endConnection = () => c.env.incoming.socket.destroy();
  // Read now: whoever asks may have given up by the time the route acts.
  if (!actFirst && (delayMs || released)) await c.req.arrayBuffer().catch(() => null);
  if (actFirst) await act();
  if (delayMs) await sleep(delayMs);
  await released;
  if (status) {
    c.res = Response.json(body, { status, headers });
    return;
  }
  if (!actFirst && !cut) await act();
  if (cutAfter && c.res.body)
    c.res = new Response(c.res.body.pipeThrough(cutting(cutAfter, endConnection)), c.res);
  if (!cut && !loseAnswer) return;
  // A browser sends a request again by itself when no part of an answer has come.
  c.env.outgoing.writeHead(200, { 'Content-Length': 1 });
  c.env.outgoing.flushHeaders();
  setTimeout(endConnection, 20);
  c.res = RESPONSE_ALREADY_SENT;
}

export type Interceptions = ReturnType<typeof createInterceptions>;

/**
 * Keeps what was decided for the requests to come, and a list of those that came. A route is a method and a
 * path, such as "POST /auth/refresh": `*` stands for the method or one part of the path, `**` for any parts.
 */
export function createInterceptions() {
  const upcoming = new Set<Rule>();
  const holds = new Map<string, Rule>();
  const requests: string[] = [];

  const apply: MiddlewareHandler<{ Bindings: HttpBindings }> = async (c, goOn) => {
    const request = `${c.req.method} ${c.req.path.replace(/^\/api/, '')}`;
    if (c.req.path.startsWith('/api/')) requests.push(request);
    const rule = [...upcoming, ...[...holds.values()].reverse()].find(({ route }) => matches(route, request));
    if (!rule) return goOn();
    rule.left -= 1;
    if (rule.left === 0) upcoming.delete(rule);
    return intercept(c, goOn, rule);
  };

  function release(route?: string) {
    for (const rule of holds.values()) {
      if (route && route !== rule.route) continue;
      holds.delete(rule.route);
      rule.release?.();
    }
  }

  return {
    apply,
    /** Every request under /api so far, such as "POST /auth/refresh". */
    requests: requests as readonly string[],
    /** Decides what the next request to a route meets, or the next `times`: `next('POST /auth/refresh', { status: 503 })`. */
    next(route: string, { times = 1, ...interception }: Interception & { times?: number }) {
      upcoming.add({ ...interception, route, left: times });
    },
    /**
     * Until `release`, every request to a route waits: `hold('GET /user-profiles')`. Or it meets what is said:
     * `hold('GET /fortune/**', { status: 503 })` is a service that is down. Without a route, all are held.
     */
    hold(route = EVERY_ROUTE, interception: Interception = {}) {
      release(route);
      const rule: Rule = { ...interception, route, left: Number.POSITIVE_INFINITY };
      const { status, delayMs, cut, cutAfter, loseAnswer } = interception;
      if (!(status || delayMs || cut || cutAfter || loseAnswer)) {
        rule.released = new Promise((resolve) => {
          rule.release = resolve;
        });
      }
      holds.set(route, rule);
    },
    /** Ends the hold of a route, or all holds. The requests that wait go on. */
    release,
    /** Takes back what was decided and hasn't happened, and ends all holds. */
    clear() {
      upcoming.clear();
      release();
    },
  };
}
