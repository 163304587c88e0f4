/*
 * Shows a row of category chips that scrolls sideways and reports the one that is pressed. The
 * choice itself is held by the caller and comes back as `value`. Names and colors come from the
 * party rooms' categories, while the selection and order of the chips are set here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PARTY_CREATE_CATEGORIES, ROOM_CATEGORY_META } from '@/features/rooms/public/categories';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Sets both the order of the chips and the ids that `onChange` can report.
 */
const ORDER = ['chill', 'fortune', 'love', 'voiceChat', 'mood', 'life'] as const;

type LiveCategory = (typeof ORDER)[number];

/**
 * An id that the party categories lack is left out, because `flatMap` flattens the empty array
 * away. Without 'love', say, five chips would remain in the same order.
 */
const CATEGORIES = ORDER.flatMap(
  (id) => PARTY_CREATE_CATEGORIES.find((category) => category.id === id) ?? [],
);

/**
 * Two equal stops make a flat fill, so a resting chip can use the same `Gradient` as the chosen
 * one.
 */
const RESTING = ['rgba(255, 255, 255, 0.14)', 'rgba(255, 255, 255, 0.14)'];

interface LiveCreationCategorySelectorProps {
  /**
   * Any string is accepted; one that matches no chip leaves all of them resting.
   */
  value: string;
  disabled: boolean;
  onChange: (category: LiveCategory) => void;
}

export function LiveCreationCategorySelector(props: LiveCreationCategorySelectorProps) {
  const { value, disabled, onChange } = props;
  const { t } = useTranslation('party');
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {CATEGORIES.map(({ id, labelKey }) => {
        const isChosen = id === value;
        return (
          <Pressable
            key={id}
            analytics={{ name: 'live_streaming.create.select_category', params: { category: id } }}
            accessibilityRole="button"
            accessibilityState={{ selected: isChosen, disabled }}
            disabled={disabled}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => onChange(id)}
            testID={`live-creation-category-${id}`}
          >
            <Gradient colors={isChosen ? [...ROOM_CATEGORY_META[id].colors] : RESTING} style={styles.chip}>
              <Text variant="footnote" weight={isChosen ? 'semiBold' : 'medium'} style={styles.label}>
                {t(labelKey)}
              </Text>
            </Gradient>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * A radius of 16 is half the minimum height of 32, which makes the ends round. With 6 added above
 * and below by `hitSlop`, a chip can be touched over a height of 44.
 */
const styles = StyleSheet.create({
  chips: { gap: 8 },
  chip: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 16 },
  label: {
    color: PALETTE.white,
    textShadowColor: 'rgba(20, 4, 46, 0.7)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
