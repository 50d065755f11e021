/*
 * Chooses the chat screen by whether a user is signed in at the moment of the press.
 */
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Opens a chat with a character; guests get its preview. */
export function useCharacterChatNavigation() {
  const navigation = useRootNavigation();
  return function openCharacterChat(params: AppParamList["CharacterChatScreen"]) {
    const { characterId, funnelId } = params;
    // Guests take along only the character and the funnel; other parameters, such as a room's id,
    // are dropped.
    if (useCurrentUserStore.getState().currentUser) navigation.navigate("CharacterChatScreen", params);
    else navigation.navigate("GuestChatRoomScreen", { characterId, funnelId });
  };
}
