/*
 * Builds the user's own profile page from the account query, the stored session, the message count
 * and the live earnings. The queries are refetched each time the screen gains focus, and what they
 * hold decides which cards appear and with what placeholders. Page changes go through one
 * navigation guard, which also covers opening the pending dialog. That dialog's visibility is the
 * only state kept here.
 */
import { type Href, useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isMainlandChinaRegion } from '@/core/device-region';
import { useMessageCenter } from '@/features/message-center/public/messages';
import { useUserEarningsOverview } from '@/features/user-earnings/public/overview';
import { useTranslation } from '@/i18n';
import { useMe } from '@/services/me';
import { useActiveProfileLocale } from '@/store/active-profile-locale';
import { useAuthStore } from '@/store/auth.store';
import { profileFlags } from '@/ui/pictures/images/profile-flags';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { createCommunityItem, createProfileAccountUtilityItems } from '../parts/account-utility-items';
import { NotificationButton } from '../parts/NotificationButton';
import { formatCompactCount, UNKNOWN_NUMBER } from '../parts/number-formats';
import { ProfileAccountServicesSection } from '../parts/ProfileAccountServicesSection';
import { ProfileBrightEdgeCard } from '../parts/ProfileBrightEdgeCard';
import { ProfileIdentityCard, ZODIAC_TAG_COLORS } from '../parts/ProfileIdentityCard';
import { ProfilePageShell } from '../parts/ProfilePageShell';
import { ProfileStatsSection } from '../parts/ProfileStatsSection';
import { ProfileUtilityCard, type ProfileUtilityItem } from '../parts/ProfileUtilityCard';
import { ProfileWalletCard } from '../parts/ProfileWalletCard';
import { getLanguageLabel } from '../settings/language-options';
import { LiveEarningsCard } from './LiveEarningsCard';
import { MasterApplicationBadge } from './MasterApplicationBadge';
import { MasterPendingModal } from './MasterPendingModal';
import { MeLoadFailure } from './MeLoadFailure';

/**
 * Space left free at the end of the scrolled content, handed to the page shell as its bottom
 * inset.
 */
const TAB_BAR_ROOM = 136;

export function MeScreen() {
  const { t } = useTranslation('profile');
  const locale = useActiveProfileLocale();
  const router = useRouter();
  const { top } = useSafeAreaInsets();
  const guardNavigation = useNavigationSingleFlight();
  const [isPendingModalOpen, setPendingModalOpen] = useState(false);
  // Governs three things together: the earnings query, the earnings card and the community entry.
  const isOverseas = !isMainlandChinaRegion();

  const meQuery = useMe();
  const { data: me, refetch: refetchMe } = meQuery;
  // Stands in for the avatar, name and display id until the account query has data.
  const user = useAuthStore((state) => state.authSession?.user);
  const { data: messages, refetch: refetchMessages } = useMessageCenter();
  const { overview, refetch: refetchEarnings } = useUserEarningsOverview({ enabled: isOverseas });

  useFocusEffect(
    useCallback(() => {
      // The earnings refetch is left out when its query is disabled, because a manual refetch in
      // TanStack Query runs regardless of `enabled`. With cancelRefetch false, a fetch already
      // running is reused.
      const refetches = [refetchMe, refetchMessages, ...(isOverseas ? [refetchEarnings] : [])];
      for (const refetch of refetches) void refetch({ cancelRefetch: false });
    }, [refetchMe, refetchMessages, refetchEarnings, isOverseas]),
  );

  // All pushes share this one guard, so add new links through `open` and don't call router.push
  // directly.
  const open = (href: Href) => guardNavigation(() => router.push(href));
  const editInfo = () => open('/edit-my-info');

  // Blank texts count as missing: a localized bio of only spaces falls back to the plain bio, and
  // ' Hi ' becomes 'Hi'. If both are blank the result is falsy, and the prompt is shown in its
  // place.
  const bio = me?.localizedBio?.trim() || me?.bio?.trim();
  const isApplicationPending = me?.masterStatus === 'pending';
  // Picks the translation keys of the badge. Each status other than 'pending' gets the not_applied
  // texts, and so does an account that hasn't loaded, where the badge hides them.
  const masterCard = isApplicationPending ? 'pending' : 'not_applied';
  // Stays undefined until the overview has loaded, or when its query is disabled. It may be text,
  // hence the Number calls further down.
  const lifetimeIncome = overview?.lifetimeIncomeAmount;

  // The array order is the order passed to the card: account entries first, then the community
  // where allowed, then language and settings.
  const utilityItems: ProfileUtilityItem[] = [
    ...createProfileAccountUtilityItems({
      labels: {
        scan: t('me.service.rows.scan'),
        inviteCode: t('me.service.rows.inviteCode'),
        history: t('me.service.rows.history'),
        liveRoomManagement: t('me.service.rows.liveRoomManagement'),
      },
      onNavigate: open,
    }),
    ...(isOverseas ? [createCommunityItem(t('me.service.rows.community'), open)] : []),
    {
      key: 'language',
      label: t('me.service.rows.language'),
      value: getLanguageLabel(locale),
      icon: profileIcons.language,
      analytics: { name: 'profile.me.open_detail_link', params: { item_key: 'language' } },
      onPress: () => open('/language'),
    },
    {
      key: 'settings',
      label: t('me.service.rows.settings'),
      icon: profileIcons.settings,
      analytics: { name: 'profile.me.open_detail_link', params: { item_key: 'settings' } },
      onPress: () => open('/settings'),
    },
  ];

  // The bio has three outcomes: a text once the account is there, null after a failure, undefined
  // while loading. The application badge is drawn in its unknown state during loading, disappears
  // if loading fails without data, and is absent for approved masters. A pending application opens
  // the dialog, other states the application page. The earnings card needs an amount above zero,
  // so '0.00' hides it and '3.50' is passed on as 3.5.
  return (
    <>
      <ProfilePageShell
        contentBottomInset={TAB_BAR_ROOM}
        topSection={
          <View style={[styles.top, { paddingTop: top + 8 }]}>
            <NotificationButton
              accessibilityLabel={t('me.notifications')}
              badgeCount={messages?.totalUnreadCount ?? 0}
              onPress={() => open('/notifications')}
            />
          </View>
        }
      >
        <ProfileIdentityCard
          avatarUrl={me?.avatarUrl ?? user?.avatarUrl}
          displayName={me?.name ?? user?.name ?? ''}
          displayUserId={me?.userIdDisplay ?? user?.userIdDisplay ?? me?.id ?? ''}
          idLabelPrefix="ID : "
          editAccessibilityLabel={t('me.edit')}
          editAnalytics="profile.me.edit_profile"
          editVariant="pill"
          onEditPress={editInfo}
          genderIcon={me?.gender ? profileIcons[me.gender] : undefined}
          nationalityFlag={me?.nationality ? profileFlags[me.nationality] : undefined}
          tags={me?.zodiacSign ? [{ label: t(`me.zodiac.${me.zodiacSign}`), colors: ZODIAC_TAG_COLORS }] : []}
          showLevelBadge={false}
        />
        <MeLoadFailure me={meQuery} />
        <ProfileStatsSection
          bioText={me ? bio || t('me.bioPrompt') : meQuery.isError ? null : undefined}
          bioTone={bio ? 'signature' : 'prompt'}
          bioAnalytics="profile.me.edit_profile"
          onBioPress={editInfo}
          items={[
            {
              key: 'followers',
              value: me ? formatCompactCount(me.stats.followerCount, true) : UNKNOWN_NUMBER,
              label: t('me.stats.followers'),
              analytics: 'profile.me.open_followers',
              onPress: () => open('/followers'),
            },
            {
              key: 'following',
              value: me ? formatCompactCount(me.stats.followingCount, true) : UNKNOWN_NUMBER,
              label: t('me.stats.following'),
              analytics: 'profile.me.open_following',
              onPress: () => open('/following'),
            },
          ]}
        />
        {(me ? me.masterStatus !== 'approved' : !meQuery.isError) && (
          <MasterApplicationBadge
            title={t(`me.masterCard.${masterCard}.title`)}
            subtitle={t(`me.masterCard.${masterCard}.subtitle`)}
            actionLabel={t(`me.masterCard.${masterCard}.actionLabel`)}
            statusLabel={t('me.masterCard.pending.actionLabel')}
            status={!me ? 'unknown' : isApplicationPending ? 'pending' : 'actionable'}
            analytics="profile.me.become_master"
            onPress={() =>
              isApplicationPending
                ? guardNavigation(() => setPendingModalOpen(true))
                : open('/become-a-master')
            }
          />
        )}
        <View style={styles.coins}>
          <ProfileWalletCard />
          {isOverseas && lifetimeIncome !== undefined && Number(lifetimeIncome) > 0 && (
            <LiveEarningsCard
              amount={Number(lifetimeIncome)}
              onOpen={() => open('/user-earnings')}
              onWithdraw={() => open('/user-withdraw')}
            />
          )}
        </View>
        <ProfileAccountServicesSection />
        <ProfileBrightEdgeCard gradientId="meInfoCardBorderGradient">
          <ProfileUtilityCard items={utilityItems} />
        </ProfileBrightEdgeCard>
      </ProfilePageShell>
      <MasterPendingModal
        visible={isPendingModalOpen}
        title={t('me.pendingModal.title')}
        body={t('me.pendingModal.body')}
        actionLabel={t('me.pendingModal.confirm')}
        onClose={() => setPendingModalOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 16 },
  coins: { flexDirection: 'row', gap: 12 },
});
