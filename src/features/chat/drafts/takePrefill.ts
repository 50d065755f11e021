import { useRedirectUrlStore } from "@/services/session/guestStores";
import { useChatInputDraftStore } from "./useChatInputDraftStore";

type Room = {
  screen: "EpisodeChatScreen" | "CharacterChatScreen";
  /** The story's or the character's. */
  characterId: string;
  draftKey: string;
};

/**
 * Puts what somebody wrote as a guest into the input of their new room. When no room came of it, the text waits for
 * the work's next one, until they sign out.
 */
export function takePrefill({ screen, characterId, draftKey }: Room) {
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore.getState();
  const { params, prefillText } = redirectUrl ?? {};
  const wantedId = (params as { characterId?: string } | undefined)?.characterId;
  if (!prefillText || redirectUrl?.screen !== screen || wantedId !== characterId) return;
  useChatInputDraftStore.getState().setDraft(draftKey, prefillText);
  clearRedirectUrl();
}
