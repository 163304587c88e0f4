/*
 * Puts a label above a single-line input in the form's glass field, and keeps no text itself: the
 * caller passes the value and takes each change.
 */
import { View } from 'react-native';
import { ProfileFormFieldLabel, ProfileFormGlassField } from '@/features/user-profile/public/form-fields';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';

interface ProfileEditableTextFieldProps {
  label: string;
  value: string;
  placeholder?: string;
  onChangeText: (text: string) => void;
  testID?: string;
}

/**
 * The visible label is a separate element, so its text is given to the input once more for screen
 * readers.
 */
export const ProfileEditableTextField = ({ label, ...input }: ProfileEditableTextFieldProps) => (
  <View>
    <ProfileFormFieldLabel label={label} />
    <ProfileFormGlassField compact>
      <SingleLineTextInput {...input} accessibilityLabel={label} returnKeyType="done" />
    </ProfileFormGlassField>
  </View>
);
