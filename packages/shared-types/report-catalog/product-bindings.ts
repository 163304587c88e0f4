/*
 * Describes which payment product each provider charges for a report, and finds the one for a
 * method and price tier. Stored values are first turned into clean tiers of three keys and then
 * parsed by the strict schema, so the lookup can rely on every key being text or null.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import type { ReportPurchasePriceTier } from './offers';
import type { ReportPurchaseMethod } from './payment-methods';

/**
 * Null means that no product is bound; a missing key becomes null as well.
 */
const productKeySchema = trimmedText(1, 120).nullable().default(null);

/** The payment product for each provider; "cnProvider" serves Alipay and WeChat Pay. */
const tierShape = { apple: productKeySchema, cnProvider: productKeySchema, google: productKeySchema };

export const reportPaymentProductBindingTierSchema = z.strictObject(tierShape);
export type ReportPaymentProductBindingTier = z.infer<typeof reportPaymentProductBindingTierSchema>;

export const reportPaymentProductBindingSelectionSchema = z
  .strictObject({
    ...tierShape,
    first: reportPaymentProductBindingTierSchema.optional(),
    normal: reportPaymentProductBindingTierSchema.optional(),
  })
  .superRefine((selection, context) => {
    // Nulls are skipped, so several providers may be unbound at once. With apple and google both
    // 'k', the issue lands on google, because apple is visited first.
    const bound = new Set<string>();
    for (const provider of ['apple', 'google', 'cnProvider'] as const) {
      const productKey = selection[provider];
      if (productKey === null) continue;
      if (bound.has(productKey)) {
        context.addIssue({
          code: 'custom',
          path: [provider],
          message: 'A payment product cannot be bound to multiple providers',
        });
      }
      bound.add(productKey);
    }
  });
export type ReportPaymentProductBindingSelection = z.infer<typeof reportPaymentProductBindingSelectionSchema>;

/**
 * Arrays, null and plain values count as having no fields, so they end up as three null keys
 * instead of failing.
 */
const fieldsOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value } : {};

/**
 * A number such as 123 becomes '123', an object its JSON text, and blank text null.
 */
function productKeyOf(value: unknown): string | null {
  if (value === null || value === undefined) return null;
  const text = typeof value === 'string' ? value : JSON.stringify(value);
  return text.trim() || null;
}

function tierOf(value: unknown): ReportPaymentProductBindingTier {
  const { apple, cnProvider, google } = fieldsOf(value);
  return {
    apple: productKeyOf(apple),
    cnProvider: productKeyOf(cnProvider),
    google: productKeyOf(google),
  };
}

/** Reads any stored form of a selection; throws when its keys break the rules. */
export function normalizeReportPaymentProductBindingSelection(
  value: unknown,
): ReportPaymentProductBindingSelection {
  const fields = fieldsOf(value);
  // Only known fields are copied, so extra stored ones never reach the strict schema. Testing with
  // "in" keeps a tier that is stored as null: it becomes a tier of three nulls, while a missing
  // tier stays absent.
  return reportPaymentProductBindingSelectionSchema.parse({
    ...tierOf(fields),
    ...('first' in fields && { first: tierOf(fields.first) }),
    ...('normal' in fields && { normal: tierOf(fields.normal) }),
  });
}

/** The first price has products of its own; the normal one falls back to the selection's own fields. */
export function getReportPaymentProductBindingKey(
  selection: ReportPaymentProductBindingSelection,
  method: ReportPurchaseMethod,
  tier: ReportPurchasePriceTier = 'normal',
): string | null {
  // The fallback works on the whole tier: a normal tier whose apple key is null gives null for
  // Apple, even if the selection has an apple key itself.
  const binding = tier === 'first' ? selection.first : (selection.normal ?? selection);
  if (!binding) return null;
  switch (method) {
    case 'apple':
      return binding.apple;
    case 'google':
      return binding.google;
    case 'alipay':
    case 'wechat':
      return binding.cnProvider;
    // Coins have no payment product.
    default:
      return null;
  }
}

export function getReportPaymentProductKey(reportId: string, productName: string): string {
  return `report:${reportId}:${productName}`;
}
