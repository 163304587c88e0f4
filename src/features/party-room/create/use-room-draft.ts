/*
 * Holds what the host has entered for a new room and sends it off. A start checks name and
 * category first, each with its own message, then builds the room and waits for the answer. False
 * opens the way for another try; true keeps further starts out.
 */
import type {
  CreateVoiceRoomRequest,
  VoiceRoomCategory,
  VoiceRoomMediaMode,
} from '@orlavo/shared-types/voice-room';
import { useRef, useState } from 'react';
import { isRoomAccessValid, PUBLIC_ACCESS } from '@/features/rooms/public/access';
import { useTranslation } from '@/i18n';
import { showInfoToast } from '@/store/toast.store';
import { useRoomCover } from './use-room-cover';

export type NewRoom = Omit<CreateVoiceRoomRequest, 'captionLanguage'>;

/** Answers false when there is no room: the host has said why, and everything stays as it was entered. */
export type CreateRoom = (room: NewRoom) => Promise<boolean>;

export function useRoomDraft(mediaMode: VoiceRoomMediaMode, create: CreateRoom) {
  const { t } = useTranslation('party');
  const cover = useRoomCover();
  const [title, setTitle] = useState('');
  const [category, setCategory] = useState<VoiceRoomCategory | null>(null);
  const [access, setAccess] = useState(PUBLIC_ACCESS);
  const [isStarting, setStarting] = useState(false);
  // Taken before the next render, and kept once there is a room.
  const isTaken = useRef(false);

  // A title of spaces alone trims to nothing and so counts as missing.
  const name = title.trim();
  // No upload may be running, or the room would be sent with the cover from before it.
  const canSend = !cover.isUploading && isRoomAccessValid(access);

  async function start() {
    if (isTaken.current) return;
    if (!name) return showInfoToast(t('createSheet.nameRequiredToast'));
    if (!category) return showInfoToast(t('createSheet.categoryRequiredToast'));
    if (!canSend) return;
    isTaken.current = true;
    setStarting(true);
    const room = { title: name, category, coverUrl: cover.url, mediaMode };
    // Access fields are added for private rooms only. A rejected create counts as no room.
    const isCreated = await create(access.accessType === 'private' ? { ...room, ...access } : room).catch(
      () => false,
    );
    isTaken.current = isCreated;
    setStarting(false);
  }

  return {
    cover,
    title,
    setTitle,
    category,
    setCategory,
    access,
    setAccess,
    isStarting,
    isReady: Boolean(name && category && canSend),
    start: () => void start(),
  };
}
