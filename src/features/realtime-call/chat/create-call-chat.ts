/*
 * Keeps the state of a call's chat in a store and drives the service that connects, receives and
 * sends. Opening a visit connects, starts the poll and listens for a kick; the function it returns
 * stops these and resets the store. Failed connections are retried after set delays, and what
 * pushes, polls and sends bring is merged into one list. Async work remembers the visit it began
 * in and drops its result once that visit is over.
 */
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import { createStore } from 'zustand/vanilla';
import { getErrorMessage } from '@/core/failure';
import type { Clock } from '@/core/time/clock';
import { createSingleFlight } from '@/ui/press/single-flight';
import { type ChatViewerRole, isContextOnly, type RoomChatMessage, upsertMessage } from './messages';
import {
  CHAT_NOT_CONNECTED,
  type ChatCallbacks,
  type ChatImage,
  type RealtimeCallChatService,
  type TranslationRequest,
} from './RealtimeCallChatService';

interface CallChatState {
  connectionState: 'idle' | 'connecting' | 'connected' | 'error';
  messages: RoomChatMessage[];
  /**
   * Stays while connecting and is cleared on connected, so the reason remains readable between
   * retries.
   */
  chatErrorMessage: string | null;
  sendErrorMessage: string | null;
  isSendingMessage: boolean;
  /** A typed one: a chart that is being handed over holds nobody up. */
  isSendingText: boolean;
  isSendingImage: boolean;
}

interface CallChatDependencies {
  service: RealtimeCallChatService;
  clock: Clock;
  /** Gates sending and polling, not the connection. */
  isEnabled(): boolean;
  /** Tells that another device has taken the user's login. Gives back its own end. */
  onKicked(listener: () => void): () => void;
}

const POLL_EVERY_MS = 5000;
/**
 * Six delays after the first attempt allow seven in all. If each attempt fails at once, the
 * retries come 1, 3, 7, 15, 23 and 31 seconds after the first failure.
 */
const RETRY_DELAYS_MS = [1000, 2000, 4000, 8000, 8000, 8000];

const IDLE: CallChatState = {
  connectionState: 'idle',
  messages: [],
  chatErrorMessage: null,
  sendErrorMessage: null,
  isSendingMessage: false,
  isSendingText: false,
  isSendingImage: false,
};

/** The messages of a call's chat, with its retries and its poll. */
export function createCallChat({ service, clock, isEnabled, onKicked }: CallChatDependencies) {
  const store = createStore<CallChatState>(() => IDLE);
  const { getState, setState } = store;
  const imageSend = createSingleFlight((isSendingImage) => setState({ isSendingImage }));
  // Its identity is the token: after an await, visit === own tells whether the same visit is still
  // open. An end clears it without looking whose it is, so the caller ends one visit before
  // opening the next.
  let visit: { viewerRole: ChatViewerRole; sending: Set<'message' | 'seed'>; retry(): void } | null = null;

  function merge(message: RoomChatMessage, list = getState().messages) {
    if (visit) setState({ messages: upsertMessage(list, message, visit.viewerRole) });
  }

  /** Gives back its own end. */
  function open(sessionId: string, viewerRole: ChatViewerRole): () => void {
    let failures = 0;
    let cancelRetry = () => {};
    let isKicked = false;

    // Past the last delay the lookup gives undefined, and the state stays at error until retry is
    // called. A first connection passes connect as again, because the service drops its scope when
    // connect fails, and a reconnect would then do nothing.
    function fail(error: unknown, again: () => unknown) {
      setState({ connectionState: 'error', chatErrorMessage: getErrorMessage(error) });
      const delay = RETRY_DELAYS_MS[failures++];
      if (delay) cancelRetry = clock.at(clock.now() + delay, again);
    }

    const callbacks: ChatCallbacks = {
      onConnectionStateChange(connectionState) {
        if (connectionState === 'connected') failures = 0;
        setState({ connectionState, ...(connectionState === 'connected' && { chatErrorMessage: null }) });
      },
      // A failed reconnect comes back through onError, which plans the next try, so the rejection
      // itself is dropped.
      onError: (error) => fail(error, () => service.reconnect().catch(() => {})),
      onMessage: (message) => merge(message),
    };

    async function connect() {
      callbacks.onConnectionStateChange('connecting');
      try {
        await service.connect(sessionId, callbacks);
        // A kick disconnects the service, and a connect under way then resolves without an error.
        // Without isKicked the state would turn to connected.
        if (visit === own && !isKicked) callbacks.onConnectionStateChange('connected');
      } catch (error) {
        if (visit === own) fail(error, connect);
      }
    }

    const own: typeof visit = {
      viewerRole,
      sending: new Set(),
      // Cancels the waiting attempt first, so that it does not run beside this one, and starts the
      // count of failures afresh.
      retry() {
        if (getState().connectionState !== 'error') return;
        cancelRetry();
        failures = 0;
        isKicked = false;
        void connect();
      },
    };
    visit = own;
    void connect();
    const stopPolling = clock.every(POLL_EVERY_MS, () => {
      if (isEnabled() && getState().connectionState === 'connected')
        service.syncLatestMessages().catch(() => {});
    });
    // Two devices that both reconnected would throw each other out for ever.
    const stopWatching = onKicked(() => {
      isKicked = true;
      cancelRetry();
      service.disconnect();
      setState({ connectionState: 'error', chatErrorMessage: 'Unable to reconnect the room chat.' });
    });

    return () => {
      // Cleared first, so that answers still to come find their visit over and leave the reset
      // store alone.
      visit = null;
      cancelRetry();
      stopPolling();
      stopWatching();
      imageSend.forget();
      service.disconnect();
      setState(IDLE);
    };
  }

  // Also sets or clears sendErrorMessage, so it belongs only where a send is really being tried.
  function maySend() {
    const isReady = isEnabled() && getState().connectionState === 'connected';
    setState({ sendErrorMessage: isReady ? null : CHAT_NOT_CONNECTED });
    return isReady;
  }

  // A chart and a typed text are separate kinds: one of each may be under way, but a second of the
  // same kind is refused. A failed send resolves to false instead of rejecting.
  async function sendMessage(typed: string, context?: MasterChatMessageContext): Promise<boolean> {
    const own = visit;
    const text = typed.trim();
    const kind = isContextOnly({ text, context }) ? 'seed' : 'message';
    if (!text || !maySend() || !own || own.sending.has(kind)) return false;

    // Later found by identity, so a merge must keep this very object in the list while it is
    // sending. For a user's bare chart upsertMessage gives an empty list, and no row appears.
    const pending: RoomChatMessage = {
      id: `pending-${clock.now()}-${Math.random().toString(36).slice(2, 8)}`,
      attributes: {},
      context,
      isLocal: true,
      senderUserId: '',
      sentAt: new Date(clock.now()).toISOString(),
      status: 'sending',
      text,
      type: 'text',
    };
    const showSending = () =>
      setState({ isSendingMessage: own.sending.size > 0, isSendingText: own.sending.has('message') });
    own.sending.add(kind);
    showSending();
    // Last, whatever the device's clock says.
    setState({ messages: [...getState().messages, ...upsertMessage([], pending, own.viewerRole)] });
    try {
      const sent = await service.sendMessage(text, context);
      if (visit !== own) return false;
      // If the echo came first, the pending row is already gone and the filter removes nothing;
      // the answer then lands on the row with its id.
      merge(
        { ...sent, status: 'sent' },
        getState().messages.filter((each) => each !== pending),
      );
      return true;
    } catch (error) {
      if (visit !== own) return false;
      // Where an echo has already replaced the pending row, no row matches, and the message stays
      // sent.
      setState({
        sendErrorMessage: getErrorMessage(error),
        messages: getState().messages.map((each) =>
          each === pending ? { ...each, status: 'failed' } : each,
        ),
      });
      return false;
    } finally {
      // The set belongs to the visit and is tidied in any case, but the store may by now show
      // another visit.
      own.sending.delete(kind);
      if (visit === own) showSending();
    }
  }

  // An image gets no pending row; isSendingImage alone shows that it is under way.
  async function sendImage(image: ChatImage): Promise<boolean> {
    const own = visit;
    if (!maySend()) return false;
    return imageSend.run(async () => {
      try {
        const sent = await service.sendImage(image);
        if (visit === own) merge({ ...sent, status: 'sent' });
        return visit === own;
      } catch (error) {
        if (visit === own) setState({ sendErrorMessage: getErrorMessage(error) });
        return false;
      }
    });
  }

  return {
    store,
    open,
    retry: () => visit?.retry(),
    sendMessage,
    sendImage,
    translateMessage: (request: TranslationRequest) => service.translateMessage(request),
  };
}
