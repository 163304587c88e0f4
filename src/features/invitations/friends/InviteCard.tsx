/*
 * Draws the user's name and picture above a ticket with their invite code and a copy button. The
 * person comes from the profile query or, until that has data, from the signed-in session; the
 * code and its loading flag come from the parent. Pressing the button hands the code to
 * copyInviteCode, which reports the outcome itself.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useMe } from '@/services/me';
import { useAuthStore } from '@/store/auth.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Text } from '@/ui/text/Text';
import { copyInviteCode } from './invite-sharing';

/**
 * The code's absence has two looks: '...' while isLoading is true and '--' once loading has ended
 * without one. In both cases the copy button is disabled, and the check in its onPress also
 * narrows the type to a string.
 */
export function InviteCard({ code, isLoading }: { code?: string; isLoading: boolean }) {
  const { t } = useTranslation('profile');
  // The selector picks the user alone, so other changes in the auth store do not re-render the
  // card.
  const user = useAuthStore((state) => state.authSession?.user);
  // Either source may be missing, hence the optional chaining below. A name made of spaces trims
  // to an empty string, and `||` then picks the guest name, which `??` would not do.
  const me = useMe().data ?? user;
  return (
    <View style={styles.card}>
      <Image source={profileImages.inviteFriendsMascot} resizeMode="contain" style={styles.mascot} />
      <View style={styles.person}>
        <RemotePicture url={me?.avatarUrl?.trim()} fallback={profileImages.avatar} style={styles.avatar} />
        <View style={styles.words}>
          <Text variant="callout" weight="semiBold" numberOfLines={1} style={styles.name}>
            {me?.name.trim() || t('inviteFriends.guestName')}
          </Text>
          <Text variant="footnote" weight="regular" numberOfLines={1} style={styles.note}>
            {t('inviteFriends.shareCode')}
          </Text>
        </View>
      </View>
      <View style={styles.ticket}>
        <View style={styles.words}>
          <Text variant="footnote" weight="regular" style={styles.note}>
            {t('inviteFriends.inviteCode')}
          </Text>
          <Text selectable variant="title1" weight="bold" style={styles.code} testID="invite-code">
            {code ?? (isLoading ? '...' : '--')}
          </Text>
        </View>
        <GradientActionButton
          analytics="profile.invite_friends.copy_code"
          label={t('inviteFriends.actions.copy')}
          disabled={!code}
          onPress={() => code && copyInviteCode(code)}
          gradientStyle={styles.copy}
          labelStyle={styles.copyLabel}
        />
      </View>
    </View>
  );
}

/**
 * The mascot is 150 high and starts 118 above the card, so its lowest 32 points overlap the card.
 * It comes first in the markup, so the later rows paint over it. The name's right margin of 88
 * shortens the line on the mascot's side.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 24, backgroundColor: PALETTE.white },
  mascot: { position: 'absolute', top: -118, right: -4, width: 150, height: 150 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  words: { flex: 1 },
  name: { marginRight: 88, color: PALETTE.ink },
  note: { color: PALETTE.inkMuted },
  ticket: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: PALETTE.brandLight,
    backgroundColor: PALETTE.brandTint,
  },
  code: { color: PALETTE.brandDeep, letterSpacing: 3 },
  copy: { minWidth: 88, minHeight: 44 },
  copyLabel: { fontSize: 15 },
});
