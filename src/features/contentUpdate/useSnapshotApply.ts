/*
 * Runs the update flow that the chat hooks share: request, toast, callback, refetch. Any error
 * from the request ends the flow after its toast.
 */
import { useToast } from "@/components/common/popups/useToast";
import { useAnswerFailedApply } from "./useAnswerFailedApply";

type Options = Parameters<typeof useAnswerFailedApply>[0] & {
  chatId: string;
  mutation: { mutateAsync: (chatId: string) => Promise<unknown>; isPending: boolean };
  /** Refetches what depends on the version. */
  refresh: () => Promise<unknown>;
};

/** Applies a work's newest version to a chat and shows the result. */
export function useSnapshotApply({ chatId, mutation, refresh, ...words }: Options) {
  const toast = useToast();
  const answerFailedApply = useAnswerFailedApply(words);
  const { mutateAsync, isPending } = mutation;
  return {
    isApplying: isPending,
    async apply(onDone?: () => void) {
      if (isPending) return;
      try {
        await mutateAsync(chatId);
      } catch (error) {
        answerFailedApply(error as Error);
        return;
      }
      toast({ title: "최신 버전으로 업데이트했어요" });
      // Comes before the refetch, so seen marks and resets take effect while old data is still
      // cached.
      onDone?.();
      // Outside the `try`, so a failing refetch isn't reported as a failed update.
      await refresh();
    },
  };
}
