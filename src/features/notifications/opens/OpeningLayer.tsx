/*
 * Covers the screen with a spinner and a cancel button while the store holds an opening. The
 * button and the dialog's own close request both call that opening's `stopWaiting`; the layer
 * itself decides nothing and disappears when the store holds null again.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { Loading } from '@/ui/states/Loading';
import { StateAction } from '@/ui/states/StateAction';
import { useOpeningStore } from './opening';

/** Stands over the page while a tapped notification opens, for as long as the user cares to wait. */
export function OpeningLayer() {
  const { t } = useTranslation('common');
  const opening = useOpeningStore((state) => state.opening);
  // The layer stays mounted without an opening, so there may be nothing to stop.
  const stopWaiting = () => opening?.stopWaiting();
  return (
    <DialogLayer visible={opening !== null} onRequestClose={stopWaiting} testID="notification-opening">
      <GlassModalSurface style={styles.card}>
        <Loading compact />
        <StateAction
          compact
          label={t('cancel')}
          analytics="profile.notifications.cancel_opening"
          onPress={stopWaiting}
        />
      </GlassModalSurface>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  card: { minWidth: 200, alignItems: 'center', borderRadius: 16, paddingHorizontal: 16, paddingBottom: 20 },
});
