import { getUniqueDeviceId } from "@/platform/deviceInfo";
import { ENV } from "@/platform/env";

/** The push service plays the device's settings. The tab is opened at once: after a wait browsers refuse to. */
export async function openNotificationSettings() {
  const tab = window.open("about:blank");
  const address = `${ENV.PUSH_URL}/${encodeURIComponent(await getUniqueDeviceId())}/settings`;
  if (tab) tab.location.href = address;
}
