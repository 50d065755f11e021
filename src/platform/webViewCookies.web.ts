/** A browser's cookies are its owner's. */
export async function clearWebViewCookies(): Promise<void> {}
