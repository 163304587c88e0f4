import { z } from 'zod';

/** A whole number of 0 or more. */
export const countSchema = z.int().min(0);
export const positiveIntSchema = z.int().positive();

export const latitudeSchema = z.number().min(-90).max(90);
export const longitudeSchema = z.number().min(-180).max(180);

/** Also takes a number that is written as text; an empty text reads as 0. */
export const numberLikeSchema = z.coerce.number();
