/*
 * One language in the list, with a tick when it is selected.
 */
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { ListRow } from '../parts/ListCard';

interface LanguageRowProps {
  label: string;
  isSelected?: boolean;
  isLast: boolean;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/**
 * The label for screen readers is set only on the selected row, where it names the selection in
 * words. Label, isLast, onPress and testID pass through to ListRow untouched.
 */
export const LanguageRow = ({ isSelected = false, disabled = false, ...row }: LanguageRowProps) => (
  <ListRow
    {...row}
    accessibilityLabel={isSelected ? `Selected language: ${row.label}` : undefined}
    accessibilityState={{ disabled }}
    analytics="profile.language.select_language"
    disabled={disabled}
  >
    {isSelected && <Glyph of={checkmark} size={22} color={PALETTE.brand} />}
  </ListRow>
);
