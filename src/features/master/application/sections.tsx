/*
 * Draws the parts of the application form from the object that useApplicationForm returns. The
 * sections hold no form values themselves: they read values and send partial updates through
 * change, or call the form's own actions for photos and specialties. Rules that span several
 * fields, such as dropping specialties after a change of scope, are kept in the hook, so these
 * components can simply render what they are given. BasicInfo and Background also work together on
 * keyboard focus, through a callback and a ref supplied by the screen.
 */
import { masterServiceScopeSchema } from '@orlavo/shared-types/master';
import { type Ref, useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import {
  DocumentTypeField,
  DocumentUploadCard,
  NOT_REMEMBERED,
  uploadStyles,
} from '@/features/identity/public/documents';
import { useTranslation } from '@/i18n';
import { Chip, Chips } from '@/ui/form/Chip';
import { FormField, LabeledInput } from '@/ui/form/fields';
import { Section } from '@/ui/form/Section';
import { TextArea } from '@/ui/form/TextArea';
import { PALETTE } from '@/ui/look/colors';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { ExperienceField } from './ExperienceField';
import { type ApplicationForm, NICKNAME_MAX_LENGTH } from './use-application-form';

/**
 * Shared by both introduction texts, each with its own count.
 */
const INTRODUCTION_MAX_LENGTH = 500;

interface SectionProps {
  /**
   * The whole form is passed, and each section takes from it just the parts it uses.
   */
  form: ApplicationForm;
}

/**
 * Submitting on the keyboard moves from nickname to real name to document number and then calls
 * onDone, which the screen uses to focus the introduction. The document type between them is
 * passed over and has to be set by touch. The real name and number are the two values that the
 * hook leaves out of the stored draft.
 */
export function BasicInfo({
  form: { values, change, photos },
  onDone,
}: SectionProps & { onDone: () => void }) {
  const { t } = useTranslation('master');
  const nameInput = useRef<TextInputInstance>(null);
  const numberInput = useRef<TextInputInstance>(null);
  // NOT_REMEMBERED is spread first, so a prop written out after it wins if both set the same one.
  // The front and back cards use their side both as key into photos and as part of the translation
  // key, so these names must stay in step.
  return (
    <Section title={t('becomeAMaster.sections.basicInfo')}>
      <LabeledInput
        required
        label={t('becomeAMaster.fields.nickname')}
        placeholder={t('becomeAMaster.placeholders.nickname')}
        testID="become-master-nickname-input"
        maxLength={NICKNAME_MAX_LENGTH}
        value={values.nickname}
        onChangeText={(nickname) => change({ nickname })}
        onSubmitEditing={() => nameInput.current?.focus()}
      />
      <LabeledInput
        {...NOT_REMEMBERED}
        required
        ref={nameInput}
        label={t('becomeAMaster.fields.realName')}
        testID="become-master-real-name-input"
        value={values.realName}
        onChangeText={(realName) => change({ realName })}
        onSubmitEditing={() => numberInput.current?.focus()}
      />
      <DocumentTypeField
        label={t('becomeAMaster.fields.idType')}
        placeholder={t('becomeAMaster.placeholders.select')}
        labelOf={(key) => t(`becomeAMaster.idTypes.${key}`)}
        value={values.idType}
        onChange={(idType) => change({ idType })}
      />
      <LabeledInput
        {...NOT_REMEMBERED}
        required
        ref={numberInput}
        label={t('becomeAMaster.fields.idNumber')}
        placeholder={t('becomeAMaster.placeholders.idNumber')}
        testID="become-master-id-number-input"
        value={values.idNumber}
        onChangeText={(idNumber) => change({ idNumber })}
        onSubmitEditing={onDone}
      />
      <View style={uploadStyles.pair}>
        {(['front', 'back'] as const).map((side) => (
          <DocumentUploadCard
            key={side}
            accessibilityLabel={`Upload ${t(`becomeAMaster.upload.${side}OfId`)}`}
            analytics="master.become_amaster.upload_card_press"
            testID={`become-master-${side}-upload`}
            label={t(`becomeAMaster.upload.${side}OfId`)}
            uploadingLabel={t('becomeAMaster.upload.uploading')}
            uploadedLabel={t('becomeAMaster.upload.uploaded')}
            image={photos[side].asset}
            isUploading={photos[side].isUploading}
            onPress={photos[side].choose}
          />
        ))}
      </View>
    </Section>
  );
}

/**
 * Chips come from the schema's options, so a scope added there shows up here and needs a text
 * under becomeAMaster.serviceScopes. A press replaces the scope and never clears it, which is why
 * the selected chip has no close mark. The hook then removes chosen specialties that the new scope
 * doesn't offer.
 */
export function ServiceScope({ form: { values, change } }: SectionProps) {
  const { t } = useTranslation('master');
  return (
    <Section required title={t('becomeAMaster.sections.serviceScope')}>
      <Chips>
        {masterServiceScopeSchema.options.map((serviceScope) => (
          <Chip
            key={serviceScope}
            analytics="master.become_amaster.select_service_scope"
            testID={`become-master-scope-${serviceScope}`}
            label={t(`becomeAMaster.serviceScopes.${serviceScope}`)}
            selected={serviceScope === values.serviceScope}
            showSelectedClose={false}
            onPress={() => change({ serviceScope })}
          />
        ))}
      </Chips>
    </Section>
  );
}

/**
 * The four blocks have separate conditions and can appear together: when a catalog is held but the
 * query reports an error, the chips stay usable above the retry notice. The empty-scope note asks
 * for a catalog first; otherwise it would claim that nothing is offered while the list is still
 * loading.
 */
export function Specialties({ form: { values, offered, specialtiesQuery, toggleSpecialty } }: SectionProps) {
  const { t } = useTranslation('master');
  const { catalog, isPending, isError, refetch } = specialtiesQuery;
  return (
    <Section required title={t('becomeAMaster.sections.professionalSpecialties')}>
      {offered.length > 0 && (
        <Chips>
          {offered.map(({ id, label, legacyValue }) => {
            // Choices are stored by legacyValue, while id serves for the key and testID. Comparing
            // by id would leave chosen chips unmarked.
            const selected = values.specialties.includes(legacyValue);
            return (
              <Chip
                key={id}
                analytics={`master.become_amaster.${selected ? 'remove' : 'select'}_specialty`}
                testID={`become-master-specialty-${id}`}
                label={label}
                selected={selected}
                onPress={() => toggleSpecialty(legacyValue)}
              />
            );
          })}
        </Chips>
      )}
      {isPending && <Loading compact message={t('becomeAMaster.feedback.specialtiesConfigLoading')} />}
      {catalog && offered.length === 0 && (
        <Text variant="footnote" weight="regular" style={styles.note}>
          {t('becomeAMaster.feedback.specialtiesEmptyForScope')}
        </Text>
      )}
      {isError && (
        <LoadFailed
          compact
          analytics="master.become_amaster.retry_specialties_config"
          message={t('becomeAMaster.feedback.specialtiesConfigUnavailable')}
          retryLabel={t('becomeAMaster.actions.retry')}
          onRetry={refetch}
        />
      )}
    </Section>
  );
}

/**
 * Everything here can be left as it is: experience has a default, and blank introductions are sent
 * as null. The ref goes to the first text area alone, because that is where focus lands after the
 * document number.
 */
export function Background({
  form: { values, change },
  introductionRef,
}: SectionProps & { introductionRef: Ref<TextInputInstance> }) {
  // In the map below, field is at once the key into values, the key of the change and the end of
  // the translation keys. Renaming one of the two texts therefore means changing the form values
  // and the translations as well.
  const { t } = useTranslation('master');
  return (
    <Section title={t('becomeAMaster.sections.professionalBackground')}>
      <ExperienceField
        label={t('becomeAMaster.fields.professionalExperience')}
        value={values.professionalExperience}
        onChange={(professionalExperience) => change({ professionalExperience })}
      />
      {(['introduction', 'serviceIntroduction'] as const).map((field) => (
        <FormField key={field} label={t(`becomeAMaster.fields.${field}`)}>
          <TextArea
            ref={field === 'introduction' ? introductionRef : undefined}
            tall={field === 'serviceIntroduction'}
            accessibilityLabel={t(`becomeAMaster.fields.${field}`)}
            placeholder={t(`becomeAMaster.placeholders.${field}`)}
            maxLength={INTRODUCTION_MAX_LENGTH}
            count={values[field].length}
            value={values[field]}
            onChangeText={(text) => change({ [field]: text })}
          />
        </FormField>
      ))}
    </Section>
  );
}

/**
 * The list of notes is fixed in code, so a further note needs a new word in the tuple as well as
 * its translation.
 */
export function Instructions() {
  const { t } = useTranslation('master');
  return (
    <Section title={t('becomeAMaster.sections.certificationInstructions')}>
      <View style={styles.notes}>
        {(['one', 'two', 'three', 'four', 'five'] as const).map((note) => (
          <Text key={note} variant="footnote" weight="regular" style={styles.note}>
            {`• ${t(`becomeAMaster.notes.${note}`)}`}
          </Text>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ notes: { gap: 6 }, note: { color: PALETTE.inkMuted } });
