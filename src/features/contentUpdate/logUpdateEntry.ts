import type { UpdateInfo } from "@/features/chat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { formatAnalyticsVersion } from "./formatAnalyticsVersion";

/** The reader looks at what a work's newest version brings to their room. */
export const logUpdateEntry = (
  { fromVersion, toVersion }: Pick<UpdateInfo, "fromVersion" | "toVersion">,
  eventParams: object,
) =>
  Analytics.logEvent("click_content_update_info_btn", {
    ...eventParams,
    current_version: formatAnalyticsVersion(fromVersion),
    is_new_update: fromVersion < toVersion,
    update_version: formatAnalyticsVersion(toVersion),
  });
