/**
 * Both exports give the browser's own text, so no fallback is needed.
 */
export const fixedUserAgent = navigator.userAgent;

export const getUserAgent = async () => navigator.userAgent;
