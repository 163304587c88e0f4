import { type Href, Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';

interface SubPageProps {
  title: string;
  // Where Back leads if a link or a reload has opened the page.
  parent: Href;
  backLabel?: string;
  headerTestID?: string;
  children: ReactNode;
}

/** A page above another: the app's background, a title and the way back. */
export function SubPage({ title, parent, backLabel = 'Go back', headerTestID, children }: SubPageProps) {
  return (
    <AppBackground>
      <Stack.Screen options={{ title }} />
      <InsetPageHeader
        title={title}
        accessibilityLabel={backLabel}
        onBackPress={() => goBackOr(parent)}
        testID={headerTestID}
      />
      {children}
    </AppBackground>
  );
}
