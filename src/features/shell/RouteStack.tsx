import { Stack } from 'expo-router';
import { APP_COLOR } from './app-color';
import { ROUTE_STACK_SCREENS } from './route-stack-screens';

export function RouteStack() {
  return (
    <Stack screenOptions={{ animation: 'ios_from_right', contentStyle: { backgroundColor: APP_COLOR } }}>
      {ROUTE_STACK_SCREENS.map(([name, options]) => (
        <Stack.Screen key={name} name={name} options={options} />
      ))}
    </Stack>
  );
}
