import { useGlobalSearchParams, useRouter, useSegments } from 'expo-router';
import { useEffect } from 'react';
import { useAuthStore } from '@/store/auth.store';
import { parseSeatIndex, publishVoiceRoomInviteIntent } from '@/store/room-invite-intent';
import { createLoginTarget, isPublicRoute } from './login-target';

// Sends whoever isn't signed in to the login page, except from pages that anybody may read.
export function AuthGate(): null {
  const router = useRouter();
  const params = useGlobalSearchParams();
  const segments = useSegments();
  const hasHydrated = useAuthStore((state) => state.hasHydrated);
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);

  useEffect(() => {
    if (!hasHydrated || isAuthenticated || isPublicRoute(segments[0], params)) return;
    const target = createLoginTarget(params);
    if (target.params) {
      // Held until the user has signed in, accepted the terms and passed onboarding.
      publishVoiceRoomInviteIntent({
        roomId: target.params.voiceRoomInviteRoomId,
        seatIndex: parseSeatIndex(target.params.voiceRoomInviteSeatIndex),
      });
    }
    if (router.canDismiss()) router.dismissAll();
    router.replace(target);
  }, [hasHydrated, isAuthenticated, params, router, segments]);

  return null;
}
