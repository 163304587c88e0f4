/*
 * Puts the list of lives under a page header and, if the user may broadcast, lays a button for
 * creating a live over its lower end. What the page doesn't use itself goes on to LiveList as it
 * came, so data and callbacks for the list are the caller's business.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LiveList } from '@/features/live-kit/attic/live-list/LiveList';
import { StaticImages } from '@/features/live-kit/images/static-images';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { InsetPageHeader } from '@/ui/page/headers';
import { Text } from '@/ui/text/Text';

/**
 * handleTopSafeArea is left out because the page always sets it to false; a caller can't pass it.
 */
interface LiveListPageProps extends Omit<ComponentProps<typeof LiveList>, 'handleTopSafeArea'> {
  /** Offers a live of one's own. */
  canBroadcast?: boolean;
  onCreateLive?: () => void;
  onBack?: () => void;
}

/** All lives, with the way to one of one's own. */
export function LiveListPage({ canBroadcast = true, onCreateLive, onBack, ...list }: LiveListPageProps) {
  const { t } = useTranslation(['liveKit', 'common']);
  // The button floats 30 above the bottom inset: with an inset of 34 it stands at 64.
  const { bottom } = useSafeAreaInsets();
  return (
    <AppBackground>
      <InsetPageHeader
        title={t('LiveListPage.title')}
        accessibilityLabel={t('common:embeddedBrowser.accessibility.back')}
        backButtonAnalytics="live.list.back"
        onBackPress={() => onBack?.()}
      />
      <LiveList {...list} handleTopSafeArea={false} />
      {canBroadcast && (
        <View style={[styles.create, { bottom: bottom + 30 }]}>
          <GradientActionButton analytics="live.list.create" onPress={() => onCreateLive?.()}>
            <Picture source={StaticImages['create-live']} fit="contain" style={styles.icon} />
            <Text variant="callout" weight="semiBold" style={styles.label}>
              {t('LiveListPage.create')}
            </Text>
          </GradientActionButton>
        </View>
      )}
    </AppBackground>
  );
}

/**
 * An absolute position keeps the button from taking height from the list, which runs on behind it.
 */
const styles = StyleSheet.create({
  create: { position: 'absolute', alignSelf: 'center' },
  icon: { width: 18, height: 18, marginRight: 8 },
  label: { color: PALETTE.white },
});
