/*
 * Holds all state of the application form and turns it into what the screen shows and what is
 * submitted. Values and photos start from the stored draft, and an effect writes them back after
 * each change, so the form can continue after the app was ended. Specialties are checked against
 * the catalog and the chosen scope during rendering. Submitting sends the values with the
 * catalog's revision, then refreshes the queries that depend on the result before reporting
 * success.
 */
import type { UploadPurpose } from '@orlavo/shared-types/upload';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { getErrorCode, getServerMessage, isFinalRefusal } from '@/core/failure';
import { isAppActive } from '@/core/foreground';
import { usePhotoUpload } from '@/features/identity/public/documents';
import { type TextKey, useTranslation } from '@/i18n';
import { ME_QUERY_KEY } from '@/services/me';
import { preloadImagePickerFromLibrary, UploadAssetError } from '@/services/uploads';
import { showErrorToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { useFailureText } from '@/ui/states/use-failure-text';
import { CURRENT_MASTER_QUERY_KEY } from '../server/keys';
import { parseMasterSpecialtyBusinessError, submitMasterApplication } from '../server/master.service';
import { filterSpecialtiesForMasterServiceScope } from '../specialties/catalog';
import { useMasterSpecialtiesCatalog } from '../specialties/use-master-specialties-catalog';
import { applicationDraft } from './draft';

export const NICKNAME_MAX_LENGTH = 20;

/**
 * Must hold something besides spaces before the button is enabled; the order here is also the
 * order in the list of what is still needed.
 */
const REQUIRED_TEXTS = ['nickname', 'realName', 'idNumber'] as const;

export function useApplicationForm() {
  const { t } = useTranslation('master');
  const { t: profileText } = useTranslation('profile');
  const describeFailure = useFailureText();
  const queryClient = useQueryClient();
  const specialtiesQuery = useMasterSpecialtiesCatalog();
  const { catalog, revision } = specialtiesQuery;
  // Passed as an initializer, so the draft is read once, on mount, and the later writes don't feed
  // back into the form.
  const [draft] = useState(applicationDraft.get);
  // The draft has no name or number, so these two start empty and must be typed again after a
  // restart.
  const [values, setValues] = useState({ ...draft.values, realName: '', idNumber: '' });
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  const [uploadMessage, setUploadMessage] = useState<string | null>(null);
  const [submitMessage, setSubmitMessage] = useState<string | null>(null);
  const [isSubmitted, setSubmitted] = useState(false);
  // Merges into the latest state, so two changes made before the next render both survive.
  const change = (changes: Partial<typeof values>) => setValues((current) => ({ ...current, ...changes }));

  useEffect(() => preloadImagePickerFromLibrary(), []);

  // What another scope or a newer catalog doesn't offer drops out of the choice at once.
  const offered = filterSpecialtiesForMasterServiceScope(catalog?.selectableItems ?? [], values.serviceScope);
  // Empty until a catalog has arrived, since nothing is offered before that.
  const stillOffered = values.specialties.filter((value) =>
    offered.some((item) => item.legacyValue === value),
  );
  // Setting state during render makes React render again before the children see the old choice.
  // With three chosen and two still offered, 2 < 3 stores the two; next time 2 < 2 is false and
  // the loop ends. Without the catalog check, the draft's specialties would be wiped while
  // loading.
  if (catalog && stillOffered.length < values.specialties.length) change({ specialties: stillOffered });

  // notOpened is the text for errors that come before the upload itself. The certificate gives
  // none and so uses failed for both.
  const uploadOf = (
    purpose: UploadPurpose,
    denied: TextKey<'master'>,
    failed: string,
    notOpened = failed,
  ) => ({
    purpose,
    onStart: () => setUploadMessage(null),
    // A denied permission has its own text and is tested first. Otherwise UploadAssetError decides
    // whether the fallback speaks of the upload or of opening the library.
    onFailure(error: unknown) {
      const isUpload = error instanceof UploadAssetError;
      const message =
        getErrorCode(error) === 'permission_denied'
          ? t(denied)
          : describeFailure(error, isUpload ? failed : notOpened);
      setUploadMessage(message);
      // The line above the submit button is several screens away from the document's cards.
      if (purpose !== 'master-certificate') showErrorToast(message);
    },
  });
  const idUpload = (purpose: UploadPurpose) =>
    uploadOf(
      purpose,
      'becomeAMaster.feedback.permissionIdImage',
      profileText('identityVerification.errors.uploadFailed'),
      t('becomeAMaster.feedback.openPhotoLibraryFailed'),
    );
  const front = usePhotoUpload({ ...idUpload('master-id-front'), initial: draft.front });
  const back = usePhotoUpload({ ...idUpload('master-id-back'), initial: draft.back });
  const certificate = usePhotoUpload({
    ...uploadOf(
      'master-certificate',
      'becomeAMaster.feedback.permissionCertificateImage',
      t('becomeAMaster.feedback.uploadCertificateFailed'),
    ),
    initial: draft.certificate,
  });

  // Name and number are taken out before anything is stored. After success null is written
  // instead, so the finished application doesn't return as a draft.
  useEffect(() => {
    const { realName: _, idNumber: __, ...open } = values;
    const photos = { front: front.asset, back: back.asset, certificate: certificate.asset };
    applicationDraft.set(isSubmitted ? null : { values: open, ...photos });
  }, [values, front.asset, back.asset, certificate.asset, isSubmitted]);
  // The empty dependency list makes this cleanup run on unmount only; as part of the effect above
  // it would erase the draft at every edit.
  useEffect(
    () => () => {
      // Not when Android takes the page away behind the album.
      if (isAppActive()) applicationDraft.set(null);
    },
    [],
  );

  // For a stale catalog the refetch is awaited first, so by the time the message appears the
  // choice can be checked against the new list, and the next attempt can carry the new revision.
  async function explain(error: unknown): Promise<string> {
    if (parseMasterSpecialtyBusinessError(error)?.code === 'MASTER_SPECIALTY_CONFIG_STALE') {
      await specialtiesQuery.refetch();
      return t('becomeAMaster.feedback.specialtiesConfigChanged');
    }
    // Only a refusal comes in words that are meant for the applicant.
    const reason = isFinalRefusal(error) && getServerMessage(error);
    // An error that is no final refusal, or one without a server message, falls through to the
    // general description.
    return reason || describeFailure(error, t('becomeAMaster.feedback.submitFailed'));
  }

  const submission = useAsyncSingleFlight(async () => {
    setSubmitMessage(null);
    if (!acceptsTerms) return;
    if (revision === null) return setSubmitMessage(t('becomeAMaster.feedback.specialtiesConfigUnavailable'));
    // Missing ID photos don't disable the button and aren't in stillNeeded, so this is where the
    // applicant learns of them. The check also narrows both assets for the request below.
    if (!front.asset || !back.asset) return setSubmitMessage(t('becomeAMaster.feedback.uploadBothIdPhotos'));
    try {
      await submitMasterApplication({
        ...values,
        idFrontPhoto: front.asset.publicUrl,
        idBackPhoto: back.asset.publicUrl,
        certification: certificate.asset?.publicUrl ?? null,
        introduction: values.introduction.trim() || null,
        serviceIntroduction: values.serviceIntroduction.trim() || null,
        specialtiesConfigRevision: revision,
      });
    } catch (error) {
      return setSubmitMessage(await explain(error));
    }
    // The master query is refreshed without waiting, but the user's own data is awaited, so
    // isSubmitted, which starts the screen's countdown to leaving, is set after that refresh. The
    // submission counts as running until then, which keeps the button disabled.
    void queryClient.invalidateQueries({ queryKey: CURRENT_MASTER_QUERY_KEY });
    await queryClient.invalidateQueries({ queryKey: ME_QUERY_KEY });
    setSubmitted(true);
  });

  const stillNeeded = [
    ...REQUIRED_TEXTS.filter((field) => !values[field].trim()).map((field) =>
      t(`becomeAMaster.fields.${field}`),
    ),
    ...(acceptsTerms ? [] : [t('becomeAMaster.terms.accessibilityLabel')]),
  ];
  const isBusy = submission.isRunning || [front, back, certificate].some(({ isUploading }) => isUploading);

  return {
    values,
    change,
    offered,
    specialtiesQuery,
    // Works on the filtered list: with [a, b] stored and only a offered, adding c gives [a, c].
    toggleSpecialty: (value: string) =>
      change({
        specialties: stillOffered.includes(value)
          ? stillOffered.filter((other) => other !== value)
          : [...stillOffered, value],
      }),
    photos: { front, back, certificate },
    acceptsTerms,
    toggleTerms() {
      setAcceptsTerms(!acceptsTerms);
      setSubmitMessage(null);
    },
    uploadMessage,
    submitMessage,
    isSubmitted,
    isSubmitting: submission.isRunning,
    /** Why the button is grey, in the form's own words. */
    stillNeeded,
    canSubmit:
      stillNeeded.length === 0 && !isBusy && !isSubmitted && catalog !== null && !specialtiesQuery.isError,
    submit: () => void submission.run(),
  };
}

/**
 * Derived from the hook, so the sections' props follow whatever it returns.
 */
export type ApplicationForm = ReturnType<typeof useApplicationForm>;
