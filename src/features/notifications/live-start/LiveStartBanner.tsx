/*
 * Shows a live-start notice as a card floating near the top of the screen, with one area that
 * opens it and another that dismisses it. It keeps no state of its own: the presses are only
 * reported, and the card stays until the parent stops rendering it. Title and body are announced
 * as well as shown.
 */
import type { LiveStartNotice } from '@orlavo/shared-types/live-streaming';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { withoutSecondTap } from '@/platform/modal';
import { useAnnouncement } from '@/platform/screen-reader';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { videocam } from '@/ui/pictures/glyphs/videocam';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface LiveStartBannerProps {
  /**
   * Its words are shown as they come, the title cut to one line and the body to two.
   */
  notice: LiveStartNotice;
  /**
   * Called through `withoutSecondTap`, as `onDismiss` is, since a double tap would otherwise ask
   * for the room twice.
   */
  onOpen: () => void;
  onDismiss: () => void;
}

export function LiveStartBanner({ notice, onOpen, onDismiss }: LiveStartBannerProps) {
  const { t } = useTranslation('profile');
  // Keeps the card clear of the status bar or a notch: with an inset of 47 it starts at 55.
  const { top } = useSafeAreaInsets();
  // The card takes no focus when it appears, so its words are announced, title and body as one
  // message.
  useAnnouncement(`${notice.title}. ${notice.body}`);
  // Both presses send the same ids, so an opening and a dismissal can be told apart by name and
  // compared by session.
  const params = { room_id: notice.roomId, session_id: notice.sessionId };
  return (
    <View role="status" style={[styles.banner, { top: top + 8 }]}>
      <Pressable
        accessibilityRole="button"
        analytics={{ name: 'live_streaming.live_start_notice.open', params }}
        onPress={withoutSecondTap(onOpen)}
        style={styles.open}
      >
        <Gradient colors={[PALETTE.pink, PALETTE.brand]} style={styles.disc}>
          <Glyph of={videocam} size={20} color={PALETTE.white} />
        </Gradient>
        <View style={styles.words}>
          <Text variant="subhead" weight="medium" numberOfLines={1} style={styles.title}>
            {notice.title}
          </Text>
          <Text variant="footnote" weight="regular" numberOfLines={2} style={styles.body}>
            {notice.body}
          </Text>
        </View>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('pushNotifications.dismiss')}
        analytics={{ name: 'live_streaming.live_start_notice.dismiss', params }}
        onPress={withoutSecondTap(onDismiss)}
        style={styles.dismiss}
      >
        <Text variant="title3" weight="regular" style={styles.body}>
          ×
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * The banner is positioned absolutely, so it covers the page instead of pushing it down. `flex: 1`
 * on `open` and `words` gives the text the width left between the disc and the 44 points of the
 * dismiss area.
 */
const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 500,
    minHeight: 64,
    flexDirection: 'row',
    borderRadius: 16,
    backgroundColor: PALETTE.white,
    boxShadow: '0 6px 20px rgba(75, 28, 156, 0.24)',
  },
  open: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingLeft: 12,
  },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  title: { color: PALETTE.ink },
  body: { color: PALETTE.inkMuted },
  dismiss: { width: 44, alignItems: 'center', justifyContent: 'center' },
});
