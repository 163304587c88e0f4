import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { AppBackground, type AppBackgroundVariant } from '@/ui/AppBackground';
import { PALETTE } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { OrlavoButton } from '@/ui/OrlavoButton';
import { Text } from '@/ui/Text';
import { TalkHeader } from './TalkHeader';
import { TalkGround } from './TalkScenery';
import { useErrorText } from './use-error-text';
import { useTalkNavigation } from './use-talk-navigation';

const NOBODY: [] = [];

/** An address that leads to no conversation. */
export const UnavailableTalk = ({ backgroundVariant }: { backgroundVariant?: AppBackgroundVariant }) => (
  <AppBackground variant={backgroundVariant} cover={<TalkGround />}>
    <View style={styles.marker} testID="chat-screen" />
    <TalkHeader conversation={undefined} agents={NOBODY} />
    <TalkIsGone errorCode="CONVERSATION_NOT_FOUND" />
  </AppBackground>
);

/** Asking again wouldn't bring it back, so another conversation is offered. */
export function TalkIsGone({ errorCode }: { errorCode: string }) {
  const { t } = useTranslation('chat');
  const getErrorText = useErrorText();
  const { startConversation } = useTalkNavigation(undefined);
  return (
    <View style={styles.notice} testID="chat-history-error">
      <Text style={styles.text}>{getErrorText(errorCode)}</Text>
      <View style={styles.button}>
        <OrlavoButton
          analytics="chat.talk.new_conversation"
          onPress={startConversation}
          variant="outlinePurple"
        >
          {t('talk.newConversation')}
        </OrlavoButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  marker: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32 },
  text: {
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
  },
  button: { width: 220 },
});
