/** Only iOS needs a permission. */
export async function requestTrackingPermission(): Promise<void> {}
