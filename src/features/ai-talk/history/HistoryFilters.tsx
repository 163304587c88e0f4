/*
 * Shows a row of chips that narrows the history to one character. The chosen role lives with the
 * parent: a press reports the role, and the new selection comes back as a prop. The characters
 * come from the agent catalog.
 */
import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { useChatAgentCatalog } from '../characters/use-chat-agent-catalog';

interface HistoryFiltersProps {
  /**
   * Undefined stands for all characters, both here and in what `onRoleChange` reports.
   */
  selectedRoleId?: ChatRoleId;
  onRoleChange: (roleId: ChatRoleId | undefined) => void;
}

export function HistoryFilters({ selectedRoleId, onRoleChange }: HistoryFiltersProps) {
  const { t } = useTranslation('chat');
  const { data: catalog } = useChatAgentCatalog();
  // The first chip has no role and is there even before the catalog has loaded, so a filter can be
  // lifted at any time.
  const chips: { roleId?: ChatRoleId; name: string }[] = [
    { name: t('talk.all') },
    ...(catalog?.agents ?? []),
  ];
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
      style={styles.row}
    >
      {chips.map(({ roleId, name }) => {
        // Without a filter both sides are undefined, which marks the first chip. Pressing a
        // selected chip reports the same role again; it doesn't clear the filter.
        const isSelected = roleId === selectedRoleId;
        return (
          <Pressable
            key={roleId ?? 'all'}
            analytics="chat.talk.history.filter"
            testID={`talk-history-filter-${roleId ?? 'all'}`}
            accessibilityRole="button"
            accessibilityState={{ selected: isSelected }}
            onPress={() => onRoleChange(roleId)}
            style={[styles.chip, isSelected && styles.selectedChip]}
          >
            <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The row's margin of -4 cancels the 4 of padding around the chips, so the extra room doesn't push
 * the neighbours away. Without `flexGrow: 0` the ScrollView would stretch along the panel's
 * height.
 */
const styles = StyleSheet.create({
  // Leaves room for the ring around a chip that the keyboard has reached.
  row: { flexGrow: 0, flexShrink: 0, marginVertical: -4 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 4 },
  chip: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(141, 53, 255, 0.14)',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  selectedChip: { borderColor: PALETTE.brand, backgroundColor: PALETTE.brand },
  name: { color: PALETTE.inkMuted, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
  selectedName: { color: PALETTE.white, fontFamily: FONT_FAMILY.poppinsMedium },
});
