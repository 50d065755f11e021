/*
 * Follows one answer at a time and logs its click, opening and end with shared properties.
 * triggerStart stores the request with its start time in a ref, and the later trackers read it
 * back to measure the elapsed time. An end, good or bad, clears the ref, so it is logged once per
 * request. Events that find no matching request are dropped without a log.
 */
import { useRef } from "react";
import type { SocketAck } from "@/features/chat/records";
import { useLastActiveCharacterIdsStore } from "@/features/chat/useLastActiveCharacterIdsStore";
import type { Character } from "@/features/content/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { ANALYTICS_TOOL, Analytics } from "@/services/analytics/Analytics";
import type { CharacterChatMessage } from "./records";

/**
 * Until the character is known nothing is logged, since the shared properties are built from it.
 */
type Options = { character?: Character; chatId?: string; pebbitModel?: string; funnelId?: string };

/**
 * What the caller knows when an answer is requested; it is kept until the answer ends, because the
 * later events don't bring it along.
 */
type Start = {
  chatId?: string;
  clientId: string;
  message: string;
  actionType?: "click" | "pull";
  asteriskClicked?: boolean;
  isAutoPlay?: boolean;
  isRecommended?: boolean;
  isReroll?: boolean;
};

const ALL_TOOLS = [ANALYTICS_TOOL.FIREBASE, ANALYTICS_TOOL.MIXPANEL, ANALYTICS_TOOL.POMARO];

/** Logs an answer from its request to its end. Only the latest request of this device is logged. */
export function useCharacterChatAnalytics({ character, chatId, pebbitModel = "", funnelId }: Options) {
  // A ref, because the value must outlive renders but never affects what is drawn. A newer request
  // overwrites an older one.
  const pending = useRef<(Start & { startTime: number }) | undefined>(undefined);

  // Destructuring takes out the named fields and leaves the others in work, which supplies
  // ownership, image count and visibility.
  const describe = (start: Start, { _id, name, genre, target, creator, ...work }: Character) => ({
    action_type: start.actionType,
    character_genre: genre?.name,
    character_id: _id,
    character_name: name,
    character_target: target,
    chat_mode: pebbitModel,
    creator_id: creator.zorliUid,
    creator_name: creator.nickname,
    fe_msg_id: start.clientId,
    feature_name: "single_character",
    is_adult: false,
    is_continue: false,
    is_owner: work.isMyContent,
    is_recommended: Boolean(start.isRecommended),
    prompt_category: "",
    screen_name: "CharacterChatScreen",
    service_detail: "chat",
    situation_images: work.imageCount,
    use_usernote: false,
    visibility: work.visibility,
  });
  const describePress = ({ asteriskClicked }: Start) => ({
    character_category: "",
    feature_menu: "single_character",
    is_situation_action: Boolean(asteriskClicked),
    starting_set_count: 0,
  });
  const describeKind = ({ isAutoPlay, isReroll }: Start) => ({
    is_auto_play: Boolean(isAutoPlay),
    is_regenerate: Boolean(isReroll),
  });
  /** Undefined for answers of other rooms or devices. */
  const getPending = () => {
    // A request belongs to the room it started in. After a switch from room a to room b, the
    // stored a no longer equals chatId, and the answer isn't logged under b.
    const start = pending.current;
    if (!start || !character || start.chatId !== chatId) return undefined;
    // Milliseconds since the request: started at 1000 and read at 3500 gives 2500.
    const elapsed = Date.now() - start.startTime;
    return {
      start,
      elapsed,
      common: { ...describe(start, character), chat_id: chatId, funnel_id: funnelId },
    };
  };

  return {
    triggerStart(start: Start) {
      if (!start.chatId || !character) return;
      pending.current = { ...start, startTime: Date.now() };
      // A pull isn't a press of the button, so it logs no click. The request has been stored
      // already, so its opening and end are still logged.
      if (start.actionType === "pull") return;
      const properties = {
        ...describe(start, character),
        ...describePress(start),
        ...describeKind(start),
        chat_id: start.chatId,
      };
      Analytics.logEvent("click_generate_btn", properties, ALL_TOOLS);
      AirbridgeController.trackEvent("click_generate_btn", undefined, properties);
    },

    // Leaves the request in place, because its end still has to be logged.
    trackGenerateOpen() {
      const { start, elapsed, common } = getPending() ?? {};
      if (start)
        Analytics.logEvent("generate_open", { ...common, ...describeKind(start), open_time: elapsed });
    },

    trackGenerateDone({ data }: SocketAck<CharacterChatMessage>) {
      const { start, elapsed, common } = getPending() ?? {};
      if (!start) return;
      // Cleared before logging, so a repeated end for the same request finds nothing.
      pending.current = undefined;
      // getPending returns nothing without a character, so the empty fallback only satisfies the
      // type.
      useLastActiveCharacterIdsStore.getState().recordCharacterId(character?._id ?? "");
      // generate_character counts the user's message, not the answer: "hello" gives 5, and an
      // automatic turn with an empty message gives 0.
      const properties = {
        ...common,
        ...describePress(start),
        ...describeKind(start),
        generate_character: start.message.length,
        generate_time: elapsed,
        image_count: 0,
        image_urls: [],
        model_name: data?.model,
        msg_id: data?._id,
      };
      // The quantities go only into the separate pomaro part and not into the base properties.
      // Without a cashUsage the plain properties are logged, and Airbridge gets those in both
      // cases.
      const { free, paid, total } = data?.cashUsage ?? {};
      const usage = { free_quantity: free, paid_quantity: paid, total_quantity: total };
      Analytics.logEvent(
        "generate_done",
        data?.cashUsage ? { base: properties, pomaro: usage } : properties,
        ALL_TOOLS,
      );
      AirbridgeController.trackEvent("generate_done", undefined, properties);
    },

    trackGenerateFail({ error }: SocketAck) {
      const { start, elapsed, common } = getPending() ?? {};
      // A failure for another room, or after the request has ended, is ignored.
      if (!start) return;
      pending.current = undefined;
      Analytics.logEvent("generate_fail", {
        ...common,
        ...describePress(start),
        error_info: error?.message,
        generate_position: "chat",
        generate_time: elapsed,
        service_code: error?.statusCode,
      });
    },
  };
}
