import type { Character } from "@/features/content/records";

/** Authors apply with what isn't public yet. */
export const mayApply = ({ original, visibility }: Pick<Character, "original" | "visibility">) =>
  visibility !== "public" &&
  original?.canSubmit === true &&
  !original.isOriginal &&
  !original.isBlocked &&
  !original.submissionStatus;
