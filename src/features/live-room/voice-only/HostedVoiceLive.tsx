/*
 * Shows the host's own voice live by translating the hosting phase into what the shared voice room
 * page understands. The room id and voice configuration come from the identity within the phase,
 * and ending or retrying goes straight back to the caller.
 */
import { type HostingPhase, identityOf } from '../hosting/hosting-phase';
import type { LivePageBusiness } from '../hosting/live-page-business';
import type { LiveAudienceFeed } from '../people/audience/use-live-audience-display';
import type { BusinessLiveContext } from '../stay/business-live-context';
import type { VisitPhase } from '../viewer/visit/create-room-visit';
import { VoiceRoomPage } from './VoiceRoomPage';

interface HostedVoiceLiveProps {
  context: BusinessLiveContext;
  phase: HostingPhase;
  business: LivePageBusiness;
  feed: LiveAudienceFeed | undefined;
  onEnd: () => void;
  onRetry: () => void;
}

/**
 * Any phase not listed here is shown as 'joining'.
 */
const PHASES: Partial<Record<HostingPhase['name'], VisitPhase>> = {
  shutOut: 'failed',
  live: 'active',
  ending: 'exiting',
  ended: 'ended',
};

export function HostedVoiceLive({ context, phase, business, feed, onEnd, onRetry }: HostedVoiceLiveProps) {
  // While the phase has no identity, the page gets an empty liveID and no voice configuration.
  const identity = identityOf(phase);
  return (
    <VoiceRoomPage
      context={context}
      role="host"
      phase={PHASES[phase.name] ?? 'joining'}
      liveID={identity?.binding.providerRoomId ?? ''}
      voiceConfig={identity?.voiceConfig}
      feed={feed}
      business={business}
      onLeave={() => onEnd()}
      onRetry={onRetry}
    />
  );
}
