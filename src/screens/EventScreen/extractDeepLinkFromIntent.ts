/** Returns the `url=` parameter of an Android intent. */
export function extractDeepLinkFromIntent(address: string): string | null {
  const [, value] = /url=([^&]+)/.exec(address) ?? [];
  if (!value) return null;
  try {
    return decodeURIComponent(value);
  } catch {
    return null;
  }
}
