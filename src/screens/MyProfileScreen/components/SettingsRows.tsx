/*
 * Menu rows for announcements, customer service and settings, each opening its own screen. The
 * caller passes in isSignedIn, and without it the settings row is not rendered at all rather than
 * shown as disabled.
 */
import { SettingRow } from "@/components/storyChat/settings/SettingRow";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Notices and help are there for guests, too. */
export function SettingsRows({ isSignedIn }: { isSignedIn: boolean }) {
  const navigation = useRootNavigation();
  return (
    <>
      <SettingRow label="공지사항" onPress={() => navigation.navigate("AnnouncementListScreen")} />
      <SettingRow label="고객센터" onPress={() => navigation.navigate("CustomerServiceScreen")} />
      {isSignedIn && <SettingRow label="설정" onPress={() => navigation.navigate("SettingScreen")} />}
    </>
  );
}
