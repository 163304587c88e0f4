/*
 * Shows the about page: a hero banner, a card of text sections and, where the build calls for it,
 * the regulatory footer. The sections come as a list from the translations, so their number and
 * wording can differ by language without a change here. Which filings appear is decided by
 * getShownFilings and passed on to the footer.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { SubPage } from '@/ui/page/SubPage';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import { ListCard } from '../parts/ListCard';
import { ComplianceFooter } from './ComplianceFooter';
import { getShownFilings } from './china-filings';

const MOONLIGHT = '#FFEFC2';

interface AboutSection {
  /**
   * Also serves as the React key, so no two sections may share a title.
   */
  title: string;
  /**
   * A section with no body, or an empty one, shows its title alone.
   */
  body?: string;
}

export function AboutUsScreen() {
  const { t } = useTranslation('profile');
  // With returnObjects the translation can be a list, but a missing key gives a plain string.
  // Hence the unknown type and the check below, which turns anything but a list into no sections.
  // The items themselves aren't checked.
  const texts: unknown = t('about.sections', { returnObjects: true });
  const sections: AboutSection[] = Array.isArray(texts) ? texts : [];
  const filings = getShownFilings();

  return (
    <SubPage title={t('about.title')} parent="/settings" headerTestID="about-us-header">
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Gradient
          colors={['#5B21B6', PALETTE.brand, PALETTE.brandLight]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.hero}
        >
          <View style={styles.words}>
            <Text style={styles.brand}>{t('about.heroTitle')}</Text>
            <Text style={styles.tagline}>{t('about.heroBody')}</Text>
          </View>
          <View style={styles.moon} />
          <Image source={sharedAssets.heroIllustration} style={styles.figure} />
        </Gradient>
        <ListCard>
          {sections.map(({ title, body }, index) => (
            <View key={title} style={[styles.section, index > 0 && styles.divided]}>
              <Text accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
              {body ? <Text style={styles.body}>{body}</Text> : null}
            </View>
          ))}
        </ListCard>
        {filings !== 'none' && <ComplianceFooter filings={filings} />}
      </ScrollView>
    </SubPage>
  );
}

/**
 * The content grows to at least the height of the screen, which gives the footer's automatic top
 * margin room to push it to the bottom when the texts are short. The moon is drawn before the
 * figure and so lies behind it. Its centre is 5 + 60 = 65 from the right edge, the same as the
 * middle of the 130 wide figure.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
  hero: { flexDirection: 'row', alignItems: 'center', borderRadius: 20, paddingLeft: 20, overflow: 'hidden' },
  words: { flex: 1, gap: 6, paddingVertical: 20 },
  moon: {
    position: 'absolute',
    right: 5,
    width: 120,
    height: 120,
    borderRadius: 60,
    backgroundColor: MOONLIGHT,
  },
  figure: { alignSelf: 'flex-end', width: 130, height: 156 },
  brand: {
    color: PALETTE.white,
    fontFamily: FONT_FAMILY.poppinsBold,
    fontSize: 26,
    lineHeight: 34,
    letterSpacing: 2,
  },
  tagline: { color: PALETTE.brandTint, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 22 },
  section: { gap: 4, marginHorizontal: 16, paddingVertical: 16 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(75, 28, 156, 0.16)' },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 23 },
  body: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 22 },
});
