import { getCountries, isValidPhoneNumber } from 'libphonenumber-js/min';
import { z } from 'zod';

const digitsOf = (text: string) => text.replace(/[^0-9]/g, '');

/** Numbers that the operations console hands out for trials; no country uses the prefix. */
export function isConsoleOnlyPhoneNumber(phoneNumber: string): boolean {
  return digitsOf(phoneNumber).startsWith('999');
}

export function isValidInternationalPhoneNumber(phoneNumber: string): boolean {
  const digits = digitsOf(phoneNumber);
  return digits !== '' && isValidPhoneNumber(`+${digits}`);
}

/** Kept as it was typed, spaces and dashes included. */
export const phoneNumberSchema = z
  .string()
  .trim()
  .min(1)
  .refine((text) => isConsoleOnlyPhoneNumber(text) || isValidInternationalPhoneNumber(text), {
    message: 'Phone number must be a valid international phone number',
  });

export const authPhoneCountrySchema = z.enum(getCountries());
export type AuthPhoneCountry = z.infer<typeof authPhoneCountrySchema>;
