/*
 * Asks for confirmation before an account is deleted, showing whose account it is and what will be
 * lost. It sends no request and holds no state of its own: both buttons only call back, and the
 * parent hides the dialog and starts the deletion. The coin count comes from the billing store, so
 * the warning can name the amount when it is known.
 */
import type { AuthenticatedUser } from '@orlavo/shared-types/auth';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useBillingStore } from '@/store/billing.store';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface DeleteAccountModalProps {
  visible: boolean;
  /**
   * May be undefined when there is no session. The dialog then shows the fallback avatar and no
   * name.
   */
  user: Pick<AuthenticatedUser, 'name' | 'avatarUrl'> | undefined;
  /**
   * Called by the cancel button, and also by a press beside the card or another request to close.
   */
  onCancel: () => void;
  /**
   * Reached only through the confirm button, so no way of dismissing the dialog can delete
   * anything.
   */
  onConfirm: () => void;
}

export function DeleteAccountModal({ visible, user, onCancel, onConfirm }: DeleteAccountModalProps) {
  const { t } = useTranslation('profile');
  // Trimmed so that a name of nothing but spaces becomes empty and its line is left out, instead
  // of leaving a blank gap.
  const name = user?.name?.trim();
  // Undefined until the billing data has loaded. The body then uses the wording without a number,
  // and does the same for 0, since both are falsy. With 120 coins it uses the text that names 120.
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  return (
    <DialogLayer visible={visible} onRequestClose={onCancel} closesBeside margin={10}>
      <GlassModalSurface style={styles.card}>
        <RemotePicture url={user?.avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
        {name ? (
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        ) : null}
        <Text accessibilityRole="header" style={styles.title}>
          {t('accountManagement.deleteAccount')}
        </Text>
        <Text style={styles.body}>{t('accountManagement.modal.body')}</Text>
        <Text style={styles.body} weight="medium">
          {coins
            ? t('accountManagement.modal.loses', { coins })
            : t('accountManagement.modal.losesUncounted')}
        </Text>
        <View style={styles.buttons}>
          <Pressable
            accessibilityRole="button"
            analytics="profile.account_management.cancel_delete_account"
            onPress={onCancel}
            style={[styles.button, styles.cancel]}
          >
            <Text numberOfLines={1} style={styles.buttonLabel}>
              {t('accountManagement.modal.cancel')}
            </Text>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            analytics="profile.account_management.confirm_delete_account"
            onPress={onConfirm}
            style={[styles.button, styles.confirm]}
          >
            <Text numberOfLines={1} style={[styles.buttonLabel, styles.confirmLabel]}>
              {t('accountManagement.modal.confirm')}
            </Text>
          </Pressable>
        </View>
      </GlassModalSurface>
    </DialogLayer>
  );
}

/**
 * The two buttons and their gap take 115 + 12 + 115 = 242, which fits the 260 that the card's
 * width of 300 leaves after its padding. A wider button or gap has 18 to spare. Because the width
 * is fixed, labels are held to one line, and a long translation is cut short rather than making
 * the button taller. The radii are half the heights, which makes the avatar a circle and the
 * buttons pills.
 */
const styles = StyleSheet.create({
  card: { width: 300, alignItems: 'center', borderRadius: 24, paddingHorizontal: 20, paddingVertical: 24 },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  name: {
    marginTop: 8,
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
  },
  title: {
    marginTop: 12,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 18,
    lineHeight: 27,
    textAlign: 'center',
  },
  body: {
    marginTop: 8,
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
  },
  buttons: { marginTop: 24, flexDirection: 'row', gap: 12 },
  button: {
    width: 115,
    height: 44,
    borderRadius: 22,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: { borderWidth: 1, borderColor: PALETTE.edge },
  confirm: { backgroundColor: PALETTE.danger },
  buttonLabel: {
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 20,
  },
  confirmLabel: { color: PALETTE.white },
});
