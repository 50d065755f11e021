/*
 * Turns the stored default setting into what the settings rows need: a text to show and an action
 * that opens the matching screen. Each action passes the current values along with a callback, and
 * all the callbacks save through the same mutation with just the changed part. The chat models
 * feed both the mode list and the output lengths.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useGetChatModelV3 } from "@/features/chat/models";
import { type ChatDefaultSetting, type ChatModel, ModelServiceType } from "@/features/chat/records";
import {
  completeMaxOutput,
  useGetUsernotePayload,
  usePostChatDefaultSetting,
} from "@/features/chat/settings";
import { Analytics } from "@/services/analytics/Analytics";
import { CREATORS_CHAT_MODE_ICON_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** First option of the list: each story's author chooses the mode. */
function createRecommendedOption(usual: ChatModel): Omit<ChatModel, "_id"> & { _id: null } {
  // Copies a real model to fill the remaining fields, then overrides those that would describe
  // that model. The null id marks the entry as "no fixed model".
  return {
    ...usual,
    _id: null,
    name: "제작자 권장",
    description: "작품마다 제작자가 고른 대화 모드로 시작해요",
    pebbitModel: "recommended",
    pebbitQuantity: 0,
    pebbitEvent: undefined,
    isBeta: false,
    isBlock: false,
    isCreatorRecommended: false,
    isDefault: false,
    deletedAt: null,
    assets: { icon: { default: CREATORS_CHAT_MODE_ICON_URL, round: CREATORS_CHAT_MODE_ICON_URL } },
  };
}

const EVENT_PROPERTIES = { feature_name: "character", service_detail: "my_page" };

/** Value and action of each row. */
export function useDefaultEntries(setting: ChatDefaultSetting) {
  const navigation = useRootNavigation();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutateAsync } = usePostChatDefaultSetting();
  const { models, isLoadingModels } = useGetChatModelV3(ModelServiceType.STORY);
  const { pebbitQuantity } = useGetUsernotePayload();
  const { chatModelId, maxOutputPreference, maxOutputSettings, userNote } = setting;
  // Deleted and blocked models cannot be picked as a default.
  const offered = models.filter(({ deletedAt, isBlock }) => !deletedAt && !isBlock);
  // Searched among the offered models only, so a stored id whose model was since blocked finds
  // nothing. The row then reads as recommended, and the mode screen opens with null.
  const chosen = offered.find(({ _id }) => _id === chatModelId);

  const getNoteValue = () => {
    // Missing or empty content counts as no note, even if isExtend is set. An extended note shows
    // its cost per message: a quantity of 5 gives "메시지당 5개 추가".
    if (!userNote?.content) return undefined;
    return userNote.isExtend ? `메시지당 ${pebbitQuantity}개 추가` : "사용 중";
  };

  return {
    mode: {
      value: chosen?.name ?? (isLoadingModels ? undefined : "제작자 권장"),
      // Does nothing while no model is offered, for instance during loading, because the
      // recommended entry is built from the first one.
      open() {
        const [usual] = offered;
        if (!usual) return;
        navigation.navigate("ChatDefaultModeScreen", {
          // "Recommended by the author" only makes sense for a single story.
          chatModels: [
            createRecommendedOption(usual),
            ...offered.map((model) => ({ ...model, isCreatorRecommended: false })),
          ],
          currentChatModelId: chosen ? chosen._id : null,
          // Has no error handler of its own: the rejection reaches the mode screen, which shows
          // its own toast and stays open.
          onUpdate: (chatModelId) => mutateAsync({ chatModelId }),
        });
      },
    },
    maxOutput: {
      value: maxOutputPreference === "CREATOR_RECOMMENDED" ? "제작자 권장" : "직접 설정",
      // Logged before the check, so presses that open nothing are counted as well. Either models
      // or stored settings are enough to go on; only when both are empty does the press stop here.
      open() {
        Analytics.logEvent("click_output_max_btn", EVENT_PROPERTIES);
        if (!models.length && !maxOutputSettings?.length) return;
        navigation.navigate("MaxOutputSettingScreen", {
          maxOutputPreference,
          maxOutputSettings: completeMaxOutput(models, maxOutputSettings),
          // Here the hook reports a failure in a toast. The promise from mutateAsync still rejects
          // for the caller.
          onUpdateMaxOutputSetting: (change) => mutateAsync(change, { onError: handleErrorWithToast }),
        });
      },
    },
    note: {
      value: getNoteValue(),
      open: () =>
        navigation.navigate("UserNoteSettingScreen", {
          userNote,
          eventProperties: EVENT_PROPERTIES,
          // The note is saved only from the dialog's primary action. The callback returns what
          // Dialog.show returns, and the primary action returns the mutation's promise.
          onUpdateUserNote(change) {
            Analytics.logEvent("expose_usernote_extend_save_modal", EVENT_PROPERTIES);
            const logButton = (btn_type: "save" | "cancel") =>
              Analytics.logEvent("click_usernote_extend_save_modal_btn", { btn_type, ...EVENT_PROPERTIES });
            return Dialog.show({
              title: "유저 노트를 저장하시겠어요?",
              description:
                "작성한 유저 노트는 앞으로 생성되는\n스토리 채팅방에 자동으로 적용돼요.\n기존 채팅방에는 적용되지 않아요.",
              primaryActionLabel: "확인",
              secondaryActionLabel: "취소",
              onPressSecondaryAction: () => logButton("cancel"),
              onPressPrimaryAction() {
                logButton("save");
                return mutateAsync(change, { onError: handleErrorWithToast });
              },
            });
          },
        }),
    },
  };
}
