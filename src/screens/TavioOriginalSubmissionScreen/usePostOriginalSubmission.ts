import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { postOriginalSubmission } from "@/features/myContent/api/postOriginalSubmission";
import type { OriginalSubmissionInput } from "@/features/myContent/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Applies to the originals programme, then leaves the form. One that was refused stays in it. */
export function usePostOriginalSubmission() {
  const navigation = useRootNavigation();
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate, isPending } = useMutation({
    mutationFn: postOriginalSubmission,
    onSuccess: () => toast({ title: "타비오 오리지널 신청을 완료했어요" }),
    onError: handleErrorWithToast,
    // One whose answer was lost may have arrived.
    onSettled: () => void queryClient.invalidateQueries({ queryKey: ["getMyContents"] }),
  });
  return {
    isPending,
    // Whoever has left the form by then isn't sent back from elsewhere.
    submitOriginal: (body: OriginalSubmissionInput) => mutate(body, { onSuccess: navigation.goBack }),
  };
}
