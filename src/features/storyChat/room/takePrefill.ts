import { episodeChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { useRedirectUrlStore } from "@/services/session/useRedirectUrlStore";

/**
 * Puts what somebody wrote as a guest into the input of their new room. When no room came of it, the text waits for
 * the story's next one, until they sign out.
 */
export function takePrefill({ characterId, chatId }: { characterId: string; chatId: string }) {
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore.getState();
  const { screen, params, prefillText } = redirectUrl ?? {};
  const storyId = (params as { characterId?: string } | undefined)?.characterId;
  if (!prefillText || screen !== "EpisodeChatScreen" || storyId !== characterId) return;
  useChatInputDraftStore.getState().setDraft(episodeChatDraftKey(chatId), prefillText);
  clearRedirectUrl();
}
