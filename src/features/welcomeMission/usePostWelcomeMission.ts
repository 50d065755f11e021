import { useMutation } from "@tanstack/react-query";
import { postWelcomeMission } from "./api/postWelcomeMission";
import { useUpdateWelcomeMissionStatus } from "./useUpdateWelcomeMissionStatus";

/** Reports a step that is done on a screen. Only signed-in people have any. */
export function usePostWelcomeMission() {
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  return useMutation({
    mutationFn: postWelcomeMission,
    onSuccess: () => void updateMissionStatus(),
  });
}
