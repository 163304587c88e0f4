/*
 * Edits one server address through a text field, presets, and save and reset buttons. Reading,
 * storing and resetting are passed in, so the same form serves different addresses. A typed value
 * or a preset goes through `save`, which checks it before storing; `reset` skips the checks. After
 * success both hand the address now in force to `show`, which updates the field and the status
 * together.
 */
import { Redirect } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { canAccessApiBaseUrlDebug } from '@/services/api';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Text } from '@/ui/text/Text';
import { DebugActionButton } from './DebugActionButton';
import { DebugButtons, DebugCard, DebugLabel, DebugValue } from './DebugCard';

interface ServerAddressModuleProps {
  // What the status lines call the address, within a sentence.
  name: string;
  texts: {
    section: string;
    input: string;
    hint: string;
    status: string;
    invalid: string;
    save: string;
    reset: string;
  };
  placeholder: string;
  /**
   * A null address is treated as an empty one when pressed: nothing is stored and the status says
   * that it cannot be empty.
   */
  presets: readonly { label: string; address: string | null }[];
  /**
   * Called while the state is first set up, so it has to answer synchronously.
   */
  getAddress: () => string;
  // Both answer the address that is in force afterwards.
  saveAddress: (address: string) => Promise<string>;
  resetAddress: () => Promise<string>;
  // Stands before each action's analytics name, such as "website_".
  analyticsPrefix?: string;
  /**
   * `preset` is a prefix: "website-base-url-preset" and the label "UAT" give
   * "website-base-url-preset-uat". Without it the preset buttons get no test ID.
   */
  testIDs: { input: string; save?: string; reset?: string; preset?: string };
}

// Chooses one of the app's servers by hand. For developers, who read English.
export function ServerAddressModule({
  name,
  texts,
  placeholder,
  presets,
  getAddress,
  saveAddress,
  resetAddress,
  analyticsPrefix = '',
  testIDs,
}: ServerAddressModuleProps) {
  // Read at mount only. Later changes made elsewhere don't reach the field; `show` is what brings
  // it up to date after a save or reset.
  const [input, setInput] = useState(getAddress);
  const [status, setStatus] = useState(() => `Current ${name}: ${getAddress()}`);

  // Shows the address that was answered, which may differ from the one typed. With the event
  // "Saved API base URL" the status reads "Saved API base URL: " and then the address.
  function show(address: string, event: string) {
    setInput(address);
    setStatus(`${event}: ${address}`);
  }

  // Presets call this directly, so choosing one stores it at once without the save button. Input
  // that is blank after trimming or isn't a web address only changes the status; the field keeps
  // what was typed.
  const save = useAsyncSingleFlight(async (value: string, event = 'Saved') => {
    const address = value.trim();
    if (!address) setStatus(`${name.charAt(0).toUpperCase()}${name.slice(1)} cannot be empty.`);
    else if (!isWebAddress(address)) setStatus(texts.invalid);
    else show(await saveAddress(address), `${event} ${name}`);
  });
  const reset = useAsyncSingleFlight(async () =>
    show(await resetAddress(), `Reset ${name} to default config`),
  );
  // Either action locks the field and all the buttons, so a save and a reset can't be started over
  // each other from here.
  const isBusy = save.isRunning || reset.isRunning;
  // With the prefix "website_", the action "save_base_url" becomes
  // `profile.api_base_url_debug.website_save_base_url`.
  const analytics = (action: string) => `profile.api_base_url_debug.${analyticsPrefix}${action}`;

  // The time may run out over a page that stays open: the next keystroke ends it.
  if (!canAccessApiBaseUrlDebug()) return <Redirect href="/(tabs)" />;
  return (
    <>
      <Text accessibilityRole="header" style={styles.section}>
        {texts.section}
      </Text>
      <DebugCard>
        <DebugLabel text="Presets" />
        <DebugButtons>
          {presets.map(({ label, address }) => (
            <DebugActionButton
              key={label}
              analytics={analytics(`select_${label.toLowerCase()}_preset`)}
              disabled={isBusy}
              label={label}
              onPress={() => save.run(address ?? '', `Selected ${label}`).catch(() => {})}
              testID={testIDs.preset && `${testIDs.preset}-${label.toLowerCase()}`}
              variant="secondary"
            />
          ))}
        </DebugButtons>
        <DebugLabel text={texts.input} />
        <SingleLineTextInput
          accessibilityLabel={texts.input}
          autoCapitalize="none"
          autoCorrect={false}
          editable={!isBusy}
          keyboardType="url"
          onChangeText={setInput}
          placeholder={placeholder}
          style={styles.input}
          testID={testIDs.input}
          value={input}
        />
        <Text style={styles.hint}>{texts.hint}</Text>
      </DebugCard>
      <DebugCard>
        <DebugValue label={texts.status} value={status} />
        <DebugButtons>
          <DebugActionButton
            analytics={analytics('save_base_url')}
            disabled={isBusy}
            label={save.isRunning ? 'Saving...' : texts.save}
            onPress={() => save.run(input).catch(() => {})}
            testID={testIDs.save}
          />
          <DebugActionButton
            analytics={analytics('reset_base_url')}
            disabled={isBusy}
            label={reset.isRunning ? 'Resetting...' : texts.reset}
            onPress={() => reset.run().catch(() => {})}
            testID={testIDs.reset}
          />
        </DebugButtons>
      </DebugCard>
    </>
  );
}

/**
 * `new URL` throws on text it can't parse, which counts as invalid here. The protocol includes its
 * colon: "https:" passes, while "ftp:" doesn't.
 */
function isWebAddress(text: string): boolean {
  try {
    return /^https?:$/.test(new URL(text).protocol);
  } catch {
    return false;
  }
}

const styles = StyleSheet.create({
  section: {
    marginTop: 8,
    paddingHorizontal: 4,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 16,
    lineHeight: 24,
  },
  input: {
    minHeight: 46,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: PALETTE.white,
    fontSize: 14,
  },
  hint: { color: PALETTE.inkMuted, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
});
