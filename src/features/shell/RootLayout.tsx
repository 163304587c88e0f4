import { QueryClientProvider } from '@tanstack/react-query';
import { ThemeProvider, usePathname } from 'expo-router';
import { Suspense, useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { followNetwork, whenNetworkIsBack } from '@/core/follow-network';
import { queryClient } from '@/core/query-client';
import { TermsAgreementGate } from '@/features/auth/public/gates';
import { followOtherWindows, sendUnheardLogouts } from '@/features/auth/public/sign-out';
import { isLiveRoute } from '@/features/live-room/public/routes';
import { SystemDialogHost } from '@/platform/dialogs';
import { useAppFontsReady } from '@/platform/fonts';
import { GestureRoot } from '@/platform/gesture-root';
import { KeyboardProvider } from '@/platform/keyboard';
import { showNavigationBar } from '@/platform/navigation-bar';
import { PhoneFrame } from '@/platform/phone-frame';
import { holdSplash } from '@/platform/splash';
import { StripBelow } from '@/platform/strip-below';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { useConsentedPersonalInformationAuthSession } from '@/store/personal-information-consent';
import { AppBackgroundReadyContext } from '@/ui/look/AppBackground';
import { NAV_THEME } from '@/ui/look/theme';
import { ModalStage, PortalHost } from '@/ui/overlays/Portal';
import { ToastHost } from '@/ui/overlays/ToastHost';
import { notePageInFront } from '@/ui/page/navigation-guard';
import { PressableFeedbackProvider } from '@/ui/press/pressable-feedback';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Boundary } from '@/ui/states/Boundary';
import { APP_COLOR } from './app-color';
import { configureAppApiClient } from './configure-api-client';
import { GateContent } from './GateContent';
import { useHasBeenSignedIn } from './has-been-signed-in';
import { ActionSheetHost } from './lazy-parts';
import { RouteStack } from './RouteStack';
import { LaunchSplashOverlay } from './splash/LaunchSplashOverlay';
import { useLaunch } from './splash/use-launch';
import { useStorageNotice } from './use-storage-notice';

export { BrokenApp as ErrorBoundary } from './failure/BrokenApp';

configureAppApiClient();
followNetwork();
followOtherWindows();
holdSplash();

// A lower bar is the one for gestures, which the app may draw under.
const BUTTON_BAR_MIN_HEIGHT = 40;

export function RootLayout() {
  const pathname = usePathname();
  useEffect(() => notePageInFront(pathname), [pathname]);
  // Once for each window: Android makes a new one when somebody changes the size of everything, and the app runs on.
  useEffect(() => showNavigationBar('dark'), []);
  const isLive = isLiveRoute(pathname);
  const isConsented = useConsentedPersonalInformationAuthSession() !== null;
  const hasBeenSignedIn = useHasBeenSignedIn();
  const isFontsReady = useAppFontsReady();
  const launch = useLaunch({ pathname, isConsented, isFontsReady });
  const buttonBarHeight = useButtonBarHeight(launch.isFinished);
  const clear = !launch.isReady && styles.clear;
  useUnfinishedSignOuts();
  useStorageNotice(launch.isFinished);

  return (
    <PhoneFrame>
      <GestureRoot
        style={[
          styles.root,
          buttonBarHeight > 0 && [styles.strip, { paddingBottom: buttonBarHeight }],
          clear,
        ]}
      >
        <StripBelow height={buttonBarHeight}>
          <View style={[styles.root, clear]}>
            <StatusBar barStyle="dark-content" />
            <View style={[styles.page, !launch.isReady && styles.unseen]} testID="startup-page-content">
              {isFontsReady && (
                <KeyboardProvider>
                  <QueryClientProvider client={queryClient}>
                    <ModalStage
                      overlay={
                        <Boundary>
                          <ToastHost />
                        </Boundary>
                      }
                    >
                      <ThemeProvider value={NAV_THEME.light}>
                        <TermsAgreementGate>
                          <GateContent
                            isSplashFinished={launch.isFinished}
                            isPostSplash={launch.isPostSplash}
                            isLive={isLive}
                          >
                            <PressableFeedbackProvider mode="native">
                              <AppBackgroundReadyContext value={launch.backgroundRequest}>
                                <RouteStack />
                              </AppBackgroundReadyContext>
                            </PressableFeedbackProvider>
                          </GateContent>
                        </TermsAgreementGate>
                      </ThemeProvider>
                      <PortalHost />
                      {hasBeenSignedIn && (
                        <Suspense>
                          <ActionSheetHost />
                        </Suspense>
                      )}
                    </ModalStage>
                  </QueryClientProvider>
                </KeyboardProvider>
              )}
              {!isFontsReady && launch.isFinished && <ActivityIndicator size="large" style={styles.page} />}
            </View>
            <SystemDialogHost />
            <LaunchSplashOverlay
              canFinish={launch.canFinish}
              onReady={launch.onReady}
              onFinished={launch.onFinished}
            />
          </View>
        </StripBelow>
      </GestureRoot>
    </PhoneFrame>
  );
}

// Until the server has heard of a sign-out, this phone gets that person's pushes, whoever has signed in since.
function useUnfinishedSignOuts() {
  const hasHydrated = useAuthStore((state) => state.hasHydrated);
  const userId = useUserId();
  useEffect(() => {
    if (!hasHydrated) return;
    void sendUnheardLogouts();
    return whenNetworkIsBack(() => void sendUnheardLogouts());
  }, [hasHydrated]);
  useEffect(() => {
    if (userId) void sendUnheardLogouts();
  }, [userId]);
}

// On phones with a bar of three buttons the app ends above it, over a half-dark strip.
function useButtonBarHeight(isFinished: boolean) {
  const { bottom } = useSafeAreaInsets();
  return isFinished && bottom >= BUTTON_BAR_MIN_HEIGHT ? bottom : 0;
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: APP_COLOR },
  strip: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  clear: { backgroundColor: 'transparent' },
  page: { flex: 1 },
  unseen: { opacity: 0 },
});
