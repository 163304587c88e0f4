/*
 * Lists the languages and switches the app to the one pressed. The tick moves at once, before the
 * locale has been stored, and all rows are disabled while the change runs. Afterwards the user's
 * own data is fetched again in the background, and the tick follows the active locale once more.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { queryClient } from '@/core/query-client';
import type { AppLocale } from '@/i18n';
import { useTranslation } from '@/i18n';
import { ME_QUERY_KEY } from '@/services/me';
import { useActiveProfileLocale } from '@/store/active-profile-locale';
import { useLocaleStore } from '@/store/locale.store';
import { SubPage } from '@/ui/page/SubPage';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { ListCard } from '../parts/ListCard';
import { LanguageRow } from './LanguageRow';
import { LANGUAGE_OPTIONS } from './language-options';

export function LanguageScreen() {
  const { t } = useTranslation('profile');
  const activeLocale = useActiveProfileLocale();
  // The language being switched to, or null when no change is under way. With 'en' active and 'th'
  // pressed, the tick stands at 'th' until setLocale settles.
  const [chosen, setChosen] = useState<AppLocale | null>(null);

  const change = useAsyncSingleFlight(async (locale: AppLocale) => {
    setChosen(locale);
    try {
      await useLocaleStore.getState().setLocale(locale);
      // The server may be slow, and whoever has slipped into a language they can't read wants out at once.
      void queryClient.invalidateQueries({ queryKey: ME_QUERY_KEY, refetchType: 'all' });
    } finally {
      // Runs after a failure too, so the tick falls back to the locale that is really active. The
      // error itself travels on and is swallowed where the row is pressed.
      setChosen(null);
    }
  });

  return (
    <SubPage title={t('languageScreen.title')} parent="/(tabs)/profile" headerTestID="language-header">
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <ListCard>
          {LANGUAGE_OPTIONS.map(({ locale, label }, index) => (
            <LanguageRow
              key={locale}
              label={label}
              isSelected={locale === (chosen ?? activeLocale)}
              isLast={index === LANGUAGE_OPTIONS.length - 1}
              disabled={change.isRunning}
              onPress={() => change.run(locale).catch(() => {})}
              testID={`profile.language.select_language.${locale}`}
            />
          ))}
        </ListCard>
      </ScrollView>
    </SubPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 40 },
});
