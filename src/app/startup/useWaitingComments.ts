import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { unansweredComments } from "@/features/comments/unansweredComments";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Comments that were sent without a line are posted at the next start, as their writer was told. */
export function useWaitingComments() {
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);
  const queryClient = useQueryClient();
  const toast = useToast();
  const finish = useEffectEvent(async () => {
    if (unansweredComments.isEmpty()) return;
    const { finishComments } = await import("@/features/comments/finishComments");
    finishComments({ queryClient, toast, handleError: () => {} });
  });
  useEffect(() => {
    if (userId) finish().catch(() => {});
  }, [userId]);
}
