/*
 * Shows the folders that automatic organizing would create, as a list of groups that open to
 * reveal their chats, with cancel and apply below. The sheet keeps no state of its own: items,
 * chats and open flags come in as props, and presses go back out with the story id. That id is the
 * key everywhere, linking a folder to its chats and to its open flag. While applying, dismissal
 * and the cancel button are both blocked and the apply button shows as loading.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EpisodeChatRoomItemView } from "@/components/chatList/EpisodeChatRoomItemView";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import type { ProposedFolder } from "@/features/chatFolders/records";
import type { ProposedChats } from "@/features/chatFolders/useAutoOrganizePreview";
import { FolderCard } from "./FolderCard";
import { FolderSheet, SheetButtons } from "./FolderSheet";

type FolderGroupProps = {
  /**
   * Its storyId identifies the group in the callbacks and in both lookup records of the sheet.
   */
  item: ProposedFolder;
  /** Undefined until its chats are requested. */
  chatsState?: ProposedChats;
  /**
   * The group doesn't remember this itself, so the arrow and the content change only once the
   * parent passes a new value.
   */
  isOpen: boolean;
  onToggle: (storyId: string) => void;
  /**
   * Asks for the next page of one folder's chats, unlike onEndReached of the sheet, which asks for
   * more folders.
   */
  onPressMoreChats: (storyId: string) => void;
};

/**
 * The chat rows are for looking only: pointerEvents "none" keeps touches from reaching them, while
 * the header and the row for more chats lie outside that style and still respond.
 */
const folderGroupStyles = StyleSheet.create({
  header: { paddingHorizontal: 20 },
  chats: { paddingLeft: 36, paddingRight: 20, pointerEvents: "none" },
  loading: { height: 72, alignItems: "center", justifyContent: "center" },
  more: { height: 44 },
});

/** A suggested folder with its chats. */
function FolderGroup({ item, chatsState, isOpen, onToggle, onPressMoreChats }: FolderGroupProps) {
  // A missing count becomes 0, so the spoken label and the card never show "undefined".
  const { storyId, name, chatCount = 0, thumbnailImageUrls } = item;
  const { colors } = useColors();
  // A folder whose chats were never requested reads as empty, idle and without a next page. Opened
  // in that state it shows neither spinner nor button, just the divider, until the parent supplies
  // a state.
  const { items = [], loading = false, nextCursor = null } = chatsState ?? {};
  // The spinner appears only for the first page, when nothing is there yet. With 10 chats shown
  // and the next page loading, the rows stay and the button for more is disabled instead, which
  // prevents a second request by pressing again.
  return (
    <VStack>
      <HStack.Pressable
        role="button"
        accessibilityLabel={`${name}, 채팅 ${chatCount}개`}
        aria-expanded={isOpen}
        style={folderGroupStyles.header}
        onPress={() => onToggle(storyId)}
      >
        <FolderCard
          name={name}
          chatCount={chatCount}
          thumbnailImageUrls={thumbnailImageUrls}
          rightSlot={<ThemedIcon icon={isOpen ? ChevronUp : ChevronDown} size={20} color="lineGray1" />}
        />
      </HStack.Pressable>
      <Divider />
      {isOpen && loading && items.length === 0 && (
        <View style={folderGroupStyles.loading}>
          <ActivityIndicator color={colors.lineGray2} />
        </View>
      )}
      {isOpen && (
        <View style={folderGroupStyles.chats}>
          {items.map((chat) => (
            <EpisodeChatRoomItemView
              key={chat._id}
              profileImage={chat.story?.profileImage}
              portraitImage={chat.story?.portraitImage}
              title={chat.title ?? chat.topic}
              lastMessage={chat.lastMessage}
              endingName={chat.endingName}
              messagedAt={chat.messagedAt}
              pinned={Boolean(chat.pinnedAt)}
              hasUserNote={chat.hasUserNote}
            />
          ))}
        </View>
      )}
      {isOpen && nextCursor && (
        <HStack.Pressable
          role="button"
          disabled={loading}
          alignItems="center"
          justifyContent="center"
          gap={4}
          style={folderGroupStyles.more}
          onPress={() => onPressMoreChats(storyId)}
        >
          <Typo size="sm" fontColor="lineGray1">
            더보기
          </Typo>
          <ThemedIcon icon={ChevronDown} size={16} color="lineGray2" />
        </HStack.Pressable>
      )}
    </VStack>
  );
}

type Props = {
  visible: boolean;
  /** The sheet can't be closed while applying. */
  isApplying?: boolean;
  items: ProposedFolder[];
  /**
   * Keyed by storyId. A folder without an entry passes undefined to its group.
   */
  chatsByStory: Record<string, ProposedChats>;
  /**
   * Keyed by storyId, and a missing entry counts as closed. Both records also go into the list's
   * extraData, because FlatList doesn't redraw its rows for a change outside data unless told of
   * it.
   */
  expanded: Record<string, boolean>;
  /**
   * The spinner under the list needs this and isLoadingMore together.
   */
  hasMore: boolean;
  isLoadingMore: boolean;
  /**
   * Fires when the end is within 0.4 of the list's visible height. The sheet passes it on without
   * checking hasMore or isLoadingMore.
   */
  onEndReached: () => void;
  onToggle: (storyId: string) => void;
  onPressMoreChats: (storyId: string) => void;
  onPressApply: () => void;
  /** Called whenever the sheet closes. */
  onPressCancel: () => void;
};

/**
 * Lets the body become smaller than its content once the sheet has reached its maximum height;
 * React Native views don't shrink by default.
 */
const styles = StyleSheet.create({ body: { flexShrink: 1 } });

/** Preview of auto-organize. `useAutoOrganize` returns its props. */
export function AutoOrganizePreviewSheet({
  visible,
  isApplying = false,
  items,
  chatsByStory,
  expanded,
  hasMore,
  isLoadingMore,
  onEndReached,
  onToggle,
  onPressMoreChats,
  onPressApply,
  onPressCancel,
}: Props) {
  const { colors } = useColors();
  // The window height less the top inset limits how far the sheet grows with its content: 800 with
  // an inset of 50 gives at most 750, which keeps it below the status bar.
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  return (
    <FolderSheet
      visible={visible}
      label="자동 정리 미리보기"
      isDismissible={!isApplying}
      maxDynamicContentSize={height - top}
      onDismiss={onPressCancel}
    >
      <VStack style={styles.body}>
        <VStack gap={4} ph={20} pt={12} pb={12}>
          <Typo size="lg" weight="semibold" accessibilityRole="header">
            자동 정리 미리보기
          </Typo>
          <Typo size="sm" fontColor="mutedForeground">
            {"적용하면 아래 예시처럼 변경돼요\n(기존 생성된 보관함은 유지)"}
          </Typo>
        </VStack>
        <FlatList
          data={items}
          extraData={[chatsByStory, expanded]}
          keyExtractor={({ storyId }) => storyId}
          renderScrollComponent={(props) => <SheetScrollView {...props} />}
          renderItem={({ item }) => (
            <FolderGroup
              item={item}
              chatsState={chatsByStory[item.storyId]}
              isOpen={Boolean(expanded[item.storyId])}
              onToggle={onToggle}
              onPressMoreChats={onPressMoreChats}
            />
          )}
          ListFooterComponent={
            hasMore && isLoadingMore ? (
              <VStack pv={20}>
                <ActivityIndicator color={colors.lineGray2} />
              </VStack>
            ) : undefined
          }
          onEndReached={onEndReached}
          onEndReachedThreshold={0.4}
        />
        <SheetButtons
          secondary={{ label: "취소", disabled: isApplying, onPress: onPressCancel }}
          primary={{ label: "적용", loading: isApplying, onPress: onPressApply }}
        />
      </VStack>
    </FolderSheet>
  );
}
