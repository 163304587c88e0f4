/*
 * Draws the gift sheet: a header with the coin balance, the catalog, and a bar at the foot with
 * the chosen gift and the send button. The panel holds no state. Facts come in as props,
 * createGiftPanelViewModel derives from them what can be sent and what to announce, and each press
 * goes back out through a callback. The catalog fills the height below the header and runs on
 * under the foot, so its content gets padding to be scrolled clear of it. Only one gift is sent at
 * a time.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatCoins } from '@/core/text/format-number';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { Sheet, SheetScrollView } from '@/platform/sheet';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, ROOM_SHEET } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { giftOutline } from '@/ui/pictures/glyphs/gift-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { LIVE_GIFT_PANEL_HEIGHT } from '../layout';
import { GiftAnimation } from '../presentation/GiftAnimation';
import type { GiftFailureCode } from '../sending/panel-store';
import { GiftOption } from './GiftOption';
import {
  createGiftPanelViewModel,
  type GiftPanelFacts,
  resolveGiftFailureMessageKey,
} from './gift-panel-view-model';

/**
 * Used for the bar itself and for the catalog's padding, so the two have to change together.
 */
const BAR_HEIGHT = 68;

/**
 * The inherited facts go to the view model as they are. What is added here is only for the
 * display: the sheet's visibility, the reason of a failure and the callbacks.
 */
interface GiftPanelProps extends GiftPanelFacts {
  visible: boolean;
  /**
   * Shown only while sendStatus is 'failed', so a code that is left from an earlier attempt stays
   * out of sight.
   */
  failureCode: GiftFailureCode | null;
  /**
   * Handed to each tile unchanged. A stable function keeps the memoized tiles from being drawn
   * again.
   */
  onSelectGift: (giftId: string) => void;
  onClose: () => void;
  onRechargePress: () => void;
  /**
   * Reached only from the error state of the catalog, the one state that offers a retry.
   */
  onRetryCatalog: () => void;
  onSend: () => void;
}

/** What a guest can give the host. */
export function GiftPanel({ visible, onClose, ...content }: GiftPanelProps) {
  const { t } = useTranslation('party');
  // The sheet lies over the room and its animation, so it brings a GiftAnimation of its own as
  // overlay. The backdrop calls the close function that the sheet hands it, not onClose directly,
  // which leaves the closing to the sheet. Its activeOpacity of 1 keeps it from flickering when
  // pressed.
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      leavesDrags
      overlay={<GiftAnimation isOverSheet />}
      renderBackdrop={(close) => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('liveGifts.a11y.closePanel')}
          activeOpacity={1}
          onPress={close}
          style={styles.backdrop}
          testID="live-gift-backdrop"
        />
      )}
    >
      <PanelContent {...content} />
    </Sheet>
  );
}

/**
 * Kept apart from the sheet, so that the window and inset hooks and the view model belong to the
 * content alone.
 */
function PanelContent(props: Omit<GiftPanelProps, 'visible' | 'onClose'>) {
  const { balance, balanceStatus, sendStatus, failureCode, onRechargePress, onSend } = props;
  const { t } = useTranslation('party');
  // A low window limits the sheet: at a height of 360 it is 360, at 800 it stays 405.
  const height = Math.min(LIVE_GIFT_PANEL_HEIGHT, useWindowDimensions().height);
  // Keeps the bar off the lower edge: without a system inset it is 8, with one of 34 it is 34.
  const inset = Math.max(8, useSafeAreaInsets().bottom);
  // A balance that isn't ready counts as unknown, not as 0, and both the visible amount and the
  // spoken label get null.
  const coins = balanceStatus === 'ready' ? balance : null;
  // Derived anew at each render from the same props, so the total, the notices and the button
  // can't drift apart. The button is blocked by canSend, while isProcessing only makes it show
  // that it is busy.
  const { selectedGift, totalCoins, canSend, isConfirming, isProcessing, hasSufficientBalance } =
    createGiftPanelViewModel(props);
  // The foot comes after the catalog and so lies on top of it. Its two notices share one place
  // above the bar, and the failure, drawn later, would cover the other. The failure text gets 0 as
  // price when there is no total. An empty box of the picture's size stands in while no gift is
  // chosen, which keeps the summary from shifting.
  return (
    <Gradient
      colors={ROOM_SHEET}
      {...DOWNWARDS}
      style={[styles.sheet, { height }]}
      testID="live-gift-panel-sheet"
    >
      <View style={styles.header}>
        <Glyph of={giftOutline} size={20} color={PALETTE.white} />
        <Text
          accessibilityRole="header"
          variant="callout"
          weight="semiBold"
          numberOfLines={1}
          style={styles.title}
        >
          {t('liveGifts.title')}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('reports:accessibility.price', { coins: formatCoins(coins) })}, ${t('liveGifts.a11y.openRecharge')}`}
          analytics="party.live_gifts.open_recharge"
          hitSlop={8}
          onPress={onRechargePress}
          style={styles.balance}
          testID="live-gift-balance-button"
        >
          <CoinAmount
            variant="footnote"
            weight="medium"
            amount={coins}
            coinSize={16}
            coinTestID="live-gift-balance-coin"
            style={styles.coins}
            textStyle={styles.white}
            testID="live-gift-balance-value"
          />
          <Glyph of={chevronForward} size={14} color={ROOM_COLORS.soft} />
        </Pressable>
      </View>

      <Catalog {...props} bottomSpace={BAR_HEIGHT + inset + 12} />

      <View style={styles.foot}>
        {isConfirming && (
          <View style={styles.notice} testID="live-gift-confirming">
            <Text role="status" variant="caption1" weight="medium" numberOfLines={2} style={styles.white}>
              {t('liveGifts.confirming')}
            </Text>
          </View>
        )}
        {sendStatus === 'failed' && failureCode && (
          <View style={[styles.notice, styles.failure]} testID="live-gift-failure-area">
            <Text
              role="alert"
              variant="caption1"
              weight="medium"
              numberOfLines={2}
              style={styles.white}
              testID="live-gift-failure-message"
            >
              {t(resolveGiftFailureMessageKey(failureCode), { price: totalCoins ?? 0 })}
            </Text>
          </View>
        )}
        <View style={[styles.bar, { marginBottom: inset }]} testID="live-gift-command-bar">
          <View style={styles.summary} testID="live-gift-selected-summary">
            {selectedGift ? (
              <GiftVisual
                giftId={selectedGift.giftId}
                iconUrl={selectedGift.iconUrl}
                size={30}
                testID="live-gift-selected"
              />
            ) : (
              <View style={styles.noGift} />
            )}
            <Text variant="footnote" weight="medium" style={styles.white}>
              x1
            </Text>
            {/* The bar may cover the one under the gift. */}
            {totalCoins !== null && (
              <CoinAmount
                variant="footnote"
                weight="medium"
                amount={totalCoins}
                coinSize={16}
                style={styles.coins}
                textStyle={styles.white}
                testID="live-gift-total"
              />
            )}
          </View>
          <GradientActionButton
            accessibilityLabel={t('liveGifts.a11y.sendGift')}
            analytics={{
              name: 'party.live_gifts.send',
              params: {
                giftId: selectedGift?.giftId ?? null,
                quantity: 1,
                totalCoins,
                hasSufficientBalance,
              },
            }}
            disabled={!canSend}
            loading={isProcessing}
            onPress={onSend}
            tapGroup="live-gifts.send"
            label={t('liveGifts.send')}
            style={styles.send}
            gradientStyle={styles.sendSurface}
            labelStyle={styles.sendLabel}
            testID="live-gift-send-button"
          />
        </View>
      </View>
    </Gradient>
  );
}

/**
 * Takes its types from the panel's props, so a change there reaches the catalog as well. The panel
 * passes all it has, and the catalog reads just these.
 */
interface CatalogProps
  extends Pick<
    GiftPanelProps,
    'catalogStatus' | 'gifts' | 'selectedGiftId' | 'onSelectGift' | 'onRetryCatalog'
  > {
  /**
   * The height of the foot and 12 more: with an inset of 34 it is 68 + 34 + 12 = 114, with the
   * least inset 88. The notices aren't counted, so they may cover a part of the catalog for a
   * while.
   */
  bottomSpace: number;
}

/**
 * Shows one of four things by catalogStatus. The status decides, not the length of gifts: an empty
 * list with any status other than these three gives an empty grid.
 */
function Catalog({
  catalogStatus,
  gifts,
  selectedGiftId,
  onSelectGift,
  onRetryCatalog,
  bottomSpace,
}: CatalogProps) {
  const { t } = useTranslation('party');
  // Shared by loading, error and empty, so all three sit in the same space. The padding centres
  // them in what is visible above the foot, not in the whole height.
  const state = { compact: true, onDark: true, style: [styles.state, { paddingBottom: bottomSpace }] };
  if (catalogStatus === 'loading')
    return <Loading {...state} message={t('liveGifts.loadingCatalog')} testID="live-gift-catalog-loading" />;
  // The only state with a way out of its own. The retry just calls the callback, and the view
  // changes once a new status comes in.
  if (catalogStatus === 'error')
    return (
      <LoadFailed
        {...state}
        message={t('liveGifts.catalogError')}
        retryLabel={t('liveGifts.retry')}
        analytics="party.live_gifts.retry_catalog"
        onRetry={onRetryCatalog}
        retryTestID="live-gift-catalog-retry"
        testID="live-gift-catalog-error"
      />
    );
  if (catalogStatus === 'empty')
    return <Empty {...state} title={t('liveGifts.catalogEmpty')} testID="live-gift-catalog-empty" />;
  // The tiles are radio buttons, so the list around them is their group. The padding belongs to
  // the content and not to the list itself: tiles pass under the foot while scrolling, and the
  // last row can still be brought above it.
  return (
    <SheetScrollView
      accessibilityRole="radiogroup"
      showsVerticalScrollIndicator={false}
      style={styles.catalog}
      contentContainerStyle={[styles.grid, { paddingBottom: bottomSpace }]}
      testID="live-gift-catalog"
    >
      {gifts.map((gift) => (
        <GiftOption
          key={gift.giftId}
          gift={gift}
          isSelected={gift.giftId === selectedGiftId}
          onSelect={onSelectGift}
        />
      ))}
    </SheetScrollView>
  );
}

/**
 * The sheet cuts off what overlaps its rounded corners. The foot has a colour of its own, taken
 * from the sheet's gradient, because the catalog scrolls behind it. A notice hangs at 100% from
 * the foot's lower edge, just above the bar, and takes no space, so the send button doesn't move
 * when one appears. The inset is a margin of the bar inside the foot, so the foot's colour reaches
 * down to the edge.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.16)' },
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  header: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flex: 1, color: PALETTE.white },
  white: { color: PALETTE.white },
  balance: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderRadius: 15,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
  coins: { gap: 5 },
  state: { flex: 1 },
  catalog: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: ROOM_SHEET[1] },
  notice: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: '100%',
    marginBottom: 4,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 10,
    backgroundColor: '#4B3A78',
  },
  failure: { backgroundColor: '#8E1F45' },
  bar: {
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: 'rgba(255, 255, 255, 0.1)',
  },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  noGift: { width: 30, height: 30 },
  send: { minWidth: 112 },
  sendSurface: { minHeight: 44 },
  sendLabel: { fontSize: 16 },
});
