/*
 * Exposes text consultations over HTTP: opening and listing sessions, messaging credentials,
 * activation, sync and ending. The handlers find the person and their consultation, let a laid-out
 * refusal strike where a step has one, and hand the work to the session and order functions.
 * Billing answers are built by stateFor after the change, so they show the order and wallet as
 * they then stand.
 */
import {
  consultationActivationResponseSchema,
  consultationEndResponseSchema,
  consultationStateResponseSchema,
  textConsultationSyncRequestSchema,
} from '@orlavo/shared-types/billing';
import {
  createMasterChatAuthResponseSchema,
  createMasterChatSessionRequestSchema,
  createMasterChatSessionResponseSchema,
  getMasterChatSessionResponseSchema,
  listMasterChatSessionsResponseSchema,
  listPendingTextConsultationAlertsResponseSchema,
} from '@orlavo/shared-types/master-chat';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { knownMaster } from '../masters/masters';
import { Refusal } from '../refusal';
import { issueUserSig } from '../relay/signatures';
import { consultationsOf, hasOrder, ownConsultation, repliesIn, runningConsultations } from './consultations';
import { superviseMessages } from './messages';
import { meetMishap, mishaps, type Step } from './mishaps';
import { activate, endOrderAs, startOrder } from './orders';
import { checkHasOwnProfile, listItemFor, openConsultation } from './sessions';
import { stateFor } from './state';

export default function consultationRoutes({ api, store, clock, signedIn }: Sandbox) {
  superviseMessages(store);

  const named = (c: Context) => ownConsultation(store, signedIn(c), c.req.param('id') ?? '');

  /** A customer needs a birth profile of their own for as long as they consult. */
  function entered(c: Context, step: Step) {
    // Looked up first, so a request for a session that isn't the person's own leaves the laid-out
    // refusal waiting for the next one.
    const consultation = named(c);
    meetMishap(store, step);
    // Applies to the customer alone; the master may open the session whatever profiles they have.
    if (signedIn(c).id === consultation.customer.id) checkHasOwnProfile(store, consultation.customer);
    return consultation;
  }

  // Narrows the consultation to one with an order, which sync and end rely on. A session that was
  // opened but never activated is answered with 404.
  function ordered(c: Context) {
    const consultation = named(c);
    if (!hasOrder(consultation)) throw new Refusal(404, 'ORDER_NOT_FOUND', 'This session has no order.');
    return consultation;
  }

  function grantLogin(c: Context) {
    const credential = { provider: 'tencent' as const, ...issueUserSig(store, signedIn(c)) };
    const fault = store.get(mishaps).credential;
    // Cleared before the branches, so a spoiled credential is handed out once and the next request
    // gets a good one.
    store.get(mishaps).credential = undefined;
    if (fault === 'none') return c.json({ credentials: [] });
    // Changes the fresh object built above, so only this answer carries the wrong app id.
    if (fault === 'other-app') credential.sdkAppId += 1;
    return reply(c, createMasterChatAuthResponseSchema, { credentials: [credential] });
  }

  api.post('/master-chat/tencent-auth', grantLogin);

  api.post('/master-chat/sessions', async (c) => {
    const customer = signedIn(c);
    const { masterId } = await read(c, createMasterChatSessionRequestSchema);
    meetMishap(store, 'create');
    // The header is stored as it came, and answerFor later falls back on it when the customer's
    // letters don't settle the language.
    const language = c.req.header('accept-language') ?? 'en';
    const consultation = openConsultation(store, customer, knownMaster(store, masterId), language);
    return reply(c, createMasterChatSessionResponseSchema, listItemFor(store, customer, consultation));
  });

  api.get('/master-chat/sessions', (c) => {
    const person = signedIn(c);
    const sessions = consultationsOf(store, person).map((own) => listItemFor(store, person, own));
    return reply(c, listMasterChatSessionsResponseSchema, { sessions });
  });

  api.get('/master-chat/sessions/pending-alerts', (c) => {
    const { id } = signedIn(c);
    // Only the master's own unanswered orders are listed; the first reply takes an order off the
    // list.
    const alerts = runningConsultations(store)
      .filter((consultation) => consultation.master.userId === id && repliesIn(consultation).length === 0)
      .reverse()
      .map(({ order, sessionId, customer }) => ({
        orderId: order.id,
        sessionId,
        customerUserId: customer.id,
        customerName: customer.name,
        consultationType: 'text' as const,
        orderCreatedAt: order.createdAt,
        deadlineAt: order.firstReplyDeadlineAt ?? '',
      }));
    return reply(c, listPendingTextConsultationAlertsResponseSchema, { alerts, serverNow: clock.iso() });
  });

  api.get('/master-chat/sessions/:id', (c) =>
    reply(c, getMasterChatSessionResponseSchema, listItemFor(store, signedIn(c), entered(c, 'get'))),
  );

  api.post('/master-chat/sessions/:id/auth', (c) => {
    entered(c, 'auth');
    return grantLogin(c);
  });

  api.post('/master-chat/sessions/:id/activate', (c) => {
    const person = signedIn(c);
    const consultation = entered(c, 'activate');
    // The master passes the lookup as a participant, so they have to be turned away here.
    if (person.id !== consultation.customer.id)
      throw new Refusal(403, 'FORBIDDEN', 'Only the customer orders.');
    return reply(
      c,
      consultationActivationResponseSchema,
      stateFor(store, person, activate(store, consultation)),
    );
  });

  api.post('/billing/text/sessions/:id/sync', async (c) => {
    const person = signedIn(c);
    const consultation = ordered(c);
    const { customerMessageId, masterMessageId } = await read(c, textConsultationSyncRequestSchema);
    // Each side reports its own message; an id sent for the other side is ignored.
    const reportedId = person.id === consultation.customer.id ? customerMessageId : masterMessageId;
    // The reported id must belong to a stored message from this very person. This keeps a client
    // from starting the paid time with a message that never arrived, or with one the other side
    // wrote.
    if (
      reportedId &&
      !consultation.messages.some(({ id, from }) => id === reportedId && from === person.id)
    ) {
      throw new Refusal(400, 'MESSAGE_NOT_FOUND', 'You have sent no such message in this consultation.');
    }
    // This is how an order activated before its question gets paid. A sync without an id only
    // reads the state, and a repeated report does no harm because startOrder returns once the
    // order has left its waiting status.
    if (reportedId) startOrder(store, consultation);
    return reply(c, consultationStateResponseSchema, stateFor(store, person, consultation));
  });

  api.post('/billing/text/sessions/:id/end', (c) => {
    const person = signedIn(c);
    const consultation = ordered(c);
    // Ending twice is allowed: closeOrder ignores the second call, and the answer still says
    // ended, with the first end reason.
    endOrderAs(store, person, consultation);
    // Read after the closing, so a refund is already in the customer's wallet snapshot. The master
    // gets null in its place.
    const state = stateFor(store, person, consultation);
    const walletSnapshot = person.id === consultation.customer.id ? state.walletSnapshot : null;
    return reply(c, consultationEndResponseSchema, { ...state, ended: true, walletSnapshot });
  });
}
