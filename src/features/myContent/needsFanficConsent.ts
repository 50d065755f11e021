import type { ContentVisibility } from "@/features/content/records";
import type { MyContentItem } from "./records";

/** An author consents once before a fan fiction becomes public. */
export const needsFanficConsent = (
  { type, fanfic }: Pick<MyContentItem, "type" | "fanfic">,
  visibility: ContentVisibility,
): boolean => type === "story" && visibility === "public" && fanfic?.isFanfic === true && !fanfic.consentedAt;
