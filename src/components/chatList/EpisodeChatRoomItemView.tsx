/*
 * Lays out a chat row: a picture, then the title above the last message, then the time and the
 * unread count. It holds no state and handles no presses. `ChatRoomRow` supplies the title as
 * `updatingContent`, be it plain text or the editor, and without that the view draws its own wide
 * `ChatRoomTitle`.
 */
import GitBranch from "lucide-react-native/icons/git-branch";
import NotebookPen from "lucide-react-native/icons/notebook-pen";
import Pin from "lucide-react-native/icons/pin";
import { memo, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Avatar } from "@/components/common/design/Avatar";
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { getFormatUpdateAt } from "@/lib/dates";
import type { ImageSet } from "@/lib/ImageSet";
import { getProfileImageUrl } from "@/services/links/imageUrls";

/**
 * Each flag that is true adds an icon after the title, in the order pin, branch, note.
 */
export type ChatRoomFlags = { pinned?: boolean; isCreatedFromBranch?: boolean; hasUserNote?: boolean };

type ChatRoomTitleProps = ChatRoomFlags & {
  title?: string;
  /** Aligns the icons to the end of the row. */
  isWide?: boolean;
};

/**
 * The title gives way and the icons do not, so a long title is cut while its icons stay whole.
 * `wide` also fills the free space, which pushes the icons to the end.
 */
const titleStyles = StyleSheet.create({
  wide: { flex: 1 },
  narrow: { flexShrink: 1 },
  icon: { flexShrink: 0 },
});

export const ChatRoomTitle = ({
  title = "",
  isWide,
  pinned,
  isCreatedFromBranch,
  hasUserNote,
}: ChatRoomTitleProps) => (
  <HStack alignItems="center" gap={4}>
    <Typo size="sm" weight="medium" numberOfLines={1} style={isWide ? titleStyles.wide : titleStyles.narrow}>
      {title}
    </Typo>
    {pinned && <ThemedIcon icon={Pin} size={14} color="lineGray1" style={titleStyles.icon} />}
    {isCreatedFromBranch && (
      <ThemedIcon icon={GitBranch} size={14} color="lineGray3" style={titleStyles.icon} />
    )}
    {hasUserNote && <ThemedIcon icon={NotebookPen} size={14} color="lineGray3" style={titleStyles.icon} />}
  </HStack>
);

type ChatRoomPortraitThumbnailProps = { profileImage?: ImageSet; portraitImage?: ImageSet };

function ChatRoomPortraitThumbnail({ profileImage, portraitImage }: ChatRoomPortraitThumbnailProps) {
  // The portrait wins when both images exist. It is then passed on under the name `profileImage`,
  // the key used for the URL function.
  const image = portraitImage ?? profileImage;
  return image ? (
    <Avatar size="xl" source={{ uri: getProfileImageUrl({ profileImage: image }) }} />
  ) : (
    <Avatar size="xl" type="Fallback" />
  );
}

/**
 * A count of 99 is shown as it is and 100 becomes "99+". Zero shows no badge.
 */
const MAX_UNREAD_COUNT = 99;

/**
 * The flags reach only the view's own title, so a given `updatingContent` has to show them itself.
 */
type Props = ChatRoomFlags & {
  profileImage?: ImageSet;
  portraitImage?: ImageSet;
  title?: string;
  lastMessage?: string;
  /**
   * An empty name shows no badge. The check yields null in that case, since React Native cannot
   * draw a bare string outside a text element.
   */
  endingName?: string;
  /**
   * Without it, an empty text is drawn in place of the time.
   */
  messagedAt?: string;
  /**
   * Hidden together with the time during editing, which leaves the title field more width.
   */
  unreadMessageCount?: number;
  /** Replaces the title. */
  updatingContent?: ReactNode;
  /** Hides the time while the title is edited. */
  isEditing?: boolean;
};

/**
 * The ending badge takes up to half of its line and does not shrink, so a long message is cut
 * instead. `texts` fills what the picture and the time leave over.
 */
const styles = StyleSheet.create({
  row: { flex: 1, minHeight: 72 },
  texts: { flex: 1, minWidth: 0 },
  message: { flex: 1 },
  ending: { flexShrink: 0, maxWidth: "50%" },
});

/** Content of a chat row. */
export const EpisodeChatRoomItemView = memo(function EpisodeChatRoomItemView({
  profileImage,
  portraitImage,
  title,
  lastMessage = "",
  endingName,
  messagedAt,
  unreadMessageCount = 0,
  updatingContent,
  isEditing = false,
  ...flags
}: Props) {
  return (
    <HStack alignItems="center" gap={12} style={styles.row}>
      <ChatRoomPortraitThumbnail profileImage={profileImage} portraitImage={portraitImage} />
      <VStack gap={4} style={styles.texts}>
        {updatingContent ?? <ChatRoomTitle title={title} isWide {...flags} />}
        <HStack alignItems="center" gap={6}>
          {endingName ? (
            <Badge
              size="small"
              label={endingName}
              bgColor="cardForeground"
              textColor="card"
              style={styles.ending}
            />
          ) : null}
          <Typo size="xs" fontColor="lineGray1" numberOfLines={1} style={styles.message}>
            {lastMessage}
          </Typo>
        </HStack>
      </VStack>
      {!isEditing && (
        <VStack alignItems="flex-end" gap={4}>
          <Typo size="xs" fontColor="lineGray3">
            {messagedAt ? getFormatUpdateAt(messagedAt) : ""}
          </Typo>
          {unreadMessageCount > 0 && (
            <Badge
              size="number"
              type="brand"
              label={unreadMessageCount > MAX_UNREAD_COUNT ? `${MAX_UNREAD_COUNT}+` : unreadMessageCount}
            />
          )}
        </VStack>
      )}
    </HStack>
  );
});
