import { useTranslation } from '@/i18n';
import { PALETTE } from '../look/colors';
import { ActivityIndicator } from './ActivityIndicator';
import { StateFrame, type StateLook } from './StateFrame';

export function Loading({ message, testID = 'loading', ...look }: StateLook & { message?: string }) {
  const { t } = useTranslation('common');
  const color = look.onDark ? PALETTE.white : PALETTE.brand;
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
