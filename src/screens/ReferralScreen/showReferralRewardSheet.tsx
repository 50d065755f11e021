import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import {
  type ReferralReward,
  ReferralRewardBottomSheetContent,
} from "./components/ReferralRewardBottomSheetContent";

/** Settles with how it was closed: "confirmed" or "dismissed". */
export const showReferralRewardSheet = (reward: ReferralReward) =>
  showSnackBottomSheet({
    content: ({ dismiss }) => <ReferralRewardBottomSheetContent {...reward} dismiss={dismiss} />,
  });
