/*
 * Lays out the chat field, the microphone button and, for a customer, the chart chips. A chart
 * goes out in two ways: an effect sends a new choice alone, in a message without visible text, and
 * a typed message carries the current choice along. Both use chat.sendMessage and wait for an open
 * connection.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { mic } from '@/ui/pictures/glyphs/mic';
import { micOff } from '@/ui/pictures/glyphs/mic-off';
import { Pressable } from '@/ui/press/Pressable';
import { ChartChips } from '../chart-choice/ChartChips';
import { useChartChoice } from '../chart-choice/use-chart-choice';
import { roomStyles } from '../room/look';
import { CONTEXT_ONLY_TEXT } from './messages';
import { RealtimeCallComposerInput } from './RealtimeCallComposerInput';
import type { RealtimeCallChat } from './use-realtime-call-chat';

interface RoomComposerProps {
  chat: RealtimeCallChat;
  isCustomer: boolean;
  isEnding: boolean;
  isMuted: boolean;
  onToggleMute: () => void;
}

export function RoomComposer({ chat, isCustomer, isEnding, isMuted, onToggleMute }: RoomComposerProps) {
  const { t } = useTranslation('realtimeCall');
  const [text, setText] = useState('');
  const choice = useChartChoice();
  const isOpen = chat.connectionState === 'connected' && !isEnding;

  // Each new choice goes to the master by itself, once.
  const handedOver = useRef<string>(null);
  // Has no dependency list and so runs after every render, which lets a choice made too early go
  // out once the chat opens or a running send ends. For mode natal with profiles p1 and p2 the key
  // is natal,p1,p2. It is stored before sending, so the next render does not send the choice
  // twice, and a failed one is not repeated.
  useEffect(() => {
    const context = choice.buildContext();
    const key = [context?.analysisMode, context?.profileIds].join();
    if (!isOpen || chat.isSendingMessage || !context || handedOver.current === key) return;
    handedOver.current = key;
    void chat
      .sendMessage(CONTEXT_ONLY_TEXT, context)
      .then((isSent) => isSent || showErrorToast(t('room.chartNotSent')));
  });

  // Asks for isSendingText, not isSendingMessage, so a chart on its way does not block a typed
  // message.
  function submit(typed: string) {
    if (!isOpen || chat.isSendingText || !typed.trim()) return;
    setText('');
    void chat.sendMessage(typed, choice.buildContext());
  }

  return (
    <>
      {isCustomer && <ChartChips choice={choice} />}
      <View style={roomStyles.row}>
        <RealtimeCallComposerInput value={text} onChangeText={setText} onSubmit={submit} editable={isOpen} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t(isMuted ? 'a11y.unmute' : 'a11y.mute')}
          analytics="realtime-call.realtime_call_room.toggle_microphone"
          onPress={onToggleMute}
          style={[roomStyles.roundButton, isMuted && styles.muted]}
        >
          <Glyph of={isMuted ? micOff : mic} size={22} color={isMuted ? PALETTE.danger : PALETTE.white} />
        </Pressable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  muted: { backgroundColor: PALETTE.white },
});
