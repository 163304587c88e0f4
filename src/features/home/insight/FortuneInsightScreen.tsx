/*
 * Shows the fortune pages of one profile, or asks for a profile when there is none to show. The
 * route's parameters are normalised first; a linked profile or mode goes before the stored choice,
 * which is the fallback. Opening the profile list ends the link's say and moves the choice of
 * profile into the store.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import {
  hasOwnedDefaultSelfProfile,
  requireCurrentPersonalProfile,
} from '@/features/user-profile/public/requirement';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { useAdjustFeatureViewed } from '@/services/adjust/use-adjust-feature-viewed';
import { useUserId } from '@/store/auth.store';
import { useFortuneModeStore } from '@/store/fortune-mode.store';
import { useLocaleStore } from '@/store/locale.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { homeAssets } from '@/ui/pictures/images/home';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { findOwnedPersonalProfile, isConfirmedProfileOf } from '../fortune/fortune-profile';
import { ProfilesKnown } from '../fortune/ProfilesKnown';
import { toTaskMode } from '../tasks/task-mode';
import { InsightHeader } from './InsightHeader';
import { InsightPages } from './InsightPages';
import {
  normalizePeriodParam,
  normalizeWidgetFortuneModeParam,
  normalizeWidgetProfileIdParam,
} from './insight-params';

/**
 * The header is drawn with or without a profile, so the user can go back or open the list in both
 * cases.
 */
export function FortuneInsightScreen() {
  const params = useLocalSearchParams();
  const guard = useNavigationSingleFlight();
  const linkedProfileId = normalizeWidgetProfileIdParam(params.profileId);
  const profile = useInsightProfile(linkedProfileId);
  const locale = useLocaleStore((state) => state.locale);
  // Until the user chooses, the language decides, also where a link has led past the home.
  const chosenMode = useFortuneModeStore((state) =>
    state.hasExplicitSelection ? state.selectedMode : undefined,
  );
  // The mode of a link counts for this screen but isn't saved here as the user's choice. Without
  // one, `toTaskMode` gets the chosen mode, or undefined and the locale to go by.
  const fortuneMode = normalizeWidgetFortuneModeParam(params.fortuneMode) ?? toTaskMode(chosenMode, locale);
  // Not ready while there is no profile, as only the request to add one is shown then.
  useAdjustFeatureViewed({
    eventName: 'dailyInsightViewed',
    screenKey: 'fortune-insight',
    ready: Boolean(profile),
  });

  function openProfiles() {
    // From here on the list decides who is shown, and no longer the link.
    if (linkedProfileId && profile) {
      // Selects the profile on screen, which may be a fallback if the linked id wasn't found. This
      // comes before the parameter is dropped; the other way round, the screen could briefly fall
      // back to the earlier selection.
      useUserProfileStore.getState().selectProfile(profile.id);
      router.setParams({ profileId: undefined });
    }
    router.push('/user-profiles');
  }

  return (
    <AppBackground>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
        <InsightHeader name={getUserProfileDisplayName(profile)} onProfilePress={() => guard(openProfiles)} />
        {profile ? (
          <InsightPages
            profile={profile}
            fortuneMode={fortuneMode}
            firstPeriod={normalizePeriodParam(params.period)}
          />
        ) : (
          <ProfilesKnown>
            <ProfileRequired onAdd={() => guard(() => router.push('/user-profile-edit'))} />
          </ProfilesKnown>
        )}
      </SafeAreaView>
    </AppBackground>
  );
}

/** The first that the server knows of the linked, the selected and the user's own profile. None without an own one. */
function useInsightProfile(linkedProfileId: string | undefined) {
  const userId = useUserId();
  // The selector returns an element of the stored list, not a copy, so an unrelated change in the
  // store doesn't redraw the screen.
  return useUserProfileStore(({ profiles, selectedProfileId }) => {
    if (!hasOwnedDefaultSelfProfile(profiles, userId)) return undefined;
    // A missing id matches no profile, so the search moves on to the next candidate. So does the
    // id of a profile that is another user's or still local: a link to "local-7" leads to the
    // selected profile, then to the user's own.
    const find = (id?: string | null) =>
      profiles.find((each) => each.id === id && isConfirmedProfileOf(each, userId));
    return find(linkedProfileId) ?? find(selectedProfileId) ?? findOwnedPersonalProfile(profiles, userId);
  });
}

function ProfileRequired({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation('home');
  // Runs once each time this view appears. `void` drops the result, which React would otherwise
  // take for a cleanup function.
  useEffect(() => void requireCurrentPersonalProfile(), []);
  return (
    <Empty
      picture={homeAssets.profileRequired.mascot}
      title={t('fortuneInsight.profileRequired')}
      action={{
        analytics: 'home.fortune_insight.add_profile',
        label: t('fortuneInsight.addProfile'),
        onPress: onAdd,
      }}
    />
  );
}

/**
 * Lets the screen fill the height of its parent instead of shrinking to its content.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
