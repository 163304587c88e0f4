import type { ChatAgent, ChatDialogueConversation, ChatRoleId } from '@orlavo/shared-types/chat';
import { expect, it } from 'vitest';
import { aConversation } from '../../dialogue/testing/records';
import { createTalkLauncher } from './create-talk-launcher';
import type { AiTalkLaunch } from './talk-launch';

interface Request {
  conversationId: string;
  roleId: ChatRoleId;
  answer: (conversation?: ChatDialogueConversation) => Promise<void>;
}

const question: AiTalkLaunch = { roleId: 'bazi', kind: 'profile-question' };

function createWorld({ isDirect = false } = {}) {
  const requests: Request[] = [];
  const entered: (AiTalkLaunch | undefined)[] = [];
  const selected: ChatRoleId[] = [];
  const world = { userId: 'lin', requests, entered, selected };
  const agents = (['orlavo', 'tarot', 'bazi'] as const).map((roleId) => ({
    roleId,
    availability: roleId === 'tarot' ? 'disabled' : 'available',
  }));
  const launcher = createTalkLauncher({
    isDirect,
    newId: () => `id-${requests.length}`,
    getUserId: () => world.userId,
    getAgents: () => agents as ChatAgent[],
    selectRole: (roleId) => selected.push(roleId),
    enter: (_, launch) => entered.push(launch),
    createConversation: (conversationId, roleId) =>
      new Promise((resolve, reject) => {
        const answer = async (conversation?: ChatDialogueConversation) => {
          if (conversation) resolve(conversation);
          else reject(new Error('offline'));
          await new Promise((done) => setTimeout(done));
        };
        requests.push({ conversationId, roleId, answer });
      }),
  });
  launcher.arrive();
  const answerLast = (conversation?: ChatDialogueConversation) => requests.at(-1)?.answer(conversation);
  return { ...launcher, world, answerLast };
}

it('begins one conversation for two quick presses', async () => {
  const { startOrRetry, world, answerLast, view } = createWorld();
  void startOrRetry('orlavo');
  void startOrRetry('orlavo');
  expect(view.getState().isStarting).toBe(true);
  await answerLast(aConversation());
  expect(world.requests).toHaveLength(1);
  expect(world.entered).toEqual([undefined]);
});

it('repeats a failed question as the same conversation, until another character is chosen', async () => {
  const { start, startOrRetry, reset, world, answerLast, view } = createWorld();
  void start('bazi', question);
  await answerLast();
  expect(view.getState().error).toBe('errors.generic');
  expect(world.selected).toEqual(['bazi']);

  void startOrRetry('orlavo');
  await answerLast();
  reset();
  void startOrRetry('orlavo');
  await answerLast(aConversation());
  expect(world.requests.map(({ conversationId, roleId }) => [conversationId, roleId])).toEqual([
    ['id-0', 'bazi'],
    ['id-0', 'bazi'],
    ['id-2', 'orlavo'],
  ]);
  expect(world.entered).toEqual([undefined]);
});

it('leaves nobody waiting who went away while the conversation was created', async () => {
  const { start, startOrRetry, leave, arrive, world, answerLast, view } = createWorld({ isDirect: true });
  void start('bazi', question);
  leave();
  arrive();
  expect(view.getState().error).toBeNull();
  await answerLast(aConversation());
  expect(world.entered).toEqual([]);
  expect(view.getState().error).toBe('errors.generic');

  void startOrRetry('orlavo');
  await answerLast(aConversation());
  expect(world.requests[1]).toMatchObject({ conversationId: 'id-0', roleId: 'bazi' });
  expect(world.entered).toHaveLength(1);
});

it('keeps the conversation of one user from the next', async () => {
  const { start, startOrRetry, leave, arrive, world, answerLast } = createWorld();
  void start('bazi', question);
  world.userId = 'chen';
  await answerLast(aConversation());
  leave();
  arrive();
  void startOrRetry('orlavo');
  expect(world.entered).toEqual([]);
  expect(world.requests[1]).toMatchObject({ conversationId: 'id-1', roleId: 'orlavo' });
});

it('says at once when a character is not there', async () => {
  const { start, world, view } = createWorld();
  await start('tarot');
  expect(view.getState().error).toBe('dialogue.agentUnavailable');
  expect(world.requests).toEqual([]);
});
