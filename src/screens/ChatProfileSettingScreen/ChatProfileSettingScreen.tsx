/*
 * Lets the reader choose, add, edit and delete chat profiles, either for one chat room or as the
 * default. The mode comes from the route params and picks the texts; the list hook does the work
 * and calls back when another profile is to be applied. Applying goes through the callback of the
 * screen that opened this one.
 */
import { useState } from "react";
import { ChatProfileList } from "@/components/chatProfiles/ChatProfileList";
import { useChatProfileList } from "@/components/chatProfiles/useChatProfileList";
import { createChatProfileAnalytics } from "@/features/chatProfiles/createChatProfileAnalytics";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * Built once outside the component, so every render passes the same object to the list hook.
 */
const storyChatProfileAnalytics = createChatProfileAnalytics("character", {
  pageView: "view_character_chat_profile_page",
  addButtonClick: "click_character_chat_add_btn",
  profileClick: "click_character_chat_profile",
  profileButtonClick: "click_character_chat_profile_btn",
  deleteModalShow: "expose_character_chat_profile_delete_modal",
  deleteModalButtonClick: "click_character_chat_profile_delete_modal_btn",
  editProfileButtonClick: "click_character_chat_profile_edit_btn",
  editModalShow: "expose_character_chat_profile_edit_modal",
  editModalButtonClick: "click_character_chat_profile_edit_modal_btn",
  // "chracter" is the existing spelling in the analytics data.
  editModalCancelClick: "click_chracter_chat_profile_edit_modal_btn",
});

/**
 * `room` speaks of the current chat, `default` of chats still to be created. Both need the same
 * keys, since the screen picks one and reads it blindly.
 */
const TEXTS = {
  room: {
    description: "작품 내에 반영될 나의 이름과 정보를 설정해 보세요",
    changeTitle: "대화 프로필을 변경하시겠어요?",
    changeDescription: "이 채팅방에 적용되는 대화 프로필이 바뀌어요",
  },
  default: {
    description:
      "작품 내에 반영될 나의 이름과 정보를 설정해 보세요.\n대표 프로필로 설정하면, 새로 생성되는 채팅방에 자동으로 반영됩니다.",
    changeTitle: "대표 프로필을 변경하시겠어요?",
    changeDescription: "새로운 작품을 플레이할 때\n기본으로 적용되는 대화 프로필이 바뀌어요",
  },
};

/** Chat profile for one story chat, or the default for new ones. */
export default function ChatProfileSettingScreen() {
  const { chatProfileId, onUpdateChatProfile, ...params } =
    useRootRoute<"ChatProfileSettingScreen">().params ?? {};
  // A missing param counts as false, which means the default profile.
  const isChatRoomBound = params.isChatRoomBound === true;
  // The param gives only the first value. After a change in a room the state carries the new
  // choice, as the route params stay as they were.
  const [selectedId, setSelectedId] = useState(chatProfileId);
  const text = TEXTS[isChatRoomBound ? "room" : "default"];

  async function apply(profile: ChatProfileData) {
    try {
      // Awaited before the selection moves, so if the change fails the old profile stays selected.
      // Without a callback this passes at once.
      await onUpdateChatProfile?.(profile);
      if (isChatRoomBound) setSelectedId(profile._id);
    } catch {
      // `onUpdateChatProfile` has shown the error.
    }
  }

  const list = useChatProfileList({
    isChatRoomBound,
    chatProfileId: selectedId,
    analytics: storyChatProfileAnalytics,
    formParams: { isChatRoomBound },
    deleteDescription: "프로필을 삭제하면\n대화 중인 채팅방에서도 함께 삭제돼요",
    change: {
      title: text.changeTitle,
      description: text.changeDescription,
      // The promise can be dropped, because `apply` catches the failure itself.
      apply: (profile) => void apply(profile),
    },
  });
  return <ChatProfileList {...list} description={text.description} isChatRoomBound={isChatRoomBound} />;
}
