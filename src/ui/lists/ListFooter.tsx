/*
 * Picks what stands below a list from its state: a spinner, a failure with its retry, nothing
 * while more pages remain, or a closing line.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '../look/colors';
import { LoadFailed, type LoadFailedProps } from '../states/LoadFailed';
import { Loading } from '../states/Loading';
import { Text } from '../text/Text';

interface ListFooterProps extends Pick<LoadFailedProps, 'analytics' | 'error' | 'onDark' | 'onRetry'> {
  state: 'loading' | 'failed' | 'more' | 'end';
  // Null says nothing at the end.
  endLabel?: string | null;
}

/** Below the rows of a list that loads page by page. */
export function ListFooter({ state, endLabel, ...failure }: ListFooterProps) {
  const { t } = useTranslation('common');
  if (state === 'loading') return <Loading compact onDark={failure.onDark} testID="list-loading-more" />;
  if (state === 'failed') return <LoadFailed {...failure} compact />;
  // Only null silences the end. An endLabel left undefined passes this check and falls back to the
  // translated text.
  if (state === 'more' || endLabel === null) return null;
  return (
    <Text
      variant="caption1"
      weight="regular"
      style={[styles.end, failure.onDark && styles.light]}
      testID="list-end"
    >
      {endLabel ?? t('states.end')}
    </Text>
  );
}

const styles = StyleSheet.create({
  end: { paddingVertical: 20, color: PALETTE.inkMuted, textAlign: 'center' },
  light: { color: PALETTE.edge },
});
