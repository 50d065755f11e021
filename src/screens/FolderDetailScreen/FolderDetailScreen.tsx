/*
 * Draws the chats of a folder and leaves state and decisions to `useFolderDetailScreen`.
 * `isEditing` switches the header between a title bar and a selection bar and adds the bottom bar
 * for moving and deleting, while `isEmpty` swaps the chat list for a refreshable placeholder. The
 * rename modal and the move sheet sit beside the list and open through values of the hook. Presses
 * go back to the hook's handlers, whose new state redraws the screen.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { StyleSheet, View } from "react-native";
import { MoveChatsSheet } from "@/components/chatFolders/MoveChatsSheet";
import { RenameChatFolderModal } from "@/components/chatFolders/RenameChatFolderModal";
import { EpisodeChatRoomList } from "@/components/chatList/EpisodeChatRoomList";
import { FolderDetailEditBottomBar, SelectionHeader } from "@/components/chatList/selection";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { IconButton } from "@/components/common/design/IconButton";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { useFolderDetailScreen } from "./useFolderDetailScreen";

type FolderDetailHeaderProps = {
  /**
   * Judged by the chats the hook currently holds, so further pages don't count until they are
   * loaded.
   */
  allLoadedSelected: boolean;
  displayName: string;
  isEditing: boolean;
  onPressBack: () => void;
  onPressCloseEdit: () => void;
  onPressMeatball: () => void;
  onPressToggleSelectAll: () => void;
};

/**
 * While editing, the back and menu handlers aren't attached to anything: the header then offers to
 * close edit mode instead of leaving the screen.
 */
const FolderDetailHeader = ({
  allLoadedSelected,
  displayName,
  isEditing,
  onPressBack,
  onPressCloseEdit,
  onPressMeatball,
  onPressToggleSelectAll,
}: FolderDetailHeaderProps) =>
  isEditing ? (
    <SelectionHeader
      allSelected={allLoadedSelected}
      onPressClose={onPressCloseEdit}
      onPressToggleSelectAll={onPressToggleSelectAll}
    />
  ) : (
    <NavigationHeader
      variant="back"
      title={displayName}
      onBackPress={onPressBack}
      rightSlot={
        <IconButton
          icon={Ellipsis}
          variant="plain"
          size="large"
          accessibilityLabel="더보기"
          onPress={onPressMeatball}
        />
      }
    />
  );

/**
 * The screen passes `goBack` as `onPressShowChatList`, so the button leaves the folder rather than
 * pushing another screen.
 */
type EmptyFolderProps = { isRefreshing: boolean; onRefresh: () => void; onPressShowChatList: () => void };

/**
 * `content` stretches the scroll content to the height of the list, and `middle` fills that height
 * so that its centring has room. Without the growth the placeholder would sit at the top.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});

/** Can be refreshed, since another device may have added chats. */
const EmptyFolder = ({ isRefreshing, onRefresh, onPressShowChatList }: EmptyFolderProps) => (
  <CustomRefreshFlatList
    data={[]}
    renderItem={null}
    refreshControl={{ refreshing: isRefreshing, onRefresh }}
    contentContainerStyle={styles.content}
    ListEmptyComponent={
      <View style={styles.middle}>
        <EmptyCase
          title="채팅 목록이 없어요"
          description="보관함에 채팅 목록을 추가해보세요"
          buttonLabel="채팅 목록 보기"
          buttonVariant="secondary"
          onPressButton={onPressShowChatList}
        />
      </View>
    }
  />
);

export default function FolderDetailScreen() {
  const screen = useFolderDetailScreen();
  // `moveChatsSheetOptions` doubles as the open flag of the sheet: null means closed, so no second
  // boolean has to be kept in step. Renaming needs its own `renameOpen`, because `renameTarget` is
  // an object even while the modal is closed.
  const { isEditing, selectedChatIds, isRefreshing, refreshPage, moveChatsSheetOptions } = screen;
  // `listProps` is spread first, so the props named after it win over equal names inside it.
  // During loading or after a failure `isEmpty` is false, which leaves those states to the chat
  // list and keeps the placeholder from showing too early. Outside edit mode
  // `StickyBottomComponent` receives `false`, which React draws as nothing.
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        isEditing && (
          <FolderDetailEditBottomBar
            selectedCount={selectedChatIds.length}
            isDeleting={screen.isDeleting}
            onPressMove={screen.handlePressMoveSelected}
            onPressDelete={screen.handlePressDeleteSelected}
          />
        )
      }
    >
      <FolderDetailHeader
        allLoadedSelected={screen.allLoadedSelected}
        displayName={screen.displayName}
        isEditing={isEditing}
        onPressBack={screen.goBack}
        onPressCloseEdit={screen.handleExitEdit}
        onPressMeatball={screen.handlePressMeatball}
        onPressToggleSelectAll={screen.handleToggleSelectAll}
      />
      {screen.isEmpty ? (
        <EmptyFolder
          isRefreshing={isRefreshing}
          onRefresh={refreshPage}
          onPressShowChatList={screen.goBack}
        />
      ) : (
        <EpisodeChatRoomList
          {...screen.listProps}
          isEditing={isEditing}
          selectedChatIds={selectedChatIds}
          isRefreshing={isRefreshing}
          refreshPage={refreshPage}
          onItemImpression={screen.handleItemImpression}
          onPressChat={screen.handlePressChat}
          onPressDeleteChat={screen.handlePressDeleteSingleChat}
          onPressUpdateChatTitle={screen.handleUpdateChatTitle}
          onPressPin={screen.handlePressPin}
          onPressMoveToFolder={screen.handleLongPressMoveToFolder}
        />
      )}
      <RenameChatFolderModal
        visible={screen.renameOpen}
        folder={screen.renameTarget}
        onClose={screen.handleCloseRename}
        onRenamed={screen.handleRenamed}
      />
      <MoveChatsSheet
        visible={moveChatsSheetOptions !== null}
        options={moveChatsSheetOptions}
        onDismiss={screen.handleDismissMoveChatsSheet}
      />
    </KeyboardScreenLayout>
  );
}
