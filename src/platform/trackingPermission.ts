/** Only iOS has people decide whether apps may follow them. */
export async function requestTrackingPermission(): Promise<void> {}
