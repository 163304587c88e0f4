/*
 * Draws the foot of the backpack: the selected gift, a button that opens the choice of quantities,
 * and the button that sends. It keeps no state of its own: the quantity and whether the choice is
 * open come in as props, and presses go back through the callbacks. The caller must therefore see
 * to it that the quantity fits the selected stack. Without a selection, or when disabled, both
 * buttons are locked and the choice is hidden.
 */
import type { GameBackpackItem } from '@orlavo/shared-types/game-backpack';
import { StyleSheet, View } from 'react-native';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { chevronUp } from '@/ui/pictures/glyphs/chevron-up';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * These are the only amounts to choose from, and those above what is owned are dimmed and locked.
 * With 4 in the stack, 1, 2 and 3 can be chosen, so giving all 4 takes two sends.
 */
const QUANTITIES = [1, 2, 3, 5, 9, 49];

interface BackpackSendBarProps {
  selected: GameBackpackItem | undefined;
  quantity: number;
  /** Whether the quantities to choose from are open. */
  isChoosing: boolean;
  /**
   * The caller's own reasons for locking the bar. A missing selection locks it too and needn't be
   * counted in here.
   */
  disabled: boolean;
  /**
   * Passed to the send button as its loading state; the rest of the bar is locked by `disabled`,
   * not by this.
   */
  busy: boolean;
  /**
   * Gets the state wanted next, true for open, so the caller can store it as it is.
   */
  onOpen: (isChoosing: boolean) => void;
  onChoose: (quantity: number) => void;
  /**
   * Carries no gift or quantity, as the caller already holds both.
   */
  onSend: () => void;
}

/** How many of the selected gift go to the host. */
export function BackpackSendBar(props: BackpackSendBarProps) {
  const { selected, quantity, isChoosing, disabled, busy } = props;
  const { t } = useTranslation('liveKit');
  // This also tells TypeScript that `selected` exists wherever the bar isn't locked, which is why
  // the options below can read `selected.quantity` without a check of their own. Keep it a
  // constant made from `selected`, or that is lost.
  const isLocked = !selected || disabled;

  // A lock hides the open choice without resetting `isChoosing`, so the choice shows again after
  // the lock unless the caller has closed it. The send button's analytics get null for the gift
  // while none is selected.
  return (
    <>
      {isChoosing && !isLocked && (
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
              onPress={() => props.onChoose(option)}
              style={[
                styles.option,
                option === quantity && styles.chosen,
                option > selected.quantity && styles.dimmed,
              ]}
              testID={`game-backpack-quantity-${option}`}
            >
              <Text variant="footnote" weight="medium" style={styles.bright}>
                {option}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
      <View style={styles.foot}>
        <View style={styles.summary}>
          {selected && <GiftVisual giftId={selected.gift.giftId} iconUrl={selected.gift.iconUrl} size={30} />}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`×${quantity} ${t('backpack.quantity')}`}
            accessibilityState={{ expanded: isChoosing, disabled: isLocked }}
            analytics="game_backpack.panel.open_quantity"
            disabled={isLocked}
            hitSlop={8}
            onPress={() => props.onOpen(!isChoosing)}
            style={[styles.quantity, isLocked && styles.dimmed]}
          >
            <Text variant="footnote" weight="medium" style={styles.bright} testID="game-backpack-quantity">
              {`×${quantity}`}
            </Text>
            <Glyph of={isChoosing ? chevronUp : chevronDown} size={14} color={PALETTE.white} />
          </Pressable>
        </View>
        <GradientActionButton
          analytics={{
            name: 'game_backpack.panel.send',
            params: { giftId: selected?.gift.giftId ?? null, quantity },
          }}
          disabled={isLocked}
          loading={busy}
          onPress={props.onSend}
          tapGroup="game-backpack.send"
          label={t('backpack.send')}
          style={styles.send}
          gradientStyle={styles.sendSurface}
          labelStyle={styles.sendLabel}
        />
      </View>
    </>
  );
}

/**
 * The options share the row equally through `flex: 1`, whatever the screen's width. The chosen
 * one's thicker border is drawn within its own share, so its neighbours stay where they are.
 */
const styles = StyleSheet.create({
  bright: { color: PALETTE.white, textAlign: 'center' },
  dimmed: { opacity: 0.45 },
  choice: { flexDirection: 'row', gap: 6, paddingHorizontal: 16, paddingTop: 10 },
  option: {
    flex: 1,
    minHeight: 36,
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.disc,
  },
  chosen: { borderWidth: 2, borderColor: PALETTE.brandSoft },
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
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.disc,
  },
  send: { minWidth: 112 },
  sendSurface: { minHeight: 44 },
  sendLabel: { fontSize: 16 },
});
