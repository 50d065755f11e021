/*
 * Feeds the general sort handler from the chat logic. It is ready only when the caller reports the
 * list as loaded and the stream status is "ready", so a loaded room that is still receiving an
 * answer has to wait.
 */
import { useSortHandler } from "@/components/chat/list/useSortHandler";
import {
  useCharacterChatLogic,
  useCharacterChatLogicAction,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";

export function useCharacterChatSortHandler(isLoaded: boolean) {
  const { sortOrder, streamStatus } = useCharacterChatLogic();
  const { listRef, setSortOrder, consumeScheduledSubmitMessage } = useCharacterChatLogicAction();
  const isReady = isLoaded && streamStatus === "ready";
  return useSortHandler({ listRef, sortOrder, setSortOrder, isReady, consumeScheduledSubmitMessage });
}
