/*
 * Defines the catalogue of master specialties and the body of a specialty error. The config schema
 * parses the items, then passes the list to the uniqueness check, which reports clashes to the
 * parse context instead of throwing, so one parse can list several of them.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const masterServiceScopeSchema = z.enum(['china', 'overseas', 'global']);
export type MasterServiceScope = z.infer<typeof masterServiceScopeSchema>;

/**
 * Matches by exact membership: scopes of only "global" do not match "china", and an empty list
 * matches nothing.
 */
export function matchesMasterSpecialtyServiceScope(scopes: readonly string[], scope: string): boolean {
  return scopes.includes(scope);
}

const labelSchema = z.string().optional();

export const masterSpecialtyItemSchema = z.object({
  id: trimmedText(),
  /** What masters' records and applications hold. */
  legacyValue: trimmedText(),
  enabled: z.boolean(),
  sortOrder: z.number(),
  serviceScope: z.array(masterServiceScopeSchema),
  labels: z.object({
    ms: labelSchema,
    en: labelSchema,
    'zh-CN': labelSchema,
    th: labelSchema,
    id: labelSchema,
    vi: labelSchema,
    km: labelSchema,
  }),
});
export type MasterSpecialtyItem = z.infer<typeof masterSpecialtyItemSchema>;

/** Masters are matched by id and by legacy value, so no value may stand for two specialties. */
export function validateMasterSpecialtyIdentityUniqueness(
  items: readonly Pick<MasterSpecialtyItem, 'id' | 'legacyValue'>[],
  context: z.RefinementCtx,
): void {
  // Each map keeps the index where a value was first seen, so it is the later item that gets the
  // issue.
  const indexById = new Map<string, number>();
  const indexByLegacyValue = new Map<string, number>();
  // An item may use one value as both its id and its legacyValue, so finding its own index is no
  // clash.
  const heldByAnother = (index: number | undefined, own: number) => index !== undefined && index !== own;

  // Each item is entered in the maps before the cross checks, so one pass finds clashes in either
  // direction. With ids "a" and "b" and legacy values "x" and "a", item 1 finds "a" held by item 0
  // and is refused at legacyValue.
  items.forEach(({ id, legacyValue }, index) => {
    // The path begins at "items", so the context must belong to the object that holds the list.
    const refuse = (field: 'id' | 'legacyValue', message: string) =>
      context.addIssue({ code: 'custom', path: ['items', index, field], message });

    if (indexById.has(id)) refuse('id', `Duplicate master specialty id: ${id}`);
    else indexById.set(id, index);

    if (indexByLegacyValue.has(legacyValue)) {
      refuse('legacyValue', `Duplicate master specialty legacyValue: ${legacyValue}`);
    } else {
      indexByLegacyValue.set(legacyValue, index);
    }

    if (heldByAnother(indexByLegacyValue.get(id), index)) {
      refuse('id', `Master specialty id ${id} conflicts with another master specialty legacyValue`);
    }
    if (heldByAnother(indexById.get(legacyValue), index)) {
      refuse(
        'legacyValue',
        `Master specialty legacyValue ${legacyValue} conflicts with another master specialty id`,
      );
    }
  });
}

export const masterSpecialtiesConfigSchema = z
  .object({ items: z.array(masterSpecialtyItemSchema) })
  .superRefine(({ items }, context) => validateMasterSpecialtyIdentityUniqueness(items, context));
export type MasterSpecialtiesConfig = z.infer<typeof masterSpecialtiesConfigSchema>;

/** "MASTER_SPECIALTY_CONFIG_STALE": the catalogue has changed since the application was filled in. */
export const masterSpecialtyBusinessErrorResponseSchema = z.object({
  code: trimmedText(),
  businessStatus: trimmedText().optional(),
  message: z.string().optional(),
  details: z.unknown().optional(),
});
export type MasterSpecialtyBusinessErrorResponse = z.infer<typeof masterSpecialtyBusinessErrorResponseSchema>;
