/*
 * Shows the current community poster over the full screen, or a dark gradient holding a loading,
 * error or empty state when there is no poster to show. The data and the region it was fetched for
 * come together from useCommunity, and both go on to the poster. A response that has an item wins
 * over the other states, so renderState runs only when no item is at hand.
 */
import { useIsFocused } from 'expo-router';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { BackButton } from '@/ui/buttons/BackButton';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { CommunityPoster, NIGHT } from './CommunityPoster';
import { useCommunity } from './use-community';

export function CommunityScreen() {
  const { t } = useTranslation('profile');
  // A stack can keep a screen mounted beneath others. Drawing the StatusBar only while focused
  // keeps its light icons from applying to the screen that covers this one.
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  const { region, data, error, isLoading, refetch } = useCommunity();

  // The order of the checks matters: during the first load data is missing too, so testing data
  // first would show the error in place of the spinner.
  function renderState() {
    if (isLoading) return <Loading onDark message={t('community.loading')} />;
    if (!data) {
      return (
        <LoadFailed
          onDark
          analytics="profile.community.retry"
          error={error}
          message={t('community.error')}
          retryLabel={t('community.actions.retry')}
          onRetry={refetch}
        />
      );
    }
    // Here the request succeeded but the response carries no item, which is a normal answer and so
    // offers no retry.
    return <Empty onDark title={t('community.empty')} />;
  }

  // The top inset is added by hand, so an inset of 47 gives 55 points of padding above the back
  // button.
  return (
    <View style={[styles.page, { paddingTop: top + 8 }]}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <BackButton
        analytics="profile.community.back"
        accessibilityLabel={t('community.actions.back')}
        onDark
        onPress={() => goBackOr('/profile')}
        style={styles.back}
      />
      {data?.item ? (
        <CommunityPoster item={data.item} region={region} />
      ) : (
        <Gradient {...DOWNWARDS} colors={NIGHT} style={styles.night}>
          {renderState()}
        </Gradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PALETTE.black },
  night: { flex: 1 },
  back: { marginLeft: 16, marginBottom: 12 },
});
