/*
 * The input row of a direct conversation: a field that grows with its text, and a send button.
 * Typing is cut to a number of visible characters, and sending empties the field at once, before
 * the result is known. If the message fails, the text returns unless the user has typed something
 * else by then.
 */
import { DIRECT_MESSAGE_MAX_LENGTH } from '@orlavo/shared-types/direct-message';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { MessageInput } from '@/platform/message-input';
import { showErrorToast } from '@/store/toast.store';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowUp } from '@/ui/pictures/glyphs/arrow-up';
import { Pressable } from '@/ui/press/Pressable';
import { splitGraphemes } from '../timeline/graphemes';

/**
 * Counted in graphemes, so an emoji built from several code units counts once. The server's limit
 * is compared with the string's length instead, hence the second check in send.
 */
const MAX_CHARACTERS = 500;
const LINE = 24;

interface DirectComposerProps {
  canSend: boolean;
  isSending: boolean;
  /** Tells whether it is out. A text that isn't comes back into the field. */
  onSend(text: string): Promise<boolean>;
}

export function DirectComposer({ canSend, isSending, onSend }: DirectComposerProps) {
  const { t } = useTranslation('chat');
  const { bottom } = useSafeAreaInsets();
  const [draft, setDraft] = useState('');
  const [height, setHeight] = useState(LINE);
  // A ref, since counting edits needs no redraw and send must read the current number after its
  // wait, not the one from its own render.
  const edits = useRef(0);
  const text = draft.trim();
  const isReady = canSend && !isSending && text !== '';

  // Cutting between graphemes never leaves half an emoji. Of 520 pasted characters, the first 500
  // stay.
  function edit(next: string) {
    edits.current++;
    setDraft(splitGraphemes(next).slice(0, MAX_CHARACTERS).join(''));
  }

  async function send() {
    // Few enough characters can still be too many for the server, when they are long emoji.
    if (text.length > DIRECT_MESSAGE_MAX_LENGTH)
      return void showErrorToast(t('directMessaging.errors.tooLong'));
    // Only typing raises the count; clearing the field below doesn't. With 7 before and 8 after
    // the wait, the user has begun a new text, and the failed one must not replace it.
    const editsBefore = edits.current;
    setDraft('');
    // Back to one line at once, without waiting for the input to report its height.
    setHeight(LINE);
    const isOut = await onSend(text);
    if (!isOut && edits.current === editsBefore) setDraft(text);
  }

  return (
    <View style={[styles.dock, { paddingBottom: bottom + 10 }]}>
      <FieldFrame style={[styles.field, !canSend && styles.closed]}>
        <MessageInput
          accessibilityLabel={t('directMessaging.placeholder')}
          editable={canSend}
          onChangeText={edit}
          onHeight={setHeight}
          placeholder={t('directMessaging.placeholder')}
          placeholderTextColor={PALETTE.greyDark}
          style={[styles.input, { height }]}
          testID="direct-message-input"
          value={draft}
        />
      </FieldFrame>
      <Pressable
        accessibilityLabel={t('directMessaging.send')}
        accessibilityRole="button"
        analytics="direct-messaging.send_text"
        disabled={!isReady}
        onPress={() => void send()}
      >
        <View style={[styles.send, !isReady && styles.faded]}>
          <Glyph of={arrowUp} size={22} color={PALETTE.white} />
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The row is aligned to its end, so the button stays at the bottom as the field grows. The input
 * stops at 5 * 24 = 120, even when the reported height is larger.
 */
const styles = StyleSheet.create({
  dock: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 12, paddingTop: 6 },
  field: {
    flex: 1,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 23,
    backgroundColor: PALETTE.white,
  },
  closed: { borderColor: PALETTE.edge, backgroundColor: PALETTE.page },
  input: {
    minHeight: LINE,
    maxHeight: 5 * LINE,
    padding: 0,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: LINE,
    textAlignVertical: 'top',
  },
  send: {
    width: 46,
    height: 46,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.brand,
  },
  faded: { opacity: 0.4 },
});
