import { createChatProfileAnalytics } from "@/features/chatProfiles/createChatProfileAnalytics";

/** Some names are spelt so since the first release: the figures hang on them. */
export const CharacterChatProfileAnalytics = createChatProfileAnalytics("single_character", {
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
