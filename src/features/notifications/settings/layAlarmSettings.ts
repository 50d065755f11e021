import type { AlarmSettings, AlarmSettingsChange } from "@/features/notifications/records";

/** The settings after a change; what it doesn't name stays. */
export const layAlarmSettings = (
  { basic, detail }: AlarmSettings,
  change: AlarmSettingsChange,
): AlarmSettings => ({
  basic: { ...basic, ...change.basic },
  detail: {
    ...detail,
    etcSettings: { ...detail.etcSettings, ...change.detail?.etcSettings },
    newsSettings: { ...detail.newsSettings, ...change.detail?.newsSettings },
    socialSettings: { ...detail.socialSettings, ...change.detail?.socialSettings },
  },
});
