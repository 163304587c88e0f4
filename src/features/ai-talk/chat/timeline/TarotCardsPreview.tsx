/*
 * Shows a tarot reading as a titled panel with a strip of cards that scrolls sideways. Each card
 * has its picture, the name of its position and its own name with the orientation. The component
 * keeps no state: whatever it draws comes from the reading and the title handed in.
 */
import type { TarotReading } from '@orlavo/shared-types/chat';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Text } from '@/ui/text/Text';

interface TarotCardsPreviewProps {
  /**
   * The positionIndex has to be unique within a reading, since it serves as the React key and ends
   * the picture's testID: reading 'r1' at position 0 gives 'chat-tarot-card-image-r1-0'.
   */
  reading: TarotReading;
  title: string;
}

/** The cards that a question was asked with. */
export const TarotCardsPreview = ({ reading: { readingId, cards }, title }: TarotCardsPreviewProps) => (
  <View style={styles.preview} testID={`chat-tarot-reading-${readingId}`}>
    <Text style={styles.title}>{title}</Text>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {cards.map(({ positionIndex, imageUrl, positionName, cardName, orientationText }) => (
        <View key={positionIndex} style={styles.card}>
          <RemotePicture
            accessibilityLabel={cardName}
            fit="contain"
            fromAnyHost
            url={imageUrl}
            style={styles.picture}
            testID={`chat-tarot-card-image-${readingId}-${positionIndex}`}
          />
          <Text numberOfLines={2} style={styles.position}>
            {positionName}
          </Text>
          <Text style={styles.name}>
            {cardName} · {orientationText}
          </Text>
        </View>
      ))}
    </ScrollView>
  </View>
);

/**
 * The panel has no horizontal padding, so cards scroll right up to its edges; the title and the
 * strip's content bring their own 14. Three cards need 3 × 84 + 2 × 12 + 2 × 14 = 304 points, and
 * a narrower panel scrolls.
 */
const styles = StyleSheet.create({
  preview: {
    alignSelf: 'stretch',
    paddingVertical: 12,
    gap: 10,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  title: {
    paddingHorizontal: 14,
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 20,
  },
  cards: { flexGrow: 1, paddingHorizontal: 14, gap: 12 },
  card: { width: 84, alignItems: 'center' },
  picture: { width: 72, height: 125, marginBottom: 6, borderRadius: 8 },
  position: {
    maxWidth: '100%',
    color: PALETTE.brand,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 11,
    lineHeight: 16,
    textAlign: 'center',
  },
  name: {
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 11,
    lineHeight: 16,
    textAlign: 'center',
  },
});
