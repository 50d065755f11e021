import { useDebouncedCallback } from "@/components/common/hooks/useDebouncedCallback";

type Room = { _id: string; pinnedAt?: string | null };

/** The list that shows the room. */
export type PinnableList<Listed extends Room> = {
  moveChat: (chat: Listed, page: number, place: number) => void;
  removeChat: (chatId: string) => void;
  changeAtOnce: (edit: () => void, request: () => Promise<unknown>) => Promise<unknown>;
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
      const edit = () => {
        if (isPinned) list.removeChat(chat._id);
        else list.moveChat({ ...chat, pinnedAt: `${Date.now()}` }, 0, 0);
      };
      if (!isPinned) onPin(chat);
      // The list shows by itself that it was refused.
      list.changeAtOnce(edit, () => (isPinned ? unpin : pin)(chat._id)).catch(() => {});
    },
    [],
    LAST_PRESS_MS,
  );
}
