/*
 * Renders the tab of story chats as one scrolling list whose header holds the folder preview, with
 * the modals and sheets mounted beside it. The exported container creates the list ref and gives
 * it to both the impression provider and the list, so tracking and scrolling refer to the same
 * FlatList. The content sits below the provider because it reads the tracking context. One hook
 * supplies the chats and another the folders; pressing something in the header changes state in
 * the folder hook, and that state comes back as the props of a modal here.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import FolderPlus from "lucide-react-native/icons/folder-plus";
import { type RefObject, useRef } from "react";
import type { FlatList } from "react-native";
import { AutoOrganizePreviewSheet } from "@/components/chatFolders/AutoOrganizePreviewSheet";
import { CreateChatFolderModal } from "@/components/chatFolders/CreateChatFolderModal";
import { FolderPreviewSection } from "@/components/chatFolders/FolderPreviewSection";
import { MoveChatsSheet, useMoveToFolder } from "@/components/chatFolders/MoveChatsSheet";
import { RenameChatFolderModal } from "@/components/chatFolders/RenameChatFolderModal";
import { ListHeading } from "@/components/chatList/BaseChatRoomList";
import { EpisodeChatRoomList } from "@/components/chatList/EpisodeChatRoomList";
import { IconButton } from "@/components/common/design/IconButton";
import { VStack } from "@/components/common/design/stacks/VStack";
import {
  ImpressionTrackingProvider,
  useImpressionTrackingContext,
} from "@/components/common/impressions/ImpressionTrackingProvider";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useEpisodeChatsContainer, useFolderPreview } from "./useEpisodeChatsContainer";

/** Menu of the story chat list. */
function useChatListMenu({ onPressAutoOrganize }: { onPressAutoOrganize: () => void }) {
  // The hooks run on every render, while the returned function runs on a press, so the menu
  // entries are built only when the sheet is opened.
  const navigation = useRootNavigation();
  const showActions = useActionSheet();
  return () =>
    showActions({
      actions: [
        <ActionSheetItem
          key="edit"
          title="채팅방 목록 편집"
          onPress={() => navigation.navigate("ChatRoomEditListScreen")}
        />,
        <ActionSheetItem key="organize" title="자동 정리" onPress={onPressAutoOrganize} />,
      ],
    });
}

/**
 * Derived from the hook's return type, so a change to what `useFolderPreview` returns is checked
 * here without a second declaration.
 */
type Props = { folders: ReturnType<typeof useFolderPreview>; isActive: boolean };

/**
 * A failed folder load replaces only the preview. The heading stays in both cases, so creating a
 * folder and opening the menu do not depend on the folders having loaded.
 */
function EpisodeListHeader({ folders, isActive }: Props) {
  // The menu takes only `onPressAutoOrganize` from this object. It is the same handler that
  // `sectionProps` carries, so both ways in log the same event and start the same preview.
  const openMenu = useChatListMenu(folders);
  return (
    <VStack>
      {folders.hasFailed ? (
        <ListFailure title="보관함을 불러오지 못했어요" onRetry={folders.retry} />
      ) : (
        <FolderPreviewSection {...folders.sectionProps} isActive={isActive} />
      )}
      <ListHeading>
        <IconButton
          icon={FolderPlus}
          variant="plain"
          size="medium"
          accessibilityLabel="새 보관함 만들기"
          onPress={folders.onPressAddFolder}
        />
        <IconButton
          icon={Ellipsis}
          variant="plain"
          size="medium"
          accessibilityLabel="채팅 목록 메뉴"
          onPress={openMenu}
        />
      </ListHeading>
    </VStack>
  );
}

/**
 * The ref holds null until the FlatList has mounted, and again after it unmounts.
 */
type ListRef = RefObject<FlatList<EpisodeChatRoomListItem> | null>;

function EpisodeChatsContainerContent({ isActive, listRef }: { isActive: boolean; listRef: ListRef }) {
  // Reads the context of the provider that wraps this component, which is why the content is a
  // component of its own and not part of `EpisodeChatsContainer`.
  const impressions = useImpressionTrackingContext();
  const tab = useEpisodeChatsContainer({ isActive });
  const folders = useFolderPreview();
  const { moveToFolder, sheetProps } = useMoveToFolder();
  // The header is dropped only when there is nothing to show or retry. With 0 folders, no failure
  // and 0 chats this is true; with 0 folders and a failure it is false, so the retry button stays
  // reachable even above an empty list.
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

/** Folders, followed by the chats without a folder. */
export function EpisodeChatsContainer({ isActive }: { isActive: boolean }) {
  // Created above the provider because the provider and the list inside it both need the same ref
  // object.
  const listRef: ListRef = useRef(null);
  return (
    <ImpressionTrackingProvider scrollRef={listRef}>
      <EpisodeChatsContainerContent isActive={isActive} listRef={listRef} />
    </ImpressionTrackingProvider>
  );
}
