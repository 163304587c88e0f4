import { useRouter } from 'expo-router';
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { behaviorRoutes } from '@/core/analytics';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import {
  isTabScrollTopTab,
  requestTabScrollToTop,
  selectTabRocketVisible,
  subscribeTabScrollTop,
} from '@/store/tab-scroll-top';
import { PALETTE } from '@/ui/look/colors';
import { FLOATING_TAB_BAR_HEIGHT, getFloatingTabBarBottom } from '@/ui/page/tab-bar-metrics';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { AiTalkButton, TabButton } from './TabButton';
import { APP_TAB_ITEMS, type AppTabItem } from './tab-items';

// What scrolls towards the bar fades away before it gets there.
const VEIL = ['rgba(238,229,255,0)', 'rgba(238,229,255,0.96)', 'rgb(238,229,255)'] as const;
const VEIL_STOPS = [0, 0.3, 0.42] as const;

// A round button that opens the AI talk, beside a pill with the other tabs.
export function AppBottomTabBar({ state, descriptors, emitter, navigateToTab }: BottomTabBarProps) {
  const router = useRouter();
  const guardNavigation = useNavigationSingleFlight();
  const { bottom } = useSafeAreaInsets();
  const rocketVisible = useSyncExternalStore(subscribeTabScrollTop, selectTabRocketVisible);
  const activeRoute = state.routes[state.index]?.name;
  const activeTab = APP_TAB_ITEMS.find((item) => item.name === activeRoute)?.name ?? 'index';
  const barBottom = getFloatingTabBarBottom('android', bottom);
  if (activeRoute === 'chat') return null;

  function renderTab(item: AppTabItem) {
    const route = state.routes.find(({ name }) => name === item.name);
    if (!route) return null;
    const { name } = item;
    const isActive = name === activeTab;
    const isRocket = isActive && isTabScrollTopTab(name) && rocketVisible[name];

    const press = () => {
      const event = emitter.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
      if (isRocket) return requestTabScrollToTop(name);
      if (isActive || event.defaultPrevented) return;
      if (name === 'chat') {
        guardNavigation(() => {
          behaviorRoutes.tabPress(name, activeTab);
          router.push('/ai-talk');
        });
        return;
      }
      behaviorRoutes.tabPress(name, activeTab);
      navigateToTab(route.key);
    };

    const Button = name === 'chat' ? AiTalkButton : TabButton;
    return (
      <Button
        key={name}
        item={item}
        isActive={isActive}
        isRocket={isRocket}
        options={descriptors[route.key]?.options}
        onPress={press}
        onLongPress={() => emitter.emit({ type: 'tabLongPress', target: route.key })}
      />
    );
  }

  return (
    <View style={[styles.bar, { bottom: barBottom }]}>
      <Gradient
        colors={VEIL}
        locations={VEIL_STOPS}
        {...DOWNWARDS}
        style={[styles.veil, { bottom: -barBottom }]}
      />
      {APP_TAB_ITEMS.filter(({ name }) => name === 'chat').map(renderTab)}
      <View style={styles.pill}>{APP_TAB_ITEMS.filter(({ name }) => name !== 'chat').map(renderTab)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 16,
    right: 16,
    height: FLOATING_TAB_BAR_HEIGHT,
    flexDirection: 'row',
    gap: 13,
    pointerEvents: 'box-none',
  },
  veil: { position: 'absolute', top: -28, left: -16, right: -16, pointerEvents: 'none' },
  pill: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    borderRadius: FLOATING_TAB_BAR_HEIGHT / 2,
    borderWidth: 1,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(248,242,255,0.9)',
    boxShadow: '0 4px 16px rgba(75, 28, 156, 0.12)',
  },
});
