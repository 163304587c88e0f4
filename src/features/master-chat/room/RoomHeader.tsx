/*
 * Draws the room's top bar: the back button, the name with a status line under it, and one action
 * button. It keeps no state; the screen decides which action there is and whether it can be
 * pressed. A null action removes both the status line and the button, which is how the page
 * without a session uses it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { BackButton } from '@/ui/buttons/BackButton';
import { PALETTE } from '@/ui/look/colors';
import { HEADER_HORIZONTAL_PADDING, HEADER_TOP_OFFSET } from '@/ui/page/headers';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { BRAND_FILL, DISABLED_FILL } from './fills';
import type { ConsultationStatus } from './progress';

interface RoomHeaderProps {
  /**
   * Null, undefined and an empty string all fall back to the general title, so the bar has a
   * heading before the other person is known.
   */
  name: string | null | undefined;
  /**
   * With null the line is empty but keeps its height of 18, so the name doesn't jump when the
   * status comes.
   */
  status: ConsultationStatus | null;
  /**
   * Typing wins over the status: the dot and the typing text stand in its place until this is
   * false again.
   */
  isTyping: boolean;
  /**
   * The kind is also the last part of the label's translation key, so a new kind needs a text of
   * the same name. Disabled changes the colours as well as the press.
   */
  action: { kind: 'end' | 'reportAndBlock'; disabled: boolean; onPress: () => void } | null;
  onBack: () => void;
}

export function RoomHeader({ name, status, isTyping, action, onBack }: RoomHeaderProps) {
  const { t } = useTranslation('party');
  // Null without an action. The button below is drawn only when there is a label, and that test is
  // also what makes it right to read action.disabled and action.onPress there.
  const actionLabel = action && t(`detail.textChat.consultationCard.${action.kind}`);
  return (
    <View style={styles.header}>
      <BackButton
        accessibilityLabel={t('detail.a11y.back')}
        analytics="master-chat.master_chat.back"
        onPress={onBack}
      />
      <View style={styles.titles}>
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          variant="callout"
          weight="medium"
          style={styles.name}
        >
          {name || t('detail.methods.textChat')}
        </Text>
        {action && (
          <View style={styles.status} testID="master-chat-status">
            {isTyping && <View style={styles.dot} />}
            <Text numberOfLines={1} style={styles.statusText}>
              {isTyping
                ? t('detail.textChat.thinking')
                : status && t(`detail.textChat.consultationCard.status.${status}`)}
            </Text>
          </View>
        )}
      </View>
      {actionLabel && (
        <Pressable
          accessibilityLabel={actionLabel}
          accessibilityRole="button"
          accessibilityState={{ disabled: action.disabled }}
          analytics="master-chat.master_chat.header_action"
          disabled={action.disabled}
          hitSlop={6}
          onPress={action.onPress}
          style={styles.action}
        >
          <Gradient colors={action.disabled ? DISABLED_FILL : BRAND_FILL} style={styles.actionFace}>
            <Text numberOfLines={2} weight="medium" style={styles.actionLabel}>
              {actionLabel}
            </Text>
          </Gradient>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The titles take the free width and may shrink to nothing, so a long name is cut to one line
 * instead of pushing the button out. The button stops at 42% of the row, and its label wraps to a
 * second line.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: HEADER_HORIZONTAL_PADDING,
    paddingVertical: HEADER_TOP_OFFSET,
  },
  titles: { flex: 1, minWidth: 0 },
  name: { color: PALETTE.ink },
  status: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 18 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: PALETTE.brand },
  statusText: { flexShrink: 1, color: PALETTE.inkMuted, fontSize: 12, lineHeight: 18 },
  action: { maxWidth: '42%' },
  actionFace: {
    minHeight: 32,
    minWidth: 60,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
  },
  actionLabel: { color: PALETTE.white, fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
