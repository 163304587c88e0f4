/*
 * Shows the bottom sheet in which a host sets up a party room: first a choice of room type, unless
 * the user has chosen to skip it, then a form with cover, name, category and access. The sheet
 * wraps the room creation it is given, so that it stays locked while a start is running and closes
 * itself once a room exists. The media mode is held above both steps and carries over from the
 * chooser to the form. What is entered lives in the draft hook, which checks it and calls back
 * through the wrapper.
 */
import { VOICE_ROOM_TITLE_MAX_LENGTH, type VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoomAccessRow, RoomAccessSheet } from '@/features/rooms/public/access-fields';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowBack } from '@/ui/pictures/glyphs/arrow-back';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { isRoomTypeChooserSkipped, skipRoomTypeChooser } from './create-preferences';
import { PartyRoomTypeChooser } from './PartyRoomTypeChooser';
import { RoomCategoryField } from './RoomCategoryField';
import { RoomCoverField } from './RoomCoverField';
import { type CreateRoom, useRoomDraft } from './use-room-draft';

interface PartyCreateSheetProps {
  visible: boolean;
  onClose: () => void;
  onCreateRoom: CreateRoom;
}

export function PartyCreateSheet({ visible, onClose, onCreateRoom }: PartyCreateSheetProps) {
  // This flag sits above the keyed content, so a new opening does not reset it. The form's own
  // isStarting comes from the draft hook and drives the buttons.
  const [isStarting, setStarting] = useState(false);
  // Each opening begins anew, and nothing else does.
  const [{ wasVisible, opening }, setOpening] = useState({ wasVisible: false, opening: 0 });
  // State is set during render, so React renders again at once with the new key before the
  // children show; the test keeps this from looping. The first opening moves the count from 0 to
  // 1, closing leaves it at 1 so that the key holds while the sheet goes away, and the next
  // opening makes it 2, which remounts the content with fresh state.
  if (visible !== wasVisible) setOpening({ wasVisible: visible, opening: opening + (visible ? 1 : 0) });

  // The draft hook awaits this answer: true makes it refuse further starts, false lets the host
  // try again with the same entries.
  async function create(room: Parameters<CreateRoom>[0]) {
    setStarting(true);
    // The lock is released on success and on failure alike. A rejection skips the close below and
    // travels on to the draft hook, which turns it into false.
    const isCreated = await onCreateRoom(room).finally(() => setStarting(false));
    if (isCreated) onClose();
    return isCreated;
  }

  return (
    <BottomSheet visible={visible} onClose={onClose} isLocked={isStarting} testID="party-create-sheet">
      <RoomCreation key={opening} onClose={onClose} onCreateRoom={create} />
    </BottomSheet>
  );
}

/**
 * Holds the two steps of one opening. The form replaces the chooser and there is no step back; it
 * takes a new opening, with its new key, to ask for the type again.
 */
function RoomCreation({ onClose, onCreateRoom }: Omit<PartyCreateSheetProps, 'visible'>) {
  const { bottom } = useSafeAreaInsets();
  const [mediaMode, setMediaMode] = useState<VoiceRoomMediaMode>('video');
  // Read once per mount through the initialiser, so storing the skip on Continue does not disturb
  // the opening under way. When the chooser is skipped, the form starts with 'video'.
  const [isChoosing, setChoosing] = useState(() => !isRoomTypeChooserSkipped());
  const [dontShowAgain, setDontShowAgain] = useState(false);

  if (!isChoosing) return <CreateRoomForm {...{ mediaMode, setMediaMode, onClose, onCreateRoom }} />;
  // The bottom padding is the safe area inset, but at least 16: an inset of 34 gives 34, and 0
  // gives 16.
  return (
    <SheetScrollView contentContainerStyle={{ paddingBottom: Math.max(16, bottom) }}>
      <PartyRoomTypeChooser
        mediaMode={mediaMode}
        onMediaModeChange={setMediaMode}
        dontShowAgain={dontShowAgain}
        onDontShowAgainChange={setDontShowAgain}
        onCancel={onClose}
        onContinue={() => {
          // A tick alone stores nothing. It is kept on Continue, so a host who ticks and then
          // cancels is asked again next time.
          if (dontShowAgain) skipRoomTypeChooser();
          setChoosing(false);
        }}
      />
    </SheetScrollView>
  );
}

/**
 * The order is the order of the tabs. The mode is what the room is created with, while name only
 * ends up in the test ID.
 */
const MODES = [
  { mode: 'video', name: 'live', label: 'createSheet.modeLive' },
  { mode: 'voice', name: 'chat', label: 'createSheet.modeChat' },
] as const;

interface CreateRoomFormProps extends Omit<PartyCreateSheetProps, 'visible'> {
  mediaMode: VoiceRoomMediaMode;
  setMediaMode: (mode: VoiceRoomMediaMode) => void;
}

function CreateRoomForm({ mediaMode, setMediaMode, onClose, onCreateRoom }: CreateRoomFormProps) {
  const { t } = useTranslation('party');
  const { bottom } = useSafeAreaInsets();
  // Switching tabs changes only the mediaMode argument, so name, cover, category and access
  // survive it.
  const draft = useRoomDraft(mediaMode, onCreateRoom);
  const [isAccessOpen, setAccessOpen] = useState(false);
  const { isStarting, access } = draft;

  return (
    <>
      <View style={styles.header}>
        <Pressable
          analytics="party.party_create_sheet.close"
          accessibilityLabel={t('createSheet.a11y.close')}
          accessibilityRole="button"
          disabled={isStarting}
          hitSlop={6}
          onPress={onClose}
          style={styles.back}
          testID="party-create-sheet-close-button"
        >
          <Glyph of={arrowBack} size={20} color={PALETTE.slate} />
        </Pressable>
        <Text
          accessibilityRole="header"
          variant="heading"
          weight="semiBold"
          numberOfLines={1}
          style={styles.title}
          testID="party-create-sheet-title"
        >
          {t('createSheet.title')}
        </Text>
        <View style={styles.back} />
      </View>
      <SheetScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        testID="party-create-sheet-host"
      >
        <View accessibilityRole="tablist" style={styles.modes} testID="party-create-sheet-mode-tabs">
          {MODES.map(({ mode, name, label }) => {
            const isChosen = mode === mediaMode;
            return (
              <Pressable
                key={mode}
                analytics={{ name: 'party.party_create_sheet.select_mode', params: { mode } }}
                accessibilityRole="tab"
                accessibilityState={{ selected: isChosen }}
                onPress={() => setMediaMode(mode)}
                style={[styles.mode, isChosen && styles.chosenMode]}
                testID={`party-create-sheet-mode-${name}`}
              >
                <Text
                  variant="subhead"
                  weight="semiBold"
                  style={isChosen ? styles.chosenModeLabel : styles.modeLabel}
                >
                  {t(label)}
                </Text>
              </Pressable>
            );
          })}
        </View>
        <Section title={t('createSheet.coverTitle')}>
          <RoomCoverField cover={draft.cover} />
        </Section>
        <Section title={t('createSheet.nameTitle')}>
          <FieldFrame style={styles.name}>
            <SingleLineTextInput
              accessibilityLabel={t('createSheet.nameTitle')}
              maxLength={VOICE_ROOM_TITLE_MAX_LENGTH}
              onChangeText={draft.setTitle}
              placeholder={t('createSheet.namePlaceholder')}
              returnKeyType="done"
              testID="party-create-sheet-name-input"
              value={draft.title}
            />
          </FieldFrame>
        </Section>
        <Section title={t('createSheet.categoryTitle')}>
          <RoomCategoryField value={draft.category} onChange={draft.setCategory} />
        </Section>
        <RoomAccessRow
          value={access}
          disabled={isStarting}
          onPress={() => {
            // Taps are handled inside the scroll view without closing the keyboard, so it is put
            // away by hand before the access sheet comes up.
            Keyboard.dismiss();
            setAccessOpen(true);
          }}
        />
      </SheetScrollView>
      <View style={[styles.footer, { paddingBottom: Math.max(16, bottom) }]}>
        <GradientActionButton
          analytics="party.party_create_sheet.start_room"
          colors={draft.isReady || isStarting ? READY : UNREADY}
          loading={isStarting}
          onPress={draft.start}
          tapGroup="party-create"
          label={t('createSheet.startButton')}
          labelStyle={draft.isReady ? null : styles.unready}
          accessibilityLabel={t(isStarting ? 'createSheet.startingButton' : 'createSheet.startButton')}
          testID="party-create-sheet-start-button"
        />
      </View>
      <RoomAccessSheet
        visible={isAccessOpen}
        value={access}
        onSave={draft.setAccess}
        onClose={() => setAccessOpen(false)}
      />
    </>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text variant="subhead" weight="semiBold" style={styles.sectionTitle}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * These colours also stay on while a start is running.
 */
const READY = [PALETTE.brand, PALETTE.brandVivid];
// It can be pressed all the same, and then says what is missing.
const UNREADY = ['#D8D8D8', '#C7C7C7'];

/**
 * The back style is used twice: for the close button and for an empty view of the same 36 points
 * on the other side, which keeps the title in the middle of the header.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingBottom: 12 },
  back: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  title: { flex: 1, minWidth: 0, color: PALETTE.ink, textAlign: 'center' },
  content: { gap: 20, paddingHorizontal: 20, paddingBottom: 16 },
  modes: {
    flexDirection: 'row',
    padding: 4,
    borderRadius: 22,
    backgroundColor: 'rgba(141, 53, 255, 0.1)',
  },
  mode: { flex: 1, minHeight: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  chosenMode: { backgroundColor: PALETTE.brand },
  modeLabel: { color: PALETTE.inkMuted },
  chosenModeLabel: { color: PALETTE.white },
  section: { gap: 10 },
  sectionTitle: { color: PALETTE.ink },
  name: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: PALETTE.white,
  },
  footer: { paddingHorizontal: 20, paddingTop: 8 },
  unready: { color: PALETTE.inkSoft },
});
