/*
 * Derives a work's menu from its submission status, its fan fiction marker and its visibility. The
 * first matching rule returns, so the order of the checks decides which restriction wins.
 */
import type { ContentVisibility } from "@/features/content/records";
import { VISIBILITY_FILTERS } from "@/features/myContent/filters";
import { TavioOriginalStatus } from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";

export type WorkAction = "cancelSubmission" | "edit" | "delete" | ContentVisibility;
type Work = Pick<MyContentItem, "visibility" | "fanfic">;

/** The menu items of a work. A visibility means "change to it". */
export function listWorkActions({ visibility, fanfic }: Work, status: TavioOriginalStatus): WorkAction[] {
  if (status === TavioOriginalStatus.REVIEWING || status === TavioOriginalStatus.COMPLETED)
    return ["cancelSubmission"];
  if (status === TavioOriginalStatus.TAVIO_ORIGINAL) return ["edit"];
  // Applies to public fan fiction alone; a private or link-only one falls through to the full
  // menu.
  if (fanfic?.isFanfic && visibility === "public") return ["edit"];
  // Skips filter entries without a value as well as the current visibility. For "linkonly" this
  // leaves "public" and "private", in the order of the filters.
  const others = VISIBILITY_FILTERS.flatMap(({ value }) => (value && value !== visibility ? [value] : []));
  return ["edit", "delete", ...others];
}
