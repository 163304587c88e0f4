/*
 * Shows a spinner with a translated sentence in a StateFrame, whose status role makes Text
 * announce it.
 */
import { useTranslation } from '@/i18n';
import { PALETTE } from '../look/colors';
import { useSheetColors } from '../look/sheet-colors';
import { ActivityIndicator } from './ActivityIndicator';
import { StateFrame, type StateLook } from './StateFrame';

export function Loading({ message, testID = 'loading', ...look }: StateLook & { message?: string }) {
  const { t } = useTranslation('common');
  const { accent } = useSheetColors();
  // The hook above runs outside StateFrame's SheetColors and so can't see its dark sheet; onDark
  // has to be checked here.
  const color = look.onDark ? PALETTE.white : accent;
  return (
    <StateFrame
      {...look}
      figure={<ActivityIndicator aria-hidden color={color} size={look.compact ? 'small' : 'large'} />}
      message={message ?? t('states.loading')}
      role="status"
      testID={testID}
    />
  );
}
