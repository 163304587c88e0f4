/*
 * Shows the latest invitations from the summary under a title with a link to the full history. The
 * query belongs to the parent, so a retry here also refreshes everything else fed by that summary.
 * The title row is drawn in every state, and only the body below it changes between failure,
 * loading, an empty message and rows.
 */
import type { InvitationSummary } from '@orlavo/shared-types/invitation';
import type { UseQueryResult } from '@tanstack/react-query';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useActiveProfileLocale } from '@/store/active-profile-locale';
import { PALETTE } from '@/ui/look/colors';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { StateFrame } from '@/ui/states/StateFrame';
import { Text } from '@/ui/text/Text';
import { historyRecordKey } from '../history/history-rows';
import { hasInvitationPhoneRequiredError } from '../server/invitation.service';
import { formatInvitationDate } from '../server/invitation-dates';

export function RecentInvitationsCard({ summary }: { summary: UseQueryResult<InvitationSummary> }) {
  const { t } = useTranslation('profile');
  const locale = useActiveProfileLocale();
  // Wraps the push so that quick repeated presses do not stack several history screens.
  const navigateOnce = useNavigationSingleFlight();

  // The order of the checks matters: errors come before loading and data, and the special error
  // before the general one.
  function renderBody() {
    // This case is an error too, so after the isError check it would never be reached. It shows a
    // message without a retry button, since asking again would not supply a phone number.
    if (hasInvitationPhoneRequiredError(summary.error)) {
      return <StateFrame compact message={t('inviteFriends.errors.phoneRequired')} />;
    }
    // Also true when a refetch fails with older data still cached, so the failure then takes the
    // place of the rows.
    if (summary.isError) {
      return (
        <LoadFailed
          compact
          analytics="profile.invite_friends.retry"
          error={summary.error}
          retryLabel={t('inviteFriends.actions.retry')}
          onRetry={summary.refetch}
        />
      );
    }
    // True only during the first load; a refetch in the background leaves the rows in view.
    if (summary.isLoading) return <Loading compact />;
    // A summary that has no data counts as an empty list, so the code below needs no further null
    // checks.
    const recent = summary.data?.recentInvitations ?? [];
    if (recent.length === 0) return <StateFrame compact message={t('inviteFriends.emptyHistory')} />;
    // The index goes into historyRecordKey along with the record. Each row formats its own date,
    // which comes out as an empty string if the timestamp cannot be read.
    return recent.map((record, index) => (
      <View key={historyRecordKey(record, index)} style={styles.row}>
        <profileIcons.inviteCode width={20} color={PALETTE.brand} />
        <Text variant="subhead" weight="regular" numberOfLines={1} style={styles.main}>
          {record.displayName}
        </Text>
        <Text variant="footnote" weight="regular" style={styles.date}>
          {formatInvitationDate(record.invitedAt, locale)}
        </Text>
      </View>
    ));
  }

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text role="heading" variant="callout" weight="semiBold" style={styles.main}>
          {t('inviteFriends.invitationHistory')}
        </Text>
        <Pressable
          analytics="profile.invite_friends.view_all"
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => navigateOnce(() => router.push('/invitation-history'))}
        >
          <Text variant="footnote" weight="medium" style={styles.link}>
            {t('inviteFriends.actions.viewAll')}
          </Text>
        </Pressable>
      </View>
      {renderBody()}
    </View>
  );
}

/**
 * The title and the invitations share `row`, so both are at least 44 high. `main` takes the free
 * width and pushes the link or the date to the right edge.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 24, backgroundColor: PALETTE.white },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  main: { flex: 1, color: PALETTE.ink },
  date: { color: PALETTE.inkMuted },
  link: { color: PALETTE.brand },
});
