import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { createPageEdits } from "@/services/query/pageEdits";

type DeleteRoomsOptions<Variables> = {
  request: (variables: Variables) => Promise<void>;
  getIds: (variables: Variables) => string[];
  /** Query keys of the lists, and the field of their pages that holds the rooms. */
  keys: readonly QueryKey[];
  field: string;
  /** Other queries to invalidate, beside the home page. */
  related?: { _def: QueryKey }[];
  success: string;
  onFailure: () => void;
};

/** Deletes rooms and removes them from the cached lists. */
export function useDeleteRooms<Variables>({
  request,
  getIds,
  keys,
  field,
  related = [],
  success,
  onFailure,
}: DeleteRoomsOptions<Variables>) {
  const client = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: request,
    onSuccess(_answer, variables) {
      createPageEdits(client, { keys, field }).removeItems(getIds(variables));
      for (const { _def } of [...related, homeQueryKeys.getHomePage])
        void client.invalidateQueries({ queryKey: _def });
      toast({ title: success });
    },
    // The error isn't passed on: `onFailure` may take other arguments.
    onError: () => onFailure(),
  });
}

export const showDeletionFailure = (what = "채팅방") =>
  void Dialog.show({
    title: `${what} 삭제 실패`,
    description: `${what} 삭제에 실패했어요.\n다시 시도해 주세요.`,
    primaryActionLabel: "확인",
  });

type Room = { _id: string; pinnedAt?: string | null };

export type PinnableList<Listed extends Room> = {
  moveChat: (chat: Listed, page: number, index: number) => void;
  removeChat: (chatId: string) => void;
  refetch: () => Promise<unknown>;
};

type TogglePinOptions<Listed extends Room> = {
  list: PinnableList<Listed>;
  pin: (chatId: string) => Promise<unknown>;
  unpin: (chatId: string) => Promise<unknown>;
  onPin: (chat: Listed) => void;
};

const LAST_PRESS_MS = 250;

/**
 * Debounced, so that only the last of several taps is sent. An unpinned room leaves the list until the refetch.
 */
export function useTogglePin<Listed extends Room>({ list, pin, unpin, onPin }: TogglePinOptions<Listed>) {
  return useDebouncedCallback(
    (chat: Listed) => {
      const isPinned = Boolean(chat.pinnedAt);
      if (isPinned) list.removeChat(chat._id);
      else {
        list.moveChat({ ...chat, pinnedAt: `${Date.now()}` }, 0, 0);
        onPin(chat);
      }
      // If the request fails, the refetch restores the row.
      void (isPinned ? unpin : pin)(chat._id)
        .catch(() => {})
        .then(() => list.refetch());
    },
    [],
    LAST_PRESS_MS,
  );
}
