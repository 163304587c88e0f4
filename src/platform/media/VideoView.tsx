import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/i18n';
import type { VideoViewProps } from './types';

export function VideoView({ placeholder, style }: VideoViewProps) {
  const { t } = useTranslation('party');
  return (
    <View style={[styles.frame, style]}>
      {placeholder}
      <Text style={styles.notice}>{t('media.unavailable')}</Text>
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
