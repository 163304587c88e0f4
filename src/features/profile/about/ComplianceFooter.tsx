/*
 * Lists the regulatory details at the foot of the about page. With 'model' only the two lines on
 * the AI model appear, while 'all' adds the ICP link and the button that opens the business
 * license. The texts come from the build settings, and the only state is whether the license
 * dialog is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildSettings } from '@/core/build-settings';
import { openExternalLink } from '@/platform/external-links';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { BusinessLicenseModal } from './BusinessLicenseModal';

/**
 * Read once when the module loads. The ICP link needs both its number and its site, and is left
 * out if either is missing. The model lines stay even without a value, showing just their labels.
 */
const { icpFilingNumber, icpFilingSite, aiModelName, aiModelFilingNumber } = buildSettings;

// The regulator's lines are Chinese in every language.
export function ComplianceFooter({ filings }: { filings: 'all' | 'model' }) {
  const [isLicenseOpen, setLicenseOpen] = useState(false);
  return (
    <View style={styles.footer}>
      {filings === 'all' && icpFilingNumber && icpFilingSite && (
        <Pressable
          accessibilityRole="link"
          analytics="profile.about_us.open_icp_filing"
          hitSlop={8}
          onPress={() => openExternalLink(icpFilingSite).catch(() => {})}
        >
          <Text style={[styles.text, styles.link]}>{icpFilingNumber}</Text>
        </Pressable>
      )}
      <Text style={styles.text}>{`模型名称：${aiModelName ?? ''}`}</Text>
      <Text style={styles.text}>{`备案号：${aiModelFilingNumber ?? ''}`}</Text>
      {filings === 'all' && (
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="查看营业执照"
            analytics="profile.about_us.open_business_license"
            hitSlop={8}
            onPress={() => setLicenseOpen(true)}
          >
            <Text style={[styles.text, styles.link]}>营业执照</Text>
          </Pressable>
          <BusinessLicenseModal visible={isLicenseOpen} onClose={() => setLicenseOpen(false)} />
        </>
      )}
    </View>
  );
}

/**
 * The automatic top margin takes up whatever height is left in the page, so the footer sits at the
 * bottom under short content.
 */
const styles = StyleSheet.create({
  footer: { marginTop: 'auto', paddingTop: 24, alignItems: 'center', gap: 4 },
  text: {
    color: PALETTE.inkMuted,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
  link: { textDecorationLine: 'underline' },
});
