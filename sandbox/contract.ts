import type { Context } from 'hono';
import type { z } from 'zod';
import { Refusal } from './refusal';

/** The body of a request, by its contract. Refuses what doesn't fit. */
export async function read<S extends z.ZodType>(c: Context, schema: S): Promise<z.output<S>> {
  return fit(schema, await c.req.json().catch(() => null));
}

/** The parameters after the "?" of the address, by their contract. */
export const readQuery = <S extends z.ZodType>(c: Context, schema: S): z.output<S> =>
  fit(schema, c.req.query());

function fit<S extends z.ZodType>(schema: S, value: unknown): z.output<S> {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  const [issue] = result.error.issues;
  throw new Refusal(400, 'INVALID_REQUEST', `${issue?.path.join('.')}: ${issue?.message}`);
}

/** Answers by the contract. A value that breaks it is the sandbox's own fault and fails here, not in the app. */
export const reply = <S extends z.ZodType>(c: Context, schema: S, value: z.input<S>) =>
  c.json(schema.parse(value) as object);
