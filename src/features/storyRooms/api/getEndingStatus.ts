import type { EndingInfo } from "@/features/storyRooms/records";

/** Reached: its epilogue is still to be written. Generated: there it is. */
export function getEndingStatus(endingInfo: EndingInfo | null | undefined) {
  const isReached = endingInfo?.isReached ?? false;
  const hasEpilogue = Boolean(endingInfo?.epilogue?._id);
  return { isEndingReached: isReached && !hasEpilogue, isEndingGenerated: isReached && hasEpilogue };
}
