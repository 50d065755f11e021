/*
 * Builds the analytics events for one answer: start, open, stop, done and fail. The caller passes
 * the same generation record to each, and describe merges it with the room's properties, so the
 * events of one answer share fe_msg_id. Times are measured from the record's startAt. Start and
 * done go to several analytics tools and to attribution, while the others are logged with the
 * default tools.
 */
import { useLastActiveCharacterIdsStore } from "@/features/chat/useLastActiveCharacterIdsStore";
import { logShortcutDone } from "@/features/shortcuts/analytics";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { GenerationRecord } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import type { ChatMessage } from "@/features/storyChat/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { ANALYTICS_TOOL, Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { useGenerateDoneSuper } from "./generationMilestones";
import { getRoomProperties } from "./roomEvents";

type Generation = { chatEventProperties: GenerationRecord };
type Failure = { statusCode?: number; message?: string };

const ALL_TOOLS = [ANALYTICS_TOOL.FIREBASE, ANALYTICS_TOOL.MIXPANEL, ANALYTICS_TOOL.POMARO];

/**
 * screen_name is written after the spread, so it wins over a value of that name in the properties.
 */
const trackInAttribution = (name: string, properties: EventProperties) =>
  AirbridgeController.trackEvent(name, undefined, { ...properties, screen_name: "EpisodeChatScreen" });

/** The events of an answer, from its request to its end. */
export function useLogGenerateEpisodeChatEvent() {
  const room = useEpisodeChatDataState();
  const countGeneratedAnswer = useGenerateDoneSuper();
  const { chatId, characterInfo, currentChatModel, funnelId, isUsingUsernote } = room;

  // Room values are those of the render that created the logger, while the generation's flags were
  // fixed when its record was made.
  const describe = (generation: GenerationRecord) => ({
    ...getRoomProperties(room),
    chat_mode: currentChatModel.pebbitModel,
    fe_msg_id: generation.generateGroupId,
    situation_images: characterInfo.situationImageCount,
    starting_set_count: characterInfo.startingSetCount,
    use_usernote: isUsingUsernote,
    is_continue: generation.isContinue,
    is_recommended: generation.isRecommended,
  });
  const describeKind = ({ actionType, isAutoPlay }: GenerationRecord) => ({
    action_type: actionType,
    is_auto_play: isAutoPlay,
  });
  // In milliseconds: a record started at 1000 and logged at 3500 gives 2500. It relies on the
  // device clock, so changing the clock in between shifts the result.
  const getElapsed = ({ startAt }: GenerationRecord) => Date.now() - startAt;

  return {
    logGenerateStart({ chatEventProperties: generation }: Generation) {
      // An answer requested by pulling logs no generate click. Its later events are still logged
      // and carry "pull" as their action_type.
      if (generation.actionType === "pull") return;
      const properties = {
        ...describe(generation),
        feature_menu: "character",
        is_regenerate: generation.isReroll,
        is_situation_action: generation.hasPressedSituationalPrompt,
      };
      Analytics.logEvent("click_generate_btn", properties, ALL_TOOLS);
      trackInAttribution("click_generate_btn", properties);
    },

    logGenerateOpen: ({ chatEventProperties: generation }: Generation) =>
      Analytics.logEvent("generate_open", {
        ...describe(generation),
        ...describeKind(generation),
        funnel_id: funnelId,
        is_regenerate: generation.isReroll,
        open_time: getElapsed(generation),
      }),

    logGenerateStop: ({ chatEventProperties: generation }: Generation) =>
      Analytics.logEvent("generate_stop", {
        ...describe(generation),
        ...describeKind(generation),
        feature_menu: "character",
        wait_time: getElapsed(generation),
      }),

    logGenerateDone({ chatEventProperties: generation, message }: Generation & { message: ChatMessage }) {
      // Order matters here: is_continue comes after describe, so the finished message's
      // isContinued replaces the flag of the request. generate_character is a string length in
      // UTF-16 units, so many emoji count as 2 or more. A message without images reports a count
      // of 0 and an empty list.
      const properties = {
        ...describe(generation),
        ...describeKind(generation),
        feature_menu: "character",
        funnel_id: funnelId,
        is_continue: message.isContinued,
        is_regenerate: generation.isReroll,
        is_situation_action: generation.hasPressedSituationalPrompt,
        generate_time: getElapsed(generation),
        generate_character: message.content.length,
        image_count: message.images?.length ?? 0,
        image_urls: message.images?.map(({ url }) => url) ?? [],
        model_name: message.model,
        msg_id: message._id,
      };
      countGeneratedAnswer(properties);
      useLastActiveCharacterIdsStore.getState().recordCharacterId(characterInfo.characterId);
      // Usage may be missing; the spread then adds nothing and the event has only its base part.
      // When present, the amounts stand under pomaro, apart from the shared properties, so the
      // attribution event below does not contain them.
      const { cashUsage } = message;
      Analytics.logEvent(
        "generate_done",
        {
          base: properties,
          ...(cashUsage && {
            pomaro: {
              free_quantity: cashUsage.free,
              paid_quantity: cashUsage.paid,
              total_quantity: cashUsage.total,
            },
          }),
        },
        ALL_TOOLS,
      );
      trackInAttribution("generate_done", properties);
      // shortcutUsage is undefined when the message had no chip or one without its origin fields,
      // and it is passed on as it is.
      logShortcutDone(generation.shortcutUsage, {
        character_id: characterInfo.characterId,
        chat_id: chatId,
        feature_name: "character",
        msg_id: message._id,
      });
    },

    // The error is optional; without it error_info and service_code are undefined, and the event
    // is logged all the same.
    logGenerateFail: ({ chatEventProperties: generation, error }: Generation & { error?: Failure }) =>
      Analytics.logEvent("generate_fail", {
        ...describe(generation),
        ...describeKind(generation),
        feature_menu: "character",
        funnel_id: funnelId,
        generate_time: getElapsed(generation),
        error_info: error?.message,
        service_code: error?.statusCode,
        generate_position: "chat",
      }),
  };
}
