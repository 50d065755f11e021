/*
 * Reports an answer's life in a party room: requested, opened, then done or failed. The caller
 * passes its record of the turn to each logger, where `describe` joins it with the story's
 * properties and `describeTurn` adds how the turn went. The request and the finished answer also
 * go to attribution, and a finished answer updates the store of recently active characters.
 */
import type { SocketAck } from "@/features/chat/records";
import { useLastActiveCharacterIdsStore } from "@/features/chat/useLastActiveCharacterIdsStore";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import type { PartyMessage } from "@/features/partyChat/records";
import { logShortcutDone } from "@/features/shortcuts/logShortcutDone";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { ANALYTICS_TOOL, Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { getStoryProperties } from "./getStoryProperties";
import type { PartyChatEventProperties } from "./PartyChatEventProperties";

/**
 * The loggers take an object with this one key plus their own extras, so a caller can pass the
 * record beside `message`, `error` or `isWaiting`.
 */
type Generation = { chatEventProperties: PartyChatEventProperties };

/**
 * Given explicitly for the two events that attribution gets too; the other two rely on the default
 * of `Analytics.logEvent`.
 */
const EVERYWHERE = [ANALYTICS_TOOL.FIREBASE, ANALYTICS_TOOL.MIXPANEL, ANALYTICS_TOOL.POMARO];

const trackInAttribution = (name: string, properties: EventProperties) =>
  AirbridgeController.trackEvent(name, undefined, { ...properties, screen_name: "PartyChatScreen" });

/** The life of the story's answers in a party's room. */
export function useLogGeneratePartyChatEvent() {
  // The loggers close over these values, so one kept from an earlier render reports the model and
  // story of that render.
  const { characterInfo, chatModelId, funnelId, partyChatId } = usePartyChatDataState();
  const { characterId, characterGenre, characterTarget, promptCategory } = characterInfo;

  // The spread has to come first: the three `?? ""` lines below it then turn a missing genre,
  // target or prompt category into an empty string. Placed last, the spread would bring the
  // missing values back.
  const describe = ({ generateGroupId }: PartyChatEventProperties) => ({
    ...getStoryProperties(characterInfo),
    character_genre: characterGenre ?? "",
    character_target: characterTarget ?? "",
    prompt_category: promptCategory ?? "",
    chat_id: partyChatId,
    chat_mode: chatModelId,
    fe_msg_id: generateGroupId,
    feature_menu: "character",
    feature_name: "party_chat",
    is_adult: false,
    is_continue: false,
    is_recommended: false,
    partychat_id: partyChatId,
    service_detail: "chat",
    situation_images: characterInfo.situationImageCount,
    use_usernote: false,
  });
  // Known for the turn as a whole, and left out of the start event.
  const describeTurn = ({ isProceed, userInputCount }: PartyChatEventProperties) => ({
    funnel_id: funnelId,
    is_proceed: isProceed,
    user_inputs: userInputCount,
  });

  return {
    logGenerateStart({ chatEventProperties: generation, isWaiting }: Generation & { isWaiting: boolean }) {
      const properties = {
        ...describe(generation),
        is_regenerate: false,
        is_situation_action: generation.hasPressedSituationalPrompt,
        is_waiting: isWaiting,
      };
      Analytics.logEvent("click_generate_btn", properties, EVERYWHERE);
      trackInAttribution("click_generate_btn", properties);
    },

    logGenerateOpen: ({ chatEventProperties: generation }: Generation) =>
      Analytics.logEvent("generate_open", {
        ...describe(generation),
        ...describeTurn(generation),
        is_regenerate: false,
        is_situation_action: generation.hasPressedSituationalPrompt,
      }),

    // `generate_character` is the length of the stored message's content in UTF-16 units, so "안녕"
    // counts 2 and an emoji usually 2 or more.
    logGenerateDone({ chatEventProperties: generation, message }: Generation & { message: PartyMessage }) {
      const properties = {
        ...describe(generation),
        ...describeTurn(generation),
        generate_character: message.content.length,
        generate_time: Date.now() - generation.startAt,
        image_count: 0,
        image_urls: [],
        is_regenerate: false,
        is_situation_action: generation.hasPressedSituationalPrompt,
        model_name: message.model ?? "",
        msg_id: message._id,
        user_dist_cnt: generation.userDistinctUserIds.size,
      };
      // `getState()` reaches the store without subscribing to it, so recording a character doesn't
      // render the component that uses this hook.
      useLastActiveCharacterIdsStore.getState().recordCharacterId(characterId);
      // `cashUsage` can be missing. The fallback makes these three undefined, and the condition
      // below then sends `properties` alone.
      const { free, paid, total } = message.cashUsage ?? {};
      const usage = { free_quantity: free, paid_quantity: paid, total_quantity: total };
      Analytics.logEvent(
        "generate_done",
        message.cashUsage ? { base: properties, pomaro: usage } : properties,
        EVERYWHERE,
      );
      // Takes `properties` and not the split payload, so its shape is the same with or without
      // usage.
      trackInAttribution("generate_done", properties);
      logShortcutDone(generation.shortcutUsage, {
        character_id: characterId,
        chat_id: partyChatId,
        feature_name: "party_chat",
        msg_id: message._id,
      });
    },

    // Measures from `startAt` as the done event does, so failed and finished answers can be
    // compared by `generate_time`.
    logGenerateFail: ({ chatEventProperties: generation, error }: Generation & Pick<SocketAck, "error">) =>
      Analytics.logEvent("generate_fail", {
        ...describe(generation),
        ...describeTurn(generation),
        error_info: error?.message,
        generate_position: "party_chat",
        generate_time: Date.now() - generation.startAt,
        service_code: error?.statusCode,
      }),
  };
}
