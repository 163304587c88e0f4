/*
 * Shows the chat field of one live room and lets a message draft handle what is written and sent.
 * The draft reports back through callbacks, which update the shown text, tell the caller or show a
 * refusal. The inner component is keyed by room, so text and draft start afresh when the room
 * changes.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { say } from '../toasts';
import { createMessageDraft, MOST_LETTERS } from './message-draft';
import { sendTextMessage, useMaySendMessages } from './use-barrage-state';

interface BarrageInputProps {
  liveID: string;
  /** False closes the field. Whatever else it is, the room has to allow it too. */
  allowSendMessage?: boolean;
  /** Stands at the end of a closed field. */
  disabledIcon?: ReactNode;
  onSend?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Writes to a live room's chat, with the keyboard's own send key. */
export const BarrageInput = (props: BarrageInputProps) => <RoomInput key={props.liveID} {...props} />;

/**
 * Closing the field stops editing and submitting, but nothing here clears the text already
 * written.
 */
function RoomInput({ liveID, allowSendMessage = true, disabledIcon, onSend, style }: BarrageInputProps) {
  const { t } = useTranslation('liveKit');
  // The hook has to stand first: behind a false allowSendMessage it would be skipped, and React
  // needs the same hooks on every render.
  const isOpen = useMaySendMessages(liveID) && allowSendMessage;
  const [text, setText] = useState('');
  const tellSent = useRef(onSend);
  // The draft is made once and would otherwise keep calling the first onSend. The ref leads it to
  // the latest one.
  tellSent.current = onSend;
  // The initializer runs once per mount, so the draft survives renders. It can hold on to liveID
  // because the key remounts the component for another room.
  const [draft] = useState(() =>
    createMessageDraft(liveID, sendTextMessage, {
      onText: setText,
      onSent: () => tellSent.current?.(),
      onRefused: (reason) => say(reason),
    }),
  );
  // Returns `end` itself as the cleanup, which ends the draft on unmount. React calls it without a
  // receiver, so it must not depend on `this`.
  useEffect(() => draft.end, [draft]);

  return (
    <FieldFrame style={[styles.field, !isOpen && styles.closed, style]}>
      <SingleLineTextInput
        accessibilityLabel={t('barrage.placeholder')}
        value={text}
        editable={isOpen}
        // An emoji counts as two here.
        maxLength={2 * MOST_LETTERS}
        placeholder={t('barrage.placeholder')}
        placeholderTextColor={ROOM_COLORS.soft}
        onChangeText={draft.write}
        onSubmitEditing={({ nativeEvent }) => isOpen && draft.submit(nativeEvent.text)}
        returnKeyType="send"
        returnKeyLabel={t('barrage.send')}
        submitBehavior="submit"
        style={styles.input}
        testID="live-chat-input"
      />
      {!isOpen && <View style={styles.icon}>{disabledIcon}</View>}
    </FieldFrame>
  );
}

/**
 * The radius is half the height, which rounds the ends fully; the two have to change together. The
 * icon takes no touches of its own.
 */
const styles = StyleSheet.create({
  field: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    borderRadius: 20,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  closed: { opacity: 0.6 },
  input: { flex: 1, minWidth: 0, height: 36, color: PALETTE.white, fontSize: 15 },
  icon: { pointerEvents: 'none' },
});
