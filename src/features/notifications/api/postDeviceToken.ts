import type { DeviceTokenRegistration } from "@/features/notifications/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** Has push messages for the signed-in account delivered to this device. */
export const postDeviceToken = (registration: DeviceTokenRegistration) =>
  ApiInstance.Tavio.post<void>("/device/token", registration);
