/*
 * Lays out the application page and hands one form object, made by useApplicationForm, to its
 * sections, so values, photos and messages live in a single place. Edits travel up through that
 * object's callbacks and come back as new props on the next render. The screen itself adds just
 * two things: a ref that joins two sibling sections for keyboard focus, and a timer that leaves
 * the page after a successful submission.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useAuthStore } from '@/store/auth.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { FormPage } from '@/ui/form/FormPage';
import { FormMessage } from '@/ui/form/fields';
import { Card, Section } from '@/ui/form/Section';
import { StillNeeded } from '@/ui/form/StillNeeded';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import { CertificateCard } from './CertificateCard';
import { Background, BasicInfo, Instructions, ServiceScope, Specialties } from './sections';
import { TermsRow } from './TermsRow';
import { useApplicationForm } from './use-application-form';

/**
 * Milliseconds the success line stays readable before the page closes by itself.
 */
const SUCCESS_SHOWN_MS = 2000;

/**
 * Lives outside the component so that its identity is stable and the focus effect needn't list it
 * as a dependency.
 */
const leave = () => goBackOr('/profile');

export function BecomeAMasterScreen() {
  const { t } = useTranslation('master');
  // Undefined when there is no session, in which case the hero relies on the fallback picture.
  const avatarUrl = useAuthStore((state) => state.authSession?.user.avatarUrl);
  // Created here because the input that hands focus over sits in BasicInfo and the one that
  // receives it in Background.
  const introductionRef = useRef<TextInputInstance>(null);
  const form = useApplicationForm();
  const { isSubmitted, isSubmitting } = form;

  // Bound to focus, not to mounting. If a legal page is opened during the two seconds, the cleanup
  // cancels the timer, so leave can't act on that other page; on return a full new countdown
  // starts.
  useFocusEffect(
    useCallback(() => {
      if (!isSubmitted) return;
      const timer = setTimeout(leave, SUCCESS_SHOWN_MS);
      return () => clearTimeout(timer);
    }, [isSubmitted]),
  );

  // Upload and submission messages have a line each, so a failed photo and a refused application
  // can be shown together.
  return (
    <FormPage
      title={t('becomeAMaster.title')}
      accessibilityLabel={t('becomeAMaster.actions.back')}
      onBackPress={leave}
    >
      <Card style={styles.hero}>
        <RemotePicture
          url={avatarUrl}
          fallback={sharedAssets.avatar}
          style={styles.avatar}
          testID="become-master-hero-avatar"
        />
        <View style={styles.words}>
          <Text variant="callout" weight="semiBold" style={styles.title}>
            {t('becomeAMaster.hero.title')}
          </Text>
          <Text
            variant="caption1"
            weight="regular"
            adjustsFontSizeToFit
            minimumFontScale={0.75}
            numberOfLines={2}
            style={styles.subtitle}
          >
            {`${t('becomeAMaster.hero.subtitleLineOne')}\n${t('becomeAMaster.hero.subtitleLineTwo')}`}
          </Text>
        </View>
      </Card>
      <BasicInfo form={form} onDone={() => introductionRef.current?.focus()} />
      <ServiceScope form={form} />
      <Specialties form={form} />
      <Background form={form} introductionRef={introductionRef} />
      <Section title={t('becomeAMaster.sections.certificates')}>
        <CertificateCard upload={form.photos.certificate} />
      </Section>
      <Instructions />
      <TermsRow checked={form.acceptsTerms} disabled={isSubmitting} onToggle={form.toggleTerms} />
      <FormMessage text={form.uploadMessage} />
      <FormMessage text={form.submitMessage} />
      <FormMessage isSuccess text={isSubmitted ? t('becomeAMaster.feedback.submitSuccess') : null} />
      <StillNeeded fields={form.stillNeeded} />
      <GradientActionButton
        analytics="master.become_amaster.submit_application"
        label={t(`becomeAMaster.actions.${isSubmitting ? 'submitting' : 'submit'}`)}
        disabled={!form.canSubmit}
        onPress={form.submit}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 56, height: 56, borderRadius: 28 },
  words: { flex: 1 },
  title: { color: PALETTE.brandDeep },
  subtitle: { color: PALETTE.inkMuted, lineHeight: 18 },
});
