import { hashKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import type { ChatSummaryV2Page } from "@/features/storyRooms/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useInfiniteQueryClientMutation } from "@/services/query/pageEdits";
import type { ChatSummaryListForm } from "./constants";

/** The long-term list that the reader sees. */
export type ShownList = Pick<ChatSummaryListForm, "filter" | "orderBy"> & {
  chatId: string;
  characterId: string;
};

type EditPage = (page: ChatSummaryV2Page, index: number) => ChatSummaryV2Page;

type Change<Variables, Answer> = {
  mutationFn: (variables: Variables) => Promise<Answer>;
  doneText: string;
  /** Puts the change into the shown list's pages. */
  edit: (variables: Variables, answer: Answer, pages: ChatSummaryV2Page[]) => EditPage;
  event: (variables: Variables) => [name: string, properties?: object];
};

/** One change of the memories: it is told, shown at once and counted before its promise resolves. */
export function useChatSummaryMutation<Variables, Answer>(
  { chatId, characterId, filter, orderBy }: ShownList,
  { mutationFn, doneText, edit, event }: Change<Variables, Answer>,
) {
  const queryClient = useQueryClient();
  const { mutatePage } = useInfiniteQueryClientMutation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const shown = chatInfiniteQuery.getChatSummariesV2({ chatId, filter, orderBy, type: "longTerm" });

  return useMutation({
    mutationFn,
    onSuccess(answer, variables) {
      toast({ title: doneText });
      const pages = queryClient.getQueryData(shown.queryKey)?.pages ?? [];
      mutatePage<ChatSummaryV2Page>(shown, edit(variables, answer, pages));
      // The same memories in another order or choice would come up as they were before.
      queryClient.removeQueries({
        queryKey: chatInfiniteQuery.getChatSummariesV2._def,
        predicate: ({ queryKey, queryHash }) =>
          (queryKey[1] as { chatId?: string }).chatId === chatId && queryHash !== hashKey(shown.queryKey),
      });
      const [name, properties] = event(variables);
      Analytics.logEvent(name, {
        character_id: characterId,
        feature_name: "character",
        service_detail: "chat",
        ...properties,
      });
    },
    onError(error) {
      handleErrorWithToast(error);
      // Another window may have deleted it, or only the answer was lost.
      void queryClient.invalidateQueries({ queryKey: shown.queryKey });
    },
  });
}
