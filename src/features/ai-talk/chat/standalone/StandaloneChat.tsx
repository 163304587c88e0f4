/*
 * Builds the screen on which a first question is put together and asked. The first choices feed
 * the mode menu, the profile pickers and the composer, and go along as the opening when the
 * question is sent. The fortune mode also selects the role, and the role selects the suggested
 * questions from the catalog. A suggestion and a typed question take the same path through one ask
 * function, so both are blocked while it runs and share one error text.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { useIsOffline } from '@/platform/network-state';
import { AppBackground, type AppBackgroundVariant } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { InsetPageHeader } from '@/ui/page/headers';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { useChatAgentCatalog } from '../../characters/use-chat-agent-catalog';
import { roleOfFortuneMode } from '../../home/launch/talk-launch';
import { ProfilePickers } from '../analysis/ProfilePickers';
import { ComposerDraftProvider } from '../talk/dock/ComposerDraft';
import { TalkGround } from '../talk/TalkScenery';
import { useTalkNavigation } from '../talk/use-talk-navigation';
import { FirstQuestionComposer } from './FirstQuestionComposer';
import { FortuneModeMenu } from './FortuneModeMenu';
import { Greeting } from './Greeting';
import { TopPicks } from './TopPicks';
import { useFirstChoices } from './use-first-choices';
import { useFirstQuestion } from './use-first-question';

/** The chat without a conversation: the first question begins one. */
export function StandaloneChat({ backgroundVariant }: { backgroundVariant?: AppBackgroundVariant }) {
  const { t } = useTranslation(['chat', 'common']);
  // Only chooses the wording once asking has failed; being offline alone shows no message.
  const isOffline = useIsOffline();
  // Used twice: as the height that the lifted view counts as already covered, and in the dock's
  // padding. An inset of 34 gives a padding of 42.
  const { bottom } = useSafeAreaInsets();
  const { goBack } = useTalkNavigation(undefined);
  const choices = useFirstChoices();
  const { fortuneMode } = choices;
  const roleId = roleOfFortuneMode(fortuneMode);
  const catalog = useChatAgentCatalog();
  // Undefined while the catalog loads, after it failed, or if no agent has this role. Then, and
  // for an empty list, the suggestions are left out, but the composer works all the same.
  const questions = catalog.data?.agents.find((agent) => agent.roleId === roleId)?.recommendedQuestions;
  const { ask, isAsking, hasFailed } = useFirstQuestion(roleId, choices.opening);
  // Text and height live here and reach the composer through the draft provider, while its changes
  // come back through the two setters. Streaming is fixed to false there, since no answer can be
  // running yet.
  const [inputValue, setInputValue] = useState('');
  const [inputHeight, setInputHeight] = useState(0);

  return (
    <AppBackground variant={backgroundVariant} cover={<TalkGround />}>
      <ProfilePickers draft={choices.profiles}>
        <View style={styles.marker} testID="chat-screen" />
        <InsetPageHeader
          accessibilityLabel={t('directMessaging.back')}
          backButtonAnalytics="chat.chat.back"
          onBackPress={goBack}
          title={t('screenTitle')}
        />
        <FortuneModeMenu fortuneMode={fortuneMode} onSelect={choices.selectFortuneMode} />
        <KeyboardLiftedView coveredHeight={bottom} style={styles.body}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            <Greeting fortuneMode={fortuneMode} />
            {questions && questions.length > 0 && (
              <TopPicks
                candidates={questions}
                disabled={isAsking}
                onQuestionPress={(question) => void ask(question)}
                scopeKey={fortuneMode}
              />
            )}
            {catalog.isLoading && <Loading compact />}
            {catalog.isLoadingError && (
              <LoadFailed
                compact
                error={catalog.error}
                analytics="chat.chat.retry_suggested_questions"
                onRetry={catalog.refetch}
              />
            )}
          </ScrollView>
          <View style={[styles.dock, { paddingBottom: bottom + 8 }]}>
            {hasFailed && (
              <Text role="alert" style={styles.error}>
                {t(isOffline ? 'common:states.offline' : 'errors.generic')}
              </Text>
            )}
            <ComposerDraftProvider value={{ inputValue, inputHeight, isStreaming: false }}>
              <FirstQuestionComposer
                choices={choices}
                onChangeText={setInputValue}
                onInputHeight={setInputHeight}
                onSend={(question) => void ask(question)}
                disabled={isAsking}
              />
            </ComposerDraftProvider>
            <Text style={styles.disclaimer}>{t('disclaimer')}</Text>
          </View>
        </KeyboardLiftedView>
      </ProfilePickers>
    </AppBackground>
  );
}

/**
 * Shared by the error and the disclaimer. The const assertion keeps 'center' a literal type; as a
 * plain string it wouldn't fit the text style after the spread.
 */
const line = { fontFamily: FONT_FAMILY.poppinsRegular, marginHorizontal: 16, textAlign: 'center' } as const;

/**
 * The marker covers the whole screen for tests and must let touches through, or nothing beneath it
 * could be pressed. The content grows to the full height so that a short greeting is centred,
 * while a longer one scrolls.
 */
const styles = StyleSheet.create({
  marker: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  body: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16, gap: 8 },
  dock: { gap: 8, paddingTop: 8 },
  error: { ...line, color: PALETTE.danger, fontSize: 13, lineHeight: 20 },
  disclaimer: { ...line, color: PALETTE.inkMuted, fontSize: 11, lineHeight: 16 },
});
