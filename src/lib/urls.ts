/** `new URL` that returns undefined for invalid URLs. */
export function parseUrl(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}

type Param = string | number | boolean | null | undefined;

/** Appends the defined parameters to an absolute URL. */
export function getUrlWithParams(url: string, params: Record<string, Param>): string {
  const parsed = new URL(url);
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined && value !== null) parsed.searchParams.append(name, String(value));
  }
  return parsed.toString();
}

function encodeIfInvalid(segment: string): string {
  try {
    decodeURIComponent(segment);
    return segment;
  } catch {
    return encodeURIComponent(segment);
  }
}

/** An unescaped "%" would make `decodeURIComponent` throw. */
export function escapeInvalidPercents(path: string): string {
  const [route = "", ...query] = path.split("?");
  return [route.split("/").map(encodeIfInvalid).join("/"), ...query].join("?");
}

/** Web views only load these. Other schemes run code or leave the app. */
export const isWebUrl = (url: string) => /^https?:\/\//i.test(url);
