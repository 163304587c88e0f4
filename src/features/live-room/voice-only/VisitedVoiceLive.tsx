import type { BusinessLiveContext } from '../stay/business-live-context';
import type { AdmittedRoom } from '../viewer/create-admission';
import type { VisitNotice } from '../viewer/visit/create-room-visit';
import { useRoomVisit } from '../viewer/visit/use-room-visit';
import { sayGoodbye, tell } from './tell';
import { VoiceRoomPage } from './VoiceRoomPage';

interface VisitedVoiceLiveProps {
  context: BusinessLiveContext;
  room: AdmittedRoom;
  onJoinFailed: () => void;
}

const say = (notice: VisitNotice) => (notice === 'exitFailed' ? tell(notice) : sayGoodbye(notice));

export function VisitedVoiceLive({ context, room, onJoinFailed }: VisitedVoiceLiveProps) {
  const { liveID, voiceConfig, feed } = room;
  const { visit, phase } = useRoomVisit({ context, liveID, tell: say, onJoinFailed });
  return (
    <VoiceRoomPage
      context={context}
      role="audience"
      phase={phase}
      liveID={liveID}
      voiceConfig={voiceConfig}
      feed={feed}
      onLeave={() => void visit.exit()}
      onRetry={() => void visit.enter()}
    />
  );
}
