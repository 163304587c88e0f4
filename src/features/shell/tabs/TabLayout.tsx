import { useSegments } from 'expo-router';
import { Tabs } from 'expo-router/js-tabs';
import { useNavigationState } from 'expo-router/react-navigation';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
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
      screenLayout={({ children, route }) => (
        <TabPage routeKey={route.key}>
          <PageBoundary>{children}</PageBoundary>
        </TabPage>
      )}
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: APP_COLOR } }}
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

function TabPage({ routeKey, children }: { routeKey: string; children: ReactNode }) {
  const isCovered = useNavigationState(({ routes, index }) => routes[index]?.key !== routeKey);
  return <View style={[styles.page, isCovered && COVERED]}>{children}</View>;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
