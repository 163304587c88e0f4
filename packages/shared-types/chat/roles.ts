import { z } from 'zod';

/** The five characters in their routing order: the house character, then the professionals. */
export const chatRoleIdSchema = z.enum(['orlavo', 'tarot', 'vedic', 'zodiac', 'bazi']);
export type ChatRoleId = z.infer<typeof chatRoleIdSchema>;

/** Only a professional can be recommended or take a conversation over. */
export const professionalRoleIdSchema = chatRoleIdSchema.exclude(['orlavo']);
export type ProfessionalRoleId = z.infer<typeof professionalRoleIdSchema>;
