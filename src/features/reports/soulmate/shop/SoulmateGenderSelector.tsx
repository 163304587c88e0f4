import type { SoulmateTargetGender } from '@orlavo/shared-types/soulmate';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { female } from '@/ui/pictures/glyphs/female';
import { male } from '@/ui/pictures/glyphs/male';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { GenderDividerLeft, GenderDividerRight } from './GenderDividers';

/** `ink` is the same colour, deep enough to be read. */
export const GENDERS = {
  male: { label: 'soulmate.male', color: '#6CD2FF', ink: '#0B6E9E', glyph: male },
  female: { label: 'soulmate.female', color: '#FC65B0', ink: PALETTE.rose, glyph: female },
  any: { label: 'soulmate.noLimit', color: '#A047FF', ink: PALETTE.brand, glyph: null },
} as const;

interface SoulmateGenderSelectorProps {
  value: SoulmateTargetGender;
  disabled: boolean;
  onChange: (value: SoulmateTargetGender) => void;
}

export function SoulmateGenderSelector({ value, disabled, onChange }: SoulmateGenderSelectorProps) {
  const { t } = useTranslation('reports');
  const title = t('soulmate.theirGender');
  return (
    <View style={styles.selector}>
      <View style={styles.row}>
        <GenderDividerLeft />
        <Text
          variant="footnote"
          weight="medium"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.75}
          style={styles.title}
        >
          {title}
        </Text>
        <GenderDividerRight />
      </View>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={title}
        style={styles.row}
        testID="soulmate-gender-selector"
      >
        {(['male', 'female', 'any'] as const).map((gender) => {
          const { label, color, ink, glyph } = GENDERS[gender];
          const checked = gender === value;
          return (
            <Pressable
              key={gender}
              analytics={`soulmate.preview.gender_${gender}`}
              accessibilityRole="radio"
              accessibilityState={{ checked, selected: checked, disabled }}
              disabled={disabled}
              onPress={() => onChange(gender)}
              style={[styles.option, checked && { borderColor: color, backgroundColor: PALETTE.white }]}
              testID={`soulmate-gender-${gender}`}
            >
              {glyph && <Glyph of={glyph} size={14} color={checked ? color : PALETTE.slate} />}
              <Text
                variant="footnote"
                weight={checked ? 'semiBold' : 'regular'}
                numberOfLines={1}
                style={{ color: checked ? ink : PALETTE.slate }}
              >
                {t(label)}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { flexShrink: 1, color: PALETTE.brandDeep },
  option: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: 'rgba(255, 255, 255, 0.65)',
  },
});
