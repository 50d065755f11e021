/*
 * Guards the withdrawal of a submission with a confirmation dialog and logs each step to
 * analytics. The hook returns a function that logs the press, opens the dialog and, once
 * confirmed, deletes the submission by its id and calls the caller's refetch so that the list can
 * catch up.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { deleteOriginalSubmission } from "@/features/myContent/api";
import type { MyContentItem } from "@/features/myContent/records";
import { Analytics } from "@/services/analytics/Analytics";

/** Takes an application to the originals programme back, once its author has confirmed it. */
export function useSubmissionCancellation(refetchMyContents: () => unknown) {
  const { handleErrorWithToast } = useApiErrorHandler();

  return function cancelSubmission({ sourceId, original }: MyContentItem) {
    const properties = { character_id: sourceId, is_for_funnel: false, service_detail: "my_character" };
    const logChoice = (button_type: string) =>
      Analytics.logEvent("click_tavio_original_cancel_confirm_modal_btn", { ...properties, button_type });

    Analytics.logEvent("click_tavio_original_cancel_btn", properties);
    const submissionId = original?.submissionId;
    // The press is already logged at this point, but without a submission id no dialog opens and
    // no impression is counted.
    if (!submissionId) return;
    Analytics.logEvent("imp_tavio_original_cancel_confirm_modal", properties);
    void Dialog.show({
      title: "타비오 오리지널을 신청을\n취소하시겠어요?",
      description: "재신청은 가능하지만, 대기 순서가 초기화되어 심사가 늦어질 수 있어요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      async onPressPrimaryAction() {
        logChoice("confirm");
        try {
          // Awaited so that the refetch starts after the deletion has gone through; a rejected
          // deletion skips it and ends in the toast.
          await deleteOriginalSubmission(submissionId);
          void refetchMyContents();
        } catch (failure) {
          // The dialog closes all the same.
          handleErrorWithToast(failure);
        }
      },
      onPressSecondaryAction: () => logChoice("cancel"),
    });
  };
}
