/*
 * Provides the push token and registers it with the server, along with details of the device and
 * the installed app. Fetching and saving are separate steps: the caller passes the token on.
 */
import { getCodePushVersion } from "@/platform/codePush";
import { getUniqueDeviceId } from "@/platform/deviceInfo";
import { ENV, PLATFORM } from "@/platform/env";
import { getPushToken } from "@/platform/pushMessaging";
import { postDeviceToken } from "./api/postDeviceToken";

async function saveToken(deviceToken: string): Promise<void> {
  // Neither lookup needs the other, so they run together. If one rejects, nothing is posted.
  const [codePushVersion, deviceId] = await Promise.all([getCodePushVersion(), getUniqueDeviceId()]);
  const device = { deviceId, deviceType: "APP", platform: PLATFORM } as const;
  await postDeviceToken({ deviceToken, ...device, version: ENV.APP_VERSION, codePushVersion });
}

const operations = { fetchDeviceToken: getPushToken, saveToken };

/** The device's address for push messages, and its registration with the account. */
export const useNotificationToken = () => operations;
