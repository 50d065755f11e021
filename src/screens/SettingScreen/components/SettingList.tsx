/*
 * Draws the settings menu as three groups of rows, split by dividers: app screens, policy pages,
 * and the version with the logout button. It keeps no state and starts nothing itself, so the
 * parent supplies the version text, the busy flag and a handler for each row that can be pressed.
 */
import ArrowUpRight from "lucide-react-native/icons/arrow-up-right";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import LogOut from "lucide-react-native/icons/log-out";
import { ScrollView, StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { MyPageListItem } from "@/components/common/lists/MyPageListItem";

/**
 * Each handler is called without using a result, so errors and waiting are up to the parent.
 */
type Props = {
  version: string;
  /**
   * True while a logout runs. The parent must set it back after a failure, or the button stays
   * disabled.
   */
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
 * The fixed height and the row direction keep the logout icon and its label on one line. The busy
 * style adds only the dimming.
 */
const styles = StyleSheet.create({
  logout: { height: 40, flexDirection: "row", alignItems: "center", gap: 6 },
  busy: { opacity: 0.5 },
});

/**
 * Kept in one place so that the three groups have the same padding and gap.
 */
const group = { ph: 20, pv: 12, gap: 4 };

/**
 * For rows that lead further into the app. Being constant, it can live outside the component and
 * be shared.
 */
const screenIcon = (
  <ThemedIcon color="lineGray1" width={24}>
    <ChevronRight />
  </ThemedIcon>
);
/**
 * For the policy rows, to tell them apart from rows with a chevron.
 */
const pageIcon = (
  <ThemedIcon color="lineGray1" width={24}>
    <ArrowUpRight />
  </ThemedIcon>
);

/**
 * Everything except the version and the flag ends up in press. The flag drives three things on the
 * logout button at once: aria-busy for assistive technology, disabled against further presses, and
 * the dimmed style.
 */
export const SettingList = ({ version, isLoggingOut, ...press }: Props) => (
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
