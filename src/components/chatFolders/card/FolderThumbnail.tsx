/*
 * Builds a square folder picture from up to four cover images. The number of urls selects a layout
 * from `PLACES`, and each place in it is filled by the url at the same index; with no urls a
 * folder icon is shown instead.
 */
import Folder from "lucide-react-native/icons/folder";
import { type ImageStyle, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { CachedImage } from "@/platform/CachedImage";

const SIDE = 56;

const styles = StyleSheet.create({
  frame: {
    width: SIDE,
    height: SIDE,
    borderRadius: 12,
    borderWidth: 1,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
  },
  cell: { position: "absolute" },
});

const whole = { left: 0, top: 0, width: "100%", height: "100%" } as const;
const half = { left: 0, top: 0, width: "50%", height: "100%" } as const;
const quarter = { left: 0, top: 0, width: "50%", height: "50%" } as const;
/**
 * Offsets that are spread after a base cell to override its position: `quarter` with `right` and
 * `below` gives left 50%, top 50% and keeps the 50% by 50% size.
 */
const right = { left: "50%" } as const;
const below = { top: "50%" } as const;

/** Where the pictures stand, by their number. */
const PLACES: ImageStyle[][] = [
  [],
  [whole],
  [half, { ...half, ...right }],
  [half, { ...quarter, ...right }, { ...quarter, ...right, ...below }],
  [quarter, { ...quarter, ...right }, { ...quarter, ...below }, { ...quarter, ...right, ...below }],
];

/** A folder's picture, put together from the covers of its chats. */
export function FolderThumbnail({ urls }: { urls: string[] }) {
  const { colors } = useColors();
  // Caps the count at the largest layout: 7 urls give min(7, 4) = 4, so the first four are drawn
  // and the rest ignored.
  const places = PLACES[Math.min(urls.length, PLACES.length - 1)] ?? [];
  return (
    <View style={[styles.frame, { backgroundColor: colors.muted, borderColor: colors.border }]}>
      {places.length === 0 && <ThemedIcon icon={Folder} size={28} color="lineGray3" />}
      {places.map((place, index) => {
        const uri = urls[index];
        // The corner is unique within a layout, so it can serve as key even if two urls are equal.
        // Three pictures give "0 0", "50% 0" and "50% 50%".
        const key = `${place.left} ${place.top}`;
        // An empty url still takes its place, as a plain tile, so the other pictures do not move.
        return uri ? (
          <CachedImage key={key} uri={uri} style={[styles.cell, place]} />
        ) : (
          <View key={key} style={[styles.cell, place, { backgroundColor: colors.border }]} />
        );
      })}
    </View>
  );
}
