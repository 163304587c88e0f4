import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import { createStore } from 'zustand/vanilla';
import { whileAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { newUuid } from '@/platform/ids';
import { isTerminalConsultation } from './consultation-state';
import { createVisit, toErrorMessage, type Visit } from './create-visit';
import { type MasterChatParticipant, resolveRoomParticipant } from './participant';
import {
  MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR,
  MASTER_CHAT_ROOM_UNAVAILABLE_ERROR,
  type MessageIds,
  OPENING,
  type RoomDependencies,
  type RoomError,
} from './room-state';

const POLL_MS = 5000;
const POLL_WHEN_ENDED_MS = 15_000;

const refusalOf = ({ kind }: MasterChatParticipant): RoomError =>
  kind === 'customer' ? MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR : MASTER_CHAT_ROOM_UNAVAILABLE_ERROR;

/** One consultation's room. It decides who may be in it; what happens inside belongs to the current visit. */
export function createRoom(sessionId: string, deps: RoomDependencies) {
  const store = createStore(() => OPENING);
  const unanswered = new Set<string>();
  let generation = 0;
  let visit: Visit | null = null;
  let shownTo: string | undefined;

  const fail = (errorMessage: RoomError) =>
    store.setState({ errorMessage, connectionState: 'error', isLoading: false });

  function leave() {
    generation++;
    visit?.leave();
    visit = null;
  }

  function close() {
    if (deps.getViewer().userId !== shownTo) visit?.releaseCustomerRuntime();
    leave();
  }

  /** The same user keeps what they were reading: a new token opens the room again on each return to the app. */
  function reset(appUserId: string | undefined) {
    const { session, counterpart, consultationState, messages } = store.getState();
    const settled = messages.filter(({ status }) => status !== 'sending');
    const kept = appUserId === shownTo && { session, counterpart, consultationState, messages: settled };
    store.setState({ ...OPENING, ...kept });
    shownTo = appUserId;
  }

  async function open() {
    close();
    const opening = generation;
    const appUserId = deps.getViewer().userId;
    const accessToken = deps.getAccessToken();
    reset(appUserId);
    if (!appUserId || !accessToken || !sessionId) return fail(MASTER_CHAT_ROOM_UNAVAILABLE_ERROR);
    const isCurrent = () =>
      generation === opening &&
      deps.getViewer().userId === appUserId &&
      deps.getAccessToken() === accessToken;

    try {
      const { session, counterpart } = await deps.getSession(sessionId);
      // On a device that has just signed in, the profile may only be missing because it hasn't come yet.
      if (session.customerUserId === appUserId && !deps.getViewer().hasPersonalProfile)
        await deps.loadProfiles();
      if (!isCurrent()) return;
      const participant = resolveRoomParticipant(session, deps.getViewer());
      const { kind, isQualified } = participant;
      if (kind === 'pending-master') return store.setState({ session, counterpart, isLoading: false });
      if (!isQualified) {
        store.setState(OPENING);
        return fail(refusalOf(participant));
      }
      visit = createVisit({ appUserId, accessToken, session, kind, unanswered, store, deps });
      store.setState({ session, counterpart });
    } catch (error) {
      if (isCurrent()) fail(toErrorMessage(error));
      return;
    }
    await visit.enter();
  }

  /** To be called when something about the viewer has changed. */
  function reviewAccess() {
    const { session } = store.getState();
    if (!session) return;
    const participant = resolveRoomParticipant(session, deps.getViewer());
    if (participant.kind === 'pending-master') return;
    if (participant.isQualified) {
      if (participant.kind === 'master' && !visit) void open();
      return;
    }
    visit?.releaseCustomerRuntime();
    leave();
    store.setState({
      messages: OPENING.messages,
      consultationState: null,
      isCounterpartTyping: false,
      isEndingConsultation: false,
    });
    fail(refusalOf(participant));
  }

  const syncConsultationState = async (ids?: MessageIds) => (await visit?.sync(ids)) ?? null;

  /** Asks for the order's state now and then, while the app is in the foreground. Gives back its own end. */
  const poll = () =>
    whileAppActive(() => {
      const stop = new AbortController();
      const repeat = async () => {
        while (!stop.signal.aborted) {
          await syncConsultationState().catch(() => {});
          const hasEnded = isTerminalConsultation(store.getState().consultationState);
          await systemClock.wait(hasEnded ? POLL_WHEN_ENDED_MS : POLL_MS, stop.signal);
        }
      };
      repeat().catch(() => {});
      return () => stop.abort();
    });

  return {
    store,
    open,
    close,
    reviewAccess,
    poll,
    syncConsultationState,
    /** True when the message went out. If not, it may still turn up among the messages, under the same id. */
    sendMessage: async (text: string, context?: MasterChatMessageContext, clientMessageId = newUuid()) =>
      (await visit?.send(text, clientMessageId, context)) ?? false,
    sendTypingSignal: () => visit?.signalTyping(),
    /** Null when nothing was done. */
    endConsultation: async () => (await visit?.end()) ?? null,
  };
}
