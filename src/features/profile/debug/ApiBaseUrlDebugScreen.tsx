/*
 * Puts two address forms on one debug page, one for the API server and one for the report website.
 * This screen supplies the texts, presets and the read, save and reset functions of the API form,
 * while the form itself keeps the input and status.
 */
import { Redirect } from 'expo-router';
import { ScrollView, StyleSheet } from 'react-native';
import { buildSettings } from '@/core/build-settings';
import { canAccessApiBaseUrlDebug, getApiBaseUrl } from '@/services/api';
import { SubPage } from '@/ui/page/SubPage';
import { resetApiServer, saveApiServer } from './api-server';
import { ServerAddressModule } from './ServerAddressModule';
import { WebsiteBaseUrlDebugModule } from './WebsiteBaseUrlDebugModule';

/**
 * Labels also serve as React keys and, in lower case, as part of the analytics name, so they must
 * differ: "UAT" gives `select_uat_preset`.
 */
const PRESETS = [
  { label: 'UAT', address: buildSettings.uatApiBaseUrl },
  { label: 'Production', address: buildSettings.productionApiBaseUrl },
];

// Open for a few minutes after the hidden unlock, also to those who aren't signed in.
export function ApiBaseUrlDebugScreen() {
  if (!canAccessApiBaseUrlDebug()) return <Redirect href="/(tabs)" />;
  // With "handled", a button can take a tap while the keyboard is open; otherwise the first tap
  // would only close the keyboard.
  return (
    <SubPage title="API / Website URL Debug" parent="/(tabs)">
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <ServerAddressModule
          name="API base URL"
          texts={{
            section: 'API base URL',
            input: 'Current API base URL',
            hint: 'This override is stored locally for the dev client and takes effect immediately for new API requests.',
            status: 'Status',
            invalid: 'Please enter a valid http(s) URL.',
            save: 'Save',
            reset: 'Reset',
          }}
          placeholder="https://api.example.com"
          presets={PRESETS}
          getAddress={getApiBaseUrl}
          saveAddress={saveApiServer}
          resetAddress={resetApiServer}
          testIDs={{ input: 'api-base-url-input' }}
        />
        <WebsiteBaseUrlDebugModule />
      </ScrollView>
    </SubPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 40 },
});
