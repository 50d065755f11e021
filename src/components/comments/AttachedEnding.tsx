import type { AttachedEndingCard } from "@/features/comments/records";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import type { EndingSlots } from "./EndingSlots";

type Props = Pick<EndingSlots, "Card"> & {
  endingCard: AttachedEndingCard;
  /** The story is for adults. */
  isAdult: boolean;
  onPress?: (endingCard: AttachedEndingCard) => void;
};

/** The ending that a comment carries. Adult ones are locked to all but verified adults. */
export function AttachedEnding({ Card, endingCard, isAdult, onPress }: Props) {
  const { isAdultVerified } = useAdultVerificationStatus();
  return (
    <Card
      endingCard={endingCard}
      isLocked={isAdult && !isAdultVerified}
      onPress={onPress && (() => onPress(endingCard))}
    />
  );
}
