import type { Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { useTranslation } from '@/i18n';
import { faceOfField } from '@/platform/fonts';

interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextInputInstance>;
}

/**
 * A bare field, for all others to stand on. Like every text, it keeps its size whatever the phone's letters are set to.
 */
export function TextField(props: TextFieldProps) {
  const { t } = useTranslation();
  // An iPhone's number pad has no return key. It gets one above, in English unless it is named.
  const key = props.returnKeyType === 'next' || props.returnKeyType === 'done' ? props.returnKeyType : null;
  return (
    <TextInput
      {...props}
      style={[props.style, faceOfField(props)]}
      allowFontScaling={false}
      inputAccessoryViewButtonLabel={key ? t(`keyboard.${key}`) : undefined}
    />
  );
}
