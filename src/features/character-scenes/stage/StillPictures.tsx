import { Image, StyleSheet } from 'react-native';
import type { PictureSource } from './picture-source';
import type { Box } from './stage';

export interface StillPicture {
  source: PictureSource;
  box: Box;
  fit: 'stretch' | 'contain' | 'cover';
  // Nothing of it moves: the scene's moving form is drawn before it.
  isGround?: boolean;
  // In degrees.
  turn?: number;
  // The scene isn't shown before this picture has loaded, or has at least ended its loading.
  awaited?: 'loaded' | 'ended';
}

interface StillPicturesProps {
  pictures: readonly StillPicture[];
  onPicture: (source: PictureSource) => void;
}

/** The scene as plain pictures: what is seen until it comes to life, and where it can't. */
export const StillPictures = ({ pictures, onPicture }: StillPicturesProps) =>
  pictures.map(({ source, box, fit, turn = 0, awaited }, index) => (
    <Image
      // biome-ignore lint/suspicious/noArrayIndexKey: a scene's layers never change places
      key={index}
      source={typeof source === 'string' ? { uri: source } : source}
      resizeMode={fit}
      style={[styles.picture, box, turn !== 0 && { transform: [{ rotate: `${turn}deg` }] }]}
      {...(awaited && { [awaited === 'ended' ? 'onLoadEnd' : 'onLoad']: () => onPicture(source) })}
    />
  ));

const styles = StyleSheet.create({
  picture: { position: 'absolute' },
});
