import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { goBackOr } from '@/ui/page/go-back';
import { isOnRoomScreen, PARTY_TAB } from '../entry/leave-room-screen';
import { clearActiveVoiceRoom, expandActiveVoiceRoom, minimizeActiveVoiceRoom } from '../runtime/room';
import { getActiveRoom } from '../runtime/room-state';

export function exitRoom(): void {
  clearActiveVoiceRoom();
  goBackOr(PARTY_TAB);
}

export function minimizeRoom(): void {
  minimizeActiveVoiceRoom();
  goBackOr(PARTY_TAB);
}

/** A room that is open goes on in its small window whenever its screen isn't in view, however the user has left it. */
export function useRoomPresentation(): void {
  useFocusEffect(
    useCallback(() => {
      expandActiveVoiceRoom();
      return () => {
        setTimeout(() => {
          if (!isOnRoomScreen() && getActiveRoom()?.status === 'open') minimizeActiveVoiceRoom();
        });
      };
    }, []),
  );
}
