import type { callNativeAPI } from '@/features/live-kit/calls/call-native-api';
import type { LiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import type { tell, VoiceTextKey } from '../tell';

const ANSWER_WITHIN_MS = 15_000;

export interface CommandPorts {
  /** The room in the SDK. */
  liveID: string;
  call: typeof callNativeAPI;
  getSession(): LiveSessionSnapshot;
  tell: typeof tell;
}

/** What one person asks of the SDK about a room's seats, one thing at a time. */
export function createCommands(
  { liveID, call, getSession, tell }: CommandPorts,
  onBusy: (isBusy: boolean) => void,
) {
  const { userID } = getSession();
  /** Replaced whenever what runs no longer counts. */
  let turn: object | null = null;
  let isBusy = false;

  function isHere() {
    const session = getSession();
    return turn !== null && session.liveID === liveID && session.userID === userID;
  }

  function setBusy(next: boolean) {
    isBusy = next;
    onBusy(next);
  }

  function begin(next: object | null) {
    turn = next;
    if (isBusy) setBusy(false);
  }

  /** Tells later whether what begins now still counts. */
  function watch() {
    const own = turn;
    return () => turn === own && isHere();
  }

  return {
    isHere,
    watch,
    interrupt: () => begin({}),

    /** Gives back its own end. */
    open() {
      begin({});
      return () => begin(null);
    },

    /** Whether the SDK has done it. */
    async ask(api: string, params?: object): Promise<boolean> {
      return (await call(api, { liveID, ...params }, { timeout: ANSWER_WITHIN_MS })).success;
    },

    /** The work answers whether it succeeded. What comes while other work runs is dropped. */
    async run(
      work: (isCurrent: () => boolean) => Promise<boolean>,
      failure: VoiceTextKey = 'seatActionFailed',
    ): Promise<boolean> {
      const isCurrent = watch();
      if (isBusy || !isCurrent()) return false;
      setBusy(true);
      const isDone = await work(isCurrent);
      if (!isCurrent()) return false;
      setBusy(false);
      if (!isDone) tell(failure);
      return isDone;
    },
  };
}
