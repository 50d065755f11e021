/*
 * Two menu rows that lead to the personalisation and the notification settings; they only
 * navigate, and show nothing of the values that are set there.
 */
import { SettingRow } from "@/components/storyChat/settings/SettingRow";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** What the home shows, and what pushes tell. */
export function PreferenceRows() {
  const navigation = useRootNavigation();
  return (
    <>
      <SettingRow label="개인 맞춤 설정" onPress={() => navigation.navigate("PersonalizedSettingsScreen")} />
      <SettingRow label="알림 설정" onPress={() => navigation.navigate("AlarmSettingScreen")} />
    </>
  );
}
