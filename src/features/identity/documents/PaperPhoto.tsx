import { StyleSheet } from 'react-native';
import { resolvePictureUrl } from '@/core/addresses/media-url';
import { Picture } from '@/platform/picture';
import type { UploadedAsset } from '@/services/uploads';

/** Fills its card. */
export const PaperPhoto = ({ photo }: { photo: UploadedAsset }) => (
  <Picture
    isPrivate
    source={{ uri: photo.uri || resolvePictureUrl(photo.publicUrl) }}
    style={StyleSheet.absoluteFill}
  />
);
