/*
 * Answers the signed-in person's request for what they have running, calls and text consultations
 * in one list. Texts are taken from the running consultations in which the person is the customer,
 * and each is turned into an item by textItem.
 */
import {
  listOngoingConsultationsResponseSchema,
  type OngoingConsultationItem,
} from '@orlavo/shared-types/order';
import { ongoingCallsOf } from '../calls/ongoing';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { personById } from '../people/people';
import type { Store } from '../store';
import { type Ordered, repliesIn, runningConsultations } from './consultations';

function textItem(store: Store, consultation: Ordered): OngoingConsultationItem {
  const { order, master, sessionId, messages, updatedAt } = consultation;
  // The first reply flips the state to text_active and drops the response deadline from the item;
  // until then the deadline is sent along with waiting_first_reply.
  const isAnswered = repliesIn(consultation).length > 0;
  return {
    state: isAnswered ? 'text_active' : 'waiting_first_reply',
    type: 'text',
    orderId: order.id,
    masterChatSessionId: sessionId,
    voiceSessionId: null,
    masterName: master.displayName,
    avatarUrl: personById(store, master.userId)?.avatarUrl ?? null,
    masterOnline: master.isAvailable,
    previewText: messages.at(-1)?.text?.trim() || null,
    updatedAt,
    firstResponseDeadlineAt: isAnswered ? null : order.firstReplyDeadlineAt,
    consultationEndsAt: order.expiresAt,
  };
}

export default function ongoingRoutes({ api, store, clock, signedIn }: Sandbox) {
  api.get('/orders/ongoing-consultations', (c) => {
    const { id } = signedIn(c);
    const texts = runningConsultations(store)
      .filter(({ customer }) => customer.id === id)
      .map((consultation) => textItem(store, consultation));
    // Calls come before texts, whatever their times; the two are not sorted together.
    const items = [...ongoingCallsOf(store, { id }), ...texts];
    return reply(c, listOngoingConsultationsResponseSchema, { items, serverNow: clock.iso() });
  });
}
