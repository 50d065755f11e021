import type { AlarmSettings, AlarmSettingsChange } from "@/features/notifications/records";

/** Whether all that a change would switch on is on. */
export const hasAllSwitches = ({ detail }: AlarmSettings, wanted: AlarmSettingsChange["detail"] = {}) =>
  Object.entries(wanted).every(([group, switches]) =>
    Object.keys(switches).every((name) => (detail as Record<string, Record<string, boolean>>)[group]?.[name]),
  );
