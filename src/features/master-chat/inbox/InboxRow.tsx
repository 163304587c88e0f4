/*
 * Draws one conversation of the inbox as a pressable row: picture, name, time, user id and a
 * preview of the latest message. It holds no state; the item brings the data and the parent
 * decides what a press does. Missing parts have a substitute, so the row keeps its shape without a
 * picture, a name or a preview.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { formatConversationTimestamp } from './format-conversation-timestamp';
import type { InboxItem } from './use-master-chat-inbox';

export function InboxRow({
  item,
  isRefreshing,
  onPress,
}: {
  item: InboxItem;
  /**
   * Affects only the words shown while there is no preview text: loading during a refresh, else an
   * invitation to open the conversation. An empty preview counts as none, and an existing one
   * stays visible during a refresh.
   */
  isRefreshing: boolean;
  onPress: () => void;
}) {
  const { t } = useTranslation('masterChat');
  const { counterpart, session, previewText, previewTimestamp } = item;
  // First character of the trimmed name, for the fallback picture: ' chen' gives 'c', shown as
  // 'C'. Taking a string apart this way goes by code points, so an emoji made of a surrogate pair
  // is not cut in half. A blank name yields nothing and falls back to '?'.
  const [initial = '?'] = counterpart.name.trim();
  return (
    <Pressable
      accessibilityRole="button"
      analytics="master-chat.master_chat_inbox.open_thread"
      onPress={onPress}
      style={styles.row}
    >
      <RemotePicture
        url={counterpart.avatarUrl}
        style={styles.avatar}
        fallback={
          <View style={[styles.avatar, styles.badge]}>
            <Text variant="heading" weight="semiBold" style={styles.initial}>
              {initial.toUpperCase()}
            </Text>
          </View>
        }
      />
      <View style={styles.words}>
        <View style={styles.head}>
          <Text variant="callout" weight="semiBold" numberOfLines={1} style={styles.name}>
            {counterpart.name}
          </Text>
          <Text variant="caption1" style={styles.note}>
            {formatConversationTimestamp(previewTimestamp, session.updatedAt)}
          </Text>
        </View>
        <Text variant="caption1" numberOfLines={1} style={styles.note}>
          {`${t('inbox.userIdPrefix')} ${counterpart.userIdDisplay ?? counterpart.userId}`}
        </Text>
        <Text variant="footnote" weight="regular" numberOfLines={2} style={styles.preview}>
          {previewText || t(isRefreshing ? 'inbox.latestMessageLoading' : 'inbox.openConversation')}
        </Text>
      </View>
      <Glyph of={chevronForward} size={18} color={PALETTE.greyViolet} />
    </Pressable>
  );
}

/**
 * `avatar` serves both the picture and its fallback, so the row does not shift when one takes the
 * other's place; a radius of 26 is half of 52 and makes a circle. `flex: 1` on `name` lets a long
 * name be cut short instead of pushing the time out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  avatar: { width: 52, height: 52, borderRadius: 26 },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: PALETTE.brandTint },
  initial: { color: PALETTE.brandDeep },
  words: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, color: PALETTE.ink },
  note: { color: PALETTE.inkMuted },
  preview: { color: PALETTE.inkSoft },
});
