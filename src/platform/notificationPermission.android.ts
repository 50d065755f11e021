/*
 * Asks the system itself for the permission, and only on versions that require it; older ones
 * count as granted.
 */
import { Linking, PermissionsAndroid, Platform } from "react-native";
import { ENV } from "./env";

const PERMISSION = "android.permission.POST_NOTIFICATIONS";

/** Before Android 13 all apps may show notifications. */
const needsPermission = () => Number(Platform.Version) >= ENV.ANDROID_13_SDK_VERSION;

export const checkNotificationPermission = async (): Promise<boolean> =>
  !needsPermission() || PermissionsAndroid.check(PERMISSION);

/**
 * Shows no dialog if the permission is already there. Any result but "granted" counts as a
 * refusal.
 */
export const requestNotificationPermission = async (): Promise<boolean> =>
  (await checkNotificationPermission()) || (await PermissionsAndroid.request(PERMISSION)) === "granted";

export const openNotificationSettings = async () => Linking.openSettings();
