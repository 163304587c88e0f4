import { type StoreApi, useStore } from 'zustand';
import { PulseRing } from '@/features/rooms/public/seats';
import type { CallCaptionState } from '../captions/CallCaptions';
import { selectSpeakerRole } from '../captions/call-caption';
import { ROOM_COLORS } from './look';

export type CaptionStore = StoreApi<CallCaptionState>;

export const useSpeakerRole = (captions: CaptionStore) =>
  useStore(captions, ({ latestCaption }) => selectSpeakerRole(latestCaption));

/** Stands around the other side's portrait while they speak. */
export function SpeakingRing({ captions, size }: { captions: CaptionStore; size: number }) {
  const isSpeaking = useSpeakerRole(captions) === 'remote';
  return isSpeaking && <PulseRing size={size} borderColor={ROOM_COLORS.gold} borderWidth={3} />;
}
