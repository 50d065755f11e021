import type { ComponentType } from "react";
import type { AttachedEndingCard } from "@/features/comments/records";

/** Comments can carry the card of an ending. They know no endings: who does gives them these. */
export type EndingSlots = {
  /** The card under a comment. */
  Card: ComponentType<{ endingCard: AttachedEndingCard; isLocked: boolean; onPress?: () => void }>;
  /** In a comment that is being edited: shows the chosen ending, and lets the writer change it. */
  Picker?: ComponentType<{
    endingCard: AttachedEndingCard | undefined;
    onChange: (endingCard: AttachedEndingCard | undefined) => void;
  }>;
};
