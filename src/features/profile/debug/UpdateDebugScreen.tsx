/*
 * Shows facts about the running update, fetches the APNs token, and lets a developer check for,
 * download and apply an update. The facts come from `getUpdateFacts` and the update buttons from
 * `UPDATE_STEPS`, so a new fact or step needs no change here. The two action cards each keep their
 * own status and their own single flight, so one can run while the other does.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getErrorMessage } from '@/core/failure';
import { ensureApnsPushNotificationToken } from '@/features/push/public/permission';
import { appUpdates } from '@/platform/app-updates';
import { copyText } from '@/platform/clipboard';
import { SubPage } from '@/ui/page/SubPage';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { DebugActionButton } from './DebugActionButton';
import { DebugButtons, DebugCard, DebugValue } from './DebugCard';
import { getUpdateFacts } from './update-facts';
import { UPDATE_STEPS, type UpdateStep } from './update-steps';

// For developers, who read English: the script bundle that runs, and the next one.
export function UpdateDebugScreen() {
  // Taken once per mount: the list stays the same while the update buttons below are used.
  const [facts] = useState(() => getUpdateFacts());
  return (
    <SubPage title="App Update Debug" parent="/settings" headerTestID="app-update-debug-header">
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <DebugCard>
          {facts.map(([label, value]) => (
            <DebugValue key={label} label={label} value={value} />
          ))}
        </DebugCard>
        <TokenCard />
        <UpdateCard />
      </ScrollView>
    </SubPage>
  );
}

/**
 * Fetches the token and copies it in one press. The token and the status are separate, so the
 * token stays readable when copying fails.
 */
function TokenCard() {
  const [token, setToken] = useState('Not fetched');
  const [status, setStatus] = useState('Idle');

  const fetchToken = useAsyncSingleFlight(async () => {
    setStatus('Requesting APNs token...');
    try {
      // A missing token and one that is blank after trimming both end as "Unavailable", and
      // nothing is copied.
      const found = (await ensureApnsPushNotificationToken())?.trim();
      setToken(found || 'Unavailable');
      if (!found) {
        setStatus('APNs token unavailable. Allow notifications and try again on a physical iPhone.');
      } else {
        setStatus((await copyText(found)) ? 'APNs token copied.' : 'Unable to copy the APNs token.');
      }
    } catch (error) {
      // Failures end here as text, so the press handler can call `run` without a catch of its own.
      // A token from an earlier press stays on show.
      setStatus(getErrorMessage(error) || 'Unable to fetch the APNs token.');
    }
  });

  return (
    <DebugCard>
      <DebugValue label="APNs device token" value={token} />
      <DebugValue value={status} />
      <DebugButtons>
        <DebugActionButton
          analytics="profile.app_update_debug.copy_apns_token"
          disabled={fetchToken.isRunning}
          label={fetchToken.isRunning ? 'Requesting...' : 'Get & Copy'}
          onPress={() => fetchToken.run()}
        />
      </DebugButtons>
    </DebugCard>
  );
}

/**
 * One flight is shared by all the steps, so while one runs every button is disabled.
 */
function UpdateCard() {
  const [status, setStatus] = useState('Idle');
  // Tells which button shows its running text. Pressing "Check" turns only that label into
  // "Checking...", as the others don't match this step.
  const [latest, setLatest] = useState<UpdateStep | null>(null);

  // The begun text goes up before the work starts, then gives way to the step's answer or the
  // error's message. The step's own `failed` text fills in when that message is empty.
  const update = useAsyncSingleFlight(async (step: UpdateStep) => {
    setLatest(step);
    setStatus(step.begun);
    try {
      setStatus(await step.take(appUpdates));
    } catch (error) {
      setStatus(getErrorMessage(error) || step.failed);
    }
  });

  return (
    <DebugCard>
      <DebugValue label="Status" value={status} />
      <DebugButtons>
        {UPDATE_STEPS.map((step) => (
          <DebugActionButton
            key={step.label}
            analytics="profile.app_update_debug.select_update_action"
            disabled={update.isRunning}
            label={update.isRunning && latest === step ? step.running : step.label}
            onPress={() => update.run(step)}
            testID={`profile.app_update_debug.${step.label.toLowerCase()}`}
          />
        ))}
      </DebugButtons>
    </DebugCard>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 40 },
});
