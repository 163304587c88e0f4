/*
 * Asks for confirmation in a fading layer: a badge that overlaps a card with a title, detail rows,
 * a note and two buttons. It holds no state, so the caller controls visibility, passes finished
 * texts and acts on the callbacks. The badge's size is worked out first, because the overlap and
 * the card's top padding follow from it.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { masterWithdrawIcons } from '@/ui/pictures/images/master-withdraw-icons';
import { masterWithdrawImages } from '@/ui/pictures/images/master-withdraw-images';
import { Text } from '@/ui/text/Text';
import { Hint, type Icon } from './Hint';

/**
 * Pictures to pass as badgeSource; the modal doesn't choose between them itself.
 */
export const WITHDRAWAL_CONFIRM_BADGES = {
  bank: masterWithdrawImages.confirmBankBadge,
  cashOut: masterWithdrawImages.confirmRmBadge,
};

/** Shared with the button that opens the modal, so that its second tap confirms nothing. */
export const CONFIRM_TAP_GROUP = 'withdrawal-confirm';

export interface ConfirmRow {
  icon: Icon;
  /**
   * Replaces the icon together with its tinted box. The type asks for icon even then.
   */
  iconSlot?: ReactNode;
  label: string;
  value: string;
  valueTone?: 'accent';
}

interface WithdrawalConfirmModalProps {
  visible: boolean;
  title: string;
  /**
   * An empty string counts as absent: no amount line, and the smaller badge.
   */
  amountLabel?: string;
  description?: string;
  /**
   * Wins over badgeSource, and keeps the badge at 80 even when there is an amount.
   */
  badgeSlot?: ReactNode;
  badgeSource?: ImageSourcePropType;
  /**
   * Label and value together make the React key, so no two rows may have the same pair.
   */
  rows: ConfirmRow[];
  note: string;
  cancelLabel: string;
  confirmLabel: string;
  /**
   * Called by the cancel button and when the layer asks to close. Neither callback hides the
   * modal, so the caller has to turn visible off.
   */
  onCancel: () => void;
  onConfirm: () => void;
  /**
   * Disables both buttons. The layer's close request still calls onCancel, so the caller must be
   * ready for it while a request is under way.
   */
  disabled?: boolean;
  /**
   * Starts the analytics names of both buttons: 'x' gives 'x.cancel' and 'x.confirm'.
   */
  analyticsPrefix: string;
}

export function WithdrawalConfirmModal(props: WithdrawalConfirmModalProps) {
  const { amountLabel, description, badgeSlot, cancelLabel, confirmLabel, analyticsPrefix, disabled } = props;
  // Half of the badge hangs over the card. With an amount and no slot, side is 96: the margin of
  // -48 pulls the card up to the badge's middle, and the padding of 48 + 8 = 56 leaves 8 free
  // below the badge. With 80 the numbers are -40 and 48.
  const side = amountLabel && !badgeSlot ? 96 : 80;
  const badge = { width: side, height: side };
  return (
    <ModalLayer visible={props.visible} animation="fade" onRequestClose={props.onCancel}>
      <ScrollView style={styles.scrim} contentContainerStyle={styles.layer}>
        <View style={[styles.badge, badge, { marginBottom: -side / 2 }]}>
          {badgeSlot ?? <Image source={props.badgeSource} resizeMode="contain" style={badge} />}
        </View>
        <Gradient
          colors={[PALETTE.brandTint, PALETTE.white]}
          end={{ x: 0, y: 1 }}
          start={{ x: 0, y: 0 }}
          style={[styles.card, { paddingTop: side / 2 + 8 }]}
        >
          <Text variant="heading" weight="semiBold" accessibilityRole="header" style={styles.title}>
            {props.title}
          </Text>
          {amountLabel ? (
            <Text variant="title1" weight="bold" style={styles.amount}>
              {amountLabel}
            </Text>
          ) : null}
          {description ? (
            <Text variant="footnote" weight="regular" style={styles.description}>
              {description}
            </Text>
          ) : null}
          <View style={styles.details}>
            {props.rows.map((row, index) => (
              <Row key={`${row.label}:${row.value}`} {...row} isFirst={index === 0} />
            ))}
          </View>
          <Hint icon={masterWithdrawIcons.info}>{props.note}</Hint>
          <View style={styles.buttons}>
            <View style={styles.button}>
              <OrlavoButton
                variant="outline"
                accessibilityLabel={cancelLabel}
                analytics={`${analyticsPrefix}.cancel`}
                disabled={disabled}
                onPress={props.onCancel}
                tapGroup={CONFIRM_TAP_GROUP}
              >
                {cancelLabel}
              </OrlavoButton>
            </View>
            <View style={styles.button}>
              <OrlavoButton
                variant="primary"
                accessibilityLabel={confirmLabel}
                analytics={`${analyticsPrefix}.confirm`}
                disabled={disabled}
                onPress={props.onConfirm}
                tapGroup={CONFIRM_TAP_GROUP}
              >
                {confirmLabel}
              </OrlavoButton>
            </View>
          </View>
        </Gradient>
      </ScrollView>
    </ModalLayer>
  );
}

/**
 * The line is drawn above a row and skipped for the first, so lines appear just between rows. The
 * label takes the free width, while the value gets at most 58% and two lines, after which it is
 * cut off.
 */
const Row = ({
  icon: Mark,
  iconSlot,
  label,
  value,
  valueTone,
  isFirst,
}: ConfirmRow & { isFirst: boolean }) => (
  <View style={[styles.row, !isFirst && styles.ruled]}>
    {iconSlot ?? (
      <View style={styles.mark}>
        <Mark width={16} color={PALETTE.brandBright} />
      </View>
    )}
    <Text variant="caption1" weight="regular" style={styles.label}>
      {label}
    </Text>
    <Text
      variant="footnote"
      weight="medium"
      numberOfLines={2}
      style={[styles.value, valueTone === 'accent' && styles.accent]}
    >
      {value}
    </Text>
  </View>
);

/**
 * The layer grows to at least the height of the scroll view, so a short card is centred and a tall
 * one scrolls. The badge needs its zIndex because the card comes later in the tree and would cover
 * its lower half. A minWidth of 0 lets the buttons share the row evenly even with long labels.
 */
const styles = StyleSheet.create({
  scrim: { flex: 1, backgroundColor: 'rgba(37, 35, 51, 0.62)' },
  layer: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  badge: { zIndex: 1 },
  card: { width: '100%', maxWidth: 343, gap: 10, padding: 16, borderRadius: 24 },
  title: { color: PALETTE.ink, textAlign: 'center' },
  amount: { color: PALETTE.brandBright, textAlign: 'center' },
  description: { color: PALETTE.inkMuted, textAlign: 'center' },
  details: {
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: PALETTE.brandTint,
    backgroundColor: PALETTE.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: PALETTE.brandTint },
  mark: { padding: 4, borderRadius: 8, backgroundColor: PALETTE.brandTint },
  label: { flex: 1, color: PALETTE.inkMuted },
  value: { maxWidth: '58%', color: PALETTE.ink, textAlign: 'right' },
  accent: { color: PALETTE.brand },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 6 },
  button: { flex: 1, minWidth: 0 },
});
