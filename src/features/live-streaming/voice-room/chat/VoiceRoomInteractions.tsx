/*
 * Draws the chat and the row of controls at a voice room's lower edge, lifted together when the
 * keyboard comes up. The message list ends above the footer and, with the keyboard down, is
 * limited by the end of the seats. The role decides the rest: listeners get quick comments and a
 * like button, the host a layer of hearts that takes no touches. Being muted closes both the input
 * and the quick comments.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BarrageInput,
  BarrageList,
  type ChatSender,
  type LiveRoomNotice,
} from '@/features/live-kit/public/chat';
import { Like } from '@/features/live-kit/public/likes';
import { useKitTranslation } from '@/i18n/live-kit';
import { KeyboardLiftedView, useIsKeyboardUp } from '@/platform/keyboard';
import { Glyph } from '@/ui/Glyph';
import { banOutline } from '@/ui/glyphs/ban-outline';
import { ellipsisHorizontal } from '@/ui/glyphs/ellipsis-horizontal';
import { heart } from '@/ui/glyphs/heart';
import { Pressable } from '@/ui/Pressable';
import { ROOM_COLORS } from '@/ui/room-look';
import {
  ROOM_QUICK_COMMENT_ROW_HEIGHT,
  RoomQuickComments,
  useRoomQuickCommentsVisibility,
} from '../../chat/RoomQuickComments';
import { getLiveRoomFooterBottomPadding } from '../../room/footer-padding';
import { KeyboardCloser } from '../../room/KeyboardCloser';
import { LiveRoomFooterIcon } from '../../room/LiveRoomFooterIcon';
import { useLiveRoomNoticeText } from '../../room/use-notice-text';

const LIKE_COLOR = '#FF6B8B';

interface VoiceRoomInteractionsProps {
  liveID: string;
  role: 'host' | 'audience';
  /** The chat stays below. */
  top: number;
  isMuted: boolean;
  /**
   * Shown in the message list as system messages, worded by the notice formatter.
   */
  greetings: readonly LiveRoomNotice[];
  onSenderTap: (sender: ChatSender) => void;
  /**
   * Wired to the listener's like button alone; the host's hearts don't report anything here.
   */
  onLikesSent: (count: number) => void;
  onMore: () => void;
  /** The buttons for the own seat. */
  controls?: ReactNode;
}

/** The chat, and what everybody can do at the room's lower edge. */
export function VoiceRoomInteractions(props: VoiceRoomInteractionsProps) {
  const { liveID, role, top, isMuted, greetings, onSenderTap, onLikesSent, onMore, controls } = props;
  const { t } = useKitTranslation();
  const { bottom, left, right } = useSafeAreaInsets();
  // Used both as the footer's padding and in the list's bottom distance. The two must agree, or
  // messages would slide under the controls or leave a gap.
  const footerPadding = getLiveRoomFooterBottomPadding(bottom);
  const isListener = role === 'audience';
  // The hook stands before the role check on purpose: the other way round, a host's render would
  // skip it, and hooks must run in the same order each time.
  const hasQuickComments = useRoomQuickCommentsVisibility(liveID) && isListener;
  // With the keyboard up the list gets no upper limit, because the lifted layer no longer lines up
  // with the measured seats.
  const isKeyboardUp = useIsKeyboardUp();
  // The layer's own height, from which the list's limit is derived: at 760 high with the seats
  // ending at 420, the messages get up to 340.
  const [height, setHeight] = useState(0);
  const formatNotice = useLiveRoomNoticeText();

  return (
    <KeyboardLiftedView coveredHeight={bottom} style={styles.layer}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.rising}>
        <BarrageList
          mode={isListener ? 'audience' : 'anchor'}
          liveID={liveID}
          bottomPx={footerPadding + (hasQuickComments ? ROOM_QUICK_COMMENT_ROW_HEIGHT : 0)}
          highestPx={isKeyboardUp ? undefined : height - top}
          systemMessages={greetings}
          formatSystemMessage={formatNotice}
          onSenderTap={onSenderTap}
        />
        <KeyboardCloser />
        <View
          style={[styles.footer, { paddingBottom: footerPadding, paddingLeft: left, paddingRight: right }]}
        >
          {hasQuickComments && <RoomQuickComments liveID={liveID} allowSendMessage={!isMuted} />}
          <View style={styles.controls}>
            <BarrageInput
              liveID={liveID}
              allowSendMessage={!isMuted}
              disabledIcon={<Glyph of={banOutline} size={16} color={ROOM_COLORS.soft} />}
              onSend={Keyboard.dismiss}
            />
            {controls}
            {isListener && (
              <Like
                liveID={liveID}
                buttonIcon={<LiveRoomFooterIcon of={heart} color={LIKE_COLOR} />}
                onLikesSent={onLikesSent}
              />
            )}
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('anchor.more')}
              analytics="voice_live.room.more"
              hitSlop={4}
              onPress={onMore}
            >
              <LiveRoomFooterIcon of={ellipsisHorizontal} />
            </Pressable>
            {!isListener && (
              <View style={styles.hearts}>
                <Like liveID={liveID} role="anchor" />
              </View>
            )}
          </View>
        </View>
      </View>
    </KeyboardLiftedView>
  );
}

/**
 * The layer covers the whole room and lies over the seats. 'box-none' down through the footer and
 * controls lets touches between the buttons reach what is beneath; without it the seats could not
 * be pressed.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  rising: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  footer: { gap: 8, pointerEvents: 'box-none' },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  // The host sees them fly, and has no button for them.
  hearts: { position: 'absolute', right: 16, bottom: 0, pointerEvents: 'none' },
});
