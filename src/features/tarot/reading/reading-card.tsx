/*
 * Renders the two parts of a drawn card that depend on the reading: the picture on its face and
 * the caption below its slot. Both get their wording from one helper, so the picture's
 * accessibility label and the visible caption agree.
 */
import type { TarotReadingCard } from '@orlavo/shared-types/chat';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Text } from '@/ui/text/Text';
import { CAPTION_WIDTH } from '../scenes/slot-layout';

/**
 * A card named "The Moon" with the orientation "Reversed" becomes "The Moon · Reversed".
 */
const describe = ({ cardName, orientationText }: TarotReadingCard) => `${cardName} · ${orientationText}`;

/**
 * Fills whatever box its parent gives it. The fallback has the name alone, while the label carries
 * the orientation too.
 */
export const ReadingCardFront = ({ card }: { card: TarotReadingCard }) => (
  <RemotePicture
    accessibilityLabel={describe(card)}
    fadeMs={150}
    fallback={<Text style={styles.name}>{card.cardName}</Text>}
    style={styles.picture}
    testID={`tarot-reading-card-image-${card.positionIndex}`}
    fromAnyHost
    url={card.imageUrl}
  />
);

/**
 * As wide as the slot layout reckons for a captioned column; another width here would put the
 * row's scroll steps out. The position name is kept to one line.
 */
export const ReadingCardCaption = ({ card }: { card: TarotReadingCard }) => (
  <View style={styles.caption}>
    <Text numberOfLines={1} style={styles.position} weight="medium">
      {card.positionName}
    </Text>
    {/* It wraps: cut short, it would lose whether the card is reversed. */}
    <Text style={styles.name} weight="regular">
      {describe(card)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  caption: { width: CAPTION_WIDTH, alignItems: 'center', gap: 4 },
  position: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: PALETTE.brand,
    color: PALETTE.white,
    fontSize: 9,
    lineHeight: 16,
  },
  name: { color: PALETTE.inkSoft, fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
