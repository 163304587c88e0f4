/*
 * Makes random identifiers: UUIDs, and short ones from 16 random bytes.
 */
import * as Crypto from 'expo-crypto';
import { encodeShortId } from './short-id';

export const newUuid = (): string => Crypto.randomUUID();
export const newShortId = (): string => encodeShortId(Crypto.getRandomBytes(16));
