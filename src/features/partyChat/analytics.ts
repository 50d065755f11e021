/*
 * Builds the analytics events of a party room in two hooks, which read the party's data and return
 * loggers. One follows an answer: its caller keeps a record of the turn and passes it to the
 * start, open, done and fail loggers, which merge it with the story's properties. The other
 * reports button presses in the room. Events go through `Analytics`, and the start and completion
 * of an answer are sent to attribution as well.
 */
import type { SocketAck } from "@/features/chat/records";
import { useLastActiveCharacterIdsStore } from "@/features/chat/useLastActiveCharacterIdsStore";
import { logShortcutDone } from "@/features/shortcuts/analytics";
import type { ShortcutUsage } from "@/features/shortcuts/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { ANALYTICS_TOOL, Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { type PartyChatCharacterInfo, usePartyChatDataState } from "./contexts/PartyChatDataContext";
import type { PartyChatEmoji, PartyMessage } from "./records";

/** Properties of the next answer's events. */
export type PartyChatEventProperties = {
  /**
   * Sent as `fe_msg_id`, so an answer's events can be joined only if the caller passes the same id
   * to each logger.
   */
  generateGroupId: string;
  /**
   * Milliseconds from `Date.now()`. The done and fail events subtract it from the current time: a
   * start at 1,000 and an end at 4,500 give a `generate_time` of 3,500.
   */
  startAt: number;
  shortcutUsage?: ShortcutUsage;
  /** The host has requested the answer. */
  isProceed: boolean;
  /** The members who have written in this turn. */
  userDistinctUserIds: ReadonlySet<string>;
  /**
   * Reported as `is_situation_action` by the start, open and done events; the fail event leaves it
   * out.
   */
  hasPressedSituationalPrompt: boolean;
  userInputCount: number;
};

/** The story's properties in the room's events. */
export const getStoryProperties = (info: PartyChatCharacterInfo) => ({
  character_category: info.characterCategory,
  character_genre: info.characterGenre,
  character_id: info.characterId,
  character_name: info.characterName,
  character_target: info.characterTarget,
  creator_id: info.creatorId,
  creator_name: info.creatorName,
  is_owner: info.isOwner,
  prompt_category: info.promptCategory,
  starting_set_count: info.startingSetCount,
  visibility: info.visibility,
});

type Generation = { chatEventProperties: PartyChatEventProperties };

/**
 * Passed for the start and done events. Open and fail omit the argument, which leaves the choice
 * of tools to `Analytics.logEvent`.
 */
const ALL_TOOLS = [ANALYTICS_TOOL.FIREBASE, ANALYTICS_TOOL.MIXPANEL, ANALYTICS_TOOL.POMARO];

/**
 * `screen_name` comes after the spread, so it wins over a property of the same name.
 */
const trackInAttribution = (name: string, properties: EventProperties) =>
  AirbridgeController.trackEvent(name, undefined, { ...properties, screen_name: "PartyChatScreen" });

/** The events of an answer, from its request to its end. */
export function useLogGeneratePartyChatEvent() {
  const { characterInfo, chatModelId, funnelId, partyChatId } = usePartyChatDataState();
  const { characterId, characterGenre, characterTarget, promptCategory } = characterInfo;

  // The order matters: the keys after the spread replace the story's own. Genre, target and prompt
  // category thus become an empty string where the story has none, instead of the missing value
  // that `getStoryProperties` passes on.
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
  // Open, done and fail add these to `describe`; the start event goes out without them.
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
      Analytics.logEvent("click_generate_btn", properties, ALL_TOOLS);
      trackInAttribution("click_generate_btn", properties);
    },

    logGenerateOpen: ({ chatEventProperties: generation }: Generation) =>
      Analytics.logEvent("generate_open", {
        ...describe(generation),
        ...describeTurn(generation),
        is_regenerate: false,
        is_situation_action: generation.hasPressedSituationalPrompt,
      }),

    // Besides logging, this updates a shared store and reports the shortcut, so it should run once
    // per finished answer. Calling it again would repeat all of that.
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
      useLastActiveCharacterIdsStore.getState().recordCharacterId(characterId);
      // The `{}` fallback keeps the destructuring from throwing on a message without usage. The
      // three quantities are then undefined, and the call below ignores `usage`.
      const { free, paid, total } = message.cashUsage ?? {};
      const usage = { free_quantity: free, paid_quantity: paid, total_quantity: total };
      // With usage, the payload is split into `base` and a separate `pomaro` part for the
      // quantities; without it, the flat properties are sent.
      Analytics.logEvent(
        "generate_done",
        message.cashUsage ? { base: properties, pomaro: usage } : properties,
        ALL_TOOLS,
      );
      // Attribution gets the flat properties in both cases, so the cash quantities don't reach it.
      trackInAttribution("generate_done", properties);
      // Called for answers without a shortcut too, so `logShortcutDone` has to accept an undefined
      // usage.
      logShortcutDone(generation.shortcutUsage, {
        character_id: characterId,
        chat_id: partyChatId,
        feature_name: "party_chat",
        msg_id: message._id,
      });
    },

    // The event is sent even when the acknowledgement carries no error; `error_info` and
    // `service_code` are undefined then.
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

/** The events of the room's buttons. */
export function useLogPartyChatAction() {
  const { characterInfo, chatModelId, partyChatId, replacementChatModelId } = usePartyChatDataState();
  // `more` is spread last, so a key in it replaces a shared one of the same name.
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
    logPressEmoji: ({ name }: PartyChatEmoji) =>
      log("click_partychat_chatroom_emoticon_btn", { emoticon: name }),
    // Goes past `log` because this event has a smaller set of properties: it carries no creator,
    // prompt category or `chat_mode`. A property added to `log` doesn't show up here.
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
