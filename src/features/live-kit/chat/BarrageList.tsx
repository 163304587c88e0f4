/*
 * Draws a live room's chat and gifts over the video. Messages and notices become rows in one
 * order, pass through a reveal queue, and then lose whatever moderation hides; each remaining row
 * gets its words just before it is drawn. A tap carries only a row's id and is looked up in the
 * newest rows, so the lines can share one lasting callback. The state belongs to one room and is
 * dropped when the room changes.
 */
import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isolateText } from '@/core/text/isolate-text';
import { type Translate, useTranslation } from '@/i18n';
import { FadingTop } from '@/platform/fade';
import { TranscriptList, type TranscriptListHandle } from '@/ui/lists/TranscriptList';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { RoomChatBubble, RoomChatLine } from '@/ui/text/RoomChatLine';
import { useLiveDisplayNames, useLivePictures } from '../display-names';
import type { LiveInfo } from '../live-list/live-list-store';
import { useLiveListState } from '../live-list/use-live-list-state';
import { useLoginState } from '../session/use-login-state';
import { useVisibleBarrageMessages } from './barrage-visibility';
import {
  type ChatItem,
  type ChatRow,
  type ChatSender,
  createArrivalOrder,
  createChatRows,
} from './chat-rows';
import { GiftToasts, type GiftToastsProps } from './GiftToasts';
import type { LiveRoomNotice } from './notices';
import { useBarrageState } from './use-barrage-state';
import { useMessageRevealQueue } from './use-message-reveal-queue';

/** Above the page's controls: the room's input, and the list. */
const INPUT_HEIGHT = 66;
/**
 * The most the list takes, even where highestPx leaves more space.
 */
const LIST_HEIGHT = 190;
/** One line. */
const LOWEST_HEIGHT = 44;
const FADE = 0.1;

/**
 * One shared array for the default. A new one on each render would change a dependency of the
 * memoized rows and rebuild them every time.
 */
const NONE: readonly LiveRoomNotice[] = [];

interface BarrageListProps extends GiftToastsProps {
  /** Whose screen it is. */
  mode?: 'audience' | 'anchor';
  liveID?: string;
  /** The height of the page's controls. */
  bottomPx?: number;
  /** How far the list may reach up, from the page's lower edge. */
  highestPx?: number;
  /** What the page itself says in the chat. */
  systemMessages?: readonly LiveRoomNotice[];
  /**
   * Best kept the same between renders: a new function rebuilds all rows.
   */
  formatSystemMessage?: (notice: LiveRoomNotice) => string;
  /**
   * Not called for the signed-in user's own rows. Rows without a sender do count.
   */
  onItemTap?: (item: ChatItem) => void;
  /**
   * Called after onItemTap for any row with a sender, the user's own included.
   */
  onSenderTap?: (sender: ChatSender) => void;
}

/** A live room's chat, over its video, with the gifts that arrive. */
export const BarrageList = ({ liveID = '', ...props }: BarrageListProps) => (
  // Nothing of one room's chat follows into the next.
  <RoomChat key={liveID} {...props} liveID={liveID} />
);

function RoomChat(props: BarrageListProps & { liveID: string }) {
  const { mode = 'audience', bottomPx = 0, highestPx = Infinity, onItemTap, onSenderTap } = props;
  // The input's height is added to that of the controls, so the band starts above both.
  const bottom = bottomPx + INPUT_HEIGHT;
  const { t } = useTranslation('liveKit');
  const { currentLive } = useLiveListState();
  const owner = currentLive?.liveOwner;
  const rows = useChatRows(props, owner?.userID);
  const ownUserID = useLoginState().loginUserInfo?.userID;

  const list = useRef<TranscriptListHandle>(null);
  // The list follows by itself whoever hasn't scrolled up to read. What they write themselves, they want to see.
  const last = rows.at(-1);
  // An id rather than a flag, so that two own messages in a row each trigger the scroll. The check
  // of ownUserID keeps a signed-out user from matching a row without a sender, where both sides
  // are undefined.
  const ownLastId = ownUserID && last?.item.sender?.userID === ownUserID ? last.id : undefined;
  useEffect(() => {
    if (ownLastId) list.current?.goToEnd();
  }, [ownLastId]);

  function tap(id: string) {
    const item = rows.find((row) => row.id === id)?.item;
    // The row may have been hidden or dropped between the drawing and the tap.
    if (!item) return;
    const { sender } = item;
    // Signed out, nobody's row counts as one's own, so every item is reported.
    if (!ownUserID || sender?.userID !== ownUserID) onItemTap?.(item);
    if (sender) onSenderTap?.(sender);
  }
  const latestTap = useRef(tap);
  latestTap.current = tap;
  // Keeps one identity for the life of the chat, while the ref leads to the newest rows and
  // callbacks. Passing `tap` itself would give the lines a new prop on every render and defeat
  // their memo.
  const [tapRow] = useState(() => (id: string) => latestTap.current(id));

  // The band's height is the space between its lower edge and highestPx, kept from 44 to 190. With
  // bottomPx 60 the edge is at 126: a highestPx of 300 gives 174, one of 150 leaves 24 and is
  // raised to 44, and no limit gives 190.
  return (
    <View style={styles.layer}>
      <FadingTop
        fadeHeight={FADE}
        style={[
          styles.band,
          { bottom, height: Math.max(LOWEST_HEIGHT, Math.min(LIST_HEIGHT, highestPx - bottom)) },
        ]}
        testID="live-chat"
      >
        <TranscriptList
          ref={list}
          items={rows}
          renderItem={({ id, item }) => (
            <ChatLine
              {...lineOf(item, mode, owner, t)}
              id={id}
              onTap={onItemTap || (item.sender && onSenderTap) ? tapRow : undefined}
            />
          )}
          style={styles.list}
        />
      </FadingTop>
      <GiftToasts {...props} />
    </View>
  );
}

/**
 * Plain strings on purpose: memo compares props shallowly, and a sender object built for each
 * render would never be equal to the last one.
 */
interface ChatLineProps {
  id: string;
  text: string;
  senderName?: string;
  avatarUrl?: string;
  onTap?: (id: string) => void;
}

/** Every message makes all rows anew. Only one with other words is drawn again. */
const ChatLine = memo(({ id, text, senderName, avatarUrl, onTap }: ChatLineProps) => {
  // Only an undefined name makes a line without a sender. An empty name still makes one.
  const sender = senderName === undefined ? undefined : { name: senderName, avatarUrl };
  const line = <RoomChatLine text={text} sender={sender} />;
  return (
    <RoomChatBubble style={styles.bubble}>
      {onTap ? (
        <Pressable accessibilityRole="button" analytics="live_kit.chat.open_sender" onPress={() => onTap(id)}>
          {line}
        </Pressable>
      ) : (
        line
      )}
    </RoomChatBubble>
  );
});

/** What may be seen by now, and hasn't been hidden by the moderation. */
function useChatRows(
  { liveID, systemMessages = NONE, formatSystemMessage }: BarrageListProps & { liveID: string },
  ownerUserID: string | undefined,
): ChatRow[] {
  const { messageList } = useBarrageState(liveID);
  const displayNames = useLiveDisplayNames();
  const pictures = useLivePictures();
  const { t } = useTranslation('liveKit');
  // Created once per mount and kept, since it is a dependency of the memo below: a new function
  // each time would rebuild the rows.
  const [inOrder] = useState(createArrivalOrder);
  const arrived = useMemo(
    () =>
      inOrder(
        createChatRows({
          liveID,
          messages: messageList,
          notices: systemMessages,
          formatNotice: formatSystemMessage,
          // The wording depends on `t`, which is therefore among the dependencies, so a new
          // translator words the rows again.
          formatMute: (name, muted) => t(muted ? 'barrage.muted' : 'barrage.unmuted', { name }),
          ownerUserID,
          displayNames,
          pictures,
        }),
      ),
    [
      inOrder,
      liveID,
      messageList,
      systemMessages,
      formatSystemMessage,
      ownerUserID,
      displayNames,
      pictures,
      t,
    ],
  );
  // The queue comes before the moderation filter, so a message is put to the filter only once it
  // has been revealed. Rows without a message add nothing to that list.
  const revealed = useMessageRevealQueue(arrived, ({ id }) => id, liveID);
  const visible = useVisibleBarrageMessages(
    liveID,
    revealed.flatMap(({ message }) => message ?? []),
  );
  // A Set compares objects by identity, so the filter depends on getting back the same message
  // objects that it passed in, not copies.
  const isVisible = new Set(visible);
  // Rows that carry no message, such as notices, are not subject to moderation and stay.
  return revealed.filter(({ message }) => !message || isVisible.has(message));
}

/** The words of a row. A gift's line names who gave it, and to whom. */
function lineOf(
  { systemTip, gift, count = 1, sender, textContent }: ChatItem,
  mode: BarrageListProps['mode'],
  owner: LiveInfo['liveOwner'],
  t: Translate<'liveKit'>,
): Pick<ChatLineProps, 'text' | 'senderName' | 'avatarUrl'> {
  // Falls back to the user's ID when the name is missing or empty.
  const name = sender?.userName || sender?.userID || '';
  // Comes before the gift check, so a system tip is shown as bare text whatever else the item
  // holds.
  if (systemTip) return { text: textContent };
  // A gift that brings its own text is shown like an ordinary message, with its sender.
  if (!gift || textContent) return { text: textContent, senderName: name, avatarUrl: sender?.avatarURL };
  const isFromOwner = mode === 'anchor' && owner !== undefined && sender?.userID === owner.userID;
  const receiver = isFromOwner ? t('common.me') : owner?.userName || owner?.userID || '';
  // The amount appears only above one: three of a gift named Rose for the owner Mia read as "Mia
  // Rose x3", a single one as "Mia Rose".
  const given = `${isolateText(receiver)} ${gift.name ?? ''}${count > 1 ? ` x${count}` : ''}`;
  // No senderName here: the translated sentence already names the giver, and the line would
  // otherwise show the name twice.
  return { text: t('barrage.gift', { name, gift: given }) };
}

/**
 * The layer covers its whole parent, and box-none lets touches that hit none of its children
 * through to what lies beneath. The list may shrink but not grow, so a few lines rest at the
 * band's lower edge.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  band: {
    position: 'absolute',
    left: 16,
    right: 16,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  list: { flexGrow: 0, flexShrink: 1 },
  bubble: { backgroundColor: ROOM_COLORS.videoGlass },
});
