import type { MyContentItem } from "@/features/myContent/records";
import { hasGracePeriod } from "./getSanctionTexts";

/** Whether moderators hold something against a work: it is restricted, or will be unless it is mended. */
export const isSanctioned = ({ status, moderationInfo }: MyContentItem): boolean =>
  status === "blocked" || hasGracePeriod(moderationInfo?.moderationStatus);
