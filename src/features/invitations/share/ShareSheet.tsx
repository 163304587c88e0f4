/*
 * Draws a bottom sheet with a heading and a row of share options, one for each entry of
 * SHARE_CHANNELS and in that order. It holds no state: a press goes out through onShare with its
 * channel, and the owner decides when the sheet closes or is disabled. The options share one
 * analytics name and are told apart by the channel parameter.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PALETTE } from '@/ui/look/colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { SHARE_CHANNELS, type ShareChannel } from './share-channels';

export interface ShareSheetProps {
  visible: boolean;
  /** While a share runs: nothing can be pressed, and the sheet stays. */
  disabled: boolean;
  /**
   * Each channel needs a label, which is both the visible text and the accessibility label.
   * shareWith is the heading.
   */
  labels: Record<ShareChannel | 'shareWith', string>;
  /** The name of all four options. */
  analytics: string;
  onShare(channel: ShareChannel): void;
  onCancel(): void;
}

export function ShareSheet({ visible, disabled, labels, analytics, onShare, onCancel }: ShareSheetProps) {
  // The row keeps at least 41 below it and otherwise 7 more than the inset: an inset of 0 or 34
  // gives 41, and 48 gives 55.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet visible={visible} isLocked={disabled} onClose={onCancel}>
      <Text role="heading" variant="callout" weight="semiBold" numberOfLines={1} style={styles.text}>
        {labels.shareWith}
      </Text>
      <View
        style={[styles.channels, { paddingBottom: Math.max(bottom + 7, 41) }, disabled && styles.waiting]}
      >
        {SHARE_CHANNELS.map((channel) => (
          <Pressable
            key={channel}
            analytics={{ name: analytics, params: { channel } }}
            accessibilityRole="button"
            accessibilityLabel={labels[channel]}
            disabled={disabled}
            onPress={() => onShare(channel)}
            style={styles.channel}
            tapGroup="share-channel"
          >
            <View aria-hidden style={styles.frame}>
              <ShareChannelIcon channel={channel} />
            </View>
            <Text
              variant="caption1"
              weight="regular"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.72}
              style={styles.text}
            >
              {labels[channel]}
            </Text>
          </Pressable>
        ))}
      </View>
    </BottomSheet>
  );
}

// The glyphs fill their boxes, so they are drawn smaller than the frame to match the two discs.
function ShareChannelIcon({ channel }: { channel: ShareChannel }) {
  if (channel === 'instagram') return <profileIcons.inviteInstagram width={40} />;
  if (channel === 'tiktok') return <profileIcons.inviteTiktok width={36} />;
  // WhatsApp and Facebook are what remains here. A channel added to SHARE_CHANNELS needs its own
  // branch, or it would show the Facebook picture.
  const picture = channel === 'whatsapp' ? profileImages.inviteWhatsapp : profileImages.inviteFacebook;
  return <Image source={picture} style={styles.picture} />;
}

/**
 * The picture's radius of 19 is half its side of 38, which makes it a disc. Both it and the glyphs
 * sit in the same 44 frame, so the labels below line up.
 */
const styles = StyleSheet.create({
  text: { maxWidth: '100%', color: PALETTE.ink, textAlign: 'center' },
  channels: { flexDirection: 'row', paddingTop: 20, paddingHorizontal: 12 },
  waiting: { opacity: 0.5 },
  channel: { flex: 1, alignItems: 'center', gap: 6 },
  frame: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 38, height: 38, borderRadius: 19 },
});
