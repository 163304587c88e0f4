/*
 * Shows the master's centre, as a page of its own or as a tab. useMasterCenterData brings the
 * record, the master, the counts and the income, and the sections below draw what has arrived.
 * Until the record is there, the identity card makes do with the signed-in user. A failure puts a
 * notice with a retry under that card, and a loading state takes its place while the retry runs;
 * the sections stay on the page in either case.
 */
import { Redirect, Stack } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { useAuthStore } from '@/store/auth.store';
import { BackButton } from '@/ui/buttons/BackButton';
import { goBackOr } from '@/ui/page/go-back';
import { profileFlags } from '@/ui/pictures/images/profile-flags';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { ProfileMasterLevelBadge } from '@/ui/text/ProfileMasterLevelBadge';
import { resolveDisplayBioText } from '../parts/bio-text';
import { NotificationButton } from '../parts/NotificationButton';
import { formatCompactCount, UNKNOWN_NUMBER } from '../parts/number-formats';
import { ProfileAccountServicesSection } from '../parts/ProfileAccountServicesSection';
import { ProfileIdentityCard, ZODIAC_TAG_COLORS } from '../parts/ProfileIdentityCard';
import { ProfilePageShell } from '../parts/ProfilePageShell';
import { MasterCenterStatsSection } from '../parts/ProfileStatsSection';
import { ProfileWalletCard } from '../parts/ProfileWalletCard';
import { Availability, Income, Services, TEXT_ORDERS, Utilities, useOpen, VOICE_ORDERS } from './sections';
import { useMasterCenterData } from './use-master-center-data';

/**
 * Space under the content, looked up by the variant's name, so a further variant needs an entry
 * here.
 */
const BOTTOM_ROOM = { stack: 40, tab: 92 };

/**
 * Each row ties a translation key, a field of stats and the page that a press opens, in the order
 * shown. The const assertion keeps the strings as literal types: 'followers' makes the key
 * masterCenter.stats.followers, and followerCount can index stats.
 */
const COUNTS = [
  { name: 'textOrders', field: 'textOrderCount', href: TEXT_ORDERS },
  { name: 'voiceOrders', field: 'voiceOrderCount', href: VOICE_ORDERS },
  { name: 'followers', field: 'followerCount', href: '/followers' },
  { name: 'following', field: 'followingCount', href: '/following' },
] as const;

/**
 * The stack page draws its own back button and so hides the navigator's header. The tab has an
 * empty view in the button's place: with one child alone, space-between would move the
 * notification button to the left. Only the tab lets a press on the bio open the editor.
 */
export function MasterCenterScreen({ variant = 'stack' }: { variant?: 'stack' | 'tab' }) {
  const { t } = useTranslation('master');
  const { t: profileText } = useTranslation('profile');
  // Added to the top row's padding of 8, so an inset of 47 starts the row at 55.
  const { top } = useSafeAreaInsets();
  const open = useOpen();
  // A missing master can mean that there is none or that the answer isn't in yet; isMasterKnown
  // tells the two apart. Without it, the redirect below would send masters away while their data
  // loads.
  const { me, hasMeFailed, master, isMasterKnown, stats, income, unreadMessages, failure, retry } =
    useMasterCenterData();
  // Stands in where the record has no value. A name of spaces in the record isn't replaced by this
  // one: it counts as present, is trimmed to nothing, and gives the fallback name.
  const user = useAuthStore((state) => state.authSession?.user);
  const isTab = variant === 'tab';
  const edit = () => open('/edit-my-info');

  // Whoever isn't a master finds on their own page how to become one.
  if (!isTab && isMasterKnown && !master) return <Redirect href="/profile" />;
  // Counts show UNKNOWN_NUMBER until stats are there, so a real 0 isn't mistaken for a missing
  // one. The bio is null once the record has failed to load; otherwise a localized bio wins over
  // the resolved one unless it is blank.
  return (
    <ProfilePageShell
      contentBottomInset={BOTTOM_ROOM[variant]}
      topSection={
        <View style={[styles.top, { paddingTop: top + 8 }]}>
          {isTab ? (
            <View />
          ) : (
            <BackButton
              accessibilityLabel={t('masterCenter.actions.back')}
              analytics="master.master_center.back"
              onDark
              onPress={() => goBackOr('/profile')}
            />
          )}
          <NotificationButton
            accessibilityLabel={t('masterCenter.actions.notifications')}
            analytics="master.master_center.open_notifications"
            badgeCount={unreadMessages}
            onPress={() => open('/notifications')}
          />
        </View>
      }
    >
      {!isTab && <Stack.Screen options={{ headerShown: false }} />}
      <ProfileIdentityCard
        avatarUrl={me?.avatarUrl ?? user?.avatarUrl}
        displayName={(me?.name ?? user?.name)?.trim() || t('masterCenter.fallbackName')}
        displayUserId={me?.userIdDisplay ?? user?.userIdDisplay ?? me?.id ?? ''}
        editAccessibilityLabel={profileText('me.edit')}
        editAnalytics="master.center.edit_profile"
        editTestID={isTab ? 'me-edit-pill' : undefined}
        editVariant={isTab ? 'pill' : 'avatar'}
        onEditPress={edit}
        genderIcon={me?.gender ? profileIcons[me.gender] : undefined}
        nationalityFlag={me?.nationality ? profileFlags[me.nationality] : undefined}
        levelBadge={master && <ProfileMasterLevelBadge level={master.badgeLevel} />}
        showLevelBadge={false}
        tags={
          me?.zodiacSign
            ? [{ label: profileText(`me.zodiac.${me.zodiacSign}`), colors: ZODIAC_TAG_COLORS }]
            : []
        }
        rating={master?.ratingAvg?.toString()}
      />
      {retry.isRunning ? (
        <Loading compact style={styles.notice} />
      ) : (
        failure && (
          <LoadFailed
            compact
            analytics="master.master_center.retry"
            error={failure.error}
            onRetry={retry.run}
            style={styles.notice}
          />
        )
      )}
      <MasterCenterStatsSection
        bioText={hasMeFailed ? null : me && (me.localizedBio?.trim() || resolveDisplayBioText(me))}
        onBioPress={isTab ? edit : undefined}
        items={COUNTS.map(({ name, field, href }) => ({
          label: t(`masterCenter.stats.${name}`),
          value: stats ? formatCompactCount(stats[field], true) : UNKNOWN_NUMBER,
          href,
        }))}
        onItemPress={({ href }) => open(href)}
      />
      <ProfileWalletCard standalone />
      <Income income={income} />
      <ProfileAccountServicesSection />
      <Availability master={master} isMasterKnown={isMasterKnown} />
      <Services master={master} />
      <Utilities />
    </ProfilePageShell>
  );
}

/**
 * The loading and the failure notice share one style, so the card keeps its look when a retry
 * swaps them.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
  notice: { borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.78)' },
});
