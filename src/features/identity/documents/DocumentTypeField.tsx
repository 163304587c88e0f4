/*
 * Lets the user choose the type of an identity document, and holds the input settings and the
 * default type that forms with such a field share. The options come from the shared schema, and
 * their labels from the caller. The chosen value belongs to the caller too; only whether the menu
 * is open is kept here.
 */
import {
  type IdentityDocumentType,
  identityDocumentTypeSchema,
} from '@orlavo/shared-types/identity-verification';
import { useState } from 'react';
import { FormField } from '@/ui/form/fields';
import { AnchoredSelectField } from '@/ui/menus/AnchoredSelectField';

// Neither the keyboard nor the browser may learn an identity number.
export const NOT_REMEMBERED = {
  autoComplete: 'off',
  autoCorrect: false,
  spellCheck: false,
  importantForAutofill: 'no',
} as const;

export const DEFAULT_DOCUMENT_TYPE: IdentityDocumentType = 'Malaysia Identity Card';

/**
 * The last part of each type's translation key. A type added to the schema needs an entry here, or
 * the lookup by type no longer compiles.
 */
const DOCUMENT_TYPE_KEYS = {
  'Malaysia Identity Card': 'malaysiaIdentityCard',
  'Malaysia Passport': 'malaysiaPassport',
  'China Identity Card': 'chinaIdentityCard',
  'China Passport': 'chinaPassport',
  Other: 'other',
} as const;

interface DocumentTypeFieldProps {
  label: string;
  placeholder: string;
  labelOf: (key: (typeof DOCUMENT_TYPE_KEYS)[IdentityDocumentType]) => string;
  value: IdentityDocumentType;
  onChange: (value: IdentityDocumentType) => void;
}

export function DocumentTypeField({ label, placeholder, labelOf, value, onChange }: DocumentTypeFieldProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <FormField required label={label}>
      <AnchoredSelectField
        options={identityDocumentTypeSchema.options.map((type) => ({
          value: type,
          label: labelOf(DOCUMENT_TYPE_KEYS[type]),
        }))}
        value={value}
        placeholder={placeholder}
        open={isOpen}
        onOpenChange={setOpen}
        onSelect={(type) => {
          // Narrows the menu's value to a document type. Parsing throws on a value outside the
          // schema, before the caller hears of it or the menu closes.
          onChange(identityDocumentTypeSchema.parse(type));
          setOpen(false);
        }}
      />
    </FormField>
  );
}
