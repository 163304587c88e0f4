/*
 * Lists five chat agents whose names and descriptions are just their role ids.
 */
import { chatAgentCatalogQuerySchema, chatAgentCatalogResponseSchema } from '@orlavo/shared-types/chat';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../server';

export default function chatAgents({ api, signedIn }: Sandbox) {
  api.get('/chat/agents', (c) => {
    // The result is not needed: the call is there to ask for a signed-in person.
    signedIn(c);
    const { locale } = readQuery(c, chatAgentCatalogQuerySchema);
    const agents = (['orlavo', 'tarot', 'vedic', 'zodiac', 'bazi'] as const).map((roleId) => ({
      roleId,
      name: roleId,
      subtitle: roleId,
      detailSubtitle: roleId,
      description: roleId,
      avatar: null,
      greeting: 'Hello',
      recommendedQuestions: ['How is my day?', 'What should I watch this week?'],
      availability: 'available' as const,
    }));
    // The locale changes nothing but the revision: `en` gives "1-en", with the same texts as any
    // other.
    return reply(c, chatAgentCatalogResponseSchema, { revision: `1-${locale}`, agents });
  });
}
