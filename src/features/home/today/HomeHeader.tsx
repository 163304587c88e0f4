import type { UserProfile } from '@orlavo/shared-types/profile';
import { router } from 'expo-router';
import { memo, type ReactNode, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sendBehaviorEvent } from '@/core/analytics';
import { UserProfileAvatar } from '@/features/user-profile/public/avatar';
import { getUserProfileDisplayName, getUserProfileInitials } from '@/features/user-profile/public/labels';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { newHomeAssets, signMascot } from '../pictures';
import { HomeHeaderButtonBackground } from './glass';
import { openTracked } from './navigate-from-home';

export const HomeHeader = memo(function HomeHeader({
  profile,
  isMenuOpen,
  onMenu,
}: {
  profile?: UserProfile;
  isMenuOpen: boolean;
  onMenu(): void;
}) {
  const { t } = useTranslation('home');
  const guard = useNavigationSingleFlight();
  const name = getUserProfileDisplayName(profile);
  return (
    <View style={styles.header}>
      <Pressable
        analytics="new_home.header.profile"
        accessibilityRole="button"
        tapGroup="back"
        onPress={() => guard(() => router.navigate('/user-profiles'))}
        style={styles.profile}
      >
        <UserProfileAvatar
          avatarUrl={profile?.avatarUrl}
          fallbackVariant={name ? 'initials' : 'person'}
          initials={getUserProfileInitials(name)}
          size={40}
        />
        <Text weight="semiBold" numberOfLines={1} style={styles.name}>
          {name || t('newHome.header.profiles')}
        </Text>
        <newHomeAssets.swapHorizontal width={16} />
      </Pressable>
      <Pressable
        analytics="new_home.header.sign_in"
        accessibilityRole="button"
        accessibilityLabel={t('newHome.header.checkIn')}
        hitSlop={4}
        onPress={() => guard(() => router.navigate('/points-center'))}
        style={[styles.round, styles.firstButton]}
      >
        <HomeHeaderButtonBackground />
        <Image source={signMascot} style={styles.mascot} />
      </Pressable>
      <Pressable
        analytics="new_home.header.menu"
        accessibilityRole="button"
        accessibilityLabel={t('newHome.header.menu')}
        aria-expanded={isMenuOpen}
        hitSlop={4}
        tapGroup="back"
        onPress={onMenu}
        style={styles.round}
      >
        <HomeHeaderButtonBackground />
        <newHomeAssets.addSquare width={22} />
      </Pressable>
    </View>
  );
});

export function HeaderMenu({
  onClose,
  onInvitePress,
  showInvite,
}: {
  onClose(): void;
  onInvitePress(): void;
  showInvite: boolean;
}) {
  const { t } = useTranslation('home');
  const guard = useNavigationSingleFlight();
  useEffect(() => {
    void sendBehaviorEvent({ pointId: 'sheet1.p03' });
  }, []);

  const entry = (label: 'inviteFriends' | 'addProfile' | 'scan', icon: ReactNode, act: () => void) => (
    <Pressable
      analytics={label === 'scan' ? 'new_home.header_menu.scan' : 'new_home.header_menu.item'}
      accessibilityRole="button"
      onPress={() => {
        onClose();
        act();
      }}
      style={styles.entry}
    >
      <View style={styles.icon}>{icon}</View>
      <Text variant="footnote" weight="medium" style={styles.name}>
        {t(`newHome.header.${label}`)}
      </Text>
    </Pressable>
  );
  return (
    <View style={styles.menu}>
      {showInvite &&
        entry('inviteFriends', <Image source={newHomeAssets.invite} style={styles.icon} />, onInvitePress)}
      {entry('addProfile', <Image source={newHomeAssets.addPng} style={styles.icon} />, () =>
        guard(() => openTracked('sheet1.p22', { pathname: '/user-profile-edit' })),
      )}
      {entry('scan', <newHomeAssets.scan width={20} />, () => guard(() => router.navigate('/scanner')))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  profile: { flexShrink: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, color: PALETTE.ink },
  round: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  firstButton: { marginLeft: 'auto' },
  mascot: { width: 30, height: 30 },
  menu: {
    position: 'absolute',
    top: 54,
    right: 16,
    width: 174,
    paddingVertical: 6,
    borderRadius: 18,
    backgroundColor: PALETTE.white,
    boxShadow: '0px 8px 24px rgba(75, 28, 156, 0.22)',
  },
  entry: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14 },
  icon: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
});
