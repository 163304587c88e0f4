/*
 * Offers featured questions on the home page and opens the chat with the one tapped. The questions
 * come from the hook for the current mode and language, and the refresh count goes on to the cards
 * so that their faces change too. The section shows a placeholder while loading, a retry after a
 * failure, or the cards. A tap checks the profile, stores a launch intent and only then navigates.
 */
import { router } from 'expo-router';
import { memo } from 'react';
import { View } from 'react-native';
import {
  consumeFortuneInsightChatReturn,
  setChatLaunchIntent,
  setFortuneInsightChatHandoff,
} from '@/features/ai-talk/public/launch';
import { useRequirePersonalProfile } from '@/features/user-profile/public/requirement';
import { useTranslation } from '@/i18n';
import { newUuid } from '@/platform/ids';
import { useFortuneModeStore } from '@/store/fortune-mode.store';
import { useLocaleStore } from '@/store/locale.store';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Bone } from '@/ui/states/Skeleton';
import { useMissingPart } from '../missing-parts';
import { Strip } from '../Strip';
import { useHomeFeaturedQuestions } from '../use-home-featured-questions';
import { SectionTitle } from './SectionTitle';
import { TopicCard } from './TopicCard';

/**
 * Limits what is sent to the chat, in UTF-16 units. The card still gets the full text.
 */
const LONGEST_QUESTION = 160;

export const TopicsSection = memo(function TopicsSection({ profileId }: { profileId?: string }) {
  const { t } = useTranslation('home');
  const fortuneMode = useFortuneModeStore((state) => state.selectedMode);
  const locale = useLocaleStore((state) => state.locale);
  const { data, error, questions, refreshCount, isRefreshing, refreshQuestions, refetch } =
    useHomeFeaturedQuestions(locale, fortuneMode);
  const requireProfile = useRequirePersonalProfile();
  const guard = useNavigationSingleFlight();
  const isOffered = fortuneMode !== 'islamic-calendar';
  // An error counts only while there is no data, so a failed reload leaves the earlier cards in
  // place.
  const isMissing = isOffered && !data && error !== null;
  const { isToldAbove, askForAll } = useMissingPart('topics', isMissing, refetch);
  // Has to stay below the hooks, which must run in the same order on every render. Loaded data
  // without questions hides the section, while data still on its way does not.
  if (!isOffered || isToldAbove || (data && questions.length === 0)) return null;

  const ask = (text: string, questionIndex: number) => {
    // The profile check comes first, so it runs even if the id is not there yet.
    if (!requireProfile() || !profileId) return;
    // The intent is written inside the guard, so a tap that the guard turns away leaves the
    // earlier one as it is.
    guard(() => {
      // An analysis that is still waiting for its launch would be sent in the question's place.
      setFortuneInsightChatHandoff({ scrollY: 0 });
      consumeFortuneInsightChatReturn();
      const question = text.slice(0, LONGEST_QUESTION);
      setChatLaunchIntent({
        question,
        questionIndex,
        fortuneMode,
        profileId,
        generationId: newUuid(),
        createdAt: Date.now(),
      });
      // Comes last, so the intent is set before the launch route opens.
      router.navigate('/ai-talk-launch');
    });
  };

  // A failure takes the refresh button away, since the retry below does its work.
  return (
    <View>
      <SectionTitle
        mark="topics"
        showRefresh={!isMissing}
        onRefresh={refreshQuestions}
        refreshDisabled={isRefreshing}
      >
        {t('newHome.sections.topics')}
      </SectionTitle>
      {isMissing ? (
        <LoadFailed compact error={error} analytics="new_home.ai_questions.retry" onRetry={askForAll} />
      ) : data ? (
        <Strip>
          {questions.map((question, index) => (
            <TopicCard
              key={question}
              question={question}
              index={index}
              turn={refreshCount}
              onPress={() => ask(question, index)}
            />
          ))}
        </Strip>
      ) : (
        <Bone height={120} radius={20} />
      )}
    </View>
  );
});
