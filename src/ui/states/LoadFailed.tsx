/*
 * Tells the reader that something could not be loaded and offers to try again. The network state
 * picks the glyph here and, through useFailureText, the sentence, so both switch together when the
 * device goes offline. StateFrame lays out the result, and its alert role makes Text announce the
 * words.
 */
import { useTranslation } from '@/i18n';
import { useIsOffline } from '@/platform/network-state';
import { useSheetColors } from '../look/sheet-colors';
import { Glyph, type GlyphShapes } from '../pictures/Glyph';
import { cloudOfflineOutline } from '../pictures/glyphs/cloud-offline-outline';
import { thunderstormOutline } from '../pictures/glyphs/thunderstorm-outline';
import type { AnalyticsId } from '../press/Pressable';
import { Medallion } from './Medallion';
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
  /**
   * Its result is dropped, so a promise it returns has to handle its own rejection.
   */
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

/**
 * A component of its own, so that useSheetColors runs inside the SheetColors that StateFrame puts
 * around the figure. Called in LoadFailed itself, the hook would miss the dark sheet that onDark
 * brings.
 */
const SmallFigure = ({ glyph }: { glyph: GlyphShapes }) => (
  <Glyph of={glyph} size={28} color={useSheetColors().accent} />
);
