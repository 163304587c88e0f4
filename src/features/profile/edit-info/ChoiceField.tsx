/*
 * Draws a labelled select menu for a fixed set of string choices. The parent owns the chosen
 * value; only whether the menu is open is kept here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ProfileFormFieldLabel } from '@/features/user-profile/public/form-fields';
import { useTranslation } from '@/i18n';
import { AnchoredSelectField } from '@/ui/menus/AnchoredSelectField';

interface ChoiceFieldProps<Choice extends string> {
  label: string;
  choices: readonly Choice[];
  /**
   * Turns a choice into its visible text, while the choice itself stays the option's value. That
   * is why `onSelect` can cast back to `Choice`: the options are built from `choices` alone.
   */
  labelOf: (choice: Choice) => string;
  value: Choice | null;
  onSelect: (choice: Choice) => void;
}

export function ChoiceField<Choice extends string>({
  label,
  choices,
  labelOf,
  value,
  onSelect,
}: ChoiceFieldProps<Choice>) {
  const { t } = useTranslation('profile');
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <ProfileFormFieldLabel label={label} />
      <AnchoredSelectField
        options={choices.map((choice) => ({ value: choice, label: labelOf(choice) }))}
        value={value}
        placeholder={t('editMyInfo.placeholders.select')}
        open={isOpen}
        onOpenChange={setOpen}
        onSelect={(choice) => onSelect(choice as Choice)}
      />
    </View>
  );
}
