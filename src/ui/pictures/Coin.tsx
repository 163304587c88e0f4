import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { useTranslation } from '@/i18n';
import { masterImages } from './images/master-images';

interface CoinProps {
  size?: number;
  style?: StyleProp<ImageStyle>;
}

// Stands for the currency beside an amount, and is read out as its name.
export function Coin({ size, style }: CoinProps) {
  const { t } = useTranslation('chat');
  return (
    <Image
      accessibilityLabel={t('tarot.billing.orlavoCoin')}
      role="img"
      source={masterImages.orlavoCoin}
      style={[size !== undefined && { width: size, height: size }, style]}
    />
  );
}
