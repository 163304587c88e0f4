/*
 * Serves the catalogue of characters at `GET /chat/agents`: a signed-in caller names a locale in
 * the query and gets one entry for each role id, with the texts of that language.
 */
import {
  chatAgentCatalogQuerySchema,
  chatAgentCatalogResponseSchema,
  chatRoleIdSchema,
} from '@orlavo/shared-types/chat';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { LANGUAGES } from './characters/languages';

export default function chatAgents({ api, signedIn }: Sandbox) {
  api.get('/chat/agents', (c) => {
    signedIn(c);
    const { locale } = readQuery(c, chatAgentCatalogQuerySchema);
    const agents = chatRoleIdSchema.options.map((roleId) => {
      const { name, subtitle, detailSubtitle, description, greeting, questions } =
        LANGUAGES[locale].characters[roleId];
      return {
        roleId,
        name,
        subtitle,
        detailSubtitle,
        description,
        avatar: null,
        greeting,
        recommendedQuestions: questions,
        availability: 'available' as const,
      };
    });
    // The texts differ by language, so the revision carries the locale as well.
    return reply(c, chatAgentCatalogResponseSchema, { revision: `1-${locale}`, agents });
  });
}
