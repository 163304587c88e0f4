/*
 * Draws the top of the timeline from two sources: the conversation and the state of its older
 * pages come from the talk's context, the date from the caller. Since the date is a plain number
 * and the context stays the same while an answer grows, the memo spares this part from rendering
 * with each piece of text.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/time/format-date';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { CharacterAvatarStack } from '../../characters/portraits';
import { useTalk } from './TalkContext';

/** Stands above the oldest message: who has been talking, since when, and the way to what was said before. */
export const TimelineHead = memo(function TimelineHead({ since }: { since: number | undefined }) {
  const { t } = useTranslation('chat');
  const locale = useLocaleStore((state) => state.locale);
  // The conversation is undefined until it has loaded, so the avatars fall back to 'orlavo' and
  // show no target. After a failed load the same button stays, now worded as a retry, with the
  // alert below it. While a page loads the button is disabled, so a second press doesn't ask for
  // it again.
  const { conversation, olderMessages } = useTalk();
  return (
    <View style={styles.head}>
      {olderMessages.hasMore && (
        <Pressable
          accessibilityRole="button"
          analytics="chat.dialogue.older_messages"
          disabled={olderMessages.isLoading}
          hitSlop={10}
          onPress={olderMessages.load}
          style={olderMessages.isLoading && styles.loading}
        >
          <Text style={styles.link}>{t(olderMessages.hasFailed ? 'talk.retry' : 'talk.loadMore')}</Text>
        </Pressable>
      )}
      {olderMessages.hasFailed && (
        <Text role="alert" style={styles.error} testID="chat-older-page-error">
          {t('dialogue.olderPageError')}
        </Text>
      )}
      <CharacterAvatarStack
        sourceRoleId={conversation?.originalRoleId ?? 'orlavo'}
        targetRoleId={conversation?.handoff?.targetRoleId}
        size={100}
      />
      {since && (
        <Text style={styles.date} testID="chat-timeline-date">
          {formatDate(since, locale, { dateStyle: 'medium' })}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 10, paddingTop: 28, paddingBottom: 20, paddingHorizontal: 16 },
  link: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 22 },
  loading: { opacity: 0.5 },
  error: {
    color: PALETTE.danger,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
  },
  date: { color: PALETTE.inkMuted, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
});
