/*
 * Gathers the per-language text sets into one object, so a caller picks a language by indexing
 * with its translation code.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import type { Language } from '../language';
import { en } from './en';
import { id } from './id';
import { km } from './km';
import { ms } from './ms';
import { th } from './th';
import { vi } from './vi';
import { zh } from './zh-cn';

/**
 * Record makes the compiler demand an entry for each code in TranslationLanguage, so a new code
 * fails to build until its texts exist. 'zh-CN' is quoted because of the hyphen, and its value is
 * imported under the shorter name zh.
 */
export const LANGUAGES: Record<TranslationLanguage, Language> = { en, 'zh-CN': zh, ms, th, id, vi, km };
