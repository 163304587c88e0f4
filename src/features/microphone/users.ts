import { appI18n } from '@/i18n';
import { showInfoToast } from '@/store/toast.store';

/** The kinds of rooms that need the microphone and the speaker. The user is in one room at a time. */
type RoomKind = 'party' | 'live';

export interface MicrophoneUser {
  /** In such a room, or on the way into one. */
  isThere(): boolean;
  isHosting(): boolean;
  /** Makes way for a call. Refuses by throwing. */
  letGo(): Promise<void>;
}

const users = new Map<RoomKind, MicrophoneUser>();

export const registerMicrophoneUser = (kind: RoomKind, user: MicrophoneUser): void =>
  void users.set(kind, user);

export const isInRoom = (kind: RoomKind): boolean => users.get(kind)?.isThere() ?? false;

export const isInAnyRoom = (): boolean => [...users.values()].some((user) => user.isThere());

/** Why no other room opens now. */
export function showActiveRoomBlocked(): void {
  const isHosting = [...users.values()].some((user) => user.isHosting());
  showInfoToast(
    appI18n.t(
      isHosting
        ? 'party:voiceRoom.errors.hostActiveRoomJoinBlocked'
        : 'party:voiceRoom.errors.activeRoomCreationBlocked',
    ),
  );
}

export async function prepareVoiceRoomForRealtimeCallAccept(): Promise<void> {
  for (const user of [...users.values()]) await user.letGo();
}

export const prepareVoiceRoomForRealtimeCall = prepareVoiceRoomForRealtimeCallAccept;
