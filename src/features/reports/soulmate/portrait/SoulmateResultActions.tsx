/*
 * Floats a bar with the save and replay buttons over the bottom of the result. Saving is handled
 * here from the tap to the error toast, while replaying is passed up to the parent. The bar lies
 * outside the layout flow, so the content it covers has to leave room for it by its own padding.
 */
import type { SoulmatePortrait } from '@orlavo/shared-types/soulmate';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { showErrorToast } from '@/store/toast.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Text } from '@/ui/text/Text';
import { savePortrait } from './save-portrait';

interface SoulmateResultActionsProps {
  portrait: SoulmatePortrait;
  /**
   * The larger of this and 32 becomes the bottom padding: an inset of 20 gives 32, an inset of 48
   * gives 48.
   */
  bottomInset: number;
  onReplay: () => void;
  /**
   * Left out, it counts as true. With false the replay button isn't rendered, and the save button
   * stretches over the whole row.
   */
  allowReplay?: boolean;
}

/**
 * Stays on one line and shrinks its type when a translation is too long for half of the bar.
 */
const Label = ({ color, children }: { color: string; children: string }) => (
  <Text variant="footnote" weight="semiBold" numberOfLines={1} adjustsFontSizeToFit style={{ color }}>
    {children}
  </Text>
);

export function SoulmateResultActions({
  portrait,
  bottomInset,
  onReplay,
  allowReplay = true,
}: SoulmateResultActionsProps) {
  const { t } = useTranslation('reports');
  // The catch turns a failed save into a toast, so the promise handed to the single flight
  // resolves either way. `isRunning` disables the button meanwhile, which keeps a second tap from
  // starting another save.
  const save = useAsyncSingleFlight(() =>
    savePortrait(portrait.imageDataUri).catch(() => showErrorToast(t('soulmate.errors.saveFailed'))),
  );
  return (
    <View style={styles.bar}>
      <Blur isUnderWords intensity={24} tint="light" style={StyleSheet.absoluteFill} />
      <View style={[styles.row, { paddingBottom: Math.max(32, bottomInset) }]}>
        <Pressable
          analytics="soulmate.result.save"
          accessibilityRole="button"
          disabled={save.isRunning}
          onPress={() => save.run()}
          style={[styles.button, styles.outlined]}
        >
          <View style={styles.face}>
            <Label color={PALETTE.brand}>{t('soulmate.save')}</Label>
          </View>
        </Pressable>
        {allowReplay && (
          <GradientActionButton
            analytics="soulmate.result.replay"
            tapGroup="soulmate"
            onPress={() => onReplay()}
            style={styles.button}
            gradientStyle={styles.face}
          >
            <Label color={PALETTE.white}>{t('soulmate.replay')}</Label>
          </GradientActionButton>
        )}
      </View>
    </View>
  );
}

/**
 * Both buttons have `flex: 1` and so share the width equally. The outlined one has a radius of 22,
 * half of its height of 44, which gives it fully round ends.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'rgba(244, 238, 248, 0.86)' },
  row: {
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 16,
    paddingTop: 12,
    paddingHorizontal: 18,
  },
  button: { flex: 1, height: 44, justifyContent: 'center' },
  outlined: { borderRadius: 22, borderWidth: 1, borderColor: PALETTE.brand, backgroundColor: PALETTE.white },
  face: { minHeight: 44, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
});
