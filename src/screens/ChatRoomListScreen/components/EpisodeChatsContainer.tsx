/*
 * Joins the list of story chats to its folder header, its modals and the impression tracking. The
 * outer component owns the list ref and shares it with the provider; the inner one reads the
 * tracking context and passes its handlers to the list. Chats and folders come from separate
 * hooks, and they meet in the header and in the check for a fully empty tab.
 */
import { type RefObject, useRef } from "react";
import type { FlatList } from "react-native";
import { AutoOrganizePreviewSheet } from "@/components/chatFolders/AutoOrganizePreviewSheet";
import { CreateChatFolderModal } from "@/components/chatFolders/CreateChatFolderModal";
import { MoveChatsSheet, useMoveToFolder } from "@/components/chatFolders/MoveChatsSheet";
import { RenameChatFolderModal } from "@/components/chatFolders/RenameChatFolderModal";
import { EpisodeChatRoomList } from "@/components/chatList/EpisodeChatRoomList";
import {
  ImpressionTrackingProvider,
  useImpressionTrackingContext,
} from "@/components/common/impressions/ImpressionTrackingProvider";
import type { EpisodeChatRoomListItem } from "@/features/storyRooms/records";
import { EpisodeListHeader } from "./EpisodeListHeader";
import { useEpisodeChatsContainer } from "./useEpisodeChatsContainer";
import { useFolderPreview } from "./useFolderPreview";

/**
 * Nullable because the ref is empty while no list is mounted.
 */
type ListRef = RefObject<FlatList<EpisodeChatRoomListItem> | null>;

/**
 * Must be rendered inside `ImpressionTrackingProvider`, since its scroll, layout and content size
 * handlers come from that context.
 */
function EpisodeChatsContainerContent({ isActive, listRef }: { isActive: boolean; listRef: ListRef }) {
  const impressions = useImpressionTrackingContext();
  const tab = useEpisodeChatsContainer({ isActive });
  const folders = useFolderPreview();
  // The list hands over one chat at a time, but `moveToFolder` takes an array, hence the single id
  // wrapped in brackets below. `sheetProps` ties the sheet to the same hook call.
  const { moveToFolder, sheetProps } = useMoveToFolder();
  // A failed folder load does not count as empty: with 0 chats and a failure the header still
  // appears and offers the retry. With 1 chat and 0 folders it appears too.
  const isFullyEmpty = folders.isEmpty && !folders.hasFailed && tab.chats.length === 0;
  return (
    <>
      <EpisodeChatRoomList
        ref={listRef}
        {...tab.listProps}
        isActive={isActive}
        isRefreshing={tab.isRefreshing}
        refreshPage={tab.refreshPage}
        ListHeaderComponent={
          isFullyEmpty ? undefined : <EpisodeListHeader folders={folders} isActive={isActive} />
        }
        onScroll={impressions.handleScroll}
        onLayout={impressions.handleLayout}
        onContentSizeChange={impressions.handleContentSizeChange}
        onItemImpression={tab.onItemImpression}
        onPressChat={tab.onPressChat}
        onPressDeleteChat={tab.onPressDeleteChat}
        onPressUpdateChatTitle={tab.onPressUpdateChatTitle}
        onPressPin={tab.onPressPin}
        onPressMoveToFolder={({ _id }) => moveToFolder([_id])}
      />
      <CreateChatFolderModal {...folders.createProps} />
      <RenameChatFolderModal {...folders.renameProps} />
      <MoveChatsSheet {...sheetProps} />
      <AutoOrganizePreviewSheet {...folders.autoOrganizeProps} />
    </>
  );
}

/** The reader's story chats: their folders, and those that are in none. */
export function EpisodeChatsContainer({ isActive }: { isActive: boolean }) {
  // Lives here so that the same object reaches the provider as `scrollRef` and the list as `ref`.
  const listRef: ListRef = useRef(null);
  return (
    <ImpressionTrackingProvider scrollRef={listRef}>
      <EpisodeChatsContainerContent isActive={isActive} listRef={listRef} />
    </ImpressionTrackingProvider>
  );
}
