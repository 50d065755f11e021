/*
 * Holds the place of a series' hero while it loads: a wide picture, a cover with three text lines
 * beside it, and three description lines below. The sizes are worked out from the window's width,
 * capped at the mobile maximum.
 */
import { StyleSheet, View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  SCREEN_PADDING_HORIZONTAL as PADDING,
} from "@/components/common/layouts/measures";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

const COVER = { width: 96, height: 144 };
/**
 * Each height also serves as the React key of its line, so the heights must differ from one
 * another.
 */
const LINES = [
  { share: 1, height: 20 },
  { share: 0.6, height: 16 },
  { share: 0.8, height: 14 },
];

/**
 * The negative top margin pulls the cover row up over the lower part of the picture.
 */
const styles = StyleSheet.create({
  top: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 16,
    marginTop: -100,
    paddingTop: 16,
    paddingHorizontal: PADDING,
  },
  texts: { gap: 8, paddingBottom: 8 },
  description: { gap: 12, paddingTop: 32, paddingHorizontal: PADDING },
});

export function SeriesHeroSkeleton() {
  // The picture keeps 16:9 of this width, so 400 gives a height of 225.
  const width = Math.min(useWindowFrame().width, MAX_MOBILE_SCREEN_WIDTH);
  // The 112 is the cover's width of 96 plus the row's gap of 16; change it along with either.
  const column = width - 2 * PADDING - 112;
  const line = width - 2 * PADDING;
  return (
    <View aria-busy aria-label="불러오는 중">
      <ShimmerSkeleton width={width} height={Math.round((width * 9) / 16)} borderRadius={0} />
      <View style={styles.top}>
        <ShimmerSkeleton {...COVER} />
        <View style={styles.texts}>
          {LINES.map(({ share, height }) => (
            <ShimmerSkeleton key={height} width={column * share} height={height} borderRadius={4} />
          ))}
        </View>
      </View>
      <View style={styles.description}>
        {[1, 1, 0.6].map((share, index) => (
          <ShimmerSkeleton key={`${index + 1}`} width={line * share} height={14} borderRadius={4} />
        ))}
      </View>
    </View>
  );
}
