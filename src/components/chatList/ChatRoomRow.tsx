/*
 * Shows one chat as a checkbox row in selection mode, and otherwise as a `SwipeRow` with swipe
 * buttons and a menu. An action appears only if its handler was given. Renaming lives in the
 * list's `context`: the menu stores this chat's id there, the title editor replaces the title, and
 * saving, cancelling, deleting or unmounting clears the id. While another row is being renamed,
 * this one offers no actions and ignores presses.
 */
import Pin from "lucide-react-native/icons/pin";
import PinOff from "lucide-react-native/icons/pin-off";
import Trash2 from "lucide-react-native/icons/trash-2";
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { CheckboxButton } from "@/components/common/design/CheckboxButton";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { ContextMenuAction } from "@/components/common/menus/ContextMenu";
import { getFormatUpdateAt } from "@/lib/dates";
import { getSpokenText } from "@/lib/markdownText";
import { Analytics } from "@/services/analytics/Analytics";
import { ChatRoomTitleEditor } from "./ChatRoomTitleEditor";
import { type ChatRoomFlags, ChatRoomTitle } from "./EpisodeChatRoomItemView";
import { SwipeRow } from "./SwipeRow";

/** State that a chat list shares with its rows. */
export type ChatRoomRowContext = {
  /** Rows are selected instead of opened. */
  isEditing: boolean;
  /** Id of the chat being renamed, or an empty string. */
  currentlyEditingId: string;
  /**
   * An empty string ends renaming and unlocks the other rows.
   */
  setCurrentlyEditingId: (chatId: string) => void;
};

const styles = StyleSheet.create({ row: { paddingHorizontal: 16 } });

export type ChatRoomRowHandlers = {
  /**
   * Also called in selection mode, where the caller has to toggle the chat instead of opening it.
   */
  onPress: () => void;
  onPin?: () => void;
  onDelete?: () => void;
  onMoveToFolder?: () => void;
  /** Rejects if the new title is invalid. */
  onRename?: (title: string) => Promise<void>;
};

type Props = ChatRoomRowHandlers & {
  chatId: string;
  title?: string;
  /** Part of the accessibility label. */
  lastMessage?: string;
  messagedAt?: string;
  flags: ChatRoomFlags;
  unreadMessageCount?: number;
  /**
   * Used by the swipe button only; the menu has its own wording.
   */
  pinLabels?: { pin: string; unpin: string };
  context: ChatRoomRowContext;
  isSelected: boolean;
  eventProperties: Record<string, unknown>;
  /**
   * Has to place `updatingContent`, which is the title or, during renaming, its editor.
   */
  renderView: (title: { updatingContent: ReactNode; isEditing: boolean }) => ReactNode;
};

/** Length of the last message in the accessibility label. */
const PREVIEW_LENGTH = 30;
const PIN_LABELS = { pin: "고정", unpin: "고정 해제" };

/** Chat row with swipe actions, a menu, renaming and a selection mode. */
export function ChatRoomRow({
  chatId,
  title = "",
  lastMessage,
  messagedAt,
  flags,
  unreadMessageCount = 0,
  pinLabels = PIN_LABELS,
  context: { isEditing, currentlyEditingId, setCurrentlyEditingId },
  isSelected,
  eventProperties,
  renderView,
  onPress,
  onPin,
  onDelete,
  onMoveToFolder,
  onRename,
}: Props) {
  const isRenaming = currentlyEditingId === chatId;
  // With "b" being renamed, row "a" gets true and row "b" false. With an empty id both get false.
  const isOtherRenaming = currentlyEditingId !== "" && !isRenaming;
  const stopRenaming = () => setCurrentlyEditingId("");

  // Stop renaming when the row unmounts, or the other rows stay locked.
  const handleUnmount = useEffectEvent(() => isRenaming && stopRenaming());
  // The empty list makes the cleanup run at unmount only. The effect event lets it see the latest
  // `isRenaming`; a plain closure would keep the value of the first render.
  useEffect(() => () => void handleUnmount(), []);

  // Later spreads win: the fixed fields override `eventProperties`, and `more` overrides both.
  const log = (event: string, more?: object) =>
    Analytics.logEvent(event, {
      ...eventProperties,
      chat_id: chatId,
      screen_name: "ChatRoomListScreen",
      service_detail: "chat",
      ...more,
    });
  // If `onRename` rejects, the two steps after it are skipped: the editor stays open and no event
  // is logged. The rejection goes on to the editor, which catches it and unlocks its field.
  async function rename(text: string) {
    await onRename?.(text);
    stopRenaming();
    log("done_chat_room_name_edit");
  }

  // Missing parts turn into falsy values and are filtered out, so no stray commas are read. A
  // pinned chat "Mina" with 3 unread messages starts with "Mina, 고정됨, 안 읽은 메시지 3개". The message is
  // cut after its conversion, so the limit counts the spoken text.
  const label = [
    title,
    flags.pinned && "고정됨",
    unreadMessageCount > 0 && `안 읽은 메시지 ${unreadMessageCount}개`,
    lastMessage && getSpokenText(lastMessage).slice(0, PREVIEW_LENGTH),
    messagedAt && getFormatUpdateAt(messagedAt),
  ]
    .filter(Boolean)
    .join(", ");
  const content = (
    <HStack alignItems="center" gap={12} style={styles.row}>
      {isEditing && <CheckboxButton checked={isSelected} />}
      {renderView({
        isEditing: isRenaming,
        updatingContent: isRenaming ? (
          <ChatRoomTitleEditor title={title} onConfirm={rename} onCancel={stopRenaming} />
        ) : (
          <ChatRoomTitle title={title} {...flags} />
        ),
      })}
    </HStack>
  );
  // Returns before `SwipeRow`, so selection mode has neither swiping nor a menu.
  if (isEditing) {
    return (
      <Pressable role="checkbox" aria-checked={isSelected} accessibilityLabel={label} onPress={onPress}>
        {content}
      </Pressable>
    );
  }

  // Gives a list of one entry or none, so that absent actions vanish when spread into `menu`. The
  // choice is logged before the action runs.
  const createAction = (id: string, name: string, action?: () => void): ContextMenuAction[] => {
    const choose = () => {
      log("select_chat_room_meatball_btn", { btn_type: id });
      action?.();
    };
    return action ? [{ id, label: name, onPress: choose }] : [];
  };
  const menu = [
    ...createAction("pin", flags.pinned ? "고정 해제" : "고정하기", onPin),
    ...createAction("move_to_folder", "보관함으로 이동", onMoveToFolder),
    ...createAction("delete", "삭제하기", onDelete),
    ...createAction("name_edit", "이름 변경하기", onRename && (() => setCurrentlyEditingId(chatId))),
  ];
  // The label and icon name what a press will do, so a pinned chat shows the unpin action. Unlike
  // the menu entry, this button logs nothing here.
  const pin = onPin && {
    id: "pin",
    label: flags.pinned ? pinLabels.unpin : pinLabels.pin,
    icon: flags.pinned ? PinOff : Pin,
    color: "lineGray3" as const,
    onPress: onPin,
  };
  const remove = onDelete && {
    id: "delete",
    label: "삭제",
    icon: Trash2,
    color: "brandStroke" as const,
    onPress() {
      // This button stays available while its own row is renamed, so the editor is closed before
      // deleting.
      setCurrentlyEditingId("");
      onDelete();
    },
  };
  return (
    <SwipeRow
      name={title}
      label={label}
      left={pin && !isOtherRenaming ? [pin] : []}
      right={remove && !isOtherRenaming ? [remove] : []}
      menu={currentlyEditingId ? [] : menu}
      onMenuOpen={() => log("click_chat_room_meatball_btn")}
      onPress={isRenaming ? undefined : () => !isOtherRenaming && onPress()}
    >
      {content}
    </SwipeRow>
  );
}
