/*
 * Renders the bar above a conversation: back, the character's name as the button that opens the
 * history, and a button for a new conversation. The name is looked up among the agents by the role
 * the conversation began with, while the scenery behind follows its current role, so after a
 * handoff the two can differ. Navigation is left to useTalkNavigation, and opening the history to
 * the caller.
 */
import type { ChatAgent } from '@orlavo/shared-types/chat';
import { memo } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowBack } from '@/ui/pictures/glyphs/arrow-back';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { createOutline } from '@/ui/pictures/glyphs/create-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { findAgent, type TalkRecord } from '../timeline/TalkContext';
import { TalkCanopy } from './TalkScenery';
import { useTalkNavigation } from './use-talk-navigation';

interface TalkHeaderProps {
  conversation: TalkRecord | undefined;
  agents: readonly ChatAgent[];
  /** None where there is no history to open. */
  onHistory?: () => void;
}

/**
 * memo skips a render only when all three props keep their identity, so a caller that passes a new
 * onHistory function each time loses the benefit.
 */
export const TalkHeader = memo(function TalkHeader({ conversation, agents, onHistory }: TalkHeaderProps) {
  const { goBack, startConversation } = useTalkNavigation(conversation);
  // Before the conversation has loaded, the name of 'orlavo' is looked up instead. If no agent
  // matches, the title is empty and the chevron is hidden with it.
  const title = findAgent(agents, conversation?.originalRoleId ?? 'orlavo')?.name ?? '';
  const { t } = useTranslation('chat');
  // Added to the padding so that the buttons clear the status bar: an inset of 47 gives 55.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + 8 }]}>
      <TalkCanopy roleId={conversation?.currentRoleId} />
      <GlassIconButton
        accessibilityLabel={t('directMessaging.back')}
        analytics="chat.talk.back"
        hitSlop={10}
        onPress={goBack}
        tapGroup="back"
      >
        <Glyph of={arrowBack} size={22} color={PALETTE.inkSoft} />
      </GlassIconButton>
      <Pressable
        accessibilityLabel={`${title}, ${t('talk.history')}`}
        accessibilityRole="button"
        analytics="chat.talk.history"
        disabled={!onHistory}
        onPress={() => {
          // The keyboard is closed before the history opens, so it does not stay up over it.
          Keyboard.dismiss();
          // The button is disabled without a handler; the optional call also satisfies the type.
          onHistory?.();
        }}
        style={styles.title}
        testID="talk-chat-history"
      >
        <Text numberOfLines={1} style={styles.name}>
          {title}
        </Text>
        {title !== '' && <Glyph of={chevronDown} size={14} color={PALETTE.inkSoft} />}
      </Pressable>
      {conversation ? (
        <GlassIconButton
          accessibilityLabel={t('talk.newConversation')}
          analytics="chat.talk.new_conversation"
          hitSlop={10}
          onPress={startConversation}
          testID="chat-header-new-conversation"
        >
          <Glyph of={createOutline} size={20} color={PALETTE.inkSoft} />
        </GlassIconButton>
      ) : (
        <View style={styles.noButton} />
      )}
    </View>
  );
});

/**
 * zIndex keeps the header above what follows it on the screen. In the title, minWidth: 0 and the
 * name's flexShrink let a long name shrink and end in an ellipsis instead of pushing the buttons
 * out. The empty noButton box holds room on the right while there is no conversation, so the title
 * does not spread into it.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 6,
  },
  title: {
    flex: 1,
    minWidth: 0,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  name: {
    flexShrink: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 17,
    lineHeight: 26,
  },
  noButton: { width: 40 },
});
