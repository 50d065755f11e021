/*
 * Supplies the alarm center's event handlers and logs its page view on mount. The handlers share
 * one log function that adds the common fields, and those that lead elsewhere log before they
 * navigate.
 */
import { useEffect, useEffectEvent } from "react";
import { ALARM_TABS } from "@/features/alarms/alarms";
import type { Alarm } from "@/features/alarms/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

export function useAlarmHandlers({ screenName, tabIndex }: { screenName: string; tabIndex: number }) {
  const navigation = useRootNavigation();
  const openUrl = useOpenUrl();
  const log = (event: string, properties = {}) =>
    Analytics.logEvent(event, {
      feature_name: "alarm_center",
      screen_name: screenName,
      service_detail: "set",
      ...properties,
    });
  // Reads the latest screenName without making the effect depend on it.
  const logView = useEffectEvent(() => log("view_alarm_center_page"));
  useEffect(() => logView(), []);

  return {
    onPressSettings() {
      log("click_push_set_btn");
      navigation.navigate("AlarmSettingScreen");
    },
    // The new index names the category here, while onPressAlarm uses the tabIndex given to the
    // hook.
    onIndexChange: (index: number) =>
      log("click_alarm_center_category_btn", { noti_category: ALARM_TABS[index]?.title }),
    onPressAlarm({ _id, appLink }: Alarm) {
      log("click_alarm_center_noti_btn", { noti_category: ALARM_TABS[tabIndex]?.title, noti_id: _id });
      // The promise is dropped on purpose, so the handler returns at once.
      void openUrl({ url: appLink });
    },
  };
}
