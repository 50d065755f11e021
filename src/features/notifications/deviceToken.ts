import { getCodePushVersion } from "@/platform/codePush";
import { getUniqueDeviceId } from "@/platform/deviceInfo";
import { ENV, PLATFORM } from "@/platform/env";
import { getPushToken } from "@/platform/pushMessaging";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { DeviceTokenRegistration } from "./records";

const postDeviceToken = (registration: DeviceTokenRegistration) =>
  ApiInstance.Tavio.post<void>("/device/token", registration);

/** Unregisters this device from the signed-in account. */
export const deleteDeviceToken = () => ApiInstance.Tavio.delete<void>("/device/token");

async function saveToken(deviceToken: string): Promise<void> {
  const [codePushVersion, deviceId] = await Promise.all([getCodePushVersion(), getUniqueDeviceId()]);
  const device = { deviceId, deviceType: "APP", platform: PLATFORM } as const;
  await postDeviceToken({ deviceToken, ...device, version: ENV.APP_VERSION, codePushVersion });
}

const operations = { fetchDeviceToken: getPushToken, saveToken };

export const useNotificationToken = () => operations;
