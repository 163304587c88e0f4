import { identityDocumentTypeSchema } from '@orlavo/shared-types/identity-verification';
import { masterProfessionalExperienceSchema, masterServiceScopeSchema } from '@orlavo/shared-types/master';
import { z } from 'zod';
import { DEFAULT_DOCUMENT_TYPE } from '@/features/identity/public/documents';
import { fieldsOf, listOf, valueOr } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

const text = valueOr(z.string(), '');

// The copy on the device is gone with the run that picked it.
const photo = valueOr(
  z
    .object({ fileName: z.string(), mimeType: z.string(), objectKey: z.string(), publicUrl: z.url() })
    .transform((asset) => ({ ...asset, uri: '' }))
    .nullable(),
  null,
);

/**
 * An application in writing, without the name and the number in the applicant's papers. Phones end the app while the
 * album is open; whoever leaves the form by themselves leaves nothing behind.
 */
export const applicationDraft = storedRecord({
  key: 'master-application-draft',
  lifetime: 'session',
  read: fieldsOf({
    values: fieldsOf({
      nickname: text,
      idType: valueOr(identityDocumentTypeSchema, DEFAULT_DOCUMENT_TYPE),
      serviceScope: valueOr(masterServiceScopeSchema, 'global'),
      specialties: listOf(z.string()),
      professionalExperience: valueOr(masterProfessionalExperienceSchema, '4'),
      introduction: text,
      serviceIntroduction: text,
    }),
    front: photo,
    back: photo,
    certificate: photo,
  }),
});
