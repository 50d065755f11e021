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
import { type ChatRoomMarks, ChatRoomTitle } from "./EpisodeChatRoomItemView";
import { SwipeRow } from "./SwipeRow";

/** What a list of chats tells each of its rows. */
export type ChatRoomRowContext = {
  /** Rows are picked instead of opened. */
  isEditing: boolean;
  /** Whose title is being edited; the empty text when none is. */
  currentlyEditingId: string;
  setCurrentlyEditingId: (chatId: string) => void;
};

const styles = StyleSheet.create({ row: { paddingHorizontal: 16 } });

export type ChatRoomRowHandlers = {
  onPress: () => void;
  onPin?: () => void;
  onDelete?: () => void;
  onMoveToFolder?: () => void;
  /** Fails when the new title was refused. */
  onRename?: (title: string) => Promise<void>;
};

type Props = ChatRoomRowHandlers & {
  chatId: string;
  title?: string;
  /** Told to screen readers after the title, with the next. */
  lastMessage?: string;
  messagedAt?: string;
  marks: ChatRoomMarks;
  unreadMessageCount?: number;
  pinLabels?: { pin: string; unpin: string };
  context: ChatRoomRowContext;
  isSelected: boolean;
  /** What the row's events carry. */
  eventProperties: Record<string, unknown>;
  renderView: (title: { updatingContent: ReactNode; isEditing: boolean }) => ReactNode;
};

/** Of what was said last: enough to know the talk by. */
const PREVIEW_LENGTH = 30;
const PIN_LABELS = { pin: "고정", unpin: "고정 해제" };

/** A row of any list of chats: it opens, is pinned, deleted, moved and renamed, or picked while the list is edited. */
export function ChatRoomRow({
  chatId,
  title = "",
  lastMessage,
  messagedAt,
  marks,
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
  const isOtherRenaming = currentlyEditingId !== "" && !isRenaming;
  const stopRenaming = () => setCurrentlyEditingId("");

  // A row that leaves the list in the middle of it would lock the others.
  const leave = useEffectEvent(() => isRenaming && stopRenaming());
  useEffect(() => () => void leave(), []);

  const log = (event: string, more?: object) =>
    Analytics.logEvent(event, {
      ...eventProperties,
      chat_id: chatId,
      screen_name: "ChatRoomListScreen",
      service_detail: "chat",
      ...more,
    });
  async function rename(text: string) {
    await onRename?.(text);
    stopRenaming();
    log("done_chat_room_name_edit");
  }

  const label = [
    title,
    marks.pinned && "고정됨",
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
          <ChatRoomTitle title={title} {...marks} />
        ),
      })}
    </HStack>
  );
  if (isEditing) {
    return (
      <Pressable role="checkbox" aria-checked={isSelected} accessibilityLabel={label} onPress={onPress}>
        {content}
      </Pressable>
    );
  }

  const createEntry = (id: string, name: string, action?: () => void): ContextMenuAction[] => {
    const choose = () => {
      log("select_chat_room_meatball_btn", { btn_type: id });
      action?.();
    };
    return action ? [{ id, label: name, onPress: choose }] : [];
  };
  const menu = [
    ...createEntry("pin", marks.pinned ? "고정 해제" : "고정하기", onPin),
    ...createEntry("move_to_folder", "보관함으로 이동", onMoveToFolder),
    ...createEntry("delete", "삭제하기", onDelete),
    ...createEntry("name_edit", "이름 변경하기", onRename && (() => setCurrentlyEditingId(chatId))),
  ];
  const pin = onPin && {
    id: "pin",
    label: marks.pinned ? pinLabels.unpin : pinLabels.pin,
    icon: marks.pinned ? PinOff : Pin,
    color: "lineGray3" as const,
    onPress: onPin,
  };
  const remove = onDelete && {
    id: "delete",
    label: "삭제",
    icon: Trash2,
    color: "brandStroke" as const,
    onPress() {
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
