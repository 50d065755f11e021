import type { Epilogue } from "@/features/collectedEndings/records";

/** An ending that a reader has chosen to show. */
export type EndingShareSelection = {
  epilogue: Epilogue;
  isPrivate: boolean;
  /** Where it was picked; absent among the reader's own cards. */
  baseSetId?: string;
};
