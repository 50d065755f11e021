/*
 * Lets the user pick a chat profile, in one of two modes set by isChatRoomBound. Bound to a room,
 * the choice is written to that chat and the screen closes; otherwise the chosen profile becomes
 * the representative one and the screen stays open. The hook hands its texts, analytics and apply
 * to useChatProfileList, and the result is spread into ChatProfileList.
 */
import { ChatProfileList } from "@/components/chatProfiles/ChatProfileList";
import { useChatProfileList } from "@/components/chatProfiles/useChatProfileList";
import { showToast } from "@/components/common/design/toast/showToast";
import { usePatchCharacterChat } from "@/features/characterChat/roomMutations";
import { usePatchChatProfile } from "@/features/chatProfiles/chatProfiles";
import { createChatProfileAnalytics } from "@/features/chatProfiles/createChatProfileAnalytics";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** "chracter" is the existing spelling in the analytics data. */
const CharacterChatProfileAnalytics = createChatProfileAnalytics("single_character", {
  pageView: "view_single_character_chat_profile_page",
  addButtonClick: "click_single_character_chat_add_btn",
  profileClick: "click_single_character_chat_profile",
  profileButtonClick: "click_single_character_chat_profile_btn",
  deleteModalShow: "expose_single_character_chat_profile_delete_modal",
  deleteModalButtonClick: "click_single_character_chat_profile_delete_modal_btn",
  editProfileButtonClick: "click_single_chracter_chat_profile_edit_btn",
  editModalShow: "expose_single_chracter_chat_profile_edit_modal",
  editModalButtonClick: "click_single_chracter_chat_profile_edit_modal_btn",
  editModalCancelClick: "click_single_chracter_chat_profile_edit_modal_btn",
});

/**
 * isChatRoomBound decides what a choice changes; chatId names the room to patch, and chatProfileId
 * is passed on to the list.
 */
type Options = { isChatRoomBound: boolean; chatId?: string; chatProfileId?: string };

function useCharacterChatProfileScreen({ isChatRoomBound, chatId, chatProfileId }: Options) {
  const { goBack } = useRootNavigation();
  const { mutate: patchChat } = usePatchCharacterChat();
  const { mutate: patchProfile } = usePatchChatProfile();

  // Takes only the profile's id; the mode decides which of the two mutations gets it.
  function apply({ _id }: ChatProfileData) {
    if (!isChatRoomBound) {
      patchProfile({ chatProfileId: _id, isRepresentative: true });
      // The return keeps the default mode from reaching goBack below.
      return;
    }
    // Without a chatId there is no room to patch, so the screen only closes.
    if (chatId) {
      patchChat({
        params: { chatId, chatProfileId: _id },
        onSuccessCallback: () => showToast({ title: "대화 프로필이 변경되었어요" }),
      });
    }
    // Runs as soon as the request is sent, not when it succeeds. The toast comes from the success
    // callback and can therefore appear after the screen has closed.
    goBack();
  }

  return useChatProfileList({
    isChatRoomBound,
    chatProfileId,
    analytics: CharacterChatProfileAnalytics,
    formParams: { from: "character" },
    deleteDescription: "삭제한 프로필은 복구할 수 없고,\n다른 채팅방에서도 함께 삭제돼요",
    change: {
      title: "프로필 변경",
      description: isChatRoomBound
        ? "해당 프로필로\n대화 프로필을 변경하시겠어요?"
        : "새로운 캐릭터와 대화를 시작할 때\n기본으로 적용되는 대화 프로필이 바뀌어요",
      apply,
    },
  });
}

/** Chat profile for one character chat, or the default for new ones. */
export default function CharacterChatProfileScreen() {
  // The route may be opened without params: the empty object keeps the destructuring from
  // throwing, and isChatRoomBound is then false, so the choice sets the default profile.
  const {
    isChatRoomBound = false,
    chatId,
    chatProfileId,
  } = useRootRoute<"CharacterChatProfileScreen">().params ?? {};
  const list = useCharacterChatProfileScreen({ isChatRoomBound, chatId, chatProfileId });
  return (
    <ChatProfileList
      {...list}
      description="작품 내에 반영될 나의 이름과 정보를 설정해 보세요"
      isChatRoomBound={isChatRoomBound}
    />
  );
}
