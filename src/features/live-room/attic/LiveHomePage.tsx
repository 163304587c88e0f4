/*
 * Shows a single card under a page header and leaves both ways out to its caller: pressing the
 * card calls onJumpToList, the back button onBack. It keeps no state and does no navigation of its
 * own. Header and card take their title from the same key, so they read alike.
 */
import { StyleSheet } from 'react-native';
import { StaticImages } from '@/features/live-kit/images/static-images';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { Picture } from '@/platform/picture';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { InsetPageHeader } from '@/ui/page/headers';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface LiveHomePageProps {
  onJumpToList: () => void;
  onBack: () => void;
}

/** The way into the list of lives. */
export function LiveHomePage({ onJumpToList, onBack }: LiveHomePageProps) {
  // liveKit comes first, so its keys go without a prefix; a key from common has to be written with
  // "common:" in front.
  const { t } = useTranslation(['liveKit', 'common']);
  return (
    <AppBackground>
      <InsetPageHeader
        title={t('liveList.title')}
        accessibilityLabel={t('common:embeddedBrowser.accessibility.back')}
        backButtonAnalytics="live.home.back"
        onBackPress={onBack}
      />
      <Pressable
        accessibilityRole="button"
        analytics="live.home.open_list"
        onPress={onJumpToList}
        style={styles.card}
      >
        <Gradient colors={['#7A2FD8', '#3F6FD0']} style={styles.surface}>
          <Text variant="title2" weight="semiBold" style={styles.text}>
            {t('liveList.title')}
          </Text>
          <Text variant="subhead" style={styles.text}>
            {t('livePage.description1')}
          </Text>
          <Text variant="subhead" style={styles.text}>
            {t('livePage.description2')}
          </Text>
          <Picture source={StaticImages['live-mask']} fit="contain" style={styles.mask} />
        </Gradient>
      </Pressable>
    </AppBackground>
  );
}

/**
 * The mask lies outside the column's flow, 20 from the right edge and 64 wide, so it reaches 84
 * inwards; the right padding of 96 leaves 12 between it and the text.
 */
const styles = StyleSheet.create({
  card: { width: '90%', alignSelf: 'center', marginTop: 16 },
  surface: { minHeight: 180, gap: 8, padding: 24, paddingRight: 96, borderRadius: 24, overflow: 'hidden' },
  text: { color: PALETTE.white },
  mask: { position: 'absolute', right: 20, bottom: 20, width: 64, height: 64, opacity: 0.9 },
});
