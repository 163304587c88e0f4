import { Image, type ImageProps } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';
import type { PictureProps } from './types';

export type { PictureProps } from './types';

// Kept in memory and on disk; an animated WebP plays.
export const Picture = ({ source, fit = 'cover', onLoad, fadeMs, ...props }: PictureProps) => (
  <Image
    {...props}
    accessible={Boolean(props.accessibilityLabel)}
    cachePolicy="memory-disk"
    transition={fadeMs}
    contentFit={fit}
    onLoad={onLoad && (({ source: { width, height } }) => onLoad({ width, height }))}
    source={source as ImageProps['source']}
  />
);

// Answers whether the picture lies in the cache now.
export const prefetchPicture = (url: string): Promise<boolean> =>
  Image.prefetch(url, 'disk').catch(() => false);

// Brings one of the app's pictures into memory, and gives the source that shows it from there.
export const decodePicture = async (source: ImageSourcePropType): Promise<ImageSourcePropType> =>
  (await Image.loadAsync(source as number)) as ImageSourcePropType;
