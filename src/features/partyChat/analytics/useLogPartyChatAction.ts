/*
 * Reports what members press in a party's room. The hook reads the party's data on render and
 * returns one logger for each kind of press; most pass an event name to a local `log`, which adds
 * the story, model and party. The loggers only report, so the caller performs the action itself.
 */
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import type { PartyChatEmoji } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { getStoryProperties } from "./getStoryProperties";

/** What members press in a party's room. */
export function useLogPartyChatAction() {
  const { characterInfo, chatModelId, partyChatId, replacementChatModelId } = usePartyChatDataState();
  // Common properties come first and `more` last, so an event's own value wins where keys collide.
  const log = (name: string, more?: object) =>
    Analytics.logEvent(name, {
      ...getStoryProperties(characterInfo),
      chat_mode: chatModelId,
      feature_name: "party_chat",
      partychat_id: partyChatId,
      service_detail: "tavio",
      ...more,
    });
  return {
    logPressStartPartyChat: () => log("click_partychat_chatroom_start_btn"),
    logPressSkip: () => log("click_partychat_chatroom_skip_btn"),
    logPressRetry: () => log("click_partychat_chatroom_retry_btn"),
    logPressProceed: () => log("click_partychat_chatroom_proceed_btn"),
    // Only the emoji's name is reported; its `_id` stays with the caller, which needs it for
    // sending.
    logPressEmoji: ({ name }: PartyChatEmoji) =>
      log("click_partychat_chatroom_emoticon_btn", { emoticon: name }),
    // Calls `Analytics` directly with a shorter list of its own, so changes to `log` or
    // `getStoryProperties` don't reach this event.
    logPressAsterisk: () =>
      Analytics.logEvent("click_chat_situation_action", {
        character_genre: characterInfo.characterGenre,
        character_id: characterInfo.characterId,
        character_name: characterInfo.characterName,
        character_target: characterInfo.characterTarget,
        feature_name: "party_chat",
        partychat_id: partyChatId,
        service_detail: "tavio",
        visibility: characterInfo.visibility,
      }),
    logPressModelUnavailableModalBtn: (actionType: "confirm" | "notice") =>
      log("click_chat_mode_unavailable_modal", {
        action_type: actionType,
        deleted_mode_id: replacementChatModelId,
      }),
  };
}
