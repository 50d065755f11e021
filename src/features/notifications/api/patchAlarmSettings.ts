import type { AlarmSettingsChange } from "@/features/notifications/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const patchAlarmSettings = (change: AlarmSettingsChange) =>
  ApiInstance.Tavio.patch<void>("/alarm/settings", change);
