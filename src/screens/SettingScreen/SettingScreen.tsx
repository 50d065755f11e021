/*
 * Shows the settings menu and carries out its actions. SettingScreen builds one handler per row,
 * which logs an event and then opens an app screen or a policy page, and passes them to
 * SettingList, which only draws. Logging out runs through useLogout, whose busy flag travels the
 * same way and blocks the button while the request runs. The rows' targets and event names come
 * from the SCREENS and POLICIES tables.
 */
import ArrowUpRight from "lucide-react-native/icons/arrow-up-right";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import LogOut from "lucide-react-native/icons/log-out";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { MyPageListItem } from "@/components/common/lists/MyPageListItem";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useUnsetUserSession } from "@/features/signIn/unsetUserSession";
import { getInstalledVersion } from "@/platform/deviceInfo";
import { ENV } from "@/platform/env";
import { Analytics } from "@/services/analytics/Analytics";
import { POLICY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Runs the sign-out and tracks whether it is under way.
 */
function useLogout() {
  const unsetUserSession = useUnsetUserSession();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  // The flag goes up before the call, so the button is disabled while the session is being
  // removed. Only a failure lowers it again, which lets the user retry after the toast. After
  // success it stays up, so the button doesn't become active again on this screen.
  function logout() {
    setIsLoggingOut(true);
    unsetUserSession().catch((error) => {
      setIsLoggingOut(false);
      handleErrorWithToast(error);
    });
  }

  return { logout, isLoggingOut };
}

/**
 * The list holds no state of its own. Everything that changes, and each action, comes in through
 * these props.
 */
type Props = {
  /**
   * Display text, already chosen for the environment by the screen.
   */
  version: string;
  isLoggingOut: boolean;
  onPressMyInfo: () => void;
  onPressAlarmSetting: () => void;
  onPressThemeSetting: () => void;
  onPressServiceTerms: () => void;
  onPressPrivacyPolicy: () => void;
  onPressYouthProtectionPolicy: () => void;
  onPressLogout: () => void;
};

/**
 * The busy style is added to the logout style and only dims the row. Blocking presses is the job
 * of the disabled prop.
 */
const styles = StyleSheet.create({
  logout: { height: 40, flexDirection: "row", alignItems: "center", gap: 6 },
  busy: { opacity: 0.5 },
});

/**
 * Spacing shared by the three groups of rows, so that they line up.
 */
const group = { ph: 20, pv: 12, gap: 4 };

/**
 * A chevron marks rows that open another screen of the app. The element never changes, so it is
 * created once and used by several rows.
 */
const screenIcon = (
  <ThemedIcon color="lineGray1" width={24}>
    <ChevronRight />
  </ThemedIcon>
);
/**
 * The diagonal arrow marks rows that open a policy page by its address.
 */
const pageIcon = (
  <ThemedIcon color="lineGray1" width={24}>
    <ArrowUpRight />
  </ThemedIcon>
);

/**
 * The rest parameter gathers the handlers under press, apart from the two values that are
 * displayed. The version row has no onPress, as it only shows text. While logging out, the button
 * is disabled, dimmed and announced as busy, all from the same flag.
 */
const SettingList = ({ version, isLoggingOut, ...press }: Props) => (
  <ScrollView>
    <VStack {...group}>
      <MyPageListItem title="내 정보" rightIcon={screenIcon} onPress={press.onPressMyInfo} />
      <MyPageListItem title="알림 설정" rightIcon={screenIcon} onPress={press.onPressAlarmSetting} />
      <MyPageListItem title="테마" rightIcon={screenIcon} onPress={press.onPressThemeSetting} />
    </VStack>
    <Divider />
    <VStack {...group}>
      <MyPageListItem title="서비스 이용약관" rightIcon={pageIcon} onPress={press.onPressServiceTerms} />
      <MyPageListItem title="개인정보 처리방침" rightIcon={pageIcon} onPress={press.onPressPrivacyPolicy} />
      <MyPageListItem
        title="청소년 보호 정책"
        rightIcon={pageIcon}
        onPress={press.onPressYouthProtectionPolicy}
      />
    </VStack>
    <Divider />
    <VStack {...group}>
      <MyPageListItem
        title="버전 정보"
        rightElement={
          <Typo weight="medium" fontColor="lineGray1">
            {version}
          </Typo>
        }
      />
      <Pressable
        role="button"
        pressedEffect
        aria-busy={isLoggingOut}
        disabled={isLoggingOut}
        style={[styles.logout, isLoggingOut && styles.busy]}
        onPress={press.onPressLogout}
      >
        <ThemedIcon color="brandStroke" width={16}>
          <LogOut />
        </ThemedIcon>
        <Typo size="sm" weight="medium" fontColor="brandStroke">
          로그아웃
        </Typo>
      </Pressable>
    </VStack>
  </ScrollView>
);

/**
 * The keys are route names: openScreen uses them both to find the event and to navigate. A new row
 * needs an entry here before openScreen accepts its name.
 */
const SCREENS = {
  MyInfoScreen: { event: "click_my_profile_set_btn", feature_name: "my_profile" },
  AlarmSettingScreen: { event: "click_push_set_btn", feature_name: "alarm_center" },
  ThemeSettingScreen: { event: "click_theme_set_btn", feature_name: "theme" },
} as const;

/**
 * Each address ends in "theme=", so openPolicy must append "dark" or "light" to complete it. The
 * keys are sent as the type in the event, so renaming one changes the logged data.
 */
const POLICIES = {
  service_terms: `${POLICY_LINKS.SERVICE_TERMS}?theme=`,
  privacy_policy: `${POLICY_LINKS.PRIVACY_POLICY}?theme=`,
  youth_policy: `${POLICY_LINKS.YOUTH_POLICY}/?theme=`,
} as const;

export default function SettingScreen() {
  const navigation = useRootNavigation();
  const openUrl = useOpenUrl();
  const { isDark } = useColors();
  const { logout, isLoggingOut } = useLogout();
  // The empty dependency list logs the view once per mount, not on each render or on returning
  // from a screen opened above it.
  useEffect(() => {
    Analytics.logEvent("view_set_page", { feature_name: "set", service_detail: "set" });
  }, []);

  // Calling it during render only builds the handler. Logging and navigation wait for the press,
  // and the event is logged first.
  const openScreen = (name: keyof typeof SCREENS) => () => {
    const { event, feature_name } = SCREENS[name];
    Analytics.logEvent(event, { feature_name, service_detail: "set" });
    navigation.navigate(name);
  };
  // The theme is taken from the latest render: in dark mode the terms open with "?theme=dark". The
  // promise is dropped on purpose with void, since nothing here waits for the page to open.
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
