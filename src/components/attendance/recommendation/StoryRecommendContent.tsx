/*
 * Connects the single-story sheet to analytics: one impression when shown, one click event when
 * the button is pressed, both with the same `impId` so they can be matched.
 */
import { useEffect } from "react";
import type { Story } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";
import { AttendanceStoryRecommendSheetContent } from "./AttendanceStoryRecommendSheetContent";
import { getAttendanceRecommendationEventParams } from "./getAttendanceRecommendationEventParams";

type Props = { story: Story; expiredAt: string; impId: string; dismiss: (result: string) => void };

/**
 * Goes into the events; the sheet does not display it.
 */
const title = "출석 페빗 지급 완료";

export function StoryRecommendContent({ story, expiredAt, impId, dismiss }: Props) {
  // Depends on `impId` and `story`, so a re-render with the same values logs nothing new.
  useEffect(() => {
    Analytics.logEvent(
      "imp_pebbit_daily_attendance_modal",
      getAttendanceRecommendationEventParams({ impId, story, title }),
    );
  }, [impId, story]);
  return (
    <AttendanceStoryRecommendSheetContent
      story={story}
      expiredAt={expiredAt}
      onPressGoToStory={() => {
        Analytics.logEvent("click_pebbit_daily_attendance_modal_btn", {
          ...getAttendanceRecommendationEventParams({ impId, story, title }),
          button_type: "confirm",
        });
        // The opener compares the result with this exact string before it navigates.
        dismiss("confirmed");
      }}
    />
  );
}
