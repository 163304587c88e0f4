/*
 * Shows the regular and the master identity to whoever isn't an approved master, with the master
 * card disabled. An approved master doesn't stay here: the master view is stored as the preference
 * and the screen redirects to the profile tab. Pressing the regular card stores 'user' and goes
 * back.
 */
import { Redirect } from 'expo-router';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useMe } from '@/services/me';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { SubPage } from '@/ui/page/SubPage';
import { ipImages } from '@/ui/pictures/images/ip-images';
import { Text } from '@/ui/text/Text';
import { ListCard } from '../parts/ListCard';
import { IdentityCard } from './IdentityCard';
import { useMeIdentityStore } from './me-identity.store';

const PARENT = '/(tabs)/profile';

export function SwitchIdentityScreen() {
  const { t } = useTranslation('profile');
  // False as long as the user's data hasn't arrived, so the cards can show first and give way to
  // the redirect later.
  const isMaster = useMe().data?.masterStatus === 'approved';
  const prefer = useMeIdentityStore((state) => state.setPreferredMeViewForMaster);

  // The store is written in an effect, since changing it during render would update other
  // components midway. The hook stands before the early return, so that it is called on each
  // render, and it still runs when the redirect is what was rendered.
  useEffect(() => {
    if (isMaster) prefer('master');
  }, [isMaster, prefer]);
  if (isMaster) return <Redirect href={PARENT} />;

  // With returnObjects the translation can be a whole list. It is typed unknown and checked with
  // Array.isArray below, so anything else shows no items. The texts double as React keys and must
  // differ from each other.
  const reminders: unknown = t('me.switchIdentityScreen.reminder.items', { returnObjects: true });
  return (
    <SubPage
      title={t('me.service.rows.switchIdentity')}
      parent={PARENT}
      backLabel={t('editMyInfo.actions.back')}
    >
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <IdentityCard
          label={t('me.identity.regularUser')}
          description={t('me.switchIdentityScreen.options.user.subtitle')}
          image={ipImages.regularUser}
          isSelected
          onPress={() => {
            prefer('user');
            goBackOr(PARENT);
          }}
        />
        <IdentityCard
          label={t('me.identity.master')}
          description={t('me.switchIdentityScreen.options.master.subtitle')}
          image={ipImages.master}
          isSelected={false}
          disabled
        />
        <ListCard>
          <View style={styles.reminder}>
            <Text style={styles.title}>{t('me.switchIdentityScreen.reminder.title')}</Text>
            {Array.isArray(reminders) &&
              reminders.map((text) => (
                <Text key={text} style={styles.item}>
                  {`• ${text}`}
                </Text>
              ))}
          </View>
        </ListCard>
      </ScrollView>
    </SubPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 40 },
  reminder: { gap: 8, padding: 16 },
  title: { color: PALETTE.ink, fontSize: 15, lineHeight: 22, fontWeight: '600' },
  item: { color: PALETTE.inkMuted, fontSize: 14, lineHeight: 21 },
});
