/*
 * Decides by the system's version whether a permission is needed at all, and only then involves
 * the system.
 */
import { PermissionsAndroid, Platform } from "react-native";
import { ENV } from "@/platform/env";

const PERMISSION = "android.permission.POST_NOTIFICATIONS";

/** Older systems let every app show pushes. */
const needsPermission = () => Number(Platform.Version) >= ENV.ANDROID_13_SDK_VERSION;

export const checkNotificationPermission = async (): Promise<boolean> =>
  !needsPermission() || PermissionsAndroid.check(PERMISSION);

/**
 * The check comes first, so a permission already given, or not needed, opens no dialog.
 */
export const requestNotificationPermission = async (): Promise<boolean> =>
  (await checkNotificationPermission()) || (await PermissionsAndroid.request(PERMISSION)) === "granted";
