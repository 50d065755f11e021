import { isPlainObject, mapValues } from "es-toolkit";

/** An answer as JSON. Pictures are stored by path; an app needs them under the address by which it reached us. */
export const completePictures = (answer: unknown, origin: string): string =>
  JSON.stringify(answer, (_key, value) =>
    typeof value === "string" && /^\/cdn(-cgi)?\//.test(value) ? origin + value : value,
  );

/** What an app sends, with the pictures that it had from us as paths again. */
export function storePictures<Value>(sent: Value, origin: string): Value {
  if (typeof sent === "string")
    return (sent.startsWith(`${origin}/cdn/`) ? sent.slice(origin.length) : sent) as Value;
  if (Array.isArray(sent)) return sent.map((each) => storePictures(each, origin)) as Value;
  if (!isPlainObject(sent)) return sent;
  return mapValues(sent, (value) => storePictures(value, origin)) as Value;
}
