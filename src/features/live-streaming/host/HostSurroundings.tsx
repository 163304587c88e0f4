import type { LiveRoomBinding, LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import type { ReactNode } from 'react';
import type { LiveAudienceFeed } from '../audience/use-live-audience-display';
import { HostCaptions } from '../captions/HostCaptions';
import { LiveRoomMessageVisibility } from '../chat/LiveRoomMessageVisibility';
import { HostModeration } from '../moderation/HostModeration';

interface HostSurroundingsProps {
  /** The room on the server, once it is known to be live. */
  feed: LiveAudienceFeed | undefined;
  binding: LiveRoomBinding | undefined;
  mediaMode: LiveRoomMediaMode;
  isPresented: boolean;
  children: ReactNode;
}

/** What belongs to every kind of room that a host has: its captions, and the moderation of its chat. */
export function HostSurroundings({ feed, binding, mediaMode, isPresented, children }: HostSurroundingsProps) {
  const liveID = binding?.providerRoomId;
  return (
    <LiveRoomMessageVisibility feed={feed} liveID={liveID} active={isPresented}>
      <HostCaptions feed={feed} liveID={liveID} hostID={binding?.providerUserId} mediaMode={mediaMode}>
        {children}
      </HostCaptions>
      {feed && binding && (
        <HostModeration key={feed.sessionId} room={{ ...feed, binding }} active={isPresented} />
      )}
    </LiveRoomMessageVisibility>
  );
}
