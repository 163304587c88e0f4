/*
 * Draws the toast for a copied invite as a frosted card, with a title between a picture and an
 * emoji and the message below. It only draws the toast it is handed: when it appears, fades and is
 * read aloud is up to the host.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Blur } from '@/platform/blur';
import type { Toast } from '@/store/toast.store';
import { PALETTE } from '../look/colors';
import { FONT_FAMILY } from '../look/fonts';
import { commonImages } from '../pictures/images/common-images';
import { Text } from '../text/Text';

/**
 * Serves both as the picture on the right and as the pattern cut from the end of the title, so
 * "Link copied 🎉" is drawn as "Link copied" with the emoji in its slot. It goes into the RegExp
 * unescaped, so a replacement must not contain characters that are special there. An emoji
 * elsewhere in the title stays.
 */
const EMOJI = '🎉';

// The emoji has a place of its own beside the title.
const withoutEmoji = (title = '') => title.trim().replace(new RegExp(`\\s*${EMOJI}$`), '');

export const InviteCopiedToast = ({ toast: { title, message } }: { toast: Toast }) => (
  <View style={styles.card} testID="app-toast-card">
    <Blur isUnderWords intensity={50} tint="light" style={StyleSheet.absoluteFill} />
    <View style={styles.content} testID="app-toast-content">
      <View style={styles.titleRow} testID="app-toast-title-row">
        <View style={styles.slot} testID="app-toast-invite-left-icon-slot">
          <Image
            source={commonImages.inviteLinkCopied}
            style={styles.picture}
            testID="app-toast-invite-left-icon"
          />
        </View>
        <Text numberOfLines={1} style={styles.title} testID="app-toast-title">
          {withoutEmoji(title)}
        </Text>
        <View aria-hidden style={styles.slot} testID="app-toast-invite-right-icon-slot">
          <Text style={styles.emoji} testID="app-toast-invite-right-icon">
            {EMOJI}
          </Text>
        </View>
      </View>
      <Text style={styles.message} testID="app-toast-message">
        {message}
      </Text>
    </View>
  </View>
);

/**
 * The two slots are equally wide, which keeps the title centred on the card. At the full width of
 * 320 the title has 208 at most: 32 goes to the content's padding, 64 to the slots and 16 to the
 * gaps. A longer title shrinks to that and is cut off after one line.
 */
const styles = StyleSheet.create({
  card: {
    width: 320,
    maxWidth: '100%',
    minHeight: 111,
    justifyContent: 'center',
    paddingVertical: 24,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.86)',
    boxShadow: '0 8px 16px rgba(24,11,41,0.08)',
  },
  content: { alignItems: 'center', justifyContent: 'center', gap: 10, paddingHorizontal: 16 },
  titleRow: { maxWidth: '100%', height: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  slot: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 32, height: 32 },
  title: {
    flexShrink: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
  emoji: { color: PALETTE.ink, fontSize: 16, lineHeight: 20 },
  message: {
    color: PALETTE.slate,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
  },
});
