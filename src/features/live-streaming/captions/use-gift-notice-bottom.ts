import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { videoCaptionBottom, voiceTranslationHeight } from './caption-place';
import { useCaptionSettings } from './caption-settings';

const CHAT_HEIGHT = 264;
const GAP = 8;

/** Where a video room's gift notices begin: above the chat, and above the captions of whoever reads them. */
export function useGiftNoticeBottom(chatBottom: number): number {
  const { bottom } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  const captionTop = useCaptionSettings()?.enabled
    ? videoCaptionBottom(bottom) + voiceTranslationHeight(fontScale)
    : 0;
  return Math.max(chatBottom + CHAT_HEIGHT, captionTop + GAP);
}
