import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { useIsOffline } from '@/platform/network-state';
import { PALETTE } from '../look/colors';
import { useSheetColors } from '../look/sheet-colors';
import { Glyph } from '../pictures/Glyph';
import { cloudOfflineOutline } from '../pictures/glyphs/cloud-offline-outline';
import { star } from '../pictures/glyphs/star';
import { thunderstormOutline } from '../pictures/glyphs/thunderstorm-outline';
import type { AnalyticsId } from '../press/Pressable';
import { StateAction } from './StateAction';
import { StateFrame, type StateLook } from './StateFrame';
import { useFailureText } from './use-failure-text';

export interface LoadFailedProps extends StateLook {
  // Chooses the sentence: no answer, a late one, or the server's fault.
  error?: unknown;
  title?: string;
  // The screen's own sentence. While the device is offline, that is said instead.
  message?: string;
  retryLabel?: string;
  onRetry: () => unknown;
  // The name of the Retry button.
  analytics: AnalyticsId;
  retryTestID?: string;
}

export function LoadFailed({
  error,
  message,
  retryLabel,
  onRetry,
  analytics,
  retryTestID,
  testID = 'load-failed',
  ...look
}: LoadFailedProps) {
  const { t } = useTranslation('common');
  const isOffline = useIsOffline();
  const describe = useFailureText();
  const glyph = isOffline ? cloudOfflineOutline : thunderstormOutline;
  return (
    <StateFrame
      {...look}
      figure={look.compact ? <SmallFigure glyph={glyph} /> : <Medallion glyph={glyph} />}
      message={describe(error, message)}
      action={
        <StateAction
          analytics={analytics}
          compact={look.compact}
          label={retryLabel ?? t('states.retry')}
          onPress={() => void onRetry()}
          testID={retryTestID}
        />
      }
      role="alert"
      testID={testID}
    />
  );
}

const SmallFigure = ({ glyph }: { glyph: typeof thunderstormOutline }) => (
  <Glyph of={glyph} size={28} color={useSheetColors().accent} />
);

const GOLD = '#FFC24B';

// Made of shapes: a browser without a connection could not fetch a picture.
const Medallion = ({ glyph }: { glyph: typeof thunderstormOutline }) => (
  <View style={styles.halo}>
    <Gradient colors={[PALETTE.brandLight, PALETTE.brand]} style={styles.disc}>
      <Glyph of={glyph} size={46} color={PALETTE.white} />
    </Gradient>
    <Glyph of={star} size={20} color={GOLD} style={styles.highStar} />
    <Glyph of={star} size={12} color={GOLD} style={styles.lowStar} />
  </View>
);

const styles = StyleSheet.create({
  halo: { padding: 16, borderRadius: 60, backgroundColor: 'rgba(194, 122, 255, 0.2)' },
  disc: { width: 88, height: 88, borderRadius: 44, alignItems: 'center', justifyContent: 'center' },
  highStar: { position: 'absolute', top: 6, right: 6 },
  lowStar: { position: 'absolute', bottom: 22, left: 0 },
});
