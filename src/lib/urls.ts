/** `new URL` for texts from outside: nothing when it isn't an address. */
export function parseUrl(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}

type Param = string | number | boolean | null | undefined;

/** Appends the parameters that have a value; `url` must be absolute. */
export function getUrlWithParams(url: string, params: Record<string, Param>): string {
  const address = new URL(url);
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined && value !== null) address.searchParams.append(name, String(value));
  }
  return address.toString();
}

function encodeStray(segment: string): string {
  try {
    decodeURIComponent(segment);
    return segment;
  } catch {
    return encodeURIComponent(segment);
  }
}

/** A stray "%" makes a whole path unreadable; it is meant as it stands. */
export function escapeInvalidPercents(path: string): string {
  const [route = "", ...query] = path.split("?");
  return [route.split("/").map(encodeStray).join("/"), ...query].join("?");
}
