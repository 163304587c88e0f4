/*
 * Gathers the patterns of the languages under their codes; `Record` makes the compiler ask for one
 * entry per `TranslationLanguage`.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { en } from './en';
import { id } from './id';
import { km } from './km';
import { ms } from './ms';
import { th } from './th';
import { vi } from './vi';
import type { Ways } from './ways';
import { zhCN } from './zh-cn';

export const WAYS: Record<TranslationLanguage, Ways> = { en, 'zh-CN': zhCN, ms, th, id, vi, km };
