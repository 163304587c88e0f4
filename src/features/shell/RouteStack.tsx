import { Stack } from 'expo-router';
import { memo, type ReactNode } from 'react';
import { behaviorScreenListeners } from '@/core/analytics';
import { useCatalogsReady } from '@/i18n';
import { loadRemainingTexts } from '@/i18n/first-visit';
import { useIsOffline } from '@/platform/network-state';
import { EDGE_BACK_GESTURE_OPTIONS } from '@/ui/page/edge-back-gesture';
import { APP_COLOR } from './app-color';
import { renderAndroidEdgeBackLayout } from './edge-back/AndroidEdgeBackLayout';
import { PageBoundary } from './failure/PageBoundary';
import { UnloadedPage } from './failure/UnloadedPage';
import { ROUTE_STACK_SCREENS } from './route-stack-screens';

// The root layout renders often while the app starts; the pages don't have to.
export const RouteStack = memo(function RouteStack() {
  return (
    <Stack
      screenOptions={{
        // Every page draws its own.
        headerShown: false,
        animation: 'ios_from_right',
        ...EDGE_BACK_GESTURE_OPTIONS,
        contentStyle: { backgroundColor: APP_COLOR },
      }}
      screenListeners={({ route }) => behaviorScreenListeners(route.name)}
      screenLayout={({ children, ...screen }) =>
        renderAndroidEdgeBackLayout({
          ...screen,
          children: (
            <PageBoundary>
              {screen.route.name === 'login' ? children : <WithTexts>{children}</WithTexts>}
            </PageBoundary>
          ),
        })
      }
    >
      {ROUTE_STACK_SCREENS.map(([name, options]) => (
        <Stack.Screen key={name} name={name} options={options} />
      ))}
    </Stack>
  );
});

// A browser that opens the login page holds only that page's texts at first.
function WithTexts({ children }: { children: ReactNode }) {
  return useCatalogsReady() ? children : <WithoutTexts />;
}

const WithoutTexts = () => useIsOffline() && <UnloadedPage onRetry={loadRemainingTexts} />;
