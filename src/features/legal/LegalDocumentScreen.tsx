/*
 * Shows a legal text straight from the translations, with no web page involved. The document name
 * is the prefix for its title, update date, introduction and sections, so both documents share one
 * layout.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Text } from '@/ui/text/Text';

/**
 * The shape that each section must have in the translation files. Titles serve as React keys
 * across the document and paragraphs within their section, so neither may repeat there.
 */
interface Section {
  title: string;
  body: string[];
}

// A document that the app carries in its own texts.
export function LegalDocumentScreen({ document }: { document: 'termsPage' | 'privacyPage' }) {
  const { t } = useTranslation('auth');
  // With returnObjects, i18next returns the array itself and not a text. The cast isn't checked at
  // run time: a language whose sections aren't an array would fail at the map below.
  const sections = t(`${document}.sections`, { returnObjects: true }) as Section[];
  return (
    <AppBackground>
      <InsetPageHeader
        title={t(`${document}.title`)}
        accessibilityLabel="Back"
        onBackPress={() => goBackOr('/login')}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Text style={styles.date}>{t(`${document}.updatedAt`)}</Text>
        <Text style={styles.paragraph}>{t(`${document}.intro`)}</Text>
        {sections.map(({ title, body }) => (
          <View key={title} style={styles.section}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            {body.map((paragraph) => (
              <Text key={paragraph} style={styles.paragraph}>
                {paragraph}
              </Text>
            ))}
          </View>
        ))}
      </ScrollView>
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, paddingHorizontal: 16, paddingTop: 14, paddingBottom: 40 },
  date: { color: PALETTE.grey, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
  section: { gap: 8 },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 21 },
  paragraph: { color: PALETTE.inkSoft, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 21 },
});
