/*
 * Draws the two kinds of row in the message center, one for a category and one for a direct
 * conversation, both with the same picture, text and badge layout. A conversation row can slide
 * left to uncover a hide button lying beneath it. Whether it is open is the row's own state, set
 * by swipes, focus and presses, and an effect turns that state into movement. What hiding and
 * opening do is left to the parent's callbacks.
 */
import type { DirectConversation } from '@orlavo/shared-types/direct-message';
import type { MessageCenterCategorySummary } from '@orlavo/shared-types/message-center';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { SwipeArea } from '@/platform/swipe';
import { PALETTE } from '@/ui/look/colors';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { Glyph } from '@/ui/pictures/Glyph';
import { chatboxEllipses } from '@/ui/pictures/glyphs/chatbox-ellipses';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { flash } from '@/ui/pictures/glyphs/flash';
import { person } from '@/ui/pictures/glyphs/person';
import { trashOutline } from '@/ui/pictures/glyphs/trash-outline';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { UnreadBadge } from '@/ui/text/UnreadBadge';
import { formatConversationTime } from './format-conversation-time';

/**
 * Used both for the distance the card slides and for the width of the button beneath, so the open
 * card uncovers exactly the button.
 */
const ACTION_WIDTH = 64;
const SLIDE_MS = 160;
/**
 * Keyed by category. `title` is the last part of a translation key and not text to show, and `as
 * const` keeps it literal, so the key built from it has a narrow type.
 */
const LOOKS = {
  new_followers: { title: 'newFollowers', colors: [PALETTE.brand, PALETTE.brandSoft], glyph: person },
  system: { title: 'system', colors: ['#FF9DCD', '#EE5EA5'], glyph: flash },
  service: { title: 'service', colors: ['#FFE979', '#F7C846'], glyph: chatboxEllipses },
} as const;

export function CategoryRow({
  category,
  onPress,
}: {
  category: MessageCenterCategorySummary;
  onPress(): void;
}) {
  const { t } = useTranslation('chat');
  // Each category that can arrive needs an entry in LOOKS; without one, this destructuring would
  // throw while rendering.
  const { title, colors, glyph } = LOOKS[category.category];
  // A missing preview is replaced by the text for no new messages. Since `??` is used, an empty
  // string would be shown as it is.
  return (
    <Pressable
      accessibilityRole="button"
      analytics="message-center.open_category"
      onPress={onPress}
      style={styles.card}
    >
      <Gradient colors={colors} style={styles.circle}>
        <Glyph of={glyph} size={24} color={PALETTE.white} />
      </Gradient>
      <Words
        title={t(`directMessaging.messageCenter.${title}`)}
        preview={category.latestPreview ?? t('directMessaging.messageCenter.noNewMessages')}
      />
      <UnreadBadge count={category.unreadCount} testID={`message-center-unread-${category.category}`} />
      <Glyph of={chevronForward} size={18} color={PALETTE.greyViolet} />
    </Pressable>
  );
}

interface ConversationRowProps {
  conversation: DirectConversation;
  locale: string;
  onHide(): void;
  onPress(): void;
}

/**
 * The row doesn't remove itself when hidden. It calls onHide and stays until the parent leaves it
 * out of the list, so the parent can bring it back after a failure.
 */
export function ConversationRow({ conversation, locale, onHide, onPress }: ConversationRowProps) {
  const { t } = useTranslation('chat');
  const { id, target, lastMessagePreview, lastActivityAt, unreadCount } = conversation;
  // The one source for the card's position; `shift` only follows it, so handlers set this and
  // never move the card themselves.
  const [isOpen, setOpen] = useState(false);
  const shift = useAnimatedValue(0);

  // Slides the card to -64 when open and back to 0 when closed. The cleanup stops a running slide
  // before the next one starts, so a quick change of direction continues from where the card is
  // and two animations never drive the same value.
  useEffect(() => {
    const slide = Animated.timing(shift, {
      toValue: isOpen ? -ACTION_WIDTH : 0,
      duration: SLIDE_MS,
      useNativeDriver: false,
    });
    slide.start();
    return () => slide.stop();
  }, [isOpen, shift]);

  // The sign of dx decides: -40 opens the row, 40 closes it. Focus on the hide button opens the
  // row as well, since the button would otherwise be focused while covered by the card, and blur
  // closes it again. A press on an open card only closes it, so the conversation opens from the
  // closed state alone.
  return (
    <SwipeArea enabled onSwipe={(dx) => setOpen(dx < 0)} style={styles.swipe}>
      {/* Under the card, where a keyboard or a screen reader finds it without a swipe. */}
      <Pressable
        accessibilityLabel={t('directMessaging.messageCenter.hideConversation')}
        accessibilityRole="button"
        analytics="message-center.hide_direct_conversation"
        onBlur={() => setOpen(false)}
        onFocus={() => setOpen(true)}
        onPress={onHide}
        style={styles.hide}
        testID={`message-center-hide-${id}`}
      >
        <Glyph of={trashOutline} size={22} color={PALETTE.white} />
      </Pressable>
      <Animated.View style={[styles.slider, { transform: [{ translateX: shift }] }]}>
        <Pressable
          accessibilityRole="button"
          analytics="message-center.open_direct_conversation"
          onPress={() => (isOpen ? setOpen(false) : onPress())}
          style={styles.card}
        >
          <RemotePicture
            url={target.avatarUrl}
            style={styles.circle}
            fallback={
              <View style={[styles.circle, styles.tinted]}>
                <Glyph of={person} size={24} color={PALETTE.brandSoft} />
              </View>
            }
          />
          <Words
            title={target.name}
            preview={lastMessagePreview ?? t('directMessaging.messageCenter.startChat')}
          />
          <View style={styles.side}>
            <Text variant="caption1" weight="regular" style={styles.note}>
              {formatConversationTime(lastActivityAt, locale)}
            </Text>
            <UnreadBadge count={unreadCount} testID="message-center-conversation-unread" />
          </View>
        </Pressable>
      </Animated.View>
    </SwipeArea>
  );
}

/**
 * Both texts are held to one line, and the column takes the width left over by its neighbours, so
 * a long name or preview is cut short instead of pushing the badge out of the row.
 */
const Words = ({ title, preview }: { title: string; preview: string }) => (
  <View style={styles.words}>
    <Text variant="callout" weight="semiBold" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <Text variant="footnote" weight="regular" numberOfLines={1} style={styles.note}>
      {preview}
    </Text>
  </View>
);

/**
 * The hide button is placed absolutely and comes before the slider, so the slider's opaque white
 * covers it until the card moves. `overflow: 'hidden'` on the swipe area cuts off the part of the
 * card that slides out on the left.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 20,
    backgroundColor: PALETTE.white,
  },
  circle: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  tinted: { backgroundColor: PALETTE.brandTint },
  words: { flex: 1, gap: 2 },
  title: { color: PALETTE.ink },
  note: { color: PALETTE.inkMuted },
  side: { minHeight: 42, alignItems: 'flex-end', gap: 6 },
  swipe: { borderRadius: 20, overflow: 'hidden' },
  slider: { backgroundColor: PALETTE.white },
  // Inset by a hair, or its red would show around the closed card's corners.
  hide: {
    position: 'absolute',
    top: 1,
    right: 1,
    bottom: 1,
    width: ACTION_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: PALETTE.danger,
  },
});
