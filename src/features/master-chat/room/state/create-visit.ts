/*
 * Runs one stay in the room and writes what happens to the store. Messages from the subscription
 * pass through arrivals to take, which merges them into the list; a change there leads to a sync
 * and a read mark. Sending puts a pending bubble into the same list and settles it by the answer
 * or the echo. Writes go through publish, which does nothing once isCurrent fails. enter has to
 * connect before send can work, and a visit that has been left can't be used again.
 */
import { IM_CODE } from '@orlavo/shared-types/im';
import type { MasterChatMessageContext, MasterChatSession } from '@orlavo/shared-types/master-chat';
import type { StoreApi } from 'zustand/vanilla';
import { isRecord } from '@/core/is-record';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';
import { isPersonalProfileRequiredError } from '@/features/user-profile/public/required-error';
import { isTerminalConsultation } from './consultation-state';
import { createArrivals } from './create-arrivals';
import { createOrderSync } from './create-order-sync';
import { createReadMarks } from './create-read-marks';
import { createTyping } from './create-typing';
import { type MasterChatParticipant, resolveRoomParticipant } from './participant';
import { createPendingMessage, isEchoOf, mergeMessages, toRoomMessage } from './room-message';
import {
  type Connection,
  MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR,
  MASTER_CHAT_ROOM_UNAVAILABLE_ERROR,
  type MessageIds,
  type RoomDependencies,
  type RoomError,
  type RoomState,
} from './room-state';

const NEWEST_PAGE = { pageSize: 20 };

const ignore = () => {};

const isBlock = (failure: unknown) => isRecord(failure) && failure.code === IM_CODE.blocked;

export const toErrorMessage = (error: unknown): RoomError =>
  isPersonalProfileRequiredError(error)
    ? MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR
    : MASTER_CHAT_ROOM_UNAVAILABLE_ERROR;

interface VisitSetup {
  appUserId: string;
  accessToken: string;
  session: MasterChatSession;
  kind: MasterChatParticipant['kind'];
  /** The own messages whose sending has failed: they may have arrived all the same. */
  unanswered: Set<string>;
  store: StoreApi<RoomState>;
  deps: RoomDependencies;
}

export type Visit = ReturnType<typeof createVisit>;

/** One user's stay in the room, on one side and under one token. Once that is over, nothing of it is shown. */
export function createVisit({ appUserId, accessToken, session, kind, unanswered, store, deps }: VisitSetup) {
  const { sessionId } = session;
  // Outlives the visit's own check: after a token refresh the visit is over, but a message that
  // went out can still be reported under the same login.
  const login = deps.captureLogin();
  let hasLeft = false;
  let connection: Connection | null = null;
  let unsubscribe = ignore;
  let isReconnecting = false;

  const hasOwnerChanged = () =>
    deps.getViewer().userId !== appUserId || deps.getAccessToken() !== accessToken;

  // Asks about the viewer of this moment, so losing access or changing sides ends the visit even
  // before leave is called.
  function isCurrent() {
    if (hasLeft || hasOwnerChanged()) return false;
    const participant = resolveRoomParticipant(session, deps.getViewer());
    return participant.isQualified && participant.kind === kind;
  }

  function publish(change: Partial<RoomState>) {
    if (isCurrent()) store.setState(change);
  }

  const fail = (error: unknown) =>
    publish({ errorMessage: toErrorMessage(error), connectionState: 'error', isLoading: false });

  const stay = { isCurrent, publish };
  const typing = createTyping(stay);
  const request = (ids: MessageIds) => deps.sync(sessionId, ids);
  const { apply, requestSync, sync, syncQuietly } = createOrderSync({ ...stay, store, request });
  const markRead = createReadMarks(stay, (conversationId) =>
    deps.markRead({ appUserId, conversationId, sessionId }),
  );
  const arrivals = createArrivals((messages, made) => {
    // An unchanged list causes no sync and no read mark, and the false also keeps createArrivals
    // from starting to gather.
    if (!take(messages, made)) return false;
    syncQuietly();
    markRead(made.peerUserId);
    return true;
  });

  /** True when the list has changed. */
  function take(arrived: TencentChatMessage[], { chatUserId }: Connection) {
    if (!isCurrent()) return false;
    const held = store.getState().messages;
    const incoming = arrived.map((message) => toRoomMessage(message, chatUserId));
    const messages = mergeMessages(held, incoming);
    // Identity is the test for change, so this counts on mergeMessages giving back held itself
    // when nothing is new.
    if (messages === held) return false;
    const hasAnswered = incoming.some(({ sender }) => sender === 'peer');
    publish({ messages, ...(hasAnswered && { isCounterpartTyping: false }) });
    // A late echo shows that a failed send did arrive. delete is true just once for an id, so a
    // second echo isn't reported again.
    for (const { id, status, clientMessageId } of incoming)
      if (status === 'sent' && clientMessageId && unanswered.delete(clientMessageId)) reportSent(id);
    return true;
  }

  async function connect() {
    const made = await deps.connect(appUserId, session);
    // If the user left while this was connecting, leave has already run and could not end a
    // subscription made now.
    if (!isCurrent()) return null;
    connection = made;
    // On a reconnect, the earlier subscription has to end before its handle is overwritten.
    unsubscribe();
    unsubscribe = made.client.subscribe({
      conversationId: made.peerUserId,
      onMessages: (messages) => arrivals.receive(messages, made),
      onTyping: typing.show,
      onConnectionEvent(event) {
        if (event === 'connected') publish({ connectionState: 'connected' });
        if (event === 'disconnected') publish({ connectionState: 'connecting' });
        if (event === 'tokenWillExpire' || event === 'tokenDidExpire') void reconnect();
      },
    });
    return made;
  }

  async function reconnect() {
    // Both expiry events can come for one token, and the flag keeps the second from connecting
    // alongside the first.
    if (isReconnecting || !isCurrent()) return;
    isReconnecting = true;
    publish({ connectionState: 'connecting' });
    // fail takes the rejection as the second argument, so the flag below is reset after a failure
    // too.
    await connect().then(() => publish({ connectionState: 'connected', errorMessage: null }), fail);
    isReconnecting = false;
  }

  async function readHistory(made: Connection) {
    const { client, peerUserId } = made;
    // Pages come newest first, and messages of the same moment keep the order in which they are taken.
    const takePage = ({ messages }: { messages: TencentChatMessage[] }) =>
      take([...messages].reverse(), made);
    // Both pages are asked for at once, so stored messages can show while the server's answer is
    // on its way. A failed local read is ignored.
    const stored = client.fetchLocalMessages(peerUserId, NEWEST_PAGE).then((page) => {
      takePage(page);
      // An empty local page doesn't prove that there is no history, so the loading goes on until
      // enter has finished.
      if (page.messages.length > 0) publish({ isLoading: false });
    }, ignore);
    const page = await client.fetchHistory(peerUserId, NEWEST_PAGE).catch(() => null);
    if (page) takePage(page);
    await stored;
    if (page) markRead(made.peerUserId);
    return page !== null;
  }

  async function enter() {
    syncQuietly();
    try {
      const made = await connect();
      if (!made) return;
      const hasHistoryFailed = !(await readHistory(made));
      publish({ errorMessage: null, connectionState: 'connected', isLoading: false, hasHistoryFailed });
    } catch (error) {
      fail(error);
    }
  }

  /** The master is paid for the replies that billing has heard of, so it hears also when they have left the room. */
  function reportReply(masterMessageId: string) {
    // sync would refuse once the visit is over, so this goes to requestSync and asks about the
    // login instead.
    if (login.isCurrent()) requestSync({ masterMessageId }).catch(ignore);
  }

  // send passes the order as it was before sending. A sync in the meantime may have moved it past
  // WAIT_USER_FIRST_MESSAGE, and the customer's message id would then be left out.
  function reportSent(id: string, order = store.getState().consultationState?.order) {
    if (kind === 'master') reportReply(id);
    else if (order?.status !== 'WAIT_USER_FIRST_MESSAGE') syncQuietly();
    else syncQuietly({ customerMessageId: id });
  }

  async function send(draft: string, clientMessageId: string, context?: MasterChatMessageContext) {
    const text = draft.trim();
    const before = store.getState();
    if (!text || !connection || isTerminalConsultation(before.consultationState) || !isCurrent())
      return false;
    if (kind === 'customer' && !deps.requirePersonalProfile()) return false;

    const { client, peerUserId, chatUserId } = connection;
    const pending = createPendingMessage(before.messages, text, clientMessageId, context);
    publish({ messages: [...before.messages, pending] });
    let failure: unknown;
    // A failed send is kept as a value and not thrown, because an echo may still prove that the
    // message arrived.
    const sent = await client
      .sendTextMessage({ conversationId: peerUserId, text, context, clientMessageId })
      .catch((error: unknown) => {
        failure = error;
        return null;
      });

    // The list is read again, since the echo or other messages may have come during the wait.
    const { messages } = store.getState();
    const answer = sent && {
      ...toRoomMessage(sent, chatUserId),
      context: sent.context ?? context,
      clientMessageId,
    };
    const echo = messages.find((message) => message.status === 'sent' && isEchoOf(pending, message));
    const arrived = answer ?? echo;
    const failed = { ...pending, status: 'failed' as const, ...(isBlock(failure) && { isBlocked: true }) };
    publish({ messages: mergeMessages(messages, [arrived ?? failed]) });
    if (!arrived) {
      // The set belongs to the room, so a later visit can still match the echo and report the
      // message.
      unanswered.add(clientMessageId);
      return false;
    }
    reportSent(arrived.id, before.consultationState?.order);
    // A refreshed token starts the room over, but the message is out all the same.
    return login.isCurrent();
  }

  async function end() {
    if (!isCurrent() || store.getState().isEndingConsultation) return null;
    publish({ isEndingConsultation: true });
    try {
      const response = await deps.end(sessionId);
      if (!login.isCurrent()) return null;
      // A state needs a wallet snapshot. If the response has none, the held one fills in, and with
      // neither nothing is applied.
      const walletSnapshot = response.walletSnapshot ?? store.getState().consultationState?.walletSnapshot;
      if (walletSnapshot) apply({ ...response, walletSnapshot });
      if (response.walletSnapshot) await deps.refreshBilling().catch(ignore);
      return response;
    } finally {
      // Runs after a failure as well, so the user can try again while the error goes on to the
      // caller.
      publish({ isEndingConsultation: false });
    }
  }

  return {
    enter,
    sync,
    send,
    end,

    signalTyping() {
      if (connection) typing.signal(connection);
    },

    leave() {
      // From here on isCurrent is false, so work still under way can't publish its results.
      hasLeft = true;
      unsubscribe();
      arrivals.stop();
      typing.stop();
    },

    releaseCustomerRuntime() {
      if (kind !== 'customer') return;
      // The token is handed over only while the viewer still has the same user and token.
      deps.clearRuntime(appUserId, hasOwnerChanged() ? undefined : accessToken).catch(ignore);
    },
  };
}
