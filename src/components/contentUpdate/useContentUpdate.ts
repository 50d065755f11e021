/*
 * Builds the press handler for the update entry on a work's page: it logs the click, then opens
 * the read-only sheet with the same event parameters.
 */
import type { Character, Story } from "@/features/content/records";
import { formatAnalyticsVersion } from "@/features/contentUpdate/formatAnalyticsVersion";
import { Analytics } from "@/services/analytics/Analytics";
import { useShowUpdateInfoReadOnlySheet } from "./useShowUpdateInfoReadOnlySheet";

type Work = Pick<Story | Character, "_id" | "name" | "visibility" | "updateInfo">;

/** Gives the press that tells what a work's newest version brings. */
export function useContentUpdate(work: Work, owned: { feature_name: string; is_owner: boolean }) {
  const showSheet = useShowUpdateInfoReadOnlySheet();
  return () => {
    // A work without update info makes the press do nothing, not even log.
    if (!work.updateInfo) return;
    const { version, releaseNote, releasedAt } = work.updateInfo;
    const eventParams = {
      ...owned,
      character_id: work._id,
      character_name: work.name,
      entry_point: "content_detail",
      service_detail: "home",
      visibility: work.visibility,
    };
    Analytics.logEvent("click_content_update_info_btn", {
      ...eventParams,
      update_version: formatAnalyticsVersion(version),
    });
    // The version becomes toVersion, and no fromVersion is given, so the sheet has nothing to
    // compare.
    showSheet({ eventParams, updateInfo: { releaseNote, releasedAt, toVersion: version } });
  };
}
