import { useState } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Tabs } from "@/components/common/tabs/Tabs";
import { ALARM_TABS } from "@/features/alarms/alarms";
import { AlarmList } from "./components/AlarmList";
import { useAlarmHandlers } from "./useAlarmHandlers";

/** What the reader has been told, by category. */
export default function AlarmScreen() {
  const [tabIndex, setTabIndex] = useState(0);
  const { onPressSettings, onIndexChange, onPressAlarm } = useAlarmHandlers({
    screenName: "AlarmScreen",
    tabIndex,
  });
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
