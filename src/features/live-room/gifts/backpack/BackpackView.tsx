/*
 * Lays out the backpack page: a header, a scrolling body, a notice with a retry, and the bar to
 * send from. The body shows loading, a failed load, an empty backpack or the grid of gifts. The
 * selection and the quantity live here and leave together through `onSend`, while the items and
 * the progress of a send come from the caller. One lock covers both the tiles and the bar.
 */
import type { GameBackpackItem } from '@orlavo/shared-types/game-backpack';
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { BackpackHeader } from './BackpackHeader';
import { BackpackSendBar } from './BackpackSendBar';
import { BackpackStack } from './BackpackStack';
import { type BackpackNotice, noticeOf } from './notice';

/**
 * The most of the window's height that the list may take before it scrolls: 320 in a window of
 * 800.
 */
const SHARE_OF_WINDOW = 0.4;

interface BackpackViewProps extends BackpackNotice {
  items: readonly GameBackpackItem[];
  loading: boolean;
  /**
   * While true, the tiles and the bar are locked and the notice has no retry.
   */
  busy: boolean;
  /** Null while it isn't known. */
  balance: number | null;
  onShowGifts: () => void;
  onRecharge: () => void;
  onReload: () => void;
  onSend: (giftId: string, quantity: number) => void;
}

/** What somebody has won, to be given to the host. */
export function BackpackView(props: BackpackViewProps) {
  const { items, loading, loadFailed, busy, pending, balance } = props;
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  // The id is kept and not the item, since a reload may bring new objects. The item is looked up
  // on each render, so a gift that has left the list is no longer selected.
  const [selectedId, select] = useState<string | null>(null);
  const [chosenQuantity, setQuantity] = useState(1);
  const [isChoosing, setChoosing] = useState(false);

  const selected = items.find(({ gift }) => gift.giftId === selectedId);
  // A stack may have shrunk since the quantity was chosen. With 5 chosen and 3 left this gives 1,
  // not 3; the state still holds 5, which counts again if the stack grows back to it.
  const quantity = selected && chosenQuantity <= selected.quantity ? chosenQuantity : 1;
  // `pending` locks as well as `busy`: while one gift is unsettled, another send would only lead
  // to the outcome of the first.
  const isLocked = busy || pending || loading || loadFailed;
  const notice = noticeOf(props);

  // Another gift starts from 1, since the number chosen before was meant for a different stack.
  // `chooseQuantity` also closes the open choice.
  function choose(giftId: string) {
    select(giftId);
    chooseQuantity(1);
  }

  function chooseQuantity(next: number) {
    setQuantity(next);
    setChoosing(false);
  }

  // Passes on the checked `quantity`, not `chosenQuantity`, which may be more than the stack
  // holds. The selection stays, so the same gift can be given again.
  function send() {
    setChoosing(false);
    if (selected) props.onSend(selected.gift.giftId, quantity);
  }

  // The order matters: the items are also an empty list while the first load runs or after it has
  // failed, and would pass for an empty backpack if that were checked first.
  function renderBody(): ReactNode {
    if (loading) return <Loading compact onDark message={t('backpack.loading')} />;
    if (loadFailed)
      return (
        <LoadFailed
          compact
          onDark
          message={t('backpack.failed')}
          retryLabel={t('backpack.retry')}
          analytics="game_backpack.panel.retry"
          onRetry={props.onReload}
        />
      );
    if (items.length === 0) return <Empty compact onDark title={t('backpack.empty')} />;
    return (
      <View style={styles.grid}>
        {items.map((item) => (
          <BackpackStack
            key={item.gift.giftId}
            item={item}
            isSelected={item === selected}
            disabled={isLocked}
            onPress={choose}
          />
        ))}
      </View>
    );
  }

  const { height } = useWindowDimensions();
  // A failed load has its own retry in the body, so the notice is left out then. The bar appears
  // only when there are items, and the body's least height makes up for it otherwise.
  return (
    <View style={{ paddingBottom: bottom + 12 }} testID="game-backpack">
      <BackpackHeader balance={balance} onShowGifts={props.onShowGifts} onRecharge={props.onRecharge} />

      <SheetScrollView
        style={{ maxHeight: height * SHARE_OF_WINDOW }}
        contentContainerStyle={[styles.body, items.length === 0 && styles.aloneBody]}
        showsVerticalScrollIndicator={false}
      >
        {renderBody()}
      </SheetScrollView>

      {notice && !loadFailed && (
        <View style={styles.notice}>
          <Text role="status" variant="footnote" weight="regular" style={styles.noticeText}>
            {t(`backpack.${notice}`)}
          </Text>
          {!busy && (
            <Pressable
              accessibilityRole="button"
              analytics="game_backpack.panel.retry"
              hitSlop={12}
              onPress={props.onReload}
            >
              <Text variant="footnote" weight="semiBold" style={styles.bright}>
                {t('backpack.retry')}
              </Text>
            </Pressable>
          )}
        </View>
      )}

      {items.length > 0 && (
        <BackpackSendBar
          selected={selected}
          quantity={quantity}
          isChoosing={isChoosing}
          disabled={isLocked}
          busy={busy}
          onOpen={setChoosing}
          onChoose={chooseQuantity}
          onSend={send}
        />
      )}
    </View>
  );
}

/**
 * The lone body's 282 is the usual 226 plus 56, the least height of the bar it stands in for: 12
 * of padding above a button of 44. A change to the bar's height needs the same change here.
 */
const styles = StyleSheet.create({
  bright: { color: ROOM_COLORS.gold },
  // As high as two rows of gifts, so that the sheet keeps its height.
  body: { minHeight: 226, justifyContent: 'center', paddingHorizontal: 12 },
  // There is no bar to send from.
  aloneBody: { minHeight: 282 },
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: ROOM_COLORS.disc,
  },
  noticeText: { flex: 1, color: PALETTE.white },
});
