import { isPlainObject, mapValues } from "es-toolkit";

/**
 * Whether a picture is hosted by this backend. Pictures on other hosts are rejected, since their owners could track
 * users. Endpoints receive URLs as paths, see `removePictureOrigin`.
 */
export const isHostedPicture = (address: unknown): address is string =>
  typeof address === "string" && /^\/cdn\/[\w%./-]+$/.test(address) && !address.includes("..");

/** Reference definitions and link targets in Markdown. */
const REFERENCES = /\]:\s*<?(?:https?:)?\/\//i;
const LINKS = /\]\(\s*<?([^\s)>]*)/g;

/**
 * Whether a Markdown text contains pictures from other hosts. `around` is all text that is rendered together with it,
 * since it can contain the reference definitions.
 */
export const hasExternalPicture = (text: string, around = text): boolean =>
  (around.includes("![") && REFERENCES.test(text)) ||
  (text.includes("![") && [...text.matchAll(LINKS)].some(([, address]) => !isHostedPicture(address)));

/** Serialises a response. Picture paths get the origin that the app uses. */
export const stringifyWithOrigin = (answer: unknown, origin: string): string =>
  JSON.stringify(answer, (_key, value) =>
    typeof value === "string" && /^\/cdn(-cgi)?\//.test(value) ? origin + value : value,
  );

/** Removes the origin from picture URLs in a request. */
export function removePictureOrigin<Value>(sent: Value, origin: string): Value {
  if (typeof sent === "string")
    return (sent.startsWith(`${origin}/cdn/`) ? sent.slice(origin.length) : sent) as Value;
  if (Array.isArray(sent)) return sent.map((each) => removePictureOrigin(each, origin)) as Value;
  if (!isPlainObject(sent)) return sent;
  return mapValues(sent, (value) => removePictureOrigin(value, origin)) as Value;
}
