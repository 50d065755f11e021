import { ApiInstance } from "@/services/http/ApiInstance";

/** Takes this device's push token off the signed-in account. */
export const deleteDeviceToken = () => ApiInstance.Tavio.delete<void>("/device/token");
