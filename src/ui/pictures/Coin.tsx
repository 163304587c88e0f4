import { Image, type ImageProps } from 'react-native';
import { masterImages } from './images/master-images';

interface CoinProps extends Pick<ImageProps, 'style' | 'testID'> {
  size: number;
}

/** The coin alone, as the mark of a way to pay. Beside a sum it comes with `CoinAmount`. */
export const Coin = ({ size, style, testID }: CoinProps) => (
  <Image
    aria-hidden
    source={masterImages.orlavoCoin}
    style={[{ width: size, height: size }, style]}
    testID={testID}
  />
);
