/*
 * Stands above the story chats with either the folder preview or a retry notice, followed by the
 * heading and its two buttons. All folder data and handlers arrive through `folders`, so the
 * header keeps no state of its own.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import FolderPlus from "lucide-react-native/icons/folder-plus";
import { FolderPreviewSection } from "@/components/chatFolders/FolderPreviewSection";
import { IconButton } from "@/components/common/design/IconButton";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListHeading } from "./ListHeading";
import { useChatListMenu } from "./useChatListMenu";
import type { useFolderPreview } from "./useFolderPreview";

/**
 * Follows the hook's return type; a field renamed there fails the type check here.
 */
type Props = { folders: ReturnType<typeof useFolderPreview>; isActive: boolean };

/** The folders, and the heading of the chats that are in none. */
export function EpisodeListHeader({ folders, isActive }: Props) {
  // Passing the whole object is enough, as the menu picks out `onPressAutoOrganize`, the handler
  // the preview section also receives.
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
