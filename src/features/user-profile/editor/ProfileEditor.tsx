/*
 * Draws the form for a profile and, below it, the bar for saving and deleting. useProfileEditor
 * holds the form: the fields read from it and send back partial changes, and the avatar upload and
 * the place search write through the same function. When a save is refused, the reason appears
 * above the save button and the field it is about is marked. What is being edited decides the
 * rest: the intro belongs to onboarding, the relationship and the two toggles to profiles other
 * than the user's own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { FormScreen, FormSection } from '@/ui/form/FormScreen';
import { PALETTE } from '@/ui/look/colors';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { gift } from '@/ui/pictures/glyphs/gift';
import { star } from '@/ui/pictures/glyphs/star';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { EditableAvatar } from '../avatar/EditableAvatar';
import { useAvatarUpload } from '../avatar/use-avatar-upload';
import { ProfileFormFieldLabel } from '../form-fields/ProfileFormField';
import { ProfileGenderOption } from '../form-fields/ProfileGenderOption';
import { translateProfileRelationship } from '../labels/profile-labels';
import { leavePage } from '../leave-page';
import { MapMarker } from '../location-search/MapMarker';
import { useUserProfileStore } from '../store/user-profile.store';
import { BirthFields } from './BirthFields';
import type { ProfileEditing } from './editor-purpose';
import { LocationNavigationField, SelectField, TextField, ToggleRow } from './ProfileEditorFields';
import { ProfileEditorIntro } from './ProfileEditorIntro';
import type { PlaceField } from './profile-form';
import { RelationshipSheet } from './RelationshipSheet';
import { usePlaceSearch } from './use-place-search';
import { useProfileEditor } from './use-profile-editor';

/**
 * Ties each place field to the refusal that marks it and to the analytics name of its tap. The
 * const assertion keeps the texts literal, so that keys built from them are type-checked:
 * 'birthPlace' leads to form.birthPlaceQuery.
 */
const PLACES = [
  { field: 'birthPlace', problem: 'birthPlaceRequired', action: 'open_birth_place' },
  { field: 'currentResidence', problem: 'currentResidenceRequired', action: 'open_current_residence' },
] as const;

interface ProfileEditorProps {
  editing: ProfileEditing;
  /**
   * What comes after saving. Whoever shows the editor elsewhere than on its own page passes this;
   * without it the page is left.
   */
  onSaved?: () => void;
}

export function ProfileEditor({ editing, onSaved = leavePage }: ProfileEditorProps) {
  const { t } = useTranslation('profile');
  // refusal carries a text for the reader and a problem, which the fields below compare with their
  // own to know whether they are meant.
  const { form, refusal, change, save, isSaving } = useProfileEditor(editing, onSaved);
  // Gets the same way into the form as the fields have, since the search hands over its find
  // without this component.
  const searchPlace = usePlaceSearch(change);
  // Changes avatarUrl alone, because the form stays open during an upload and the other fields may
  // have moved on since it began.
  const avatar = useAvatarUpload((avatarUrl) => change({ avatarUrl }));
  // One state for both dialogs, so that opening one can't leave the other open.
  const [openDialog, setOpenDialog] = useState<'relationship' | 'delete' | null>(null);
  const closeDialog = () => setOpenDialog(null);
  // A running upload puts the save button in its loading state too, as the form doesn't hold the
  // new picture yet. It doesn't lock the fields or the delete button; those follow isSaving alone.
  const isBusy = isSaving || avatar.isRunning;
  // Besides showing the intro, this files the save tap under the group 'onboarding.next'.
  const isOnboarding = editing.kind === 'onboarding';
  // Null for a new profile, in onboarding and for the default profile, which therefore get no
  // delete button. Otherwise it is the profile to delete, and its name goes into the question.
  const deletable = editing.kind === 'edit' && !editing.profile.defaultUserProfile ? editing.profile : null;

  // Runs only from the confirmation dialog; the delete button itself just opens that dialog.
  function deleteProfile() {
    // The button that opens the dialog is there only with a deletable profile, but the type still
    // allows null.
    if (!deletable) return;
    // The profile is gone from this device at once; the server follows.
    void useUserProfileStore.getState().removeProfile(deletable.id);
    // Doesn't wait for removeProfile to finish, so its outcome can't be shown on this page.
    leavePage();
  }

  // The search starts from the text that the field shows: for 'currentResidence' that is
  // form.currentResidenceQuery.
  const openPlace = (field: PlaceField) => searchPlace(field, form[`${field}Query`]);

  return (
    <FormScreen
      scrollBottomPadding={24}
      bottomContent={
        <>
          {refusal && (
            <Text role="alert" style={styles.refusal}>
              {refusal.text}
            </Text>
          )}
          <GradientActionButton
            analytics="user-profile.edit_user_profile.save"
            label={t('editProfile.actions.save')}
            loading={isBusy}
            onPress={() => save()}
            gradientStyle={isBusy && styles.busy}
            tapGroup={isOnboarding ? 'onboarding.next' : undefined}
          />
          {deletable && (
            <Pressable
              accessibilityRole="button"
              analytics="user-profile.edit_user_profile.delete"
              disabled={isSaving}
              onPress={() => setOpenDialog('delete')}
              style={styles.delete}
            >
              <Text style={styles.deleteLabel}>{t('editProfile.actions.delete')}</Text>
            </Pressable>
          )}
        </>
      }
    >
      <View style={[styles.form, isSaving && styles.locked]}>
        {isOnboarding && <ProfileEditorIntro />}
        <View style={styles.identity}>
          <EditableAvatar
            name={form.name}
            avatarUrl={form.avatarUrl}
            isUploading={avatar.isRunning}
            onPress={() => avatar.run()}
          />
          <View style={styles.name}>
            <TextField
              label={t('editProfile.labels.name')}
              placeholder={t('editProfile.placeholders.name')}
              value={form.name}
              isMissing={refusal?.problem === 'nameRequired' || refusal?.problem === 'nameTooLong'}
              onChangeText={(name) => change({ name })}
              testID="user-profile.edit_user_profile.name"
            />
          </View>
        </View>

        <View role="radiogroup">
          <ProfileFormFieldLabel label={t('editProfile.labels.gender')} />
          <View style={styles.genders}>
            {(['male', 'female'] as const).map((gender) => (
              <ProfileGenderOption
                key={gender}
                active={form.gender === gender}
                analytics="user-profile.edit_user_profile.select_gender"
                gender={gender}
                label={t(`editProfile.gender.${gender}`)}
                onPress={() => change({ gender })}
              />
            ))}
          </View>
        </View>

        <BirthFields
          birthDate={form.birthDate}
          birthTime={form.birthTime}
          isMissing={refusal?.problem === 'birthTimeRequired'}
          onChange={change}
        />

        {PLACES.map(({ field, problem, action }) => (
          <LocationNavigationField
            key={field}
            analytics={`user-profile.edit_user_profile.${action}`}
            icon={<MapMarker size={20} />}
            isMissing={refusal?.problem === problem}
            label={t(`editProfile.labels.${field}`)}
            placeholder={t(`editProfile.placeholders.${field}`)}
            value={form[`${field}Query`]}
            onPress={() => openPlace(field)}
          />
        ))}

        {!editing.isOwn && (
          <>
            <SelectField
              hasValue={Boolean(form.relationship.trim())}
              label={t('editProfile.labels.relationship')}
              value={
                translateProfileRelationship(form.relationship, t) ??
                t('editProfile.placeholders.relationship')
              }
              onPress={() => setOpenDialog('relationship')}
            />
            <FormSection gap={4}>
              <ToggleRow
                colors={['#FFF1C9', '#FFE08A']}
                icon={star}
                iconColor="#D68A00"
                label={t('editProfile.labels.specialAttention')}
                value={form.specialAttention}
                onValueChange={(specialAttention) => change({ specialAttention })}
              />
              <ToggleRow
                colors={['#FFE1F0', '#FFC2E0']}
                icon={gift}
                iconColor="#E0418F"
                label={t('editProfile.labels.birthdayReminder')}
                value={form.birthdayReminder}
                onValueChange={(birthdayReminder) => change({ birthdayReminder })}
              />
            </FormSection>
          </>
        )}
      </View>

      <RelationshipSheet
        visible={openDialog === 'relationship'}
        value={form.relationship}
        birthDate={form.birthDate}
        onClose={closeDialog}
        onConfirm={(relationship) => {
          // Only a confirmed choice reaches the form. Closing the sheet in another way runs
          // closeDialog alone and leaves the relationship as it was.
          change({ relationship });
          closeDialog();
        }}
      />
      <ConfirmationModal
        destructive
        visible={openDialog === 'delete'}
        body={t('editProfile.deleteConfirm.body', { name: deletable?.name ?? '' })}
        cancelLabel={t('editProfile.deleteConfirm.cancel')}
        confirmLabel={t('editProfile.deleteConfirm.confirm')}
        onCancel={closeDialog}
        onConfirm={deleteProfile}
      />
    </FormScreen>
  );
}

/**
 * While a save runs, locked keeps touches off the fields, so that what is being saved can't be
 * edited meanwhile. The bar at the bottom lies outside that view, which is why its buttons take
 * isBusy and isSaving themselves.
 */
const styles = StyleSheet.create({
  form: { gap: 18, paddingTop: 8 },
  locked: { pointerEvents: 'none' },
  identity: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  name: { flex: 1, minWidth: 0 },
  genders: { flexDirection: 'row', gap: 12 },
  delete: { minHeight: 44, marginTop: 4, marginBottom: -8, alignItems: 'center', justifyContent: 'center' },
  deleteLabel: { color: PALETTE.danger, fontSize: 15, fontWeight: '500', lineHeight: 22 },
  refusal: { marginBottom: 10, color: PALETTE.rose, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  busy: { opacity: 0.7 },
});
