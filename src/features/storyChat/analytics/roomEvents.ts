/*
 * Builds the room's logging functions from the current context state. The hook computes the shared
 * story and room properties once per render, and its small helpers merge them with the details of
 * one event before passing both to `Analytics.logEvent`. Situation image events go through
 * `describeSituationImage`, which replaces some of the shared labels. The returned functions are
 * new on each render and keep the values of that render.
 */
import type { ChatModel } from "@/features/chat/records";
import {
  type EpisodeChatDataState,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatMessage } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";

/** The story's properties in the room's events. */
export const getStoryProperties = ({ characterInfo: info }: Pick<EpisodeChatDataState, "characterInfo">) => ({
  character_category: info.characterCategory,
  character_genre: info.characterGenre,
  character_id: info.characterId,
  character_name: info.characterName,
  character_target: info.characterTarget,
  creator_id: info.creatorId,
  creator_name: info.creatorName,
  is_adult: info.isAdult,
  is_owner: info.isOwner,
  prompt_category: info.promptCategory,
  visibility: info.visibility,
});

/**
 * These labels are defaults: an event that passes its own `feature_name` or `service_detail` to
 * `log` replaces them.
 */
export const getRoomProperties = (room: Pick<EpisodeChatDataState, "characterInfo" | "chatId">) => ({
  ...getStoryProperties(room),
  chat_id: room.chatId,
  feature_name: "character",
  service_detail: "chat",
});

/**
 * The facts that the situation image events share; `describeSituationImage` maps them to the
 * logged names.
 */
type SituationImageEvent = {
  messageId: string;
  isRegenerate: boolean;
  situationImagesCount: number;
  pebbitCost: number;
};

/**
 * Picks three fields, so the message's text and other content stay out of the event.
 */
const describeMessage = ({ model, _id, role }: ChatMessage) => ({ model_name: model, msg_id: _id, role });

/**
 * The message's id is sent under two names, `fe_msg_id` and `msg_id`. `feature_name` and
 * `service_detail` are also keys of the room's properties, and the values here win because `log`
 * spreads them last.
 */
const describeSituationImage = (event: SituationImageEvent) => ({
  fe_msg_id: event.messageId,
  msg_id: event.messageId,
  feature_menu: "character",
  feature_name: "real_time_image",
  is_regenerate: event.isRegenerate,
  service_detail: "situation_img_gen",
  situation_images: event.situationImagesCount,
  total_pebbit_count: event.pebbitCost,
});

/** The room's events: presses, views and situation images. */
export function useLogEpisodeChatEvent() {
  // Reading the whole state subscribes the calling component to each change of the room's data,
  // which keeps the logged values current.
  const room = useEpisodeChatDataState();
  const { currentChatModel, chatModels, funnelId, replacementChatModelId } = room;
  const properties = getRoomProperties(room);

  // The order of the spreads matters: for a situation image, `feature_name` "character" from the
  // room becomes "real_time_image". With the order reversed, the room's labels would win.
  const log = (name: string, more?: object) => Analytics.logEvent(name, { ...properties, ...more });
  // Takes the event's name now and the message later, so the result can be used directly as a
  // handler that receives a message.
  const logMessage = (name: string) => (message: ChatMessage) => log(name, { msg_id: message._id });
  // The returned function takes no parameters, so a press event passed by a button is ignored and
  // doesn't end up in the properties.
  const logWithoutDetails = (name: string) => () => log(name);

  return {
    logClickCharacterBackBtn: logWithoutDetails("click_character_back_btn"),
    logClickCharacterChatMenuBtn: ({ hasNewNotification }: { hasNewNotification: boolean }) =>
      log("click_character_chat_menu_btn", { is_new_update: hasNewNotification }),
    logClickCharacterInfo: logWithoutDetails("click_character_info"),
    logClickChatModelSelectBtn: () =>
      log("click_chat_mode_select_btn", {
        chat_mode: currentChatModel.pebbitModel,
        is_recommended_mode: currentChatModel.isCreatorRecommended,
      }),
    // `prev_mode` comes from the last render, so it is the old model as long as this is called
    // before the change has rendered. `index` is the position in `chatModels`, from 0, or -1 if
    // the model isn't in the list.
    logSelectChatModeBtn: (model: ChatModel) =>
      log("select_chat_mode_btn", {
        chat_mode: model.pebbitModel,
        index: chatModels.findIndex(({ _id }) => _id === model._id),
        prev_mode: currentChatModel.pebbitModel,
      }),
    logClickGenerateRecommendAnswer: logWithoutDetails("click_generate_recommend_answer"),
    logClickChatSituationAction: logWithoutDetails("click_chat_situation_action"),
    logClickModifyChat: logMessage("click_modify_chat"),
    logClickDeleteChat: logMessage("click_delete_chat"),
    logClickBranchChat: logMessage("click_branch_chat"),
    logClickBranchChatModalBtn: (actionType: "cancel" | "create") =>
      log("click_branch_chat_modal", { action_type: actionType }),
    logClickMessageLongPress: (message: ChatMessage) =>
      log("click_message_long_press", describeMessage(message)),
    logClickMessageContextAction: (
      message: ChatMessage,
      actionType: "edit" | "delete" | "branch" | "copy" | "custom_copy",
    ) => log("click_message_context_action", { act_type: actionType, ...describeMessage(message) }),
    logExposeContinueGenBtn: (messageId: string) => log("expose_continue_gen_btn", { msg_id: messageId }),
    logClickModelUnavailableModalBtn: (actionType: "confirm" | "notice") =>
      log("click_chat_mode_unavailable_modal", {
        action_type: actionType,
        deleted_mode_id: replacementChatModelId,
      }),

    // The rest pattern takes the message out of the event, leaving `isRegenerate` and
    // `pebbitCost`. The id and the number of images are then read from the message, so the caller
    // can't pass values that disagree with it. A message without images counts as 0.
    logClickGenerateSituationImage: ({
      message,
      ...event
    }: Pick<SituationImageEvent, "isRegenerate" | "pebbitCost"> & { message: ChatMessage }) =>
      log("click_generate_btn", {
        ...describeSituationImage({
          ...event,
          messageId: message._id,
          situationImagesCount: message.situationImages?.length ?? 0,
        }),
        chat_mode: message.pebbitModel,
        is_supermode: message.isSuperMode ?? false,
        model_name: message.model ?? "",
      }),
    logClickRegenerateSituationImage: (event: SituationImageEvent) =>
      log("click_regenerate_btn", describeSituationImage(event)),
    // Done and fail events add the room's `funnelId`; the two button events above don't.
    logGenerateSituationImageDone: (event: SituationImageEvent) =>
      log("generate_done", { ...describeSituationImage(event), funnel_id: funnelId }),
    logGenerateSituationImageFail: (event: SituationImageEvent) =>
      log("generate_fail", { ...describeSituationImage(event), funnel_id: funnelId }),
    // Calls `Analytics` directly instead of `log`, so the event has only these two properties and
    // none of the story or room.
    logClickDownloadSituationImage: () =>
      Analytics.logEvent("click_download_btn", {
        feature_name: "real_time_image",
        service_detail: "situation_img_gen",
      }),

    logViewPlayGuideSummary: logWithoutDetails("view_play_guide_summary"),
    logClickChatPlayGuideMoreBtn: logWithoutDetails("click_chat_play_guide_more_btn"),
  };
}
