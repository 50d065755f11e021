import type { ViewStyle } from "react-native";
import type { TypoSize } from "@/components/common/design/tokens/typography";

export type SituationImageVariant = "bubble" | "novel";

type Control = "regenerate" | "delete" | "download";

type Look = {
  /** What the turn and the card leave free beside the picture. */
  sides: number;
  pictureRadius: number;
  textSize: TypoSize;
  controls: readonly Control[];
  /** Around picture and controls. */
  frame: ViewStyle;
  hasCard: boolean;
  row: ViewStyle;
  /** Around the words about a failure. */
  failure: ViewStyle;
  generating: ViewStyle;
};

/** The block in a chat bubble's card, and as part of a book's page. */
export const LOOKS: Record<SituationImageVariant, Look> = {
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
};
