/*
 * Keeps a conversation with a master going while the master takes no part: a card, one text from
 * the user and a fixed guidance. Everything is appended to the conversation's stored list, and the
 * stage is read back from that list, so the list itself is the state.
 */
import type {
  CreateDirectMessageSendIntentRequest,
  DirectMessage,
  DirectMessageAutoReplyStage,
} from '@orlavo/shared-types/direct-message';
import { newId, personById } from '../people/people';
import type { Store } from '../store';
import { approvedMasterOf, type Conversation, refusal } from './conversations';
import { checkText } from './letters';

export function stageOf({ stored }: Conversation): DirectMessageAutoReplyStage {
  // Asked first, because a finished list holds the card too: a card alone gives
  // "profile_card_sent", while card, text and guidance give "guidance_sent".
  if (stored.some(({ kind }) => kind === 'system_guidance')) return 'guidance_sent';
  return stored.length > 0 ? 'profile_card_sent' : 'none';
}

/**
 * The number comes from the length at the moment of the call, so call it anew for each push. Two
 * calls before one push would give the same sequence.
 */
const next = (store: Store, { id, stored }: Conversation) => ({
  id: newId(),
  conversationId: id,
  sequence: stored.length + 1,
  createdAt: store.clock.iso(),
});

/** Whoever comes to a master is met by the master's card. */
export function greet(store: Store, conversation: Conversation) {
  const master = approvedMasterOf(store, conversation.memberIds[1]);
  if (conversation.kind !== 'master_auto_reply' || !master || stageOf(conversation) !== 'none') return;
  conversation.stored.push({
    ...next(store, conversation),
    kind: 'master_consultation_card',
    card: {
      schemaVersion: 1,
      masterId: master.id,
      masterUserId: master.userId,
      name: master.displayName,
      avatarUrl: personById(store, master.userId)?.avatarUrl ?? null,
      specialtyIds: master.specialties.slice(0, 3),
      titleKey: 'directMessaging.masterCard.title',
      bodyKey: 'directMessaging.masterCard.body',
      actionKey: 'directMessaging.masterCard.action',
    },
  });
}

/** Their first text is answered by the guidance, and no other is taken. Gives both messages. */
export function answerForMaster(
  store: Store,
  conversation: Conversation,
  { text }: CreateDirectMessageSendIntentRequest,
): DirectMessage[] {
  const {
    memberIds: [senderUserId],
    stored,
  } = conversation;
  // Both checks come before the first push, so a refused text leaves the list as it was.
  checkText(store, conversation, senderUserId, text);
  if (stageOf(conversation) === 'guidance_sent') {
    throw refusal(409, 'CHAT_STRANGER_MESSAGE_LIMIT_REACHED', 'A master answers in a consultation.');
  }
  // Adds nothing if the card is there. Otherwise the card gets 1, the text 2 and the guidance 3.
  greet(store, conversation);
  stored.push({ ...next(store, conversation), kind: 'user_text', senderUserId, text });
  stored.push({
    ...next(store, conversation),
    kind: 'system_guidance',
    localizationKey: 'directMessaging.masterGuidance.final',
  });
  // Leaves out a card that was added just now.
  return stored.slice(-2);
}
