/*
 * Draws one chat message of the call room inside a frame with the sender's picture and name. The
 * message type decides between picture and text, while translation, failure note and chart button
 * are added independently of it. ChatCard passes the sender's details and the translation in, and
 * a tapped picture goes back to it as an address. Charts are opened from here by navigation.
 */
import { router } from 'expo-router';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  buildMessageChartRoute,
  formatMessageChartButtonLabel,
} from '@/features/message-context/public/context';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { imageOutline } from '@/ui/pictures/glyphs/image-outline';
import { planetOutline } from '@/ui/pictures/glyphs/planet-outline';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { CALL_COLORS, roomStyles } from '../room/look';
import { getImageAddresses, isContextOnly, type RoomChatMessage } from './messages';

/**
 * The picture may be missing or null, and the frame then has the shared avatar to fall back on.
 */
export interface ChatSender {
  name: string;
  avatarUrl?: string | null;
}

/**
 * Kept apart from ChatRow so that ChatCard can put its placeholder in the same frame without
 * having a message.
 */
export const ChatRowFrame = ({ name, avatarUrl, children }: ChatSender & { children: ReactNode }) => (
  <View style={styles.row}>
    <RemotePicture url={avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
    <View style={styles.body}>
      <Text variant="caption1" numberOfLines={1} style={roomStyles.softText}>
        {name}
      </Text>
      {children}
    </View>
  </View>
);

interface ChatRowProps extends ChatSender {
  message: RoomChatMessage;
  /**
   * Left undefined while there is none, and the row then simply has no translation line.
   */
  translation?: string;
  onOpenImage: (address: string) => void;
}

function ImageBody({ message, onOpenImage }: Pick<ChatRowProps, 'message' | 'onOpenImage'>) {
  const { t } = useTranslation('realtimeCall');
  // The small picture is shown in the row and the full one is handed to the viewer. If either
  // address is missing, an icon takes its place and there is nothing to tap.
  const { preview, full } = getImageAddresses(message);
  return (
    <View style={roomStyles.row}>
      {preview && full ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('room.imagePreviewA11y')}
          analytics="realtime-call.realtime_call_room.open_chat_image_preview"
          onPress={() => onOpenImage(full)}
        >
          <RemotePicture url={preview} style={styles.thumbnail} />
        </Pressable>
      ) : (
        <Glyph of={imageOutline} size={18} color={PALETTE.white} />
      )}
      <Text variant="footnote" style={roomStyles.text}>
        {t('room.imageMessageLabel')}
      </Text>
    </View>
  );
}

function ChartButton({ message }: Pick<ChatRowProps, 'message'>) {
  const { t } = useTranslation('party');
  const navigateOnce = useNavigationSingleFlight();
  // Not every context leads to a chart. Without a route the button is left out, and the check on
  // the context also lets the label below use it. The return comes after the hooks, whose order
  // must not change.
  const route = buildMessageChartRoute(message);
  if (!route || !message.context) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('detail.textChat.openChartA11y')}
      analytics="realtime-call.realtime_call_room.open_message_chart"
      hitSlop={6}
      onPress={() => navigateOnce(() => router.push(route))}
      style={[roomStyles.row, styles.chart]}
    >
      <Glyph of={planetOutline} size={16} color={PALETTE.white} />
      <Text variant="caption1" weight="medium" style={[roomStyles.text, roomStyles.shrinks]}>
        {formatMessageChartButtonLabel(message.context, t)}
      </Text>
    </Pressable>
  );
}

/**
 * The remaining props are the sender's and go to the frame as they are. A message that carries
 * only a context shows no text, so on the other side's messages the chart button can stand alone.
 * The user's own messages never get that button. Text still being sent is drawn softer, and a
 * failed message keeps its text above the alert.
 */
export const ChatRow = memo(function ChatRow({ message, translation, onOpenImage, ...sender }: ChatRowProps) {
  const { t } = useTranslation('party');
  return (
    <ChatRowFrame {...sender}>
      {message.type === 'image' && <ImageBody message={message} onOpenImage={onOpenImage} />}
      {message.type === 'text' && !isContextOnly(message) && (
        <Text
          variant="footnote"
          style={message.status === 'sending' ? roomStyles.softText : roomStyles.text}
          testID="realtime-call-room-message"
        >
          {message.text}
        </Text>
      )}
      {translation && (
        <Text variant="footnote" style={styles.translation} testID="realtime-call-room-translation">
          {translation}
        </Text>
      )}
      {message.status === 'failed' && (
        <Text role="alert" variant="caption1" style={styles.failed}>
          {t('detail.textChat.failed')}
        </Text>
      )}
      {!message.isLocal && message.context && <ChartButton message={message} />}
    </ChatRowFrame>
  );
});

/**
 * A minWidth of 0 lets the body shrink beside the avatar instead of being held open by its
 * content. The chart button aligns to the start so that it is as wide as its label, up to the full
 * row. Radii of 14 on 28 and 16 on 32 give a round avatar and rounded button ends.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 4 },
  avatar: { width: 28, height: 28, borderRadius: 14 },
  body: { flex: 1, minWidth: 0 },
  thumbnail: { width: 44, height: 44, borderRadius: 8 },
  translation: { color: CALL_COLORS.gold },
  failed: { color: CALL_COLORS.alarm },
  chart: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 32,
    marginTop: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: PALETTE.brand,
  },
});
