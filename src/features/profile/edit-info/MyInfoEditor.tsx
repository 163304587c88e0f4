/*
 * Lays out the form for editing one's own profile and holds no state itself: useMyInfoEditor turns
 * the record into a form, and the fields show its values. An edit goes back through change as a
 * partial object, which the hook lays over the record, so the next render shows it. The bottom
 * content gathers the errors, the name if it is still needed, and the button that calls save. The
 * avatar goes its own way: a press picks and uploads a picture at once, and only its address waits
 * for the save.
 */
import {
  userMeNationalitySchema,
  userMeZodiacSignSchema,
  userProfileGenderSchema,
} from '@orlavo/shared-types/profile';
import { StyleSheet, View } from 'react-native';
import { hasVisibleText } from '@/core/text/visible-text';
import {
  AvatarCameraBadge,
  ProfileFormFieldLabel,
  ProfileFormGlassField,
  ProfileGenderOption,
} from '@/features/user-profile/public/form-fields';
import { computeZodiacSignFromBirthDate } from '@/features/user-profile/public/zodiac-sign';
import { useTranslation } from '@/i18n';
import type { Me } from '@/services/me';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { FormScreen } from '@/ui/form/FormScreen';
import { StillNeeded } from '@/ui/form/StillNeeded';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { AccountAvatar } from '../parts/AccountAvatar';
import { BirthField } from './BirthField';
import { dateOfBirth } from './birth-text';
import { ChoiceField } from './ChoiceField';
import { limitEditableText, MAX_BIO_LENGTH } from './my-info-form';
import { ProfileEditableTextField } from './ProfileEditableTextField';
import { useMyInfoEditor } from './use-my-info-editor';

/**
 * Picking a date of birth also sets the zodiac sign, while picking a time leaves it alone. If no
 * sign can be computed from the date, the one in the form stays. A sign chosen by hand holds until
 * a date is picked again, which overwrites it.
 */
export function MyInfoEditor({ me }: { me: Me }) {
  const { t } = useTranslation('profile');
  // The form is built anew on each render from the record and the held changes, so writing into it
  // would be lost: edits have to go through change, with just the fields that differ.
  const { form, change, canEditExpertise, avatar, save, isSaving, errors } = useMyInfoEditor(me);
  // An upload holds back the save too: the new picture's address reaches the form only when the
  // upload ends, and a save before that would send the old one. Only the button is disabled
  // meanwhile; the fields stay open.
  const isBusy = isSaving || avatar.isUploading;
  // An empty bio or expertise is sent as null, but toProfileUpdate passes the name on even when it
  // is blank, so it has to be checked here. The same answer disables the button and lists the name
  // as still needed.
  const isNamed = hasVisibleText(form.name);
  // Saving comes first if both are under way, as when a picture is picked after the save has
  // begun. The word is also the end of a translation key: 'uploading' asks for
  // editMyInfo.actions.uploading.
  const saveLabel = isSaving ? 'saving' : avatar.isUploading ? 'uploading' : 'save';

  // The bio is cut as it is typed, so typing can't take the counter past 100, while the name and
  // the expertise are cut only when the update is built. The counter counts UTF-16 units, as the
  // limit does: one 🌙 adds two. Errors are keyed by their own text, so two equal ones would clash.
  return (
    <FormScreen
      scrollBottomPadding={24}
      bottomContent={
        <>
          {errors.map((error) => (
            <Text key={error} role="alert" style={styles.error}>
              {error}
            </Text>
          ))}
          <StillNeeded fields={isNamed ? [] : [t('editMyInfo.fields.name')]} />
          <GradientActionButton
            analytics="profile.edit_my_info.save_profile"
            disabled={isBusy || !isNamed}
            label={t(`editMyInfo.actions.${saveLabel}`)}
            onPress={() => void save()}
            style={isBusy && styles.busy}
          />
        </>
      }
    >
      <View style={styles.form}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('editProfile.labels.changeAvatar')}
          accessibilityState={{ busy: avatar.isUploading }}
          analytics="profile.edit_my_info.change_avatar"
          onPress={() => void avatar.choose()}
          style={styles.avatar}
        >
          <AccountAvatar url={avatar.pickedUri ?? form.avatarUrl} style={styles.picture} />
          <View style={styles.badge}>
            <AvatarCameraBadge loading={avatar.isUploading} />
          </View>
        </Pressable>

        <ProfileEditableTextField
          label={t('editMyInfo.fields.name')}
          value={form.name}
          onChangeText={(name) => change({ name })}
          testID="profile.edit_my_info.name"
        />

        <View>
          <ProfileFormFieldLabel label={t('editMyInfo.fields.personalSignature')} />
          <ProfileFormGlassField compact>
            <TextField
              accessibilityLabel={t('editMyInfo.fields.personalSignature')}
              multiline
              numberOfLines={3}
              onChangeText={(bio) => change({ bio: limitEditableText('bio', bio) })}
              placeholder={t('editMyInfo.placeholders.personalSignature')}
              placeholderTextColor={PALETTE.greyDark}
              style={styles.bio}
              textAlignVertical="top"
              value={form.bio}
            />
          </ProfileFormGlassField>
          <Text style={styles.count}>{`${form.bio.length}/${MAX_BIO_LENGTH}`}</Text>
        </View>

        <BirthField
          birth={form.birth}
          onChangeDate={(birth) =>
            change({
              birth,
              zodiacSign: computeZodiacSignFromBirthDate(dateOfBirth(birth)) ?? form.zodiacSign,
            })
          }
          onChangeTime={(birth) => change({ birth })}
        />

        <View role="radiogroup">
          <ProfileFormFieldLabel label={t('editMyInfo.fields.gender')} />
          <View style={styles.genders}>
            {userProfileGenderSchema.options.map((gender) => (
              <ProfileGenderOption
                key={gender}
                active={form.gender === gender}
                analytics="profile.edit_my_info.select_gender"
                gender={gender}
                label={t(`editMyInfo.gender.${gender}`)}
                onPress={() => change({ gender })}
                testID={`profile.edit_my_info.select_gender.${gender}`}
              />
            ))}
          </View>
        </View>

        <ChoiceField
          label={t('editMyInfo.fields.nationality')}
          choices={userMeNationalitySchema.options}
          labelOf={(nationality) => t(`editMyInfo.nationality.${nationality}`)}
          value={form.nationality}
          onSelect={(nationality) => change({ nationality })}
        />
        <ChoiceField
          label={t('editMyInfo.fields.zodiacSign')}
          choices={userMeZodiacSignSchema.options}
          labelOf={(sign) => t(`editMyInfo.zodiac.${sign}`)}
          value={form.zodiacSign}
          onSelect={(zodiacSign) => change({ zodiacSign })}
        />

        {canEditExpertise && (
          <ProfileEditableTextField
            label={t('editMyInfo.fields.expertise')}
            placeholder={t('editMyInfo.placeholders.expertise')}
            value={form.expertise}
            onChangeText={(expertise) => change({ expertise })}
          />
        )}
      </View>
    </FormScreen>
  );
}

/**
 * The picture's radius of 55.5 is half of its 111, which makes it a circle. The pressable around
 * it has the same size, so the badge sits in the corner of that square; a new size has to be set
 * in all these places.
 */
const styles = StyleSheet.create({
  form: { gap: 18, paddingTop: 8 },
  avatar: { alignSelf: 'center', width: 111, height: 111 },
  picture: { width: 111, height: 111, borderRadius: 55.5, borderWidth: 1, borderColor: PALETTE.white },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  bio: {
    minHeight: 72,
    padding: 0,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 24,
  },
  count: { marginTop: 4, color: PALETTE.inkMuted, fontSize: 12, lineHeight: 18, textAlign: 'right' },
  genders: { flexDirection: 'row', gap: 12 },
  error: { marginBottom: 10, color: PALETTE.rose, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  busy: { opacity: 0.7 },
});
