/*
 * Wraps a host's room view in the layers shared by voice and video: message visibility outermost,
 * captions inside it, then the given children. Moderation and battle invitations sit beside the
 * captions and wait for both the feed and the binding, while captions and message visibility also
 * accept them undefined.
 */
import type { LiveRoomBinding, LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import type { ReactNode } from 'react';
import { BattleInvitation } from '../../battle/BattleInvitation';
import { HostCaptions } from '../../captions/HostCaptions';
import { HostModeration } from '../../chat/HostModeration';
import { LiveRoomMessageVisibility } from '../../chat/LiveRoomMessageVisibility';
import type { LiveAudienceFeed } from '../../people/audience/use-live-audience-display';

interface HostSurroundingsProps {
  /** The room on the server, once it is known to be live. */
  feed: LiveAudienceFeed | undefined;
  /**
   * May be there before `feed`, as an identity can be known while the server has yet to confirm
   * the room; hence the checks for both below.
   */
  binding: LiveRoomBinding | undefined;
  mediaMode: LiveRoomMediaMode;
  isPresented: boolean;
  isCurrent: () => boolean;
  children: ReactNode;
}

/** What belongs to every kind of room that a host has: its captions, and the moderation of its chat. */
export function HostSurroundings(props: HostSurroundingsProps) {
  const { feed, binding, mediaMode, isPresented, isCurrent, children } = props;
  const liveID = binding?.providerRoomId;
  return (
    <LiveRoomMessageVisibility feed={feed} liveID={liveID} active={isPresented}>
      <HostCaptions feed={feed} liveID={liveID} hostID={binding?.providerUserId} mediaMode={mediaMode}>
        {children}
      </HostCaptions>
      {feed && binding && (
        <HostModeration key={feed.sessionId} room={{ ...feed, binding }} active={isPresented} />
      )}
      {feed && binding && mediaMode === 'video' && (
        <BattleInvitation
          key={[feed.accountId, feed.roomId, feed.sessionId].join(':')}
          session={{ ...feed, ...binding }}
          isCurrent={isCurrent}
          isPresented={isPresented}
        />
      )}
    </LiveRoomMessageVisibility>
  );
}
