/*
 * Opens the bottom sheet for a claimed reward, with its expiry cut down to year, month and day.
 */
import dayjs from "dayjs";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import type { CrmReward } from "@/features/rewards/records";
import { CrmRewardBottomSheet } from "./CrmRewardBottomSheet";

/** Resolves when the sheet has closed. */
export const showCrmReward = ({ expiredAt, popupConfig }: CrmReward) =>
  showSnackBottomSheet({
    showIndicator: false,
    // The sheet gets its own way to close: onClose calls dismiss without passing arguments on.
    content: ({ dismiss }) => (
      <CrmRewardBottomSheet
        expiredAt={dayjs(expiredAt).format("YYYY.MM.DD")}
        popupConfig={popupConfig}
        onClose={() => dismiss()}
      />
    ),
  });
