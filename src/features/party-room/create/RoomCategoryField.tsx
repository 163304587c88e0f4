/*
 * Shows the room categories as chips and reports the one pressed. The choice is held by the
 * parent, so a chip looks chosen once the parent passes its id back as the value.
 */
import type { VoiceRoomCategory } from '@orlavo/shared-types/voice-room';
import { StyleSheet, View } from 'react-native';
import { PARTY_CREATE_CATEGORIES, ROOM_CATEGORY_META } from '@/features/rooms/public/categories';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { partyTabIcons } from '@/ui/pictures/images/party-tab-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Chips at rest share this pale gradient; a chosen one takes the colours of its category instead.
 */
const RESTING = ['rgba(255,255,255,0.32)', 'rgba(255,255,255,0.8)'];

interface RoomCategoryFieldProps {
  /**
   * Null until the host has picked one, and then no chip is marked. No press brings null back:
   * pressing the chosen chip reports the same id again.
   */
  value: VoiceRoomCategory | null;
  onChange: (category: VoiceRoomCategory) => void;
}

export function RoomCategoryField({ value, onChange }: RoomCategoryFieldProps) {
  const { t } = useTranslation('party');
  return (
    <View style={styles.chips}>
      {PARTY_CREATE_CATEGORIES.map(({ id, labelKey }) => {
        const Icon = partyTabIcons.createCategoryIcons[id];
        const isChosen = id === value;
        return (
          <Pressable
            key={id}
            analytics={{ name: 'party.party_create_sheet.select_category', params: { category_id: id } }}
            accessibilityRole="button"
            accessibilityState={{ selected: isChosen }}
            onPress={() => onChange(id)}
            style={styles.frame}
            testID={`party-create-sheet-category-${id}`}
          >
            <Gradient colors={isChosen ? [...ROOM_CATEGORY_META[id].colors] : RESTING} style={styles.chip}>
              <Icon
                width={20}
                color={isChosen ? PALETTE.white : undefined}
                testID={`party-create-sheet-category-icon-${id}`}
              />
              <Text
                variant="subhead"
                weight="medium"
                numberOfLines={2}
                adjustsFontSizeToFit
                minimumFontScale={0.7}
                style={isChosen ? styles.chosenLabel : styles.label}
              >
                {t(labelKey)}
              </Text>
            </Gradient>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * With a basis of 40% two chips fit in a row, as 40 and 40 make 80, while a third would make 120
 * and wraps. Growing then fills the row, so a last chip on its own takes the full width. The dark
 * shadow sets the white label off from the category colours.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  frame: { flexGrow: 1, flexBasis: '40%', borderRadius: 14 },
  chip: {
    minHeight: 46,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 14,
  },
  label: { flex: 1, minWidth: 0, color: PALETTE.ink },
  chosenLabel: {
    flex: 1,
    minWidth: 0,
    color: PALETTE.white,
    textShadowColor: 'rgba(43, 12, 85, 0.6)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
