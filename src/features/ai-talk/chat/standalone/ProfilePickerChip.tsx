/*
 * Draws the composer's profile chip, which opens the picker and can carry a clear button. The
 * button exists only if a clear handler is given.
 */
import { useTranslation } from '@/i18n';
import { tw } from '@/ui/look/tw';
import { ComposerChip } from '../composer/ComposerChip';

interface ProfilePickerChipProps {
  label: string;
  accessibilityLabel?: string;
  className?: string;
  onPress: () => void;
  onClear?: () => void;
  testID?: string;
}

/**
 * What remains in the rest, the accessibility label and the test id, becomes the chip's name
 * together with a fixed analytics id.
 */
export function ProfilePickerChip({ label, className, onPress, onClear, ...name }: ProfilePickerChipProps) {
  const { t } = useTranslation('chat');
  return (
    <ComposerChip
      kind="profile"
      name={{ ...name, analytics: 'chat.chat.open_profile_picker' }}
      label={label}
      onPress={onPress}
      clear={
        onClear && {
          accessibilityLabel: t('composer.clearSelectedProfile'),
          analytics: 'chat.chat.clear_selected_profile',
          onPress: onClear,
        }
      }
      isStrong
      style={tw.style(className)}
    />
  );
}
