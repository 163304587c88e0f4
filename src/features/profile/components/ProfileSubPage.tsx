/*
 * Frames a page's children with the app background and a header. The title goes to the stack's
 * screen options as well as the drawn header, and `parent` is handed to `goBackOr` when back is
 * pressed.
 */
import { type Href, Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { AppBackground } from '@/ui/AppBackground';
import { goBackOr } from '@/ui/go-back';
import { InsetPageHeader } from '@/ui/headers';

interface ProfileSubPageProps {
  title: string;
  parent: Href;
  /**
   * Becomes the header's accessibility label.
   */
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
  const goBack = () => goBackOr(parent);
  return (
    <AppBackground>
      <Stack.Screen options={{ title }} />
      <InsetPageHeader
        title={title}
        accessibilityLabel={backLabel}
        onBackPress={goBack}
        testID={headerTestID}
      />
      {children}
    </AppBackground>
  );
}
