import { Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { useCatalogsReady } from '@/i18n';
import { APP_COLOR } from './app-color';
import { ROUTE_STACK_SCREENS } from './route-stack-screens';

export function RouteStack() {
  return (
    <Stack
      screenOptions={{ animation: 'ios_from_right', contentStyle: { backgroundColor: APP_COLOR } }}
      screenLayout={({ route, children }) =>
        route.name === 'login' ? children : <WithTexts>{children}</WithTexts>
      }
    >
      {ROUTE_STACK_SCREENS.map(([name, options]) => (
        <Stack.Screen key={name} name={name} options={options} />
      ))}
    </Stack>
  );
}

// A browser that opens the login page holds only that page's texts at first.
const WithTexts = ({ children }: { children: ReactNode }) => (useCatalogsReady() ? children : null);
