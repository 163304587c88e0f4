/*
 * Connects the master center's data to its presentational sections: income, availability, services
 * and utilities. Each component takes the slice of the page's data it needs, adds translated texts
 * and icons, and turns presses into route pushes through useOpen. Availability is the one that
 * writes to the server; the chosen income tab is local state.
 */
import type { Master } from '@orlavo/shared-types/master';
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { isMainlandChinaRegion } from '@/core/device-region';
import { getServerMessage } from '@/core/failure';
import { useVoiceBillingUnit } from '@/features/master/public/formats';
import { useUpdateMasterServiceSettings } from '@/features/master/public/queries';
import { useMasterChatUnreadCount } from '@/features/master-chat/public/unread-count';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { useActiveProfileLocale } from '@/store/active-profile-locale';
import { toThisUser } from '@/store/auth.store';
import { PALETTE } from '@/ui/look/colors';
import { ipImages } from '@/ui/pictures/images/ip-images';
import { masterIcons } from '@/ui/pictures/images/master-icons';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { createCommunityItem, createProfileAccountUtilityItems } from '../parts/account-utility-items';
import { UNKNOWN_NUMBER } from '../parts/number-formats';
import { getLanguageLabel } from '../settings/language-options';
import { MasterCenterAvailabilitySection } from './MasterCenterAvailabilitySection';
import { MasterCenterServicesSection } from './MasterCenterServicesSection';
import { MasterCenterUtilitySection } from './MasterCenterUtilitySection';
import { MasterCenterWalletSection, type MasterIncomeTab } from './MasterCenterWalletSection';
import type { MasterCenterData } from './use-master-center-data';

export const TEXT_ORDERS: Href = '/master-orders?mode=textOrders';
export const VOICE_ORDERS: Href = '/master-orders?mode=voiceOrders';

/**
 * Keyed by the income tabs, so the selected tab picks both routes as well as the amounts. `as
 * const` keeps the paths as literals, which the typed router's Href needs.
 */
const INCOME_PAGES = {
  consultation: { withdraw: '/master-withdraw', details: '/master-income-details' },
  live: { withdraw: '/user-withdraw', details: '/user-earnings' },
} as const;

/**
 * The push is handed to the single-flight guard as a callback, so the guard decides whether it
 * runs. Navigation in these sections should go through here and not call the router directly.
 */
export function useOpen() {
  const guard = useNavigationSingleFlight();
  return (href: Href) => guard(() => router.push(href));
}

/**
 * Undefined is kept apart because Number(undefined) is NaN, which would no longer read as "not
 * known yet". A text such as '12.00' becomes 12, and the wallet card then shows it without
 * decimals.
 */
const readAmount = (amount?: number | string) => (amount === undefined ? undefined : Number(amount));

export function Income({ income }: Pick<MasterCenterData, 'income'>) {
  const { t } = useTranslation('master');
  const { t: profileText } = useTranslation('profile');
  const open = useOpen();
  // Lives as long as this component is mounted, so a fresh mount starts on consultation again. It
  // selects the amounts, the title and the target pages together.
  const [tab, setTab] = useState<MasterIncomeTab>('consultation');
  return (
    <MasterCenterWalletSection
      activeTab={tab}
      onTabChange={setTab}
      consultationTabLabel={t('masterCenter.income.consultationTab')}
      liveTabLabel={t('masterCenter.income.liveTab')}
      mascotSource={ipImages.master}
      balanceLabel={
        tab === 'live' ? profileText('userEarnings.screen.title') : t('masterCenter.income.title')
      }
      totalAmount={readAmount(income[tab].total)}
      todayAmount={readAmount(income[tab].today)}
      todayLabel={t('masterCenter.income.today')}
      primaryActionLabel={t('masterCenter.wallet.withdraw')}
      secondaryActionLabel={t('masterCenter.wallet.viewDetails')}
      onPrimaryPress={() => open(INCOME_PAGES[tab].withdraw)}
      onSecondaryPress={() => open(INCOME_PAGES[tab].details)}
    />
  );
}

export function Availability({ master, isMasterKnown }: Pick<MasterCenterData, 'master' | 'isMasterKnown'>) {
  const { t } = useTranslation('master');
  const { t: authText } = useTranslation('auth');
  const update = useUpdateMasterServiceSettings();
  // A master that isn't there reads as offline; whether that may be said aloud is decided by
  // isMasterKnown below.
  const isOnline = master?.isAvailable ?? false;

  // The server's own message goes first. `||` also lets the translated text step in when that
  // message is empty.
  const onError = (error: unknown) =>
    showDialog({
      title: t('masterCenter.errors.updateTitle'),
      message: getServerMessage(error) || t('masterCenter.errors.updateBody'),
      buttons: [{ text: authText('sessionAlert.ok') }],
    });

  // The switch shows the master's stored value and not the one just pressed, so it moves once the
  // master data changes. If loading ended without an error and there is no master, the label says
  // offline but the switch stays disabled; while loading or after a failure with no master, the
  // label is the placeholder.
  return (
    <MasterCenterAvailabilitySection
      checked={isOnline}
      disabled={!master || update.isPending}
      label={isMasterKnown ? t(`masterCenter.status.${isOnline ? 'online' : 'offline'}`) : UNKNOWN_NUMBER}
      onPress={(isAvailable) => {
        // A press during a running update is dropped, so two opposite values are never sent at
        // once from here. mutateAsync rejects on failure, and without the catch that would be an
        // unhandled rejection.
        if (!update.isPending) update.mutateAsync({ isAvailable }).catch(toThisUser(onError));
      }}
    />
  );
}

/**
 * Both cards are drawn and can be opened even without a master; only their prices are then
 * undefined. The unread count belongs to the text chat card alone.
 */
export function Services({ master }: { master: Master | null }) {
  const { t } = useTranslation('master');
  const { t: partyText } = useTranslation('party');
  const open = useOpen();
  const voiceUnit = useVoiceBillingUnit();
  const { unreadCount } = useMasterChatUnreadCount();
  return (
    <MasterCenterServicesSection
      title={t('masterCenter.sections.serviceManagement')}
      priceSettingsLabel={t('masterCenter.links.priceSettings')}
      cards={[
        {
          id: 'textChat',
          icon: masterIcons.textChat,
          iconColors: [PALETTE.brandLight, PALETTE.brand],
          label: t('masterCenter.management.textChat'),
          price: master?.chatPrice,
          unit: partyText('detail.methods.perTime'),
          unreadCount,
          href: TEXT_ORDERS,
        },
        {
          id: 'voiceCall',
          icon: masterIcons.voiceCall,
          iconColors: [PALETTE.pink, PALETTE.rose],
          label: t('masterCenter.management.voiceCall'),
          price: master?.callPrice,
          unit: voiceUnit,
          href: VOICE_ORDERS,
        },
      ]}
      onPriceSettingsPress={() => open('/master-price-settings')}
      onCardPress={({ href }) => open(href)}
    />
  );
}

/**
 * The account entries get `open` and navigate by themselves, while the two plain items go through
 * onItemPress. There, each key other than 'language' leads to the settings, so a new item needs
 * its own branch. The community entry is left out in the mainland China region.
 */
export function Utilities() {
  const { t } = useTranslation('master');
  const { t: profileText } = useTranslation('profile');
  const open = useOpen();
  const language = getLanguageLabel(useActiveProfileLocale());
  const labels = {
    scan: profileText('me.service.rows.scan'),
    inviteCode: profileText('me.service.rows.inviteCode'),
    history: profileText('me.service.rows.history'),
    liveRoomManagement: profileText('me.service.rows.liveRoomManagement'),
  };
  return (
    <MasterCenterUtilitySection
      accountItems={[
        ...createProfileAccountUtilityItems({ labels, onNavigate: open }),
        ...(isMainlandChinaRegion()
          ? []
          : [createCommunityItem(profileText('me.service.rows.community'), open)]),
      ]}
      items={[
        {
          key: 'language',
          icon: profileIcons.language,
          label: t('masterCenter.services.language'),
          value: language,
        },
        { key: 'settings', icon: profileIcons.settings, label: t('masterCenter.services.settings') },
      ]}
      onItemPress={({ key }) => open(key === 'language' ? '/language' : '/settings')}
    />
  );
}
