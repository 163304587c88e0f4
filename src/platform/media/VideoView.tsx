import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PlatformText } from '../text';
import type { VideoViewProps } from './types';

export function VideoView({ placeholder, style }: VideoViewProps) {
  const { t } = useTranslation('party');
  const notice = t('media.unavailable');
  return (
    <View accessibilityIgnoresInvertColors style={[styles.frame, style]}>
      {placeholder}
      <PlatformText allowFontScaling={false} letters={notice} style={styles.notice}>
        {notice}
      </PlatformText>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', gap: 8, overflow: 'hidden' },
  notice: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    color: '#FFFFFF',
    fontSize: 12,
    textAlign: 'center',
  },
});
