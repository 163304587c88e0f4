/*
 * Covers the host's page while an invitation is out, with a pulsing circle behind a spinner. It
 * has two stages: while isPending it only says that things are being prepared, and afterwards it
 * names the time limit and offers a button to cancel. It runs no timer itself; the parent takes it
 * away through visible.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Pulse } from '@/platform/pulse';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { ANSWER_WITHIN_SECONDS } from './create-battle-control';

const RIPPLE_MS = 1600;
/**
 * The last frame is wholly transparent, so the jump from scale 1.2 back to 0.45 at the start of
 * the next cycle isn't seen as the circle shrinking.
 */
const RIPPLE = [
  { at: 0, scale: 0.45, opacity: 0.55 },
  { at: 0.5, scale: 1.01, opacity: 0.14 },
  { at: 1, scale: 1.2, opacity: 0 },
];

interface WaitingForBattleProps {
  visible: boolean;
  /** The other host hasn't been asked yet. */
  isPending: boolean;
  /**
   * Also called when the layer is asked to close, which can happen while isPending, when there is
   * no cancel button. The caller has to cope with both.
   */
  onCancel: () => void;
}

/** Until the other host has answered. */
export function WaitingForBattle({ visible, isPending, onCancel }: WaitingForBattleProps) {
  const { t } = useTranslation('liveKit');
  return (
    <ModalLayer visible={visible} onRequestClose={onCancel}>
      <View style={styles.layer} testID="live-battle-waiting">
        <View style={styles.signal}>
          <Pulse frames={RIPPLE} cycleMs={RIPPLE_MS} style={styles.ripple} />
          <ActivityIndicator size="large" color={PALETTE.white} />
        </View>
        <Text variant="heading" role="status" style={[roomTextStyles.plain, styles.text]}>
          {t(isPending ? 'battle.stateSyncing' : 'battle.waitingForAcceptance')}
        </Text>
        {!isPending && (
          <>
            <Text variant="subhead" style={[styles.hint, styles.text]}>
              {t('battle.autoEnd', { seconds: ANSWER_WITHIN_SECONDS })}
            </Text>
            <Pressable
              accessibilityRole="button"
              onPress={onCancel}
              style={styles.cancel}
              testID="live-battle-cancel"
            >
              <Text variant="callout" weight="medium" style={roomTextStyles.plain}>
                {t('battle.cancelInvitation')}
              </Text>
            </Pressable>
          </>
        )}
      </View>
    </ModalLayer>
  );
}

/**
 * Half of this is the ripple's corner radius, 66, which makes it a circle. At its widest it
 * measures 132 × 1.2, about 158, and so spills past its box.
 */
const SIZE = 132;

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: ROOM_COLORS.deepGlass,
  },
  signal: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  ripple: {
    ...StyleSheet.absoluteFill,
    borderRadius: SIZE / 2,
    backgroundColor: PALETTE.brandLight,
  },
  text: { textAlign: 'center' },
  hint: { color: ROOM_COLORS.soft },
  cancel: {
    minHeight: 46,
    justifyContent: 'center',
    marginTop: 12,
    paddingHorizontal: 28,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.disc,
  },
});
