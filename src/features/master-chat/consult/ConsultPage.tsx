/*
 * Gives the consult page its frame: background, header with a way back, the form with its footer,
 * and the states for a master who is missing or failed to load. The screen puts either the form or
 * one of those states into the frame as children.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { getErrorStatus } from '@/core/failure';
import { useTranslation } from '@/i18n';
import { FormScreen } from '@/ui/form/FormScreen';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import type { ConsultMode } from './consult-params';
import type { ConsultedMaster } from './master/use-consulted-master';

export interface PartProps {
  /** What the analytics names of the page's controls begin with. */
  area: `${string}.${string}`;
  master: ConsultedMaster;
}

const TITLES = { text: 'detail.textChat.consult.title', voice: 'detail.voiceConsult.pageTitle' } as const;

interface ConsultPageProps extends Pick<PartProps, 'area'> {
  mode: ConsultMode;
  /** Takes the whole screen. */
  cover?: ReactNode;
  children: ReactNode;
}

/**
 * Under a cover the header and children are hidden with display none and not unmounted, so their
 * state outlasts it. A cover of false counts as none.
 */
export function ConsultPage({ area, mode, cover, children }: ConsultPageProps) {
  const { t } = useTranslation('party');
  return (
    <AppBackground>
      <View style={cover ? styles.covered : styles.page}>
        <InsetPageHeader
          title={t(TITLES[mode])}
          accessibilityLabel={t('detail.a11y.back')}
          backButtonAnalytics={`${area}.back`}
          backButtonTestID="master-chat-consult-back-button"
          onBackPress={() => goBackOr('/party')}
        />
        {children}
      </View>
      {cover}
    </AppBackground>
  );
}

/**
 * The pressable fills the content and comes before the children, so it lies beneath them: a tap on
 * a control reaches the control, a tap in a gap closes the keyboard. flexGrow stretches this area
 * when the form is short.
 */
export const ConsultForm = ({ footer, children }: { footer: ReactNode; children: ReactNode }) => (
  <FormScreen
    bottomContent={footer}
    horizontalPadding={16}
    scrollBottomPadding={8}
    contentContainerStyle={styles.content}
    scrollViewProps={{ testID: 'master-chat-consult-scroll' }}
  >
    <Pressable
      accessible={false}
      focusable={false}
      activeOpacity={1}
      onPress={Keyboard.dismiss}
      style={StyleSheet.absoluteFill}
      testID="master-chat-consult-dismiss-area"
    />
    {children}
  </FormScreen>
);

export function MasterMissing() {
  const { t } = useTranslation('party');
  return <Empty title={t('detail.states.missing')} />;
}

/**
 * After a 404 another try would bring nothing, so no retry is offered; other errors get one.
 */
export function MasterFailed({ area, master }: PartProps) {
  const { t } = useTranslation('party');
  if (getErrorStatus(master.error) === 404) return <MasterMissing />;
  return (
    <LoadFailed
      analytics={`${area}.retry_load_master`}
      message={t('detail.states.error')}
      onRetry={master.refetch}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  covered: { display: 'none' },
  content: { flexGrow: 1, gap: 12, paddingTop: 8 },
});
