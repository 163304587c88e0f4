/*
 * Lays out a management list page around rows that the caller passes as children. The count and
 * the error decide what stands beside the rows: the loading state, the failure with its retry, the
 * empty text or the footer. The children are rendered in each of these states, so a caller without
 * data has to pass nothing.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { ManagementPage } from './LiveRoomManagementScreen';

interface ManagementListProps extends Pick<ComponentProps<typeof ManagementPage>, 'title'> {
  /** Undefined until it is known. */
  count: number | undefined;
  error: unknown;
  onRetry: () => void;
  emptyText: string;
  /** Under the last row. */
  footer: string;
  children: ReactNode;
}

/**
 * A known count outranks the error. With a count of 3 and a failed refetch, the rows and the
 * footer stay and no failure is shown; only an undefined count brings up loading or the failure.
 */
export function ManagementList(props: ManagementListProps) {
  const { title, count, error, onRetry, emptyText, footer, children } = props;
  const { t } = useTranslation('profile');
  return (
    <ManagementPage title={title} parent="/live-room-management">
      {count === undefined && !error && <Loading />}
      {count === undefined && Boolean(error) && (
        <LoadFailed
          error={error}
          message={t('liveRoomManagement.errors.loadFailed')}
          retryLabel={t('liveRoomManagement.actions.retry')}
          analytics="profile.live_room_management.retry"
          onRetry={onRetry}
        />
      )}
      {children}
      {count === 0 && <Empty title={emptyText} />}
      {Boolean(count) && (
        <Text variant="caption1" weight="regular" style={styles.footer}>
          {footer}
        </Text>
      )}
    </ManagementPage>
  );
}

const styles = StyleSheet.create({
  footer: { paddingVertical: 8, color: PALETTE.inkMuted, textAlign: 'center' },
});
