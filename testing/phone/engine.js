// Hermes lacks these APIs.
delete Array.prototype.toSorted;
delete Array.fromAsync;
delete Object.groupBy;
delete Map.groupBy;
/**
 * Two steps above an array iterator is the prototype that built-in iterators share; emptying it
 * removes helpers such as map and filter.
 */
const iterators = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()));
for (const name of Object.getOwnPropertyNames(iterators)) delete iterators[name];
for (const name of Object.getOwnPropertyNames(Intl)) {
  if (!["DateTimeFormat", "NumberFormat", "Collator"].includes(name)) delete Intl[name];
}

const SUPPORTED_DATE = /^\d{4}(-\d\d(-\d\d)?)?(T|$)|^[A-Z][a-z]{2},? /;
/**
 * Unsupported text becomes NaN and so an invalid date. A day followed by a space and a time is
 * refused, for example, because the pattern wants a T or the end there.
 */
const read = (value) => (typeof value === "string" && !SUPPORTED_DATE.test(value) ? Number.NaN : value);
globalThis.Date = new Proxy(Date, {
  construct: (RealDate, [value, ...others], NewTarget) =>
    Reflect.construct(RealDate, value === undefined ? [] : [read(value), ...others], NewTarget),
  get: (RealDate, name) => (name === "parse" ? (text) => RealDate.parse(read(text)) : RealDate[name]),
});
