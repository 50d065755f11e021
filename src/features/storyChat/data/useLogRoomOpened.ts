/*
 * Logs a page view once the room's id and the character's info are both known, and again when
 * either id changes.
 */
import { useEffect, useEffectEvent } from "react";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { Analytics } from "@/services/analytics/Analytics";

export function useLogRoomOpened(chatId: string | undefined, info: EpisodeChatCharacterInfo | undefined) {
  const log = useEffectEvent(() => {
    if (!info || !chatId) return;
    Analytics.logEvent("view_character_chat_page", {
      character_genre: info.characterGenre,
      character_id: info.characterId,
      character_name: info.characterName,
      chat_id: chatId,
      creator_id: info.creatorId,
      creator_name: info.creatorName,
      feature_name: "chat",
      is_adult: info.isAdult,
      service_detail: "chat",
      visibility: info.visibility,
    });
  });
  // Only the two ids trigger the effect: a refetched info object with the same characterId logs
  // nothing, while log still reads the latest info.
  const storyId = info?.characterId;
  useEffect(() => {
    if (storyId && chatId) log();
  }, [storyId, chatId]);
}
