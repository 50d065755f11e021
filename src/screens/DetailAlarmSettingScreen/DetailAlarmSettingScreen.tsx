import { useToast } from "@/components/common/popups/useToast";
import { CategoryAlarmToggleItem } from "@/components/notifications/AlarmSettingItems";
import { AlarmSettingsLayout, logPushToggle } from "@/components/notifications/AlarmSettingsLayout";
import { useAlarmSettings, usePatchAlarmSettings } from "@/features/notifications/alarmSettings";
import { useNotificationStore } from "@/features/notifications/permission";
import type { AlarmGroup } from "@/features/notifications/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { DETAIL_ALARM_MAP, TITLE_MAP } from "./DETAIL_ALARM_MAP";

/** The kinds of push in one group, each with its switch. */
export default function DetailAlarmSettingScreen() {
  const key = useRootRoute<"DetailAlarmSettingScreen">().params.key as AlarmGroup;
  const switches: Record<string, boolean> = useAlarmSettings().alarmSettings.detail[key];
  const hasPermission = useNotificationStore((state) => state.hasPermission);
  const { mutateAsync: patchAlarmSettings, isPending, variables } = usePatchAlarmSettings();
  const toast = useToast();

  async function onPressAlarm({ isOn, type }: { isOn: boolean; type: string }) {
    logPushToggle(type, !isOn);
    try {
      await patchAlarmSettings({ detail: { [key]: { [type]: !isOn } } });
      toast({ title: "설정이 변경되었어요" });
    } catch {
      // It has been said, and the switch is where it was.
    }
  }

  const isChanging = (type: string) =>
    isPending && type in ((variables.detail?.[key] as Record<string, boolean> | undefined) ?? {});
  return (
    <AlarmSettingsLayout title={TITLE_MAP[key]}>
      {DETAIL_ALARM_MAP[key].map(({ type, name, description }) => (
        <CategoryAlarmToggleItem
          key={type}
          type={type}
          name={name}
          description={description}
          isEnabled={switches[type] ?? false}
          disabled={!hasPermission}
          onPressAlarm={(pressed) => {
            if (!isChanging(type)) void onPressAlarm(pressed);
          }}
        />
      ))}
    </AlarmSettingsLayout>
  );
}
