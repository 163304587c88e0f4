/*
 * Draws one recommended room as a square picture card, with type tag and audience count at the top
 * and the title at the bottom. A tap hands the room's id to onPress; the card doesn't join the
 * room itself.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { StyleSheet, View } from 'react-native';
import { LiveRoomTypeTag } from '@/features/rooms/public/type-tag';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { roomTextStyles } from '@/ui/look/room-look';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { getVoiceRoomDisplayAudienceCount } from '../screen/frame/header';
import { AudiencePill } from './AudiencePill';

interface RecommendationCardProps {
  snapshot: VoiceRoomSnapshot;
  onPress: (roomId: string) => void;
}

export function RecommendationCard({ snapshot, onPress }: RecommendationCardProps) {
  const { t } = useTranslation('party');
  // The cover may be absent, and the picture then gets undefined along with a fallback image.
  const { roomId, title, coverUrl, mediaMode } = snapshot.room;
  // The order of the layers matters: picture, then gradient, then words. The gradient stays clear
  // for the first 58% and darkens from there to the edge, so on a card of 156 points it begins at
  // about 90, behind the white title.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('voiceRoom.a11y.joinRoom', { title })}
      analytics={{ name: 'party.live_room_viewer_exit.open_recommendation', params: { roomId } }}
      onPress={() => onPress(roomId)}
      style={styles.card}
      testID={`party-room-leave-recommendation-${roomId}`}
    >
      <RemotePicture url={coverUrl?.trim()} fallback={sharedAssets.avatar} style={StyleSheet.absoluteFill} />
      <Gradient
        colors={['transparent', 'rgba(0, 0, 0, 0.58)']}
        locations={[0.58, 1]}
        {...DOWNWARDS}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.top}>
        <LiveRoomTypeTag mediaMode={mediaMode} />
        <AudiencePill count={getVoiceRoomDisplayAudienceCount(snapshot)} />
      </View>
      <Text variant="footnote" weight="medium" numberOfLines={1} style={roomTextStyles.overPicture}>
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * Two cards of 48.75% leave 2.5% between them: in a row of 320 points each is 156 wide with a gap
 * of 8. The picture and gradient fill the card, and overflow clips them to its round corners.
 */
const styles = StyleSheet.create({
  card: {
    width: '48.75%',
    aspectRatio: 1,
    justifyContent: 'space-between',
    padding: 8,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: PALETTE.charcoal,
  },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
});
