/*
 * Shows the moderation panel for one chosen viewer and passes on what the host does there. The
 * viewer comes from the parent, and null hides the panel. A finished mute goes from the panel to
 * announce, which remembers it and tells the room, and the remembered state comes back as the
 * muted flag.
 */
import { AudienceActionPanel } from '@/features/live-kit/audience/AudienceActionPanel';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import type { ManageActions } from '../../people/use-live-information-panels';
import type { LivePageBusiness } from '../live-page-business';
import { useViewerModeration } from './use-viewer-moderation';

export interface ManagedViewer {
  user: LiveUser;
  /** Only the server shows them in the room. */
  isDisplayOnly: boolean;
  block?: ManageActions['block'];
}

interface ViewerActionsProps {
  liveID: string;
  ownerUserID: string | undefined;
  viewer: ManagedViewer | null;
  onRemove: LivePageBusiness['onAudienceRemovalRequested'];
  onClose: () => void;
}

/** What a host can do about a viewer: keep them from writing, remove them, or block them. */
export function ViewerActions({ liveID, ownerUserID, viewer, onRemove, onClose }: ViewerActionsProps) {
  const user = viewer?.user;
  // Runs without a viewer too, since hooks must be called on each render; an undefined id is then
  // looked up as an empty one.
  const { isMuted, announce } = useViewerModeration(liveID, ownerUserID, user?.userID);
  return (
    <AudienceActionPanel
      visible={viewer !== null}
      liveID={liveID}
      userInfo={user}
      removalMode={viewer?.isDisplayOnly ? 'display' : 'sdk'}
      muted={isMuted}
      additionalAction={viewer?.block}
      onRemoveRequest={onRemove && (({ userID }) => onRemove({ providerUserId: userID }))}
      onMuteCompleted={({ userID, muted }) => announce(user?.userID === userID ? user : { userID }, muted)}
      onClose={onClose}
    />
  );
}
