/*
 * Draws small gift lines above a live room, stacked by their index. The lines come either from the
 * page's `toasts` or, without that prop, from a list kept here, which grows by one with each new
 * `toast` record. The chosen list goes to `useGiftToastTimes`, whose callback takes the closed
 * line out of the own list and tells the page.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { newShortId } from '@/platform/ids';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Text } from '@/ui/text/Text';
import { useLiveDisplayNames } from '../display-names';
import { Avatar } from '../images/Avatar';
import { useGiftToastTimes } from './use-gift-toast-times';

type Side = number | 'auto';

export interface BarrageListToast {
  id: string;
  avatarURL?: string;
  senderUserID?: string;
  name?: string;
  desc?: string;
  iconURL?: string;
  /** In milliseconds. */
  duration?: number;
  autoHide?: boolean;
  /**
   * Replaces the computed place as a whole, so the stacking by index doesn't apply to this toast.
   */
  position?: Partial<Record<'top' | 'bottom' | 'left' | 'right', Side>>;
}

/** So many of the page's are shown at once. */
export const MOST_GIFT_TOASTS = 3;
/**
 * A toast is 48 high, so this leaves 12 between two of them.
 */
const STEP = 60;
const USUAL_TOP = 460;

export interface GiftToastsProps {
  /** The page's own: it drops each when it has been closed. */
  toasts?: readonly BarrageListToast[];
  /** One more for the list's own. A new record shows the same again. */
  toast?: Partial<BarrageListToast> & { _timestamp?: number };
  giftBottomPx?: number;
  giftPresentationActive?: boolean;
  onToastClosed?: (toast: BarrageListToast) => void;
}

export function GiftToasts({
  toasts,
  toast,
  giftBottomPx,
  giftPresentationActive = true,
  onToastClosed,
}: GiftToastsProps) {
  const [own, setOwn] = useState<readonly BarrageListToast[]>([]);
  useEffect(() => {
    if (!toast || Object.keys(toast).length === 0) return;
    const { _timestamp, ...fields } = toast;
    // An id that the caller gives wins over the new one. `_timestamp` is left out, as it only
    // makes the record differ.
    const added = { id: newShortId(), ...fields };
    // Hides by itself unless told otherwise: a toast without `autoHide` gets true, but one with a
    // `duration` of 0 gets false and so does an explicit false.
    setOwn((before) => [...before, { ...added, autoHide: added.autoHide !== false && added.duration !== 0 }]);
  }, [toast]);

  // An empty `toasts` still counts as the page's list, so the own one shows only when the prop is
  // missing. The memo keeps the same array between renders, where `slice` would make a new one.
  const first = useMemo(() => toasts?.slice(0, MOST_GIFT_TOASTS) ?? own, [toasts, own]);
  const isActive = !toasts || giftPresentationActive;
  useGiftToastTimes(first, isActive, (closed) => {
    setOwn((before) => before.filter(({ id }) => id !== closed.id));
    onToastClosed?.(closed);
  });

  // Stands after the hooks, which must run in the same order on every render.
  if (!isActive) return null;
  return first.map((shown, index) => (
    <GiftToast key={shown.id} toast={shown} place={shown.position ?? placeOf(index, giftBottomPx)} />
  ));
}

/**
 * Without a bottom, the third toast stands at 460 + 60 * 2 = 580 from the top. With a bottom of
 * 100, the second stands at 160, so later ones go upwards.
 */
const placeOf = (index: number, bottom: number | undefined): BarrageListToast['position'] =>
  bottom === undefined ? { top: USUAL_TOP + STEP * index } : { bottom: bottom + STEP * index };

interface GiftToastProps {
  toast: BarrageListToast;
  place: BarrageListToast['position'];
}

function GiftToast({ toast, place }: GiftToastProps) {
  const names = useLiveDisplayNames();
  const { avatarURL, senderUserID = '', name = '', desc, iconURL } = toast;
  return (
    <View style={[styles.toast, place as ViewStyle]} testID="live-gift-toast">
      <Avatar url={avatarURL} size={36} />
      <View style={styles.words}>
        <Text
          variant="footnote"
          weight="medium"
          numberOfLines={1}
          style={styles.name}
          testID="live-gift-sender"
        >
          {names[senderUserID] || name}
        </Text>
        <Text variant="caption1" numberOfLines={1} style={styles.gift} testID="live-gift-content">
          {desc}
        </Text>
      </View>
      {iconURL?.trim() ? (
        <RemotePicture fromAnyHost url={iconURL} fit="contain" fallback={<View />} style={styles.icon} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    left: 16,
    maxWidth: 280,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 6,
    paddingRight: 14,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.deepGlass,
    pointerEvents: 'none',
  },
  words: { flexShrink: 1 },
  name: { color: PALETTE.white, lineHeight: 18 },
  gift: { color: ROOM_COLORS.gold },
  icon: { width: 36, height: 36 },
});
