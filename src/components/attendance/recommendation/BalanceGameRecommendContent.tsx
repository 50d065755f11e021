/*
 * Connects the two-story sheet to analytics. It logs an impression per item when shown, and on a
 * choice logs the click and closes the sheet with the story's id as its result.
 */
import { useEffect } from "react";
import { Analytics } from "@/services/analytics/Analytics";
import { AttendanceStoryRecommendBalanceGameSheetContent } from "./AttendanceStoryRecommendBalanceGameSheetContent";
import { getAttendanceRecommendationEventParams } from "./getAttendanceRecommendationEventParams";
import type { RecommendedItem } from "./RecommendedItem";

type Props = { items: RecommendedItem[]; expiredAt: string; dismiss: (storyId: string) => void };

export function BalanceGameRecommendContent({ items, expiredAt, dismiss }: Props) {
  // Runs again whenever `items` is a new array, so the caller has to keep one array for the
  // sheet's lifetime or impressions are counted twice.
  useEffect(() => {
    for (const item of items)
      Analytics.logEvent("imp_pebbit_daily_attendance_modal", getAttendanceRecommendationEventParams(item));
  }, [items]);
  return (
    <AttendanceStoryRecommendBalanceGameSheetContent
      stories={items.map(({ story }) => story)}
      expiredAt={expiredAt}
      onSelectStory={({ _id }) => {
        // The layout returns a bare story, so the item is looked up by id to recover its `impId`
        // and title for the event.
        const item = items.find(({ story }) => story._id === _id);
        if (!item) return;
        Analytics.logEvent("click_pebbit_daily_attendance_modal_btn", {
          ...getAttendanceRecommendationEventParams(item),
          button_type: "confirm",
        });
        dismiss(_id);
      }}
    />
  );
}
