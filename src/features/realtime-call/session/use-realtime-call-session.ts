/*
 * Ties one call session to the life of a React component. The session is built with the app's real
 * services, started in an effect and closed in its cleanup, while its store feeds the component's
 * renders. What the hook returns is the session's state spread out, together with the actions that
 * the screen may call.
 */
import { mapLocaleToRealtimeCallCaptionLanguage } from '@orlavo/shared-types/realtime-call';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { subscribeAppActivity } from '@/platform/app-state';
import { captureAuthGeneration } from '@/services/auth';
import { useLocaleStore } from '@/store/locale.store';
import { resetRealtimeCallComposerState } from '../chart-choice/composer.store';
import { hangUps } from '../hang-up/hang-ups';
import { invalidateMasterAvailabilityQueries, refreshAfterSettlement } from '../hang-up/refresh-after-call';
import { consumeRealtimeCallRoomJoinPayload } from '../invitations/invitation-updates';
import {
  ensureRealtimeCallMicrophonePermission,
  readMicrophoneFailure,
} from '../media/realtime-call-permission';
import { TencentRtcService } from '../media/TencentRtcService';
import * as telemetry from '../reporting/realtime-call-analytics.service';
import { logRealtimeCallInvitationDebug } from '../reporting/realtime-call-invitation-debug';
import { tellHowItEnded } from '../room/tell-how-it-ended';
import { useRoomExit } from '../room/use-room-exit';
import * as service from '../server/realtime-call.service';
import { CallSession } from './CallSession';
import type { CallDependencies, CallRoute } from './dependencies';

function createSession(route: CallRoute, exit: CallDependencies['onEnded']) {
  // Taken once, so the session keeps the user it began with even if the sign-in changes during the
  // call.
  const signIn = captureAuthGeneration();
  return new CallSession(route, {
    userId: signIn.ownerUserId ?? '',
    clock: systemClock,
    service,
    hangUps,
    telemetry,
    media: new TencentRtcService(),
    // Reads the locale at each request, so a later join follows a language changed since the
    // session was made.
    getCaptionLanguage: () => mapLocaleToRealtimeCallCaptionLanguage(useLocaleStore.getState().locale),
    consumeJoinPayload: consumeRealtimeCallRoomJoinPayload,
    ensureMicrophone: ensureRealtimeCallMicrophonePermission,
    readMicrophoneFailure,
    onSettled: refreshAfterSettlement,
    // The composer is reset and the availability queries are invalidated before the exit is called
    // with the summary.
    onEnded(summary) {
      invalidateMasterAvailabilityQueries();
      resetRealtimeCallComposerState();
      exit(summary);
    },
    // Says nothing once the sign-in that began the call is no longer current.
    tellHowItEnded: (end) => signIn.isCurrent() && tellHowItEnded(end),
    logRoomDebugEvent: logRealtimeCallInvitationDebug,
  });
}

/**
 * Runs the call while its holder is mounted; another route or user needs another holder. The captions change
 * with every word, so they come as a store, for their card alone to follow.
 */
export function useRealtimeCallSession({ action, sessionId }: CallRoute) {
  const exit = useRoomExit();
  const [session, setSession] = useState(() => createSession({ action, sessionId }, exit));

  useEffect(() => {
    // Strict mode mounts twice, and a session runs once.
    if (session.isClosed) return setSession(createSession({ action, sessionId }, exit));
    session.start();
    // The microphone may have been allowed in the system settings meanwhile, so coming back
    // retries that failure and no other.
    const unsubscribe = subscribeAppActivity((activity) => {
      if (activity === 'active' && session.store.getState().failure === 'microphone') session.retry();
    });
    // Unsubscribing comes first, so that a return to the app can't retry a session that is closed.
    return () => {
      unsubscribe();
      session.close();
      resetRealtimeCallComposerState();
    };
  }, [session, action, sessionId, exit]);

  // Taken off the session without their object, so these have to work without `this`, as arrow
  // function fields do.
  const {
    retry,
    toggleMute,
    toggleSpeaker,
    setCaptionEnabled,
    applyNewcomerContinuation,
    endSessionLocally,
  } = session;
  return {
    ...useStore(session.store),
    captions: session.captions.store,
    retry,
    toggleMute,
    toggleSpeaker,
    setCaptionEnabled,
    applyNewcomerContinuation,
    endSessionLocally,
  };
}

export type RealtimeCall = ReturnType<typeof useRealtimeCallSession>;
