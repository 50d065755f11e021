/*
 * Describes how an image in a chat is laid out in each of three settings. The lookup table is
 * typed as a record over the variant union, so a new variant won't compile until it has a complete
 * entry. Styles that need no change are empty objects, which leaves only the overlay flag
 * optional.
 */
import type { ViewStyle } from "react-native";
import type { TypoSize } from "@/components/common/design/tokens/typography";

export type SituationImageVariant = "bubble" | "novel" | "character";

type Control = "regenerate" | "delete" | "download";

type VariantStyle = {
  /** Space beside the image, both sides together. */
  sides: number;
  pictureRadius: number;
  textSize: TypoSize;
  /**
   * The order is part of the data: bubble starts with regenerate, the other two with delete.
   */
  controls: readonly Control[];
  /** Around image and controls. */
  frame: ViewStyle;
  hasCard: boolean;
  /**
   * Only the character variant takes this row out of the flow and pins it to the bottom edge.
   */
  row: ViewStyle;
  /** The controls cover the lower end of the image. */
  isOverPicture?: boolean;
  /**
   * For character the bottom padding is 44 against 12 on top, within a minimum height of 80.
   */
  failure: ViewStyle;
  generating: ViewStyle;
};

/** Stories as bubbles, stories as a novel, and character chats. */
export const VARIANT_STYLES: Record<SituationImageVariant, VariantStyle> = {
  bubble: {
    sides: 56,
    pictureRadius: 12,
    textSize: "base",
    controls: ["regenerate", "delete", "download"],
    frame: { padding: 12, gap: 12, borderRadius: 20 },
    hasCard: true,
    row: {},
    failure: {},
    generating: { borderRadius: 20 },
  },
  novel: {
    sides: 0,
    pictureRadius: 0,
    textSize: "md",
    controls: ["delete", "regenerate", "download"],
    frame: { marginTop: 28, gap: 14 },
    hasCard: false,
    row: { paddingHorizontal: 16 },
    failure: { paddingHorizontal: 16, paddingVertical: 12 },
    generating: { marginTop: 28 },
  },
  character: {
    sides: 40,
    pictureRadius: 20,
    textSize: "md",
    controls: ["delete", "regenerate", "download"],
    frame: {},
    hasCard: false,
    row: { position: "absolute", bottom: 0, left: 0, right: 0, paddingHorizontal: 16, paddingVertical: 14 },
    isOverPicture: true,
    failure: { minHeight: 80, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 44, borderRadius: 20 },
    generating: { borderRadius: 20 },
  },
};
