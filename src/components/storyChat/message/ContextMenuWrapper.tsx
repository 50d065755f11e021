/*
 * Wraps a message in a long press menu and decides which actions it offers. The actions themselves
 * come from the message action context; this component adds labels, order and analytics. What is
 * offered depends on whether the message has an error, whether branching is enabled and whether
 * the room stands at an ending.
 */
import type { ReactNode } from "react";
import { ContextMenu, type ContextMenuAction } from "@/components/common/menus/ContextMenu";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  useEpisodeChatMessageAction,
  useEpisodeChatMessageState,
} from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { getEndingStatus } from "@/features/storyChat/endings";
import { getSpokenText } from "@/lib/markdownText";

/**
 * These ids are also what the analytics event receives, so renaming one changes the logged value.
 */
type ActionId = "edit" | "delete" | "branch" | "copy" | "custom_copy";

/** Long press opens the menu of a message. */
export function ContextMenuWrapper({ children }: { children: ReactNode }) {
  const { isBranchingEnabled } = useEpisodeChatDataState();
  const { message, isMostRecentMessage, isContextMenuDisabled } = useEpisodeChatMessageState();
  const { onPressEdit, onPressDelete, onPressBranch, onPressCopy, onPressPartialCopy } =
    useEpisodeChatMessageAction();
  const { logClickMessageContextAction, logClickMessageLongPress } = useLogEpisodeChatEvent();

  // Builds a menu entry whose press runs the action first and logs it afterwards. The action is
  // not awaited, so the log does not mean that it finished.
  const action = (id: ActionId, label: string, run: () => void): ContextMenuAction => ({
    id,
    label,
    onPress() {
      run();
      logClickMessageContextAction(message, id);
    },
  });
  // Branching is blocked only on the newest message when it has reached an ending. An older
  // message with a reached ending can still be branched from.
  const isAtOpenEnding = isMostRecentMessage && getEndingStatus(message.endingInfo).isEndingReached;
  const canBranch = isBranchingEnabled && !isAtOpenEnding;
  const remove = action("delete", "삭제", onPressDelete);
  // A message with an error can only be deleted. Otherwise the order is edit, delete, branch if
  // possible, copy and partial copy.
  const actions = message.error
    ? [remove]
    : [
        action("edit", "수정", onPressEdit),
        remove,
        ...(canBranch ? [action("branch", "분기", onPressBranch)] : []),
        action("copy", "복사", onPressCopy),
        action("custom_copy", "선택 복사", onPressPartialCopy),
      ];
  return (
    <ContextMenu
      actions={actions}
      disabled={isContextMenuDisabled}
      label={getSpokenText(message.content)}
      isText={message.role === "user"}
      onVisibilityChange={(isVisible) => isVisible && logClickMessageLongPress(message)}
    >
      {children}
    </ContextMenu>
  );
}
