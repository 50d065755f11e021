type Param = string | number | boolean | null | undefined;

/** Appends the parameters that have a value; `url` must be absolute. */
export function getUrlWithParams(url: string, params: Record<string, Param>): string {
  const address = new URL(url);
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined && value !== null) address.searchParams.append(name, String(value));
  }
  return address.toString();
}
