import type { ChatAgent, ChatDialogueConversation, ChatRoleId } from '@orlavo/shared-types/chat';
import { createStore } from 'zustand/vanilla';
import { createSingleFlight } from '@/ui/press/single-flight';
import type { AiTalkLaunch } from './talk-launch';

interface TalkLauncherSetup {
  /** The page only opens a conversation, and has no Start button to fall back on. */
  isDirect: boolean;
  newId: () => string;
  getUserId: () => string | undefined;
  getAgents: () => readonly ChatAgent[] | undefined;
  createConversation: (conversationId: string, roleId: ChatRoleId) => Promise<ChatDialogueConversation>;
  selectRole: (roleId: ChatRoleId) => void;
  enter: (conversation: ChatDialogueConversation, launch?: AiTalkLaunch) => void;
}

interface LauncherView {
  isStarting: boolean;
  /** The name of its text. */
  error: 'dialogue.agentUnavailable' | 'errors.generic' | null;
}

// Asked for again, it keeps its id: the server may have created it although the answer got lost.
interface PendingCreation {
  owner: string;
  conversationId: string;
  roleId: ChatRoleId;
  launch?: AiTalkLaunch;
}

export type TalkLauncher = ReturnType<typeof createTalkLauncher>;

/** Begins conversations, one at a time, and only for somebody who still waits for them. */
export function createTalkLauncher(setup: TalkLauncherSetup) {
  const view = createStore<LauncherView>(() => ({ isStarting: false, error: null }));
  const flight = createSingleFlight((isStarting) => view.setState({ isStarting }));
  let isFocused = false;
  // Whoever leaves or turns to another character no longer waits for what was begun before.
  let generation = 0;
  let pending: PendingCreation | null = null;
  let failedLaunch: AiTalkLaunch | undefined;

  const getOwnPending = () => (pending?.owner === setup.getUserId() ? pending : null);

  function forget() {
    pending = null;
    failedLaunch = undefined;
    view.setState({ error: null });
  }

  function prepare(owner: string, roleId: ChatRoleId, launch?: AiTalkLaunch): PendingCreation {
    const isSame = pending?.owner === owner && pending.roleId === roleId && pending.launch === launch;
    if (!pending || !isSame) pending = { owner, roleId, launch, conversationId: setup.newId() };
    return pending;
  }

  async function create(roleId: ChatRoleId, launch?: AiTalkLaunch): Promise<void> {
    const owner = setup.getUserId();
    if (!owner) return;
    const agent = setup.getAgents()?.find((one) => one.roleId === roleId);
    if (agent?.availability !== 'available') {
      view.setState({ error: 'dialogue.agentUnavailable' });
      return;
    }
    const startedIn = generation;
    const isAwaited = () => isFocused && generation === startedIn && setup.getUserId() === owner;
    view.setState({ error: null });
    const { conversationId } = prepare(owner, roleId, launch);

    const conversation = await setup.createConversation(conversationId, roleId).catch(() => null);
    if (!isAwaited()) return;
    if (!conversation) {
      failedLaunch = launch;
      if (launch) setup.selectRole(launch.roleId);
      view.setState({ error: 'errors.generic' });
      return;
    }
    forget();
    if (setup.isDirect) leave();
    setup.enter(conversation, launch);
  }

  async function start(roleId: ChatRoleId, launch?: AiTalkLaunch): Promise<void> {
    await flight.run(() => create(roleId, launch));
    offerToGoOn();
  }

  // Somebody left while a conversation was being created and came back: without a word they would wait for ever.
  function offerToGoOn() {
    const { isStarting, error } = view.getState();
    const lost = getOwnPending();
    if (!setup.isDirect || !isFocused || !lost || isStarting || error) return;
    failedLaunch = lost.launch;
    view.setState({ error: 'errors.generic' });
  }

  function leave() {
    isFocused = false;
    generation += 1;
  }

  return {
    view,
    start,
    leave,
    hasPendingCreation: () => pending !== null,
    /** Starts with the given character, or does again what has failed. */
    startOrRetry(roleId: ChatRoleId): Promise<void> {
      const own = getOwnPending();
      const launch = own ? failedLaunch : undefined;
      return start(launch?.roleId ?? (setup.isDirect && own ? own.roleId : roleId), launch);
    },
    arrive() {
      isFocused = true;
      if (pending && !getOwnPending()) forget();
      offerToGoOn();
    },
    /** Turns to another character, or begins anew. */
    reset() {
      generation += 1;
      forget();
    },
  };
}
