/** Where a work stands with the originals programme. */
export const TavioOriginalStatus = {
  TAVIO_ORIGINAL: "tavio_original",
  CAN_SUBMIT: "can_submit",
  REVIEWING: "reviewing",
  COMPLETED: "completed",
  BLOCKED: "blocked",
  NONE: "none",
} as const;
export type TavioOriginalStatus = (typeof TavioOriginalStatus)[keyof typeof TavioOriginalStatus];
