/*
 * Lays out a folder as thumbnail, name and chat count, with an optional pin mark and a slot at the
 * end. It holds no state and handles no presses, so the rows around it decide what a touch does
 * and supply the accessibility label.
 */
import MessageCircle from "lucide-react-native/icons/message-circle";
import Pin from "lucide-react-native/icons/pin";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { FolderThumbnail } from "./FolderThumbnail";

type Props = {
  name: string;
  chatCount: number;
  thumbnailImageUrls?: string[];
  pinned?: boolean;
  /** At the right end. */
  rightSlot?: ReactNode;
};

/**
 * One shared array, so that a card without urls passes the same reference on each render. It must
 * not be mutated, as all such cards share it.
 */
const NONE: string[] = [];
/**
 * `minWidth: 0` and `flexShrink` on the name let a long name be cut to one line, while `mark`
 * keeps the pin at full size beside it.
 */
const styles = StyleSheet.create({
  card: { flex: 1, minHeight: 72, paddingVertical: 8 },
  texts: { flex: 1, minWidth: 0 },
  name: { flexShrink: 1 },
  mark: { flexShrink: 0 },
  count: { alignSelf: "flex-start" },
});

/** One folder, wherever folders are listed. */
export const FolderCard = ({
  name,
  chatCount,
  thumbnailImageUrls = NONE,
  pinned = false,
  rightSlot,
}: Props) => (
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
