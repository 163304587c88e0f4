/*
 * Shows the conversations of the history with their errors, loading state and further pages. All
 * data comes from the parent's `ChatHistory`; the agent catalog only supplies names for
 * conversations without a title. Presses go back up through callbacks, and a deletion is merely
 * asked for here.
 */
import type { ChatDialogueConversation } from '@orlavo/shared-types/chat';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { useChatAgentCatalog } from '../characters/use-chat-agent-catalog';
import { HistoryRow } from './HistoryRow';
import type { ChatHistory } from './use-chat-history';

/**
 * Leaves `onDelete` out on purpose of the type: a row can only ask, through `onAskToDelete`, and
 * the owner of the list confirms.
 */
interface HistoryListProps extends Omit<ChatHistory, 'onDelete'> {
  onSelect: (id: string) => void;
  onAskToDelete: (id: string) => void;
}

export function HistoryList(props: HistoryListProps) {
  const { t } = useTranslation('chat');
  const { data: catalog } = useChatAgentCatalog();
  // The two errors are independent and can show together. Only the one for loading comes with a
  // retry button.
  const { conversations, deletingId, error, deleteError, onRetry } = props;

  // Uses `||` because a title can be an empty string, which must fall through to the character's
  // name. While the catalog is loading, or if it lacks the role, the name is empty.
  const nameOf = ({ title, currentRoleId }: ChatDialogueConversation) =>
    title || catalog?.agents.find(({ roleId }) => roleId === currentRoleId)?.name || '';

  // The spinner takes the list's place only while there is nothing to show, so rows already loaded
  // stay visible during a reload. After an error the empty notice is left out, since a failed load
  // doesn't mean that there is no history. `extraData` names what the rows depend on besides their
  // conversation: the running deletion and the catalog.
  return (
    <View style={styles.area}>
      {deleteError && (
        <Text role="alert" style={styles.error}>
          {deleteError}
        </Text>
      )}
      {error && (
        <View style={styles.errorRow}>
          <Text role="alert" style={[styles.error, styles.listError]}>
            {error}
          </Text>
          <Pressable
            analytics="chat.talk.history.retry"
            accessibilityRole="button"
            hitSlop={10}
            onPress={onRetry}
          >
            <Text style={styles.action}>{t('talk.retry')}</Text>
          </Pressable>
        </View>
      )}
      {props.isLoading && conversations.length === 0 ? (
        <View style={styles.notice}>
          <ActivityIndicator color={PALETTE.brand} />
          <Text style={styles.quiet}>{t('talk.loading')}</Text>
        </View>
      ) : (
        <FlatList
          data={conversations}
          keyExtractor={({ id }) => id}
          extraData={[deletingId, catalog]}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.rows}
          renderItem={({ item }) => (
            <HistoryRow
              id={item.id}
              roleId={item.currentRoleId}
              title={nameOf(item)}
              deletingId={deletingId}
              onSelect={props.onSelect}
              onAskToDelete={props.onAskToDelete}
            />
          )}
          ListEmptyComponent={error ? undefined : <EmptyNotice isSearching={props.query !== ''} />}
          ListFooterComponent={props.hasMore ? <LoadMore {...props} /> : undefined}
        />
      )}
    </View>
  );
}

/**
 * Any text in the search field, even a single space, counts as searching and picks the message for
 * no results.
 */
function EmptyNotice({ isSearching }: { isSearching: boolean }) {
  const { t } = useTranslation('chat');
  return (
    <View style={styles.notice}>
      <Text style={styles.quiet}>{t(isSearching ? 'talk.noResults' : 'talk.emptyHistory')}</Text>
    </View>
  );
}

/**
 * Disabled while a page is loading, so a second press can't ask again. The label for screen
 * readers stays when the spinner replaces the text, and the fixed height of 44 keeps the footer
 * from jumping.
 */
function LoadMore({ isLoadingMore, onLoadMore }: Pick<ChatHistory, 'isLoadingMore' | 'onLoadMore'>) {
  const { t } = useTranslation('chat');
  return (
    <Pressable
      analytics="chat.talk.history.more"
      testID="talk-history-more"
      accessibilityRole="button"
      accessibilityLabel={t('talk.loadMore')}
      disabled={isLoadingMore}
      onPress={onLoadMore}
      style={styles.more}
    >
      {isLoadingMore ? (
        <ActivityIndicator color={PALETTE.brand} size="small" />
      ) : (
        <Text style={styles.action}>{t('talk.loadMore')}</Text>
      )}
    </Pressable>
  );
}

/**
 * `minHeight: 0` lets the area shrink to what the panel has left, so the list scrolls inside it.
 * `listError` drops its right padding because the gap and the retry button follow there, and the
 * row brings its own 16 at the edge.
 */
const styles = StyleSheet.create({
  area: { flex: 1, minHeight: 0, gap: 8 },
  rows: { gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  errorRow: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 16 },
  error: {
    paddingHorizontal: 16,
    color: '#B42318',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 19,
  },
  listError: { flex: 1, paddingRight: 0 },
  notice: { alignItems: 'center', gap: 10, paddingTop: 56, paddingHorizontal: 24 },
  quiet: {
    color: '#7A7190',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
  },
  more: { height: 44, alignItems: 'center', justifyContent: 'center' },
  action: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 20 },
});
