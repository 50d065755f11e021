import { isPlainObject, mapValues } from "es-toolkit";

/** Serialises a response. Picture paths get the origin that the app uses. */
export const completePictures = (answer: unknown, origin: string): string =>
  JSON.stringify(answer, (_key, value) =>
    typeof value === "string" && /^\/cdn(-cgi)?\//.test(value) ? origin + value : value,
  );

/** Removes the origin from picture URLs in a request. */
export function storePictures<Value>(sent: Value, origin: string): Value {
  if (typeof sent === "string")
    return (sent.startsWith(`${origin}/cdn/`) ? sent.slice(origin.length) : sent) as Value;
  if (Array.isArray(sent)) return sent.map((each) => storePictures(each, origin)) as Value;
  if (!isPlainObject(sent)) return sent;
  return mapValues(sent, (value) => storePictures(value, origin)) as Value;
}
