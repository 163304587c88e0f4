import { router } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import {
  consumeFortuneInsightChatReturn,
  setChatLaunchIntent,
  setFortuneInsightChatHandoff,
} from '@/features/ai-talk/public/launch';
import { useRequirePersonalProfile } from '@/features/user-profile/public/requirement';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { newUuid } from '@/platform/ids';
import { useFortuneModeStore } from '@/store/fortune-mode.store';
import { PALETTE } from '@/ui/colors';
import { LoadFailed } from '@/ui/LoadFailed';
import { Pressable } from '@/ui/Pressable';
import { Bone } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';
import { NewHomeSignSparkles, newHomeAssets } from '../pictures';
import { SectionTitle } from './SectionTitle';
import { Strip } from './Strip';
import { useHomeFeaturedQuestions } from './use-home-featured-questions';

const TINTS = ['#E6D4FF', '#D2F0E2', '#FFDCE8'];
const LONGEST_QUESTION = 160;

export function TopicsSection({ profileId }: { profileId?: string }) {
  const { t } = useTranslation('home');
  const fortuneMode = useFortuneModeStore((state) => state.selectedMode);
  const { data, error, questions, isRefreshing, refreshQuestions } = useHomeFeaturedQuestions(fortuneMode);
  const requireProfile = useRequirePersonalProfile();
  const guard = useNavigationSingleFlight();
  if (fortuneMode === 'islamic-calendar' || (data && questions.length === 0)) return null;

  const ask = (text: string, questionIndex: number) => {
    if (!requireProfile() || !profileId) return;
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
      router.navigate('/ai-talk-launch');
    });
  };

  return (
    <View>
      <SectionTitle mark="topics" showRefresh onRefresh={refreshQuestions} refreshDisabled={isRefreshing}>
        {t('newHome.sections.topics')}
      </SectionTitle>
      {!data && error ? (
        <LoadFailed
          compact
          error={error}
          analytics="new_home.ai_questions.retry"
          onRetry={refreshQuestions}
        />
      ) : data ? (
        <Strip>
          {questions.map((question, index) => (
            <Pressable
              key={question}
              analytics="new_home.ai_question.open"
              accessibilityRole="button"
              onPress={() => ask(question, index)}
            >
              <Gradient
                colors={[PALETTE.white, TINTS[index] ?? PALETTE.white]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 1 }}
                style={styles.card}
              >
                <Text variant="footnote" weight="medium" numberOfLines={3} style={styles.question}>
                  {question}
                </Text>
                <View style={styles.footer}>
                  <Image
                    source={newHomeAssets.topicAvatars[fortuneMode === 'zodiac' ? 'zodiac' : 'bazi']}
                    style={styles.face}
                  />
                  <NewHomeSignSparkles width={18} height={18} />
                </View>
              </Gradient>
            </Pressable>
          ))}
        </Strip>
      ) : (
        <Bone height={120} radius={20} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 160,
    height: 112,
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: PALETTE.white,
    overflow: 'hidden',
  },
  question: { color: PALETTE.ink },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  face: { width: 24, height: 24 },
});
