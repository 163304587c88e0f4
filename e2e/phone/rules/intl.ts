// The engine's Intl on phones knows no plurals, and hears some of what it is asked for otherwise, without a word. Here
// that is an error, in the unit tests too. What runs beside the app there is none of a phone's.

type Options = [locale?: unknown, form?: { calendar?: string; currencyDisplay?: string }];

const MISHEARD: [string, (...options: Options) => boolean | undefined][] = [
  ["Android writes it in the phone's own language: ask for zh", (locale) => /^zh-/.test(String(locale))],
  ["A phone keeps to the language's own calendar", (_, form) => form?.calendar === 'gregory'],
  ['A phone writes CN¥', (_, form) => form?.currencyDisplay === 'narrowSymbol'],
];

const isAskedByApp = () => {
  const asker = new Error().stack
    ?.split('\n')
    .find((line) => /:\d+/.test(line) && !line.includes(__filename));
  return !/\/(?:sandbox|tools)\//.test(asker ?? '');
};

function listen(options: Options) {
  const [why] = MISHEARD.find(([, isMisheard]) => isMisheard(...options)) ?? [];
  if (why && isAskedByApp()) throw new Error(why);
}

Reflect.deleteProperty(Intl, 'PluralRules');

for (const name of ['DateTimeFormat', 'NumberFormat'] as const)
  Object.assign(Intl, {
    [name]: new Proxy(Intl[name], {
      apply(make, _, options: Options) {
        listen(options);
        return Reflect.apply(make, undefined, options);
      },
      construct(make, options: Options) {
        listen(options);
        return Reflect.construct(make, options);
      },
    }),
  });

for (const prototype of [Date.prototype, Number.prototype])
  for (const name of ['toLocaleString', 'toLocaleDateString', 'toLocaleTimeString']) {
    const write = Reflect.get(prototype, name);
    const value = function (this: unknown, ...options: Options) {
      listen(options);
      return write.apply(this, options);
    };
    if (write) Object.defineProperty(prototype, name, { value, configurable: true, writable: true });
  }

export const breaches = {
  'a Chinese date by its country': [() => new Date().toLocaleDateString('zh-CN'), /ask for zh/],
  "a calendar that isn't the language's": [
    () => new Intl.DateTimeFormat('th', { calendar: 'gregory' }),
    /own calendar/,
  ],
};
