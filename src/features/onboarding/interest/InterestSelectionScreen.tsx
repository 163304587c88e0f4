import type { OnboardingInterest } from '@orlavo/shared-types/onboarding';
import { useRef, useState } from 'react';
import {
  Image,
  ScrollView,
  type ScrollViewInstance,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import hero from '@/assets/onboarding/interest-hero.webp';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { useHuaweiReportRestriction } from '@/services/report-restriction';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { OnboardingStepHeader } from '@/ui/page/OnboardingStepHeader';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { InterestOptionCard } from './InterestOptionCard';
import { InterestSelectionBackground } from './InterestSelectionBackground';
import { type InterestOption, offeredInterestOptions } from './interest-options';
import { layOutInterestPage } from './interest-page-layout';

interface InterestSelectionScreenProps {
  initialInterest?: OnboardingInterest | null;
  onContinue: (interest: OnboardingInterest) => void;
  onSkip: () => void;
  isSkipping: boolean;
}

export function InterestSelectionScreen({
  initialInterest = null,
  onContinue,
  onSkip,
  isSkipping,
}: InterestSelectionScreenProps) {
  const { t } = useTranslation('onboarding');
  const window = useWindowDimensions();
  const layout = layOutInterestPage(window, useSafeAreaInsets());
  const options = offeredInterestOptions(useHuaweiReportRestriction());
  const [selected, setSelected] = useState(initialInterest);
  const page = useRef<ScrollViewInstance>(null);
  // A device may stop offering an interest while the page is open.
  const chosen = options.find(({ interest }) => interest === selected)?.interest;

  function choose(interest: OnboardingInterest) {
    setSelected(interest);
    // On most phones the main button lies below the window, and nothing shows that there is more.
    page.current?.scrollToEnd();
  }

  return (
    <>
      <StatusBar barStyle="dark-content" />
      <ScrollView ref={page} bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false}>
        <View style={{ height: layout.pageHeight }}>
          <InterestSelectionBackground width={window.width} height={layout.pageHeight} />
          <OnboardingStepHeader
            progressLabel={t('interest.progress')}
            skipLabel={t('interest.actions.skip')}
            onSkip={onSkip}
            isSkipping={isSkipping}
            style={[styles.header, { top: layout.headerTop }]}
          />
          <Image source={hero} style={[styles.hero, { top: layout.heroTop }]} />
          <View
            style={[
              styles.heading,
              { top: layout.headingTop, left: layout.gridLeft, width: layout.headingWidth },
            ]}
          >
            <Text
              accessibilityRole="header"
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              numberOfLines={2}
              style={[styles.title, layout.titleSize]}
            >
              {t('interest.title.before')}
              <Text style={[styles.title, layout.titleSize, styles.titleHighlight]}>
                {t('interest.title.highlight')}
              </Text>
              {t('interest.title.after')}
            </Text>
            <Text style={styles.description}>{t('interest.description')}</Text>
          </View>
          <View
            accessibilityRole="radiogroup"
            style={[styles.grid, { top: layout.gridTop, left: layout.gridLeft, width: layout.gridWidth }]}
          >
            {options.map((option) => (
              <Option
                key={option.interest}
                option={option}
                width={layout.cardWidth}
                selected={option.interest === chosen}
                onPress={() => choose(option.interest)}
              />
            ))}
          </View>
          <Pressable
            accessibilityRole="button"
            accessibilityState={{ disabled: !chosen }}
            analytics="onboarding.interest.continue"
            disabled={!chosen}
            onPress={() => chosen && onContinue(chosen)}
            style={[styles.continue, { top: layout.continueTop, width: layout.continueWidth }]}
            tapGroup="onboarding.next"
            testID="onboarding-interest-continue"
          >
            <Gradient
              colors={[PALETTE.brand, PALETTE.brandSoft]}
              style={[styles.continueFace, !chosen && styles.off]}
            >
              <Text style={styles.continueLabel}>{t('interest.actions.continue')}</Text>
            </Gradient>
          </Pressable>
        </View>
      </ScrollView>
    </>
  );
}

interface OptionProps {
  option: InterestOption;
  width: number;
  selected: boolean;
  onPress: () => void;
}

function Option({ option, width, ...props }: OptionProps) {
  const { t } = useTranslation('onboarding');
  return (
    <InterestOptionCard
      {...props}
      width={width}
      title={t(`interest.options.${option.textKey}.title`)}
      description={t(`interest.options.${option.textKey}.description`)}
      gradientColors={option.colors}
      gradientStart={option.gradientStart}
      gradientEnd={option.gradientEnd}
      imageSource={option.picture}
      imageSize={Math.round(width * 0.47)}
      titleTop={12}
      testID={`onboarding-interest-option-${option.testName}`}
    />
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', left: 16, right: 16 },
  hero: { position: 'absolute', right: 0, width: 130, height: 157 },
  heading: { position: 'absolute', gap: 6 },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsSemiBold },
  titleHighlight: { color: PALETTE.brandBright },
  description: {
    color: PALETTE.inkMuted,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 19,
  },
  grid: { position: 'absolute', flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  continue: { position: 'absolute', alignSelf: 'center', borderRadius: 24 },
  continueFace: { height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.45 },
  continueLabel: {
    color: PALETTE.white,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 17,
    lineHeight: 24,
  },
});
