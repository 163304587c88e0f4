/*
 * Lets the host choose between a public and a private live, and tells the owner the choice as
 * translated text. The caller's text is turned into a language-free choice, from which the shown
 * text is made again. An effect then tells that text whenever it or the choice changes, which
 * keeps the caller's copy current after a change of language.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appI18n, useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { ActionSheet } from '../dialogs/ActionSheet';

/**
 * The sheet's items are made in this order, so an index from it can be looked up here.
 */
const CHOICES = ['public', 'private'] as const;

/** Callers keep the choice as the text that was shown, perhaps in the language before this one. */
const isPrivateText = (text: string) =>
  Object.keys(appI18n.store.data).some((lng) => appI18n.t('liveKit:beforeLive.private', { lng }) === text);

interface VisibilityRowProps {
  /** The caller's choice, if any. */
  liveMode: string;
  disabled: boolean;
  onChooseMode: (text: string) => void;
}

/** Whether everybody can find the live. */
export function VisibilityRow({ liveMode, disabled, onChooseMode }: VisibilityRowProps) {
  const { t } = useTranslation('liveKit');
  // Null until the caller or the host has chosen. The row then reads as public, but nobody is
  // told.
  const [chosen, setChosen] = useState<(typeof CHOICES)[number] | null>(null);
  const [lastMode, setLastMode] = useState('');
  const [isOpen, setOpen] = useState(false);
  // Adopted while rendering, so the old choice is not painted first. Remembering the last text
  // stops this from looping and lets the host's own choice stand until the caller's changes. An
  // emptied text keeps the choice, and an unknown one counts as public.
  if (liveMode !== lastMode) {
    setLastMode(liveMode);
    if (liveMode) setChosen(isPrivateText(liveMode) ? 'private' : 'public');
  }
  const text = t(`beforeLive.${chosen ?? 'public'}`);

  // In a new language, the caller would no longer know the old text.
  const tellChoice = useEffectEvent(() => chosen && onChooseMode(text));
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each text
  useEffect(() => void tellChoice(), [text, chosen]);

  function choose(index: number) {
    // The sheet may still be open when the row becomes disabled.
    if (disabled) return;
    setChosen(CHOICES[index] ?? 'public');
    setOpen(false);
  }

  return (
    <>
      <Pressable
        accessibilityRole="button"
        analytics="live_kit.before_live.open_visibility"
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={styles.row}
      >
        <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.text}>
          {`${t('beforeLive.visibility')}：${text}`}
        </Text>
        <Glyph of={chevronForward} size={16} color={ROOM_COLORS.soft} />
      </Pressable>
      <ActionSheet
        visible={isOpen}
        itemList={CHOICES.map((choice) => t(`beforeLive.${choice}`))}
        showCancel={false}
        onSelect={choose}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, color: PALETTE.white },
});
