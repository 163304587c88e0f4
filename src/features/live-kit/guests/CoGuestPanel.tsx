/*
 * Shows the host those who ask for a seat, with a button to accept and one to reject. The rows
 * come straight from the room's co-guest state, and an answer goes out through the operations of
 * that same state. Nothing is removed here after an answer: a row disappears once the store's
 * `applicants` no longer holds that user. Failures end in a toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Empty } from '@/ui/states/Empty';
import { Text } from '@/ui/text/Text';
import { PanelButton } from '../panels/PanelButton';
import { PanelScroll } from '../panels/PanelScroll';
import { PersonRow } from '../panels/PersonRow';
import type { LiveUser } from '../session/live-user';
import { sayFailed } from '../toasts';
import { useCoGuestState } from './co-guest-state';

const REQUESTS = 'requests';

interface CoGuestPanelProps {
  visible: boolean;
  liveID: string;
  activeTab?: string;
  onClose: () => void;
}

/** Who asks the host for a seat. */
export function CoGuestPanel({ visible, liveID, activeTab = REQUESTS, onClose }: CoGuestPanelProps) {
  const { t } = useTranslation('liveKit');
  const { applicants } = useCoGuestState(liveID);
  // `activeTab` counts at the first render; a later change of the prop does not switch the tab.
  // With another value than `requests`, neither rows nor the empty note show until the tab is
  // pressed.
  const [tab, setTab] = useState(activeTab);
  const isChosen = tab === REQUESTS;
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        <Pressable
          accessibilityRole="tab"
          accessibilityState={{ selected: isChosen }}
          analytics="live_kit.guests.requests"
          onPress={() => setTab(REQUESTS)}
          style={styles.tab}
        >
          <Text variant="heading" style={isChosen ? styles.chosen : styles.resting}>
            {t('coGuest.requestList')}
          </Text>
        </Pressable>
      </View>
      <PanelScroll>
        {isChosen && applicants.length === 0 && <Empty compact title={t('coGuest.noRequests')} />}
        {isChosen &&
          applicants.map((applicant) => (
            <Applicant key={applicant.userID} liveID={liveID} applicant={applicant} />
          ))}
      </PanelScroll>
    </BottomSheet>
  );
}

/** Goes when the room no longer names them. */
function Applicant({ liveID, applicant }: { liveID: string; applicant: LiveUser }) {
  const { t } = useTranslation('liveKit');
  const { acceptApplication, rejectApplication } = useCoGuestState(liveID);
  const { userID, userName, avatarURL } = applicant;
  // The operation itself is the argument, so both buttons share one flight. While an acceptance is
  // running, `isRunning` disables the rejection as well, and one applicant cannot get two opposite
  // answers at once. Each row has its own flight, so other applicants can still be answered
  // meanwhile.
  const answer = useAsyncSingleFlight((send: typeof acceptApplication) =>
    send({ liveID, userID, onError: sayFailed }),
  );
  return (
    <PersonRow userID={userID} name={userName} avatarURL={avatarURL}>
      <PanelButton
        label={t('coGuest.reject')}
        analytics="live_kit.guests.reject"
        disabled={answer.isRunning}
        onPress={() => void answer.run(rejectApplication)}
      />
      <PanelButton
        label={t('coGuest.accept')}
        isMain
        analytics="live_kit.guests.accept"
        disabled={answer.isRunning}
        onPress={() => void answer.run(acceptApplication)}
      />
    </PersonRow>
  );
}

const styles = StyleSheet.create({
  tabs: { alignItems: 'center' },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  chosen: { color: DARK_SHEET.text },
  resting: { color: DARK_SHEET.soft },
});
