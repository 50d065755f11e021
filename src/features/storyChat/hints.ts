/*
 * Keeps the latest ending hint of a chat in the query cache and remembers in a persisted store
 * which hint was opened. Checking or dismissing a hint goes to the server first and then
 * invalidates that chat's cached hint, so a mounted reader refetches it. The opened hints are
 * separate client state, which neither mutation touches.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { type QueryClient, useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import { getLatestHint, postCheckHint, postDismissHint } from "./api";

export const endingHintQueryKeys = createQueryKeys("@endingHint", {
  getLatestHint: (chatId: string) => ({
    queryKey: [chatId],
    // Queries can't return undefined.
    queryFn: async () => (await getLatestHint(chatId)) ?? null,
  }),
});

export const invalidateLatestHint = ({ queryClient, chatId }: { queryClient: QueryClient; chatId: string }) =>
  queryClient.invalidateQueries({ queryKey: endingHintQueryKeys.getLatestHint(chatId).queryKey });

export function useCheckHint({ chatId }: { chatId: string }) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (hintId: string) => postCheckHint({ chatId, hintId }),
    // Returning the promise keeps the mutation pending until the refetch of an active hint query
    // has settled.
    onSuccess: () => invalidateLatestHint({ queryClient, chatId }),
  });
}

export function useDismissHint({ chatId }: { chatId: string }) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (hintId: string) => postDismissHint({ chatId, hintId }),
    onSuccess: () => invalidateLatestHint({ queryClient, chatId }),
  });
}

/** The newest hint for one of the room's endings. */
export function useGetLatestHint({ chatId, enabled = true }: { chatId: string; enabled?: boolean }) {
  const query = useQuery({
    ...endingHintQueryKeys.getLatestHint(chatId),
    enabled: chatId !== "" && enabled,
  });
  // A disabled query still hands out cached data, so the hint is hidden here explicitly. The null
  // that stands for no hint becomes undefined.
  return { ...query, data: enabled ? (query.data ?? undefined) : undefined };
}

type OpenedHintState = {
  /** The last hint opened in each chat. */
  openedHints: Record<string, string>;
  openHint: (chatId: string, hintId: string) => void;
};

/** Opened hints have no red dot. */
export const useOpenedHintStore = create<OpenedHintState>()(
  typedPersist(
    (set, get) => ({
      openedHints: {},
      // Copying the record keeps the entries of other chats, while a newer hint replaces the older
      // one of the same chat.
      openHint: (chatId, hintId) => set({ openedHints: { ...get().openedHints, [chatId]: hintId } }),
    }),
    { name: STORAGE_KEY.OPENED_ENDING_HINTS },
  ),
);
