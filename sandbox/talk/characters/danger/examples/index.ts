/*
 * Gathers the example phrase sets into one lookup table keyed by language code, so a caller picks
 * a set by language.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { en } from './en';
import type { Examples } from './examples';
import { id } from './id';
import { km } from './km';
import { ms } from './ms';
import { th } from './th';
import { vi } from './vi';
import { zhCN } from './zh-cn';

/**
 * The Record type makes the compiler reject a missing or extra language. 'zh-CN' is quoted because
 * a hyphen cannot appear in an identifier, hence the zhCN import.
 */
export const EXAMPLES: Record<TranslationLanguage, Examples> = { en, 'zh-CN': zhCN, ms, th, id, vi, km };
