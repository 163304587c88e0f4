/*
 * Draws a centred spinner with a translated label, for use while article content is on its way.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';

interface ArticleContentLoadingStateProps {
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes into the style list after containerStyle, so a value given here wins over one given
   * there.
   */
  pointerEvents?: ViewStyle['pointerEvents'];
}

export function ArticleContentLoadingState({
  containerStyle,
  pointerEvents,
}: ArticleContentLoadingStateProps) {
  const { t } = useTranslation('home');
  // The label is the accessible status, and the spinner is hidden from assistive technology so
  // that the wait is announced by its text alone.
  const label = t('article.loadingFallback');
  return (
    <View style={[styles.state, containerStyle, { pointerEvents }]} testID="article-loading">
      <ActivityIndicator aria-hidden size="large" color={PALETTE.brand} />
      <Text role="status" variant="footnote" weight="regular" style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', justifyContent: 'center', gap: 14 },
  label: { color: PALETTE.inkMuted },
});
