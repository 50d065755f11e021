/**
 * Resolves at once without clearing anything; callers await it as on phones.
 */
export async function clearWebViewCookies(): Promise<void> {}
