import { Image, StyleSheet } from 'react-native';
import type { PictureSource } from './picture-source';
import type { Box } from './stage';

export interface StillPicture {
  source: PictureSource;
  box: Box;
  fit: 'stretch' | 'contain' | 'cover';
  // The scene isn't shown before this picture has loaded, or has at least ended its loading.
  awaited?: 'loaded' | 'ended';
}

interface StillPicturesProps {
  pictures: readonly StillPicture[];
  onPicture: (source: PictureSource) => void;
}

/** The scene as plain pictures: what is seen until it comes to life, and where it can't. */
export const StillPictures = ({ pictures, onPicture }: StillPicturesProps) =>
  pictures.map(({ source, box, fit, awaited }) => (
    <Image
      key={`${box.left} ${box.top}`}
      source={typeof source === 'string' ? { uri: source } : source}
      resizeMode={fit}
      style={[styles.picture, box]}
      {...(awaited && { [awaited === 'ended' ? 'onLoadEnd' : 'onLoad']: () => onPicture(source) })}
    />
  ));

const styles = StyleSheet.create({
  picture: { position: 'absolute' },
});
