import { useConsentedPersonalInformationAuthSession } from '@/features/auth/public/consent';
import { AppBackground } from '@/ui/AppBackground';
import { NewHomeScreen } from '../today/NewHomeScreen';

/** Behind the terms the home asks the server nothing. The tabs' layout reports its focus and blur. */
export function HomeRoute() {
  const userId = useConsentedPersonalInformationAuthSession()?.user.id;
  return userId ? <NewHomeScreen key={userId} /> : <AppBackground />;
}
