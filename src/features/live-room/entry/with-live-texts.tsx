import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { loadLiveTexts } from '@/i18n';

/** A page that speaks of live rooms waits for their texts, which no other page loads. */
export function withLiveTexts<Props extends object>(
  Page: ComponentType<Props>,
  fallback?: ReactNode,
): ComponentType<Props> {
  const WithTexts = lazy(async () => {
    await keepLoading(loadLiveTexts);
    return { default: Page };
  });
  return (props) => (
    <Suspense fallback={fallback}>
      <WithTexts {...props} />
    </Suspense>
  );
}
