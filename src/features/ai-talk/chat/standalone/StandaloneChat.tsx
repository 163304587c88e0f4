import { type ChatFortuneMode, chatFortuneModeSchema } from '@orlavo/shared-types/chat';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { AppBackground, type AppBackgroundVariant } from '@/ui/AppBackground';
import { FloatingMenu } from '@/ui/FloatingMenu';
import { FONT_FAMILY } from '@/ui/fonts';
import { Glyph } from '@/ui/Glyph';
import { chevronDown } from '@/ui/glyphs/chevron-down';
import { InsetPageHeader } from '@/ui/headers';
import { Pressable } from '@/ui/Pressable';
import { sharedAssets } from '@/ui/shared-assets';
import { Text } from '@/ui/Text';
import { useChatAgentCatalog } from '../../characters/use-chat-agent-catalog';
import { roleOfFortuneMode } from '../../home/launch/talk-launch';
import { ChatInputField } from '../composer/ChatInputField';
import { useTalkNavigation } from '../talk/use-talk-navigation';
import { TopPicks } from './TopPicks';
import { useFirstQuestion } from './use-first-question';

/** The chat without a conversation: the first question begins one. */
export function StandaloneChat({ backgroundVariant }: { backgroundVariant?: AppBackgroundVariant }) {
  const { t } = useTranslation('chat');
  const { bottom } = useSafeAreaInsets();
  const { goBack } = useTalkNavigation(undefined);
  const [fortuneMode, setFortuneMode] = useState<ChatFortuneMode>('eastern-fortune-telling');
  const roleId = roleOfFortuneMode(fortuneMode);
  const agent = useChatAgentCatalog().data?.agents.find((candidate) => candidate.roleId === roleId);
  const { ask, isAsking, hasFailed } = useFirstQuestion(roleId);
  const [text, setText] = useState('');
  const [height, setHeight] = useState(0);

  return (
    <AppBackground variant={backgroundVariant}>
      <View style={styles.marker} testID="chat-screen" />
      <InsetPageHeader
        accessibilityLabel={t('directMessaging.back')}
        backButtonAnalytics="chat.chat.back"
        onBackPress={goBack}
        title={t('screenTitle')}
      />
      <FortuneModeMenu fortuneMode={fortuneMode} onSelect={setFortuneMode} />
      <KeyboardLiftedView coveredHeight={bottom} style={styles.body}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.greeting}
        >
          <Image source={sharedAssets.avatar} style={styles.avatar} />
          <Text style={styles.title}>{t('greetingTitle')}</Text>
          <Text style={styles.description}>{t('greetingDescription')}</Text>
          <TopPicks
            candidates={agent?.recommendedQuestions}
            disabled={isAsking}
            onQuestionPress={(question) => void ask(question)}
            scopeKey={fortuneMode}
          />
        </ScrollView>
        <View style={[styles.dock, { paddingBottom: bottom + 8 }]}>
          {hasFailed && (
            <Text accessibilityRole="alert" style={styles.error}>
              {t('errors.generic')}
            </Text>
          )}
          <ChatInputField
            value={text}
            onChangeText={setText}
            inputHeight={height}
            onInputHeight={setHeight}
            onSend={(question) => void ask(question)}
            isStreaming={false}
            onStop={() => {}}
            disabled={isAsking}
          />
          <Text style={styles.disclaimer}>{t('disclaimer')}</Text>
        </View>
      </KeyboardLiftedView>
    </AppBackground>
  );
}

interface FortuneModeMenuProps {
  fortuneMode: ChatFortuneMode;
  onSelect: (mode: ChatFortuneMode) => void;
}

function FortuneModeMenu({ fortuneMode, onSelect }: FortuneModeMenuProps) {
  const { t } = useTranslation('chat');
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const modes = chatFortuneModeSchema.options;
  return (
    <>
      <View ref={anchor} collapsable={false} style={styles.toggle}>
        <Pressable
          accessibilityLabel="Fortune mode menu"
          accessibilityRole="button"
          accessibilityState={{ expanded: isOpen }}
          analytics="chat.chat.toggle_fortune_mode_menu"
          hitSlop={8}
          onPress={() => setOpen(!isOpen)}
          style={styles.toggleFace}
        >
          <Text style={styles.mode}>{t(`fortuneModes.${fortuneMode}`)}</Text>
          <Glyph of={chevronDown} size={14} color="#6F6E7F" />
        </Pressable>
      </View>
      <FloatingMenu
        anchorRef={anchor}
        onClose={() => setOpen(false)}
        onSelect={(id) => onSelect(chatFortuneModeSchema.parse(id))}
        options={modes.map((mode) => ({ id: mode, label: t(`fortuneModes.${mode}`) }))}
        placementKey={isOpen}
        selectedValue={fortuneMode}
        visible={isOpen}
        width={200}
      />
    </>
  );
}

const styles = StyleSheet.create({
  marker: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  body: { flex: 1 },
  toggle: { alignSelf: 'center', marginTop: -8 },
  toggleFace: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mode: { color: '#6F6E7F', fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
  greeting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16, gap: 8 },
  avatar: { width: 100, height: 100, borderRadius: 50 },
  title: {
    marginTop: 8,
    color: '#212121',
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 18,
    lineHeight: 28,
    textAlign: 'center',
  },
  description: {
    maxWidth: 320,
    marginBottom: 12,
    color: '#6F6E7F',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
  },
  dock: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  error: {
    color: '#C92A2F',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
  },
  disclaimer: {
    color: '#8F8A9E',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 11,
    lineHeight: 16,
    textAlign: 'center',
  },
});
