/*
 * Provides the common frame for live room management pages and the home page that uses it. The
 * frame puts a header with a back button above scrolling content. The home page fills it with a
 * picture, a short text and one row per entry of a fixed table, and each row leads to its own
 * route.
 */
import { type Href, router } from 'expo-router';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { type TextKey, useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';

interface ManagementPageProps {
  /**
   * A key from the profile texts and not finished text; the page translates it itself.
   */
  title: TextKey<'profile'>;
  /** Where Back leads when this page was the first. */
  parent: Href;
  /**
   * Placed inside the scroll view, so a page shouldn't add another vertical one of its own.
   */
  children: ReactNode;
}

/**
 * The header stays outside the scroll view and so remains in place while the content moves. Back
 * goes through goBackOr, which needs the parent route for a page opened without any history, for
 * example straight from a link.
 */
export function ManagementPage({ title, parent, children }: ManagementPageProps) {
  const { t } = useTranslation('profile');
  return (
    <AppBackground>
      <InsetPageHeader
        title={t(title)}
        accessibilityLabel={t('liveRoomManagement.actions.back')}
        backButtonAnalytics="profile.live_room_management.back"
        onBackPress={() => goBackOr(parent)}
      />
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {children}
      </ScrollView>
    </AppBackground>
  );
}

/**
 * The const assertion keeps each name as a literal, so the text key built from it below can be
 * checked by the compiler; as plain strings the names would not match any key. A new entry
 * therefore also needs a text under liveRoomManagement.home. The name doubles as the row's React
 * key and must be unique.
 */
const ENTRIES = [
  {
    name: 'blacklist',
    icon: profileIcons.liveRoomBlacklist,
    analytics: 'profile.live_room_management.open_blacklist',
    href: '/live-room-management/blacklist',
  },
  {
    name: 'records',
    icon: profileIcons.liveRoomModerationHistory,
    analytics: 'profile.live_room_management.open_records',
    href: '/live-room-management/history',
  },
] as const;

export function LiveRoomManagementScreen() {
  const { t } = useTranslation('profile');
  // One guard serves all rows, so quick presses on two different rows pass through the same check
  // and not through one each.
  const navigateOnce = useNavigationSingleFlight();
  // The icon is renamed to Icon because JSX takes a lowercase tag for a built-in element. The
  // dividing line is a top border from the second row on: index 0 has none, index 1 has one, so no
  // line runs along the panel's edge.
  return (
    <ManagementPage title="liveRoomManagement.titles.home" parent="/profile">
      <Image source={profileImages.masterBadgeMascot} style={styles.mascot} />
      <Text variant="subhead" weight="regular" style={styles.about}>
        {t('liveRoomManagement.home.about')}
      </Text>
      <View style={styles.panel}>
        {ENTRIES.map(({ name, icon: Icon, analytics, href }, index) => (
          <Pressable
            key={name}
            analytics={analytics}
            accessibilityRole="button"
            onPress={() => navigateOnce(() => router.navigate(href))}
            style={[styles.row, index > 0 && styles.divided]}
          >
            <Icon width={22} />
            <Text variant="subhead" weight="medium" style={styles.label}>
              {t(`liveRoomManagement.home.${name}`)}
            </Text>
            <profileIcons.chevronRight width={18} color={PALETTE.greyDark} />
          </Pressable>
        ))}
      </View>
    </ManagementPage>
  );
}

/**
 * With flexGrow the content fills the screen even when it is short, and still scrolls when it is
 * longer. The label's flex pushes the chevron to the right edge of the row.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: 48 },
  mascot: { alignSelf: 'center', width: 168, height: 168 },
  about: {
    alignSelf: 'center',
    maxWidth: 300,
    marginBottom: 8,
    color: PALETTE.inkMuted,
    textAlign: 'center',
  },
  panel: { paddingHorizontal: 16, borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  divided: { borderTopWidth: 1, borderColor: 'rgba(75, 28, 156, 0.08)' },
  label: { flex: 1, color: PALETTE.ink },
});
