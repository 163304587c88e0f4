/*
 * Shows the signed-in user's own orders in two categories, consultations and AI services. Both
 * query hooks run on each render, but only the one for the visible category gets a true flag, and
 * neither does without a user id. Category, filter and usage are held here side by side and feed
 * the queries, the tabs and the list keys. Consultation cards report a route, which is pushed
 * through the navigation guard; pack cards lead nowhere.
 */
import type { OrderStatusFilter } from '@orlavo/shared-types/order';
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTarotPackOrders } from '@/features/tarot/public/credits';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { cardStyles, OrderTabs } from '../order-parts';
import { mapApiOrderToMyOrder } from '../order-views';
import { useMyOrders } from '../server/use-orders';
import { OrderCard } from './OrderCard';
import { TarotOrderCard } from './TarotOrderCard';

const SCREEN = 'profile.my_orders';

/**
 * Middle part of the empty-state text keys: 'exhausted' gives myOrders.tarot.emptyExhaustedTitle
 * and the matching Body. The keys of this map also define the type of the usage state.
 */
const NO_PACKS = { active: 'emptyActive', exhausted: 'emptyExhausted' } as const;

export function MyOrdersScreen() {
  const { t, i18n } = useTranslation('profile');
  const guardNavigation = useNavigationSingleFlight();
  const isSignedIn = Boolean(useUserId());
  const [category, setCategory] = useState<'consultations' | 'aiServices'>('consultations');
  const [filter, setFilter] = useState<OrderStatusFilter>('all');
  // Kept at screen level, like the filter, so going to the other category and back finds the same
  // tab selected.
  const [usage, setUsage] = useState<keyof typeof NO_PACKS>('active');
  const orders = useMyOrders(filter, i18n.language, isSignedIn && category === 'consultations');
  const packs = useTarotPackOrders(usage, isSignedIn && category === 'aiServices', true);
  // Shared by the two lower tab rows. The flexShrink of 0 in its style keeps a row at its full
  // height when the column runs short of space.
  const filterRow = { scrollEnabled: true, style: styles.filters, textStyle: styles.filter };

  // The consultation list's key includes the index, so an order that comes twice, say once on each
  // of two pages, still gets distinct keys. Its data is already one flat array, while the pack
  // query holds pages that have to be joined. In both cases no data yet means undefined items, not
  // an empty list. Keying the lists by tab gives each tab a fresh list instead of one that keeps
  // the previous tab's state.
  return (
    <AppBackground>
      <InsetPageHeader
        title={t('myOrders.title')}
        accessibilityLabel={t('myOrders.actions.back')}
        onBackPress={() => goBackOr('/profile')}
        testID="my-orders-header"
      />
      <OrderTabs
        labels={{
          consultations: t('myOrders.categories.consultations'),
          aiServices: t('myOrders.categories.aiServices'),
        }}
        activeValue={category}
        onValueChange={setCategory}
        analytics={`${SCREEN}.category.select`}
        testIDPrefix="my-orders-category-"
      />
      {category === 'consultations' ? (
        <>
          <OrderTabs
            {...filterRow}
            labels={{
              all: t('myOrders.tabs.all'),
              inProcess: t('myOrders.tabs.onGoing'),
              completed: t('myOrders.tabs.completed'),
              cancelled: t('myOrders.tabs.cancelled'),
            }}
            activeValue={filter}
            onValueChange={setFilter}
            analytics={`${SCREEN}.filter_tab.select`}
            testIDPrefix="my-orders-filter-"
          />
          <PagedList
            key={filter}
            analytics={SCREEN}
            query={orders}
            items={orders.data?.map(mapApiOrderToMyOrder)}
            keyExtractor={({ id, serviceType }, index) => `${id}-${serviceType}-${index}`}
            renderItem={({ item }) => (
              <OrderCard order={item} onOpen={(route) => guardNavigation(() => router.push(route))} />
            )}
            contentContainerStyle={cardStyles.list}
            empty={<Empty title={t('myOrders.emptyTitle')} message={t('myOrders.emptyBody')} />}
          />
        </>
      ) : (
        <>
          <OrderTabs
            {...filterRow}
            labels={{ active: t('myOrders.tarot.tabs.inUse'), exhausted: t('myOrders.tarot.tabs.usedUp') }}
            activeValue={usage}
            onValueChange={setUsage}
            analytics={`${SCREEN}.ai_services.status.select`}
            testIDPrefix="my-orders-tarot-filter-"
          />
          <PagedList
            key={usage}
            analytics={`${SCREEN}.ai_services`}
            retryMoreAnalytics={`${SCREEN}.ai_services.load_more`}
            query={packs}
            items={packs.data?.pages.flatMap((page) => page.orders)}
            keyExtractor={({ purchaseId }) => purchaseId}
            renderItem={({ item }) => <TarotOrderCard order={item} />}
            endLabel={null}
            contentContainerStyle={cardStyles.list}
            empty={
              <Empty
                title={t(`myOrders.tarot.${NO_PACKS[usage]}Title`)}
                message={t(`myOrders.tarot.${NO_PACKS[usage]}Body`)}
              />
            }
          />
        </>
      )}
    </AppBackground>
  );
}

const styles = StyleSheet.create({ filters: { flexShrink: 0 }, filter: { fontSize: 14 } });
