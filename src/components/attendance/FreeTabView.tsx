import UserPlus from "lucide-react-native/icons/user-plus";
import { ScrollView, StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useToast } from "@/components/common/popups/useToast";
import { ENV } from "@/platform/env";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AttendanceCard } from "./AttendanceCard";
import { FAQSection } from "./FAQSection";
import { FreeTabMenu } from "./FreeTabMenu";
import { useAttendance } from "./useAttendance";

const ATTENDANCE_EVENT = "click_character_pebbit_daily_attendance";
const BADGE = `${ENV.IMAGE_URL}/tavio/graphics/attendance/badge.webp`;
const REASONS = {
  ATTENDED: "이미 출석을 완료했어요",
  ATTENDED_BY_ANOTHER_ACCOUNT: "다른 계정에서 출석체크를 했어요",
};

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 20, paddingTop: 24 } });

/** The ways to earn pebbits without paying. */
export function FreeTabView({ screenName }: { screenName: string }) {
  const navigation = useRootNavigation();
  const toast = useToast();
  const { attend, attendanceButtonText, attendanceStatus, isAttending } = useAttendance();
  const log = (name: string, featureName: string) =>
    Analytics.logEvent(name, {
      feature_name: featureName,
      screen_name: screenName,
      service_detail: "pebbit",
    });

  function pressAttendance() {
    if (!attendanceStatus) return;
    if (attendanceStatus !== "NOT_ATTENDED") {
      toast({ title: REASONS[attendanceStatus] });
      return;
    }
    AirbridgeController.trackEvent(ATTENDANCE_EVENT);
    log(ATTENDANCE_EVENT, "character");
    void attend();
  }

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <VStack ph={20}>
        <AttendanceCard
          buttonText={attendanceButtonText}
          disabled={attendanceStatus !== "NOT_ATTENDED"}
          loading={isAttending}
          onPress={pressAttendance}
        />
        <FreeTabMenu
          label="친구 초대 이벤트"
          text="친구 초대하고"
          coloredText="페빗 2,000개 받기"
          icon={
            <ThemedIcon width={24} color="brand">
              <UserPlus />
            </ThemedIcon>
          }
          onPress={() => {
            log("click_referral_page_btn", "referral");
            navigation.navigate("ReferralScreen", {});
          }}
        />
        <FreeTabMenu
          label="도전 과제"
          text="배지 획득하고"
          coloredText="페빗 받기"
          icon={<Image uri={BADGE} width={38} height={38} />}
          onPress={() => {
            log("click_assignment_page_btn", "assignment");
            navigation.navigate("AssignmentScreen");
          }}
        />
      </VStack>
      <FAQSection />
    </ScrollView>
  );
}
