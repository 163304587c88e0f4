/*
 * Puts a scanned web login before the user and takes a yes or no. The route's ticket id goes into
 * the ticket hook, which scans it, counts down and reports an outcome or an error; the screen
 * derives from these what to show and which buttons work. Both answers go through the hook's
 * submit, and an effect leaves the screen once an outcome arrives. While an answer is on its way,
 * the ways back are held.
 */
import { Stack, useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { textParam } from '@/core/route-params';
import { useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { useEdgeBackGestureLock } from '@/ui/page/edge-back-gesture';
import { useLeaveWhenDone } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { webLoginErrorKey } from './error-key';
import { useWebLoginTicket } from './use-web-login-ticket';

/**
 * How long the success text stays up before the screen leaves by itself. A cancelled login doesn't
 * wait for it.
 */
const SUCCESS_SHOWN_MS = 1600;
// Below this height the picture makes room for the buttons.
const SHORT_SCREEN = 640;

export function WebLoginConfirmScreen() {
  const { t } = useTranslation('profile');
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const isFocused = useIsFocused();
  // An id that fails the ticket schema is never scanned: the hook then gives no ticket and an
  // error that reads as expired.
  const ticketId = textParam(useLocalSearchParams<{ ticketId?: string }>().ticketId);
  const { ticket, isLoading, isSubmitting, error, remainingSeconds, outcome, submit } =
    useWebLoginTicket(ticketId);

  // Without a ticket nothing counts as expired, so the time before the scan is answered shows no
  // false failure.
  const isExpired = ticket !== undefined && remainingSeconds === 0;
  // A refused answer also ends readiness, since the hook keeps its error for this user and ticket.
  // Confirm then stays disabled, and cancel becomes a plain way out.
  const isReady = ticket !== undefined && !isExpired && !error;
  // Expiry wins over an error: a conflict reported with 5 seconds left shows its own text until
  // the countdown reaches 0, then the expired one.
  const failure = isExpired ? 'webLogin.errors.expired' : error ? webLoginErrorKey(error) : null;

  const leave = useLeaveWhenDone('/(tabs)');

  // Under another page this one waits, and leaves once it is seen again.
  useEffect(() => {
    if (!outcome || !isFocused) return;
    if (outcome === 'cancelled') return leave();
    // Losing focus runs the cleanup, so a page that covers this one after 1000 ms stops the timer,
    // and the full 1600 ms start over on return.
    const timer = setTimeout(leave, SUCCESS_SHOWN_MS);
    return () => clearTimeout(timer);
  }, [outcome, isFocused, leave]);

  // Leaving during a request would hide what came of it. The back key is taken only while this
  // page has the focus, so that a page above it keeps its own.
  useEdgeBackGestureLock(isSubmitting);
  useEffect(
    () => (isSubmitting && isFocused ? subscribeBackKey(() => true) : undefined),
    [isSubmitting, isFocused],
  );

  function cancel() {
    // The header's back button isn't disabled during a request, so the check has to be here too.
    if (outcome || isSubmitting) return;
    // A ready ticket is cancelled on the server first, and the effect above leaves when the
    // outcome is in. If that request fails, the error makes isReady false, and a second press
    // leaves without asking the server.
    if (isReady) submit('cancel');
    else leave();
  }

  return (
    <AppBackground>
      <Stack.Screen options={{ title: t('webLogin.title'), gestureEnabled: !isSubmitting }} />
      <InsetPageHeader
        title={t('webLogin.title')}
        accessibilityLabel={t('scanner.accessibility.back')}
        backButtonAnalytics="web_login.confirm.cancel"
        onBackPress={cancel}
      />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        showsVerticalScrollIndicator={false}
      >
        <Image
          source={profileImages.identityVerificationMascot}
          style={[styles.mascot, height < SHORT_SCREEN && styles.smallMascot]}
        />
        <GlassModalSurface style={styles.card}>
          <Text accessibilityRole="header" aria-live="polite" style={styles.question}>
            {t(outcome === 'confirmed' ? 'webLogin.success' : 'webLogin.question')}
          </Text>
          {isLoading && <ActivityIndicator color={PALETTE.brand} />}
          {ticket && !outcome && (
            <>
              <View>
                {ticket.client.browser !== null && <Text style={styles.client}>{ticket.client.browser}</Text>}
                {ticket.client.os !== null && <Text style={styles.client}>{ticket.client.os}</Text>}
              </View>
              <Text style={styles.notice}>{t('webLogin.notice')}</Text>
              <Text style={styles.notice}>
                {t('webLogin.expires', { seconds: String(remainingSeconds) })}
              </Text>
            </>
          )}
          {failure && !outcome && (
            <Text role="alert" style={styles.failure}>
              {t(failure)}
            </Text>
          )}
        </GlassModalSurface>
        {!outcome && (
          <View style={styles.actions}>
            <GradientActionButton
              label={t('webLogin.confirm')}
              analytics="web_login.confirm.submit"
              testID="web-login-confirm"
              disabled={!isReady}
              loading={isSubmitting}
              onPress={() => submit('confirm')}
            />
            <Pressable
              accessibilityRole="button"
              analytics="web_login.confirm.cancel"
              testID="web-login-cancel"
              disabled={isSubmitting}
              onPress={cancel}
              style={styles.cancel}
              tapGroup="back"
            >
              <Text style={styles.cancelLabel}>{t('webLogin.cancel')}</Text>
            </Pressable>
          </View>
        )}
      </ScrollView>
    </AppBackground>
  );
}

/**
 * The picture's margin of -12 eats into the gap of 28, which leaves 16 above the card. smallMascot
 * comes later in the style array and replaces just the size.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 28, paddingHorizontal: 24, paddingTop: 8 },
  mascot: { alignSelf: 'center', width: 160, height: 160, marginBottom: -12 },
  smallMascot: { width: 72, height: 72 },
  card: { borderRadius: 20, paddingHorizontal: 24, paddingVertical: 28, gap: 14 },
  question: { color: PALETTE.ink, fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center' },
  client: { color: PALETTE.brandDeep, fontSize: 16, lineHeight: 24, fontWeight: '500', textAlign: 'center' },
  notice: { color: PALETTE.inkMuted, fontSize: 14, lineHeight: 21, textAlign: 'center' },
  failure: { color: PALETTE.danger, fontSize: 14, lineHeight: 21, textAlign: 'center' },
  actions: { gap: 8 },
  cancel: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  cancelLabel: { color: PALETTE.brandDeep, fontSize: 16, lineHeight: 24, fontWeight: '500' },
});
