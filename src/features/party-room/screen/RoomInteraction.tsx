/*
 * Lays the chat, the captions and the composer over the room from the bottom up, and lifts them
 * with the keyboard. The composer's state decides most of the layout: whether a keyboard covers
 * the room, whether the actions give way to writing, and how tall the panel is. Behind the panel
 * lies a dimmed area that closes the keyboard when touched. The draft lives in a store of its own,
 * so that letters reach the text field without passing through the history.
 */
import { type ComponentProps, type ReactNode, type Ref, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { useMessagingTakeover } from '@/features/chat-client/public/takeover';
import { TakeoverNotice } from '@/features/chat-client/public/takeover-notice';
import { useTranslation } from '@/i18n';
import { KeyboardLiftedView, useIsKeyboardUp, useIsTyping } from '@/platform/keyboard';
import { withoutSecondTap } from '@/platform/modal';
import { NATIVE_DRIVER } from '@/platform/motion';
import { usePageHeight } from '@/platform/strip-below';
import { PALETTE } from '@/ui/look/colors';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { Pressable } from '@/ui/press/Pressable';
import type { ChatSender } from '../chat/panel/ChatRow';
import { LiveRoomComposerBar } from '../chat/panel/LiveRoomComposerBar';
import { LIVE_ROOM_EMOJI_KEYBOARD_HEIGHT, LiveRoomEmojiKeyboard } from '../chat/panel/LiveRoomEmojiKeyboard';
import { useMessageSender } from '../chat/panel/use-message-sender';
import { type RoomComposer, useRoomComposer } from '../chat/panel/use-room-composer';
import { selectWhyNotWrite } from '../chat/writing';
import { useRoomBackKey } from '../leaving/use-room-back-key';
import { useShownRoom } from '../runtime/shown-room';
import type { LiveRoomEngagementLayerHandle } from './hearts/LiveRoomEngagementLayer';
import { RoomHistory } from './RoomHistory';
import type { RoomKind } from './room-kinds';

const { emoji: EmojiIcon } = partyRoomIcons;

interface RoomInteractionProps {
  kind: RoomKind;
  roomId: string;
  /** Where the room's own part ends. While somebody writes, the chat may rise over it. */
  top: number;
  hearts: Ref<LiveRoomEngagementLayerHandle>;
  /**
   * Drawn inside the composer bar, which is told to hide them while the user writes.
   */
  actions: ReactNode;
  onSenderPress: (sender: ChatSender) => void;
}

/** Chat, captions and composer, which follow the keyboard. */
export function RoomInteraction({ kind, roomId, top, hearts, actions, onSenderPress }: RoomInteractionProps) {
  const { t } = useTranslation('party');
  const { bottom } = useSafeAreaInsets();
  const height = usePageHeight();
  const { texts, testID } = kind;
  // The draft is a store, of which this component selects just whether it holds text. Going from
  // "H" to "Hi" leaves that answer true, so the draft alone doesn't draw the room again.
  const composer = useRoomComposer();
  const sender = useMessageSender({ composer, notices: texts });
  // The selector can give other reasons for not writing. Only "hidden" takes the messages away as
  // well.
  const isChatHidden = useShownRoom(selectWhyNotWrite) === 'hidden';
  const isKeyboardUp = useIsKeyboardUp();
  const isTyping = useIsTyping();
  const isTakenOver = useMessagingTakeover((state) => state.isTakenOver);
  // The emoji keyboard is a view of the room and not the system's keyboard, so both have to be
  // asked.
  const isCovered = composer.isEmojiUp || isKeyboardUp;
  // While the chat is hidden, a draft can't be sent or seen.
  const hasDraft = useStore(composer.draft, ({ text }) => text.trim() !== '');
  // A draft can keep the composer in its writing form after the keyboard is gone, as long as
  // useIsTyping holds. A draft of spaces is trimmed to nothing and doesn't count.
  const isWriting = isCovered || (!isChatHidden && hasDraft && isTyping);
  // The system doesn't know the emoji keyboard as a keyboard, so the back key is given its
  // dismissal here.
  useRoomBackKey(composer.isEmojiUp, composer.dismiss);

  // On a page of 800 with the stage ending at 300, the panel is 500 high. The emoji keyboard is
  // drawn inside the composer bar, hence inside the panel, so its height is added while it is up,
  // and the bottom inset is then left out.
  return (
    <KeyboardLiftedView
      coveredHeight={composer.isEmojiUp ? LIVE_ROOM_EMOJI_KEYBOARD_HEIGHT : bottom}
      style={styles.layer}
    >
      <Dim
        isShown={isCovered}
        analytics={`${kind.analytics}.dismiss_${composer.isEmojiUp ? 'emoji_keyboard' : 'keyboard_overlay'}`}
        onPress={composer.dismiss}
      />
      <View
        style={[
          styles.panel,
          { height: height - top + (composer.isEmojiUp ? LIVE_ROOM_EMOJI_KEYBOARD_HEIGHT : 0) },
        ]}
      >
        <RoomHistory
          kind={kind}
          roomId={roomId}
          isChatHidden={isChatHidden}
          hearts={hearts}
          onSenderPress={onSenderPress}
        />
        {isTakenOver && <TakeoverNotice onDark style={styles.takeover} />}
        <RoomComposerBar
          draft={composer.draft}
          messageSelection={composer.caret}
          onChangeText={composer.onChangeText}
          onSelectionChange={composer.onSelectionChange}
          onFocus={composer.onFocus}
          onSend={sender.send}
          sending={sender.isSending}
          sendLabel={t(texts.send)}
          sendAccessibilityLabel={t(texts.sendA11y)}
          sendAnalytics={`${kind.analytics}.send_message`}
          placeholder={t(texts.placeholder)}
          hidden={isChatHidden}
          hiddenPlaceholder={t(texts.hidden)}
          emojiIcon={<EmojiIcon width={24} height={24} color={PALETTE.white} />}
          emojiAccessibilityLabel={t(texts.emojiA11y)}
          emojiAnalytics={kind.emojiAnalytics}
          onEmojiPress={composer.toggleEmoji}
          keyboard={
            <LiveRoomEmojiKeyboard
              onEmojiSelected={composer.insertEmoji}
              testID={`${testID}-emoji-keyboard`}
            />
          }
          keyboardVisible={composer.isEmojiUp}
          actions={actions}
          hideActions={isWriting}
          useKeyboardLayout={isWriting}
          bottomInset={composer.isEmojiUp ? 0 : bottom}
          glassSurface={kind.isOverVideo}
          inputRef={composer.inputRef}
          testID={`${testID}-composer`}
        />
      </View>
    </KeyboardLiftedView>
  );
}

/**
 * The bar below takes the draft as text, and this wrapper takes the store instead, which moves the
 * subscription out of RoomInteraction.
 */
interface RoomComposerBarProps extends Omit<ComponentProps<typeof LiveRoomComposerBar>, 'draft'> {
  draft: RoomComposer['draft'];
}

/** All of the room that a letter draws anew. */
const RoomComposerBar = ({ draft, ...bar }: RoomComposerBarProps) => (
  <LiveRoomComposerBar {...bar} draft={useStore(draft).text} />
);

interface DimProps {
  isShown: boolean;
  analytics: string;
  onPress: () => void;
}

/** Lies over the room while a keyboard is up, and closes it. */
function Dim({ isShown, analytics, onPress }: DimProps) {
  const { t } = useTranslation('party');
  const opacity = useAnimatedValue(0);
  // Fades in over 180 ms and out over 120. The cleanup stops the running fade before the next
  // begins, so a quick change of mind goes on from the opacity reached instead of having two
  // motions at work on one value.
  useEffect(() => {
    const motion = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: isShown ? 180 : 120,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [isShown, opacity]);
  // The view stays mounted to fade out, but the button and the view's touches go at once, so a tap
  // during those 120 ms already reaches the room.
  return (
    <Animated.View style={[styles.dim, { opacity, pointerEvents: isShown ? 'auto' : 'none' }]}>
      {isShown && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('voiceRoom.a11y.dismissEmojiKeyboard')}
          activeOpacity={1}
          analytics={analytics}
          onPress={withoutSecondTap(onPress)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Animated.View>
  );
}

/**
 * The dimmed area comes before the panel and so lies beneath it. Thanks to box-none, a touch on an
 * empty part of the panel falls through to it and closes the keyboard.
 */
const styles = StyleSheet.create({
  takeover: { marginHorizontal: 12, marginBottom: 8 },
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  // What needs more room than there is reaches up, and leaves the composer where it is.
  panel: { flexShrink: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
