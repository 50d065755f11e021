/*
 * Draws a chat folder as a row with a thumbnail, a name, a chat count and room for something on
 * the right. The thumbnail arranges up to four cover images in a fixed square, picking the layout
 * by how many there are. A selectable version wraps the same card in a pressable checkbox row,
 * whose state is held by the parent.
 */
import Folder from "lucide-react-native/icons/folder";
import MessageCircle from "lucide-react-native/icons/message-circle";
import Pin from "lucide-react-native/icons/pin";
import type { ReactNode } from "react";
import { type ImageStyle, StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { CheckboxButton } from "@/components/common/design/CheckboxButton";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ChatFolder } from "@/features/chatFolders/records";
import { CachedImage } from "@/platform/CachedImage";

const THUMBNAIL_SIZE = 56;

const thumbnailStyles = StyleSheet.create({
  frame: {
    width: THUMBNAIL_SIZE,
    height: THUMBNAIL_SIZE,
    borderRadius: 12,
    borderWidth: 1,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
  },
  cell: { position: "absolute" },
});

/**
 * The base rectangles all sit at the top left. Percentages relate to the thumbnail frame, so the
 * layouts follow its size.
 */
const whole = { left: 0, top: 0, width: "100%", height: "100%" } as const;
const half = { left: 0, top: 0, width: "50%", height: "100%" } as const;
const quarter = { left: 0, top: 0, width: "50%", height: "50%" } as const;
/**
 * Shifts for a base rectangle. They must be spread after it, as the later left or top replaces its
 * 0.
 */
const right = { left: "50%" } as const;
const below = { top: "50%" } as const;

/** Positions of the images, by their count. */
const IMAGE_POSITIONS: ImageStyle[][] = [
  [],
  [whole],
  [half, { ...half, ...right }],
  [half, { ...quarter, ...right }, { ...quarter, ...right, ...below }],
  [quarter, { ...quarter, ...right }, { ...quarter, ...below }, { ...quarter, ...right, ...below }],
];

/** Cover images of a folder's chats. */
function FolderThumbnail({ urls }: { urls: string[] }) {
  const { colors } = useColors();
  // The count is capped at the last layout: 3 urls take the one with a half and two quarters,
  // while 7 urls take index 4 and show only the first four. No urls give no positions, and the
  // folder icon appears instead.
  const positions = IMAGE_POSITIONS[Math.min(urls.length, IMAGE_POSITIONS.length - 1)] ?? [];
  return (
    <View style={[thumbnailStyles.frame, { backgroundColor: colors.muted, borderColor: colors.border }]}>
      {positions.length === 0 && <ThemedIcon icon={Folder} size={28} color="lineGray3" />}
      {positions.map((position, index) => {
        // Positions and urls are paired by index, so the first url gets the first cell of the
        // layout.
        const uri = urls[index];
        // No two cells of a layout share a corner, so left and top make a unique key, such as "50%
        // 0" for the upper right. Keys from urls could clash if two chats had the same cover.
        const key = `${position.left} ${position.top}`;
        // An entry without a usable url keeps its place as a plain filled cell, so the other
        // images don't move.
        return uri ? (
          <CachedImage key={key} uri={uri} style={[thumbnailStyles.cell, position]} />
        ) : (
          <View key={key} style={[thumbnailStyles.cell, position, { backgroundColor: colors.border }]} />
        );
      })}
    </View>
  );
}

type FolderCardProps = {
  name: string;
  chatCount: number;
  /**
   * Left out or empty, the thumbnail shows the folder icon.
   */
  thumbnailImageUrls?: string[];
  pinned?: boolean;
  rightSlot?: ReactNode;
};

/**
 * One shared array as the default, instead of a new one on each render.
 */
const NO_URLS: string[] = [];
/**
 * A long name is cut to one line inside the card: minWidth 0 lets the text column become narrower
 * than its content, the name shrinks, and the pin mark keeps its size.
 */
const styles = StyleSheet.create({
  card: { flex: 1, minHeight: 72, paddingVertical: 8 },
  texts: { flex: 1, minWidth: 0 },
  name: { flexShrink: 1 },
  mark: { flexShrink: 0 },
  count: { alignSelf: "flex-start" },
});

export const FolderCard = ({
  name,
  chatCount,
  thumbnailImageUrls = NO_URLS,
  pinned = false,
  rightSlot,
}: FolderCardProps) => (
  <HStack alignItems="center" gap={12} style={styles.card}>
    <FolderThumbnail urls={thumbnailImageUrls} />
    <VStack gap={6} style={styles.texts}>
      <HStack alignItems="center" gap={4}>
        <Typo size="sm" weight="medium" numberOfLines={1} style={styles.name}>
          {name}
        </Typo>
        {pinned && <ThemedIcon icon={Pin} size={14} color="lineGray1" style={styles.mark} />}
      </HStack>
      <Badge
        size="small"
        type="outline"
        leftIcon={MessageCircle}
        label={`${chatCount}개`}
        style={styles.count}
      />
    </VStack>
    {rightSlot}
  </HStack>
);

/**
 * The row as a whole is the control. The checkbox inside gets no handler and only mirrors
 * isSelected, so one press means one toggle.
 */
type SelectableFolderRowProps = { folder: ChatFolder; isSelected: boolean; onToggle: () => void };

/**
 * The card brings vertical padding only; the space at the sides is left to whoever places it, as
 * here.
 */
const selectableRowStyles = StyleSheet.create({ row: { paddingHorizontal: 16 } });

/** Folder row with a checkbox. */
export const SelectableFolderRow = ({ folder, isSelected, onToggle }: SelectableFolderRowProps) => (
  <HStack.Pressable
    role="checkbox"
    aria-checked={isSelected}
    accessibilityLabel={`${folder.name}, 채팅 ${folder.chatCount}개`}
    alignItems="center"
    gap={12}
    style={selectableRowStyles.row}
    onPress={onToggle}
  >
    <CheckboxButton checked={isSelected} />
    <FolderCard
      name={folder.name}
      chatCount={folder.chatCount}
      thumbnailImageUrls={folder.thumbnailImageUrls}
      pinned={Boolean(folder.pinnedAt)}
    />
  </HStack.Pressable>
);
