// Phones have none, and i18next would then look for "one" in every language. Of the app's, only English tells it apart.
class PhonePluralRules {
  constructor(private locale: string) {}
  select = (count: number) => (count === 1 && this.locale.startsWith('en') ? 'one' : 'other');
  resolvedOptions = () => ({ pluralCategories: this.locale.startsWith('en') ? ['one', 'other'] : ['other'] });
}

(Intl as { PluralRules?: unknown }).PluralRules ??= PhonePluralRules;
