import { useNavigation } from 'expo-router';
import { type ReactNode, useEffect, useLayoutEffect } from 'react';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';

// Stands where a page can't, and has a way back.
export function NoticePage({ title, children }: { title?: string; children: ReactNode }) {
  const { t } = useTranslation('common');
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  // A page that has thrown clears its options as it goes, which is after the effect above.
  useEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  return (
    <AppBackground>
      <InsetPageHeader
        title={title ?? 'ORLAVO'}
        accessibilityLabel={t('embeddedBrowser.accessibility.back')}
        backButtonAnalytics="app.notice_page.back"
        onBackPress={() => goBackOr('/')}
      />
      {children}
    </AppBackground>
  );
}
