import type { ComponentType } from "react";
import type { AttachedEndingCard, PickedEndingCard } from "@/features/comments/records";

/** Comments can carry the card of an ending. They know no endings: who does gives them these. */
export type EndingSlots = {
  /** The card under a comment. */
  Card: ComponentType<{ endingCard: AttachedEndingCard; isLocked: boolean; onPress?: () => void }>;
  /** The card in the field of a comment, to take out. */
  Preview: ComponentType<{ endingCard: PickedEndingCard; disabled: boolean; onRemove: () => void }>;
  /** At the field's foot: the way to a card, then whether its text is hidden. */
  Picker: ComponentType<{ endingCard?: PickedEndingCard; onChange: (endingCard: PickedEndingCard) => void }>;
};
