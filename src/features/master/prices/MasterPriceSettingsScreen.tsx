/*
 * Lets a master change the prices for text chat and voice calls. The form opens once the master's
 * record is there and holds both prices as text, from which the changes to save and the income
 * estimate are derived on each render. Saving sends only the changes. Success leads back to the
 * parent page, unless the texts were edited in the meantime, and failure is told both in the form
 * and in a toast.
 */
import type { Master } from '@orlavo/shared-types/master';
import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInputInstance } from 'react-native';
import { getServerMessage } from '@/core/failure';
import { useTranslation } from '@/i18n';
import { toThisUser } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { FormScreen } from '@/ui/form/FormScreen';
import { Section } from '@/ui/form/Section';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr, useLeaveWhenDone } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { masterIcons } from '@/ui/pictures/images/master-icons';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { MasterPending } from '../earnings/MasterPending';
import { MastersOnly } from '../MastersOnly';
import { useCurrentMaster } from '../server/use-current-master';
import { IncomeEstimate } from './IncomeEstimate';
import { PriceCard } from './PriceCard';
import { changedPrices, type PriceName } from './price-rules';
import { useUpdateMasterPriceSettings } from './use-update-master-price-settings';

const PARENT = '/profile';

/**
 * The header is drawn in two places because the save button in it needs the form's state. While
 * the record is pending, the header stands alone with its way back.
 */
export function MasterPriceSettingsScreen() {
  const own = useCurrentMaster();
  return (
    <MastersOnly>
      <AppBackground>
        {own.master ? (
          <PriceForm master={own.master} />
        ) : (
          <>
            <Header />
            <MasterPending own={own} analytics="master.master_price_settings.retry" />
          </>
        )}
      </AppBackground>
    </MastersOnly>
  );
}

function Header({ children }: { children?: ReactNode }) {
  const { t } = useTranslation('master');
  return (
    <InsetPageHeader
      title={t('priceSettings.title')}
      accessibilityLabel={t('priceSettings.actions.back')}
      onBackPress={() => goBackOr(PARENT)}
      rightSlot={children}
      rightSlotWidth={76}
    />
  );
}

/**
 * Expects a loaded master. The record gives the starting texts and remains the measure for what
 * has changed.
 */
function PriceForm({ master }: { master: Master }) {
  const { t } = useTranslation('master');
  const leave = useLeaveWhenDone(PARENT);
  const update = useUpdateMasterPriceSettings();
  // Read on the first render only, so a later refresh of the record doesn't overwrite what is
  // being typed. A price of null starts as an empty field, not as 0.
  const [texts, setTexts] = useState({
    chatPrice: String(master.chatPrice ?? ''),
    callPrice: String(master.callPrice ?? ''),
  });
  // Gives the callback in `save` the texts of the latest render. The callback's own `texts` are
  // the ones that were sent.
  const latestTexts = useRef(texts);
  latestTexts.current = texts;
  const [failure, setFailure] = useState<string>();
  // Lets the "next" key of the chat price move on to the voice price.
  const voiceInput = useRef<TextInputInstance>(null);
  // Null while a save is running, which both fades the button and stops `save`, so the same
  // changes can't be sent twice.
  const changes = update.isPending ? null : changedPrices(texts, master);

  // Props that both cards share. `name` reaches the record, the texts and the test id, so the
  // three can't get mixed up between the cards.
  const fieldOf = (name: PriceName) => ({
    current: master[name],
    value: texts[name],
    testID: `master.master_price_settings.${name}`,
    onChangeText(text: string) {
      // Keeps digits only, as pasted text can hold anything: "1,200" becomes "1200". The update
      // builds on the held state, so the other price is kept.
      setTexts((held) => ({ ...held, [name]: text.replace(/\D/g, '') }));
      // An edit makes the last failure out of date, so the line goes away.
      setFailure(undefined);
    },
  });

  function save() {
    if (!changes) return;
    setFailure(undefined);
    update.mutateAsync(changes).then(
      // Whoever has gone on writing meanwhile isn't done.
      () => latestTexts.current === texts && leave(),
      toThisUser((error) => {
        // The server's own words come first; the general text stands in when there are none.
        const message = getServerMessage(error) || t('priceSettings.errors.saveFailed');
        setFailure(message);
        // The line stands below the cards, out of sight of the button, and of whoever has left.
        showErrorToast(message);
      }),
    );
  }

  return (
    <>
      <Header>
        <Pressable
          accessibilityRole="button"
          analytics="master.master_price_settings.save_prices"
          disabled={!changes}
          hitSlop={6}
          onPress={save}
          tapGroup="back"
          style={[styles.save, !changes && styles.faded]}
        >
          {update.isPending && <ActivityIndicator aria-hidden size="small" color={PALETTE.white} />}
          <Text variant="footnote" weight="semiBold" style={styles.saveLabel}>
            {t('priceSettings.actions.save')}
          </Text>
        </Pressable>
      </Header>
      <FormScreen
        horizontalPadding={16}
        scrollBottomPadding={48}
        contentContainerStyle={styles.content}
        scrollViewProps={{ bottomOffset: 16 }}
      >
        <PriceCard
          {...fieldOf('chatPrice')}
          service="textChat"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => voiceInput.current?.focus()}
        />
        <PriceCard
          {...fieldOf('callPrice')}
          service="voiceCall"
          ref={voiceInput}
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
        />
        <Section
          title={t('priceSettings.pricingStrategy.title')}
          link={<masterIcons.priceNotice width={20} color={PALETTE.brand} />}
        >
          <Text variant="footnote" weight="regular" style={styles.body}>
            {t('priceSettings.pricingStrategy.body')}
          </Text>
        </Section>
        <IncomeEstimate texts={texts} />
        {failure ? (
          <Text variant="footnote" weight="regular" role="alert" style={styles.failure}>
            {failure}
          </Text>
        ) : null}
      </FormScreen>
    </>
  );
}

/**
 * `faded` is laid over `save` while there is nothing to send, which includes the time a save is
 * running.
 */
const styles = StyleSheet.create({
  save: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: PALETTE.brand,
  },
  faded: { opacity: 0.4 },
  saveLabel: { color: PALETTE.white },
  content: { gap: 16, paddingTop: 6 },
  body: { color: PALETTE.inkMuted },
  failure: { color: PALETTE.danger, textAlign: 'center' },
});
