/*
 * Puts the search field and the button for a new conversation side by side at the top of the
 * history. The text belongs to the parent, which gets each change and passes the query back in.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { createOutline } from '@/ui/pictures/glyphs/create-outline';
import { search } from '@/ui/pictures/glyphs/search';
import { Pressable } from '@/ui/press/Pressable';

/**
 * The field itself stops input at this length; a longer query set by the parent isn't cut here.
 */
const MAX_QUERY_LENGTH = 120;

interface HistoryHeadProps {
  query: string;
  onQueryChange: (text: string) => void;
  onNewConversation: () => void;
}

/**
 * There is no submit handler: searching follows `onQueryChange` while the user types, and the
 * return key is merely labelled as search. The placeholder vanishes with the first letter, so the
 * same words are also given as the accessibility label.
 */
export function HistoryHead({ query, onQueryChange, onNewConversation }: HistoryHeadProps) {
  const { t } = useTranslation('chat');
  return (
    <View style={styles.row}>
      <FieldFrame style={styles.field}>
        <Glyph of={search} size={18} color={PALETTE.brand} />
        <SingleLineTextInput
          testID="talk-history-search"
          accessibilityLabel={t('talk.search')}
          placeholder={t('talk.search')}
          value={query}
          onChangeText={onQueryChange}
          maxLength={MAX_QUERY_LENGTH}
          autoCorrect={false}
          returnKeyType="search"
          style={styles.input}
        />
      </FieldFrame>
      <Pressable
        analytics="chat.talk.history.new"
        testID="talk-history-new"
        accessibilityRole="button"
        accessibilityLabel={t('talk.newConversation')}
        onPress={onNewConversation}
        style={styles.button}
      >
        <Glyph of={createOutline} size={21} color={PALETTE.white} />
      </Pressable>
    </View>
  );
}

/**
 * The field takes the width that the button leaves, and `minWidth: 0` lets it shrink below its
 * content on narrow panels. A radius of 22 is half of 44, which makes the button a circle and
 * rounds off the ends of the field.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: PALETTE.white,
  },
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: 14 },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: PALETTE.brandVivid,
  },
});
