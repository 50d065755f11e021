/*
 * Wraps the room patch for callers that work with one fixed room, so they pass only the changed
 * fields and optional callbacks.
 */
import type { CharacterChatPatch } from "@/features/characterChat/api/patchCharacterChat";
import { usePatchCharacterChat } from "./usePatchCharacterChat";

type Change = Omit<CharacterChatPatch, "chatId"> & {
  onSuccessCallback?: () => void;
  onErrorCallback?: (error: Error) => void;
};

/** Changes one room. Rejects after it has told about a failure. */
export function useUpdateCharacterChat({ chatId }: { chatId?: string }) {
  const { mutateAsync } = usePatchCharacterChat();
  return async function update({ onSuccessCallback, onErrorCallback, ...fields }: Change) {
    // Without a chatId the call resolves without a request, and neither callback runs.
    if (!chatId) return;
    await mutateAsync({ params: { chatId, ...fields }, onSuccessCallback, onErrorCallback });
  };
}
