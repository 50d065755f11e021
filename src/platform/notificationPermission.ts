/*
 * Keeps the answer to the notification question at the push service, under the device's id. A
 * check only reads it; a request reads it, asks the user if it is still undecided, and writes the
 * answer back.
 */
import { Alert, Linking, Platform } from "react-native";
import { getUniqueDeviceId } from "./deviceInfo";
import { ENV } from "./env";

type Permission = "granted" | "undecided" | "denied";

/** The push service stores the permission of each device. */
const getDeviceUrl = async (path: string) =>
  `${ENV.PUSH_URL}/${encodeURIComponent(await getUniqueDeviceId())}/${path}`;

/**
 * A failed response throws, so that callers can tell an outage from a refusal.
 */
async function fetchPermission(): Promise<Permission> {
  const response = await fetch(await getDeviceUrl("permission"));
  if (!response.ok) throw new Error(`The push service responded with ${response.status}`);
  return (await response.json()).permission;
}

export const checkNotificationPermission = async (): Promise<boolean> =>
  (await fetchPermission()) === "granted";

const askUser = (title: string) =>
  new Promise<boolean>((resolve) => {
    // `confirm` blocks until it is answered, so the promise resolves at once.
    if (Platform.OS === "web") return resolve(window.confirm(title));
    Alert.alert(title, undefined, [
      { text: "허용 안 함", onPress: () => resolve(false) },
      { text: "허용", onPress: () => resolve(true) },
    ]);
  });

/** Asks only once. Afterwards the permission can only be changed in the settings. */
export async function requestNotificationPermission(): Promise<boolean> {
  const current = await fetchPermission();
  // After an earlier refusal this returns false without a dialog.
  if (current !== "undecided") return current === "granted";
  const isGranted = await askUser("타비오에서 알림을 보내도록 허용할까요?");
  const permission: Permission = isGranted ? "granted" : "denied";
  // Awaited before returning, so a lost connection rejects the request even though the user has
  // answered.
  await fetch(await getDeviceUrl("permission"), {
    method: "PUT",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ permission }),
  });
  return isGranted;
}

export async function openNotificationSettings(): Promise<void> {
  if (Platform.OS !== "web") return Linking.openSettings();
  // Opened before the first `await`, or browsers block the tab.
  const tab = window.open("about:blank");
  const url = await getDeviceUrl("settings");
  // `tab` is null if the browser blocked it.
  if (tab) tab.location.href = url;
}
