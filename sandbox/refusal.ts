import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Thrown by a route to answer with an error body. `body` is laid over `code` and `message`. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: string,
    message = code,
    readonly body: Record<string, unknown> = {},
    readonly headers: Record<string, string> = {},
  ) {
    super(message);
  }

  /** What the caller reads. */
  get answer(): object {
    return { code: this.code, message: this.message, ...this.body };
  }
}
