import { Stack } from 'expo-router';

export const LegacyTencentRouteLayout = () => <Stack screenOptions={{ headerShown: false }} />;
