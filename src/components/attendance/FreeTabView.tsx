/*
 * Builds the tab where a user attends for the day and finds links to the referral and assignment
 * pages, with the FAQ below. `useAttendance` owns the status, the button text and the request; the
 * view turns the status into a disabled or enabled card and decides what a press means. A press on
 * an open day is logged and then handed to `attend`, while a press on a finished day just explains
 * itself in a toast. Both menu rows log their click first and navigate afterwards.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import UserPlus from "lucide-react-native/icons/user-plus";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { useToast } from "@/components/common/popups/useToast";
import { useDailyAttendancePebbitQuantity } from "@/features/attendance/attendance";
import { ENV } from "@/platform/env";
import { getFaceStyle } from "@/platform/fonts";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { FAQSection } from "./FAQSection";
import { useAttendance } from "./useAttendance";

/**
 * `disabled` changes the state of the button but does not silence it: `onPress` is also called for
 * presses on the disabled button.
 */
type AttendanceCardProps = { buttonText: string; disabled: boolean; loading?: boolean; onPress: () => void };

const ATTENDANCE_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/attendance/daily_attendance.webp`;
/**
 * The line break is part of the text and splits the two conditions into separate lines.
 */
const CONDITIONS_TEXT =
  "매일 오전 06:00~오후 11:59에 출석할 수 있어요.\n출석체크 또는 친구초대 본인인증을 처음 완료한 계정에서만 받을 수 있어요.";

/**
 * Absolute placement takes the tooltip out of the card's column, so a card with a title has the
 * same layout as one without. The negative `top` lifts it over the upper edge, and `left` equals
 * the card's padding of 16.
 */
const cardStyles = StyleSheet.create({ title: { position: "absolute", top: -26, left: 16 } });

/**
 * Shows today's reward and the attendance button. The quantities and the optional tooltip title
 * come from its own hook, whereas everything about the button is passed in. `onPress` is given to
 * the button twice, also as `onPressDisabled`, because the parent answers a press on a finished
 * day with a toast.
 */
function AttendanceCard({ buttonText, disabled, loading, onPress }: AttendanceCardProps) {
  // When the quantity differs from the default, the default is struck through in front of it: with
  // 100 and 200 the line reads "페빗 100 200개!", the 100 crossed out. Otherwise just the current
  // quantity is shown.
  const { defaultQuantity, isDifferentFromDefault, quantity, title } = useDailyAttendancePebbitQuantity();
  return (
    <VStack bgColor="bgInput50" borderRadius={12} p={16} gap={12} mb={16}>
      <HStack justifyContent="space-between" alignItems="center" gap={8}>
        <VStack gap={8} flexShrink={1}>
          <Typo weight="semibold">매일 출석 체크하면</Typo>
          <Typo weight="semibold" fontColor="yellowStroke">
            {"페빗 "}
            {isDifferentFromDefault ? (
              <>
                <Typo weight="semibold" fontColor="yellowStroke" textDecorationLine="line-through">
                  {defaultQuantity}
                </Typo>{" "}
              </>
            ) : null}
            {`${quantity}개!`}
          </Typo>
        </VStack>
        <Image uri={ATTENDANCE_IMAGE_URL} width={120} height={80} />
      </HStack>
      <Button
        label={buttonText}
        fullWidth
        disabled={disabled}
        loading={loading}
        onPress={onPress}
        onPressDisabled={onPress}
      />
      <Typo size="xs" leading="paragraph" fontColor="lineGray2" textAlign="center">
        {CONDITIONS_TEXT}
      </Typo>
      {title ? (
        <View style={cardStyles.title}>
          <Tooltip
            content={title}
            position="bottom-left"
            tipSize={12}
            radius={8}
            pv={8}
            ph={8}
            showCloseButton={false}
          />
        </View>
      ) : null}
    </VStack>
  );
}

type FreeTabMenuProps = {
  label: string;
  text: string;
  coloredText: string;
  icon: ReactNode;
  onPress: () => void;
};

/**
 * The icon box is a circle, since its radius is half its side. The background colour is added at
 * render time because it depends on the theme.
 */
const menuStyles = StyleSheet.create({
  icon: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  line: { ...getFaceStyle("Pretendard-SemiBold"), fontSize: 15, lineHeight: 22.5 },
});

/**
 * One link row of the tab. Label and both text halves are joined into a single accessibility
 * label, so a screen reader gets the row as one sentence. Font scaling is off for the two-tone
 * line, which has a fixed line height of 22.5.
 */
function FreeTabMenu({ label, text, coloredText, icon, onPress }: FreeTabMenuProps) {
  const { colors } = useColors();
  return (
    <HStack.Pressable
      role="link"
      aria-label={`${label}: ${text} ${coloredText}`}
      alignItems="center"
      gap={16}
      pv={12}
      borderRadius={12}
      onPress={onPress}
    >
      <View style={[menuStyles.icon, { backgroundColor: colors.secondary }]}>{icon}</View>
      <VStack flex={1} gap={4}>
        <Typo size="xs" weight="medium" fontColor="lineGray2">
          {label}
        </Typo>
        <Text allowFontScaling={false} style={[menuStyles.line, { color: colors.secondaryForeground }]}>
          {`${text} `}
          <Text style={{ color: colors.brand }}>{coloredText}</Text>
        </Text>
      </VStack>
      <ThemedIcon width={16} color="lineGray1">
        <ChevronRight />
      </ThemedIcon>
    </HStack.Pressable>
  );
}

/**
 * Used as the event name for both Airbridge and Analytics, so a change here affects both.
 */
const ATTENDANCE_EVENT = "click_character_pebbit_daily_attendance";
const BADGE_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/attendance/badge.webp`;
/**
 * Keyed by the attendance statuses that mean the day is done. `pressAttendance` indexes it with
 * any status other than `NOT_ATTENDED`, so a new status needs a text here as well.
 */
const ATTENDED_TEXTS = {
  ATTENDED: "이미 출석을 완료했어요",
  ATTENDED_BY_ANOTHER_ACCOUNT: "다른 계정에서 출석체크를 했어요",
};

/**
 * `flexGrow` lets short content fill the scroll view's height while longer content still scrolls;
 * `flex` would tie it to the visible height.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 20, paddingTop: 24 } });

/** The store's third tab: attendance and other ways to get free pebbits. */
export function FreeTabView({ screenName }: { screenName: string }) {
  const navigation = useRootNavigation();
  const toast = useToast();
  const { attend, attendanceButtonText, attendanceStatus, isAttending } = useAttendance();
  // Adds the fields shared by this tab's Analytics events. `screenName` comes from the parent, so
  // the events carry the name of the screen that hosts the tab.
  const log = (name: string, featureName: string) =>
    Analytics.logEvent(name, {
      feature_name: featureName,
      screen_name: screenName,
      service_detail: "pebbit",
    });

  // Handles presses on the button in its enabled and its disabled look, so it has to check the
  // status itself.
  function pressAttendance() {
    // Until the status is known the button is disabled too, and a press does nothing: there is
    // neither a reason to show nor a basis for attending.
    if (!attendanceStatus) return;
    if (attendanceStatus !== "NOT_ATTENDED") {
      toast({ title: ATTENDED_TEXTS[attendanceStatus] });
      return;
    }
    // Logged before the request, so the events count presses and not granted rewards. A press that
    // ends up at the identity verification is included.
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
            // The click is logged before navigating, here and in the row below.
            log("click_referral_page_btn", "referral");
            navigation.navigate("ReferralScreen", {});
          }}
        />
        <FreeTabMenu
          label="도전 과제"
          text="배지 획득하고"
          coloredText="페빗 받기"
          icon={<Image uri={BADGE_IMAGE_URL} width={38} height={38} />}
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
