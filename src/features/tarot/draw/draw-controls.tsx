/*
 * Draws the three controls of the card draw: automatic draw, redraw and confirm. They hold no
 * state; texts, the disabled flag and the press handler come from the caller, who must also decide
 * when each control is shown.
 */
import { StyleSheet, View } from 'react-native';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import type { TarotDrawCopy } from './draw-copy';

interface ControlProps {
  copy: TarotDrawCopy;
  disabled: boolean;
  onPress: () => void;
}

/**
 * Only disabled and onPress remain in press, since copy and top are taken out first. The spread
 * stands before the fixed props, so those win over anything of the same name.
 */
export const AutoDrawButton = ({ copy, top, ...press }: ControlProps & { top: number }) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    analytics="tarot.draw.auto_draw"
    style={[styles.auto, { top }]}
    testID="tarot-draw-auto"
  >
    <Text style={styles.link} weight="semiBold">
      {copy.autoDraw}
    </Text>
  </Pressable>
);

/**
 * With one line of text the button is 22 + 2 * 5 + 2 * 1 = 34 high; the hitSlop of 6 on both sides
 * widens the touch area to 46.
 */
export const RedrawButton = ({ copy, ...press }: ControlProps) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    analytics="tarot.draw.redraw"
    hitSlop={6}
    style={styles.redraw}
    testID="tarot-draw-redraw"
  >
    <Text style={styles.link} weight="regular">
      {copy.redraw} ↻
    </Text>
  </Pressable>
);

interface ConfirmBlockProps extends ControlProps {
  isConfirming: boolean;
  errorMessage?: string;
}

/**
 * isConfirming changes only what the button shows as loading; the disabled flag is passed on
 * separately and isn't derived from it. Without a confirming text the normal label stands beside
 * the spinner. An empty errorMessage shows nothing, just like a missing one.
 */
export const ConfirmBlock = ({ copy, disabled, onPress, isConfirming, errorMessage }: ConfirmBlockProps) => (
  <View style={styles.confirm}>
    <GradientActionButton
      analytics="tarot.draw.confirm"
      disabled={disabled}
      loading={isConfirming}
      loadingContent={
        <>
          <ActivityIndicator color={PALETTE.white} size="small" />
          <Text style={[styles.confirmLabel, styles.busyLabel]} weight="medium">
            {copy.confirming ?? copy.confirm}
          </Text>
        </>
      }
      onPress={onPress}
      testID="tarot-draw-confirm"
    >
      <Text style={styles.confirmLabel} weight="medium">
        {copy.confirm}
      </Text>
    </GradientActionButton>
    {errorMessage ? (
      <Text role="alert" style={styles.error} weight="regular">
        {errorMessage}
      </Text>
    ) : null}
  </View>
);

/**
 * The confirm block hangs from its bottom edge, so an error text of one line lifts the button by
 * 10 + 18 = 28.
 */
const styles = StyleSheet.create({
  auto: {
    position: 'absolute',
    right: 16,
    zIndex: 10,
    minHeight: 44,
    paddingHorizontal: 4,
    justifyContent: 'center',
  },
  link: { color: PALETTE.brand, fontSize: 14, lineHeight: 22 },
  redraw: {
    marginTop: 8,
    paddingVertical: 5,
    paddingHorizontal: 16,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: PALETTE.brandLight,
    backgroundColor: PALETTE.white,
  },
  confirm: {
    position: 'absolute',
    bottom: 85,
    alignSelf: 'center',
    width: 341,
    maxWidth: '100%',
    paddingHorizontal: 20,
  },
  confirmLabel: { color: PALETTE.white, fontSize: 16, lineHeight: 24 },
  busyLabel: { marginLeft: 8 },
  error: { marginTop: 10, color: PALETTE.danger, fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
