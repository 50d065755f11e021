import { requestTrackingPermissionsAsync } from "expo-tracking-transparency";

/** The system asks once for each installation. */
export async function requestTrackingPermission(): Promise<void> {
  await requestTrackingPermissionsAsync();
}
