/*
 * Ties the actions on chat profiles to their event names under "character". Code goes by the keys
 * and analytics by the strings, so a changed string begins a new event and splits its figures.
 */
import { createChatProfileAnalytics } from "@/features/chatProfiles/createChatProfileAnalytics";

export const storyChatProfileAnalytics = createChatProfileAnalytics("character", {
  pageView: "view_character_chat_profile_page",
  addButtonClick: "click_character_chat_add_btn",
  profileClick: "click_character_chat_profile",
  profileButtonClick: "click_character_chat_profile_btn",
  deleteModalShow: "expose_character_chat_profile_delete_modal",
  deleteModalButtonClick: "click_character_chat_profile_delete_modal_btn",
  editProfileButtonClick: "click_character_chat_profile_edit_btn",
  editModalShow: "expose_character_chat_profile_edit_modal",
  editModalButtonClick: "click_character_chat_profile_edit_modal_btn",
  // Spelt so since the first release: the figures hang on it.
  editModalCancelClick: "click_chracter_chat_profile_edit_modal_btn",
});
