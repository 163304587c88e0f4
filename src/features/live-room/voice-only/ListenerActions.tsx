/*
 * Gives the host a panel for one listener, to mute, remove or block them. The panel shows only
 * while a listener is chosen, and the chosen one also decides whose mute state is read. A removal
 * is passed on under the provider's user id, and without a handler for it the panel receives none.
 */
import { systemClock } from '@/core/time/clock';
import { AudienceActionPanel } from '@/features/live-kit/audience/AudienceActionPanel';
import { callNativeAPI } from '@/features/live-kit/calls/call-native-api';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useViewerMute } from '../hosting/controls/use-viewer-moderation';
import type { LivePageBusiness } from '../hosting/live-page-business';
import type { ManageActions } from '../people/use-live-information-panels';
import { announceMute } from './announce-mute';
import type { HostSeats } from './seats/create-host-seats';

export interface ManagedListener {
  user: LiveUser;
  actions?: ManageActions;
}

interface ListenerActionsProps {
  visible: boolean;
  liveID: string;
  ownerID: string | undefined;
  managed: ManagedListener | null;
  host: HostSeats;
  requestRemoval: LivePageBusiness['onAudienceRemovalRequested'];
  onClose: () => void;
}

/** What the host can do about somebody who listens. */
export function ListenerActions(props: ListenerActionsProps) {
  const { visible, liveID, ownerID, managed, host, requestRemoval, onClose } = props;
  const { isMuted, remember } = useViewerMute(liveID, ownerID, managed?.user.userID);
  return (
    <AudienceActionPanel
      visible={visible && managed !== null}
      liveID={liveID}
      userInfo={managed?.user}
      muted={isMuted}
      additionalAction={managed?.actions?.block}
      onRemoveRequest={requestRemoval && (({ userID: providerUserId }) => requestRemoval({ providerUserId }))}
      onMuteCompleted={async (mute) => {
        // The order matters: the seats are cleared first, then the mute is announced, and only
        // then is it remembered. If an earlier step rejects, the later ones do not run. Lifting a
        // mute skips the seats.
        if (mute.muted) await host.clearMuted(mute.userID);
        await announceMute(mute, { clock: systemClock, call: callNativeAPI });
        remember(mute.userID, mute.muted);
      }}
      onClose={onClose}
    />
  );
}
