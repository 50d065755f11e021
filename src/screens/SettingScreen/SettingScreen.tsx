import { useEffect } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ENV } from "@/platform/env";
import { getInstalledVersion } from "@/platform/installedVersion";
import { Analytics } from "@/services/analytics/Analytics";
import { POLICY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { SettingList } from "./components/SettingList";
import { useLogout } from "./useLogout";

const SCREENS = {
  MyInfoScreen: { event: "click_my_profile_set_btn", feature_name: "my_profile" },
  AlarmSettingScreen: { event: "click_push_set_btn", feature_name: "alarm_center" },
  ThemeSettingScreen: { event: "click_theme_set_btn", feature_name: "theme" },
} as const;

const POLICIES = {
  service_terms: `${POLICY_LINKS.SERVICE_TERMS}?theme=`,
  privacy_policy: `${POLICY_LINKS.PRIVACY_POLICY}?theme=`,
  youth_policy: `${POLICY_LINKS.YOUTH_POLICY}/?theme=`,
} as const;

/** The menu of what belongs to the account and the app. */
export default function SettingScreen() {
  const navigation = useRootNavigation();
  const openUrl = useOpenUrl();
  const { isDark } = useColors();
  const { logout, isLoggingOut } = useLogout();
  useEffect(() => {
    Analytics.logEvent("view_set_page", { feature_name: "set", service_detail: "set" });
  }, []);

  const openScreen = (name: keyof typeof SCREENS) => () => {
    const { event, feature_name } = SCREENS[name];
    Analytics.logEvent(event, { feature_name, service_detail: "set" });
    navigation.navigate(name);
  };
  const openPolicy = (type: keyof typeof POLICIES) => () => {
    Analytics.logEvent("click_term_page_btn", { feature_name: "term_page", service_detail: "set", type });
    void openUrl({ url: POLICIES[type] + (isDark ? "dark" : "light") });
  };

  return (
    <ScreenLayout>
      <NavigationHeader variant="modal" title="설정" onBackPress={navigation.goBack} />
      <SettingList
        version={ENV.ENV === "dev" ? getInstalledVersion() : ENV.APP_VERSION}
        isLoggingOut={isLoggingOut}
        onPressMyInfo={openScreen("MyInfoScreen")}
        onPressAlarmSetting={openScreen("AlarmSettingScreen")}
        onPressThemeSetting={openScreen("ThemeSettingScreen")}
        onPressServiceTerms={openPolicy("service_terms")}
        onPressPrivacyPolicy={openPolicy("privacy_policy")}
        onPressYouthProtectionPolicy={openPolicy("youth_policy")}
        onPressLogout={logout}
      />
    </ScreenLayout>
  );
}
