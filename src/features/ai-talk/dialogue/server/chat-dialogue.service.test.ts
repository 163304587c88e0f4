/*
 * Runs the character catalogue loader against a stubbed `apiGet` whose answer has more fields than
 * the app's schema knows.
 */
import { chatRoleIdSchema } from '@orlavo/shared-types/chat';
import { expect, it, vi } from 'vitest';
import { loadChatAgentCatalog } from './chat-dialogue.service';

const texts = { name: 'Ann', subtitle: '', detailSubtitle: '', description: '', greeting: '' };
const agents = chatRoleIdSchema.options.map((roleId) => ({
  ...texts,
  roleId,
  avatar: null,
  recommendedQuestions: [],
  availability: 'available',
}));

vi.mock('@/services/api', async (original) => ({
  ...(await original()),
  // `season` is extra on the answer and `mood` on each agent, so the reading must drop unknown
  // fields at both levels.
  apiGet: async () => ({
    revision: '1',
    season: 'spring',
    agents: agents.map((agent) => ({ ...agent, mood: 'calm' })),
  }),
}));

it('reads the characters also when the server tells more of them than the app knows', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await loadChatAgentCatalog('en')).toEqual({ revision: '1', agents });
});
