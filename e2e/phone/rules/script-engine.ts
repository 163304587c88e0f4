// What phones' script engine lacks of Node's. The globals that it lacks stand in `faults.ts`.

function take(from: object, names: string) {
  for (const name of names.split(' ')) Reflect.deleteProperty(from, name);
}

take(Intl, 'DisplayNames DurationFormat ListFormat Locale RelativeTimeFormat Segmenter supportedValuesOf');
for (const type of [Intl.DateTimeFormat, Intl.NumberFormat])
  take(type.prototype, 'formatRange formatRangeToParts');
take(Array.prototype, 'toSorted');
take(Object.getPrototypeOf(Int8Array.prototype), 'toReversed toSorted with');

// What has come since Node 20, for those who run this in a newer one.
take(Object, 'groupBy');
take(Map, 'groupBy');
take(Array, 'fromAsync');
take(Promise, 'try withResolvers');
take(RegExp, 'escape');
take(globalThis, 'Iterator');
take(
  Object.getPrototypeOf(Object.getPrototypeOf([].values())),
  'drop every filter find flatMap forEach map reduce some take toArray',
);

export const breaches = {
  'a method that phones lack': [() => ['b', 'a'].toSorted(), /toSorted/],
};
