import { PartyChatGuidelineBottomSheetContent } from "./PartyChatGuidelineBottomSheetContent";
import { useGuidelineSheet } from "./useGuidelineSheet";

/** Who opens or joins a party for the first time is told what it is. */
export const useCheckPartyChatGuideline = () =>
  useGuidelineSheet({
    type: "PARTY_CHAT_GUIDE",
    label: "파티챗 사용법",
    Content: PartyChatGuidelineBottomSheetContent,
  });
