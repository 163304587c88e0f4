import type { z } from 'zod';
import { isRecord } from '@/core/is-record';

/** An entry may fail only once a list in it has lost one of its own. */
const MAX_ROUNDS = 3;

/**
 * Reads an answer whose lists show what they can. An entry or a field that this version doesn't know is left out, and so
 * is the end of a list that has grown too long. An answer with nothing but such entries fails.
 */
export const lenient = <Schema extends z.ZodType>(schema: Schema) => ({
  parse(answer: unknown): z.output<Schema> {
    let rest = answer;
    for (let round = 0; round < MAX_ROUNDS; round += 1) {
      const result = schema.safeParse(rest);
      if (result.success) return result.data;
      rest = withoutFaults(rest, result.error);
      console.error('Left out what can’t be read:', result.error.message);
    }
    return schema.parse(rest);
  },
});

const pathOf = (steps: PropertyKey[]) => ['', ...steps].join('.');

function withoutFaults(answer: unknown, error: z.ZodError): unknown {
  const unreadable = new Set<string>();
  const longest = new Map<string, number>();
  for (const issue of error.issues) {
    const { path } = issue;
    const depth = path.map((step) => typeof step).lastIndexOf('number') + 1;
    if (issue.code === 'too_big' && issue.origin === 'array' && !issue.exact) {
      longest.set(pathOf(path), Number(issue.maximum));
    } else if (issue.code === 'unrecognized_keys') {
      for (const name of issue.keys) unreadable.add(pathOf([...path, name]));
    } else if (depth > 0) unreadable.add(pathOf(path.slice(0, depth)));
    else throw error;
  }

  function copy(value: unknown, path: string, isInList = false): unknown {
    if (isRecord(value)) {
      const fields = Object.entries(value).filter(([name]) => !unreadable.has(`${path}.${name}`));
      return Object.fromEntries(
        fields.map(([name, field]) => [name, copy(field, `${path}.${name}`, isInList)]),
      );
    }
    if (!Array.isArray(value)) return value;
    const kept = value.slice(0, longest.get(path)).flatMap((entry, index) => {
      const place = `${path}.${index}`;
      return unreadable.has(place) ? [] : [copy(entry, place, true)];
    });
    if (kept.length === 0 && value.length > 0 && !isInList) throw error;
    return kept;
  }
  return copy(answer, '');
}
