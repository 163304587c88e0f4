/*
 * Checks how a hand-off behaves when its call breaks off: the server is asked for the outcome, a
 * repeated choice keeps its operation id, and an unknown outcome blocks further choices. Both
 * tests run the real state machine against mocked calls.
 */
import { expect, it, vi } from 'vitest';
import { aConversation, uuid } from '../testing/records';
import { createChatHandoff, type HandoffInputs } from './create-chat-handoff';

const RECOMMENDATION = uuid(2);

function createWorld() {
  let idCount = 10;
  const execute = vi.fn<HandoffInputs['execute']>();
  const getHandoff = vi.fn();
  const inputs: HandoffInputs = {
    conversation: aConversation({ revision: 1 }),
    execute,
    // Writes the record back as the screen would, so the next choice is sent with the revision
    // that the server last reported.
    onConversation: (conversation) => {
      inputs.conversation = conversation;
    },
  };
  const handoff = createChatHandoff({
    getInputs: () => inputs,
    getHandoff,
    // Counting ids make operations distinguishable: the first is uuid(11), the next uuid(12).
    newId: () => {
      idCount += 1;
      return uuid(idCount);
    },
  });
  return { handoff, execute, getHandoff, choose: handoff.selectRecommendation };
}

it('asks the server after a broken hand-off, and repeats the same choice as the same operation', async () => {
  const { handoff, execute, getHandoff, choose } = createWorld();
  execute.mockRejectedValue(new Error('Network Error'));
  getHandoff.mockResolvedValue({ conversation: aConversation({ revision: 4 }), handoff: null });
  // Both choices start before either has settled, so the second is dropped; 'vedic' leaves no
  // trace in the calls below.
  await Promise.all([choose(RECOMMENDATION, 'tarot', 'en'), choose(RECOMMENDATION, 'vedic', 'en')]);
  expect(handoff.store.getState()).toEqual({ phase: 'error', pendingTargetRoleId: null, errorCode: null });

  await choose(RECOMMENDATION, 'tarot', 'en');
  await choose(RECOMMENDATION, 'vedic', 'en');
  const [first, second, other] = execute.mock.calls.map(([request]) => request);
  expect(getHandoff).toHaveBeenNthCalledWith(1, aConversation().id, first?.operationId);
  expect(second).toEqual({ ...first, expectedRevision: 4 });
  expect(other?.operationId).not.toBe(first?.operationId);
});

it('takes no new choice until the server can say what became of the last one', async () => {
  const { handoff, execute, getHandoff, choose } = createWorld();
  execute.mockRejectedValue(new Error('Network Error'));
  getHandoff.mockRejectedValueOnce(new Error('Network Error'));
  await choose(RECOMMENDATION, 'tarot', 'en');
  await choose(RECOMMENDATION, 'tarot', 'en');
  expect(handoff.store.getState()).toMatchObject({ phase: 'verifying', errorCode: 'CONVERSATION_CHANGED' });
  expect(execute).toHaveBeenCalledOnce();

  // Any handoff other than null counts as carried out, so an empty object is enough here.
  getHandoff.mockResolvedValue({ conversation: aConversation(), handoff: {} });
  await handoff.verifyPendingOperation();
  expect(handoff.store.getState().phase).toBe('idle');
});
