import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBattlePlace } from '@/features/live-kit/battle/battle-place';
import { usePageHeight } from '@/platform/strip-below';
import { videoCaptionBottom, voiceTranslationHeight } from '../captions/caption-place';
import { useCaptionSettings } from '../captions/caption-settings';

const CHAT_HEIGHT = 264;
const GAP = 8;

/**
 * Where a video room's gift notices begin: above the chat, above the captions of whoever reads them, and above a
 * battle's score with its supporters.
 */
export function useGiftNoticeBottom(chatBottom: number): number {
  const { bottom } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  const height = usePageHeight();
  const { top: battleTop = height } = useBattlePlace();
  const captionTop = useCaptionSettings()?.enabled
    ? videoCaptionBottom(bottom) + voiceTranslationHeight(fontScale)
    : 0;
  return Math.max(chatBottom + CHAT_HEIGHT, captionTop + GAP, height - battleTop + GAP);
}
