import { z } from 'zod';
import { trimmedText } from '../common';

/** An open set: the catalogue may offer reports that this build doesn't know yet. */
export const reportTypeSchema = trimmedText(1, 64);

export const reportGenerationStatusSchema = z.enum(['pending', 'processing', 'succeeded', 'failed']);
export type ReportGenerationStatus = z.infer<typeof reportGenerationStatusSchema>;
