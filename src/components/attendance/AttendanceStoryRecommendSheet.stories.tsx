/*
 * Defines a catalogue story with buttons that open the bottom sheets of the attendance flow. The
 * nudge and reward sheets use sample data built once at module load, while the recommendation
 * button calls getAttendanceRecommendation and picks its sheet from the answer. That function
 * reports its progress through a callback, which AllSheetsStory feeds into state and prints under
 * the first button.
 */
import dayjs from "dayjs";
import { useState } from "react";
import {
  AttendanceStoryRecommendBalanceGameSheetContent,
  AttendanceStoryRecommendSheetContent,
} from "@/components/attendance/AttendanceStoryRecommendSheet";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { AlarmNudgeBottomSheet } from "@/components/notifications/AlarmNudgeBottomSheet";
import { CrmRewardBottomSheet } from "@/components/rewards/CrmRewardBottomSheet";
import { getAttendanceRecommendation } from "@/features/attendance/attendance";
import { getAlarmNudgeContent } from "@/features/notifications/nudges/getAlarmNudgeContent";
import { AlarmNudgeType } from "@/features/notifications/nudges/records";

export default { title: "BottomSheet/AttendanceStoryRecommendSheet" } satisfies Meta;

/**
 * Worked out at load, so it stays the same until the module is loaded again, however late a sheet
 * is opened.
 */
const expiredAt = dayjs().add(7, "day").format("YYYY.MM.DD");
const events = {
  impressionEventName: "imp_pebbit_daily_attendance_modal",
  ctaClickEventName: "click_pebbit_daily_attendance_modal_btn",
  eventParams: { service_detail: "pebbit" },
};
const nudge = getAlarmNudgeContent({
  type: AlarmNudgeType.ATTENDANCE_PEBBIT,
  params: { expiredAt, quantity: 350 },
});
const popupConfig = {
  title: "페빗 200개 지급 완료!",
  body: "지금 받은 페빗로 더 많은 대화를 즐겨보세요",
  buttonText: "확인",
};

/**
 * Rewarding mode swaps in the reward title and passes the expiry date; otherwise expiredAt is
 * undefined. The returned promise is dropped, since nothing here waits for the sheet to close.
 */
const showNudge = (isRewarding: boolean) =>
  void showSnackBottomSheet({
    showIndicator: false,
    content: ({ dismiss }) => (
      <AlarmNudgeBottomSheet
        {...nudge}
        {...events}
        nudgeType={AlarmNudgeType.ATTENDANCE_PEBBIT}
        title={isRewarding ? nudge.rewardTitle : nudge.title}
        expiredAt={isRewarding ? expiredAt : undefined}
        canReceiveMarketingPushReward={isRewarding}
        isPushOn={false}
        dismiss={dismiss}
      />
    ),
  });

const showCrmReward = () =>
  void showSnackBottomSheet({
    showIndicator: false,
    // The wrapper calls dismiss without arguments, so nothing that onClose might receive becomes
    // the sheet's result.
    content: ({ dismiss }) => (
      <CrmRewardBottomSheet expiredAt={expiredAt} popupConfig={popupConfig} onClose={() => dismiss()} />
    ),
  });

/**
 * Requests a recommendation and opens the matching sheet, reporting each stage through say. Both
 * sheets are awaited inside the try, so a rejection while showing one also ends in the failure
 * message.
 */
async function recommend(say: (message: string) => void) {
  say("스토리 추천 API 호출 중");
  try {
    // A null or undefined answer becomes an empty object and missing stories an empty list, so
    // such an answer reaches the last branch instead of throwing.
    const { story, stories = [] } = (await getAttendanceRecommendation("none")) ?? {};
    const [left, right] = stories;
    // A full pair goes before a single story. With only one entry in stories and no story, neither
    // sheet opens.
    if (left && right) {
      say(
        `B그룹 응답 simpleDescription: 왼쪽=${left.simpleDescription ?? "없음"} / 오른쪽=${right.simpleDescription ?? "없음"}`,
      );
      await showSnackBottomSheet({
        // Choosing a card dismisses the sheet with that story's id; the awaited result is not used
        // here.
        content: ({ dismiss }) => (
          <AttendanceStoryRecommendBalanceGameSheetContent
            stories={stories}
            expiredAt={expiredAt}
            onSelectStory={({ _id }) => dismiss(_id)}
          />
        ),
      });
    } else if (story) {
      say(`A그룹 응답 simpleDescription: ${story.simpleDescription ?? "없음"}`);
      await showSnackBottomSheet({
        content: ({ dismiss }) => (
          <AttendanceStoryRecommendSheetContent
            story={story}
            expiredAt={expiredAt}
            onPressGoToStory={() => dismiss("confirmed")}
          />
        ),
      });
    } else say("추천 스토리 응답 없음");
  } catch {
    say("스토리 추천 API 호출 실패");
  }
}

function AllSheetsStory() {
  const [message, setMessage] = useState("");
  // The recommendation entry has to stay first, because the message is printed under index 0.
  // Labels serve as React keys and must differ.
  const sheets: [label: string, caption: string, open: () => void][] = [
    [
      "스토리 추천 시트",
      "실제 API 호출 (응답 simpleDescription 하단 표시)",
      () => void recommend(setMessage),
    ],
    ["혜택 푸시 동의 제안", "푸시 동의 X → 리워드 넛지", () => showNudge(true)],
    ["방어 로직 (이전 팝업)", "푸시 동의 O + 스토리 없음 → 일반 넛지", () => showNudge(false)],
    ["CRM 페빗 보상", "CRM reward popup config → 페빗 보상 시트", showCrmReward],
  ];
  return (
    <VStack gap={20}>
      {sheets.map(([label, caption, open], index) => (
        <VStack key={label} gap={8}>
          <Button label={label} onPress={open} />
          <Typo size="xs" fontColor="mutedForeground">
            {caption}
          </Typo>
          {index === 0 && message !== "" && (
            <VStack p={12} borderRadius={8} bgColor="secondary">
              <Typo size="sm">{message}</Typo>
            </VStack>
          )}
        </VStack>
      ))}
    </VStack>
  );
}

export const SheetTest: StoryObj = {
  name: "[시트] 출석 후 시트 테스트",
  // Returning an element, not calling the function, gives its useState a component to belong to.
  render: () => <AllSheetsStory />,
};
