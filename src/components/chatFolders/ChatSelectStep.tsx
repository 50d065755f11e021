/*
 * Lets the reader tick chats in a paged list, then save the selection or skip it. The selection
 * and the loading state belong to the parent; this step only draws them and reports presses. An
 * empty list and the end of a filled one each choose their own view for loading, failure and
 * nothing left. An impression is logged once when the step mounts.
 */
import { useEffect, useEffectEvent } from "react";
import { FlatList, StyleSheet } from "react-native";
import type { ChatRoomRowContext } from "@/components/chatList/ChatRoomRow";
import { EpisodeChatRoomItem } from "@/components/chatList/EpisodeChatRoomList";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading, PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { SheetButtons } from "./FolderSheet";

type Props = {
  chats: EpisodeChatRoomListItem[];
  isLoading: boolean;
  hasNextPage: boolean;
  /**
   * "next" replaces the loading footer with a retry. Either value shows the full failure view when
   * there are no chats and loading has ended.
   */
  failure?: "all" | "next";
  onRetry: () => void;
  /**
   * Also passed as the list's extraData, so that rows redraw their checkmarks although chats
   * itself is unchanged. Save is disabled while this is empty; skip is the way on without chats.
   */
  selectedChatIds: string[];
  submitting: boolean;
  onEndReached: () => void;
  onToggleChat: (chatId: string) => void;
  onSkip: () => void;
  onSave: () => void;
};

/**
 * Created once outside the component, so every row receives the same object on each render.
 */
const SELECTION_CONTEXT: ChatRoomRowContext = {
  isEditing: true,
  currentlyEditingId: "",
  // Does nothing, since this step doesn't track a row being edited; the id above stays fixed.
  setCurrentlyEditingId: () => {},
};
/**
 * The list starts from a basis of 0 and grows into the space between title and buttons, however
 * many chats it has. Its content grows as well, which gives the empty view the height it needs to
 * be centred.
 */
const styles = StyleSheet.create({
  step: { flex: 1 },
  list: { flexGrow: 1, flexBasis: 0 },
  content: { flexGrow: 1 },
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  more: { height: 100, alignItems: "center", justifyContent: "center" },
});

/** Selects chats without a folder for the new one. */
export function ChatSelectStep({
  chats,
  isLoading,
  hasNextPage,
  failure,
  onRetry,
  selectedChatIds,
  submitting,
  onEndReached,
  onToggleChat,
  onSkip,
  onSave,
}: Props) {
  // An effect event reads the current chats without making them a dependency of the effect.
  const logStep = useEffectEvent(() =>
    ChatFolderAnalytics.logEvent("imp_folder_create_select_chat_modal", { chat_count: chats.length }),
  );
  // Runs on mount only, so later pages don't log again. The count is of chats loaded by then,
  // which is 0 if the first page is still on its way.
  useEffect(() => logStep(), []);

  // The order matters: loading and failure also come with an empty list, and must be ruled out
  // before it is called empty.
  const getEmptyView = () => {
    if (isLoading) return <ListLoading />;
    if (failure) return <ListFailure onRetry={onRetry} />;
    return <EmptyCase title="대화 목록이 비어있어요." description="원하는 스토리를 플레이해 보세요." />;
  };
  // Failure is checked first, because a page that failed may still count as a next page and would
  // otherwise show an endless spinner.
  const getEnd = () => {
    if (failure === "next") return <NextPageFailure onRetry={onRetry} />;
    if (!hasNextPage) return undefined;
    return (
      <VStack style={styles.more}>
        <PebbitLoadingIndicator size={40} />
      </VStack>
    );
  };
  return (
    <VStack style={styles.step}>
      <Typo size="lg" weight="semibold" accessibilityRole="header" ph={20} pt={12} pb={8}>
        채팅 목록
      </Typo>
      <FlatList
        data={chats}
        extraData={selectedChatIds}
        keyExtractor={({ _id }) => _id}
        renderScrollComponent={(props) => <SheetScrollView {...props} style={styles.list} />}
        contentContainerStyle={styles.content}
        renderItem={({ item, index }) => (
          <EpisodeChatRoomItem
            item={item}
            index={index}
            isSelected={selectedChatIds.includes(item._id)}
            context={SELECTION_CONTEXT}
            onPressChat={() => onToggleChat(item._id)}
          />
        )}
        ListEmptyComponent={<VStack style={styles.middle}>{getEmptyView()}</VStack>}
        ListFooterComponent={getEnd()}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.4}
      />
      <SheetButtons
        secondary={{ label: "건너뛰기", disabled: submitting, onPress: onSkip }}
        primary={{
          label: "저장",
          disabled: selectedChatIds.length === 0,
          loading: submitting,
          onPress: onSave,
        }}
      />
    </VStack>
  );
}
