/*
 * Shows the settings as two cards of rows, and a sign-out button beneath them. Most rows come from
 * the two tables and navigate to their href; the version row is written out by hand, because its
 * presses are counted and lead to a debug page. Signing out takes two steps: the button only opens
 * a question, and confirming it clears the signed-in state. While that runs, the button is
 * disabled and shows a spinner.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { createTapCounter } from '@/core/count-taps';
import { clearAuthenticatedAppState } from '@/features/auth/public/sign-out';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { SubPage } from '@/ui/page/SubPage';
import { Glyph } from '@/ui/pictures/Glyph';
import { documentTextOutline } from '@/ui/pictures/glyphs/document-text-outline';
import { giftOutline } from '@/ui/pictures/glyphs/gift-outline';
import { informationCircleOutline } from '@/ui/pictures/glyphs/information-circle-outline';
import { logOutOutline } from '@/ui/pictures/glyphs/log-out-outline';
import { notificationsOutline } from '@/ui/pictures/glyphs/notifications-outline';
import { personCircleOutline } from '@/ui/pictures/glyphs/person-circle-outline';
import { phonePortraitOutline } from '@/ui/pictures/glyphs/phone-portrait-outline';
import { shieldCheckmarkOutline } from '@/ui/pictures/glyphs/shield-checkmark-outline';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { ListCard } from '../parts/ListCard';
import { SettingsRow } from './SettingsRow';
import { getSettingsVersionValue } from './settings-version';

/**
 * `key` serves as React key, as the end of the translation key `settings.rows.…` and as the end of
 * the testID, so renaming one touches all three. `as const` keeps keys and paths as literal types
 * instead of plain strings.
 */
const ACCOUNT_ROWS = [
  { key: 'accountManagement', glyph: personCircleOutline, href: '/account-management' },
  { key: 'messageNotifications', glyph: notificationsOutline, href: '/notifications' },
  { key: 'marketingNotifications', glyph: giftOutline, href: '/marketing-notifications' },
] as const;

/**
 * Agreement and privacy policy open the same page and differ only in the legalType they hand over.
 * The version row comes after these in the card.
 */
const ABOUT_ROWS = [
  { key: 'aboutUs', glyph: informationCircleOutline, href: '/about-us' },
  {
    key: 'userAgreement',
    glyph: documentTextOutline,
    href: { pathname: '/legal-webview', params: { legalType: 'userAgreement' } },
  },
  {
    key: 'privacyPolicy',
    glyph: shieldCheckmarkOutline,
    href: { pathname: '/legal-webview', params: { legalType: 'privacyPolicy' } },
  },
] as const;

/**
 * Handed to the tap counter of the version row: how many taps it takes, and the pause in
 * milliseconds.
 */
const UPDATE_DEBUG_TAPS = 3;
const UPDATE_DEBUG_PAUSE_MS = 1200;

export function SettingsScreen() {
  const { t } = useTranslation('profile');
  const router = useRouter();
  const [isAsking, setAsking] = useState(false);
  // The initializer runs on the first render only, so one counter lives as long as the screen. A
  // new one on each render would start counting afresh.
  const [countVersionTap] = useState(() =>
    createTapCounter(UPDATE_DEBUG_TAPS, UPDATE_DEBUG_PAUSE_MS, () => router.navigate('/app-update-debug')),
  );
  // Its isRunning drives the button: disabled, dimmed, announced as busy, and with a spinner in
  // place of the glyph.
  const signOut = useAsyncSingleFlight(() => clearAuthenticatedAppState());

  // Serves both tables. The caller decides on isLast, since only it knows what follows: the third
  // account row ends its card, while no row of the second table does, as the version row is still
  // to come.
  const renderRow = (
    { key, glyph, href }: (typeof ACCOUNT_ROWS | typeof ABOUT_ROWS)[number],
    isLast: boolean,
  ) => (
    <SettingsRow
      key={key}
      glyph={glyph}
      label={t(`settings.rows.${key}`)}
      isLast={isLast}
      onPress={() => router.navigate(href)}
      testID={`profile.settings.${key}`}
    />
  );

  return (
    <SubPage title={t('settings.title')} parent="/(tabs)/profile" headerTestID="settings-header">
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <ListCard>
          {ACCOUNT_ROWS.map((row, index) => renderRow(row, index === ACCOUNT_ROWS.length - 1))}
        </ListCard>
        <ListCard>
          {ABOUT_ROWS.map((row) => renderRow(row, false))}
          <SettingsRow
            glyph={phonePortraitOutline}
            label={t('settings.rows.versionInformation')}
            value={getSettingsVersionValue()}
            hidesChevron
            isLast
            onPress={() => countVersionTap()}
            suppressPressFeedback
            testID="profile.settings.versionInformation"
          />
        </ListCard>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ busy: signOut.isRunning, disabled: signOut.isRunning }}
          analytics="profile.settings.logout"
          disabled={signOut.isRunning}
          onPress={() => setAsking(true)}
          style={[styles.signOut, signOut.isRunning && styles.dimmed]}
        >
          {signOut.isRunning ? (
            <ActivityIndicator size="small" color={PALETTE.rose} />
          ) : (
            <Glyph of={logOutOutline} size={20} color={PALETTE.rose} />
          )}
          <Text style={styles.signOutLabel}>{t('settings.logout')}</Text>
        </Pressable>
      </ScrollView>
      <ConfirmationModal
        visible={isAsking}
        title={t('settings.confirmLogout.title')}
        body={t('settings.confirmLogout.body')}
        cancelLabel={t('settings.actions.cancel')}
        confirmLabel={t('settings.actions.confirm')}
        confirmTestID="confirm-logout"
        onCancel={() => setAsking(false)}
        onConfirm={() => {
          // The question closes before the work starts, so the progress shows on the button behind
          // it. If signing out fails, the error is swallowed here without a message, and the
          // screen stays where it is.
          setAsking(false);
          // The login page follows by itself once nobody is signed in.
          signOut.run().catch(() => {});
        }}
      />
    </SubPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 40 },
  signOut: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 8,
    borderRadius: 26,
    backgroundColor: 'rgba(255, 255, 255, 0.78)',
  },
  dimmed: { opacity: 0.6 },
  signOutLabel: { color: PALETTE.rose, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 23 },
});
