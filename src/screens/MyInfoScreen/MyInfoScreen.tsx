import { useEffect } from "react";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { MyInfoList } from "./components/MyInfoList";
import { useMyInfoForm } from "./useMyInfoForm";

const event = { feature_name: "my_profile", service_detail: "set" };

/** The account: its mail address, what the reader tells of themselves, and the way out. */
export default function MyInfoScreen() {
  const navigation = useRootNavigation();
  const email = useCurrentUserStore(({ currentUser }) => currentUser?.email ?? "");
  const form = useMyInfoForm();
  useEffect(() => void Analytics.logEvent("view_my_profile_set_page", event), []);

  return (
    <ScreenLayout>
      <NavigationHeader variant="modal" title="내 정보" onBackPress={navigation.goBack} />
      <MyInfoList
        {...form}
        email={email}
        onPressDeleteUser={() => {
          Analytics.logEvent("click_withdraw_btn", event);
          navigation.navigate("UnregisterScreen");
        }}
      />
    </ScreenLayout>
  );
}
