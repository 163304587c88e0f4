import { VOICE_ROOM_PASSWORD_LENGTH, type VoiceRoomAccessType } from '@orlavo/shared-types/voice-room';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET, LIGHT_SHEET, useSheetColors } from '@/ui/look/sheet-colors';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { close as closeGlyph } from '@/ui/pictures/glyphs/close';
import { closeCircle } from '@/ui/pictures/glyphs/close-circle';
import { globeOutline } from '@/ui/pictures/glyphs/globe-outline';
import { lockClosed } from '@/ui/pictures/glyphs/lock-closed';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { isRoomAccessValid, type RoomAccess, takePassword, withoutUnusedPassword } from './room-access';

interface RoomAccessSheetProps {
  visible: boolean;
  /** Read each time the sheet opens. */
  value: RoomAccess;
  /** Over a dark room. */
  onDark?: boolean;
  /** The sheet then asks to be closed. */
  onSave: (access: RoomAccess) => void;
  onClose: () => void;
}

const TYPES = [
  { type: 'public', icon: globeOutline },
  { type: 'private', icon: lockClosed },
] as const;

export function RoomAccessSheet({ visible, value, onDark, onSave, onClose }: RoomAccessSheetProps) {
  const { t } = useTranslation('party');
  const { bottom } = useSafeAreaInsets();
  const { text, soft, raised, edge } = onDark ? DARK_SHEET : LIGHT_SHEET;
  const [access, setAccess] = useState(value);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setAccess(value);
  }
  const { accessType, password } = access;
  const setPassword = (typed: string) => setAccess({ ...access, password: takePassword(password, typed) });

  function close() {
    Keyboard.dismiss();
    onClose();
  }

  function save() {
    onSave(withoutUnusedPassword(access));
    close();
  }

  return (
    <BottomSheet onDark={onDark} visible={visible} onClose={close} testID="room-access-modal">
      <View style={styles.header}>
        <Text
          accessibilityRole="header"
          variant="title3"
          weight="semiBold"
          style={[styles.title, { color: text }]}
        >
          {t('roomAccess.title')}
        </Text>
        <Pressable
          analytics="party.room_access.close"
          accessibilityLabel={t('roomAccess.close')}
          accessibilityRole="button"
          hitSlop={6}
          onPress={close}
          style={[styles.close, { backgroundColor: raised }]}
          testID="room-access-close"
        >
          <Glyph of={closeGlyph} size={20} color={soft} />
        </Pressable>
      </View>
      <SheetScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: Math.max(20, bottom) }]}
      >
        <View accessibilityRole="radiogroup" style={styles.cards}>
          {TYPES.map(({ type, icon }) => (
            <AccessCard
              key={type}
              type={type}
              icon={icon}
              isChecked={type === accessType}
              onPress={() => setAccess({ ...access, accessType: type })}
            />
          ))}
        </View>
        {accessType === 'private' && (
          <View style={styles.password}>
            <Text variant="subhead" weight="medium" style={{ color: text }}>
              {t('roomAccess.password')}
            </Text>
            <FieldFrame style={[styles.field, { borderColor: edge, backgroundColor: raised }]}>
              <SingleLineTextInput
                accessibilityLabel={t('roomAccess.password')}
                autoCapitalize="none"
                autoComplete="off"
                autoCorrect={false}
                importantForAutofill="no"
                keyboardType="number-pad"
                maxLength={VOICE_ROOM_PASSWORD_LENGTH}
                onChangeText={setPassword}
                placeholder={t('roomAccess.passwordPlaceholder')}
                placeholderTextColor={soft}
                returnKeyType="done"
                spellCheck={false}
                style={[styles.input, { color: text }]}
                testID="room-access-password"
                value={password ?? ''}
              />
              {password ? (
                <Pressable
                  analytics="party.room_access.clear_password"
                  accessibilityLabel={t('roomAccess.clear')}
                  accessibilityRole="button"
                  hitSlop={14}
                  onPress={() => setPassword('')}
                  testID="room-access-clear"
                >
                  <Glyph of={closeCircle} size={20} color={soft} />
                </Pressable>
              ) : null}
            </FieldFrame>
            <Text variant="footnote" weight="regular" style={{ color: soft }}>
              {t('roomAccess.help')}
            </Text>
          </View>
        )}
        <GradientActionButton
          analytics="party.room_access.save"
          disabled={!visible || !isRoomAccessValid(access)}
          label={t('roomAccess.save')}
          onPress={save}
          testID="room-access-save"
        />
      </SheetScrollView>
    </BottomSheet>
  );
}

interface AccessCardProps {
  type: VoiceRoomAccessType;
  icon: (typeof TYPES)[number]['icon'];
  isChecked: boolean;
  onPress: () => void;
}

function AccessCard({ type, icon, isChecked, onPress }: AccessCardProps) {
  const { t } = useTranslation('party');
  const colors = useSheetColors();
  const look = isChecked
    ? { borderColor: colors.accent, backgroundColor: colors.chosen }
    : { borderColor: colors.hairline, backgroundColor: colors.raised };
  return (
    <Pressable
      analytics={`party.room_access.select_${type}`}
      accessibilityRole="radio"
      accessibilityState={{ checked: isChecked }}
      onPress={onPress}
      style={[styles.card, look]}
      testID={`room-access-${type}`}
    >
      <Glyph of={icon} size={24} color={isChecked ? colors.accent : colors.soft} />
      <View style={styles.words}>
        <Text variant="subhead" weight="semiBold" style={{ color: colors.text }}>
          {t(`roomAccess.${type}Title`)}
        </Text>
        <Text variant="footnote" weight="regular" style={{ color: colors.soft }}>
          {t(`roomAccess.${type}Description`)}
        </Text>
      </View>
      <View style={[styles.ring, { borderColor: colors.edge }, isChecked && styles.tick]}>
        {isChecked && <Glyph of={checkmark} size={14} color={PALETTE.white} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingBottom: 12 },
  title: { flex: 1 },
  close: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
  content: { gap: 20, paddingHorizontal: 20 },
  cards: { gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1.5,
    borderRadius: 18,
  },
  words: { flex: 1, minWidth: 0 },
  ring: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 11,
  },
  tick: { borderColor: PALETTE.brand, backgroundColor: PALETTE.brand },
  password: { gap: 8 },
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 14,
  },
  input: { flex: 1, minWidth: 0 },
});
