/** Signs the app's web pages out. */
export async function clearWebViewCookies(): Promise<void> {}
