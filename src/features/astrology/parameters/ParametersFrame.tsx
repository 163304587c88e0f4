/*
 * Puts the body of a parameters screen under a shared background and header, inside a scroll view.
 * The title goes both to the router's screen options and to the visible header. The top and side
 * insets pad the whole page, while the bottom one pads the scrolled content, which can so run down
 * to the screen's edge and still be scrolled clear of it.
 */
import { Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppBackground } from '@/ui/look/AppBackground';
import { ZodiacPageHeader } from '../layout/ZodiacPageHeader';
import type { AstrologyModeTitleKey } from '../modes';

export interface ParametersHeading {
  title: string;
  activeTab: AstrologyModeTitleKey;
}

interface ParametersFrameProps extends ParametersHeading {
  children: ReactNode;
  /**
   * Runs at the start of each drag, so the handler must bear being called again.
   */
  onScrollBeginDrag?: () => void;
  testID?: string;
}

/** The ground, the header and the scroll view, which every state of the parameters screen has. */
export function ParametersFrame({ children, onScrollBeginDrag, testID, ...heading }: ParametersFrameProps) {
  const { top, left, right, bottom } = useSafeAreaInsets();
  return (
    <AppBackground>
      <Stack.Screen options={{ title: heading.title }} />
      <View
        style={[styles.page, { paddingTop: top, paddingLeft: left, paddingRight: right }]}
        testID={testID}
      >
        <View style={styles.header}>
          <ZodiacPageHeader
            {...heading}
            backButtonTestID="zodiac-parameters-back-button"
            showProfilesButton={false}
            showTabs={false}
          />
        </View>
        <ScrollView
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
          onScrollBeginDrag={onScrollBeginDrag}
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
      </View>
    </AppBackground>
  );
}

/**
 * The header stands in the flow, so the content needs no offset for it. The bottom padding of 16
 * is replaced by the inset plus 16: an inset of 34 gives 50.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { paddingTop: 8, paddingHorizontal: 16 },
  content: { flexGrow: 1, padding: 16 },
});
