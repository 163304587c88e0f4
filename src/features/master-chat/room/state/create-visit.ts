import { IM_CODE } from '@orlavo/shared-types/im';
import type { MasterChatMessageContext, MasterChatSession } from '@orlavo/shared-types/master-chat';
import type { StoreApi } from 'zustand/vanilla';
import { systemClock } from '@/core/clock';
import { getErrorStatus } from '@/core/failure';
import { isRecord } from '@/core/is-record';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';
import { isPersonalProfileRequiredError } from '@/features/user-profile/public/required-error';
import {
  type ConsultationState,
  chooseConsultationState,
  isTerminalConsultation,
} from './consultation-state';
import { type MasterChatParticipant, resolveRoomParticipant } from './participant';
import { createPendingMessage, mergeMessages, toRoomMessage, withoutEchoed } from './room-message';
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
const GATHER_MS = 100;
const TYPING_SHOWN_MS = 4000;
const TYPING_SIGNAL_GAP_MS = 2500;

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
  store: StoreApi<RoomState>;
  deps: RoomDependencies;
}

export type Visit = ReturnType<typeof createVisit>;

/** One user's stay in the room, on one side and under one token. Once that is over, nothing of it is shown. */
export function createVisit({ appUserId, accessToken, session, kind, store, deps }: VisitSetup) {
  const { sessionId } = session;
  const login = deps.captureLogin();
  let hasLeft = false;
  let connection: Connection | null = null;
  let unsubscribe = ignore;
  let stopTypingTimer = ignore;
  let stopGathering = ignore;
  let gathered: TencentChatMessage[] | null = null;
  let lastTypingSignalAt = 0;
  let plainSync: Promise<ConsultationState | null> | null = null;
  let isReconnecting = false;
  let marks = Promise.resolve();
  let isMarkWaiting = false;

  const hasOwnerChanged = () =>
    deps.getViewer().userId !== appUserId || deps.getAccessToken() !== accessToken;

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

  function apply(next: ConsultationState) {
    const held = store.getState().consultationState;
    const consultationState = chooseConsultationState(held, next);
    if (consultationState !== held) publish({ consultationState });
    return consultationState;
  }

  async function requestSync(ids: MessageIds) {
    try {
      const next = await deps.sync(sessionId, ids);
      return isCurrent() ? apply(next) : null;
    } catch (error) {
      if (!isCurrent()) return null;
      if (getErrorStatus(error) === 404) return store.getState().consultationState;
      throw error;
    }
  }

  async function sync(ids: MessageIds = {}) {
    if (!isCurrent()) return null;
    if (ids.customerMessageId || ids.masterMessageId) return requestSync(ids);
    plainSync ??= requestSync({}).finally(() => {
      plainSync = null;
    });
    return plainSync;
  }

  const syncQuietly = (ids?: MessageIds) => void sync(ids).catch(ignore);

  /** Messages that come while one mark is on its way share the next. */
  function markRead({ peerUserId }: Connection) {
    if (isMarkWaiting) return;
    isMarkWaiting = true;
    marks = marks.then(async () => {
      isMarkWaiting = false;
      if (isCurrent())
        await deps.markRead({ appUserId, conversationId: peerUserId, sessionId }).catch(ignore);
    });
  }

  /** True when the list has changed. */
  function take(arrived: TencentChatMessage[], { chatUserId }: Connection) {
    if (!isCurrent()) return false;
    const held = store.getState().messages;
    const incoming = arrived.map((message) => toRoomMessage(message, chatUserId));
    const messages = mergeMessages(withoutEchoed(held, incoming), incoming);
    if (messages === held) return false;
    const hasAnswered = incoming.some(({ sender }) => sender === 'peer');
    publish({ messages, ...(hasAnswered && { isCounterpartTyping: false }) });
    return true;
  }

  /** A message shows at once. Those on its heels are drawn together. */
  function receive(messages: TencentChatMessage[], made: Connection) {
    if (gathered) return void gathered.push(...messages);
    if (!take(messages, made)) return;
    syncQuietly();
    markRead(made);
    const following: TencentChatMessage[] = [];
    gathered = following;
    stopGathering = systemClock.at(Date.now() + GATHER_MS, () => {
      gathered = null;
      receive(following, made);
    });
  }

  function showTyping() {
    if (!isCurrent()) return;
    publish({ isCounterpartTyping: true });
    stopTypingTimer();
    stopTypingTimer = systemClock.at(Date.now() + TYPING_SHOWN_MS, () =>
      publish({ isCounterpartTyping: false }),
    );
  }

  async function connect() {
    const made = await deps.connect(appUserId, session);
    if (!isCurrent()) return null;
    connection = made;
    unsubscribe();
    unsubscribe = made.client.subscribe({
      conversationId: made.peerUserId,
      onMessages: (messages) => receive(messages, made),
      onTyping: showTyping,
      onConnectionEvent(event) {
        if (event === 'connected') publish({ connectionState: 'connected' });
        if (event === 'disconnected') publish({ connectionState: 'connecting' });
        if (event === 'tokenWillExpire' || event === 'tokenDidExpire') void reconnect();
      },
    });
    return made;
  }

  async function reconnect() {
    if (isReconnecting || !isCurrent()) return;
    isReconnecting = true;
    publish({ connectionState: 'connecting' });
    await connect().then(() => publish({ connectionState: 'connected', errorMessage: null }), fail);
    isReconnecting = false;
  }

  async function readHistory(made: Connection) {
    const { client, peerUserId } = made;
    // Pages come newest first, and messages of the same moment keep the order in which they are taken.
    const takePage = ({ messages }: { messages: TencentChatMessage[] }) =>
      take([...messages].reverse(), made);
    const stored = client.fetchLocalMessages(peerUserId, NEWEST_PAGE).then((page) => {
      takePage(page);
      if (page.messages.length > 0) publish({ isLoading: false });
    }, ignore);
    const page = await client.fetchHistory(peerUserId, NEWEST_PAGE).catch(() => null);
    if (page) takePage(page);
    await stored;
    if (page) markRead(made);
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
    if (login.isCurrent()) requestSync({ masterMessageId }).catch(ignore);
  }

  async function send(draft: string, context?: MasterChatMessageContext) {
    const text = draft.trim();
    const before = store.getState();
    if (!text || !connection || isTerminalConsultation(before.consultationState) || !isCurrent())
      return false;
    if (kind === 'customer' && !deps.requirePersonalProfile()) return false;

    const { client, peerUserId, chatUserId } = connection;
    const pending = createPendingMessage(before.messages, text, context);
    publish({ messages: [...before.messages, pending] });
    let failure: unknown;
    const sent = await client
      .sendTextMessage({ conversationId: peerUserId, text, context })
      .catch((error: unknown) => {
        failure = error;
        return null;
      });

    const outcome = sent
      ? { ...toRoomMessage(sent, chatUserId), context: sent.context ?? context }
      : { ...pending, status: 'failed' as const, ...(isBlock(failure) && { isBlocked: true }) };
    const others = store.getState().messages.filter(({ id }) => id !== pending.id);
    publish({ messages: mergeMessages(others, [outcome]) });
    if (!sent) return false;

    if (kind === 'master') reportReply(sent.id);
    else if (before.consultationState?.order.status !== 'WAIT_USER_FIRST_MESSAGE') syncQuietly();
    else syncQuietly({ customerMessageId: sent.id });
    // A refreshed token starts the room over, but the message is out all the same.
    return login.isCurrent();
  }

  function signalTyping() {
    if (!connection || !isCurrent() || Date.now() - lastTypingSignalAt < TYPING_SIGNAL_GAP_MS) return;
    lastTypingSignalAt = Date.now();
    connection.client.sendTypingSignal({ conversationId: connection.peerUserId }).catch(ignore);
  }

  async function end() {
    if (!isCurrent() || store.getState().isEndingConsultation) return null;
    publish({ isEndingConsultation: true });
    try {
      const response = await deps.end(sessionId);
      if (!login.isCurrent()) return null;
      const walletSnapshot = response.walletSnapshot ?? store.getState().consultationState?.walletSnapshot;
      if (walletSnapshot) apply({ ...response, walletSnapshot });
      if (response.walletSnapshot) await deps.refreshBilling().catch(ignore);
      return response;
    } finally {
      publish({ isEndingConsultation: false });
    }
  }

  return {
    enter,
    sync,
    send,
    signalTyping,
    end,

    leave() {
      hasLeft = true;
      unsubscribe();
      stopGathering();
      stopTypingTimer();
    },

    releaseCustomerRuntime() {
      if (kind !== 'customer') return;
      deps.clearRuntime(appUserId, hasOwnerChanged() ? undefined : accessToken).catch(ignore);
    },
  };
}
