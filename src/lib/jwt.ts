/**
 * Decodes a token's middle part into its claims; a token that can't be read gives undefined
 * instead of an error.
 */
export type JwtClaims = { exp?: number; id?: string };

/** Reads the claims without verifying the signature. */
export function readJwtClaims(token: string): JwtClaims | undefined {
  try {
    const body = token.split(".")[1]?.replace(/-/g, "+").replace(/_/g, "/");
    if (!body) return undefined;
    // `atob` yields one character per byte, so the bytes are decoded as UTF-8 to keep other
    // scripts intact.
    const bytes = Uint8Array.from(atob(body), (char) => char.charCodeAt(0));
    const claims: unknown = JSON.parse(new TextDecoder().decode(bytes));
    return typeof claims === "object" && claims !== null ? (claims as JwtClaims) : undefined;
  } catch {
    return undefined;
  }
}
