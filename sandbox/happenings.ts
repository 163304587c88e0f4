import { setTimeout as sleep } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';

/** What happens instead of, or around, a route's own answer. */
export interface Happening {
  /** Answer with this status and `body`, without acting. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** Wait this long first. */
  delayMs?: number;
  /** Act, then cut the connection in place of the answer. */
  loseAnswer?: boolean;
  /** Cut the connection without acting. */
  cut?: boolean;
  /** Cut the connection as soon as this has been sent, such as "event: completion" of a stream. */
  cutAfter?: string;
  /** How many requests meet it: 1 unless said otherwise. */
  times?: number;
}

interface Expected extends Happening {
  route: RegExp;
  left: number;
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

export type Happenings = ReturnType<typeof createHappenings>;

/** Keeps what was decided for the next requests, and a list of those that came. */
export function createHappenings() {
  const expected = new Set<Expected>();
  const requests: string[] = [];

  const apply: MiddlewareHandler<{ Bindings: HttpBindings }> = async (c, goOn) => {
    const request = `${c.req.method} ${c.req.path.replace(/^\/api/, '')}`;
    requests.push(request);
    const happening = [...expected].find(({ route }) => route.test(request));
    if (!happening) return goOn();
    happening.left -= 1;
    if (happening.left === 0) expected.delete(happening);
    const { status, body = {}, headers, delayMs, loseAnswer, cut, cutAfter } = happening;
    if (delayMs) await sleep(delayMs);
    if (status) return Response.json(body, { status, headers });
    if (!cut) await goOn();
    if (cutAfter && c.res.body) {
      const cutter = cutting(cutAfter, () => c.env.incoming.socket.destroy());
      c.res = new Response(c.res.body.pipeThrough(cutter), c.res);
    }
    if (!cut && !loseAnswer) return;
    // A browser sends a request again by itself when no part of an answer has come.
    c.env.outgoing.writeHead(200, { 'Content-Length': 1 });
    c.env.outgoing.flushHeaders();
    setTimeout(() => c.env.incoming.socket.destroy(), 20);
    c.res = RESPONSE_ALREADY_SENT;
  };

  return {
    apply,
    /** Every request under /api so far, such as "POST /auth/refresh". */
    requests: requests as readonly string[],
    /** `route` is a method and a path, such as "POST /auth/refresh"; `*` stands for one part of the path. */
    next(route: string, happening: Happening) {
      const pattern = route.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '[^/]+');
      expected.add({ ...happening, route: new RegExp(`^${pattern}$`), left: happening.times ?? 1 });
    },
    clear: () => expected.clear(),
  };
}
