import { PartyChatPlayGuidelineBottomSheetContent } from "@/components/partyChat/guideline/PartyChatPlayGuidelineBottomSheetContent";
import { useGuidelineSheet } from "@/components/partyChat/guideline/useGuidelineSheet";

/** Who plays in a party for the first time is told how. */
export const useCheckPartyChatPlayGuideline = () =>
  useGuidelineSheet({
    type: "PARTY_CHAT_PLAY_GUIDE",
    label: "파티챗 사용법",
    Content: PartyChatPlayGuidelineBottomSheetContent,
  });
