/*
 * Runs the login screen, which also serves to link a phone number to an account. The stage steers
 * it: 'social' shows the first page of the track, while 'phone' and 'otp' share the second, under
 * a drawn veil. The pages report taps and sent codes through callbacks, and the state for stage,
 * agreement, binding and language menu is kept here. A sign-in leaves through
 * useNavigationAfterSignIn, a finished link through backToAccount.
 */
import { useFocusEffect, useLocalSearchParams, useRouter } from 'expo-router';
import { lazy, Suspense, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createTapCounter } from '@/core/count-taps';
import { keepLoading } from '@/core/keep-loading';
import type { LegalDocument } from '@/features/legal/public/document-page';
import { appI18n, useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { showDialog } from '@/platform/dialogs';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { finishAuthFlow } from '@/services/auth';
import { showSuccessToast } from '@/store/toast.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import type { LoginStage } from '../one-time-code/phone-code-flow.types';
import { usePhonePage } from '../phone/use-phone-page';
import { isAccountLinkMode } from '../session/login-target';
import type { SocialPhoneBinding } from '../social/social-phone-binding';
import { storeAgreement } from '../terms/social-login-agreement';
import { TermsAgreementModal } from '../terms/TermsAgreementModal';
import { useSocialLoginAgreement } from '../terms/use-social-login-agreement';
import { LoginAgreementFooter } from './LoginAgreementFooter';
import { LoginAnimatedBackground } from './LoginAnimatedBackground';
import { LoginPageTrack } from './LoginPageTrack';
import { LoginSocialPage } from './LoginSocialPage';
import { LoginVeil } from './LoginVeil';
import { useNavigationAfterSignIn } from './use-navigation-after-sign-in';

/**
 * Two minutes, after which the backdrop stands still.
 */
const ANIMATION_MS = 120_000;
const KEYBOARD_CLEARANCE = 88;

const backToAccount = () => goBackOr('/account-management');

/**
 * Loaded only once the corner taps have opened it. React's lazy wants a default export, so the
 * named one is wrapped as such.
 */
const ApiDebugUnlock = lazy(async () => ({
  default: (await keepLoading(() => import('./ApiDebugUnlock'))).ApiDebugUnlock,
}));

export function LoginScreen() {
  const { t } = useTranslation('auth');
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const isAccountLink = isAccountLinkMode(useLocalSearchParams().mode);
  // Linking has no use for the social page and starts at the phone.
  const [stage, setStage] = useState<LoginStage>(isAccountLink ? 'phone' : 'social');
  const [isLanguageMenuOpen, setLanguageMenuOpen] = useState(false);
  const [isDebugUnlockOpen, setDebugUnlockOpen] = useState(false);
  const agreement = useSocialLoginAgreement();
  const [binding, setBinding] = useState<SocialPhoneBinding | null>(null);
  // Until this yields a component, the second page shows a spinner.
  const PhonePage = usePhonePage(stage !== 'social');
  const isAnimated = useInitialAnimation();
  useNavigationAfterSignIn(!isAccountLink);

  useEffect(() => {
    // Whoever is back among the ways to sign in begins anew.
    if (stage === 'social') finishAuthFlow();
  }, [stage]);

  // Hands leave to React as the cleanup, so it runs when the binding is replaced or cleared and
  // when the screen unmounts, not when the binding arrives.
  useEffect(() => binding?.leave, [binding]);

  // Serves the phone page's onBack and the back key alike. From 'otp' it steps to 'phone'; from
  // 'phone' it goes to the account page when linking, and otherwise to 'social', dropping the
  // binding so that the next phone sign-in is not tied to it.
  const goBack = () => {
    if (stage === 'otp') {
      setStage('phone');
    } else if (isAccountLink) {
      backToAccount();
    } else {
      setBinding(null);
      setStage('social');
    }
  };
  useBackKey(stage !== 'social', goBack);

  // Also reached from the terms modal, so it withdraws the request; one left open would bring the
  // modal back on the return to 'social'.
  const openPhonePage = () => {
    setLanguageMenuOpen(false);
    agreement.withdrawRequest();
    setStage('phone');
  };
  const openBinding = (request: SocialPhoneBinding) => {
    setBinding(request);
    setLanguageMenuOpen(false);
    setStage('phone');
  };

  // Withdraws the request before the dialog appears. Acknowledging the dialog raises it again, so
  // the user comes back to the terms instead of past them.
  const refuseTerms = () => {
    agreement.withdrawRequest();
    showDialog({
      title: t('loginScreen.agreementRequiredTitle'),
      message: t('loginScreen.agreementRequiredBody'),
      buttons: [{ text: t('loginScreen.agreementRequiredAcknowledge'), onPress: agreement.request }],
    });
  };
  const openDocument = (legalType: LegalDocument) =>
    router.push({ pathname: '/legal-webview', params: { legalType } });

  // Kept in state so that one counter lives across renders; a new one each time would lose the
  // taps so far. The callback is made just once too, so it asks appI18n for the text when it fires
  // instead of holding the first render's t.
  const [countLogoTap] = useState(() =>
    createTapCounter(9, 2000, () => {
      storeAgreement(false);
      showSuccessToast(appI18n.t('auth:loginScreen.clearAgreementCache'));
    }),
  );
  const [countCornerTap] = useState(() =>
    createTapCounter(20, 5000, () => {
      setLanguageMenuOpen(false);
      setDebugUnlockOpen(true);
    }),
  );

  return (
    <AppBackground variant="shining" cover={<LoginVeil isDrawn={stage !== 'social'} />}>
      <View style={styles.tint}>
        <LoginAnimatedBackground animated={isAnimated} />
      </View>
      <KeyboardAwareScrollView
        bottomOffset={KEYBOARD_CLEARANCE}
        bounces={false}
        contentContainerStyle={styles.content}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={{ marginTop: insets.top }}
      >
        <LoginPageTrack
          page={stage === 'social' ? 0 : 1}
          pages={[
            <LoginSocialPage
              key="social"
              isLanguageMenuOpen={isLanguageMenuOpen}
              onLanguageMenuChange={setLanguageMenuOpen}
              hasAgreed={agreement.isAccepted}
              onAgreementRequired={agreement.request}
              onPhoneBindingRequired={openBinding}
              onPhonePress={openPhonePage}
              onLogoTap={() => countLogoTap()}
              onCornerTap={() => countCornerTap()}
            />,
            PhonePage ? (
              <PhonePage
                key="phone"
                stage={stage}
                onCodeSent={() => setStage('otp')}
                onBack={goBack}
                isAccountLink={isAccountLink}
                onAccountLinked={backToAccount}
                hasAcceptedTerms={agreement.isAccepted}
                binding={binding}
                onOpenDocument={openDocument}
              />
            ) : (
              <ActivityIndicator key="loading" size="large" color={PALETTE.brand} style={styles.loading} />
            ),
          ]}
        />
        <LoginAgreementFooter
          isAccepted={agreement.isAccepted}
          onToggle={agreement.toggle}
          onOpenDocument={openDocument}
        />
      </KeyboardAwareScrollView>
      {stage === 'social' && agreement.isRequested && (
        <TermsAgreementModal
          onAgree={() => {
            // Accepts first, then goes on to the phone page, whichever button had asked for the
            // agreement.
            agreement.accept();
            openPhonePage();
          }}
          onDisagree={refuseTerms}
          onOpenDocument={openDocument}
        />
      )}
      {isDebugUnlockOpen && (
        <Suspense>
          <ApiDebugUnlock
            analyticsArea="auth.login"
            onClose={() => setDebugUnlockOpen(false)}
            onUnlock={() => {
              setDebugUnlockOpen(false);
              router.push('/api-base-url-debug');
            }}
          />
        </Suspense>
      )}
    </AppBackground>
  );
}

/**
 * True from the first render until the timer fires. The cleanup stops the timer if the screen goes
 * away earlier.
 */
function useInitialAnimation(): boolean {
  const [isAnimated, setAnimated] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setAnimated(false), ANIMATION_MS);
    return () => clearTimeout(timer);
  }, []);
  return isAnimated;
}

/**
 * Takes the back key while the page is focused and isTaken holds; on the social page nothing is
 * subscribed. The ref is refreshed on each render, so a new goBack needs no new subscription, and
 * the handler still sees the current stage.
 */
function useBackKey(isTaken: boolean, onBack: () => void): void {
  const latest = useRef(onBack);
  latest.current = onBack;
  // Not while a document lies over the page.
  useFocusEffect(
    useCallback(() => {
      if (!isTaken) return;
      return subscribeBackKey(() => {
        latest.current();
        return true;
      });
    }, [isTaken]),
  );
}

const styles = StyleSheet.create({
  // Takes on the drifting colours, and leaves the paper landscape its light and shadow.
  tint: { ...StyleSheet.absoluteFill, mixBlendMode: 'color', opacity: 0.55, pointerEvents: 'none' },
  content: { flexGrow: 1, paddingVertical: 14 },
  loading: { marginTop: 240 },
});
