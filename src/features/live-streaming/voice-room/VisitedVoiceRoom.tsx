/*
 * Connects an admitted viewer's room to the voice room page: the visit hook gets the live's id and
 * the failure callback, and the phase it returns goes to the page along with callbacks that exit
 * or enter the visit again.
 */
import type { BusinessLiveContext } from '../stay/business-live-context';
import type { AdmittedRoom } from '../viewer/create-admission';
import { VoiceRoomPage } from './VoiceRoomPage';
import { useVoiceVisit } from './visit/use-voice-visit';

interface VisitedVoiceRoomProps {
  context: BusinessLiveContext;
  room: AdmittedRoom;
  onJoinFailed: () => void;
}

export function VisitedVoiceRoom({ context, room, onJoinFailed }: VisitedVoiceRoomProps) {
  const { liveID, voiceConfig, feed } = room;
  const { visit, phase } = useVoiceVisit({ context, liveID, onJoinFailed });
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
