/*
 * Ties chat messages to consultations and enforces when one may be written. A message carries a
 * binding in its attributes, by which its consultation is found; it can be refused when offered,
 * and is recorded and counted once sent. The reply that reaches the limit closes the order, and
 * only then do listeners hear of the message.
 */
import { randomUUID } from 'node:crypto';
import {
  TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY as BINDING,
  tencentMasterChatMessageBindingSchema,
} from '@orlavo/shared-types/master-chat';
import type { Message } from '../im/message';
import { messageOffered, messageSent, sendMessage, sendTyping } from '../im/messages';
import { forbidden } from '../relay/refusal';
import type { Store } from '../store';
import { topic } from '../topic';
import { type Consultation, consultationsOf, GENERATION, isRunning, repliesIn } from './consultations';
import { closeOrder, isOver } from './orders';

export const messageCounted = topic<{ consultation: Consultation; message: Message }>();

const otherThan = (personId: string, { customer, master }: Consultation) =>
  personId === customer.id ? master.userId : customer.id;

/**
 * Gives undefined for ordinary chat: no valid binding, another generation, a sender without a part
 * in the consultation, or a message addressed to somebody other than its other side.
 */
function consultationOf(store: Store, { from, to, attributes }: Message) {
  const binding = tencentMasterChatMessageBindingSchema.safeParse(attributes[BINDING]).data;
  if (binding?.generation !== GENERATION) return undefined;
  return consultationsOf(store, { id: from }).find(
    (consultation) => consultation.sessionId === binding.sessionId && otherThan(from, consultation) === to,
  );
}

/** Before it is paid, a consultation takes its question and nothing else. */
const takes = (consultation: Consultation, { from }: Message) =>
  isRunning(consultation) ||
  (!isOver(consultation) && from === consultation.customer.id && consultation.messages.length === 0);

/** Replies are counted as they pass, whatever an app reports of them. */
export function superviseMessages(store: Store) {
  // Throwing here is the refusal. Messages outside any consultation pass untouched.
  messageOffered.on(store, (message) => {
    const consultation = consultationOf(store, message);
    if (consultation && !takes(consultation, message)) throw forbidden('This consultation is not running');
  });

  messageSent.on(store, (message) => {
    const consultation = consultationOf(store, message);
    if (!consultation) return;
    // The message has to be on the list before the replies are counted, or the limit would be
    // reached one reply late.
    consultation.messages.push(message);
    consultation.updatedAt = store.clock.iso();
    // With a limit of 10, the tenth reply is still delivered and closes the order. Equality is
    // enough, because a closed order takes no further messages.
    if (
      isRunning(consultation) &&
      repliesIn(consultation).length === consultation.order.rule.maxMasterReplies
    ) {
      closeOrder(store, consultation, 'TEXT_MAX_REPLIES_REACHED');
    }
    // Comes after the closing, so a listener that asks whether the order is running gets the final
    // answer.
    messageCounted.emit(store, { consultation, message });
  });
}

/**
 * The binding is spread last, so attributes given by the caller can't replace it. Each call makes
 * a new clientMessageId.
 */
const addressed = (from: string, consultation: Consultation, attributes = {}) => ({
  conversationId: otherThan(from, consultation),
  conversationType: 'chat' as const,
  attributes: {
    ...attributes,
    [BINDING]: {
      version: 1,
      sessionId: consultation.sessionId,
      generation: GENERATION,
      clientMessageId: randomUUID(),
    },
  },
});

export const writeIn = (
  store: Store,
  consultation: Consultation,
  from: string,
  text: string,
  attributes?: object,
) => sendMessage(store, from, { ...addressed(from, consultation, attributes), text });

export const typeIn = (store: Store, consultation: Consultation, from: string) =>
  sendTyping(store, from, addressed(from, consultation));
