/*
 * Shows the gifts in somebody's bag and lets them pick one, choose how many and send it. The
 * items, the balance and the request flags come from the parent; only the selected id, the chosen
 * quantity and whether the picker is open are kept here. A tap on a stack goes through `choose`,
 * the picker sets the quantity, and `send` passes both to `onSend`. The stack and the quantity in
 * use are worked out anew on each render, so they follow the items when these change.
 */
import type { GameBackpackItem } from '@orlavo/shared-types/game-backpack';
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatCoins } from '@/features/billing/public/coins';
import { GiftVisual } from '@/features/live-gifts/public/gift-visual';
import { useTranslation } from '@/i18n';
import { SheetScrollView } from '@/ui/BottomSheet';
import { CoinAmount } from '@/ui/CoinAmount';
import { PALETTE } from '@/ui/colors';
import { Empty } from '@/ui/Empty';
import { Glyph } from '@/ui/Glyph';
import { GradientActionButton } from '@/ui/GradientActionButton';
import { bagHandle } from '@/ui/glyphs/bag-handle';
import { chevronDown } from '@/ui/glyphs/chevron-down';
import { chevronForward } from '@/ui/glyphs/chevron-forward';
import { chevronUp } from '@/ui/glyphs/chevron-up';
import { giftOutline } from '@/ui/glyphs/gift-outline';
import { LoadFailed } from '@/ui/LoadFailed';
import { Loading } from '@/ui/Loading';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { type BackpackNotice, noticeOf } from './notice';

/**
 * Must include 1, the quantity to which a fresh selection and an impossible choice fall back.
 */
const QUANTITIES = [1, 2, 3, 5, 9, 49];
/**
 * Stands in for the balance while it is null, so that an unknown balance doesn't read as 0.
 */
const UNKNOWN = '--';
/**
 * The most the scrolling part may take: in a window 800 high it stops growing at 320 and scrolls.
 */
const SHARE_OF_WINDOW = 0.4;

/**
 * The fields from `BackpackNotice` arrive with the props, which is why the whole object can be
 * handed to `noticeOf`.
 */
interface BackpackViewProps extends BackpackNotice {
  items: readonly GameBackpackItem[];
  loading: boolean;
  /**
   * Locks the panel, puts the send button in its loading state and hides the retry beside the
   * notice.
   */
  busy: boolean;
  /** Null while it isn't known. */
  balance: number | null;
  onShowGifts: () => void;
  onRecharge: () => void;
  /**
   * Called by both retry buttons, the one in the failed body and the one beside the notice.
   */
  onReload: () => void;
  /**
   * Gets a quantity no larger than the selected stack, as long as that stack holds at least 1.
   */
  onSend: (giftId: string, quantity: number) => void;
}

/** What somebody has won, to be given to the host. */
export function BackpackView(props: BackpackViewProps) {
  const { items, loading, loadFailed, busy, pending, balance } = props;
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  // An id and not the item, so the selection survives a reload that brings new objects.
  const [selectedId, select] = useState<string | null>(null);
  // What was asked for, which may be more than is left; read `quantity` below instead.
  const [chosenQuantity, setQuantity] = useState(1);
  // Stays true if the panel locks while the picker is open. The picker is hidden then and comes
  // back when the lock ends.
  const [isChoosing, setChoosing] = useState(false);

  // Undefined when nothing is chosen or when the chosen stack is no longer among the items. The
  // send and quantity buttons are then disabled, without any state to clear.
  const selected = items.find(({ gift }) => gift.giftId === selectedId);
  // Falls back to 1, not to the largest possible number. With 9 chosen and a stack that shrinks
  // from 10 to 4, the result is 1. The choice of 9 itself is kept, so it counts again if the stack
  // grows back to 9.
  const quantity = selected && chosenQuantity <= selected.quantity ? chosenQuantity : 1;
  // One lock for the stacks, the picker and the send button, so that what is being sent can't be
  // changed meanwhile. Showing gifts, recharging and reloading stay possible.
  const isLocked = busy || pending || loading || loadFailed;
  // The end of a translation key under `backpack.`, or something falsy when there is nothing to
  // say.
  const notice = noticeOf(props);

  // A number chosen for one gift must not carry over to the next, so each tap on a stack starts
  // again at 1 with the picker closed. That holds for a tap on the stack already selected, too.
  function choose(giftId: string) {
    select(giftId);
    setQuantity(1);
    setChoosing(false);
  }

  function send() {
    // Closed first, or the picker would open again by itself once the lock of the request ends.
    setChoosing(false);
    // Passes the checked `quantity`, not `chosenQuantity`. The selection is kept, so the same gift
    // can be sent again if some are left.
    if (selected) props.onSend(selected.gift.giftId, quantity);
  }

  // The order matters: while loading or after a failure the items may be empty just because none
  // have arrived, and that mustn't be shown as an empty bag.
  function renderBody(): ReactNode {
    if (loading) return <Loading compact message={t('backpack.loading')} />;
    if (loadFailed)
      return (
        <LoadFailed
          compact
          message={t('backpack.failed')}
          retryLabel={t('backpack.retry')}
          analytics="game_backpack.panel.retry"
          onRetry={props.onReload}
        />
      );
    if (items.length === 0) return <Empty compact title={t('backpack.empty')} />;
    // Comparing objects works for `isSelected` because `selected` was found in this same array.
    return (
      <View style={styles.grid}>
        {items.map((item) => (
          <Stack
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
  // The notice is left out after a failed load, since the body then shows the failure with its own
  // retry. The picker needs a selected stack and no lock. The foot depends only on there being
  // items, so it stays in place, dimmed and disabled, while the panel is locked.
  return (
    <View style={{ paddingBottom: bottom + 12 }} testID="game-backpack">
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('backpack.gift')}
          analytics="game_backpack.panel.show_gifts"
          hitSlop={10}
          onPress={props.onShowGifts}
          style={styles.tab}
        >
          <Glyph of={giftOutline} size={18} color={PALETTE.inkMuted} />
          <Text variant="footnote" weight="medium" style={styles.muted}>
            {t('backpack.gift')}
          </Text>
        </Pressable>
        <View style={[styles.tab, styles.current]}>
          <Glyph of={bagHandle} size={18} color={PALETTE.brand} />
          <Text accessibilityRole="header" variant="footnote" weight="semiBold" style={styles.brand}>
            {t('backpack.bag')}
          </Text>
        </View>
        <Pressable
          accessibilityRole="button"
          analytics="game_backpack.panel.recharge"
          hitSlop={10}
          onPress={props.onRecharge}
          style={styles.balance}
        >
          <CoinAmount
            amount={balance === null ? UNKNOWN : formatCoins(balance)}
            coinSize={16}
            textStyle={styles.coins}
          />
          <Glyph of={chevronForward} size={14} color={PALETTE.inkMuted} />
        </Pressable>
      </View>

      <SheetScrollView
        style={{ maxHeight: height * SHARE_OF_WINDOW }}
        contentContainerStyle={styles.body}
        showsVerticalScrollIndicator={false}
      >
        {renderBody()}
      </SheetScrollView>

      {notice && !loadFailed && (
        <View role="status" style={styles.notice}>
          <Text variant="footnote" weight="regular" style={styles.noticeText}>
            {t(`backpack.${notice}`)}
          </Text>
          {!busy && (
            <Pressable
              accessibilityRole="button"
              analytics="game_backpack.panel.retry"
              hitSlop={12}
              onPress={props.onReload}
            >
              <Text variant="footnote" weight="semiBold" style={styles.brand}>
                {t('backpack.retry')}
              </Text>
            </Pressable>
          )}
        </View>
      )}

      {items.length > 0 && isChoosing && selected && !isLocked && (
        <View
          accessibilityRole="radiogroup"
          accessibilityLabel={t('backpack.quantity')}
          style={styles.choice}
        >
          {QUANTITIES.map((option) => (
            <Pressable
              key={option}
              accessibilityRole="radio"
              accessibilityState={{ checked: option === quantity, disabled: option > selected.quantity }}
              analytics={{ name: 'game_backpack.panel.select_quantity', params: { quantity: option } }}
              disabled={option > selected.quantity}
              onPress={() => {
                // Options above the stack's size are disabled, so this can't exceed it at the time
                // of the tap. A stack of 4 offers 1, 2 and 3, while 5, 9 and 49 are dimmed.
                setQuantity(option);
                setChoosing(false);
              }}
              style={[
                styles.option,
                option === quantity && styles.chosen,
                option > selected.quantity && styles.dimmed,
              ]}
              testID={`game-backpack-quantity-${option}`}
            >
              <Text variant="footnote" weight="medium" style={styles.ink}>
                {option}
              </Text>
            </Pressable>
          ))}
        </View>
      )}

      {items.length > 0 && (
        <View style={styles.foot}>
          <View style={styles.summary}>
            {selected && (
              <GiftVisual giftId={selected.gift.giftId} iconUrl={selected.gift.iconUrl} size={30} />
            )}
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`×${quantity} ${t('backpack.quantity')}`}
              accessibilityState={{ expanded: isChoosing, disabled: !selected || isLocked }}
              analytics="game_backpack.panel.open_quantity"
              disabled={!selected || isLocked}
              hitSlop={8}
              onPress={() => setChoosing(!isChoosing)}
              style={[styles.quantity, (!selected || isLocked) && styles.dimmed]}
            >
              <Text variant="footnote" weight="medium" style={styles.ink} testID="game-backpack-quantity">
                {`×${quantity}`}
              </Text>
              <Glyph of={isChoosing ? chevronUp : chevronDown} size={14} color={PALETTE.ink} />
            </Pressable>
          </View>
          <GradientActionButton
            analytics={{
              name: 'game_backpack.panel.send',
              params: { giftId: selected?.gift.giftId ?? null, quantity },
            }}
            disabled={!selected || isLocked}
            loading={busy}
            onPress={send}
            tapGroup="game-backpack.send"
            label={t('backpack.send')}
            style={styles.send}
            gradientStyle={styles.sendSurface}
            labelStyle={styles.sendLabel}
          />
        </View>
      )}
    </View>
  );
}

interface StackProps {
  item: GameBackpackItem;
  isSelected: boolean;
  /**
   * The panel's lock, the same for each stack; it dims the stack as well as stopping taps.
   */
  disabled: boolean;
  /**
   * Gets the id back, so the grid can hand the same `choose` to each stack.
   */
  onPress: (giftId: string) => void;
}

/**
 * Holds no state: whether it is selected comes from the panel, and a tap only reports the gift's
 * id. The quantity shown is what is owned, not what is about to be sent.
 */
function Stack({ item: { gift, quantity }, isSelected, disabled, onPress }: StackProps) {
  const { giftId, displayName, iconUrl } = gift;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${displayName} × ${quantity}`}
      accessibilityState={{ selected: isSelected, disabled }}
      analytics={{ name: 'game_backpack.panel.select_gift', params: { giftId } }}
      disabled={disabled}
      onPress={() => onPress(giftId)}
      style={[styles.stack, isSelected && styles.selected, disabled && styles.dimmed]}
      testID={`game-backpack-${giftId}`}
    >
      <GiftVisual giftId={giftId} iconUrl={iconUrl} size={50} />
      <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.ink}>
        {displayName}
      </Text>
      <Text variant="caption1" weight="regular" style={styles.muted}>
        {`× ${quantity}`}
      </Text>
    </Pressable>
  );
}

/**
 * A stack takes a quarter of the width, so four stand in a row. Its border is there but
 * transparent until it is selected; with no border at first, the content would move by 2 when the
 * colour appears. The body's minimum height keeps the sheet from collapsing around the short
 * loading, failed and empty states.
 */
const styles = StyleSheet.create({
  ink: { color: PALETTE.ink, textAlign: 'center' },
  muted: { color: PALETTE.inkMuted },
  brand: { color: PALETTE.brand },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 10 },
  tab: { minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 10 },
  current: { borderRadius: 17, backgroundColor: PALETTE.white },
  balance: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  coins: { fontSize: 14, lineHeight: 20 },
  body: { minHeight: 180, justifyContent: 'center', paddingHorizontal: 12 },
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  stack: {
    width: '25%',
    height: 104,
    padding: 4,
    alignItems: 'center',
    gap: 2,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  selected: { borderColor: PALETTE.brandLight, backgroundColor: PALETTE.white },
  dimmed: { opacity: 0.45 },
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
    backgroundColor: PALETTE.brandTint,
  },
  noticeText: { flex: 1, color: PALETTE.ink },
  choice: { flexDirection: 'row', gap: 6, paddingHorizontal: 16, paddingTop: 10 },
  option: {
    flex: 1,
    minHeight: 36,
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: PALETTE.white,
  },
  chosen: { borderWidth: 2, borderColor: PALETTE.brand },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
  },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  quantity: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: PALETTE.white,
  },
  send: { minWidth: 112 },
  sendSurface: { minHeight: 44 },
  sendLabel: { fontSize: 16 },
});
