/*
 * Holds the draft of a message and sends it through the room. A send empties the field at once and
 * puts the text back if the message doesn't go out, unless the user has typed in the meantime.
 * Text that came back is tied to its message's id, so it goes away again if that message is sent
 * after all. The context of a customer's message comes from the choice, which the screen's pickers
 * share. The button waits for the connection, while typing doesn't.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModeChip, ProfileChip } from '@/features/message-context/public/chips';
import { selectProfileKey } from '@/features/message-context/public/context';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { newUuid } from '@/platform/ids';
import { MessageInput } from '@/platform/message-input';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowUp } from '@/ui/pictures/glyphs/arrow-up';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Text } from '@/ui/text/Text';
import { BRAND_FILL, DISABLED_FILL } from '../fills';
import type { MasterChatRoomMessage } from '../state/room-message';
import type { MasterChatRoom } from '../state/use-master-chat-room';
import type { ContextChoice } from './use-context-choice';

/**
 * The input reports its own height, and the style keeps it between these two: a reported 150 is
 * drawn as 112.
 */
const MIN_HEIGHT = 56;
const MAX_HEIGHT = 112;

interface ComposerProps {
  room: MasterChatRoom;
  /** The master's messages are about no chart. */
  choice: ContextChoice | null;
  /**
   * Stops both typing and sending, and takes the focus away.
   */
  isClosed: boolean;
  /**
   * Asked at the moment of sending and not for the button's look, since the check may ask the user
   * for a profile.
   */
  isAllowed: () => boolean;
  /**
   * Runs before the message is handed to the room, not after it has arrived.
   */
  onSend: () => void;
}

/** It holds the text itself, so that typing renders nothing else. */
export function Composer({ room, choice, isClosed, isAllowed, onSend }: ComposerProps) {
  const { t } = useTranslation('party');
  const { bottom } = useSafeAreaInsets();
  const input = useRef<TextInputInstance>(null);
  const [text, setText] = useState('');
  const [height, setHeight] = useState(MIN_HEIGHT);
  // A ref and not state: it needs no render, and a send that is still waiting can read the newest
  // number, where a state value would be the one from its own render.
  const edits = useRef(0);
  // Of the message whose text came back.
  const [unsentId, setUnsentId] = useState<string | null>(null);
  const isUnsent = ({ clientMessageId }: MasterChatRoomMessage) => clientMessageId === unsentId;
  // Set during render, so the delivered text isn't shown for another frame. Clearing the id makes
  // the condition false on the next pass, which ends the repeat. Without this the user could send
  // the same text twice.
  if (unsentId && room.messages.some((message) => message.status === 'sent' && isUnsent(message))) {
    setUnsentId(null);
    setText('');
    setHeight(MIN_HEIGHT);
  }

  useEffect(() => {
    if (isClosed) input.current?.blur();
  }, [isClosed]);

  function edit(next: string) {
    edits.current++;
    // From the first change on, the text is a new draft, and a late delivery of the old message
    // must not wipe it.
    setUnsentId(null);
    setText(next);
    // Blank text sends no signal, so clearing the field doesn't look like typing.
    if (next.trim()) room.sendTypingSignal();
  }

  // The single flight keeps a second press from sending the same text while the first is under
  // way.
  const sending = useAsyncSingleFlight(async () => {
    if (!isAllowed()) return;
    const context = choice?.takeContext();
    // Null stops the send with the text still in the field. Undefined, which is what a master
    // without a choice has, goes on.
    if (context === null) return;
    // Taken before the field is emptied. The emptying uses setText and not edit, so it doesn't
    // count as a change by the user.
    const editsBefore = edits.current;
    setText('');
    setHeight(MIN_HEIGHT);
    input.current?.focus();
    onSend();
    // Made here, so that the message can be found again in the room's list if its text comes back.
    const id = newUuid();
    const isOut = await room.sendMessage(text, context, id);
    // If the count was 12 at the start and one letter was typed since, it is 13 and the failed
    // text stays out, as it would overwrite the new draft. If it is still 12, the text returns as
    // it was, spaces included.
    if (isOut || edits.current !== editsBefore) return;
    setText(text);
    setUnsentId(id);
  });

  const isReady = room.connectionState === 'connected' && !room.isLoading && !isClosed;
  const placeholder = t(choice ? 'detail.textChat.placeholder' : 'detail.textChat.replyPlaceholder');
  // Text of nothing but spaces can't be sent, though the message itself goes out untrimmed.
  const canSend = isReady && !sending.isRunning && text.trim() !== '';

  return (
    <View style={[styles.dock, { paddingBottom: bottom + 10 }]}>
      {choice?.isIncomplete && (
        <Text role="alert" variant="footnote" style={styles.validation}>
          {t(selectProfileKey(choice.mode))}
        </Text>
      )}
      <FieldFrame style={[styles.field, isClosed && styles.closed]}>
        <MessageInput
          ref={input}
          accessibilityLabel={placeholder}
          editable={!isClosed}
          onChangeText={edit}
          onHeight={setHeight}
          placeholder={placeholder}
          placeholderTextColor={PALETTE.greyDark}
          style={[styles.input, { height }]}
          testID="master-chat-input"
          value={text}
        />
        <View style={styles.controls}>
          <View style={styles.chips}>{choice && <Chips choice={choice} />}</View>
          <Pressable
            accessibilityLabel={t('detail.textChat.sendMessage')}
            accessibilityRole="button"
            accessibilityState={{ disabled: !canSend }}
            analytics="master-chat.master_chat.send_message"
            disabled={!canSend}
            hitSlop={6}
            onPress={() => void sending.run()}
          >
            <Gradient colors={canSend ? BRAND_FILL : DISABLED_FILL} style={styles.send}>
              {sending.isRunning ? (
                <Text style={styles.sending}>{t('detail.textChat.sending')}</Text>
              ) : (
                <Glyph of={arrowUp} size={18} color={PALETTE.white} />
              )}
            </Gradient>
          </Pressable>
        </View>
      </FieldFrame>
    </View>
  );
}

/**
 * The chips keep nothing themselves: each press changes the shared choice, so the pickers around
 * the room and the next send see the same mode and profile.
 */
const Chips = ({ choice }: { choice: ContextChoice }) => (
  <>
    <ModeChip
      mode={choice.mode}
      modes={choice.modes}
      isMenuOpen={choice.opened === 'menu'}
      onPress={choice.toggleMenu}
      onCloseMenu={choice.close}
      onSelect={choice.selectMode}
    />
    <ProfileChip
      analytics="master-chat.master_chat"
      mode={choice.mode}
      profiles={choice.profiles}
      onPress={choice.openPicker}
      onClear={choice.clearProfile}
    />
  </>
);

/**
 * The send button has a least width and no fixed one, so that it can widen from the arrow to the
 * word shown while sending.
 */
const styles = StyleSheet.create({
  dock: { gap: 6, paddingHorizontal: 12, paddingTop: 4 },
  validation: { paddingHorizontal: 8, color: PALETTE.danger },
  field: { gap: 4, padding: 10, borderRadius: 20, backgroundColor: PALETTE.white },
  closed: { borderColor: PALETTE.edge, backgroundColor: PALETTE.page },
  input: {
    minHeight: MIN_HEIGHT,
    maxHeight: MAX_HEIGHT,
    paddingHorizontal: 4,
    paddingVertical: 0,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
  },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chips: { flex: 1, minWidth: 0, flexDirection: 'row', gap: 6 },
  send: { minWidth: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  sending: { paddingHorizontal: 10, color: PALETTE.ink, fontSize: 12, lineHeight: 18 },
});
