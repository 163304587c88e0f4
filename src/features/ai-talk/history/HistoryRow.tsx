import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Icon } from '@/ui/pictures/Icon';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { CharacterPortrait } from '../characters/CharacterPortrait';

interface HistoryRowProps {
  id: string;
  roleId: ChatRoleId;
  title: string;
  /** The conversation that is just being deleted. One goes at a time. */
  deletingId: string | null;
  onSelect: (id: string) => void;
  onAskToDelete: (id: string) => void;
}

export function HistoryRow({ id, roleId, title, deletingId, onSelect, onAskToDelete }: HistoryRowProps) {
  const { t } = useTranslation('chat');
  const isLocked = deletingId !== null;
  return (
    <View style={styles.row}>
      <Pressable
        analytics="chat.talk.history.resume"
        testID={`talk-history-item-${id}`}
        accessibilityRole="button"
        onPress={() => onSelect(id)}
        onLongPress={() => !isLocked && onAskToDelete(id)}
        style={styles.talk}
      >
        <CharacterPortrait roleId={roleId} size={36} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Pressable>
      <Pressable
        analytics="chat.talk.history.delete"
        testID={`talk-history-delete-${id}`}
        accessibilityRole="button"
        accessibilityLabel={t('talk.delete')}
        accessibilityState={{ disabled: isLocked, busy: deletingId === id }}
        disabled={isLocked}
        onPress={() => onAskToDelete(id)}
        style={styles.delete}
      >
        {deletingId === id ? (
          <ActivityIndicator color={PALETTE.brand} size="small" />
        ) : (
          <Icon name="trash" size={19} color={isLocked ? '#D5CCE4' : '#A596BF'} />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
  talk: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 9,
    paddingLeft: 10,
  },
  title: {
    flex: 1,
    minWidth: 0,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
  },
  delete: { width: 44, height: 54, alignItems: 'center', justifyContent: 'center' },
});
