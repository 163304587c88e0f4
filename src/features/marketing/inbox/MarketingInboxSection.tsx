/*
 * Lists the in-app marketing items as cards and opens one at a time. The outer component does no
 * more than key the rows by sign-in, so a change of account discards their state. A press marks
 * the card as opening, waits for openPressedItem and then has the cached content fetched again.
 */
import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { NotificationListCard } from '@/ui/lists/NotificationListCard';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { marketingKeys } from '../content/marketing-keys';
import { currentMarketingOwner, useMarketingOwner } from '../content/owner';
import { openPressedItem } from '../opens/open-item';
import { resolveMarketingPresentation } from '../views/presentation';
import { useMarketingInbox } from './use-marketing-inbox';

interface MarketingInboxSectionProps {
  /** False while the page around it tells of the failure. */
  tellsOfFailure?: boolean;
}

export function MarketingInboxSection({ tellsOfFailure = true }: MarketingInboxSectionProps) {
  const owner = useMarketingOwner();
  return <InboxRows key={owner} owner={owner} tellsOfFailure={tellsOfFailure} />;
}

function InboxRows({ owner, tellsOfFailure }: MarketingInboxSectionProps & { owner: string }) {
  const { t } = useTranslation('profile');
  const client = useQueryClient();
  // The user id finds the cached content; the owner also tells two sign-ins of the same user
  // apart.
  const userId = useUserId();
  const { items, hasFailed, error, retry } = useMarketingInbox();
  // A failure is shown above the items still at hand, not in place of them.
  const isError = hasFailed && tellsOfFailure;
  const [openingId, setOpeningId] = useState<string | null>(null);
  // A second press can come before the state has rendered and disabled the cards. The ref changes
  // at once and stops it.
  const isTaken = useRef(false);

  async function open(item: MarketingContentItem) {
    if (isTaken.current || owner !== currentMarketingOwner()) return;
    isTaken.current = true;
    setOpeningId(item.deliveryId);
    await openPressedItem(item);
    // After a change of sign-in these rows are being replaced, and the invalidation below would
    // concern a user who is no longer here.
    if (owner !== currentMarketingOwner()) return;
    isTaken.current = false;
    setOpeningId(null);
    // Reaches the banner and other channels too, as contentRoot covers all content of the user.
    void client.invalidateQueries({ queryKey: marketingKeys.contentRoot(userId) });
  }

  // An empty list takes no room on the page, also when it's empty because of a failure that the
  // page itself reports.
  if (items.length === 0 && !isError) return null;
  return (
    <View style={styles.rows} testID="marketing-inbox">
      {isError && (
        <LoadFailed
          compact
          analytics="marketing.inbox.retry"
          error={error}
          message={t('marketing.inboxError')}
          retryLabel={t('marketing.retry')}
          onRetry={retry}
          testID="marketing-inbox-failed"
        />
      )}
      {items.map((item) => {
        const { title, body } = resolveMarketingPresentation(item);
        return (
          <NotificationListCard
            key={item.deliveryId}
            title={title}
            body={body}
            createdAt={item.createdAt}
            isRead={item.isRead}
            unreadLabel={t('notifications.unreadBadge')}
            showChevron
            analytics={{ name: 'marketing.inbox.open', params: { deliveryId: item.deliveryId } }}
            disabled={openingId !== null}
            isOpening={openingId === item.deliveryId}
            onPress={() => void open(item)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 20 } });
