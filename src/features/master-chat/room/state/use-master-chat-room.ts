/*
 * Ties one chat room to React: it builds the room for a session id, opens and closes it with the
 * login, and returns the room's state together with its actions. The room is made once per session
 * id and reads the viewer through a function, so a new render does not rebuild it. Effects drive
 * it from outside: one opens it, one has it review access when the viewer or session changes, and
 * one polls while the screen has focus and the connection stands.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useStore } from 'zustand';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { connectPaidMasterChatSession } from '@/features/chat-client/public/client';
import { getPaidMasterChatPeer } from '@/features/chat-client/public/conversation-key';
import {
  clearMasterChatRuntimeForUser,
  markMasterChatConversationAsRead,
} from '@/features/chat-client/public/runtime';
import { getMasterChatSession } from '@/features/chat-client/public/sessions';
import { useMessagingTakeover } from '@/features/chat-client/public/takeover';
import { useCurrentMaster } from '@/features/master/public/queries';
import {
  getCurrentPersonalProfileCapability,
  hasOwnedDefaultSelfProfile,
  requireCurrentPersonalProfile,
} from '@/features/user-profile/public/requirement';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { captureAuthGeneration } from '@/services/auth';
import { getUserId, useAuthStore, useUserId } from '@/store/auth.store';
import { endMasterChatConsultation, syncMasterChatConsultation } from '../../session/master-chat.service';
import { createRoom } from './create-room';
import { resolveRoomParticipant } from './participant';
import type { RoomDependencies } from './room-state';

const SERVICES: Omit<RoomDependencies, 'getViewer'> = {
  getAccessToken: () => useAuthStore.getState().authSession?.accessToken,
  captureLogin: captureAuthGeneration,
  requirePersonalProfile: requireCurrentPersonalProfile,
  async loadProfiles() {
    await useUserProfileStore.getState().syncFromRemote();
    const { syncError } = useUserProfileStore.getState();
    // A failed sync counts only when the profile at hand does not qualify; otherwise the room can
    // go on with what is already stored.
    if (syncError && !getCurrentPersonalProfileCapability().isQualified) throw syncError;
  },
  getSession: getMasterChatSession,
  connect: connectPaidMasterChatSession,
  markRead: markMasterChatConversationAsRead,
  sync: syncMasterChatConsultation,
  end: endMasterChatConsultation,
  refreshBilling: refreshBillingSnapshot,
  clearRuntime: clearMasterChatRuntimeForUser,
};

export type MasterChatRoom = ReturnType<typeof useMasterChatRoom>;

export function useMasterChatRoom({ sessionId }: { sessionId: string }) {
  const userId = useUserId();
  const accessToken = useAuthStore(({ authSession }) => authSession?.accessToken);
  const hasPersonalProfile = useUserProfileStore(({ profiles }) =>
    hasOwnedDefaultSelfProfile(profiles, userId),
  );
  const record = useCurrentMaster({ enabled: userId !== undefined });
  const viewer = { userId, hasPersonalProfile, master: record.master, isMasterLoading: record.isLoading };
  // Holds the viewer of the latest render, so the memoized room sees a newly loaded master record
  // without being created again.
  const rendered = useRef(viewer);
  rendered.current = viewer;

  const room = useMemo(() => {
    // User id and profile are read at the moment of the call, since they may have changed after
    // the last render; the master record is only as fresh as that render.
    const getViewer = () => ({
      ...rendered.current,
      userId: getUserId(),
      hasPersonalProfile: getCurrentPersonalProfileCapability().isQualified,
    });
    return createRoom(sessionId, { ...SERVICES, getViewer });
  }, [sessionId]);
  const state = useStore(room.store);
  const { session } = state;
  const { isTakenOver, returns } = useMessagingTakeover();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user, token or login starts the room over
  useEffect(() => {
    // React runs the cleanup before the effect runs again, so the old visit is closed before the
    // next one opens.
    void room.open();
    return room.close;
  }, [room, userId, accessToken, returns]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the room reads the viewer itself
  useEffect(room.reviewAccess, [room, session, hasPersonalProfile, record.master, record.isLoading]);

  // Polling begins with a sync, so one also follows every recovered connection.
  const isReady = !state.isLoading && state.connectionState === 'connected';
  // What poll returns serves as the cleanup when focus is lost or isReady changes.
  useFocusEffect(useCallback(() => (isReady ? room.poll() : undefined), [room, isReady]));

  return {
    ...state,
    isTakenOver,
    /** The conversation key. */
    peerUserId: session && getPaidMasterChatPeer(session),
    side: session && resolveRoomParticipant(session, viewer).kind,
    sendMessage: room.sendMessage,
    sendTypingSignal: room.sendTypingSignal,
    syncConsultationState: room.syncConsultationState,
    endConsultation: room.endConsultation,
    retryConnection() {
      // A master record that failed to load is fetched again as well, because the viewer's side
      // may depend on it.
      if (record.error) void record.refetch();
      void room.open();
    },
  };
}
