import type { SoulmateTargetGender } from '@orlavo/shared-types/soulmate';
import { router, useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewInstance,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { inertProps } from '@/platform/inert';
import { usePageHeight } from '@/platform/strip-below';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { useUnknownProfiles } from '../checkout/use-unknown-profiles';
import { FRAME } from './portrait/PortraitFrame';
import { PortraitStage } from './portrait/PortraitStage';
import { RevealButton } from './portrait/RevealButton';
import { SoulmateResult } from './portrait/SoulmateResult';
import { SoulmateResultActions } from './portrait/SoulmateResultActions';
import { SoulmateReveal } from './portrait/SoulmateReveal';
import { genderOfOwedPortrait } from './portrait/unseen-portraits';
import { useSoulmatePortrait } from './portrait/use-soulmate-portrait';
import { Ground, NightSky } from './SkyAndGround';
import { ProfileButton } from './shop/ProfileButton';
import { SoulmateCheckout } from './shop/SoulmateCheckout';
import { SoulmateGenderSelector } from './shop/SoulmateGenderSelector';
import { HeroTitle, TopicChips } from './shop/SoulmateHero';
import { usePortraitSale } from './shop/use-portrait-sale';
import { showsOffer, useIntroFades } from './use-intro-fades';

/** With a `resultId` it shows a portrait that was bought earlier; without one it sells a new one. */
export function SoulmatePortraitScreen() {
  const { t } = useTranslation('reports');
  const params = useLocalSearchParams();
  const resultId = (typeof params.resultId === 'string' && params.resultId) || undefined;
  const isFocused = useIsFocused();
  const guard = useNavigationSingleFlight();
  const { width } = useWindowDimensions();
  const { top, left, right, bottom } = useSafeAreaInsets();
  const pageHeight = usePageHeight();
  const columnWidth = Math.min(480, width - left - right);
  const frameScale = Math.min(1, (columnWidth - 48) / FRAME.width);

  const profile = useUserProfileStore((state) =>
    state.profiles.find(({ id }) => id === state.selectedProfileId),
  );
  const profileId = profile?.id;
  const unknownProfiles = useUnknownProfiles();
  const [gender, setGender] = useState<SoulmateTargetGender>('any');
  useEffect(() => {
    const owed = genderOfOwedPortrait(profileId);
    if (owed && !resultId) setGender(owed);
  }, [profileId, resultId]);

  const profileKey = [profile?.name, profile?.gender, profile?.birthTime].join('|');
  const holder = useSoulmatePortrait(profileId, profileKey, gender, resultId, isFocused);
  const sale = usePortraitSale(holder, resultId);
  const { phase, portrait } = holder;
  const showsResult = phase === 'ready';
  const isBusy = !showsOffer(phase) && !showsResult;
  const fades = useIntroFades(phase);

  const scroll = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (phase === 'error') scroll.current?.scrollToEnd({ animated: false });
    else scroll.current?.scrollTo({ y: 0, animated: false });
  }, [phase]);

  const chooseProfile = () => guard(() => router.navigate('/user-profiles'));
  function reveal() {
    if (resultId) holder.replay();
    else if (profileId) void sale.reveal({ profileId, gender });
    else chooseProfile();
  }

  return (
    <View style={[styles.page, { paddingLeft: left, paddingRight: right }]}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <Ground scale={columnWidth / 375} />
      <ScrollView ref={scroll} scrollEnabled={!isBusy} showsVerticalScrollIndicator={false}>
        <View
          style={[
            styles.column,
            {
              width: columnWidth,
              minHeight: pageHeight,
              paddingTop: top + 58,
              paddingBottom: showsResult ? Math.max(110, bottom + 90) : Math.max(40, bottom + 6),
            },
          ]}
        >
          <NightSky scale={columnWidth / 375} showsResult={showsResult} />
          <View style={styles.header}>
            <InsetPageHeader
              title={t('soulmate.title')}
              titleNumberOfLines={2}
              onDark
              accessibilityLabel={t('actions.back')}
              backButtonAnalytics="soulmate.preview.back"
              onBackPress={() => guard(() => goBackOr('/reports'))}
            />
          </View>
          {showsResult ? (
            <HeroTitle>{t('soulmate.resultTitle')}</HeroTitle>
          ) : (
            <>
              <Animated.View {...inertProps(isBusy)} style={[fades.intro, isBusy && styles.untouchable]}>
                <HeroTitle>{t('soulmate.heroTitle')}</HeroTitle>
                <TopicChips />
              </Animated.View>
              <PortraitStage
                gender={gender}
                scale={frameScale}
                caption={t('soulmate.awaitingReveal')}
                fades={fades}
                overlay={
                  isBusy && (
                    <SoulmateReveal
                      imageDataUri={portrait?.imageDataUri}
                      width={FRAME.width * frameScale}
                      statusLabel={t(resultId ? 'soulmate.loading' : 'soulmate.generating')}
                      revealing={phase === 'revealing'}
                      active={isFocused}
                      onImageLoaded={holder.imageLoaded}
                      onImageFailed={holder.imageFailed}
                      onComplete={holder.revealComplete}
                    />
                  )
                }
              />
              <Animated.View
                {...inertProps(isBusy)}
                style={[styles.controls, fades.intro, isBusy && styles.untouchable]}
              >
                {!resultId && (
                  <>
                    {unknownProfiles ?? <ProfileButton profile={profile} onPress={chooseProfile} />}
                    <SoulmateGenderSelector
                      value={gender}
                      disabled={isBusy || sale.isPreparing}
                      onChange={setGender}
                    />
                  </>
                )}
                <RevealButton
                  error={holder.error}
                  disabled={isBusy || (!resultId && unknownProfiles !== null)}
                  loading={sale.isPreparing}
                  onPress={reveal}
                />
              </Animated.View>
            </>
          )}
          {portrait && (
            <View {...inertProps(!showsResult)} style={!showsResult && styles.preloading}>
              <SoulmateResult portrait={portrait} onImageFailed={holder.imageFailed} />
            </View>
          )}
        </View>
      </ScrollView>
      {showsResult && portrait && (
        <SoulmateResultActions
          portrait={portrait}
          bottomInset={bottom}
          allowReplay={!resultId}
          onReplay={sale.startOver}
        />
      )}
      {!resultId && <SoulmateCheckout sale={sale} gender={gender} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PALETTE.page },
  column: { alignSelf: 'center', overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  controls: { gap: 14, paddingTop: 26, paddingHorizontal: 24 },
  untouchable: { pointerEvents: 'none' },
  preloading: { height: 0, overflow: 'hidden', opacity: 0 },
});
