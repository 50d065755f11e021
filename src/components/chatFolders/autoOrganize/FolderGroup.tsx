/*
 * Shows a proposed folder as a header that opens to a preview of its chats. The parent owns both
 * the open state and the loaded chats: a press on the header reports the `storyId` through
 * `onToggle`, and the button at the end asks for more through `onPressMoreChats`. Chats come back
 * in `chatsState`, which decides whether a spinner, rows or the button is drawn.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { FolderCard } from "@/components/chatFolders/card/FolderCard";
import { EpisodeChatRoomItemView } from "@/components/chatList/EpisodeChatRoomItemView";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ProposedFolder } from "@/features/chatFolders/records";
import type { ProposedChats } from "@/features/chatFolders/useAutoOrganizePreview";

type Props = {
  item: ProposedFolder;
  /** Absent until its chats are asked for. */
  chatsState?: ProposedChats;
  isOpen: boolean;
  onToggle: (storyId: string) => void;
  /**
   * Receives only the `storyId`, so the parent has to keep the cursor for the next page.
   */
  onPressMoreChats: (storyId: string) => void;
};

/**
 * `pointerEvents: "none"` makes the chat rows a preview: they are drawn like ordinary chats but do
 * not react to touches.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 20 },
  chats: { paddingLeft: 36, paddingRight: 20, pointerEvents: "none" },
  loading: { height: 72, alignItems: "center", justifyContent: "center" },
  more: { height: 44 },
});

/** A folder as it would be made, with the chats that it would hold. */
export function FolderGroup({ item, chatsState, isOpen, onToggle, onPressMoreChats }: Props) {
  // A proposal may lack a count, which is then shown as 0 instead of "undefined".
  const { storyId, name, chatCount = 0, thumbnailImageUrls } = item;
  const { colors } = useColors();
  // With no `chatsState` the defaults mean no rows, no spinner and no button, so an open group
  // shows just its header and divider until loading is reported.
  const { items = [], loading = false, nextCursor = null } = chatsState ?? {};
  // The spinner stands in only for the first page, when loading has begun and there are no rows.
  // While a later page loads, the existing rows stay and the button is disabled, so a second press
  // cannot ask for the same page. The button goes away once `nextCursor` is null. A chat's title
  // falls back to its topic only when it is null or undefined.
  return (
    <VStack>
      <HStack.Pressable
        role="button"
        accessibilityLabel={`${name}, 채팅 ${chatCount}개`}
        aria-expanded={isOpen}
        style={styles.header}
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
        <View style={styles.loading}>
          <ActivityIndicator color={colors.lineGray2} />
        </View>
      )}
      {isOpen && (
        <View style={styles.chats}>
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
          style={styles.more}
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
