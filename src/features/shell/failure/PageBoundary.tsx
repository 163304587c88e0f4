import { router, useFocusEffect, useIsFocused, usePathname } from 'expo-router';
import { type ReactNode, useCallback, useRef } from 'react';
import { useTranslation } from '@/i18n';
import { PageModals } from '@/ui/overlays/Portal';
import { Boundary } from '@/ui/states/Boundary';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoticePage } from './NoticePage';

// A page that throws leaves the navigation and everything beside it standing, and one that is covered takes its
// dialogs with it.
export const PageBoundary = ({ children }: { children: ReactNode }) => (
  <PageModals isInSight={useIsFocused()}>
    <Boundary fallback={(retry) => <BrokenPage onRetry={retry} />}>{children}</Boundary>
  </PageModals>
);

// From these there is no home to go to.
const FIRST_PAGES = ['/', '/login'];

function BrokenPage({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('common');
  const isFirstPage = FIRST_PAGES.includes(usePathname());

  // A tab stays mounted: whoever comes back to it gets a new try.
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) onRetry();
      return () => {
        wasLeft.current = true;
      };
    }, [onRetry]),
  );

  function goHome() {
    if (router.canDismiss()) router.dismissAll();
    router.replace('/');
  }

  return (
    <NoticePage title={t('notFound.title')}>
      {isFirstPage ? (
        <LoadFailed analytics="app.broken_page.retry" onRetry={onRetry} />
      ) : (
        <LoadFailed analytics="app.broken_page.go_home" retryLabel={t('notFound.cta')} onRetry={goHome} />
      )}
    </NoticePage>
  );
}
