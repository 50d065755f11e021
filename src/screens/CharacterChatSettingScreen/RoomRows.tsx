/*
 * Lists the room's own settings, each row fed from the chat record. Three rows open other screens
 * and pass them what they need through the params, while the switch for messages saves in place
 * through useContactSwitch. Changes to the note come back through a callback and are saved with
 * this room's mutation.
 */
import BookOpenText from "lucide-react-native/icons/book-open-text";
import CircleUserRound from "lucide-react-native/icons/circle-user-round";
import MessageCircleHeart from "lucide-react-native/icons/message-circle-heart";
import NotebookPen from "lucide-react-native/icons/notebook-pen";
import { useState } from "react";
import { ChatRoomSettingItemMenu, ChatRoomSettingTitle } from "@/components/chat/ChatRoomSettingRows";
import type { CharacterChat } from "@/features/characterChat/records";
import {
  useUpdateCharacterChat,
  useUpdateCharacterChatContactSetting,
} from "@/features/characterChat/roomMutations";
import { useGetCharacterChatProfiles } from "@/features/chatProfiles/chatProfiles";
import type { Character } from "@/features/content/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Changes at once and reverts if the request fails. */
function useContactSwitch({ _id: chatId, contactSetting }: CharacterChat) {
  const save = useUpdateCharacterChatContactSetting({ chatId });
  // Undefined means that the user has changed nothing, so the chat's own setting counts, or false
  // if it has none.
  const [optimisticValue, setOptimisticValue] = useState<boolean>();
  return {
    isEnabled: optimisticValue ?? contactSetting?.isEnabled ?? false,
    // With a stored value of true, change(false) shows false at once. If the request fails, the
    // override is dropped and true shows again.
    change(isEnabled: boolean) {
      setOptimisticValue(isEnabled);
      // Clearing the override, rather than setting the opposite value, returns to whatever the
      // chat record holds by then. After a success the override stays and goes on covering the
      // record.
      save({ isEnabled }).catch(() => setOptimisticValue(undefined));
    },
  };
}

type Props = { chat: CharacterChat; character: Character };

/** Memory, profile, note and notifications of the room. */
export function RoomRows({ chat, character: { _id: characterId, name } }: Props) {
  const navigation = useRootNavigation();
  // isSummaryUpdated serves twice: it marks the memory row as new and travels to the summary
  // screen, which sends the read status only if it's true.
  const { _id: chatId, chatProfileId, userNote, isSummaryUpdated } = chat;
  const update = useUpdateCharacterChat({ chatId });
  const contact = useContactSwitch(chat);
  const { chatProfiles } = useGetCharacterChatProfiles();
  // The profile chosen for this room comes first. If the room has none, or its id isn't in the
  // list, the representative one is shown; with neither, the row has no value. The profile screen
  // still gets the room's own chatProfileId, not this fallback.
  const profile =
    chatProfiles.find(({ _id }) => _id === chatProfileId) ??
    chatProfiles.find(({ isRepresentative }) => isRepresentative);
  return (
    <>
      <ChatRoomSettingTitle title="대화" />
      <ChatRoomSettingItemMenu
        title="요약 메모리"
        Icon={BookOpenText}
        hasNew={isSummaryUpdated}
        onPress={() =>
          navigation.navigate("CharacterChatHistorySummaryScreen", {
            chatId,
            character: { id: characterId, name },
            isSummaryUpdated,
          })
        }
      />
      <ChatRoomSettingItemMenu
        title="대화 프로필"
        value={profile?.name}
        Icon={CircleUserRound}
        onPress={() =>
          navigation.navigate("CharacterChatProfileScreen", { isChatRoomBound: true, chatId, chatProfileId })
        }
      />
      <ChatRoomSettingItemMenu
        title="유저 노트"
        value={userNote?.content ? "사용 중" : undefined}
        Icon={NotebookPen}
        onPress={() =>
          navigation.navigate("UserNoteSettingScreen", {
            userNote,
            eventProperties: {
              character_id: characterId,
              character_name: name,
              chat_id: chatId,
              feature_name: "single_character",
              service_detail: "chat",
            },
            // The note screen doesn't need to know the room: update is already tied to this
            // chatId, and the success callback is handed through to the mutation.
            onUpdateUserNote: ({ userNote, onSuccessCallback }) => update({ userNote, onSuccessCallback }),
          })
        }
      />
      <ChatRoomSettingItemMenu
        type="toggle"
        title="먼저 보내는 메시지"
        Icon={MessageCircleHeart}
        value={contact.isEnabled}
        onPress={contact.change}
      />
    </>
  );
}
