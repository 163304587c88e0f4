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
  /** How many requests it holds for: 1 unless said otherwise. */
  times?: number;
}

interface Expected extends Happening {
  method: string;
  path: RegExp;
  left: number;
}

/** What was asked to happen next, and a record of every request that came. */
export class Happenings {
  #expected: Expected[] = [];
  readonly requests: { method: string; path: string }[] = [];

  /** `route` is a method and a path under /api, such as "POST /auth/refresh"; `*` stands for one part of a path. */
  next(route: string, happening: Happening) {
    const [method = '', path = ''] = route.split(' ');
    const pattern = path.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '[^/]+');
    this.#expected.push({
      ...happening,
      method,
      path: new RegExp(`^${pattern}$`),
      left: happening.times ?? 1,
    });
  }

  clear() {
    this.#expected = [];
  }

  readonly apply: MiddlewareHandler<{ Bindings: HttpBindings }> = async (c, goOn) => {
    const { method } = c.req;
    const path = c.req.path.replace(/^\/api/, '');
    this.requests.push({ method, path });
    const happening = this.#expected.find((one) => one.method === method && one.path.test(path));
    if (!happening) return goOn();
    happening.left -= 1;
    if (happening.left <= 0) this.#expected = this.#expected.filter((one) => one !== happening);
    if (happening.delayMs) await sleep(happening.delayMs);
    if (happening.status) {
      return new Response(JSON.stringify(happening.body ?? {}), {
        status: happening.status,
        headers: { 'content-type': 'application/json', ...happening.headers },
      });
    }
    if (!happening.cut) await goOn();
    if (!happening.cut && !happening.loseAnswer) return;
    c.env.incoming.socket.destroy();
    return RESPONSE_ALREADY_SENT;
  };
}
