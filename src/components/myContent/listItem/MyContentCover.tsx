/*
 * Draws a work's portrait in a fixed, bordered frame and lays its marks on top. Later siblings
 * cover earlier ones, so the dimming layer of a blocked work also darkens the originals badge
 * beneath it.
 */
import Ban from "lucide-react-native/icons/ban";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { layout } from "@/components/common/layouts/layout";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { MyContentItem } from "@/features/myContent/records";

/**
 * Shared by the frame, the thumbnail and the badge so that their sizes agree. React Native counts
 * the border within the width, so a border of 1 leaves 71 by 106 inside, and `overflow: "hidden"`
 * cuts whatever reaches past that.
 */
const FRAME = { width: 73, height: 108, borderRadius: 8 };

const styles = StyleSheet.create({
  frame: { ...FRAME, borderWidth: 1, overflow: "hidden" },
  blocked: {
    ...layout.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
});

export function MyContentCover({ content }: { content: MyContentItem }) {
  const { colors } = useColors();
  // `_id` goes into the thumbnail's recycling key, which tells one work's picture from another's
  // when a list reuses the cell.
  const { _id, profileImage, portraitImage, original, status } = content;
  return (
    <View style={[styles.frame, { borderColor: colors.border }]}>
      <PortraitThumbnail
        {...FRAME}
        profileImage={profileImage}
        portraitImage={portraitImage}
        recyclingKey={`my-content-${_id}`}
      />
      {original?.isOriginal && (
        <TavioOriginalBadge imageWidth={FRAME.width} positionOffset={1} borderRadius={FRAME.borderRadius} />
      )}
      {status === "blocked" && (
        <View style={styles.blocked}>
          <ThemedIcon width={40} color="lineGray3">
            <Ban />
          </ThemedIcon>
        </View>
      )}
    </View>
  );
}
