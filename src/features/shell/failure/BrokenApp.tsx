import { useEffect } from 'react';
import { useTranslation } from '@/i18n';
import { PhoneFrame } from '@/platform/phone-frame';
import { restartApp } from '@/platform/restart';
import { hideNativeLaunchAnimation, hideSplash } from '@/platform/splash';
import { AppBackground } from '@/ui/look/AppBackground';
import { LoadFailed } from '@/ui/states/LoadFailed';

// The root layout itself has thrown, and there are no pages left to go to: the way home is a new start.
export function BrokenApp() {
  const { t } = useTranslation('common');
  useEffect(() => {
    hideSplash();
    hideNativeLaunchAnimation();
  }, []);
  return (
    <PhoneFrame>
      <AppBackground>
        <LoadFailed analytics="app.broken_app.go_home" retryLabel={t('notFound.cta')} onRetry={restartApp} />
      </AppBackground>
    </PhoneFrame>
  );
}
