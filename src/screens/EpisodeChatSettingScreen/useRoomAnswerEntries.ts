/*
 * Prepares three settings rows of a chat room: profile, user note and maximum output. For each it
 * derives the text to show from the room's data and supplies a function that opens the editing
 * screen. Those screens don't save by themselves: they receive a callback that patches this room
 * through one shared mutation.
 */
import { useNavigation } from "@react-navigation/native";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useGetChatModelV3 } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { completeMaxOutput, useGetUsernotePayload } from "@/features/chat/settings";
import { useGetCharacterChatProfiles } from "@/features/chatProfiles/chatProfiles";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { usePatchEpisodeChat } from "@/features/storyChat/roomMutations";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Rows for settings that affect the answers: current value and a function that opens the screen. */
export function useRoomAnswerEntries(
  { _id: chatId, chatProfileId, maxOutputSettings, story: { userNote } }: ChatRoomInfo,
  { characterId, characterName }: EpisodeChatCharacterInfo,
) {
  const navigation = useRootNavigation();
  // Tells whether the settings screen is still in front once a fetch has finished.
  const { isFocused } = useNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { pebbitQuantity } = useGetUsernotePayload();
  const { chatProfiles } = useGetCharacterChatProfiles();
  const chatModels = useGetChatModelV3(ModelServiceType.STORY);
  const { mutateAsync: patchRoom } = usePatchEpisodeChat();
  // Passed to the note screen for its events; the output row logs a smaller set of its own.
  const eventProperties = {
    character_id: characterId,
    character_name: characterName,
    chat_id: chatId,
    feature_name: "character",
    service_detail: "chat",
  };

  // Undefined means there is no note, which includes one with empty content. An extended note
  // shows its cost instead of "in use": with a `pebbitQuantity` of 2 the text is "메시지당 2개 추가".
  const getNoteValue = () => {
    if (!userNote?.content) return undefined;
    return userNote.isExtend ? `메시지당 ${pebbitQuantity}개 추가` : "사용 중";
  };

  return {
    profile: {
      value: chatProfiles.find(({ _id }) => _id === chatProfileId)?.name,
      open: () =>
        navigation.navigate("ChatProfileSettingScreen", {
          isChatRoomBound: true,
          chatProfileId,
          // Only the id of the chosen profile is sent, and the toast waits for the patch to
          // succeed.
          onUpdateChatProfile: ({ _id }) =>
            patchRoom({
              params: { chatId, chatProfileId: _id },
              onSuccessCallback: () => toast({ title: "대화 프로필이 변경되었어요" }),
            }),
        }),
    },
    note: {
      value: getNoteValue(),
      open: () =>
        navigation.navigate("UserNoteSettingScreen", {
          userNote,
          eventProperties,
          // This `userNote` is the edited one from the screen and hides the room's note of the
          // same name. The screen also supplies the success callback, so it decides what follows a
          // save.
          onUpdateUserNote: ({ userNote, onSuccessCallback }) =>
            patchRoom({ params: { chatId, userNote }, onSuccessCallback }),
        }),
    },
    maxOutput: {
      value: maxOutputSettings.some(({ maxOutputMultiplier }) => maxOutputMultiplier !== "default")
        ? "직접 설정"
        : undefined,
      // The row's value above is set as soon as one multiplier differs from "default"; if all are
      // "default", or there are none, it is undefined.
      async open() {
        // Logged before any waiting, so a press counts even if the models then fail to load.
        Analytics.logEvent("click_output_max_btn", { feature_name: "character", service_detail: "chat" });
        // Fetch the models if they aren't loaded yet.
        const { data, error } = chatModels.models.length
          ? { data: chatModels, error: null }
          : await chatModels.refetch();
        // After a slow fetch the user may be elsewhere; then both the navigation and the error
        // toast are dropped.
        if (!isFocused()) return;
        if (!data) return handleErrorWithToast(error);
        // Opening has to wait for the models, because `completeMaxOutput` needs their list along
        // with the room's settings.
        navigation.navigate("MaxOutputSettingScreen", {
          chatId,
          characterInfo: { characterId, characterName },
          maxOutputSettings: completeMaxOutput(data.models, maxOutputSettings),
          onUpdateMaxOutputSetting: ({ maxOutputSettings, onSuccessCallback }) =>
            patchRoom({ params: { chatId, maxOutputSettings }, onSuccessCallback }),
        });
      },
    },
  };
}
