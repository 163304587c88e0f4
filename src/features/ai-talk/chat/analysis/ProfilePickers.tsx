import { useFocusEffect } from 'expo-router';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { UserProfilePickerPanel } from '@/features/user-profile/public/pair-picker';
import { UserProfilesPanel } from '@/features/user-profile/public/profile-list';
import { subscribeBackKey } from '@/platform/back-key';
import { inertProps } from '@/platform/inert';
import { AppBackground } from '@/ui/look/AppBackground';
import { useEdgeBackGestureLock } from '@/ui/page/edge-back-gesture';
import type { AnalysisChoice } from './use-analysis-choice';
import type { AnalysisDraft } from './use-analysis-draft';

interface ProfilePickersProps {
  draft: Pick<AnalysisDraft, 'picker' | 'closePicker' | 'selectProfile' | 'selectPair'> & {
    choice: Pick<AnalysisChoice, 'profileIds'>;
  };
  children: ReactNode;
}

/** The conversation, and over it the page on which the user says whom it is about. */
export const ProfilePickers = ({ draft, children }: ProfilePickersProps) => (
  <>
    <View {...inertProps(draft.picker !== null)} style={styles.chat}>
      {children}
    </View>
    {draft.picker && <Picker draft={draft} />}
  </>
);

function Picker({ draft }: Pick<ProfilePickersProps, 'draft'>) {
  const { picker, choice, closePicker } = draft;
  return (
    <Page onBack={closePicker}>
      {picker === 'pair' ? (
        <PairPicker draft={draft} />
      ) : (
        <UserProfilesPanel
          onClose={closePicker}
          onSelect={({ id }) => draft.selectProfile(id)}
          selectedProfileId={choice.profileIds[0] ?? null}
          testID="chat-single-profile-picker"
        />
      )}
    </Page>
  );
}

function PairPicker({ draft }: Pick<ProfilePickersProps, 'draft'>) {
  const [ids, setIds] = useState(draft.choice.profileIds);
  return (
    <UserProfilePickerPanel
      mode="bazi-match"
      selectedIds={ids}
      setSelectedIds={setIds}
      onClose={draft.closePicker}
      onConfirm={(profiles) => draft.selectPair(profiles.map(({ id }) => id))}
      testID="chat-pair-profile-picker"
    />
  );
}

interface PageProps {
  onBack: () => void;
  children: ReactNode;
}

function Page({ onBack, children }: PageProps) {
  useEdgeBackGestureLock(true);
  // The message below keeps the focus.
  useEffect(() => Keyboard.dismiss(), []);
  // The back key leads to the conversation, and not out of it.
  const holdBackKey = useCallback(
    () =>
      subscribeBackKey(() => {
        onBack();
        return true;
      }),
    [onBack],
  );
  useFocusEffect(holdBackKey);
  return (
    <View style={StyleSheet.absoluteFill}>
      <AppBackground>{children}</AppBackground>
    </View>
  );
}

const styles = StyleSheet.create({ chat: { flex: 1 } });
