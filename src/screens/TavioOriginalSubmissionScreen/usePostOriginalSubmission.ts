/*
 * Sends the application and ties its pending state to the leave guard, so that the form can be
 * left once the request succeeds.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { askToGiveUp } from "@/components/myContent/askToGiveUp";
import { postOriginalSubmission } from "@/features/myContent/api";
import type { OriginalSubmissionInput } from "@/features/myContent/records";

/** Applies to the originals programme, then leaves the form. One that was refused stays in it. */
export function usePostOriginalSubmission({ isTouched }: { isTouched: boolean }) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate, isPending } = useMutation({
    mutationFn: postOriginalSubmission,
    // Comes before the onSuccess passed to mutate. The refetch isn't awaited, so it doesn't hold
    // up leaving.
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: ["getMyContents"] });
      toast({ title: "타비오 오리지널 신청을 완료했어요" });
    },
    onError: handleErrorWithToast,
  });
  const leave = useLeaveGuard({ isOn: isTouched, isSaving: isPending, ask: askToGiveUp });
  return {
    isPending,
    // TanStack Query skips this callback if the form has unmounted by then, while the one above
    // still runs.
    submitOriginal: (body: OriginalSubmissionInput) => mutate(body, { onSuccess: leave }),
  };
}
