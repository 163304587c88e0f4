/*
 * Collects a name, a document type, a number and two photos, and hands them to the caller as one
 * submission. Each photo is uploaded as soon as it is chosen, and the submission carries only the
 * resulting addresses. Typed values live in this component, photos in one upload hook for each
 * side, and the submitting flag with the caller. Checks, uploads and the submission share a single
 * error message, so a newer one replaces the last.
 */
import type {
  IdentityDocumentType,
  SubmitIdentityVerificationRequest,
} from '@orlavo/shared-types/identity-verification';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { getErrorCode } from '@/core/failure';
import { type TextKey, useTranslation } from '@/i18n';
import type { UploadedAsset } from '@/services/uploads';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { FormMessage, LabeledInput } from '@/ui/form/fields';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { DEFAULT_DOCUMENT_TYPE, DocumentTypeField, NOT_REMEMBERED } from '../documents/DocumentTypeField';
import { DocumentUploadCard, uploadStyles } from '../documents/DocumentUploadCard';
import { usePhotoUpload } from '../documents/use-photo-upload';

/**
 * Drives the order of the cards and the translation keys, test ids and upload purposes built from
 * each side's name.
 */
const SIDES = ['front', 'back'] as const;
type Side = (typeof SIDES)[number];

export interface IdentityDocumentFormProps {
  initialDocumentType?: IdentityDocumentType | null;
  initialRealName?: string | null;
  /**
   * Set by the caller. It locks both text inputs and the submit button.
   */
  isSubmitting: boolean;
  // Fails by throwing.
  onSubmit: (submission: SubmitIdentityVerificationRequest) => Promise<unknown>;
  // Takes the place of the photo library and the upload.
  uploadDocument?: (side: Side) => Promise<UploadedAsset>;
}

export function IdentityDocumentForm({
  initialDocumentType,
  initialRealName,
  isSubmitting,
  onSubmit,
  uploadDocument,
}: IdentityDocumentFormProps) {
  const { t } = useTranslation('profile');
  // The initial values are read on the first render only. If they arrive later, the form doesn't
  // take them over.
  const [realName, setRealName] = useState(initialRealName ?? '');
  const [idType, setIdType] = useState(initialDocumentType ?? DEFAULT_DOCUMENT_TYPE);
  const [idNumber, setIdNumber] = useState('');
  // Holds a key, not a text, so the message follows a change of language.
  const [errorKey, setErrorKey] = useState<TextKey<'profile'> | null>(null);
  const nameInput = useRef<TextInputInstance>(null);
  const numberInput = useRef<TextInputInstance>(null);

  // Builds the options for one side's upload. Without uploadDocument the upload stays undefined,
  // and the hook then falls back to the photo library.
  const uploadOf = (side: Side) => ({
    purpose: `identity-id-${side}` as const,
    upload: uploadDocument && (() => uploadDocument(side)),
    // A new attempt on either side clears the message, even one left by the other side or by a
    // submission.
    onStart: () => setErrorKey(null),
    // A refused permission gets its own text, and other failures share one.
    onFailure: (error: unknown) =>
      setErrorKey(
        `identityVerification.errors.${getErrorCode(error) === 'permission_denied' ? 'photoPermission' : 'uploadFailed'}`,
      ),
  });
  // Two separate hook calls in a fixed order, not a loop over the sides, so each photo has its own
  // state and may upload while the other does.
  const photos = { front: usePhotoUpload(uploadOf('front')), back: usePhotoUpload(uploadOf('back')) };

  // Checks the fields from top to bottom and stops at the first thing wanting, so one message
  // shows at a time.
  const submission = useAsyncSingleFlight(async () => {
    setErrorKey(null);
    // A field with nothing but spaces counts as empty, and what is sent has no spaces around it.
    const typed = { realName: realName.trim(), idNumber: idNumber.trim() };
    if (!typed.realName || !typed.idNumber) {
      // Puts the cursor in the first empty field. If both are empty, that is the name.
      (typed.realName ? numberInput : nameInput).current?.focus();
      return setErrorKey('identityVerification.errors.requiredFields');
    }
    // An address exists only after a finished upload or a replaced one, so a picked photo whose
    // upload failed doesn't count.
    const idFrontPhotoUrl = photos.front.asset?.publicUrl;
    const idBackPhotoUrl = photos.back.asset?.publicUrl;
    if (!idFrontPhotoUrl || !idBackPhotoUrl)
      return setErrorKey('identityVerification.errors.uploadBothImages');
    try {
      // The document type needs no check, as it starts with a default and changes only to another
      // type.
      await onSubmit({ ...typed, idType, idFrontPhotoUrl, idBackPhotoUrl });
    } catch {
      // A failure leaves the typed values and the photos in place, so the user can submit again
      // without a new upload.
      setErrorKey('identityVerification.errors.submitFailed');
    }
  });

  // Submit is also off while either photo uploads. Otherwise a photo being replaced could go out
  // with its earlier address.
  return (
    <View style={styles.form}>
      <LabeledInput
        {...NOT_REMEMBERED}
        required
        ref={nameInput}
        label={t('identityVerification.fields.realName')}
        placeholder={t('identityVerification.placeholders.realName')}
        testID="identity-verification-real-name-input"
        autoCapitalize="words"
        editable={!isSubmitting}
        value={realName}
        onChangeText={setRealName}
        onSubmitEditing={() => !isSubmitting && numberInput.current?.focus()}
      />
      <DocumentTypeField
        label={t('identityVerification.fields.documentType')}
        placeholder={t('identityVerification.placeholders.documentType')}
        labelOf={(key) => t(`identityVerification.documentTypes.${key}`)}
        value={idType}
        onChange={setIdType}
      />
      <LabeledInput
        {...NOT_REMEMBERED}
        required
        ref={numberInput}
        label={t('identityVerification.fields.idNumber')}
        placeholder={t('identityVerification.placeholders.idNumber')}
        testID="identity-verification-id-number-input"
        autoCapitalize="characters"
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        editable={!isSubmitting}
        value={idNumber}
        onChangeText={setIdNumber}
      />
      <View style={uploadStyles.pair}>
        {SIDES.map((side) => (
          <DocumentUploadCard
            key={side}
            analytics="profile.identity_verification.upload_document"
            testID={`identity-verification-${side}-upload`}
            label={t(`identityVerification.uploads.${side}`)}
            uploadingLabel={t('identityVerification.uploads.uploading')}
            uploadedLabel={t('identityVerification.uploads.uploaded')}
            image={photos[side].asset}
            isUploading={photos[side].isUploading}
            onPress={photos[side].choose}
          />
        ))}
      </View>
      <FormMessage text={errorKey && t(errorKey)} testID="identity-verification-form-error" />
      <GradientActionButton
        analytics="profile.identity_verification.submit"
        testID="identity-verification-submit"
        label={t(`identityVerification.actions.${isSubmitting ? 'submitting' : 'submit'}`)}
        disabled={isSubmitting || photos.front.isUploading || photos.back.isUploading}
        onPress={() => void submission.run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 14 } });
