import { Redirect } from 'expo-router';

/** A page for developers that this build doesn't have. */
export const TarotBillingDebugScreen = () => <Redirect href="/(tabs)" />;
