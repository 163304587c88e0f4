/*
 * Draws a marketing popup as a plain card, with an optional picture and the texts in a scrolling
 * part and both buttons fixed below it. It holds no state: the texts, the handlers and the
 * disabled flag come from the caller. The dismiss button and the layer's own close request end in
 * the same onDismiss.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { PopupAction } from './PopupAction';
import type { PopupProps } from './presentation';

/**
 * The picture is split off so that the remaining props can go to PopupAction as they are.
 */
export function MarketingCardPopup({ imageUrl, ...popup }: PopupProps & { imageUrl?: string | null }) {
  // The flag reaches the two buttons but not the layer's close request, so onDismiss itself has to
  // refuse while an item is opening.
  const { title, body, dismissLabel, onDismiss, disabled } = popup;
  return (
    <DialogLayer visible onRequestClose={onDismiss}>
      <View style={styles.card} testID="marketing-popup">
        <ScrollView bounces={false} tabIndex={0}>
          {imageUrl && <RemotePicture fromAnyHost url={imageUrl} style={styles.picture} />}
          <View style={styles.texts}>
            <Text role="heading" variant="title3" weight="semiBold" style={styles.title}>
              {title}
            </Text>
            <Text variant="subhead" weight="regular" style={styles.muted}>
              {body}
            </Text>
          </View>
        </ScrollView>
        <View style={styles.buttons}>
          <PopupAction {...popup} />
          <Pressable
            accessibilityRole="button"
            analytics="marketing.popup.dismiss"
            disabled={disabled}
            onPress={onDismiss}
            style={styles.dismiss}
          >
            <Text variant="subhead" weight="medium" style={styles.muted}>
              {dismissLabel}
            </Text>
          </Pressable>
        </View>
      </View>
    </DialogLayer>
  );
}

/**
 * The height limit makes a long text scroll instead of pushing the buttons off the card. Hidden
 * overflow cuts the picture to the rounded corners, and the dismiss button keeps a height of at
 * least 44 around its small text.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    maxHeight: '90%',
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: PALETTE.white,
  },
  picture: { width: '100%', height: 180 },
  texts: { gap: 8, padding: 20 },
  title: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  buttons: { gap: 4, paddingHorizontal: 20, paddingBottom: 12 },
  dismiss: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
