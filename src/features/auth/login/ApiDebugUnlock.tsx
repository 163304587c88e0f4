/*
 * Asks for a passphrase in a small modal card and, when it is accepted, grants debug access and
 * tells the owner. The text and the error mark live here and vanish with the component, while the
 * owner decides when it is mounted and what follows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { grantApiBaseUrlDebugAccess, isApiBaseUrlDebugPassphrase } from '@/services/api';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { KeyboardInputOverlay } from '@/ui/form/KeyboardInputOverlay';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Text } from '@/ui/text/Text';

interface ApiDebugUnlockProps {
  /**
   * Prefix of the analytics names and the test id, so the same card can be told apart in two
   * places: "auth.login" gives "auth.login.api_debug_passphrase".
   */
  analyticsArea: 'auth.login' | 'profile.account_management';
  onClose: () => void;
  onUnlock: () => void;
}

// For developers, who read English: opens the page that chooses the server.
export function ApiDebugUnlock({ analyticsArea, onClose, onUnlock }: ApiDebugUnlockProps) {
  const [passphrase, setPassphrase] = useState('');
  // Set by a failed attempt and kept while the text is edited, so the message stays until the card
  // is gone.
  const [isWrong, setWrong] = useState(false);

  // Runs from the keyboard's submit key as well as from the Confirm button.
  const confirm = () => {
    if (!isApiBaseUrlDebugPassphrase(passphrase)) {
      setWrong(true);
      return;
    }
    // Access has to be granted before onUnlock, so that whatever the owner opens in response
    // already finds it.
    grantApiBaseUrlDebugAccess();
    onUnlock();
  };

  // Requests to close the layer or the overlay do nothing, so a stray tap can't throw away the
  // typed text. Cancel is the only way to onClose. The layer is permanently visible, and hiding it
  // means unmounting this component.
  return (
    <ModalLayer visible onRequestClose={() => {}}>
      <KeyboardInputOverlay backdropColor="rgba(0, 0, 0, 0.5)" closeDisabled onClose={() => {}}>
        <GlassModalSurface style={styles.card}>
          <Text style={styles.title}>API Debug</Text>
          <TextField
            autoCapitalize="none"
            autoCorrect={false}
            onChangeText={setPassphrase}
            onSubmitEditing={confirm}
            placeholder="Passphrase"
            placeholderTextColor={PALETTE.grey}
            secureTextEntry
            style={styles.input}
            testID={`${analyticsArea}.api_debug_passphrase`}
            value={passphrase}
          />
          {isWrong && <Text style={styles.error}>Incorrect passphrase.</Text>}
          <View style={styles.buttons}>
            <View style={styles.button}>
              <OrlavoButton analytics={`${analyticsArea}.cancel_api_debug_unlock`} onPress={onClose}>
                Cancel
              </OrlavoButton>
            </View>
            <View style={styles.button}>
              <OrlavoButton
                analytics={`${analyticsArea}.confirm_api_debug_unlock`}
                onPress={confirm}
                variant="primary"
              >
                Confirm
              </OrlavoButton>
            </View>
          </View>
        </GlassModalSurface>
      </KeyboardInputOverlay>
    </ModalLayer>
  );
}

/**
 * Both button wrappers have flex 1 and share the row equally, whatever the length of their words.
 */
const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 320, borderRadius: 20, padding: 24, gap: 14 },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 18, lineHeight: 26 },
  input: {
    height: 46,
    borderRadius: 14,
    paddingHorizontal: 14,
    backgroundColor: PALETTE.white,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
  },
  error: { color: '#F94343', fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
