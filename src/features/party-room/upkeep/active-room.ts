/*
 * Starts the room upkeep with the app's real services. The first argument holds what the upkeep
 * may ask and do, so the upkeep itself needs no store, router or translation. The second lets it
 * follow the auth, takeover and media stores. The caller supplies whether the room is in view and
 * gets back the function that stops it all.
 */
import { router } from 'expo-router';
import { isAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { useMessagingTakeover } from '@/features/chat-client/public/takeover';
import { isRealtimeCallBusy } from '@/features/realtime-call/public/busy';
import { appI18n } from '@/i18n';
import { subscribeAppActivity } from '@/platform/app-state';
import { hasVoiceRoomForegroundService } from '@/platform/foreground-service/voice-room';
import { startLiveVisit } from '@/services/behavior/live-visit';
import { useAuthStore } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { chatMute } from '../chat/chat-mute';
import { voiceRoomChatService } from '../chat/voice-room-chat';
import { PARTY_TAB } from '../entry/leave-room-screen';
import { startLiveRoomCaptions } from '../media/captions/room-captions';
import { selectRoomRtcDriver } from '../media/drivers';
import { findVoiceRoomBackgroundMusicTrack } from '../media/music/tracks';
import { useVideoRoomMediaStore } from '../media/video-room-media.store';
import * as rooms from '../server/rooms';
import {
  getVoiceRoomRealtimeUrl,
  sendVoiceRoomLeave,
  voiceRoomRealtimeService,
} from '../server/socket/voice-room-realtime';
import { startRoomUpkeep } from './start-room-upkeep';

/** Runs the app's one party room until it is stopped. */
export const startActiveRoomUpkeep = (isRoomInView: () => boolean): (() => void) =>
  startRoomUpkeep(
    {
      clock: systemClock,
      // Hands on only the user's id and token, read from the store at each call. Without a session
      // the store's empty value is passed through.
      getSession() {
        const { authSession } = useAuthStore.getState();
        return authSession && { userId: authSession.user.id, accessToken: authSession.accessToken };
      },
      activity: { isActive: isAppActive, subscribe: subscribeAppActivity },
      selectDriver: selectRoomRtcDriver,
      videoMedia: useVideoRoomMediaStore,
      rooms,
      chat: voiceRoomChatService,
      chatMute,
      getTakeover: useMessagingTakeover.getState,
      realtime: voiceRoomRealtimeService,
      sendLeave: sendVoiceRoomLeave,
      getRealtimeUrl: getVoiceRoomRealtimeUrl,
      hasHeartbeatService: hasVoiceRoomForegroundService,
      startCaptions: startLiveRoomCaptions,
      startVisit: startLiveVisit,
      // Undefined for a track that isn't found, which the background music takes as a reason to
      // stop playing.
      getMusicUrl: (trackId) => findVoiceRoomBackgroundMusicTrack(trackId)?.url,
      isInCall: isRealtimeCallBusy,
      isRoomInView,
      // Goes back to the party tab and drops the screens above it, where a push would add another
      // one on top.
      openPartyTab: () => router.dismissTo(PARTY_TAB),
      // The upkeep passes a bare key, which is looked up in the party texts, so the words follow
      // the app's language.
      tell: (text) => showInfoToast(appI18n.t(`party:${text}`)),
    },
    (listener) => {
      // The three stores share one listener. It is a signal that something changed, and the upkeep
      // is expected to read the values through the services above.
      const ends = [useAuthStore, useMessagingTakeover, useVideoRoomMediaStore].map((store) =>
        store.subscribe(listener),
      );
      // Ends all three subscriptions. One left out would go on calling a listener whose upkeep has
      // stopped.
      return () => {
        for (const end of ends) end();
      };
    },
  );
