/*
 * Draws one caption, speaker above text, as an overlay that lets touches through to the room. In a
 * voice room the position comes from a hook and the height follows the reader's font scale; over
 * video the card sits above the safe area and takes its height from its content.
 */
import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Text } from '@/ui/text/Text';
import { videoCaptionBottom, voiceTranslationHeight } from './caption-place';
import { useVoiceCaptionPlace } from './use-voice-caption-place';

interface CaptionCardProps {
  mediaMode: LiveRoomMediaMode;
  speaker: string;
  text: string;
}

/** What somebody has just said, in the reader's language, above the room's chat. */
export function CaptionCard({ mediaMode, speaker, text }: CaptionCardProps) {
  const { bottom } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  // Called in video rooms as well, since hooks must run in the same order on each render, though
  // its value is then unused.
  const voicePlace = useVoiceCaptionPlace();
  const isVoice = mediaMode === 'voice';
  return (
    <View
      style={[
        styles.layer,
        { bottom: isVoice ? voicePlace.bottom : videoCaptionBottom(bottom) },
        !isVoice && styles.overVideo,
      ]}
    >
      <View
        testID="live-caption-card"
        style={[styles.card, isVoice && { height: voiceTranslationHeight(fontScale) }]}
      >
        <Text variant="caption2" numberOfLines={1} style={styles.speaker}>
          {speaker}
        </Text>
        <Text variant="footnote" numberOfLines={2} style={styles.text}>
          {text}
        </Text>
      </View>
    </View>
  );
}

/**
 * The card clips its overflow, which matters in voice rooms, where its height is fixed and the
 * text is cut to two lines anyway.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  overVideo: { zIndex: 1200 },
  card: {
    marginHorizontal: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ROOM_COLORS.deepGlass,
  },
  speaker: { color: ROOM_COLORS.soft, lineHeight: 14 },
  text: { color: PALETTE.white, lineHeight: 18 },
});
