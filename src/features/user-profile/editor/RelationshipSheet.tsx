/*
 * Lets the user pick a relationship from a radio group in a bottom sheet. A tap changes only a
 * draft kept here, and the caller hears of it through `onConfirm` when the button is pressed. The
 * options depend on the birth date, so the same sheet can offer a shorter list for a minor.
 * Confirming doesn't call `onClose`, so the caller has to hide the sheet itself.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { BottomSelectionSheet } from '@/ui/overlays/BottomSelectionSheet';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { translateProfileRelationship } from '../labels/profile-labels';
import { offeredRelationships } from './relationship-options';

interface RelationshipSheetProps {
  visible: boolean;
  value: string;
  birthDate: string;
  onConfirm: (value: string) => void;
  onClose: () => void;
}

export function RelationshipSheet({ visible, value, birthDate, onConfirm, onClose }: RelationshipSheetProps) {
  const { t } = useTranslation('profile');
  // The draft keeps the spelling of `value` until an option is pressed. A stored 'friend' marks
  // 'Friend', as case is ignored in the comparison, but confirming at once hands back 'friend'. A
  // value that isn't among the options marks none of them.
  const [chosen, setChosen] = useState(value);

  // The initial state counts only for the first mount, while the sheet is shown and hidden by a
  // prop. Without this reset, a choice that was abandoned by closing would still be marked at the
  // next opening.
  useEffect(() => {
    if (visible) setChosen(value);
  }, [visible, value]);

  return (
    <BottomSelectionSheet visible={visible} onClose={onClose} title={t('editProfile.labels.relationship')}>
      <View style={styles.options} role="radiogroup">
        {offeredRelationships(birthDate).map((option) => (
          <RelationshipOptionButton
            key={option.value}
            active={option.value.toLowerCase() === chosen.toLowerCase()}
            iconBackgroundColor={option.iconBackgroundColor}
            iconKey={option.iconKey}
            label={translateProfileRelationship(option.value, t) ?? option.value}
            onPress={() => setChosen(option.value)}
          />
        ))}
      </View>
      <GradientActionButton
        analytics="user-profile.edit_user_profile.confirm_relationship"
        label={t('editProfile.actions.confirm')}
        onPress={() => onConfirm(chosen)}
      />
    </BottomSelectionSheet>
  );
}

interface RelationshipOptionButtonProps {
  active: boolean;
  iconBackgroundColor: string;
  iconKey: keyof typeof profileIcons;
  label: string;
  onPress: () => void;
  testID?: string;
}

const RelationshipOptionButton = ({
  active,
  iconBackgroundColor,
  iconKey,
  label,
  onPress,
  testID,
}: RelationshipOptionButtonProps) => {
  // The capital letter matters: JSX takes a lowercase tag for a built-in element, not for a
  // variable.
  const Icon = profileIcons[iconKey];
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ selected: active, checked: active }}
      analytics="user-profile.edit_user_profile.select_relationship"
      onPress={onPress}
      style={[styles.option, active && styles.activeOption]}
      testID={testID}
    >
      <View style={[styles.badge, { backgroundColor: iconBackgroundColor }]}>
        <Icon width={18} height={18} color={PALETTE.white} />
      </View>
      <Text
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        numberOfLines={2}
        style={[styles.label, active && styles.activeLabel]}
      >
        {label}
      </Text>
    </Pressable>
  );
};

/**
 * Has to stand above the styles, which read it as soon as the module loads.
 */
const ACCENT = PALETTE.brand;

/**
 * Two options of 48% fill a row and leave 4% between them. The transparent border holds its 2
 * points from the start, so marking an option changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  options: {
    marginTop: 20,
    marginBottom: 24,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
  },
  option: {
    width: '48%',
    height: 56,
    paddingLeft: 7,
    paddingRight: 8,
    borderRadius: 28,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  activeOption: { borderColor: ACCENT },
  badge: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, minWidth: 0, color: PALETTE.ink, fontSize: 15, fontWeight: '500', lineHeight: 20 },
  activeLabel: { color: ACCENT },
});
