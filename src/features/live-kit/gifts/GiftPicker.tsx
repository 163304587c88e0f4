/*
 * Shows the sheet from which a viewer picks a gift, with an optional second page and a line for
 * the balance. Opening it asks for the room's gifts, which are then narrowed to those allowed;
 * gifts known already are shown in the meantime. The picker remembers the selected gift and the
 * open page, and forgets both on closing. Sending, recharging and asking again what is allowed are
 * left to the caller's callbacks.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { giftOutline } from '@/ui/pictures/glyphs/gift-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { useAskOnOpen } from '../dialogs/use-ask-on-open';
import { PanelButton } from '../panels/PanelButton';
import { PanelScroll } from '../panels/PanelScroll';
import { GiftCell } from './GiftCell';
import { type LiveGift, useGiftState } from './gift-state';
import { offeredGifts } from './offered-gifts';

export interface GiftPickerTab {
  label: string;
  icon: ReactNode;
  /**
   * Draws the whole sheet while the page is open, without the picker's own header. The first
   * callback leads back to the gifts, and the second asks the caller to recharge.
   */
  renderContent: (onShowGifts: () => void, onRecharge: () => void) => ReactNode;
}

interface GiftPickerProps {
  visible: boolean;
  liveID: string | undefined;
  onClose: () => void;
  /** The sheet has gone. */
  onDismiss?: () => void;
  /** To be sent. */
  onGiftSelect?: (gift: LiveGift) => void;
  onRecharge?: () => void;
  /** Without it, all of the room's. */
  allowedGiftIDs?: readonly string[];
  /** Without it, they have the names that the SDK gives them. */
  nameGift?: (gift: LiveGift) => string | undefined;
  /** Not shown while it isn't known. */
  businessBalance?: number | string | null;
  /**
   * Passed to every cell, so no gift can be sent while one is on its way.
   */
  sending?: boolean;
  /** It isn't known yet whether the gift has arrived. */
  confirming?: boolean;
  /** What is allowed is still being asked. */
  loading?: boolean;
  /** Why it isn't known what is allowed. */
  loadError?: unknown;
  /** Asks again what is allowed. */
  onRetry?: () => void;
  /** A second page of the sheet. */
  alternateTab?: GiftPickerTab;
}

/** What a viewer can give. Whoever shows it sends the gift. */
export function GiftPicker(props: GiftPickerProps) {
  const { visible, liveID, onClose, onDismiss, onGiftSelect, allowedGiftIDs, businessBalance } = props;
  const { sending = false, confirming = false, loading = false, loadError, alternateTab } = props;
  const { t } = useTranslation('liveKit');
  const { usableGifts, refreshUsableGifts } = useGiftState(liveID);
  // Its error concerns the room's list. What went wrong with the allowed gifts comes separately,
  // as loadError.
  const { isAsking, error, refresh } = useAskOnOpen(refreshUsableGifts, liveID, visible);
  // Worked out anew at each render, so a change in either list shows at once.
  const gifts = offeredGifts(usableGifts, allowedGiftIDs);
  const [selected, select] = useState<LiveGift | null>(null);
  // A gift counts as the same only with the same id and the same price. If one was selected at 10
  // coins and a refresh brings it at 20, nothing matches and the selection is dropped below. That
  // happens during the render, so React starts over before the old choice can be seen, and it ends
  // there because selected is null the second time.
  const isSelected = ({ giftID, coins }: LiveGift) => giftID === selected?.giftID && coins === selected.coins;
  // Nobody gives what is gone, or at a price that they haven't seen.
  if (selected && !gifts.some(isSelected)) select(null);
  const [isAlternate, setAlternate] = useState(false);
  // A boolean for the effect to depend on: a caller may build a new tab object at each render
  // without making the effect run again.
  const hasAlternate = alternateTab !== undefined;

  // The next opening starts on the gifts with nothing selected. The page is also reset when the
  // tab is taken away, or it would spring open by itself once the tab came back.
  useEffect(() => {
    if (!visible) select(null);
    if (!visible || !hasAlternate) setAlternate(false);
  }, [visible, hasAlternate]);

  // Keeps the press event from the caller and does nothing if there is no callback.
  const recharge = () => props.onRecharge?.();

  // Two requests can have failed, and there is one button for both. The room's gifts are asked for
  // again in either case, and the allowed ones only if they were what failed.
  function retry() {
    refresh();
    if (loadError) props.onRetry?.();
  }

  // The order of the checks decides what is seen. Gifts at hand win over everything: if five are
  // known and the refresh fails, the five stay and no error is shown. Without gifts, waiting goes
  // before failure, and the empty state is left for when neither applies. The name from nameGift
  // goes into a copy for the cell, so what is selected and sent is the gift as the list has it.
  function renderGifts() {
    if (gifts.length > 0)
      return (
        <View style={styles.grid}>
          {gifts.map((gift) => (
            <GiftCell
              key={gift.giftID}
              gift={props.nameGift ? { ...gift, name: props.nameGift(gift) } : gift}
              isSelected={isSelected(gift)}
              sending={sending}
              confirming={confirming}
              onSelect={() => select(gift)}
              onSend={() => onGiftSelect?.(gift)}
            />
          ))}
        </View>
      );
    if (loading || isAsking) return <Loading compact message={t('gift.loading')} />;
    // When both requests failed, the reason shown is the one about the allowed gifts.
    const reason = loadError ?? error;
    if (reason) return <LoadFailed compact error={reason} analytics="live_kit.gift.retry" onRetry={retry} />;
    return <Empty compact title={t('gift.noGifts')} />;
  }

  // The tab is checked along with the flag, because the flag is reset only after the render in
  // which the tab went missing. A balance of 0 is shown, since just null and undefined hide that
  // line, and the recharge button goes with it.
  return (
    <BottomSheet visible={visible} onClose={onClose} onDismiss={onDismiss} onDark>
      {isAlternate && alternateTab ? (
        alternateTab.renderContent(() => setAlternate(false), recharge)
      ) : (
        <>
          <View style={styles.header}>
            <Glyph of={giftOutline} size={20} color={PALETTE.white} />
            <Text variant="heading" accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {t('gift.title')}
            </Text>
            {alternateTab && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={alternateTab.label}
                analytics="live_kit.gift.alternate"
                hitSlop={6}
                onPress={() => setAlternate(true)}
                style={styles.alternate}
              >
                {alternateTab.icon}
                <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.alternateLabel}>
                  {alternateTab.label}
                </Text>
              </Pressable>
            )}
          </View>
          {businessBalance != null && (
            <View style={styles.wallet}>
              <Text variant="footnote" weight="medium" style={styles.balance}>
                {t('gift.balance', { balance: businessBalance })}
              </Text>
              <PanelButton label={t('gift.recharge')} analytics="live_kit.gift.recharge" onPress={recharge} />
            </View>
          )}
          <PanelScroll>{renderGifts()}</PanelScroll>
        </>
      )}
    </BottomSheet>
  );
}

/**
 * The negative margins make the grid 16 wider than the space it is given, and the cells take their
 * quarter of that: in 320 it is 336 wide, and each cell 84.
 */
const styles = StyleSheet.create({
  header: {
    // As high as its button, which may come later.
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingBottom: 10,
  },
  title: { flexShrink: 1, color: PALETTE.white },
  alternate: {
    minHeight: 34,
    maxWidth: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 17,
    // Filled once it is open.
    borderColor: ROOM_COLORS.edge,
  },
  alternateLabel: { flexShrink: 1, color: ROOM_COLORS.soft },
  wallet: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingBottom: 8,
  },
  balance: { flexShrink: 1, color: ROOM_COLORS.soft },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -8 },
});
