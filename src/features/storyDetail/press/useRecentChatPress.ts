/*
 * Logs impressions and presses of recent chats and opens the pressed chat. Each impression's id is
 * remembered under its chat's id, so a later press finds it, logs the click with it and passes it
 * on to the chat as funnelId.
 */
import type { Story } from "@/features/content/records";
import { useEpisodeChatNavigation } from "@/features/storyRooms/useEpisodeChatNavigation";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/useImpressionTracker";

/** A chat in the home's row of recent ones. */
export type RecentChatUnit = { _id: string; story: Pick<Story, "_id" | "name" | "isAdult"> };

/**
 * The index is missing when the press itself creates the impression, and the event then omits it.
 */
type Impression = { impId: string; index?: number; item: RecentChatUnit };

/** The handlers of recent chats: what was seen and what was pressed share an impression. */
export function useRecentChatPress(place: { feature_name: string; service_detail: string }) {
  const openEpisodeChat = useEpisodeChatNavigation();
  const { addImpression, getImpId } = useImpressionTracker();

  const log = (event: string, { impId, index, item }: Impression) =>
    Analytics.logEvent(event, {
      character_id: item.story._id,
      character_name: item.story.name,
      chat_id: item._id,
      ...(index !== undefined && { index }),
      imp_id: impId,
      is_adult: item.story.isAdult,
      is_for_funnel: true,
      ...place,
    });

  function onRecentChatImpression(impression: Impression) {
    log("imp_recent_chat_unit", impression);
    addImpression(impression.item._id, impression.impId);
  }

  function onPressChatRoom(item: RecentChatUnit) {
    const seen = getImpId(item._id);
    const impId = seen ?? uuid();
    // A press can come before any impression was recorded. Logging one first, with the same new
    // id, gives the click its counterpart, and a second press finds that id through getImpId.
    if (!seen) onRecentChatImpression({ impId, item });
    log("click_recent_chat_unit", { impId, item });
    openEpisodeChat({ characterId: item.story._id, chatId: item._id, funnelId: impId });
  }

  return { onPressChatRoom, onRecentChatImpression };
}
