import { useSegments } from 'expo-router';
import { Tabs } from 'expo-router/js-tabs';
import { useEffect } from 'react';
import { behaviorScreenListeners } from '@/core/analytics';
import { useTranslation } from '@/i18n';
import { COVERED } from '@/platform/out-of-sight';
import { followLastNonChatTab } from '@/store/last-tab';
import { APP_COLOR } from '../app-color';
import { PageBoundary } from '../failure/PageBoundary';
import { AppBottomTabBar } from './AppBottomTabBar';
import { APP_TAB_ITEMS } from './tab-items';

export function TabLayout() {
  const { t } = useTranslation('navigation');
  const segments: string[] = useSegments();

  useEffect(() => followLastNonChatTab(segments), [segments]);

  return (
    <Tabs
      tabBar={(bar) => <AppBottomTabBar {...bar} />}
      screenListeners={({ route }) => behaviorScreenListeners(route.name)}
      screenLayout={({ children }) => <PageBoundary>{children}</PageBoundary>}
      screenOptions={({ route, navigation }) => {
        const { routes, index } = navigation.getState();
        return {
          headerShown: false,
          sceneStyle: [{ backgroundColor: APP_COLOR }, routes[index]?.key !== route.key && COVERED],
        };
      }}
    >
      {APP_TAB_ITEMS.map(({ name, labelKey }) => (
        <Tabs.Screen
          key={name}
          name={name}
          options={{ title: t(labelKey), tabBarButtonTestID: `app.tabs.select_tab.${name}` }}
        />
      ))}
    </Tabs>
  );
}
