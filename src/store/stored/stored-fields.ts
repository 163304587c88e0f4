import { isRecord } from '@/core/is-record';

/** A zod schema fits. */
interface Schema<Value> {
  safeParse(value: unknown): { success: true; data: Value } | { success: false };
}

/** Reads one stored field. */
export type Reader<Value> = (stored: unknown) => Value;

/** One bad field costs that field, not the rest. */
export const fieldsOf =
  <Fields>(readers: { [Name in keyof Fields]: Reader<Fields[Name]> }): Reader<Fields> =>
  (stored) => {
    const found = isRecord(stored) ? stored : {};
    const entries = Object.entries<Reader<unknown>>(readers).map(([name, read]) => [name, read(found[name])]);
    return Object.fromEntries(entries);
  };

export const valueOr =
  <Value>(schema: Schema<Value>, fallback: NoInfer<Value>): Reader<Value> =>
  (stored) => {
    const result = schema.safeParse(stored);
    return result.success ? result.data : fallback;
  };

/** One bad item costs that item. */
export const listOf =
  <Item>(schema: Schema<Item>): Reader<Item[]> =>
  (stored) =>
    (Array.isArray(stored) ? stored : []).flatMap((item) => {
      const result = schema.safeParse(item);
      return result.success ? [result.data] : [];
    });

/** One bad value costs that key. */
export const mapOf =
  <Value>(schema: Schema<Value>): Reader<Record<string, Value>> =>
  (stored) =>
    Object.fromEntries(
      Object.entries(isRecord(stored) ? stored : {}).flatMap(([key, value]) => {
        const result = schema.safeParse(value);
        return result.success ? [[key, result.data]] : [];
      }),
    );
