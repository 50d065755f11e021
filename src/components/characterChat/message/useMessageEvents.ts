/*
 * Builds the analytics calls for one message, with the character from the socket context and the
 * ids and role from the message. Nothing is sent until one of the returned functions is called.
 * Each event spreads in the same room keys, and then one of two sets that say where in the app it
 * happened.
 */
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { Analytics } from "@/services/analytics/Analytics";

/** What a bubble tells about its message: ids and states, never its text. */
export function useMessageEvents({ _id, chatId, role }: CharacterChatMessage) {
  const { character } = useCharacterChatSocket();
  const room = { character_id: character._id, character_name: character.name, chat_id: chatId };
  // place and home fill the same two keys, so an event takes one or the other.
  const place = { feature_name: "single_character", service_detail: "chat" };
  const home = { feature_name: "character", service_detail: "home" };
  const isUser = role === "user" || role === "starting-set-user";
  return {
    logEdit: () => Analytics.logEvent("click_modify_chat", { ...room, ...place, msg_id: _id }),
    logDelete: () => Analytics.logEvent("click_delete_chat", { ...room, ...place, msg_id: _id }),
    // MessageMenu calls this in addition to logEdit or logDelete, so one edit sends two events.
    // Here the role decides the feature and service: "chat" for a user's message, "home" for the
    // others.
    logMenuAction: (action: "edit" | "delete" | "copy") =>
      Analytics.logEvent("click_message_context_action", {
        ...room,
        ...(isUser ? place : home),
        act_type: action,
        msg_id: _id,
        role,
      }),
    // Spreading false adds no key, so screen_name is absent from the event for a user's message.
    logLongPress: () =>
      Analytics.logEvent("click_message_long_press", {
        ...room,
        ...place,
        model_name: "",
        msg_id: _id,
        role,
        ...(!isUser && { screen_name: "ChatScreen" }),
      }),
    logProfile: () =>
      Analytics.logEvent("click_single_character_info", {
        ...room,
        ...home,
        character_target: character.target,
      }),
  };
}
