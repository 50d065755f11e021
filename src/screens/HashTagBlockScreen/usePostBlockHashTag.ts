/*
 * Wraps the block request in a mutation that refreshes, goes back and confirms on success, and
 * reports a failure in a toast.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { postBlockHashTag } from "@/features/blocks/blocks";
import { getErrorUserMessage } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Blocks hashtags and returns to where they are listed. */
export function usePostBlockHashTag() {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const toast = useToast();
  return useMutation({
    mutationFn: postBlockHashTag,
    async onSuccess() {
      // Awaited, so that the screen goes back only after the active tag list queries have
      // refetched; the mutation counts as pending until then.
      await queryClient.invalidateQueries({ queryKey: ["getBlockList", "tag"] });
      navigation.goBack();
      toast({ title: "해시태그를 차단했어요" });
    },
    onError: (error) => toast({ title: getErrorUserMessage(error) || "차단에 실패했어요" }),
  });
}
