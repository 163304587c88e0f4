/*
 * Shows what arrives in the room: hearts over the chat, and captions beneath it. Messages, like
 * bursts and captions each come from a hook in the component that draws them, and the memo around
 * each component keeps a change in one from drawing its siblings. The hearts' ref is passed down
 * to the engagement layer, so that a component further up can reach its handle. On low screens the
 * captions shrink to the latest spoken line.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { memo, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type LiveCaptionItem, LiveCaptionOverlay } from '@/features/captions/public/overlay';
import { useTranslation } from '@/i18n';
import type { ChatSender } from '../chat/panel/ChatRow';
import { LiveRoomChatPanel } from '../chat/panel/LiveRoomChatPanel';
import { useRoomMessages } from '../chat/panel/use-room-messages';
import { useSenders } from '../chat/panel/use-senders';
import { usePartyCaptionItems } from '../media/captions/party-captions';
import { selectActiveSnapshot } from '../runtime/room-state';
import { useShownRoom } from '../runtime/shown-room';
import {
  LiveRoomEngagementLayer,
  type LiveRoomEngagementLayerHandle,
} from './hearts/LiveRoomEngagementLayer';
import { HEARTS_SHOWN_MS, usePassingLikeBursts } from './hearts/use-passing-like-bursts';
import type { RoomKind } from './room-kinds';
import { useOwnProfile } from './use-own-profile';

/** Below this height, captions leave their room to the chat. */
const LOW_SCREEN = 640;
/**
 * Applies to the one caption that is left on a low screen. Elsewhere the overlay gets no limit
 * from here.
 */
const LINES_ON_LOW_SCREEN = 1;

interface RoomHistoryProps {
  kind: RoomKind;
  roomId: string;
  isChatHidden: boolean;
  hearts: Ref<LiveRoomEngagementLayerHandle>;
  /**
   * Compared by reference by the memo below, so a caller that passes a new function on each render
   * makes the whole history draw again.
   */
  onSenderPress: (sender: ChatSender) => void;
}

/** What others send: hearts, messages and, by voice, captions. Typing doesn't draw it again. */
export const RoomHistory = memo(({ kind, roomId, isChatHidden, hearts, onSenderPress }: RoomHistoryProps) => {
  const { t } = useTranslation('party');
  const { texts, testID } = kind;
  // Works in both directions: it supplies the messages and their translations, and the panel
  // reports to it which messages are visible.
  const chat = useRoomMessages(roomId);
  return (
    <>
      <View style={styles.history}>
        <Hearts ref={hearts} kind={kind} />
        <LiveRoomChatPanel
          messages={chat.messages}
          fallback={{ selfName: t(texts.self), guestName: t(texts.guest) }}
          translationOf={chat.translationOf}
          senderOf={useSenders(chat.messages)}
          hidden={isChatHidden}
          hiddenText={t(texts.hidden)}
          onSenderPress={onSenderPress}
          onVisibleMessageIdsChange={chat.onVisibleMessageIdsChange}
          testID={`${testID}-chat`}
        />
      </View>
      <Captions />
    </>
  );
});

/**
 * Kept apart from the chat so that passing bursts and a change of the own profile don't draw the
 * message list.
 */
const Hearts = memo(({ ref, kind }: { ref: Ref<LiveRoomEngagementLayerHandle>; kind: RoomKind }) => {
  const { t } = useTranslation('party');
  const { texts, testID } = kind;
  const own = useOwnProfile(t(texts.self));
  return (
    <LiveRoomEngagementLayer
      ref={ref}
      giftName={t(texts.heart)}
      likeBursts={usePassingLikeBursts()}
      localDisplayMs={HEARTS_SHOWN_MS}
      localSenderName={own.name}
      localSenderAvatarUrl={own.avatarUrl}
      testID={`${testID}-engagement`}
    />
  );
});

/** The translation in place of what was said. */
const inReadersWords = (item: LiveCaptionItem): LiveCaptionItem =>
  item.translatedText ? { ...item, originalText: null } : item;

/**
 * Takes no props, so it is drawn again only by its own hooks: the shown snapshot, the caption
 * items, the language and the window's size.
 */
const Captions = memo(() => {
  const { t } = useTranslation('party');
  const snapshot: VoiceRoomSnapshot | null = useShownRoom(selectActiveSnapshot);
  const items = usePartyCaptionItems(snapshot, t('captions.unknownSpeaker'));
  const isLow = useWindowDimensions().height < LOW_SCREEN;
  // Items without any text are dropped before the last one is taken. With "Hi" followed by an item
  // that is still empty, a low screen keeps "Hi" instead of a blank line. A translated item then
  // loses its original, which leaves the single line to the translation.
  const spoken = items.filter(({ originalText, translatedText }) => originalText || translatedText);
  return (
    <View style={styles.captions}>
      <LiveCaptionOverlay
        items={isLow ? spoken.slice(-1).map(inReadersWords) : items}
        numberOfLines={isLow ? LINES_ON_LOW_SCREEN : undefined}
      />
    </View>
  );
});

/**
 * The chat grows into the free space, and the captions take the height of their text but may
 * shrink to nothing. As they are aligned to the end and clipped, the oldest lines are cut first.
 */
const styles = StyleSheet.create({
  history: {
    flex: 1,
    // The newest message is always seen, however much is spoken.
    minHeight: 52,
    paddingHorizontal: 12,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  // On a low screen the latest words keep their place, and the composer its own.
  captions: {
    flexShrink: 1,
    minHeight: 0,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    pointerEvents: 'none',
  },
});
