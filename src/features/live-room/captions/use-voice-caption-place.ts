import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePageHeight } from '@/platform/strip-below';
import { VOICE_CAPTION_BOTTOM_CLEARANCE, voiceTranslationHeight } from './caption-place';
import { useCaptionSettings } from './caption-settings';

/** A voice room's captions stand above its chat. On a low screen they follow its seats, and the chat makes way. */
export function useVoiceCaptionPlace() {
  const { fontScale } = useWindowDimensions();
  const height = usePageHeight();
  const { bottom: safeAreaBottom } = useSafeAreaInsets();
  const { enabled = false, seatsEnd = 0 } = useCaptionSettings() ?? {};
  const cardHeight = voiceTranslationHeight(fontScale);
  const aboveChat = safeAreaBottom + VOICE_CAPTION_BOTTOM_CLEARANCE;
  const belowSeats = height - seatsEnd - cardHeight;
  return {
    bottom: Math.min(aboveChat, belowSeats),
    /** What they take from the room below the seats. */
    takenHeight: enabled && belowSeats < aboveChat ? cardHeight : 0,
  };
}
