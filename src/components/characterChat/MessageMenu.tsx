/*
 * Wraps a chat message with its long-press menu for editing, deleting and copying, and with the
 * selection cover of delete mode. The modes are shared by the whole room through the chat logic
 * context, so choosing delete on one message changes how all of them look and react. Each menu
 * action changes that state or the clipboard and then reports itself through `useMessageEvents`.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { useCopyClipboard } from "@/components/common/hooks/useNativeShare";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { layout } from "@/components/common/layouts/layout";
import { ContextMenu } from "@/components/common/menus/ContextMenu";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import {
  useCharacterChatLogic,
  useCharacterChatLogicAction,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { getSpokenText } from "@/lib/markdownText";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";
import { Analytics } from "@/services/analytics/Analytics";

/** Analytics events of a message. They never contain its text. */
export function useMessageEvents({ _id, chatId, role }: CharacterChatMessage) {
  const { character } = useCharacterChatSocket();
  const room = { character_id: character._id, character_name: character.name, chat_id: chatId };
  const chatFeature = { feature_name: "single_character", service_detail: "chat" };
  const homeFeature = { feature_name: "character", service_detail: "home" };
  // Opening messages count with the side they speak for, so "starting-set-user" is a user message
  // too.
  const isUser = role === "user" || role === "starting-set-user";
  return {
    logEdit: () => Analytics.logEvent("click_modify_chat", { ...room, ...chatFeature, msg_id: _id }),
    logDelete: () => Analytics.logEvent("click_delete_chat", { ...room, ...chatFeature, msg_id: _id }),
    // The same action is filed under the chat feature for user messages and under the home feature
    // for answers.
    logMenuAction: (action: "edit" | "delete" | "copy") =>
      Analytics.logEvent("click_message_context_action", {
        ...room,
        ...(isUser ? chatFeature : homeFeature),
        act_type: action,
        msg_id: _id,
        role,
      }),
    // Spreading false adds nothing, so user messages carry no `screen_name`.
    logLongPress: () =>
      Analytics.logEvent("click_message_long_press", {
        ...room,
        ...chatFeature,
        model_name: "",
        msg_id: _id,
        role,
        ...(!isUser && { screen_name: "ChatScreen" }),
      }),
    logProfile: () =>
      Analytics.logEvent("click_single_character_info", {
        ...room,
        ...homeFeature,
        character_target: character.target,
      }),
  };
}

/**
 * `selected` has no colour and lets touches through: pressing the chosen message again does
 * nothing, while the covers on the others still take presses.
 */
const styles = StyleSheet.create({
  message: { paddingHorizontal: 20, paddingVertical: 8 },
  parts: { gap: 16 },
  selected: { pointerEvents: "none" },
});

type Props = {
  /** The shown version. */
  message: CharacterChatMessage;
  disabled: boolean;
  children: ReactNode;
};

/** Long press opens the menu. In delete mode, a press selects the message. */
export function MessageMenu({ message, disabled, children }: Props) {
  const { colors } = useColors();
  const { deleteSelectedId } = useCharacterChatLogic();
  const { cancelEdit, setDeleteSelectedId, startEdit } = useCharacterChatLogicAction();
  const { logEdit, logDelete, logMenuAction, logLongPress } = useMessageEvents(message);
  const copy = useCopyClipboard();
  const { _id, role, content } = message;
  const isOwn = role.endsWith("user");
  const isDeleting = deleteSelectedId !== null;
  // With "2" selected, message "1" is covered and "2" stays clear. Outside delete mode nothing is
  // covered.
  const isCovered = isDeleting && deleteSelectedId !== _id;
  const overlayColor = getColorWithOpacity(colors.card, 0.7);

  const actions = [
    {
      id: "edit",
      label: "수정하기",
      onPress() {
        // Without an `_id` there is nothing to refer to later, so neither the mode nor the
        // analytics change.
        if (!_id) return;
        // Edit and delete modes exclude each other: starting an edit clears the selection, and
        // choosing delete cancels the edit.
        setDeleteSelectedId(null);
        startEdit({ _id, content });
        logEdit();
        logMenuAction("edit");
      },
    },
    {
      id: "delete",
      label: "삭제하기",
      onPress() {
        if (!_id) return;
        cancelEdit();
        setDeleteSelectedId(_id);
        logDelete();
        logMenuAction("delete");
      },
    },
    {
      id: "copy",
      label: "복사하기",
      onPress() {
        // Empty content leaves the clipboard alone and logs nothing.
        if (!content) return;
        // Shortcut tokens are replaced first, so the copied text has readable names in place of
        // the stored tokens.
        void copy(replaceShortcutTokensWithSlashName(content));
        logMenuAction("copy");
      },
    },
  ];

  // In delete mode the children are made inert, so their own buttons and links can't be used and
  // the cover on top acts as a radio button for the message. The long press is logged when the
  // menu opens, not when it closes.
  return (
    <ContextMenu
      actions={actions}
      disabled={disabled}
      label={getSpokenText(content)}
      isText={isOwn && !isDeleting}
      onVisibilityChange={(isVisible) => isVisible && logLongPress()}
    >
      <View style={styles.message}>
        <View {...getInertProps(isDeleting)} style={styles.parts}>
          {children}
        </View>
        {isDeleting && (
          <Pressable
            role="radio"
            aria-checked={!isCovered}
            accessibilityLabel={getSpokenText(content)}
            onPress={() => _id && setDeleteSelectedId(_id)}
            style={[layout.absoluteFill, isCovered ? { backgroundColor: overlayColor } : styles.selected]}
          />
        )}
      </View>
    </ContextMenu>
  );
}
