/*
 * Opens the feedback form in the shared bottom sheet and hands it that sheet's hide function as
 * its way to close.
 */
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { CustomerFeedbackBottomSheet } from "./CustomerFeedbackBottomSheet";

export function useCustomerFeedbackBottomSheet() {
  const { show, hide } = useVelvikBottomSheet();
  return {
    showCustomerFeedbackBottomSheet: () =>
      show({ Component: <CustomerFeedbackBottomSheet onClose={hide} /> }),
  };
}
