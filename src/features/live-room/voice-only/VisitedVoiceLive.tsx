/*
 * Shows a voice live to somebody who visits it. The visit hook supplies the phase and the steps to
 * enter and leave, and the page's retry and leave buttons call these. The room id, voice
 * configuration and feed come from the admission.
 */
import { useEffect } from 'react';
import { appI18n } from '@/i18n';
import { hasCallSdk } from '@/platform/media/permissions';
import { showInfoToast } from '@/store/toast.store';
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

/**
 * A failed exit leaves the visitor in the room, so it is told as a notice, while the others are
 * said as a goodbye. Being outside the component, it stays the same function across renders.
 */
const say = (notice: VisitNotice) => (notice === 'exitFailed' ? tell(notice) : sayGoodbye(notice));

export function VisitedVoiceLive({ context, room, onJoinFailed }: VisitedVoiceLiveProps) {
  const { liveID, voiceConfig, feed } = room;
  const { visit, phase } = useRoomVisit({ context, liveID, tell: say, onJoinFailed });
  // A room with a picture says so in its place.
  useEffect(() => {
    if (!hasCallSdk()) showInfoToast(appI18n.t('party:media.unavailable'));
  }, []);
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
