/*
 * Draws the card of the person whom the questions are about, with the state of the consultation in
 * a short label and a sentence. The list gives a status to the latest card alone, so earlier cards
 * come with null and stay on the fallback texts whatever happens later.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { StyleSheet, View } from 'react-native';
import { UserProfileAvatar } from '@/features/user-profile/public/avatar';
import { getUserProfileInitials } from '@/features/user-profile/public/labels';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import type { ConsultationStatus } from '../progress';

export function ConsultationCard({
  profile,
  status,
}: {
  profile: UserProfile;
  status: ConsultationStatus | null;
}) {
  // The status becomes part of two translation keys, so each one needs a text under both status
  // and body. The fallbacks differ: null reads status.in_progress in the label but
  // body.waiting_reply in the sentence.
  const { t } = useTranslation('party');
  return (
    <View style={styles.card} testID="master-chat-consultation-card">
      <View style={styles.person}>
        <UserProfileAvatar
          avatarUrl={profile.avatarUrl}
          initials={getUserProfileInitials(profile.name)}
          size={32}
        />
        <Text numberOfLines={1} variant="subhead" weight="medium" style={styles.name}>
          {profile.name}
        </Text>
        <Text style={styles.status}>
          {t(`detail.textChat.consultationCard.status.${status ?? 'in_progress'}`)}
        </Text>
      </View>
      <Text variant="footnote" style={styles.body}>
        {t(`detail.textChat.consultationCard.body.${status ?? 'waiting_reply'}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginHorizontal: 16,
    marginVertical: 6,
    padding: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, color: PALETTE.ink },
  status: { color: PALETTE.brandDeep, fontSize: 12, lineHeight: 18 },
  body: { color: PALETTE.inkMuted },
});
