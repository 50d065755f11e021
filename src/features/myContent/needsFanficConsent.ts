import type { ContentVisibility } from "@/features/content/records";
import type { MyContentItem } from "./records";

/** Fan fiction becomes public only with its author's consent, given once. */
export const needsFanficConsent = (
  { type, fanfic }: Pick<MyContentItem, "type" | "fanfic">,
  visibility: ContentVisibility,
): boolean => type === "story" && visibility === "public" && fanfic?.isFanfic === true && !fanfic.consentedAt;
