/*
 * Decides whether a character can be played, and which chat screen a visitor gets. The two parts
 * don't call each other, so opening a chat doesn't check for a block.
 */
import type { Character } from "@/features/content/records";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Why the character can't be played; undefined if it can. */
export function getBlockReason({
  status,
  visibility,
  isMyContent,
}: Pick<Character, "isMyContent" | "status" | "visibility">): string | undefined {
  // The status is checked before the visibility, so a deleted private character is reported as
  // deleted. Status applies to the owner too; privacy doesn't.
  if (status === "blocked")
    return "플레이가 제한된 캐릭터예요.\n제작자가 수정을 완료하면 다시 플레이할 수 있어요.";
  if (status === "deleted") return "캐릭터가 삭제되어 플레이가 어려워요";
  if (visibility === "private" && !isMyContent) return "캐릭터가 비공개되어 플레이가 어려워요";
  return undefined;
}

/** Opens a character chat. Guests get the preview. */
export function useCharacterChatNavigation() {
  const navigation = useRootNavigation();
  return function openCharacterChat(params: AppParamList["CharacterChatScreen"]) {
    const { characterId, funnelId } = params;
    // Reads the user at the time of the press, so a login after the last render counts.
    if (useCurrentUserStore.getState().currentUser) navigation.navigate("CharacterChatScreen", params);
    else navigation.navigate("GuestChatRoomScreen", { characterId, funnelId });
  };
}
