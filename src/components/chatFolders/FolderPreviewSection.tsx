/*
 * Shows a heading and up to four folders, or an invitation to organize automatically when there
 * are none. Each folder sits in a swipeable card, wrapped in a view that reports when it has been
 * seen. The section does no fetching and keeps no state; presses, renames and impressions go to
 * the parent.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import { StyleSheet } from "react-native";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { ImpressionTrackingView } from "@/components/common/impressions/ImpressionTrackingView";
import type { FolderRowActions } from "@/features/chatFolders/folderRows";
import type { ChatFolder } from "@/features/chatFolders/records";
import { SwipeableFolderCard } from "./SwipeableFolderCard";

type Props = {
  folders: ChatFolder[];
  isLoading: boolean;
  /** Impressions are tracked only while active. */
  isActive?: boolean;
  /**
   * Handed unchanged to each card.
   */
  rowActions: FolderRowActions;
  /**
   * The index is the position among the shown folders, from 0 to 3, and is the same one that
   * impressions report.
   */
  onPressFolder: (folder: ChatFolder, index: number) => void;
  /**
   * Reachable only when there are more folders than the section shows.
   */
  onPressMore: () => void;
  /**
   * Offered only in the empty case; once a folder exists, this section has no button for it.
   */
  onPressAutoOrganize: () => void;
  onRequestRename: (folder: ChatFolder) => void;
  /**
   * The impression view supplies impId, and nothing is reported without one.
   */
  onFolderImpression: (folder: ChatFolder, index: number, impId: string) => void;
};

/**
 * Limits the rows and decides on the arrow in the heading: 4 folders are all shown without an
 * arrow, while 5 show four rows and the arrow.
 */
const MAX_FOLDERS = 4;
/**
 * How long a card has to be in view, passed to the tracking view as its viewTime.
 */
const IMPRESSION_TIME_MS = 1000;
const styles = StyleSheet.create({
  heading: { height: 44, paddingHorizontal: 16 },
  empty: { paddingTop: 12, paddingBottom: 24, paddingHorizontal: 24 },
});

/** First folders at the top of the chat list. */
export function FolderPreviewSection({
  folders,
  isLoading,
  isActive = true,
  rowActions,
  onPressFolder,
  onPressMore,
  onPressAutoOrganize,
  onRequestRename,
  onFolderImpression,
}: Props) {
  // Nothing is drawn while loading, not even the heading. Otherwise the empty list would briefly
  // claim that there are no folders.
  if (isLoading) return null;
  return (
    <VStack>
      <HStack alignItems="center" justifyContent="space-between" style={styles.heading}>
        <Typo size="sm" weight="semibold" accessibilityRole="header">
          보관함
        </Typo>
        {folders.length > MAX_FOLDERS && (
          <HStack.Pressable
            role="button"
            accessibilityLabel="보관함 모두 보기"
            hitSlop={8}
            onPress={onPressMore}
          >
            <ThemedIcon icon={ChevronRight} size={16} color="lineGray1" />
          </HStack.Pressable>
        )}
      </HStack>
      {folders.length === 0 && (
        <EmptyCase
          title="보관함이 없어요"
          description="Tip. 자동 정리 시 동일 작품을 한번에 정리할 수 있어요"
          buttonLabel="자동 정리"
          buttonLeftIcon={WandSparkles}
          buttonVariant="secondary"
          onPressButton={onPressAutoOrganize}
          style={styles.empty}
        />
      )}
      {folders.slice(0, MAX_FOLDERS).map((folder, index) => (
        <ImpressionTrackingView
          key={folder._id}
          trackingEnable={isActive}
          viewTime={IMPRESSION_TIME_MS}
          onChange={(inView, impId) => {
            // The tracking view also calls back with inView false, which is no impression.
            if (inView && impId) onFolderImpression(folder, index, impId);
          }}
        >
          <SwipeableFolderCard
            folder={folder}
            rowActions={rowActions}
            onPress={() => onPressFolder(folder, index)}
            onRequestRename={onRequestRename}
          />
        </ImpressionTrackingView>
      ))}
    </VStack>
  );
}
