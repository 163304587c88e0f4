import { isValidElement, type ReactElement, useEffect, useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { resolveMediaUrl, resolvePictureUrl } from '@/core/addresses/media-url';
import { whenNetworkIsBack } from '@/core/follow-network';
import { Picture, type PictureProps } from '@/platform/picture';
import { PALETTE } from '../look/colors';

interface RemotePictureProps extends Omit<PictureProps, 'source'> {
  url: string | null | undefined;
  // The operators have chosen it, as they do for an article or a gift. What people choose for themselves is fetched
  // only from where uploads lie.
  fromAnyHost?: boolean;
  // Stands in without an address, or with one that doesn't load: a picture of the app's in the same frame, or an
  // element in its place. Without it, the frame is tinted.
  fallback?: ImageSourcePropType | ReactElement;
}

/** Every picture that the server names. */
export function RemotePicture({ url, fromAnyHost, fallback, onLoad, onError, ...frame }: RemotePictureProps) {
  const [failedUrl, setFailedUrl] = useState<string>();
  useEffect(() => (failedUrl ? whenNetworkIsBack(() => setFailedUrl(undefined)) : undefined), [failedUrl]);

  if (url && url !== failedUrl) {
    const fail = () => {
      setFailedUrl(url);
      onError?.();
    };
    const uri = fromAnyHost ? resolveMediaUrl(url) : resolvePictureUrl(url);
    return <Picture {...frame} key={url} source={{ uri }} onLoad={onLoad} onError={fail} />;
  }
  if (isValidElement(fallback)) return fallback;
  if (fallback) return <Picture {...frame} source={fallback as ImageSourcePropType} />;
  return <View style={[styles.blank, frame.style]} testID={frame.testID} />;
}

const styles = StyleSheet.create({
  blank: { backgroundColor: PALETTE.brandTint },
});
