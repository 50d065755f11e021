/*
 * Turns a story into a press handler that logs the click and opens a read-only sheet with the
 * notes of its update. The handler does nothing for a story without update info.
 */
import { useShowUpdateInfoReadOnlySheet } from "@/components/contentUpdate/useShowUpdateInfoReadOnlySheet";
import type { Story } from "@/features/content/records";
import { formatAnalyticsVersion } from "@/features/contentUpdate/formatAnalyticsVersion";
import { getIsOwner } from "@/features/storyDetail/press/getCardProperties";
import { Analytics } from "@/services/analytics/Analytics";

/** Gives the press that tells what a story's newest version brings. */
export function useStoryUpdate(story: Story) {
  const showSheet = useShowUpdateInfoReadOnlySheet();
  return () => {
    if (!story.updateInfo) return;
    const { version, releaseNote, releasedAt } = story.updateInfo;
    // Kept apart because the sheet receives it too, so it can describe the same story in the same
    // terms.
    const eventParams = {
      character_id: story._id,
      character_name: story.name,
      entry_point: "content_detail",
      feature_name: "character",
      is_owner: getIsOwner(story),
      service_detail: "home",
      visibility: story.visibility,
    };
    Analytics.logEvent("click_content_update_info_btn", {
      ...eventParams,
      update_version: formatAnalyticsVersion(version),
    });
    // The sheet gets the version as it stands in the story; the formatted one goes into the event
    // alone.
    showSheet({ eventParams, updateInfo: { releaseNote, releasedAt, toVersion: version } });
  };
}
