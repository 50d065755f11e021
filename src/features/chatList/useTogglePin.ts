import { useDebouncedCallback } from "@/components/common/hooks/callbacks";

type Room = { _id: string; pinnedAt?: string | null };

/** The list that shows the room. */
export type PinnableList<Listed extends Room> = {
  moveChat: (chat: Listed, page: number, place: number) => void;
  removeChat: (chatId: string) => void;
  refetch: () => Promise<unknown>;
};

type Options<Listed extends Room> = {
  list: PinnableList<Listed>;
  pin: (chatId: string) => Promise<unknown>;
  unpin: (chatId: string) => Promise<unknown>;
  onPin: (chat: Listed) => void;
};

const LAST_PRESS_MS = 250;

/** Of quick presses the last one counts. An unpinned room is gone until the server has told its place. */
export function useTogglePin<Listed extends Room>({ list, pin, unpin, onPin }: Options<Listed>) {
  return useDebouncedCallback(
    (chat: Listed) => {
      const isPinned = Boolean(chat.pinnedAt);
      if (isPinned) list.removeChat(chat._id);
      else {
        list.moveChat({ ...chat, pinnedAt: `${Date.now()}` }, 0, 0);
        onPin(chat);
      }
      // The reload shows by itself that it was refused.
      void (isPinned ? unpin : pin)(chat._id)
        .catch(() => {})
        .then(() => list.refetch());
    },
    [],
    LAST_PRESS_MS,
  );
}
