import type { RealtimeCallConsultation } from '@orlavo/shared-types/realtime-call';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { newcomerConsultationQueryKeys } from '../server/keys';
import { trackNewcomerConsultation } from '../telemetry/analytics';

/** For as long as a free call's room is open. When it closes, the pages behind it learn what became of the benefit. */
export function useNewcomerCallProgress(sessionId: string, phase: RealtimeCallConsultation['phase']) {
  const client = useQueryClient();

  useEffect(() => {
    if (phase === 'free_active') void trackNewcomerConsultation('free_call_connect', { sessionId });
    if (phase === 'continuation_decision') void trackNewcomerConsultation('decision_view', { sessionId });
  }, [sessionId, phase]);

  useEffect(
    () => () => {
      void trackNewcomerConsultation('call_end', { sessionId });
      void client.invalidateQueries({ queryKey: newcomerConsultationQueryKeys.all });
    },
    [client, sessionId],
  );
}
