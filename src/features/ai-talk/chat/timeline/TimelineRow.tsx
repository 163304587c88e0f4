/*
 * Draws one entry of the timeline, either a hand-off event or a message with its author,
 * recommendations, cards and offers. What differs from row to row comes in as props, while facts
 * about the whole conversation come from useTalk, so rows must stand inside a TalkProvider. The
 * parts that depend on an id alone are memoized separately, so they are skipped when just the text
 * of their message changes.
 */
import type { ChatAnalysisStatusStage, ChatRoleId } from '@orlavo/shared-types/chat';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { CharacterPortrait } from '../../characters/portraits';
import { RoleRecommendationGroup } from '../../characters/RoleRecommendationGroup';
import type { RenderedMessage } from '../../dialogue/timeline/rendered-message';
import { MoreReadingsCard } from '../tarot/MoreReadingsCard';
import { ChatMessageBubble } from './ChatMessageBubble';
import { ChatUserBubble } from './ChatUserBubble';
import { findAgent, useTalk } from './TalkContext';
import { TarotCardsPreview } from './TarotCardsPreview';

interface TimelineRowProps {
  message: RenderedMessage;
  isLatestAnswer: boolean;
  isMenuOpen: boolean;
  progressStage: ChatAnalysisStatusStage | null;
  /** No tarot reading is left today. */
  offersCreditPacks: boolean;
}

/** A message with all that belongs to it. While an answer grows, only its own row is rendered again. */
export const TimelineRow = memo(function TimelineRow({ message, ...props }: TimelineRowProps) {
  // A message with a handoffEvent is drawn as that event alone; its text, status and the other
  // props are left aside.
  return (
    <View style={styles.row}>
      {message.handoffEvent ? (
        <HandoffEvent {...message.handoffEvent} />
      ) : (
        <MessageRow message={message} {...props} />
      )}
    </View>
  );
});

function HandoffEvent({ kind, targetRoleId }: NonNullable<RenderedMessage['handoffEvent']>) {
  const { t } = useTranslation('chat');
  // An agent that isn't in the list, for instance because the list is still empty, gives an empty
  // name instead of an error.
  const name = findAgent(useTalk().agents, targetRoleId)?.name ?? '';
  return kind === 'joined' ? (
    <Text style={styles.joined}>{t('talk.roleJoined', { name })}</Text>
  ) : (
    <ChatUserBubble text={t('talk.chooseRole', { name })} />
  );
}

function MessageRow({
  message,
  isLatestAnswer,
  isMenuOpen,
  progressStage,
  offersCreditPacks,
}: TimelineRowProps) {
  const { t } = useTranslation('chat');
  const { conversation, regenerate, openAnswerMenu } = useTalk();
  const { role, status, sid, tarotReading } = message;
  // The message's own author comes first, since after a hand-off the answers of two characters
  // stand in one timeline. The conversation's original role fills in for a message that names
  // none.
  const authorRoleId = message.authorRoleId ?? conversation?.originalRoleId ?? 'orlavo';
  const isAnswer = role === 'assistant';
  // Just the character who now leads the conversation can answer again. If 'orlavo' has handed
  // over to 'tarot', a broken answer by 'orlavo' gets no button, while one by 'tarot' does.
  const canRegenerate =
    isAnswer &&
    (status === 'error' || status === 'incomplete') &&
    message.authorRoleId === conversation?.currentRoleId;

  // The button also needs a sid, because that is what regenerate takes to name the answer.
  return (
    <>
      {canRegenerate && regenerate && sid && (
        <Pressable
          accessibilityRole="button"
          analytics="chat.dialogue.regenerate"
          hitSlop={8}
          onPress={() => regenerate(sid)}
          style={styles.regenerate}
        >
          <Text style={styles.link}>{t('dialogue.regenerate')}</Text>
        </Pressable>
      )}
      {isAnswer && <Author roleId={authorRoleId} />}
      <ChatMessageBubble
        variant="talk"
        message={message}
        isLatestAssistantMessage={isLatestAnswer}
        isMenuOpen={isMenuOpen}
        progressStage={progressStage}
        onOpenAssistantMessageMenu={openAnswerMenu}
      />
      <Recommendations messageId={message.id} />
      {!isAnswer && tarotReading && (
        <TarotCardsPreview reading={tarotReading} title={t('tarot.readingTitle')} />
      )}
      {offersCreditPacks && <MoreReadingsCard />}
    </>
  );
}

/**
 * Takes the role and not the message, so the portrait isn't drawn again with every piece of a
 * growing answer.
 */
const Author = memo(function Author({ roleId }: { roleId: ChatRoleId }) {
  const agent = findAgent(useTalk().agents, roleId);
  return (
    <View style={styles.author}>
      <CharacterPortrait roleId={roleId} size={32} avatarUri={agent?.avatar} />
      <Text numberOfLines={1} style={styles.authorName}>
        {agent?.name}
      </Text>
    </View>
  );
});

/** The colleagues that the character has named with this answer. */
const Recommendations = memo(function Recommendations({ messageId }: { messageId: string }) {
  const { conversation, handoff } = useTalk();
  const locale = useLocaleStore((state) => state.locale);
  // The anchor may be the message's id itself or that id without its prefix: 'a1' fits the
  // messages 'a1' and 'assistant:a1', but not 'user:a1'. Without a conversation the result is
  // undefined, and nothing is drawn.
  const anchored = conversation?.recommendations.filter(
    ({ anchorMessageId }) => anchorMessageId === messageId || `assistant:${anchorMessageId}` === messageId,
  );
  // In these phases a hand-off is under way or its outcome is open. After 'error' the groups can
  // be pressed again, which is how a choice is repeated. A handoffCount of 1 disables them
  // whatever the phase, in line with the check in selectRecommendation.
  const isBusy = ['submitting', 'responding', 'verifying'].includes(handoff.phase);
  return anchored?.map((recommendation) => (
    <RoleRecommendationGroup
      key={recommendation.id}
      recommendation={recommendation}
      pendingTargetRoleId={handoff.pendingTargetRoleId ?? undefined}
      disabled={isBusy || conversation?.handoffCount === 1}
      onSelect={(id, targetRoleId) => handoff.selectRecommendation(id, targetRoleId, locale)}
    />
  ));
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingBottom: 16, gap: 8 },
  joined: {
    marginVertical: 12,
    color: PALETTE.inkMuted,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
  regenerate: { alignSelf: 'flex-start' },
  link: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 13, lineHeight: 20 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  authorName: {
    flexShrink: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 16,
    lineHeight: 24,
  },
});
