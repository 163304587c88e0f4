/*
 * Gathers what the text start asks of the outside: entry, eligibility, session, messaging, payment
 * and analytics. Most entries pass straight through to other modules; connecting and sending are
 * wrapped here to fit the start's needs. The start receives the whole set as a parameter, so tests
 * can replace single entries.
 */
import type { MasterChatMessageContext, MasterChatSession } from '@orlavo/shared-types/master-chat';
import { sendBehaviorEvent } from '@/core/analytics/behavior-points';
import { checkBillingEligibility, refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { SUPPRESS_PUSH_ATTRIBUTE_KEY } from '@/features/chat-client/public/chat-message';
import {
  connectPaidMasterChatSession,
  MASTER_CHAT_RUNTIME_REVOKED,
} from '@/features/chat-client/public/client';
import { takeMessagingBack } from '@/features/chat-client/public/takeover';
import {
  hasCurrentPersonalProfileCapabilityForOwner,
  requireCurrentPersonalProfile,
} from '@/features/user-profile/public/requirement';
import { resolveMasterTextConsultationEntry } from '../../entry/master-chat-entry.service';
import { setCachedMasterChatSession } from '../../entry/session-cache';
import {
  activateMasterChatSession,
  createMasterChatSession,
  syncMasterChatConsultation,
} from '../../session/master-chat.service';

type Conversation = Awaited<ReturnType<typeof connectPaidMasterChatSession>>;

/** Whoever asks in this window wants the answer in it, too. */
async function connectHere(appUserId: string, session: MasterChatSession) {
  await takeMessagingBack();
  // A function and not a promise, so that the second try really connects again.
  const connect = () => connectPaidMasterChatSession(appUserId, session);
  // The token is renewed on each return to the app, so also right after a recharge.
  return connect().catch((error: unknown) => {
    // Tried again once, and only for this message; a second failure goes to the caller.
    if (error instanceof Error && error.message === MASTER_CHAT_RUNTIME_REVOKED) return connect();
    throw error;
  });
}

/** The master hears of the order once it is paid, so the question itself rings no bell. */
async function sendOpeningQuestion(
  { client, peerUserId }: Conversation,
  text: string,
  context: MasterChatMessageContext,
) {
  const { id } = await client.sendTextMessage({
    conversationId: peerUserId,
    text,
    context,
    attributes: { [SUPPRESS_PUSH_ATTRIBUTE_KEY]: true },
  });
  // The start keeps this id in its pending state and hands it to each sync, so that a later press
  // refers to the same message.
  return id;
}

export const startServices = {
  requireProfile: requireCurrentPersonalProfile,
  isQualifiedOwner: hasCurrentPersonalProfileCapabilityForOwner,
  // void drops whatever the call returns, so a press does not wait for analytics.
  countPress: () => void sendBehaviorEvent({ pointId: 'sheet1.p32' }),
  resolveEntry: resolveMasterTextConsultationEntry,
  checkEligibility: checkBillingEligibility,
  createSession: createMasterChatSession,
  cacheSession: setCachedMasterChatSession,
  connect: connectHere,
  send: sendOpeningQuestion,
  activate: activateMasterChatSession,
  sync: syncMasterChatConsultation,
  refreshBalance: refreshBillingSnapshot,
};

export type StartServices = typeof startServices;
