import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import type { LiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import type { LiveTextKey } from '@/i18n';
import type { KitCall } from './create-guest-devices';
import { isTakenBack, readInviter } from './read-invitation';

const INVITATION_MS = 30_000;
const ANSWER_WITHIN_MS = 15_000;

interface Invitation {
  hostID: string;
  /** After "pending", the viewer's answer is on its way. */
  step: 'pending' | 'permission' | 'answering';
}

export interface HostInvitationPorts {
  clock: Clock;
  liveID: string;
  call: KitCall;
  getSession(): LiveSessionSnapshot;
  tell(text: LiveTextKey): void;
}

interface InvitedViewer {
  isHere(): boolean;
  /** Neither sits beside the host nor asks for it. */
  isFree(): boolean;
  /** Whether they can sit down, and let themselves be seen. */
  prepare(isWanted: () => boolean): Promise<boolean>;
  onAccepted(): void;
  /** The room may count them as accepted all the same. */
  onAcceptFailed(): void;
}

/** The host asks a viewer to a seat, and the viewer answers. */
export function createHostInvitation(
  { clock, liveID, call, getSession, tell }: HostInvitationPorts,
  viewer: InvitedViewer,
) {
  const { isHere } = viewer;
  const store = createStore<{ invitation: Invitation | null }>(() => ({ invitation: null }));
  const { getState, setState } = store;
  let disarm = () => {};

  function drop() {
    disarm();
    setState({ invitation: null });
  }

  /** Gives back whether the viewer's answer still counts. */
  function go(invitation: Invitation) {
    setState({ invitation });
    return () => getState().invitation === invitation && isHere();
  }

  return {
    store,
    drop,

    onHostInvitationReceived(event: unknown) {
      if (!isHere() || !viewer.isFree() || getState().invitation) return;
      const hostID = readInviter(event, getSession());
      if (!hostID) return;
      disarm = clock.at(clock.now() + INVITATION_MS, drop);
      go({ hostID, step: 'pending' });
    },

    onHostInvitationCancelled(event: unknown) {
      const { invitation } = getState();
      if (!isHere() || !invitation || invitation.step === 'answering') return;
      if (isTakenBack(event, liveID, invitation.hostID)) drop();
    },

    async answerInvitation(accept: boolean) {
      const { invitation } = getState();
      if (invitation?.step !== 'pending' || !isHere()) return;
      if (accept) {
        const isWanted = go({ ...invitation, step: 'permission' });
        const isPrepared = await viewer.prepare(isWanted);
        if (!isWanted()) return;
        // The viewer can still say no.
        if (!isPrepared) return void go(invitation);
      }
      disarm();
      const isWanted = go({ ...invitation, step: 'answering' });
      const api = accept ? 'acceptInvitation' : 'rejectInvitation';
      const params = { liveID, inviterID: invitation.hostID };
      const { success } = await call(api, params, { timeout: ANSWER_WITHIN_MS });
      if (!isWanted()) return;
      drop();
      if (success && accept) viewer.onAccepted();
      else if (!success) {
        if (accept) viewer.onAcceptFailed();
        tell('toast.operationFailed');
      }
    },
  };
}
