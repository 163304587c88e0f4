/*
 * Draws one of the two copies of a card, moved by the shared `place` and shown or hidden by
 * `isInFront`. Both copies stay mounted, so a card changes its depth through opacity alone,
 * without a React render.
 */
import { useDerivedValue } from 'react-native-reanimated';
import { type DecodedPicture, Group } from '@/platform/drawing/canvas';
import { PictureLayer } from '../living/PictureLayer';
import { box } from '../stage/stage';
import { CARD_ANCHORS } from './cards';
import type { Card } from './use-card';

interface CardLayerProps {
  card: Card;
  picture: DecodedPicture | null;
  // A card is rendered once among the others and once before them, and seen in one of these places.
  isFront: boolean;
}

export function CardLayer({ card: { index, place, isInFront }, picture, isFront }: CardLayerProps) {
  // `placeCard` returns the anchor's width and height unchanged, so they can be read once here.
  const { width, height } = CARD_ANCHORS[index] as { width: number; height: number };
  const opacity = useDerivedValue(() => (isInFront.value === isFront ? 1 : 0));
  // The group turns about its origin, so it is moved to the card's centre and the picture's box is
  // laid around (0, 0).
  const transform = useDerivedValue(() => [
    { translateX: place.value.left + width / 2 },
    { translateY: place.value.top + height / 2 },
    { rotate: place.value.angle },
    { scale: place.value.scale },
  ]);
  return (
    <Group transform={transform} opacity={opacity}>
      <PictureLayer box={box(-width / 2, -height / 2, width, height)} picture={picture} fit="contain" />
    </Group>
  );
}
