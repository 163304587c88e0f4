/*
 * Draws the question that comes before all notifications are cleared: a card with an icon, a
 * title, a text and two buttons of equal width, laid in a DialogLayer. It keeps no state and
 * clears nothing itself. The parent decides when it is visible and learns the answer through one
 * of two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { Glyph } from '@/ui/pictures/Glyph';
import { notificationsOffOutline } from '@/ui/pictures/glyphs/notifications-off-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface ClearAllDialogProps {
  visible: boolean;
  /**
   * Runs for the cancel button and also when the layer asks to be closed, so it must be fit to run
   * without a deliberate choice.
   */
  onCancel: () => void;
  /**
   * Pressing confirm doesn't hide the dialog. The parent has to set visible to false, as clear()
   * in NotificationsScreen does before it sends anything.
   */
  onConfirm: () => void;
}

export function ClearAllDialog({ visible, onCancel, onConfirm }: ClearAllDialogProps) {
  const { t } = useTranslation('profile');
  return (
    <DialogLayer
      visible={visible}
      onRequestClose={onCancel}
      closesBeside
      besideLabel={t('pushNotifications.dismiss')}
    >
      <View style={styles.card}>
        <View style={styles.disc}>
          <Glyph of={notificationsOffOutline} size={28} color={PALETTE.brand} />
        </View>
        <Text variant="title3" weight="medium" style={styles.title}>
          {t('notifications.modal.title')}
        </Text>
        <Text variant="subhead" weight="regular" style={styles.body}>
          {t('notifications.modal.body')}
        </Text>
        <View style={styles.buttons}>
          <Pressable
            accessibilityRole="button"
            analytics="profile.notifications.cancel_clear_all"
            onPress={onCancel}
            style={[styles.button, styles.cancel]}
          >
            <Text variant="subhead" weight="medium" style={styles.title}>
              {t('notifications.modal.cancel')}
            </Text>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            analytics="profile.notifications.confirm_clear_all"
            onPress={onConfirm}
            style={[styles.button, styles.confirm]}
            tapGroup="notifications.clear-all"
          >
            <Text variant="subhead" weight="medium" style={styles.confirmLabel}>
              {t('notifications.modal.confirm')}
            </Text>
          </Pressable>
        </View>
      </View>
    </DialogLayer>
  );
}

/**
 * The disc is a circle because its radius is half its width: a 28 glyph plus 14 padding on both
 * sides makes 56. The buttons share the row through flex: 1 and have round ends at their least
 * height, 44 with radius 22. Changing one of these numbers means changing its partner.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 340,
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderRadius: 20,
    backgroundColor: PALETTE.white,
  },
  disc: { padding: 14, borderRadius: 28, backgroundColor: PALETTE.brandTint },
  title: { color: PALETTE.ink, textAlign: 'center' },
  body: { color: PALETTE.inkMuted, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1, minHeight: 44, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 22 },
  cancel: { borderWidth: 1, borderColor: PALETTE.disabled },
  confirm: { backgroundColor: PALETTE.danger },
  confirmLabel: { color: PALETTE.white, textAlign: 'center' },
});
