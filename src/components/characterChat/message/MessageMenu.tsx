/*
 * Wraps a message in a context menu for editing, deleting and copying, and takes part in the
 * choice of a message to delete. That choice is deleteSelectedId in the shared chat logic: once it
 * is not null, each mounted message makes its content inert and lays a radio button over it.
 * Editing and deleting exclude each other, so each action ends the other before it begins.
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
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { getSpokenText } from "@/lib/markdownText";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";
import { useMessageEvents } from "./useMessageEvents";

/**
 * The overlay of the chosen message lets touches through, so pressing it does not choose it again;
 * the overlays of the others do take the press.
 */
const styles = StyleSheet.create({
  message: { paddingHorizontal: 20, paddingVertical: 8 },
  parts: { gap: 16 },
  chosen: { pointerEvents: "none" },
});

type Props = {
  /** The one on screen. */
  message: CharacterChatMessage;
  /**
   * Switches off the context menu alone; the radio button for choosing a message does not look at
   * it.
   */
  disabled: boolean;
  children: ReactNode;
};

/** A finger that rests on a message brings up what can be done with it. While one is to be deleted, a press chooses another. */
export function MessageMenu({ message, disabled, children }: Props) {
  const { colors } = useColors();
  const { deleteSelectedId } = useCharacterChatLogic();
  const { cancelEdit, setDeleteSelectedId, startEdit } = useCharacterChatLogicAction();
  const { logEdit, logDelete, logMenuAction, logLongPress } = useMessageEvents(message);
  const copy = useCopyClipboard();
  const { _id, role, content } = message;
  // Matches "user" and "starting-set-user" alike.
  const isOwn = role.endsWith("user");
  const isDeleting = deleteSelectedId !== null;
  // With message b chosen, a is covered by the veil and b is not. With null, no message is
  // covered.
  const isCovered = isDeleting && deleteSelectedId !== _id;
  const veil = getColorWithOpacity(colors.card, 0.7);

  const actions = [
    {
      id: "edit",
      label: "수정하기",
      onPress() {
        // A message without an _id can't be edited or deleted: the action ends here and logs
        // nothing.
        if (!_id) return;
        // Leaves the choice for deletion first, otherwise the room would be editing a message
        // while one is still marked to be deleted.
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
        // The counterpart of the edit action: a running edit is dropped before this message is
        // marked. Nothing is deleted yet, only chosen.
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
        // Empty content is neither copied nor logged. The copy is not awaited, so the action is
        // logged without waiting for its result.
        if (!content) return;
        void copy(replaceShortcutTokensWithSlashName(content));
        logMenuAction("copy");
      },
    },
  ];

  // The visibility handler is also called with false, hence the test: a long press is logged when
  // the menu appears and not again when it goes.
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
            style={[layout.absoluteFill, isCovered ? { backgroundColor: veil } : styles.chosen]}
          />
        )}
      </View>
    </ContextMenu>
  );
}
