/*
 * Presents the alarm center: a settings button and a tab per alarm category, each tab holding an
 * AlarmList. AlarmScreen owns the tab index and shares it with Tabs and with useAlarmHandlers,
 * which logs what the user does and carries out the navigation. A pressed alarm travels from the
 * list through onPressAlarm to its link.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Tabs } from "@/components/common/tabs/Tabs";
import { ALARM_TABS } from "@/features/alarms/alarms";
import type { Alarm } from "@/features/alarms/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AlarmList } from "./AlarmList";

function useAlarmHandlers({ screenName, tabIndex }: { screenName: string; tabIndex: number }) {
  const navigation = useRootNavigation();
  const openUrl = useOpenUrl();
  // The extra properties are spread last, so an event could override a shared field by using its
  // name.
  const log = (event: string, properties = {}) =>
    Analytics.logEvent(event, {
      feature_name: "alarm_center",
      screen_name: screenName,
      service_detail: "set",
      ...properties,
    });
  // An effect event sees the current screenName without being a dependency, so the view is logged
  // on mount and not again when the name changes.
  const logView = useEffectEvent(() => log("view_alarm_center_page"));
  useEffect(() => logView(), []);

  return {
    onPressSettings() {
      log("click_push_set_btn");
      navigation.navigate("AlarmSettingScreen");
    },
    // Takes the title from the index passed in, so it doesn't depend on tabIndex having been
    // updated. An index outside the tabs gives an undefined category.
    onIndexChange: (index: number) =>
      log("click_alarm_center_category_btn", { noti_category: ALARM_TABS[index]?.title }),
    // The press is logged under the selected tab before the link is opened; nothing waits for the
    // opening to finish.
    onPressAlarm({ _id, appLink }: Alarm) {
      log("click_alarm_center_noti_btn", { noti_category: ALARM_TABS[tabIndex]?.title, noti_id: _id });
      void openUrl({ url: appLink });
    },
  };
}

export default function AlarmScreen() {
  const [tabIndex, setTabIndex] = useState(0);
  const { onPressSettings, onIndexChange, onPressAlarm } = useAlarmHandlers({
    screenName: "AlarmScreen",
    tabIndex,
  });
  // The tab key doubles as the alarm category that the list requests, so the keys must be valid
  // categories.
  const tabs = ALARM_TABS.map(({ key, title }) => ({
    key,
    title,
    renderComponent: () => <AlarmList type={key} onPressAlarm={onPressAlarm} />,
  }));
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation
        back
        title="알림"
        RightElement={
          <Pressable role="button" accessibilityLabel="알림 설정" hitSlop={12} onPress={onPressSettings}>
            <Typo size="sm" weight="medium" fontColor="lineGray1">
              설정
            </Typo>
          </Pressable>
        }
      />
      <Tabs
        tabs={tabs}
        customIndex={tabIndex}
        setCustomIndex={setTabIndex}
        onIndexChange={onIndexChange}
        tabSize="sm"
        tabLeading="none"
        tabWeight="semibold"
        showTabSeparator
        lazy
      />
    </ScreenLayout>
  );
}
