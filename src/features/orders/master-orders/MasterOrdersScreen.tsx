/*
 * Shows a master's orders, narrowed by a mode taken from the route. The outer component settles
 * the mode and the title; the inner one owns the status filter, loads the pages, maps them to view
 * rows and lays chat previews over them. Mode and filter both serve as React keys, so changing
 * either starts the part below afresh. A row's service type then decides which card draws it.
 */
import {
  type MasterOrderListMode,
  masterOrderListModeSchema,
  type OrderStatusFilter,
} from '@orlavo/shared-types/order';
import { router, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { firstParam } from '@/core/route-params';
import { MastersOnly } from '@/features/master/public/masters-only';
import { useMasterOrderChatPreviews } from '@/features/master-chat/public/order-previews';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { Loading } from '@/ui/states/Loading';
import { cardStyles, OrderTabs } from '../order-parts';
import { mapApiOrderToMasterOrder, withChatPreviews } from '../order-views';
import { useMasterOrders } from '../server/use-orders';
import { MasterTextOrderCard, MasterVoiceOrderCard } from './cards';

const TITLES = {
  textOrders: 'masterCenter.stats.textOrders',
  voiceOrders: 'masterCenter.stats.voiceOrders',
  voiceHistory: 'masterCenter.quickActions.voiceHistory',
  all: 'masterOrders.title',
} as const;

export function MasterOrdersScreen() {
  const { t } = useTranslation('master');
  // A missing or unknown mode in the link becomes 'all' instead of throwing, so TITLES has an
  // entry for whatever comes out.
  const mode = masterOrderListModeSchema.catch('all').parse(firstParam(useLocalSearchParams().mode));
  // The key on Orders matters: useState reads its first value only on mount, so without it a
  // change of mode would keep the old mode's filter.
  return (
    <MastersOnly>
      <AppBackground>
        <InsetPageHeader
          title={t(TITLES[mode])}
          accessibilityLabel={t('masterOrders.actions.back')}
          onBackPress={() => goBackOr('/profile')}
        />
        <Orders key={mode} mode={mode} />
      </AppBackground>
    </MastersOnly>
  );
}

function Orders({ mode }: { mode: MasterOrderListMode }) {
  const { t } = useTranslation('master');
  const guardNavigation = useNavigationSingleFlight();
  const isTextMode = mode === 'textOrders';
  // The text tabs offer no 'all', so that mode must start on one of theirs. The other modes draw
  // no tabs, and their filter stays 'all'.
  const [filter, setFilter] = useState<OrderStatusFilter>(isTextMode ? 'inProcess' : 'all');
  const list = useMasterOrders(mode, filter, 20, Boolean(useUserId()));
  const orders = list.pages.flatMap((page) => page.orders.map(mapApiOrderToMasterOrder));
  // Hooks can't be called conditionally, so this one runs in each mode and is switched by its
  // flag. Its ids come from the mapped orders, which is why the list is flattened first.
  const { previewsBySessionId } = useMasterOrderChatPreviews({
    enabled: isTextMode,
    markAsReadAfterLoad: filter === 'cancelled',
    masterChatSessionIds: orders.map(({ masterChatSessionId }) => masterChatSessionId),
  });

  // While list.isLoading is true, items is undefined rather than an empty array, which keeps "not
  // known yet" apart from "no orders". Outside text mode the empty preview map gives each row null
  // text and an unread count of 0.
  return (
    <>
      {isTextMode && (
        <OrderTabs
          scrollEnabled
          labels={{
            inProcess: t('masterOrders.tabs.onGoing'),
            completed: t('masterOrders.tabs.completed'),
            cancelled: t('masterOrders.tabs.cancelled'),
          }}
          activeValue={filter}
          onValueChange={setFilter}
          analytics="master.master_orders.filter_tab.select"
          testIDPrefix="master-orders-filter-"
          style={styles.tabs}
        />
      )}
      <PagedList
        key={filter}
        analytics="master.master_orders"
        query={list}
        items={list.isLoading ? undefined : withChatPreviews(orders, isTextMode ? previewsBySessionId : {})}
        keyExtractor={({ id, serviceType }) => `${id}-${serviceType}`}
        renderItem={({ item }) =>
          item.serviceType === 'voiceCall' ? (
            <MasterVoiceOrderCard order={item} />
          ) : (
            <MasterTextOrderCard
              order={item}
              onPressAction={(route) => guardNavigation(() => router.push(route))}
            />
          )
        }
        onEndReachedThreshold={0.35}
        endLabel={null}
        contentContainerStyle={[cardStyles.list, styles.list]}
        loading={<Loading message={t('masterOrders.loading')} />}
        empty={<Empty title={t('masterOrders.noOrders')} />}
      />
    </>
  );
}

const styles = StyleSheet.create({ tabs: { flexShrink: 0 }, list: { gap: 20 } });
