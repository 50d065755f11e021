/*
 * Reads the alarm settings; the type comes from the notifications feature.
 */
import type { AlarmSettings } from "@/features/notifications/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getAlarmSettings = () => ApiInstance.Tavio.get<AlarmSettings>("/alarm/settings");
