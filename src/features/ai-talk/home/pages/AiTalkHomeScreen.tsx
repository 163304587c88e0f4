/*
 * Lays out the character pages side by side in a pager, with the header and the portraits floating
 * above them. The parent owns the selected role: swipes and taps on a portrait go through the
 * pager, which reports an index that becomes a role for onRoleChange. The shared scroll offset
 * drives both the pages and the selector. While a conversation is starting, pager and selector are
 * locked.
 */
import type { ChatDialogueConversation, ChatRoleId } from '@orlavo/shared-types/chat';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { isMemoryShort, subscribeMemoryWarning } from '@/platform/memory-warning';
import { Pager } from '@/platform/pager';
import { usePager } from '@/ui/page/use-pager';
import { CHAT_CHARACTER_ORDER } from '../../characters/characters';
import { useChatAgentCatalog } from '../../characters/use-chat-agent-catalog';
import { AiTalkRolePage } from './AiTalkRolePage';
import { HomeControls } from './HomeControls';
import { RoleSelector } from './RoleSelector';
import { isDarkRole } from './role-page-palettes';

interface AiTalkHomeScreenProps {
  selectedRoleId: ChatRoleId;
  /** The page is in view and nothing covers it. */
  animationActive: boolean;
  isStarting?: boolean;
  /**
   * There is one error for the whole screen, and it's passed to the selected page alone.
   */
  error: string | null;
  /**
   * A role without a conversation has no entry; its page then offers nothing to resume and the
   * selector doesn't count it among those with history.
   */
  lastConversationsByRole: Partial<Record<ChatRoleId, ChatDialogueConversation>>;
  onRoleChange: (roleId: ChatRoleId) => void;
  onStart: () => void;
  onResume: (conversationId: string) => void;
  onHistory: () => void;
  onClose: () => void;
}

/**
 * An index outside the order gives 'orlavo', so callers always get a role.
 */
const roleAt = (index: number): ChatRoleId => CHAT_CHARACTER_ORDER[index] ?? 'orlavo';

/** The five characters, each on a page of their own. */
export function AiTalkHomeScreen({
  selectedRoleId,
  animationActive,
  isStarting = false,
  error,
  lastConversationsByRole,
  onRoleChange,
  onStart,
  onResume,
  onHistory,
  onClose,
}: AiTalkHomeScreenProps) {
  const window = useWindowDimensions();
  // The window height serves until the first layout, after which the pages take the measured
  // height of this view.
  const [height, setHeight] = useState(window.height);
  const hasLittleMemory = useMemoryWarned();
  const { data: catalog, isLoadingError, refetch } = useChatAgentCatalog();
  const selectedIndex = CHAT_CHARACTER_ORDER.indexOf(selectedRoleId);
  const pager = usePager({
    pageCount: CHAT_CHARACTER_ORDER.length,
    pageWidth: window.width,
    selectedIndex,
    isLocked: isStarting,
    onSelect: (index) => onRoleChange(roleAt(index)),
  });
  // Follows the nearest page rather than the selection, so the colour of the controls suits what
  // lies beneath them even while the two differ.
  const visibleRoleId = roleAt(pager.nearestIndex);

  // Agents are matched to pages by position, so the catalog must come in the order of
  // CHAT_CHARACTER_ORDER. After a memory warning, only the selected page and its neighbours keep
  // their scenes: with index 2 selected, those are 1, 2 and 3. A page takes no presses while the
  // pager moves.
  return (
    <View
      testID="talk-home"
      style={styles.screen}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Pager {...pager.pagerProps} hasKeys={animationActive} testID="talk-home-pager" style={styles.pager}>
        {CHAT_CHARACTER_ORDER.map((roleId, index) => (
          <AiTalkRolePage
            key={roleId}
            roleId={roleId}
            agent={catalog?.agents[index]}
            catalogLoading={!catalog && !isLoadingError}
            onRetryCatalog={isLoadingError ? refetch : undefined}
            index={index}
            width={window.width}
            height={height}
            scrollX={pager.offset}
            active={animationActive && index === selectedIndex}
            selected={index === selectedIndex}
            renderScene={!hasLittleMemory || Math.abs(index - selectedIndex) <= 1}
            interactive={!pager.isMoving && index === selectedIndex}
            isStarting={isStarting}
            error={index === selectedIndex ? error : null}
            lastConversation={lastConversationsByRole[roleId]}
            onStart={onStart}
            onResume={onResume}
          />
        ))}
      </Pager>
      <View style={styles.controls}>
        <HomeControls isOnDark={isDarkRole(visibleRoleId)} onHistory={onHistory} onClose={onClose} />
        <RoleSelector
          agents={catalog?.agents ?? []}
          visibleRoleId={visibleRoleId}
          rolesWithHistory={CHAT_CHARACTER_ORDER.filter((roleId) => lastConversationsByRole[roleId])}
          isLocked={isStarting}
          offset={pager.offset}
          pageWidth={window.width}
          onSelect={pager.select}
        />
      </View>
    </View>
  );
}

/**
 * Once true, it stays true until the screen unmounts, as nothing sets it back. The first value
 * counts too, for a warning that came before the screen was mounted.
 */
function useMemoryWarned(): boolean {
  const [isWarned, setWarned] = useState(isMemoryShort);
  useEffect(() => subscribeMemoryWarning(() => setWarned(true)), []);
  return isWarned;
}

/**
 * The controls cover the top of the pager, and box-none lets touches between the buttons pass
 * through to it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  pager: { flex: 1 },
  controls: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
