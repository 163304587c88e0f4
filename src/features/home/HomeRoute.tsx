import { memo } from 'react';
import { useConsentedPersonalInformationAuthSession } from '@/store/personal-information-consent';
import { AppBackground } from '@/ui/look/AppBackground';
import { NewHomeScreen } from './today/NewHomeScreen';

// The router renders its routes again with every change of tab.
const Home = memo(NewHomeScreen);

/** Behind the terms the home asks the server nothing. The tabs' layout reports its focus and blur. */
export function HomeRoute() {
  const userId = useConsentedPersonalInformationAuthSession()?.user.id;
  return userId ? <Home key={userId} /> : <AppBackground />;
}
