import { type Href, Stack, useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { AppBackground } from '@/ui/AppBackground';
import { InsetPageHeader } from '@/ui/headers';

interface ProfileSubPageProps {
  title: string;
  // Where the back button leads when a link or a reload has opened the page.
  parent: Href;
  backLabel?: string;
  headerTestID?: string;
  children: ReactNode;
}

// A page above the me tab: the app's background, a title and the way back.
export function ProfileSubPage({
  title,
  parent,
  backLabel = 'Go back',
  headerTestID,
  children,
}: ProfileSubPageProps) {
  const router = useRouter();
  return (
    <AppBackground>
      <Stack.Screen options={{ headerShown: false, title }} />
      <InsetPageHeader
        title={title}
        accessibilityLabel={backLabel}
        onBackPress={() => (router.canGoBack() ? router.back() : router.replace(parent))}
        testID={headerTestID}
      />
      {children}
    </AppBackground>
  );
}
