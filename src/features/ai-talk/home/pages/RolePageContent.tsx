/*
 * Shows the words and buttons of a character's page, from the catalog's state down to the last
 * conversation. The agent decides what can be shown: until it's there, a loading note or a retry
 * link stands in its place, and the start button is disabled. The page owns the state and the
 * callbacks; this component only picks among them and takes its colours from the role's palette.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { AiTalkStartButton } from '../../characters/AiTalkStartButton';
import type { AiTalkRolePageProps } from './AiTalkRolePage';
import { LastTopic } from './LastTopic';
import { isDarkRole, ROLE_PAGE_PALETTES } from './role-page-palettes';

/**
 * Taken from the page's props, which the page spreads here as a whole. The import is of a type
 * only, so the two files don't depend on each other in a circle at run time.
 */
type RolePageContentProps = Pick<
  AiTalkRolePageProps,
  | 'roleId'
  | 'agent'
  | 'catalogLoading'
  | 'onRetryCatalog'
  | 'interactive'
  | 'isStarting'
  | 'error'
  | 'lastConversation'
  | 'onStart'
  | 'onResume'
>;

/** Who it is, what they know, and the ways into a conversation. */
export function RolePageContent({
  roleId,
  agent,
  catalogLoading,
  onRetryCatalog,
  interactive,
  isStarting,
  error,
  lastConversation,
  onStart,
  onResume,
}: RolePageContentProps) {
  const { t } = useTranslation('chat');
  const palette = ROLE_PAGE_PALETTES[roleId];
  const note = [styles.note, { color: palette.description }];
  // A missing agent also gives false, so Start stays disabled while the catalog loads and after it
  // has failed.
  const isAvailable = agent?.availability === 'available';
  // An unavailable agent keeps its name and description, with a note above them. An empty subtitle
  // gets no badge, which would otherwise show as a bare patch of colour. Resuming depends on the
  // page being interactive and nothing starting, but not on the agent's availability: an old
  // conversation can be opened even when a new one can't be started.
  return (
    <>
      {onRetryCatalog && (
        <Pressable
          analytics="chat.talk.catalog.retry"
          accessibilityRole="button"
          disabled={!interactive}
          hitSlop={8}
          onPress={onRetryCatalog}
        >
          <Text style={[note, styles.retry]}>{`${t('errors.generic')} · ${t('talk.retry')}`}</Text>
        </Pressable>
      )}
      {catalogLoading && <Text style={note}>{t('talk.loading')}</Text>}
      {agent && !isAvailable && <Text style={note}>{t('dialogue.agentUnavailable')}</Text>}
      {agent && (
        <>
          <View style={styles.title}>
            <Text style={[styles.name, { color: palette.name }]}>{agent.name}</Text>
            {agent.detailSubtitle !== '' && (
              <View style={[styles.badge, { backgroundColor: palette.badge }]}>
                <Text style={[styles.badgeText, { color: palette.badgeText }]}>{agent.detailSubtitle}</Text>
              </View>
            )}
          </View>
          <Text style={[styles.description, { color: palette.description }]}>{agent.description}</Text>
        </>
      )}
      <AiTalkStartButton
        roleId={roleId}
        label={t('talk.start')}
        busy={isStarting}
        disabled={!interactive || !isAvailable}
        onPress={onStart}
      />
      {error && (
        <Text role="alert" style={[styles.error, isDarkRole(roleId) && styles.errorOnDark]}>
          {error}
        </Text>
      )}
      <View testID="talk-home-last-topic-slot" style={styles.topicSlot}>
        {lastConversation && (
          <LastTopic
            title={lastConversation.title}
            isOnDark={isDarkRole(roleId)}
            disabled={!interactive || isStarting}
            onPress={() => onResume(lastConversation.id)}
          />
        )}
      </View>
    </>
  );
}

/**
 * The slot for the last topic is there even when empty and keeps a height of 32, close to the
 * pill's 36. A page without a conversation therefore has its button at nearly the same place as
 * one with it. On dark pages, errorOnDark comes later in the style list and so replaces the red.
 */
const styles = StyleSheet.create({
  note: { marginBottom: 8, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 20 },
  retry: { textDecorationLine: 'underline' },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  name: { fontFamily: FONT_FAMILY.poppinsBold, fontSize: 32, lineHeight: 42 },
  badge: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12 },
  badgeText: { fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 12, lineHeight: 18 },
  description: {
    marginTop: 6,
    marginBottom: 16,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 21,
  },
  error: {
    marginTop: 10,
    color: '#B42318',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
  },
  errorOnDark: { color: PALETTE.white },
  topicSlot: { minHeight: 32, marginTop: 12 },
});
