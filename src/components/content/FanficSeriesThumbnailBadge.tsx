/*
 * Draws a small text label at a fixed distance from the lower right corner of its parent, in one
 * of two sizes.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";

/**
 * The allowed sizes are the keys of the table below, read as a type only, so its later declaration
 * does no harm.
 */
type Props = { size?: keyof typeof SIZES; right?: number; bottom?: number };

const SIZES = {
  card: { inset: 8, text: "xs", box: { paddingHorizontal: 7, paddingVertical: 5 } },
  hero: { inset: 6, text: "sm", box: { paddingHorizontal: 8, paddingVertical: 6 } },
} as const;

const styles = StyleSheet.create({
  box: {
    position: "absolute",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: "rgba(255, 255, 255, 0.1)",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
});

/** Marks the cover of a second creation, in its lower right corner. */
export function FanficSeriesThumbnailBadge({ size = "card", right, bottom }: Props) {
  // An offset of 0 counts as given; only null or undefined falls back to the inset.
  const { inset, text, box } = SIZES[size];
  return (
    <View style={[styles.box, box, { right: right ?? inset, bottom: bottom ?? inset }]}>
      <Typo size={text} weight="semibold" leading="none" fontColor="whiteAllMode">
        2차 창작
      </Typo>
    </View>
  );
}
