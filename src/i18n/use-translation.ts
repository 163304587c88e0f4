import { useTranslation as useUncheckedTranslation } from 'react-i18next';
import type { appI18n } from './instance';
import type { Namespace } from './namespaces';
import type { Translate } from './text-keys';

/** The library's hook, with a `t` that takes only keys that exist. */
export const useTranslation = useUncheckedTranslation as unknown as <Name extends Namespace = 'common'>(
  namespace?: Name | readonly [Name, ...Namespace[]],
) => { t: Translate<Name>; i18n: typeof appI18n };
