import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppBackground } from '@/ui/AppBackground';
import { getFloatingTabBarTopOffset } from '@/ui/tab-bar-metrics';
import { ProfilesCard } from '../welcome/ProfilesCard';
import { TalkCard } from '../welcome/TalkCard';
import { WelcomeGreeting } from '../welcome/WelcomeGreeting';

const GAP = 16;

export function HomeRoute() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AppBackground>
      <ScrollView
        contentContainerStyle={[
          styles.page,
          { paddingTop: top + 28, paddingBottom: getFloatingTabBarTopOffset('android', bottom) + GAP },
        ]}
      >
        <WelcomeGreeting />
        <TalkCard />
        <ProfilesCard />
      </ScrollView>
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: GAP, paddingHorizontal: 16 },
});
