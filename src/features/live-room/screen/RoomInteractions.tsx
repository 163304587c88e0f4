/*
 * Lays out a live room's chat, input and buttons along the lower edge, and works out how far up
 * the chat may reach. Quick comments, when shown, push the chat's bottom up; the battle place or a
 * given `top`, and captions, limit its height, except while the keyboard is up. ChatWithGifts
 * alone subscribes to the gift notices, so that the rest isn't drawn anew for them.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { useBattlePlace } from '@/features/live-kit/battle/battle-place';
import { BarrageInput } from '@/features/live-kit/chat/BarrageInput';
import { BarrageList } from '@/features/live-kit/chat/BarrageList';
import { Like } from '@/features/live-kit/likes/Like';
import { KeyboardLiftedView, useIsKeyboardUp } from '@/platform/keyboard';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { banOutline } from '@/ui/pictures/glyphs/ban-outline';
import { CHAT_BELOW_CAPTIONS } from '../captions/caption-place';
import { useCaptionSettings } from '../captions/caption-settings';
import {
  ROOM_QUICK_COMMENT_ROW_HEIGHT,
  RoomQuickComments,
  useRoomQuickCommentsVisibility,
} from '../chat/RoomQuickComments';
import type { GiftNotices } from '../gifts/create-gift-notices';
import { useGiftNoticeBottom } from '../gifts/use-gift-notice-bottom';
import { getLiveRoomFooterBottomPadding } from './frame/footer-padding';
import { KeyboardCloser } from './KeyboardCloser';
import { useLiveRoomNoticeText } from './use-notice-text';

/**
 * The picked props reach BarrageList unchanged, by way of `chatProps`.
 */
interface RoomInteractionsProps
  extends Pick<
    ComponentProps<typeof BarrageList>,
    'systemMessages' | 'giftPresentationActive' | 'onSenderTap'
  > {
  liveID: string;
  isHost?: boolean;
  isMuted?: boolean;
  /** Missing where the page shows them itself. */
  giftNotices?: GiftNotices;
  /** The chat stays below, unless somebody writes. */
  top?: number;
  onSend?: () => void;
  /** The buttons beside the input. */
  children: ReactNode;
}

/** A live room's chat, and what everybody can do at its lower edge. Both rise with the keyboard. */
export function RoomInteractions(props: RoomInteractionsProps) {
  const { liveID, isHost = false, isMuted = false, giftNotices, onSend, children, ...otherProps } = props;
  const battleBottom = useBattlePlace((place) => place.bottom);
  // An undefined `top` falls back to the bottom of the battle place, which may be undefined too;
  // then it sets no limit. Taking `top` out here also keeps it from being passed on to
  // BarrageList.
  const { top = battleBottom, ...chatProps } = otherProps;
  const { bottom, left, right } = useSafeAreaInsets();
  const footerPadding = getLiveRoomFooterBottomPadding(bottom);
  // The hook stands before `!isHost` on purpose: behind it, a host's render would skip the hook,
  // and React needs the same hooks on each render.
  const hasQuickComments = useRoomQuickCommentsVisibility(liveID) && !isHost;
  const chatBottom = footerPadding + (hasQuickComments ? ROOM_QUICK_COMMENT_ROW_HEIGHT : 0);
  const isKeyboardUp = useIsKeyboardUp();
  const hasCaptions = useCaptionSettings()?.enabled;
  // Needed because `top` is measured from the upper edge, while the chat's limit is measured from
  // the lower one.
  const [height, setHeight] = useState(0);
  // The stricter limit wins, and Infinity stands for none. With a height of 800, a top of 500 and
  // no captions, the chat may reach 300 up from the lower edge.
  const highestPx = Math.min(
    top === undefined ? Infinity : height - top,
    hasCaptions ? footerPadding + CHAT_BELOW_CAPTIONS : Infinity,
  );
  // Built once, so that the chat gets the same props with and without gift notices. Two hooks are
  // called inside this literal, so it mustn't move behind a condition or an early return. With the
  // keyboard up, `highestPx` is undefined and the limit falls away.
  const chat = {
    ...chatProps,
    liveID,
    mode: isHost ? ('anchor' as const) : ('audience' as const),
    bottomPx: chatBottom,
    highestPx: isKeyboardUp ? undefined : highestPx,
    giftBottomPx: useGiftNoticeBottom(chatBottom),
    formatSystemMessage: useLiveRoomNoticeText(),
  };

  // The order of the children matters: KeyboardCloser lies over the chat but under the footer, so
  // a touch on the chat closes the keyboard while the input and the buttons still work. The
  // "box-none" styles let touches through to the room wherever no child takes them.
  return (
    <KeyboardLiftedView coveredHeight={bottom} style={styles.layer}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.rising}>
        {giftNotices ? <ChatWithGifts {...chat} notices={giftNotices} /> : <BarrageList {...chat} />}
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
              onSend={onSend}
            />
            {children}
            {isHost && (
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

/** A gift draws the chat anew, which gets a line about it, and nothing else of the room. */
function ChatWithGifts({ notices, ...chat }: ComponentProps<typeof BarrageList> & { notices: GiftNotices }) {
  // Only the notices are selected, so other changes in that store draw nothing. `notices.close` is
  // passed on without its object and so has to work without `this`.
  const toasts = useStore(notices.store, (state) => state.notices);
  return <BarrageList {...chat} toasts={toasts} onToastClosed={notices.close} />;
}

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
