import { z } from 'zod';
import { utcDateTimeSchema } from '../common';

export const newcomerConsultationMeResponseSchema = z.object({
  benefit: z.object({ status: z.enum(['ineligible', 'unused', 'occupying', 'used', 'expired']) }),
  serverNow: utcDateTimeSchema,
});
