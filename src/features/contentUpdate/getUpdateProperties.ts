import type { UpdateInfo } from "@/features/chat/records";
import { formatAnalyticsVersion } from "./formatAnalyticsVersion";
import { formatReleasedAt } from "./formatReleasedAt";

type Described = Pick<UpdateInfo, "toVersion" | "releasedAt" | "releaseNote"> & { fromVersion?: number };

/** What events tell about an offered update. A work's own page has no version to come from. */
export const getUpdateProperties = ({ fromVersion, toVersion, releaseNote, releasedAt }: Described) => ({
  ...(fromVersion !== undefined && {
    current_version: formatAnalyticsVersion(fromVersion),
    is_new_update: toVersion > fromVersion,
  }),
  is_creator_note: Boolean(releaseNote),
  update_date: formatReleasedAt(releasedAt, "YYYY-MM-DD"),
  update_version: formatAnalyticsVersion(toVersion),
});
