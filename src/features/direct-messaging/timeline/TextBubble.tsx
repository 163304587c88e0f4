/*
 * Draws a text message on the side of its sender and supplies the row that peer messages share.
 * TextBubble sends peer messages through PeerRow, which ServerMessage also uses for its card, and
 * lays out the user's own messages itself with their failure signs. Both sides end in the same
 * TimeLabel.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { useAnnouncement } from '@/platform/screen-reader';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { alertCircle } from '@/ui/pictures/glyphs/alert-circle';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import { type DirectLocalMessage, STRANGER_LIMIT } from './local-messages';
import { formatMessageTime } from './time-labels';

/**
 * Kept outside the component, so each render passes the same array to the gradient.
 */
const OWN_FILL = [PALETTE.brandLight, PALETTE.brandVivid] as const;

/**
 * The avatar matters only for peer messages; the user's own side ignores it.
 */
export function TextBubble({
  message,
  avatarUrl,
}: {
  message: DirectLocalMessage;
  avatarUrl?: string | null;
}) {
  const { t } = useTranslation('chat');
  const { sender, status, text, timestamp, errorCode } = message;
  // Returns before status and errorCode are used, so a peer message never shows a failure mark or
  // the stranger notice.
  if (sender === 'peer') {
    return (
      <PeerRow avatarUrl={avatarUrl} timestamp={timestamp}>
        <View style={[styles.bubble, styles.peerBubble]}>
          <Text selectable weight="regular" style={styles.text}>
            {text}
          </Text>
        </View>
      </PeerRow>
    );
  }
  // The mark depends on status and the notice on errorCode, separately. A message that failed for
  // STRANGER_LIMIT shows both: the mark beside the bubble and the notice below the time.
  return (
    <View style={styles.own}>
      <View style={styles.ownLine}>
        {status === 'failed' && <FailedMark />}
        <Gradient
          colors={OWN_FILL}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={[styles.bubble, styles.ownBubble]}
        >
          <Text selectable weight="medium" style={[styles.text, styles.ownText]}>
            {text}
          </Text>
        </Gradient>
      </View>
      <TimeLabel timestamp={timestamp} />
      {errorCode === STRANGER_LIMIT && (
        <Text variant="caption1" weight="regular" role="alert" style={styles.guidance}>
          {t('directMessaging.errors.waitForReply')}
        </Text>
      )}
    </View>
  );
}

/**
 * This is a component of its own so that the announcement hook runs only for a failed message,
 * since a hook cannot be called conditionally inside TextBubble.
 */
function FailedMark() {
  const { t } = useTranslation('chat');
  const label = t('directMessaging.errors.sendFailed');
  useAnnouncement(label);
  return (
    <View accessible accessibilityLabel={label} role="img" testID="direct-message-failed">
      <Glyph of={alertCircle} size={20} color={PALETTE.danger} />
    </View>
  );
}

interface PeerRowProps {
  /**
   * May be missing or null; RemotePicture is given the shared avatar as a fallback beside it.
   */
  avatarUrl?: string | null;
  /**
   * Milliseconds since the epoch. NaN is allowed and leaves the time label empty.
   */
  timestamp: number;
  children: ReactNode;
}

/**
 * Takes any content as children, so a bubble and a card get the same avatar, width and time label.
 */
export const PeerRow = ({ avatarUrl, timestamp, children }: PeerRowProps) => (
  <View style={styles.peer}>
    <RemotePicture url={avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
    <View style={styles.peerColumn}>
      {children}
      <TimeLabel timestamp={timestamp} />
    </View>
  </View>
);

const TimeLabel = ({ timestamp }: { timestamp: number }) => (
  <Text variant="caption2" weight="regular" style={styles.time}>
    {formatMessageTime(timestamp)}
  </Text>
);

/**
 * Both sides are held to 90 percent of the width. The own bubble may shrink, so a long text leaves
 * room for the failure mark in its line, and the peer column takes what the avatar leaves.
 */
const styles = StyleSheet.create({
  own: { alignItems: 'flex-end', gap: 3 },
  ownLine: { maxWidth: '90%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  peer: { width: '90%', flexDirection: 'row', gap: 8 },
  peerColumn: { flex: 1, alignItems: 'flex-start', gap: 3 },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  bubble: { maxWidth: '100%', paddingHorizontal: 14, paddingVertical: 9, borderRadius: 18 },
  ownBubble: { flexShrink: 1, borderTopRightRadius: 4 },
  peerBubble: { borderTopLeftRadius: 4, backgroundColor: PALETTE.white },
  text: { color: PALETTE.ink, fontSize: 15, lineHeight: 22 },
  ownText: { color: PALETTE.white },
  time: { color: PALETTE.inkMuted },
  guidance: { alignSelf: 'stretch', marginTop: 4, color: PALETTE.inkMuted, textAlign: 'center' },
});
