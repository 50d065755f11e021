import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postWelcomeMissionStart } from "./api/postWelcomeMissionStart";
import { useUpdateWelcomeMissionStatus } from "./useUpdateWelcomeMissionStatus";

export function usePostWelcomeMissionStart() {
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postWelcomeMissionStart,
    // Under way until the first step shows: its button would begin the mission again.
    onSuccess: updateMissionStatus,
    onError: handleErrorWithToast,
  });
}
