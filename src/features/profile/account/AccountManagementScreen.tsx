/*
 * Lets users see and link their sign-in methods and delete their account. The linked accounts are
 * loaded from the server, and linking Google replaces that record with the answer, so the rows
 * follow it. Deletion goes from the dialog's confirmation to the server, and only after success to
 * clearing what the app holds. A hidden corner in the header opens a debug dialog in the same way
 * as the delete button opens its own.
 */
import { useRouter } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { createTapCounter } from '@/core/count-taps';
import { getErrorStatus } from '@/core/failure';
import { ApiDebugUnlock, ProviderMark } from '@/features/auth/public/account-parts';
import { clearAuthenticatedAppState } from '@/features/auth/public/sign-out';
import { useTranslation } from '@/i18n';
import { ApiError } from '@/services/api';
import { deactivateAuthAccount, linkGoogleAccount } from '@/services/auth';
import { useAuthStore } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { DeleteAccountModal } from './DeleteAccountModal';
import { forgetAccount } from './forget-account';
import { SettingRow } from './SettingRow';
import { useLinkedAccounts } from './use-linked-accounts';

export function AccountManagementScreen() {
  const { t } = useTranslation('profile');
  const router = useRouter();
  const user = useAuthStore((state) => state.authSession?.user);
  const { accounts, setAccounts, error: loadError, reload } = useLinkedAccounts();
  // One state for both dialogs, so they can't be open together.
  const [openModal, setOpenModal] = useState<'delete' | 'debug' | null>(null);
  // The initializer runs once, so every render hands its taps to the same counter. A counter made
  // in the render itself would start anew each time.
  const [countCornerTap] = useState(() => createTapCounter(20, 5000, () => setOpenModal('debug')));

  // Until the record is there, the session knows the number that this user has signed in with.
  const phoneNumber = accounts ? accounts.phone.phoneNumber : user?.phoneNumber;
  // False also while the record is still loading, but the Google and WeChat rows are drawn only
  // once it is there, so nobody sees a linked account as unlinked.
  const isGoogleLinked = accounts?.google.isLinked ?? false;
  const isWechatLinked = accounts?.wechat.isLinked ?? false;

  const linkPhone = () => router.push({ pathname: '/login', params: { mode: 'account-link-phone' } });

  const googleLink = useAsyncSingleFlight(async () => {
    try {
      const answer = await linkGoogleAccount();
      // With no answer the rows stay as they are and no error is shown.
      if (answer) setAccounts(answer);
    } catch (error) {
      // This code gets its own message. Any other failure, including one that isn't an ApiError,
      // gets the general one.
      const isTaken = error instanceof ApiError && error.code === 'SOCIAL_IDENTITY_LINK_CONFLICT';
      showErrorToast(t(`accountManagement.${isTaken ? 'linkConflict' : 'linkFailed'}`));
    }
  });

  // The order matters: the server goes first, so a failed request leaves the user signed in with
  // all local data in place.
  const deletion = useAsyncSingleFlight(async () => {
    try {
      await deactivateAuthAccount();
    } catch (error) {
      // The client itself tells of a server that can't answer.
      if (isRefusal(error)) showErrorToast(t('accountManagement.deleteFailed'));
      // Without this the steps below would run after a failure too, signing the user out of an
      // account that still exists.
      throw error;
    }
    await clearAuthenticatedAppState();
    // The user was captured before the state was cleared, so the id is still at hand here.
    if (user) await forgetAccount(user.id);
  });

  // The phone row has three states. With a number it shows it and can't be pressed; once the
  // record is loaded without a number it offers linking; before that it shows a dash and does
  // nothing. The card for the other accounts holds a spinner until they load, or a retry after a
  // failure. A linked Google account shows its email, or the word for linked if that is empty. The
  // WeChat row only informs and has no press handler.
  return (
    <AppBackground>
      <InsetPageHeader
        title={t('accountManagement.title')}
        accessibilityLabel="Go back"
        onBackPress={() => goBackOr('/settings')}
        rightSlot={
          <Pressable accessible={false} onPress={() => countCornerTap()} style={styles.hiddenCorner} />
        }
      />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Card>
          <SettingRow
            label={t('accountManagement.phone')}
            value={phoneNumber ?? (accounts ? t('accountManagement.bind') : '–')}
            isLinked={Boolean(phoneNumber)}
            isLast
            showChevron
            onPress={phoneNumber || !accounts ? undefined : linkPhone}
            testID="profile.account_management.phone"
          />
        </Card>
        <Text accessibilityRole="header" style={styles.sectionTitle}>
          {t('accountManagement.sectionTitles.linkedAccounts')}
        </Text>
        {accounts ? (
          <Card>
            <SettingRow
              icon={<ProviderMark of="google" size={22} />}
              label={t('accountManagement.linkedAccounts.google')}
              value={
                isGoogleLinked
                  ? accounts.google.providerEmail || t('accountManagement.linked')
                  : t('accountManagement.bind')
              }
              isLinked={isGoogleLinked}
              isBusy={googleLink.isRunning}
              showChevron
              onPress={isGoogleLinked ? undefined : () => void googleLink.run()}
              testID="profile.account_management.google"
            />
            <SettingRow
              icon={<ProviderMark of="wechat" size={24} />}
              label={t('accountManagement.linkedAccounts.wechat')}
              value={t(`accountManagement.${isWechatLinked ? 'linked' : 'notLinked'}`)}
              isLinked={isWechatLinked}
              isLast
              testID="profile.account_management.wechat"
            />
          </Card>
        ) : (
          <Card>
            {loadError ? (
              <LoadFailed
                compact
                analytics="profile.account_management.retry"
                error={loadError}
                onRetry={reload}
              />
            ) : (
              <Loading compact />
            )}
          </Card>
        )}
        <OrlavoButton
          analytics="profile.account_management.request_delete_account"
          loading={deletion.isRunning}
          onPress={() => setOpenModal('delete')}
          size="full"
          variant="outlineDanger"
        >
          {t('accountManagement.deleteAccount')}
        </OrlavoButton>
      </ScrollView>
      <DeleteAccountModal
        visible={openModal === 'delete'}
        user={user}
        onCancel={() => setOpenModal(null)}
        onConfirm={() => {
          // The dialog closes before the request starts. From then on the delete button behind it
          // shows that the deletion is running.
          setOpenModal(null);
          // An account that couldn't be deleted stays as it is.
          deletion.run().catch(() => {});
        }}
      />
      {openModal === 'debug' && (
        <ApiDebugUnlock
          analyticsArea="profile.account_management"
          onClose={() => setOpenModal(null)}
          onUnlock={() => {
            // Closed first, because this screen stays beneath the pushed page and would still show
            // the dialog on return.
            setOpenModal(null);
            router.push('/api-base-url-debug');
          }}
        />
      )}
    </AppBackground>
  );
}

/**
 * Tells whether the server answered and said no, as opposed to failing or not being reached. For
 * example 409 is a refusal, while 503 and 401 are not.
 */
function isRefusal(error: unknown) {
  // An error without a status counts as 500, and so not as a refusal.
  const status = getErrorStatus(error) ?? 500;
  return status < 500 && status !== 401;
}

const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

/**
 * The section title's negative margin draws it towards its card: the gap of 16 less 6 leaves 10
 * below it, while 16 + 8 = 24 separates it from the card above. The hidden corner has a size but
 * no look of its own, so it takes taps without being seen.
 */
const styles = StyleSheet.create({
  hiddenCorner: { width: 40, height: 40 },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 40 },
  card: { borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.78)' },
  sectionTitle: {
    marginTop: 8,
    marginBottom: -6,
    paddingHorizontal: 4,
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 22,
  },
});
