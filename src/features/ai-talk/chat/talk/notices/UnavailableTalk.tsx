import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { AppBackground, type AppBackgroundVariant } from '@/ui/look/AppBackground';
import { TalkHeader } from '../TalkHeader';
import { TalkGround } from '../TalkScenery';
import { useTalkNavigation } from '../use-talk-navigation';
import { TalkPlaceholder } from './TalkPlaceholder';
import { useErrorText } from './use-error-text';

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
    <TalkPlaceholder
      text={getErrorText(errorCode)}
      action={{
        label: t('talk.newConversation'),
        analytics: 'chat.talk.new_conversation',
        onPress: startConversation,
      }}
    />
  );
}

const styles = StyleSheet.create({ marker: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
