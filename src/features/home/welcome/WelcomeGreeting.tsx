/*
 * Greets the user by the name on the default profile, or without a name if there is none, and asks
 * the opening question below.
 */
import { StyleSheet, View } from 'react-native';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { FONT_FAMILY } from '@/ui/fonts';
import { Text } from '@/ui/Text';

export function WelcomeGreeting() {
  const { t } = useTranslation('home');
  // Gives undefined while no profile is marked as default. Otherwise it hands back the stored
  // object itself, not a copy, so an unrelated change of the store gives the same result.
  const own = useUserProfileStore(({ profiles }) =>
    profiles.find(({ defaultUserProfile }) => defaultUserProfile),
  );
  const name = getUserProfileDisplayName(own);
  return (
    <View style={styles.greeting}>
      <Text role="heading" style={styles.hello}>
        {name ? t('welcome.greeting', { name }) : t('welcome.greetingWithoutName')}
      </Text>
      <Text style={styles.question}>{t('welcome.question')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: { gap: 4, paddingHorizontal: 4, paddingBottom: 4 },
  hello: { color: '#212121', fontFamily: FONT_FAMILY.poppinsBold, fontSize: 28, lineHeight: 38 },
  question: { color: '#5B5470', fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 15, lineHeight: 22 },
});
