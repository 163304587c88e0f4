/*
 * Describes the catalogue of chat agents that is requested for one locale. Its objects are strict,
 * so an agent with an unlisted key fails the whole catalogue.
 */
import { z } from 'zod';
import { nonEmptyTextSchema } from '../common';
import { translationLanguageSchema } from '../translation';
import { chatRoleIdSchema } from './roles';

export const chatAgentCatalogQuerySchema = z.strictObject({ locale: translationLanguageSchema });
export type ChatAgentCatalogQuery = z.infer<typeof chatAgentCatalogQuerySchema>;

export const chatAgentSchema = z.strictObject({
  roleId: chatRoleIdSchema,
  name: nonEmptyTextSchema,
  subtitle: z.string(),
  detailSubtitle: z.string(),
  description: z.string(),
  avatar: z.string().nullable(),
  /** Shown nowhere: in an empty talk the app greets by its own text, `talk.greeting`. */
  greeting: z.string(),
  recommendedQuestions: z.array(nonEmptyTextSchema).max(8),
  availability: z.enum(['available', 'disabled', 'misconfigured']),
  unavailableReason: z.enum(['AGENT_DISABLED', 'AGENT_MISCONFIGURED']).optional(),
});
export type ChatAgent = z.infer<typeof chatAgentSchema>;

/**
 * Taken from the role enum, so the order of its options is part of the contract: reordering them
 * changes which catalogues are accepted.
 */
const ROUTING_ORDER = chatRoleIdSchema.options;

/**
 * Both checks are needed: `every` alone would pass an empty list, and the length alone would pass
 * repeated or misplaced roles. Together they guarantee each role once, at its own index.
 */
export const chatAgentCatalogResponseSchema = z
  .strictObject({
    revision: nonEmptyTextSchema,
    agents: z.array(chatAgentSchema).length(ROUTING_ORDER.length),
  })
  .refine(({ agents }) => agents.every((agent, index) => agent.roleId === ROUTING_ORDER[index]), {
    path: ['agents'],
    message: 'Catalogue must contain the five roles in routing order',
  });
export type ChatAgentCatalogResponse = z.infer<typeof chatAgentCatalogResponseSchema>;
