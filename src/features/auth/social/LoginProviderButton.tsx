/*
 * Draws one sign-in provider as a white pill with its mark at the left and its label in the
 * middle. The provider decides the mark, the label and the analytics name, and its isDisabled both
 * fades the button and blocks the press.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { ProviderMark } from './ProviderMark';
import type { LoginProvider } from './use-login-providers';

interface LoginProviderButtonProps {
  provider: LoginProvider;
  onPress: () => void;
}

export const LoginProviderButton = ({ provider, onPress }: LoginProviderButtonProps) => (
  <View style={provider.isDisabled && styles.faded}>
    <Pressable
      accessibilityRole="button"
      analytics={`auth.login.continue_${provider.name}`}
      disabled={provider.isDisabled}
      onPress={onPress}
      pressedScale={0.98}
      style={styles.pill}
    >
      <View style={styles.mark}>
        <ProviderMark of={provider.name} size={22} />
      </View>
      <Text adjustsFontSizeToFit minimumFontScale={0.75} numberOfLines={1} style={styles.label}>
        {provider.label}
      </Text>
    </Pressable>
  </View>
);

/**
 * The mark is placed absolutely, so it doesn't push the label off centre. It spans 20 to 42 from
 * the left, and the padding of 56 on both sides keeps a long label 14 clear of it.
 */
const styles = StyleSheet.create({
  faded: { opacity: 0.7 },
  pill: {
    height: 52,
    borderRadius: 26,
    paddingHorizontal: 56,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.white,
    boxShadow: '0 6px 18px rgba(75, 28, 156, 0.1)',
  },
  mark: { position: 'absolute', left: 20, top: 0, bottom: 0, justifyContent: 'center' },
  label: { color: '#2B0C55', fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 23 },
});
