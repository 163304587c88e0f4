import { Image, type ImageProps } from 'expo-image';
import { type ImageSourcePropType, Image as PlainImage, Platform } from 'react-native';
import type { PictureProps } from './types';

export type { PictureProps } from './types';

// Android draws the other kind in a way that can't be photographed: the app would end.
const PhotographedPicture = ({
  fit,
  onDisplay,
  onLoad: _,
  priority: __,
  fadeMs: ___,
  ...props
}: PictureProps) => (
  <PlainImage
    {...props}
    accessible={Boolean(props.accessibilityLabel)}
    resizeMode={fit}
    fadeDuration={0}
    onLoad={onDisplay}
  />
);

// Kept in memory and on disk; an animated WebP plays.
const KeptPicture = ({ source, fit, onLoad, fadeMs, isPrivate, ...props }: PictureProps) => (
  <Image
    {...props}
    accessible={Boolean(props.accessibilityLabel)}
    // Inverted colours would make negatives of faces.
    accessibilityIgnoresInvertColors
    cachePolicy={isPrivate ? 'memory' : 'memory-disk'}
    transition={fadeMs}
    contentFit={fit}
    onLoad={onLoad && (({ source: { width, height } }) => onLoad({ width, height }))}
    source={source as ImageProps['source']}
  />
);

export function Picture({ isPhotographed, fit = 'cover', ...props }: PictureProps) {
  const Kind = isPhotographed && Platform.OS === 'android' ? PhotographedPicture : KeptPicture;
  return <Kind {...props} fit={fit} />;
}

// Answers whether the picture lies in the cache now.
export const prefetchPicture = (url: string): Promise<boolean> =>
  Image.prefetch(url, 'disk').catch(() => false);

// Brings one of the app's pictures into memory, and gives the source that shows it from there.
export const decodePicture = async (source: ImageSourcePropType): Promise<ImageSourcePropType> =>
  (await Image.loadAsync(source as number)) as ImageSourcePropType;
