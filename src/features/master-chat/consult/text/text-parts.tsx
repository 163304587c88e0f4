/*
 * Draws the text consultation's part of the consult page: the question with its profile chip, the
 * payment details and notices, the start button and the profile picker. The components hold no
 * state of their own; they read the consult object made by useTextConsult and report presses and
 * typing back to it. That object's isBusy locks the inputs, and together with the master's state
 * it decides what the button says and whether it can be pressed.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import { UserProfilesPanel } from '@/features/user-profile/public/profile-list';
import { useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { Card } from '@/ui/form/Section';
import { TextArea } from '@/ui/form/TextArea';
import { PALETTE } from '@/ui/look/colors';
import { useEdgeBackGestureLock } from '@/ui/page/edge-back-gesture';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { personOutline } from '@/ui/pictures/glyphs/person-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { NOTICES, Notices, openServiceAgreement, PaymentRow, StartButton, Title } from '../common-parts';
import type { ConsultedMaster } from '../master/use-consulted-master';
import type { TextConsult } from './use-text-consult';

/**
 * The count given to the field is the string's length in UTF-16 units, so many emoji take two or
 * more of the 500.
 */
const QUESTION_MAX_LENGTH = 500;

/**
 * Field and chip lock together while a start runs and also while a sent question still awaits its
 * payment. The next press goes on with the message already sent, so edits made here would not
 * reach the master. Without a profile, or with an empty display name, the chip asks the user to
 * choose one.
 */
export function QuestionBody({ text }: { text: TextConsult }) {
  const { t } = useTranslation('party');
  return (
    <View testID="master-chat-consult-text-body">
      <TextArea
        accessibilityLabel={t('detail.textChat.placeholder')}
        placeholder={t('detail.textChat.placeholder')}
        testID="master-chat-consult-question-input"
        counterTestID="master-chat-consult-question-count"
        value={text.question}
        count={text.question.length}
        maxLength={QUESTION_MAX_LENGTH}
        editable={!text.isBusy}
        onChangeText={text.changeQuestion}
      />
      <Pressable
        accessibilityRole="button"
        analytics="master-chat.master_chat_consult.open_profile_picker"
        testID="master-chat-consult-profile-chip"
        disabled={text.isBusy}
        hitSlop={4}
        onPress={text.openPicker}
        style={[styles.chip, text.isBusy && styles.locked]}
      >
        <Glyph of={personOutline} size={16} color={PALETTE.brandDeep} />
        <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.chipLabel}>
          {getUserProfileDisplayName(text.profile) || t('detail.textChat.composer.selectProfile')}
        </Text>
        <Glyph of={chevronDown} size={14} color={PALETTE.brandDeep} />
      </Pressable>
    </View>
  );
}

/**
 * validation is a translation key, or null when nothing is missing. The balance may still be
 * undefined and is passed to formatCoins as it is.
 */
export function TextDetails({ validation, balance }: Pick<TextConsult, 'validation'> & { balance?: number }) {
  const { t } = useTranslation('party');
  return (
    <>
      {validation && (
        <Text variant="footnote" weight="medium" role="alert" style={styles.validation}>
          {t(validation)}
        </Text>
      )}
      <Card>
        <Title>{t('detail.textChat.consult.paymentMethod')}</Title>
        <PaymentRow
          name={t('detail.textChat.consult.orlavocoin')}
          balance={`${t('detail.textChat.consult.balance')}: ${formatCoins(balance)}`}
        />
      </Card>
      <Notices
        title={t('detail.textChat.consult.noticeTitle')}
        notices={NOTICES.map((key) => t(`detail.textChat.consult.${key}`))}
      >
        <Pressable
          accessibilityRole="link"
          analytics="master-chat.master_chat_consult.open_related_rules"
          testID="master-chat-consult-related-rules-link"
          hitSlop={12}
          onPress={openServiceAgreement}
          style={styles.link}
        >
          <Text variant="footnote" weight="semiBold" style={styles.linkLabel}>
            {t('detail.textChat.consult.relatedRules')}
          </Text>
        </Pressable>
      </Notices>
    </>
  );
}

/**
 * A master who stops taking texts does not strand a question already sent: with a start pending,
 * isRefused is false and canStart stays true, so the user can finish it. Before the master has
 * loaded, isRefused is false too.
 */
export function TextStartButton({ master, text }: { master: ConsultedMaster; text: TextConsult }) {
  const { t } = useTranslation('party');
  // Busy but not starting means that a pending start was left by a failed press, hence "retry".
  const whenIdle = text.isBusy ? 'retry' : 'consult.consultNow';
  return (
    <StartButton
      analytics="master-chat.master_chat_consult.start_consult"
      price={{ coins: master.textPrice }}
      label={t(`detail.textChat.${text.isStarting ? 'sending' : whenIdle}`)}
      disabled={!text.canStart}
      block={master.block}
      isRefused={master.loaded !== null && !master.takesText && !text.isBusy}
      onPress={text.start}
    />
  );
}

/**
 * Choosing a profile closes the picker through chooseProfile, which also clears the validation;
 * onClose leaves the earlier choice as it was.
 */
export function ProfilePicker({ text: { profile, chooseProfile, closePicker } }: { text: TextConsult }) {
  useEdgeBackGestureLock(true);
  // An iPhone leaves it up for the hidden question.
  useEffect(() => Keyboard.dismiss(), []);
  // The back key leads to the question, and not away from it.
  useFocusEffect(
    useCallback(
      () =>
        subscribeBackKey(() => {
          // The consult hook makes a new closePicker on each render, so this handler is subscribed
          // anew each time. It is held only while the page has focus, and so does not catch the
          // back key for a page opened on top.
          closePicker();
          return true;
        }),
      [closePicker],
    ),
  );
  // Null marks no row as selected, for a user who has no matching profile yet.
  return (
    <UserProfilesPanel
      selectedProfileId={profile?.id ?? null}
      testID="master-chat-consult-single-profile-picker"
      onSelect={({ id }) => chooseProfile(id)}
      onClose={closePicker}
    />
  );
}

/**
 * The negative margin pulls the chip up into the counter's row, and the 75% limit leaves the
 * counter a quarter of the width. A radius of 18 is half the minimum height of 36, which rounds
 * the ends fully; a long name shrinks and is cut to one line.
 */
const styles = StyleSheet.create({
  // Beside the field's counter.
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '75%',
    minHeight: 36,
    marginTop: -10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: PALETTE.brandTint,
  },
  locked: { opacity: 0.55 },
  chipLabel: { flexShrink: 1, color: PALETTE.brandDeep },
  validation: { paddingHorizontal: 16, color: PALETTE.danger },
  link: { alignSelf: 'flex-start' },
  linkLabel: { color: PALETTE.brand },
});
