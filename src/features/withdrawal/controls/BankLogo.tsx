/*
 * Shows a bank's logo from its URL, with a box holding the bank's initials as the fallback.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Text } from '@/ui/text/Text';
import { getBankInitials } from './formats';

interface BankLogoProps {
  bankName: string;
  logoUrl?: string | null;
  /**
   * Sizes both the picture and the fallback box, so the layout is the same with either one.
   */
  imageStyle: StyleProp<ImageStyle & ViewStyle>;
  /**
   * Comes last in the fallback's styles, so it can override imageStyle and the box's defaults; the
   * picture doesn't get it.
   */
  placeholderStyle?: StyleProp<ViewStyle>;
}

export const BankLogo = ({ bankName, logoUrl, imageStyle, placeholderStyle }: BankLogoProps) => (
  <RemotePicture
    fromAnyHost
    url={logoUrl}
    fit="contain"
    fadeMs={0}
    style={imageStyle}
    fallback={
      <View aria-hidden style={[styles.box, imageStyle, placeholderStyle]}>
        <Text variant="caption1" weight="semiBold" style={styles.initials}>
          {getBankInitials(bankName)}
        </Text>
      </View>
    }
  />
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#F3ECFF' },
  initials: { color: '#8B35E8' },
});
