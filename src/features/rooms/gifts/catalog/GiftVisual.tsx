/*
 * Shows a gift's icon in a square of the given size. The resolver decides between a picture that
 * is loaded from its address and a glyph of the app on a round badge. Both take the same frame, so
 * the layout doesn't depend on the kind.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/ui/pictures/Glyph';
import { gift as giftGlyph } from '@/ui/pictures/glyphs/gift';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { resolveLiveGiftIconPresentation } from './gift-icons';

const FADE_MS = 120;

interface GiftVisualProps {
  giftId: string;
  iconUrl: string;
  size: number;
  /** Followed by what is shown and the gift's id. */
  testID?: string;
}

export const GiftVisual = memo(({ giftId, iconUrl, size, testID = 'live-gift' }: GiftVisualProps) => {
  const icon = resolveLiveGiftIconPresentation(giftId, iconUrl);
  const frame = { width: size, height: size };
  if (icon.type === 'image')
    return (
      <RemotePicture
        fromAnyHost
        url={icon.uri}
        fit="contain"
        fadeMs={FADE_MS}
        fallback={<Glyph of={giftGlyph} size={size} color={LOST} />}
        style={frame}
        testID={`${testID}-image-${giftId}`}
      />
    );
  // At a size of 40 the badge has a radius of 20, which makes it a circle, and a glyph of 20 in
  // its middle.
  return (
    <View
      style={[styles.badge, frame, { borderRadius: size / 2, backgroundColor: icon.backgroundColor }]}
      testID={`${testID}-local-icon-${giftId}`}
    >
      <Glyph of={icon.glyph} size={size / 2} color={icon.color} />
    </View>
  );
});

/** Of a picture that doesn't load. */
const LOST = '#B79BE0';

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
