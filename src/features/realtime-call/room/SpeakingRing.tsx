/*
 * Draws a gold pulsing ring of the given size while the latest caption in the passed store belongs
 * to the side named by `of`, and renders nothing otherwise.
 */
import { type StoreApi, useStore } from 'zustand';
import { PulseRing } from '@/ui/pictures/PulseRing';
import type { CallCaptionState } from '../captions/CallCaptions';
import { selectSpeakerRole } from '../captions/call-caption';
import { CALL_COLORS } from './look';

export type CaptionStore = StoreApi<CallCaptionState>;

interface SpeakingRingProps {
  captions: CaptionStore;
  of: 'local' | 'remote';
  size: number;
}

/** Stands around the portrait of one side while they speak. */
export function SpeakingRing({ captions, of, size }: SpeakingRingProps) {
  // Selects a boolean, so further captions from the same side cause no new render.
  const isSpeaking = useStore(captions, ({ latestCaption }) => selectSpeakerRole(latestCaption) === of);
  return isSpeaking && <PulseRing size={size} borderColor={CALL_COLORS.gold} borderWidth={3} />;
}
