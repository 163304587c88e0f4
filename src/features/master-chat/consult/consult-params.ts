/*
 * Reads the route's parameters into checked values; one that is missing or malformed becomes
 * undefined without failing the others.
 */
import { useLocalSearchParams } from 'expo-router';
import { z } from 'zod';

/**
 * A repeated parameter arrives as an array, of which the first value counts.
 */
const first = (value: unknown) => (Array.isArray(value) ? value[0] : value);
const optional = <Value>(schema: z.ZodType<Value>) => z.preprocess(first, schema.optional()).catch(undefined);
/**
 * Number('') is 0, so an empty text must be refused before the conversion.
 */
const number = z.string().min(1).transform(Number);

const paramsSchema = z.object({
  // Dots alone can't stand in a path.
  masterId: optional(z.string().trim().regex(/[^.]/)),
  initialMode: optional(z.enum(['text', 'voice'])),
  masterRating: optional(number.pipe(z.number())),
  orlavocoinCost: optional(number.pipe(z.int().positive())),
});

export type ConsultParams = z.infer<typeof paramsSchema> & { masterId: string };
export type ConsultMode = 'text' | 'voice';

export const useConsultParams = () => paramsSchema.parse(useLocalSearchParams());
