/*
 * Remembers two things between uses of the create sheet: where the last cover came from, and
 * whether the room type chooser is skipped. Stored values are checked when read, and anything
 * unfit falls back to the avatar or to showing the chooser.
 */
import { isRecord } from '@/core/is-record';
import { storedRecord } from '@/store/stored/stored-record';

export type CoverChoice = { coverSource: 'avatar' } | { coverSource: 'album'; albumCoverUrl: string };

const AVATAR: CoverChoice = { coverSource: 'avatar' };

/**
 * Surrounding spaces are dropped and only http and https pass, so a file: address gives null.
 */
function readPublicUrl(value: unknown): string | null {
  const text = typeof value === 'string' ? value.trim() : '';
  return URL.canParse(text) && /^https?:$/.test(new URL(text).protocol) ? text : null;
}

function readChoice(stored: unknown): CoverChoice {
  // A stored album choice counts only with its time, which keepCoverChoice adds on each write.
  if (!isRecord(stored) || !stored.updatedAt || stored.coverSource !== 'album') return AVATAR;
  const albumCoverUrl = readPublicUrl(stored.albumCoverUrl);
  return albumCoverUrl ? { coverSource: 'album', albumCoverUrl } : AVATAR;
}

/** The cover of the user's last room is offered for the next. */
const cover = storedRecord<CoverChoice & { updatedAt?: string }>({
  key: 'party.create.preferences.v1',
  lifetime: 'session',
  read: readChoice,
});

export const getCoverChoice = (): CoverChoice => cover.get();

export const keepCoverChoice = (choice: CoverChoice): void =>
  cover.set({ ...choice, updatedAt: new Date().toISOString() });

const chooser = storedRecord({
  key: 'party.create.room-type-chooser.v1',
  lifetime: 'device',
  read: (stored) => ({ skip: isRecord(stored) && stored.skip === true }),
});

export const isRoomTypeChooserSkipped = (): boolean => chooser.get().skip;
export const skipRoomTypeChooser = (): void => chooser.set({ skip: true });
